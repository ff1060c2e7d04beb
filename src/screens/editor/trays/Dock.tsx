import { clsx } from 'clsx';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { useStore } from 'zustand';
import { useEditorView, useEditorViewStore } from '../../../project/editorView';
import { letGoOf } from '../../../project/inHand';
import { onWindowResize } from '../../../window/onWindowResize';
import { TrayHandle } from './TrayHandle';
import { trayLimits, type TrayName, type TraySide } from './trayLimits';
import type { TraysStore } from './trays';

interface DockProps {
  trays: TraysStore;
  tray: TrayName;
  side: TraySide;
  /** The tray covers the whole window. */
  isFullscreen?: boolean;
  children: ReactNode;
}

/** The place of a tray at an edge of the editor, with the handle that resizes and closes it. */
export function Dock({ trays, tray, side, isFullscreen = false, children }: DockProps) {
  const isHidden = useEditorView(view => view.isFocusMode);
  const isClosed = useStore(trays, ({ closed }) => closed[tray]);
  const largest = useSyncExternalStore(onWindowResize, () => trayLimits(tray, side).max);
  const size = useStore(trays, ({ sizes }) => Math.min(sizes[tray], largest));
  const isDragged = useStore(trays, ({ dragged }) => dragged === tray);
  const isLastToGiveWay = useStore(trays, ({ lastDragged }) => lastDragged === tray);
  const isEmpty = !isFullscreen && (isHidden || isClosed);
  const boxPx = isHidden ? 0 : isClosed ? handlePx : size;
  const leastPx = Math.min(boxPx, trayLimits(tray, side).min);
  const isUpright = side !== 'bottom';
  const view = useEditorViewStore();
  useEffect(() => (isEmpty ? letGoOf(view, tray) : undefined), [isEmpty, view, tray]);
  return (
    <div
      className={clsx(
        isFullscreen ? 'fixed inset-0 z-40' : ['relative flex overflow-hidden', directions[side]],
        !isDragged && !isFullscreen && 'transition-[width,height,min-width,min-height] duration-300',
      )}
      // where the window has no room for all, trays give way to the surface; their own sizes come back with the room
      style={
        isFullscreen ? {} : { [isUpright ? 'width' : 'height']: boxPx, [isUpright ? 'minWidth' : 'minHeight']: leastPx, flexShrink: isLastToGiveWay ? 1 : 1000 }
      }
    >
      <div
        inert={isEmpty}
        data-import-images-target={tray === 'photos' ? side : undefined}
        className={clsx(
          'min-h-0 min-w-0 flex-1 overflow-hidden border-line bg-panel',
          isFullscreen ? 'h-full' : innerBorders[side],
          side === 'bottom' && tray === 'spreads' && 'border-l',
          isEmpty && 'invisible',
        )}
      >
        {children}
      </div>
      {!isFullscreen && !isHidden && <TrayHandle trays={trays} tray={tray} side={side} isClosed={isClosed} />}
    </div>
  );
}

/** The handle lies at the inner edge. */
const directions: Record<TraySide, string> = { left: 'flex-row', bottom: 'flex-col-reverse', right: 'flex-row-reverse' };
const innerBorders: Record<TraySide, string> = { left: 'border-r', bottom: 'border-t', right: 'border-l' };

/** What stays of a closed tray. */
const handlePx = 16;
