import { useEffect, useState, type ReactNode } from 'react';
import { TipBox } from '../../help/TipBox';
import { showSettings, useEditorView } from '../../project/editorView';
import type { ProjectStore } from '../../project/projectStore';
import { dismissForGood, dismissForNow, isDismissed, type TipName } from '../../settings/dismissed';
import { onUserSettingChange, userSetting, useUserSetting } from '../../settings/userSettings';
import type { TrayName, TraySide } from './trays/trayLimits';
import { handleName, sideOf, type TraysStore } from './trays/trays';

interface Tip {
  name: TipName;
  /** The element that it explains, and the edge of the window where that lies. */
  anchor: string;
  side: TraySide;
  text: ReactNode;
  /** What it tells is no longer so. */
  isOutdated?(): boolean;
  onRead?(): void;
}

/** The element is there, and any movement of the trays is over. */
const afterMoveMs = 350;
const afterOpeningMs = 800;

const trayNames = ['photos', 'spreads', 'templates'] as const;
const trayTitles: Record<TrayName, string> = { photos: 'Photo Library', spreads: 'Spreads Tray', templates: 'Templates/Settings' };

/** Explains each thing where it is met for the first time: an empty library, trays that changed places, a closed tray. */
export function EditorTips({ store, trays }: { store: ProjectStore; trays: TraysStore }) {
  const [tip, setTip] = useState<Tip | null>(null);
  const isOn = useUserSetting('showOnboardingTooltips');
  const isCovered = useEditorView(view => view.isPhotoLibraryFullscreen || view.importProgress !== null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    /** Whoever was taken to a setting finds the templates again as soon as the tip is read or the work goes on. */
    let goBack: (() => void) | undefined;
    const offer = (next: Tip, delayMs: number): boolean => {
      if (isDismissed(next.name)) return false;
      clearTimeout(timer);
      timer = setTimeout(() => next.isOutdated?.() || setTip(next), delayMs);
      return true;
    };
    let closedBefore = trays.getState().closed;
    if (store.project.images.length === 0) offer(gettingStarted(), afterOpeningMs);
    const stops = [
      store.state.subscribe(({ project, currentSpreadId }, before) => {
        if (currentSpreadId !== before.currentSpreadId) goBack?.();
        if (project.images.length > 0 && before.project.images.length === 0) {
          clearTimeout(timer);
          setTip(null);
        }
      }),
      onUserSettingChange('trayLayout', layout => offer(traysSwapped(layout), afterMoveMs)),
      trays.subscribe(({ closed, isHeld }, before) => {
        if (trayNames.some(tray => before.closed[tray] && !closed[tray])) setTip(null);
        if (isHeld || closed === closedBefore) return;
        const justClosed = trayNames.find(tray => closed[tray] && !closedBefore[tray]);
        closedBefore = closed;
        if (justClosed) offer(trayClosed(trays, justClosed), afterMoveMs);
      }),
      store.view.subscribe(({ autoSwitches, isFocusMode, sidePanelTab }, before) => {
        if (sidePanelTab !== before.sidePanelTab) {
          goBack = undefined;
          setTip(null);
        }
        if (autoSwitches === before.autoSwitches || isFocusMode || !userSetting('showOnboardingTooltips')) return;
        if (!offer({ ...layoutSwitched, onRead: () => goBack?.() }, afterMoveMs)) return;
        dismissForNow(layoutSwitched.name); // nobody is sent to the settings twice
        showSettings(store.view, 'autoSwitchTemplate');
        goBack = () => {
          store.view.setState({ sidePanelTab });
          setTip(null);
        };
      }),
      () => clearTimeout(timer),
    ];
    return () => stops.forEach(stop => stop());
  }, [store, trays]);

  return tip && isOn && !isCovered && <ShownTip key={tip.name + tip.side} tip={tip} onDismiss={() => setTip(null)} />;
}

function gettingStarted(): Tip {
  const side = sideOf('photos', userSetting('trayLayout'));
  return {
    name: 'importPhotosTip',
    anchor: `[data-import-images-target="${side}"]`,
    side,
    text: (
      <>
        <b>Getting Started:</b> Drag and drop images or folders here, or click "Import Images" to add photos to your project.
      </>
    ),
  };
}

function traysSwapped(layout: 'default' | 'swapped'): Tip {
  const side = sideOf('spreads', layout);
  const places = layout === 'default' ? 'docked to the left and Spreads are below' : 'placed below and Spreads are docked to the left';
  return {
    name: 'swapTraysTip',
    anchor: `[data-swap-tray-button="${side}"]`,
    side,
    text: (
      <>
        <b>Tray Position Changed:</b> Your Photo Library is now {places}. Click the swap button again to switch back.
      </>
    ),
  };
}

const layoutSwitched: Tip = {
  name: 'autoSwitchTip',
  anchor: '[data-setting="autoSwitchTemplate"]',
  side: 'right',
  text: 'Your layout was automatically adjusted to fit your remaining images. Customize the behavior here in settings.',
};

function trayClosed(trays: TraysStore, tray: TrayName): Tip {
  const side = sideOf(tray, userSetting('trayLayout'));
  return {
    name: `${tray}TrayTip`,
    anchor: `[data-tray-handle="${handleName(tray, side)}"]`,
    side,
    text: (
      <>
        <b>{trayTitles[tray]}</b> is now closed. Click the handle to expand.
        <br />
        You can reset all trays using the "Reset all trays" button in the header.
      </>
    ),
    isOutdated: () => !trays.getState().closed[tray],
  };
}

const sides = { left: 'right', bottom: 'above', right: 'left' } as const;

function ShownTip({ tip: { name, anchor, side, text, onRead }, onDismiss }: { tip: Tip; onDismiss: () => void }) {
  function dismiss(remember: (tip: TipName) => void): void {
    remember(name);
    onRead?.();
    onDismiss();
  }

  return (
    <TipBox isFirst anchor={anchor} side={sides[side]} onDismiss={() => dismiss(dismissForNow)} onDismissForGood={() => dismiss(dismissForGood)}>
      {text}
    </TipBox>
  );
}
