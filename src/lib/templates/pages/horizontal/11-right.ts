/**
 * Horizontal Right Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists four eleven-slot layouts: two arrangements, each in a full-area and an inset form. 22-2
 * and 15-3 use rows of four, three and four, with the middle row twice as tall (0.25 + 0.5 + 0.25
 * = 1), while 23-2 and 22-1 use the mosaic of one large square, four small ones, two tall slots
 * and a two-by-two block. The inset forms run from about 0.065625 to 0.934375 on both axes. Source
 * spread 22-1 also occurs in the left list, but there it has the four-three-four rows, so
 * sourceSpreadId alone does not identify a layout; use the suffixed id. Small residues in x again
 * call for tolerant comparisons.
 */
export const horizontalRight11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '22-2-right',
    name: '22-2 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img6', x: 0.33333334000000003, y: 0.25, width: 0.33333332, height: 0.5 },
      { id: 'img7', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img8', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img11', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-2'
  },
  {
    id: '23-2-right',
    name: '23-2 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img7', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img8', x: 0.66666666, y: 0.5, width: 0.16666668, height: 0.25 },
      { id: 'img9', x: 0.83333334, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img10', x: 0.66666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img11', x: 0.83333334, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '23-2'
  },
  {
    id: '22-1-right',
    name: '22-1 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875000000001, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.06562500000000004, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img7', x: 0.3552083399999999, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img8', x: 0.6447916600000001, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img9', x: 0.7895833400000001, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img10', x: 0.6447916600000001, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img11', x: 0.7895833400000001, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-1'
  },
  {
    id: '15-3-right',
    name: '15-3 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.28958334, height: 0.434375 },
      { id: 'img6', x: 0.3552083399999999, y: 0.2828125, width: 0.28958332, height: 0.434375 },
      { id: 'img7', x: 0.6447916600000001, y: 0.2828125, width: 0.28958334, height: 0.434375 },
      { id: 'img8', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img11', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '15-3'
  }
];
