import type { Cell } from '../../lib/justified/cells';
import { clamp } from '../../lib/records';
import { liesAcrossFold } from '../../lib/templates/fold';

/** In parts of the page. Photos that lay closer to its edges may stay there; words move inwards, or they would be pushed onto their photos. */
const margin = 0.075;

/** Where what was at a place of the old spread comes to lie on the new one, in parts of each. */
export type Move = (at: number) => number;

/** How much larger the photos and words of a page can become together, in one direction. */
interface Room {
  most: number;
  reachesEdge: boolean;
  grow(scale: number): Move;
}

export function roomOnPage(page: Cell, photos: readonly Cell[], words: readonly Cell[]): { across: Room; down: Room } {
  return { across: room('x', 'width'), down: room('y', 'height') };

  function room(from: 'x' | 'y', size: 'width' | 'height'): Room {
    const [start, end] = [page[from], page[from] + page[size]];
    const free = margin * page[size];
    const [ofPhotos, all] = [span(photos), span([...photos, ...words])];
    const [first, last] = [Math.min(ofPhotos.start, start + free), Math.max(ofPhotos.end, end - free)];
    const middle = (start + end) / 2;
    const fitting = (last - first) / Math.max(0, all.end - all.start);
    // a photo over both pages isn't pushed aside, or the fold may come to lie in a face
    const fittingInPlace = Math.min((middle - first) / (middle - all.start), (last - middle) / (all.end - middle));
    const most = from === 'x' && photos.some(liesAcrossFold) ? clamp(fittingInPlace, 1, fitting) : fitting;
    return { most, reachesEdge: ofPhotos.start < start + 0.003 || ofPhotos.end > end - 0.003, grow };

    /** As near to the middle of the page as before. */
    function grow(wanted: number): Move {
      const scale = Math.min(wanted, most);
      const newStart = clamp(middle + (all.start - middle) * scale, first, last - (all.end - all.start) * scale);
      return at => newStart + (at - all.start) * scale;
    }

    /** What lies beyond the edges of the page doesn't count. */
    function span(cells: readonly Cell[]): { start: number; end: number } {
      const [least, greatest] = [Math.min(...cells.map(cell => cell[from])), Math.max(...cells.map(cell => cell[from] + cell[size]))];
      return { start: clamp(least, start, end), end: clamp(greatest, start, end) };
    }
  }
}
