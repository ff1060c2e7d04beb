import type { Point } from '../../lib/layoutEdit/addPlaceholders';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { photoOf, shapeOfCover } from '../derived';
import { convertTexts, moveText } from './convertTexts';
import type { MeasureText } from './textSize';

/** Closer to an edge of the front board than this, in fractions of the cover, a frame belongs to that edge. */
const near = 0.015;

/**
 * A cover whose boxes already lie on the boards of the other book, stretched as these are: photos that stand free on the front get their
 * shape back, and the words around a single one their places on it and beside it.
 */
export function convertCover(cover: Spread, from: Project, to: Project, measure: MeasureText): Spread {
  const { frontEdge } = shapeOfCover(to, cover.coverConfig);
  const stretched = to.bookSize.widthPt / from.bookSize.widthPt / (to.bookSize.heightPt / from.bookSize.heightPt);
  const [narrower, lower] = [Math.min(1, 1 / stretched), Math.min(1, stretched)];
  const hasPhoto = ({ id }: PlaceholderRect): boolean => cover.images.some(placement => placement.placeholderId === id && photoOf(from, placement));
  const free = cover.layout?.filter(box => hasPhoto(box) && standsFree(box, frontEdge)) ?? [];
  const layout = cover.layout?.map(box =>
    free.includes(box) ? { ...box, ...shrink(box, box), width: box.width * narrower, height: box.height * lower } : box,
  );
  const [photo] = layout?.length === 1 ? free : []; // words beside a photo and a panel may belong to either
  const texts = cover.texts?.map(text =>
    photo && text.style.x > 100 * frontEdge ? moveText(text, { spread: cover, project: to }, place => shrink(place, photo)) : text,
  );
  return convertTexts({ ...cover, ...(layout && { layout }), ...(texts && { texts }) }, from, to, measure);

  /** Towards the middle of the photo. */
  function shrink({ x, y }: Point, box: PlaceholderRect): Point {
    const [middleX, middleY] = [box.x + box.width / 2, box.y + box.height / 2];
    return { x: middleX + (x - middleX) * narrower, y: middleY + (y - middleY) * lower };
  }
}

function standsFree({ x, y, width, height }: PlaceholderRect, frontEdge: number): boolean {
  return x > frontEdge + near && x + width < 1 - near && y > near && y + height < 1 - near;
}
