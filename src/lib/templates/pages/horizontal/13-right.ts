/**
 * Horizontal Right Page Templates - 13 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes thirteen-slot right pages, each a grid of four by four cells in which one block of two
 * by two becomes a single large picture: 16 - 4 + 1 = 13. In 26-2 and 17-3 the block is on the
 * left and is img5; in 26-1 it is on the right and is img7. The same slot id can therefore be
 * large in one layout and small in another. Template 26-2 reaches the page edges, while the other
 * two keep a 0.065625 margin: 0.065625 + 4 × 0.2171875 = 0.934375. Changing one tile's size means
 * moving its neighbours too, since the tiles touch.
 */
export const horizontalRight13ImageTemplates: readonly PageTemplate[] = [
  {
    id: '26-2-right',
    name: '26-2 (Right)',
    imageCount: 13,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img11', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img12', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img13', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '26-2'
  },
  {
    id: '17-3-right',
    name: '17-3 (Right)',
    imageCount: 13,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.7171875000000001, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.7171875000000001, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img11', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img12', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img13', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-3'
  },
  {
    id: '26-1-right',
    name: '26-1 (Right)',
    imageCount: 13,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.2828124999999999, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.5, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img8', x: 0.06562500000000004, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.2828124999999999, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img11', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img12', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img13', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '26-1'
  }
];
