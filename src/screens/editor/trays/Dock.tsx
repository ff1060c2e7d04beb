import { clsx } from 'clsx';
import type { ReactNode } from 'react';
import { useStore } from 'zustand';
import { useEditorView } from '../../../project/editorView';
import { TrayHandle } from './TrayHandle';
import type { TrayName, TraySide } from './trayLimits';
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
  const size = useStore(trays, ({ sizes }) => sizes[tray]);
  const isDragged = useStore(trays, ({ dragged }) => dragged === tray);
  const isEmpty = !isFullscreen && (isHidden || isClosed);
  const boxPx = isHidden ? 0 : isClosed ? handlePx : size;
  return (
    <div
      className={clsx(
        isFullscreen ? 'fixed inset-0 z-40' : ['relative flex shrink-0 overflow-hidden', directions[side]],
        !isDragged && !isFullscreen && 'transition-[width,height] duration-300',
      )}
      style={isFullscreen ? {} : { [side === 'bottom' ? 'height' : 'width']: boxPx }}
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
