/**
 * Square Right Page Templates - 13 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes one right-page layout of thirteen tiles, with three larger tiles between two rows of
 * five small ones. Both row types span the same 0.86 width, since 5 * 0.172 = 0.86 and the three
 * middle widths also add up to 0.86, which keeps the outer sides flush at 0.07 and 0.93.
 * Vertically the block runs 0.113 + 0.172 + 0.43 + 0.172 = 0.887, leaving 0.113 at each end, so it
 * is centred although that margin is larger than the side margin. Resizing one row means moving
 * the rows after it and recentring the block.
 */
export const squareRight13ImageTemplates: readonly PageTemplate[] = [
  {
    id: '26-15-right',
    name: '26-15 (Right)',
    imageCount: 13,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.113, width: 0.172, height: 0.172 },
      { id: 'img2', x: 0.242, y: 0.113, width: 0.172, height: 0.172 },
      { id: 'img3', x: 0.4139999999999999, y: 0.113, width: 0.172, height: 0.172 },
      { id: 'img4', x: 0.5860000000000001, y: 0.113, width: 0.172, height: 0.172 },
      { id: 'img5', x: 0.758, y: 0.113, width: 0.172, height: 0.172 },
      { id: 'img6', x: 0.07000000000000006, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img7', x: 0.3566666599999999, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img8', x: 0.6433333400000001, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img9', x: 0.07000000000000006, y: 0.715, width: 0.172, height: 0.172 },
      { id: 'img10', x: 0.242, y: 0.715, width: 0.172, height: 0.172 },
      { id: 'img11', x: 0.4139999999999999, y: 0.715, width: 0.172, height: 0.172 },
      { id: 'img12', x: 0.5860000000000001, y: 0.715, width: 0.172, height: 0.172 },
      { id: 'img13', x: 0.758, y: 0.715, width: 0.172, height: 0.172 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '26-15'
  }
];
