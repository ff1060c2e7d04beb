import { memo } from 'react';
import { spreadBackgroundColor } from '../lib/spreads/spreads';
import { useProject } from '../project/useProject';
import type { Spread } from '../types/spreads';
import { PageGuides } from './PageGuides';
import { SpreadContent } from './SpreadContent';

interface SpreadFrameProps {
  spread: Spread;
  /** Only the current spread, and the one that is sliding away, carry photos. */
  shows: 'content' | 'leavingContent' | 'pagesOnly';
}

/** One spread of the strip: its two pages as they will be printed. */
export const SpreadFrame = memo(function SpreadFrame({ spread, shows }: SpreadFrameProps) {
  const color = useProject(project => spreadBackgroundColor(spread, project.backgroundColor));
  return (
    <div
      data-spread-id={spread.id}
      className="relative h-full w-full shrink-0 overflow-clip"
      style={{ background: `linear-gradient(${color}, ${color}), white` }} // as it looks on paper, where it lets that through
    >
      {shows !== 'pagesOnly' && <SpreadContent spread={spread} isLeaving={shows === 'leavingContent'} />}
      <PageGuides spread={spread} isCurrent={shows === 'content'} />
    </div>
  );
});
