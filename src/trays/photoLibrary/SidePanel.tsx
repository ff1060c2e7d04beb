import { clsx } from 'clsx';
import { type PointerEvent, type ReactNode, useRef } from 'react';
import { clamp } from '../../lib/records';
import { useEditorView } from '../../project/editorView';
import { useProject, useProjectStore } from '../../project/useProject';
import { followPointer } from '../../ui/followPointer';
import { Tooltip } from '../../ui/Tooltip';
import { CompactFilters } from './CompactFilters';
import { FilterBar, type FiltersProps } from './FilterBar';
import { LibraryFooter } from './LibraryFooter';
import { useInnerSize } from './useInnerSize';

interface SidePanelProps extends FiltersProps {
  isFullscreen: boolean;
  /** Stands below the library's own controls in the full window. */
  spreadsRail: ReactNode;
}

const panelPx = { docked: 256, initial: 400, min: 256, max: 560 };
/** A lower panel has no room for every filter, once there are folders to choose from. */
const lowPx = 228;

/** The library's controls, beside the photos where there is more width than height. */
export function SidePanel({ isFullscreen, spreadsRail, ...filterProps }: SidePanelProps) {
  const panel = useRef<HTMLDivElement>(null);
  const { heightPx } = useInnerSize(panel);
  const { view } = useProjectStore();
  const widthPx = useEditorView(({ librarySidePanelPx }) => librarySidePanelPx) ?? panelPx.initial;
  const hasPhotos = useProject(({ images }) => images.length > 0);
  const isLow = !isFullscreen && heightPx < lowPx;
  return (
    <div ref={panel} className="relative flex shrink-0 flex-col border-r border-line" style={{ width: isFullscreen ? widthPx : panelPx.docked }}>
      <div className={clsx('flex flex-col', isFullscreen ? 'shrink-0' : 'min-h-0 flex-1 overflow-y-auto')}>
        {isLow ? <CompactFilters {...filterProps} /> : <FilterBar {...filterProps} />}
        {hasPhotos && <LibraryFooter />}
      </div>
      {isFullscreen && spreadsRail && <div className="min-h-0 flex-1 border-t border-line">{spreadsRail}</div>}
      {isFullscreen && <ResizeHandle onResize={librarySidePanelPx => view.setState({ librarySidePanelPx })} />}
    </div>
  );
}

function ResizeHandle({ onResize }: { onResize: (widthPx: number) => void }) {
  function onPointerDown({ button }: PointerEvent) {
    if (button !== 0) return;
    const max = clamp(Math.floor(0.4 * innerWidth), panelPx.min, panelPx.max);
    followPointer(({ clientX }) => onResize(clamp(clientX, panelPx.min, max)), undefined, 'ew-resize');
  }
  return (
    <Tooltip text="Drag to resize. Double-click to reset" side="right" delay={150}>
      <div
        role="separator"
        aria-orientation="vertical"
        aria-label="Resize sidebar"
        onPointerDown={onPointerDown}
        onDoubleClick={() => onResize(panelPx.initial)}
        className="absolute inset-y-0 -right-1 z-10 w-2 cursor-ew-resize touch-none transition-colors hover:bg-line-strong/60"
      />
    </Tooltip>
  );
}
