/**
 * Square Right Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Offers the single-picture layouts for a right page in the square format, each a lone rectangle
 * in page fractions. Most are centred with equal margins on opposite sides, and 4-45-right covers
 * the page completely.
 */
export const squareRight1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '1-48-s-r-right',
    name: '1-48-s-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.07499999999999996, y: 0.075, width: 0.85, height: 0.85 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-48-s-r'
  },
  {
    id: '1-32-r-right',
    name: '1-32-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.8, height: 0.9 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-32-r'
  },
  {
    id: '3-35-right',
    name: '3-35 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 1, height: 0.60074561 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '3-35'
  },
  {
    id: '11-38-r-right',
    name: '11-38-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.19333333, width: 0.92, height: 0.61333334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-38-r'
  },
  {
    id: '8-45-r-right',
    name: '8-45-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.21333333, width: 0.86, height: 0.57333334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-45-r'
  },
  {
    id: '1-46-s-r-right',
    name: '1-46-s-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.21999999999999997, y: 0.08, width: 0.56, height: 0.84 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-46-s-r'
  },
  {
    id: '1-47-s-r-right',
    name: '1-47-s-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.19999999999999996, y: 0.2, width: 0.6, height: 0.6 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-47-s-r'
  },
  {
    id: '4-45-right',
    name: '4-45 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-45'
  }
];
