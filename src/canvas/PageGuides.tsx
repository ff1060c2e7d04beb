import { clsx } from 'clsx';
import { hasHint, spreadHasContent } from '../project/spreadContent';
import { useProject } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import type { Spread } from '../types/spreads';
import { useSurface } from './surface';

/** What shows where a spread will be cut and folded. It lies over the photos. */
export function PageGuides({ spread, isCurrent }: { spread: Spread; isCurrent: boolean }) {
  const { isCover, bleedAreaMode, bleedPx, pxPerPt } = useSurface(spread);
  const showTrim = useUserSetting('showBleedLines');
  const showMargin = useUserSetting('showSafetyMargin');
  const marginPx = useProject(project => project.projectSafetyMargin * 72) * pxPerPt;
  if (isCover) return null;
  return (
    <div className="pointer-events-none absolute inset-0">
      <GutterLine spread={spread} />
      {bleedPx > 0 && bleedAreaMode !== 'ignore' && (
        <div
          className="absolute inset-0 z-5"
          style={{ border: `${bleedPx}px solid ${bleedAreaMode === 'hide' ? 'var(--canvas-backdrop)' : 'rgba(255, 195, 195, 0.5)'}` }}
        >
          {bleedAreaMode === 'hide' && <div className="absolute inset-0 shadow-[0_2px_10px_rgb(0_0_0/0.25)]" />}
        </div>
      )}
      {isCurrent && showTrim && bleedPx > 0 && <Line color="rgb(255 0 255 / 0.7)" insetPx={bleedPx} />}
      {isCurrent && showMargin && marginPx > 0 && <Line color="rgb(0 160 0 / 0.7)" insetPx={bleedPx + marginPx} />}
    </div>
  );
}

function Line({ color, insetPx }: { color: string; insetPx: number }) {
  return <div className="absolute z-10 border" style={{ borderColor: color, inset: insetPx }} />;
}

/** A spread that nobody has worked on always shows its fold. */
function GutterLine({ spread }: { spread: Spread }) {
  const showBookGutter = useUserSetting('showBookGutter');
  const hasContent = useProject(project => spreadHasContent(project, spread));
  if (hasContent && !showBookGutter) return null;
  return (
    <div
      className={clsx(
        'absolute inset-y-0 left-1/2 z-3 w-px opacity-45 choosing:invisible',
        hasHint(spread) && '[mask:linear-gradient(black_calc(50%-3rem),transparent_0_calc(50%+3rem),black_0)]',
      )}
      style={{ background: hasContent ? '#c8c8c8' : '#b0b0b0' }}
    />
  );
}
