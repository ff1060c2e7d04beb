import { notify } from '../../window/notify';

const seenKey = 'userSetting_seenJustifiedDropNotice';

/** Explains, until it was read once, why dropped photos got a layout that is in no template list. */
export function showJustifiedDropNotice(): void {
  if (inStorage(storage => storage.getItem(seenKey)) !== null) return;
  notify(
    'info',
    "This spread uses a justified layout, sized to your images' aspect ratios because no template fits them well. Change it any time in the Templates tray.",
    { id: 'fit-justified-drop', durationMs: 5000, onRead: () => inStorage(storage => storage.setItem(seenKey, '1')) },
  );
}

/** Without storage the notice comes more than once, which is better than never. */
function inStorage<Answer>(access: (storage: Storage) => Answer): Answer | null {
  try {
    return access(localStorage);
  } catch {
    return null;
  }
}
