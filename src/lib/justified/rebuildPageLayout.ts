import type { PageSide, PlaceholderRect } from '../../types/templates';
import { boundsOf, type Cell } from './cells';
import { snapLayoutToEdges } from './edgeSnapping';
import { parseGeneratedPageTemplateId } from './generatedPageTemplates';
import { imageAspect, type PhotoDimensions } from './layoutCandidate';
import { layoutDistance, maxLayoutDistance } from './layoutDistance';
import { closePageCellGaps, pageBoxArea, pageBoxToPage, pageFitFrame, type PageGeometry } from './pageFrame';
import { generatePageLayouts, pageFitTuning } from './pageLayouts';
import { refitInRoom } from './refitLayout';

const touchTolerance = 1e-4;

/**
 * One page's generated cells (fractions of the page) for the present gap and photos, null for an empty cell.
 * The arrangement stays the same to the eye, and cells that met the fold still do; otherwise there is no result.
 */
export function rebuildPageLayout(
  pageTemplateId: string,
  cells: readonly PlaceholderRect[],
  photos: readonly (PhotoDimensions | null | undefined)[],
  side: PageSide,
  geometry: PageGeometry,
): PlaceholderRect[] | null {
  const frame = pageFitFrame(geometry);
  if (!frame || cells.length === 0 || photos.length !== cells.length) return null;
  const known = photos.filter(photo => photo != null);
  const ids = cells.map(({ id }) => id);
  const fresh = known.length === cells.length && rebuildGeneratedPageCells(pageTemplateId, known, side, geometry, ids);
  if (fresh && layoutDistance(fresh, cells) <= maxLayoutDistance && touchesFold(fresh, side) === touchesFold(cells, side)) return fresh;
  const aspects = cells.map(({ width, height }, i) => {
    const photo = photos[i];
    return photo ? imageAspect(photo) : (width * frame.pageAR) / height;
  });
  return refitPageLayout(cells, aspects, side, geometry);
}

/** A layout of the same kind made anew for the photos of one page, else the best one for them. */
export function rebuildGeneratedPageCells(
  pageTemplateId: string,
  photos: readonly PhotoDimensions[],
  side: PageSide,
  geometry: PageGeometry,
  ids: readonly string[],
): PlaceholderRect[] | null {
  const parsed = parseGeneratedPageTemplateId(pageTemplateId);
  if (!parsed || ids.length !== photos.length) return null;
  const candidates = generatePageLayouts(photos, side, geometry);
  const candidate = candidates.find(({ variant }) => variant === parsed.variant) ?? candidates[0];
  return candidate ? closePageCellGaps(candidate.cells, side, geometry).map((cell, i) => ({ ...cell, id: ids[i]! })) : null;
}

/** The page's present cuts for photos of other shapes. */
function refitPageLayout(cells: readonly PlaceholderRect[], aspects: readonly number[], side: PageSide, geometry: PageGeometry): PlaceholderRect[] | null {
  const frame = pageFitFrame(geometry);
  if (!frame || cells.length === 0 || aspects.length !== cells.length) return null;
  const { pageAR, foldReserve, boxFrac } = frame;
  const boxStart = side === 'right' ? foldReserve : 0;
  const foldEnd = side === 'right' ? 'start' : 'end';
  const metFold = touchesFold(cells, side);
  const refitted = refitInRoom(
    cells,
    aspects.map(aspect => aspect / pageAR),
    frame,
    {
      start: boxStart,
      end: boxStart + boxFrac,
      anchor: metFold ? foldEnd : undefined,
      sliver: (2 * pageFitTuning.edgeSnapX + 0.001) / pageAR,
    },
  );
  if (!refitted) return null;

  const inBox = refitted.map(cell => ({ ...cell, x: (cell.x - boxStart) / boxFrac, width: cell.width / boxFrac }));
  const snapped = snapLayoutToEdges(inBox, {
    area: pageBoxArea(frame),
    byPage: false,
    tuning: pageFitTuning,
    cropLimit: pageFitTuning.edgeSnapMaxCrop,
  }).cells;
  const { left, right } = boundsOf(snapped);
  const toFold = metFold ? (foldEnd === 'start' ? -left : 1 - right) : 0;
  const onPage = snapped.map(cell => pageBoxToPage({ ...cell, x: cell.x + toFold }, side, frame));
  return closePageCellGaps(onPage, side, geometry);
}

function touchesFold(cells: readonly Cell[], side: PageSide): boolean {
  const { left, right } = boundsOf(cells);
  return side === 'left' ? right >= 1 - touchTolerance : left <= touchTolerance;
}
