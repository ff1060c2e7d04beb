import { spreadNumberLabel } from '../../lib/spreads/spreadNumber';
import { spreadBackgroundColor } from '../../lib/spreads/spreads';
import { colorAllSpreads, colorSpreads } from '../../project/changes/bookLook';
import { useProject, useProjectStore } from '../../project/useProject';
import { BackgroundColorPopover } from '../../ui/color/BackgroundColorPopover';
import type { Point } from '../../ui/Popover';

interface SpreadColorsProps {
  spreadIds: readonly string[];
  at: Point;
  onClose: () => void;
}

/** The background colour of one spread, or of several together. */
export function SpreadColors({ spreadIds, at, onClose }: SpreadColorsProps) {
  const store = useProjectStore();
  const projectColor = useProject(project => project.backgroundColor);
  const all = useProject(project => project.spreads);
  const spreads = all.filter(({ id }) => spreadIds.includes(id));
  const [first] = spreads;
  if (!first) return null;
  const colors = spreads.map(spread => spreadBackgroundColor(spread, projectColor));
  const [color] = colors as [string];
  return (
    <BackgroundColorPopover
      at={at}
      onClose={onClose}
      color={color}
      isOverridden={spreads.some(({ backgroundColor }) => backgroundColor !== undefined)}
      isMixed={colors.some(other => other !== color)}
      scopeLabel={spreads.length > 1 ? `${spreads.length} selected spreads` : `spread ${spreadNumberLabel(all.indexOf(first), all)}`}
      onChange={next => colorSpreads(store, spreadIds, next)}
      onReset={() => colorSpreads(store, spreadIds)}
      onUseForAll={() => {
        colorAllSpreads(store, color);
        onClose();
      }}
    />
  );
}
