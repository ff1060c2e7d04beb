import { useState, type ReactNode } from 'react';
import { colorAllSpreads, colorSpreads } from '../../project/changes/bookLook';
import { spreadBackgroundColor } from '../../lib/spreads/spreads';
import { findSpread } from '../../project/changes/spreadRecords';
import { useProject, useProjectStore } from '../../project/useProject';
import { Button } from '../../ui/Button';
import { BackgroundColorPopover } from '../../ui/color/BackgroundColorPopover';
import type { Point } from '../../ui/Popover';
import { Tooltip } from '../../ui/Tooltip';

interface BackgroundColorButtonProps {
  spreadId: string;
  /** The user begins or ends to choose a colour, and looks at the spread. */
  onChoosing?: (isChoosing: boolean) => void;
  children?: ReactNode;
}

/** The colour of one spread: its swatch, and words where there is room for them. */
export function BackgroundColorButton({ spreadId, onChoosing, children }: BackgroundColorButtonProps) {
  const store = useProjectStore();
  const spread = useProject(project => findSpread(project, spreadId));
  const projectColor = useProject(project => project.backgroundColor);
  const [at, setAt] = useState<Point>();
  function open(place: Point | undefined): void {
    setAt(place);
    onChoosing?.(place !== undefined);
  }
  if (!spread) return null;
  const color = spreadBackgroundColor(spread, projectColor);
  const label = 'Background color for this spread';
  return (
    <>
      <Tooltip text={label}>
        <Button
          variant={children ? 'secondary' : 'quiet'}
          className={children ? 'text-ink' : 'px-1.5!'}
          {...(!children && { 'aria-label': label })}
          onClick={({ currentTarget }) => {
            const { left, bottom } = currentTarget.getBoundingClientRect();
            open({ x: left, y: bottom });
          }}
        >
          <span className="size-4 rounded-sm ring-1 ring-edge ring-inset" style={{ background: color }} />
          {children}
        </Button>
      </Tooltip>
      <BackgroundColorPopover
        at={at}
        onClose={() => open(undefined)}
        color={color}
        isOverridden={spread.backgroundColor !== undefined}
        scopeLabel="this spread"
        onChange={next => colorSpreads(store, [spreadId], next)}
        onReset={() => colorSpreads(store, [spreadId])}
        onUseForAll={() => {
          colorAllSpreads(store, color);
          open(undefined);
        }}
      />
    </>
  );
}
