/**
 * Vertical Right Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the right-hand counterparts of the one-image layouts, again as constant data in page
 * fractions from 0 to 1. The twelve rectangles match those of the left list apart from tiny
 * rounding differences in x, but most come from differently named spreads, such as 3-38 here and
 * 3-38-r there. The order is not the same either: the entry starting at y 0.36666667 comes before
 * the one at 0.03333333, while the left list has them the other way round. Pairing left and right
 * layouts by array index would therefore mismatch those two.
 */
export const verticalRight1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-0-v-reversed-right',
    name: '11-0-v-reversed (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.9, height: 0.9 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-0-v-reversed'
  },
  {
    id: '1-71-r-right',
    name: '1-71-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 1, height: 0.66666666 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-71-r'
  },
  {
    id: '2-43-right',
    name: '2-43 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.11250000000000004, y: 0.1125, width: 0.775, height: 0.775 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-43'
  },
  {
    id: '5-6-sm-r-right',
    name: '5-6-sm-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.11624999999999996, y: 0.11625, width: 0.7675, height: 0.7675 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-6-sm-r'
  },
  {
    id: '3-38-right',
    name: '3-38 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.25095238, width: 1, height: 0.49809524 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-38'
  },
  {
    id: '2-38-right',
    name: '2-38 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.27777778, width: 1, height: 0.44444444 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-38'
  },
  {
    id: '2-39-right',
    name: '2-39 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.23333333, width: 0.8, height: 0.53333334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-39'
  },
  {
    id: '1-69-2-r-right',
    name: '1-69-2-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.36666667, width: 0.9, height: 0.6 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-69-2-r'
  },
  {
    id: '1-70-right',
    name: '1-70 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.03333333, width: 0.9, height: 0.6 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-70'
  },
  {
    id: '1-64-r-right',
    name: '1-64-r (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.06000000000000005, y: 0.30444444, width: 0.88, height: 0.39111112 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-64-r'
  },
  {
    id: '2-46-right',
    name: '2-46 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1200000000000001, y: 0.33111111, width: 0.76, height: 0.33777778 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-46'
  },
  {
    id: '3-8-right',
    name: '3-8 (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-8'
  }
];
