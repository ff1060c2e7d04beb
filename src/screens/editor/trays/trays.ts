import { createStore } from 'zustand/vanilla';
import { clamp } from '../../../lib/records';
import type { EditorViewStore } from '../../../project/editorView';
import type { UserSettings } from '../../../settings/settingsTable';
import { type ProofingStore, usualCommentsHeight } from '../../../proofing/proofingState';
import { onUserSettingChange, setUserSetting, userSetting } from '../../../settings/userSettings';
import type { BookSize } from '../../../types/book';
import { trayLimits, type TrayName, type TraySide } from './trayLimits';

interface Trays {
  sizes: Readonly<Record<TrayName, number>>;
  closed: Readonly<Record<TrayName, boolean>>;
  /** While its edge is dragged a tray changes at once, otherwise it glides. */
  dragged: TrayName | null;
  /** An edge is in the user's hand: a tray that has closed may open again. */
  isHeld: boolean;
  /** In a small window the others give way first. */
  lastDragged: TrayName | null;
  /** The edge is below the smallest size: a little further and the tray closes. */
  isAboutToClose: boolean;
}

type TrayLayout = UserSettings['trayLayout'];

export type TraysStore = ReturnType<typeof createTrays>;

const allOpen = { photos: false, spreads: false, templates: false };
/** Where the page keeps the width of the side panel. */
const panelWidthKey = 'templatesTrayWidth';

/** Books of upright pages leave more room beside them. */
export function createTrays({ widthPt, heightPt }: BookSize) {
  const layout = userSetting('trayLayout');
  const { min, max, initial } = trayLimits('templates', 'right');
  const photos = layout === 'default' && { photos: heightPt > widthPt ? 320 : 256 };
  const templates = clamp(Number(localStorage.getItem(panelWidthKey)) || initial, min, max);
  return createStore<Trays>(() => ({
    sizes: { ...initialSizes(layout), ...photos, templates },
    closed: allOpen,
    dragged: null,
    isHeld: false,
    lastDragged: null,
    isAboutToClose: false,
  }));
}

function initialSizes(layout: TrayLayout): Trays['sizes'] {
  const initial = (tray: TrayName): number => trayLimits(tray, sideOf(tray, layout)).initial;
  return { photos: initial('photos'), spreads: initial('spreads'), templates: initial('templates') };
}

/** Photo library left and spreads at the bottom, or the other way round. The side panel stays at the right. */
export function sideOf(tray: TrayName, layout: TrayLayout): TraySide {
  if (tray === 'templates') return 'right';
  return (tray === 'photos') === (layout === 'default') ? 'left' : 'bottom';
}

export function resetTrays(trays: TraysStore, view: EditorViewStore, proofing: ProofingStore): void {
  setUserSetting('trayLayout', 'default');
  trays.setState({ sizes: initialSizes('default'), closed: allOpen });
  localStorage.removeItem(panelWidthKey);
  view.setState({ photoThumbnailSize: null });
  proofing.setState({ commentsHeightPx: usualCommentsHeight() });
}

/** The handle of a tray, as others find it: `data-tray-handle`. */
export function handleName(tray: TrayName, side: TraySide): string {
  return tray === 'templates' ? tray : `${tray}-${side}`;
}

/** When the trays change places, each starts with its usual size. */
export function followTrayLayout(trays: TraysStore): () => void {
  return onUserSettingChange('trayLayout', layout => trays.setState(({ sizes: { templates } }) => ({ sizes: { ...initialSizes(layout), templates } })));
}

/** Whoever is sent to the settings finds the side panel open. */
export function openForSettings(trays: TraysStore, view: EditorViewStore): () => void {
  return view.subscribe(({ pointedOut }, before) => {
    const isClosed = trays.getState().closed.templates;
    if (pointedOut && pointedOut !== before.pointedOut && isClosed) setTray(trays, 'templates', trayLimits('templates', 'right').reopened);
  });
}

export function setTray(trays: TraysStore, tray: TrayName, size: number | 'closed'): void {
  trays.setState(({ sizes, closed }) => ({
    closed: closed[tray] === (size === 'closed') ? closed : { ...closed, [tray]: size === 'closed' },
    ...(size !== 'closed' && { sizes: { ...sizes, [tray]: size } }),
  }));
  if (tray === 'templates' && size !== 'closed') localStorage.setItem(panelWidthKey, String(size));
}
