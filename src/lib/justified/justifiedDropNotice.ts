import { notify } from '../notify';

const seenKey = 'userSetting_seenJustifiedDropNotice';

/** Explains, the first time only, why dropped photos got a layout that is in no template list. */
export function showJustifiedDropNotice(): void {
  try {
    if (localStorage.getItem(seenKey) !== null) return;
    localStorage.setItem(seenKey, '1');
  } catch {
    // without storage the notice comes more than once, which is better than never
  }
  notify(
    'info',
    "This spread uses a justified layout, sized to your images' aspect ratios because no template fits them well. Change it any time in the Templates tray.",
    { id: 'fit-justified-drop', durationMs: 5000 },
  );
}
