import { createStore } from 'zustand/vanilla';
import type { EditorViewStore } from '../../../project/editorView';
import { onUserSettingChange, setUserSetting } from '../../../settings/userSettings';
import type { BookSize } from '../../../types/book';
import { trayLimits, type TrayName, type TraySide } from './trayLimits';

interface Trays {
  sizes: Readonly<Record<`${TrayName}-${TraySide}`, number>>;
  closed: Readonly<Record<TrayName, boolean>>;
  /** While its edge is dragged a tray changes at once, otherwise it glides. */
  dragged: TrayName | null;
  /** The edge is below the smallest size: a little further and the tray closes. */
  isAboutToClose: boolean;
}

export type TraysStore = ReturnType<typeof createTrays>;

const initialSizes: Trays['sizes'] = {
  'photos-left': trayLimits('photos', 'left').initial,
  'photos-bottom': trayLimits('photos', 'bottom').initial,
  'spreads-left': trayLimits('spreads', 'left').initial,
  'spreads-bottom': trayLimits('spreads', 'bottom').initial,
};
const bothOpen = { photos: false, spreads: false };

/** Books of upright pages leave more room beside them. */
export function createTrays({ widthPt, heightPt }: BookSize) {
  return createStore<Trays>(() => ({
    sizes: { ...initialSizes, 'photos-left': heightPt > widthPt ? 320 : 256 },
    closed: bothOpen,
    dragged: null,
    isAboutToClose: false,
  }));
}

/** Photo library left and spreads at the bottom, or the other way round. */
export function sideOf(tray: TrayName, layout: 'default' | 'swapped'): TraySide {
  return (tray === 'photos') === (layout === 'default') ? 'left' : 'bottom';
}

export function resetTrays(trays: TraysStore, view: EditorViewStore): void {
  setUserSetting('trayLayout', 'default');
  trays.setState({ sizes: initialSizes, closed: bothOpen });
  view.setState({ photoThumbnailSize: null });
}

/** When the trays change places, each starts with its usual size. */
export function followTrayLayout(trays: TraysStore): () => void {
  return onUserSettingChange('trayLayout', () => trays.setState({ sizes: initialSizes }));
}

export function setTray(trays: TraysStore, tray: TrayName, side: TraySide, size: number | 'closed'): void {
  trays.setState(({ sizes, closed }) => ({
    closed: closed[tray] === (size === 'closed') ? closed : { ...closed, [tray]: size === 'closed' },
    ...(size !== 'closed' && { sizes: { ...sizes, [`${tray}-${side}`]: size } }),
  }));
}
