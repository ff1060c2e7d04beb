/**
 * Square Right Page Templates - 14 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes one right-page layout of fourteen tiles in rows of five, four and five. The outer rows
 * use widths of 0.172 and the middle row widths of 0.215, and both come to 0.86 because 5 * 0.172
 * = 4 * 0.215, so the rows line up at the sides but not at their inner edges. Heights run 0.16675
 * + 0.172 + 0.3225 + 0.172 = 0.83325, which leaves 0.16675 at the far end and centres the block.
 * The tile ids follow the rows, with img6 opening the middle row and img10 the last.
 */
export const squareRight14ImageTemplates: readonly PageTemplate[] = [
  {
    id: '26-16-r-right',
    name: '26-16-r (Right)',
    imageCount: 14,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.16675, width: 0.172, height: 0.172 },
      { id: 'img2', x: 0.242, y: 0.16675, width: 0.172, height: 0.172 },
      { id: 'img3', x: 0.4139999999999999, y: 0.16675, width: 0.172, height: 0.172 },
      { id: 'img4', x: 0.5860000000000001, y: 0.16675, width: 0.172, height: 0.172 },
      { id: 'img5', x: 0.758, y: 0.16675, width: 0.172, height: 0.172 },
      { id: 'img6', x: 0.07000000000000006, y: 0.33875, width: 0.215, height: 0.3225 },
      { id: 'img7', x: 0.2849999999999999, y: 0.33875, width: 0.215, height: 0.3225 },
      { id: 'img8', x: 0.5, y: 0.33875, width: 0.215, height: 0.3225 },
      { id: 'img9', x: 0.7150000000000001, y: 0.33875, width: 0.215, height: 0.3225 },
      { id: 'img10', x: 0.07000000000000006, y: 0.66125, width: 0.172, height: 0.172 },
      { id: 'img11', x: 0.242, y: 0.66125, width: 0.172, height: 0.172 },
      { id: 'img12', x: 0.4139999999999999, y: 0.66125, width: 0.172, height: 0.172 },
      { id: 'img13', x: 0.5860000000000001, y: 0.66125, width: 0.172, height: 0.172 },
      { id: 'img14', x: 0.758, y: 0.66125, width: 0.172, height: 0.172 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '26-16-r'
  }
];
