import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import type { TextOverlay } from '../../types/text';
import { photoOf, shapeOfCover } from '../derived';
import { convertTexts, lineStart } from './convertTexts';
import type { MeasureText } from './textSize';

/** Closer to an edge of the front board than this, in fractions of the cover, a frame belongs to that edge. */
const near = 0.015;

/**
 * A cover whose boxes already lie on the boards of the other book: photos that stand free on the front keep their shape there, and the
 * words around one their places on it and beside it.
 */
export function convertCover(cover: Spread, from: Project, to: Project, measure: MeasureText): Spread {
  const { frontEdge } = shapeOfCover(to, cover.coverConfig);
  const stretched = to.bookSize.widthPt / from.bookSize.widthPt / (to.bookSize.heightPt / from.bookSize.heightPt);
  const layout = cover.layout?.map(box => {
    const hasPhoto = cover.images.some(placement => placement.placeholderId === box.id && photoOf(from, placement));
    return hasPhoto && standsFree(box, frontEdge) ? unstretched(box, stretched) : box;
  });
  const [[box], [boxNow]] = [cover.layout ?? [], layout ?? []];
  const isAlone = layout?.length === 1; // words may also belong to a panel
  const texts = cover.texts?.map(text =>
    isAlone && text.style.x > 100 * frontEdge ? moveWith(text, lineStart(text, { spread: cover, project: to }), box!, boxNow!) : text,
  );
  return convertTexts({ ...cover, ...(layout && { layout }), ...(texts && { texts }) }, from, to, measure);
}

function moveWith(text: TextOverlay, part: number, box: PlaceholderRect, boxNow: PlaceholderRect): TextOverlay {
  const { style } = text;
  const start = part * style.width;
  const x = 100 * boxNow.x + (style.x + start - 100 * box.x) * (boxNow.width / box.width) - start;
  const y = 100 * boxNow.y + (style.y - 100 * box.y) * (boxNow.height / box.height);
  return { ...text, style: { ...style, x, y } };
}

function standsFree({ x, y, width, height }: PlaceholderRect, frontEdge: number): boolean {
  return x > frontEdge + near && x + width < 1 - near && y > near && y + height < 1 - near;
}

/** The largest box of the old shape inside the stretched one. */
function unstretched(box: PlaceholderRect, stretched: number): PlaceholderRect {
  const width = stretched > 1 ? box.width / stretched : box.width;
  const height = stretched < 1 ? box.height * stretched : box.height;
  return { ...box, x: box.x + (box.width - width) / 2, y: box.y + (box.height - height) / 2, width, height };
}
