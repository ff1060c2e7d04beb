/**
 * Horizontal Right Page Templates - 15 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Offers two different fifteen-slot right pages. Template 17-141 is an even grid of five columns
 * by three rows, while 25-7 combines rows of four tiles at top and bottom with a middle band
 * holding one large square and six narrow tiles: 4 + 1 + 6 + 4 = 15. In that band, two rows of
 * 0.2171875 match the square's height of 0.434375, so all of them end at 0.7171875. The count
 * belongs to the page and not to the spread: 17-141 also has a left page, which holds just two
 * images. Slot x values carry floating-point residue, so compare them with a tolerance.
 */
export const horizontalRight15ImageTemplates: readonly PageTemplate[] = [
  {
    id: '17-141-right',
    name: '17-141 (Right)',
    imageCount: 15,
    images: [
      { id: 'img1', x: 0.03333333999999999, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img2', x: 0.21999999999999997, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img3', x: 0.40666665999999996, y: 0.08, width: 0.18666668, height: 0.28 },
      { id: 'img4', x: 0.59333334, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img5', x: 0.78, y: 0.08, width: 0.18666666, height: 0.28 },
      { id: 'img6', x: 0.03333333999999999, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img7', x: 0.21999999999999997, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img8', x: 0.40666665999999996, y: 0.36, width: 0.18666668, height: 0.28 },
      { id: 'img9', x: 0.59333334, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img10', x: 0.78, y: 0.36, width: 0.18666666, height: 0.28 },
      { id: 'img11', x: 0.03333333999999999, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img12', x: 0.21999999999999997, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img13', x: 0.40666665999999996, y: 0.64, width: 0.18666668, height: 0.28 },
      { id: 'img14', x: 0.59333334, y: 0.64, width: 0.18666666, height: 0.28 },
      { id: 'img15', x: 0.78, y: 0.64, width: 0.18666666, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-141'
  },
  {
    id: '25-7-right',
    name: '25-7 (Right)',
    imageCount: 15,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.6447916600000001, y: 0.2828125, width: 0.14479168, height: 0.2171875 },
      { id: 'img8', x: 0.7895833400000001, y: 0.2828125, width: 0.14479166, height: 0.2171875 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img10', x: 0.6447916600000001, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img11', x: 0.7895833400000001, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img12', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img13', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img14', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img15', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-7'
  }
];
