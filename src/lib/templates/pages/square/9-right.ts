/**
 * Square Right Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines four nine-image layouts for a right-hand square page, with tiles meeting edge to edge in
 * 0 to 1 page fractions. The two sides of one spread may differ: '18-1-right' has four small
 * squares above a tall tile and four smaller ones, while '18-1-left' is an even grid, the
 * arrangement that '13-3-right' uses here. In '18-1-right' the tall tile ends at 0.2828125 +
 * 0.6515625 = 0.934375, matching the stacked pair beside it, 0.2828125 + 0.32578125 + 0.32578125.
 * Tiny residues occur in x but not in y, so left margins such as 0.06562500000000004 do not
 * strictly equal the top margin 0.065625.
 */
export const squareRight9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '18-1-right',
    name: '18-1 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.434375, height: 0.6515625 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.32578125 },
      { id: 'img7', x: 0.7171875000000001, y: 0.2828125, width: 0.2171875, height: 0.32578125 },
      { id: 'img8', x: 0.5, y: 0.60859375, width: 0.2171875, height: 0.32578125 },
      { id: 'img9', x: 0.7171875000000001, y: 0.60859375, width: 0.2171875, height: 0.32578125 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '18-1'
  },
  {
    id: '13-3-right',
    name: '13-3 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img2', x: 0.3552083399999999, y: 0.065625, width: 0.28958332, height: 0.28958333 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img4', x: 0.06562500000000004, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img5', x: 0.3552083399999999, y: 0.35520833, width: 0.28958332, height: 0.28958334 },
      { id: 'img6', x: 0.6447916600000001, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img7', x: 0.06562500000000004, y: 0.64479167, width: 0.28958334, height: 0.28958333 },
      { id: 'img8', x: 0.3552083399999999, y: 0.64479167, width: 0.28958332, height: 0.28958333 },
      { id: 'img9', x: 0.6447916600000001, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '13-3'
  },
  {
    id: '10-42-right',
    name: '10-42 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.11428572000000004, y: 0.05, width: 0.77142856, height: 0.51428571 },
      { id: 'img2', x: 0.11428572000000004, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img3', x: 0.3071428599999999, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img4', x: 0.5, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img5', x: 0.6928571400000001, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img6', x: 0.11428572000000004, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img7', x: 0.3071428599999999, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img8', x: 0.5, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img9', x: 0.6928571400000001, y: 0.75714286, width: 0.19285714, height: 0.19285714 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-42'
  },
  {
    id: '11-42-right',
    name: '11-42 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.155, width: 0.30666666, height: 0.23 },
      { id: 'img2', x: 0.3466666599999999, y: 0.155, width: 0.30666668, height: 0.23 },
      { id: 'img3', x: 0.6533333400000001, y: 0.155, width: 0.30666666, height: 0.23 },
      { id: 'img4', x: 0.040000000000000036, y: 0.385, width: 0.30666666, height: 0.23 },
      { id: 'img5', x: 0.3466666599999999, y: 0.385, width: 0.30666668, height: 0.23 },
      { id: 'img6', x: 0.6533333400000001, y: 0.385, width: 0.30666666, height: 0.23 },
      { id: 'img7', x: 0.040000000000000036, y: 0.615, width: 0.30666666, height: 0.23 },
      { id: 'img8', x: 0.3466666599999999, y: 0.615, width: 0.30666668, height: 0.23 },
      { id: 'img9', x: 0.6533333400000001, y: 0.615, width: 0.30666666, height: 0.23 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-42'
  }
];
