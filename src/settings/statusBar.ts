import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What the pointer is over, as the hint line explains it. */
export interface CanvasHoverInfo {
  /** A placeholder of the canvas, or "template-hover" over the templates tray. */
  placeholderId: string | null;
  /** The photo under the pointer is zoomed in. */
  isZoomed: boolean;
}

interface StatusBar {
  canvasHoverInfo: CanvasHoverInfo;
  /** Option (macOS) or Alt is held. */
  isOptionKeyPressed: boolean;
}

export const nothingHovered: CanvasHoverInfo = { placeholderId: null, isZoomed: false };

const statusBar = createStore<StatusBar>(() => ({ canvasHoverInfo: nothingHovered, isOptionKeyPressed: false }));

export function useStatusBar<Selected>(select: (state: StatusBar) => Selected): Selected {
  return useStore(statusBar, select);
}

export function setCanvasHoverInfo(info: CanvasHoverInfo): void {
  const { placeholderId, isZoomed } = statusBar.getState().canvasHoverInfo;
  if (info.placeholderId !== placeholderId || info.isZoomed !== isZoomed) statusBar.setState({ canvasHoverInfo: info });
}

/** The templates tray calls this when the pointer leaves it; what the canvas has said meanwhile stays. */
export function endTemplateHover(): void {
  if (statusBar.getState().canvasHoverInfo.placeholderId === 'template-hover') setCanvasHoverInfo(nothingHovered);
}

/** Follows the Option key. The pointer's events tell when it was pressed or released in another program. */
export function startOptionKeyTracking(): void {
  const hold = (isOptionKeyPressed: boolean): void => {
    if (statusBar.getState().isOptionKeyPressed !== isOptionKeyPressed) statusBar.setState({ isOptionKeyPressed });
  };
  addEventListener('keydown', event => event.key === 'Alt' && hold(true));
  addEventListener('keyup', event => event.key === 'Alt' && hold(false));
  for (const type of ['mousemove', 'dragover', 'drag'] as const) addEventListener(type, event => hold(event.altKey));
}
