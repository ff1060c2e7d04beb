/**
 * Horizontal Right Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the single-slot layouts for the right side as plain data, in the same 0 to 1 fractions.
 * Some source spreads, such as 2-14, also appear in the left list with a different slot size (0.72
 * square here, 0.8 by 0.9 there), so the "-right" suffix is what keeps the ids distinct. Tails
 * such as 0.1200000000000001 are double-precision residue, the same value that 1.12 - 1 gives, so
 * compare positions with a tolerance instead of strict equality. Slot 2-23 mirrors its left
 * partner: it runs from 0.12 to 1, where the left one runs from 0 to 0.88. Slot 4-00-r touches x =
 * 0 and stops at 0.81.
 */
export const horizontalRight1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '1-2-right',
    name: '1-2 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-2'
  },
  {
    id: '2-24-right',
    name: '2-24 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.1, width: 1, height: 0.8 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-24'
  },
  {
    id: '2-H11-right',
    name: '2-H11 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.86875, height: 0.86875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H11'
  },
  {
    id: '1-20-right',
    name: '1-20 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.13, width: 1, height: 0.74 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-20'
  },
  {
    id: '2-23-right',
    name: '2-23 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1200000000000001, y: 0.06, width: 0.88, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-23'
  },
  {
    id: '2-17-right',
    name: '2-17 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.05, width: 0.8, height: 0.9 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-17'
  },
  {
    id: '2-11-right',
    name: '2-11 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.16666665999999997, y: 0, width: 0.66666668, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-11'
  },
  {
    id: '1-41-right',
    name: '1-41 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1191111199999999, y: 0.0715, width: 0.76177776, height: 0.857 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-41'
  },
  {
    id: '6-14-sm-r-right',
    name: '6-14-sm-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.8, height: 0.8 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-14-sm-r'
  },
  {
    id: '4-00-r-right',
    name: '4-00-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.10414796, width: 0.81, height: 0.79170408 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-00-r'
  },
  {
    id: '25-235-r-right',
    name: '25-235-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.20666666, y: 0.06, width: 0.58666668, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-235-r'
  },
  {
    id: '1-H2-right',
    name: '1-H2 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.125, y: 0.1375, width: 0.75, height: 0.725 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H2'
  },
  {
    id: '2-14-right',
    name: '2-14 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1399999999999999, y: 0.14, width: 0.72, height: 0.72 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-14'
  },
  {
    id: '10-021-h-reversed-right',
    name: '10-021-h-reversed (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.14883668000000005, y: 0.14883168, width: 0.70232664, height: 0.70232664 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-021-h-reversed'
  },
  {
    id: '1-37-right',
    name: '1-37 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.125, width: 0.75, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-37'
  },
  {
    id: '1-H5-right',
    name: '1-H5 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.2777777800000001, y: 0, width: 0.44444444, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H5'
  },
  {
    id: '2-22-right',
    name: '2-22 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.17500000000000004, y: 0.175, width: 0.65, height: 0.65 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-22'
  },
  {
    id: '19-177-r-right',
    name: '19-177-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.24, y: 0.11, width: 0.52, height: 0.78 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-177-r'
  },
  {
    id: '1-H8-right',
    name: '1-H8 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.30000000000000004, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H8'
  },
  {
    id: '1-H73-right',
    name: '1-H73 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.21500000000000008, y: 0.215, width: 0.57, height: 0.57 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H73'
  },
  {
    id: '1-26-right',
    name: '1-26 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.19999999999999996, y: 0.25, width: 0.6, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-26'
  },
  {
    id: '1-31-right',
    name: '1-31 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.28, y: 0.17, width: 0.44, height: 0.66 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-31'
  },
  {
    id: '2-20-right',
    name: '2-20 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.25, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-20'
  },
  {
    id: '2-H5-right',
    name: '2-H5 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.30000000000000004, y: 0.2, width: 0.4, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H5'
  },
  {
    id: '2-H9-right',
    name: '2-H9 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.34444443999999996, y: 0.15, width: 0.31111112, height: 0.7 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H9'
  },
  {
    id: '2-34-right',
    name: '2-34 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.3166666600000001, y: 0.225, width: 0.36666668, height: 0.55 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-34'
  },
  {
    id: '1-29-right',
    name: '1-29 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.1, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-29'
  },
  {
    id: '1-30-right',
    name: '1-30 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.4, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-30'
  },
  {
    id: '1-H11-right',
    name: '1-H11 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.3600000000000001, y: 0.29, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H11'
  },
  {
    id: '2-H13-right',
    name: '2-H13 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.33499999999999996, y: 0.335, width: 0.33, height: 0.33 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H13'
  }
];
