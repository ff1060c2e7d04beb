import { useCallback, useEffect, useLayoutEffect, useRef, useState, type CSSProperties, type ReactNode } from 'react';
import { dismissTip, dismissTipForGood, isTipDismissed, type TipKeys } from '../../help/dismissedTips';
import { TipBox } from '../../help/TipBox';
import { clamp } from '../../lib/records';
import { showSettings, useEditorView } from '../../project/editorView';
import type { ProjectStore } from '../../project/projectStore';
import { onUserSettingChange, userSetting, useUserSetting } from '../../settings/userSettings';
import type { TrayName, TraySide } from './trays/trayLimits';
import { handleName, sideOf, type TraysStore } from './trays/trays';

interface Tip {
  keys: TipKeys;
  /** The element that it explains, and the edge of the window where that lies. */
  anchor: string;
  side: TraySide;
  text: ReactNode;
  onRead?(): void;
}

/** The element is there, and any movement of the trays is over. */
const afterMoveMs = 350;
const afterOpeningMs = 800;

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
      if (isTipDismissed(next.keys)) return false;
      clearTimeout(timer);
      timer = setTimeout(() => setTip(next), delayMs);
      return true;
    };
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
      trays.subscribe(({ closed }, before) => {
        const justClosed = (['photos', 'spreads', 'templates'] as const).find(tray => closed[tray] && !before.closed[tray]);
        if (justClosed) offer(trayClosed(justClosed), afterMoveMs);
        else if (closed !== before.closed) setTip(null);
      }),
      store.view.subscribe(({ hasAutoSwitched, sidePanelTab }, before) => {
        if (sidePanelTab !== before.sidePanelTab) {
          goBack = undefined;
          setTip(null);
        }
        if (!hasAutoSwitched || before.hasAutoSwitched || !userSetting('showOnboardingTooltips')) return;
        if (!offer({ ...layoutSwitched, onRead: () => goBack?.() }, afterMoveMs)) return;
        dismissTip(layoutSwitched.keys); // nobody is sent to the settings twice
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

  const dismiss = useCallback(() => setTip(null), []);
  return tip && isOn && !isCovered && <ShownTip key={tip.keys.session + tip.side} tip={tip} onDismiss={dismiss} />;
}

function gettingStarted(): Tip {
  const side = sideOf('photos', userSetting('trayLayout'));
  return {
    keys: { session: 'importImagesTooltipDismissedSession', permanent: 'importImagesTooltipDismissedPermanently' },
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
    keys: { session: 'swapTrayTooltipDismissedSession', permanent: 'swapTrayTooltipDismissedPermanently' },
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
  keys: { session: 'autoSwitchTooltipDismissedSession', permanent: 'autoSwitchTooltipDismissedPermanently' },
  anchor: '[data-setting="autoSwitchTemplate"]',
  side: 'right',
  text: 'Your layout was automatically adjusted to fit your remaining images. Customize the behavior here in settings.',
};

function trayClosed(tray: TrayName): Tip {
  const side = sideOf(tray, userSetting('trayLayout'));
  const key = `trayClosedTooltip_${tray}_Dismissed`;
  return {
    keys: { session: `${key}Session`, permanent: `${key}Permanently` },
    anchor: `[data-tray-handle="${handleName(tray, side)}"]`,
    side,
    text: (
      <>
        <b>{trayTitles[tray]}</b> is now closed. Click the handle to expand.
      </>
    ),
  };
}

const distancePx = 12;

function ShownTip({ tip: { keys, anchor, side, text, onRead }, onDismiss }: { tip: Tip; onDismiss: () => void }) {
  const box = useRef<HTMLDivElement>(null);
  const [place, setPlace] = useState<{ box: CSSProperties; arrow: CSSProperties }>();

  useLayoutEffect(() => {
    function putBeside(): void {
      const target = document.querySelector(anchor)?.getBoundingClientRect();
      if (!target) return onDismiss();
      const { width, height } = box.current!.getBoundingClientRect();
      const [x, y] = [target.left + target.width / 2, target.top + target.height / 2];
      const left = clamp(x - width / 2, distancePx, innerWidth - width - distancePx);
      const top = clamp(y - height / 2, distancePx, innerHeight - height - distancePx);
      setPlace(
        {
          left: { box: { left: target.right + distancePx, top }, arrow: { left: 0, top: y - top } },
          bottom: { box: { left, top: target.top - height - distancePx }, arrow: { left: x - left, top: height } },
          right: { box: { left: target.left - width - distancePx, top }, arrow: { left: width, top: y - top } },
        }[side],
      );
    }
    putBeside();
    addEventListener('resize', putBeside);
    addEventListener('scroll', putBeside, { capture: true }); // of any list
    return () => {
      removeEventListener('resize', putBeside);
      removeEventListener('scroll', putBeside, { capture: true });
    };
  }, [anchor, side, onDismiss]);

  function dismiss(remember: (keys: TipKeys) => void): void {
    remember(keys);
    onRead?.();
    onDismiss();
  }

  return (
    <TipBox ref={box} data-tray-tip className="w-68" style={place?.box ?? { visibility: 'hidden' }} onDismiss={() => dismiss(dismissTip)} onDismissForGood={() => dismiss(dismissTipForGood)}>
      <div className="absolute size-2.5 -translate-1/2 rotate-45 bg-tip" style={place?.arrow} />
      {text}
    </TipBox>
  );
}
