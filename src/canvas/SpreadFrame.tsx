import { memo, useCallback } from 'react';
import { useProject } from '../project/useProject';
import { layerKey, PageLayer } from '../spread/PageLayer';
import type { FollowFrame } from '../spread/FrameContent';
import { outerCorners, sheetStyle } from '../spread/pageStyles';
import { outerCornerRadiusPt } from '../spread/spreadPicture';
import { useBackdrop } from '../spread/useSpreadPicture';
import type { Spread } from '../types/spreads';
import { useCanvas } from './canvas';
import { PageGuides } from './PageGuides';
import { SpreadContent } from './SpreadContent';

interface SpreadFrameProps {
  spread: Spread;
  /** Only the current spread, and the one that is sliding away, carry photos. */
  shows: 'content' | 'leavingContent' | 'pagesOnly';
}

/** One spread of the strip: its two pages as they will be printed. */
export const SpreadFrame = memo(function SpreadFrame({ spread, shows }: SpreadFrameProps) {
  const { widthPt, heightPt } = useProject(project => project.bookSize);
  const sheet = { widthPt: 2 * widthPt, heightPt };
  const { backgroundDraft } = useCanvas();
  const follow: FollowFrame = useCallback(draw => backgroundDraft.follow(spread.id, draw), [backgroundDraft, spread.id]);
  return (
    <div
      data-spread-id={spread.id}
      className="relative h-full w-full shrink-0 overflow-clip"
      style={{ ...sheetStyle(sheet), ...outerCorners({ ...sheet, cornerRadiusPt: outerCornerRadiusPt(spread) }) }}
    >
      {useBackdrop(spread).map(layer => (
        <PageLayer
          key={layerKey(layer)}
          layer={layer}
          copy={shows === 'pagesOnly' ? 'thumbnail' : 'preview'}
          follow={shows === 'content' && layer.kind === 'background' && layer.id === 'spread' ? follow : undefined}
          {...sheet}
        />
      ))}
      {shows !== 'pagesOnly' && <SpreadContent spread={spread} isLeaving={shows === 'leavingContent'} />}
      <PageGuides spread={spread} isCurrent={shows === 'content'} />
    </div>
  );
});
