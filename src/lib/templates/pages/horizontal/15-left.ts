/**
 * Horizontal Left Page Templates - 15 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides one fifteen-slot left page, an even grid of five columns by three rows with no gaps
 * between tiles. Rows start at 0.08, 0.36 and 0.64 and are 0.28 high, so the grid ends at 0.92 and
 * the top and bottom margins match. The side margins are narrower, at 0.03333334. Only the centre
 * column is 0.18666668 wide; that extra fraction takes 0.40666666 to 0.59333334, where the fourth
 * column starts. The "-r" in the id belongs to the spread id 17-141-r, and only the final "-left"
 * names the side.
 */
export const horizontalLeft15ImageTemplates: readonly PageTemplate[] = [
  {
    id: '17-141-r-left',
    name: '17-141-r (Left)',
    imageCount: 15,
    images: [
      { id: 'img1', x: 0.03333334, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img2', x: 0.22, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img3', x: 0.40666666, y: 0.08, width: 0.18666668, height: 0.28 },
      { id: 'img4', x: 0.59333334, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img5', x: 0.78, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img6', x: 0.03333334, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img7', x: 0.22, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img8', x: 0.40666666, y: 0.36, width: 0.18666668, height: 0.28 },
      { id: 'img9', x: 0.59333334, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img10', x: 0.78, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img11', x: 0.03333334, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img12', x: 0.22, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img13', x: 0.40666666, y: 0.64, width: 0.18666668, height: 0.28 },
      { id: 'img14', x: 0.59333334, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img15', x: 0.78, y: 0.64, width: 0.18666666, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-141-r'
  }
];
