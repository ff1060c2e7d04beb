/**
 * Vertical Right Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides the three-image layouts for the right-hand page, as constant data in fractions of the
 * page from 0 to 1. Entries range from blocks that fill the whole page to narrow centred columns,
 * and inside each block the rectangles share edges. An entry stands alone: its coordinates are
 * relative to its own page, so x starts again near 0 and is not offset by a left page.
 */
export const verticalRight3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-30-r-right',
    name: '4-30-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.50041806, height: 0.33333333 },
      { id: 'img2', x: 0.5004180600000001, y: 0, width: 0.49958194, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 1, height: 0.66666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-30-r'
  },
  {
    id: '5-28-right',
    name: '5-28 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-28'
  },
  {
    id: '5-62-right',
    name: '5-62 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.075, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.050000000000000044, y: 0.475, width: 0.45, height: 0.45 },
      { id: 'img3', x: 0.5, y: 0.475, width: 0.45, height: 0.45 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-62'
  },
  {
    id: '4-8-v-right',
    name: '4-8-v (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0.33333333, width: 0.75, height: 0.33333334 },
      { id: 'img3', x: 0.125, y: 0.66666667, width: 0.75, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-8-v'
  },
  {
    id: '6-28-v-right',
    name: '6-28-v (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.35666667, width: 0.86, height: 0.57333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-28-v'
  },
  {
    id: '6-28-v3-right',
    name: '6-28-v3 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.57333333 },
      { id: 'img2', x: 0.07000000000000006, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-28-v3'
  },
  {
    id: '6-10-v-right',
    name: '6-10-v (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.09388889, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.47611111, width: 0.43, height: 0.43 },
      { id: 'img3', x: 0.5, y: 0.47611111, width: 0.43, height: 0.43 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-10-v'
  },
  {
    id: '6-28-v2-right',
    name: '6-28-v2 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.11428572000000004, y: 0.05, width: 0.38571428, height: 0.38571429 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.38571428, height: 0.38571429 },
      { id: 'img3', x: 0.11428572000000004, y: 0.43571429, width: 0.77142856, height: 0.51428571 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-28-v2'
  },
  {
    id: '4-33-right',
    name: '4-33 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.8, height: 0.53333333 },
      { id: 'img2', x: 0.10000000000000009, y: 0.63333333, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.5, y: 0.63333333, width: 0.4, height: 0.26666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-33'
  },
  {
    id: '6-59-right',
    name: '6-59 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.15, width: 0.45, height: 0.3 },
      { id: 'img2', x: 0.5, y: 0.15, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.050000000000000044, y: 0.45, width: 0.9, height: 0.4 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-59'
  },
  {
    id: '6-2-v-2-right',
    name: '6-2-v-2 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1625000000000001, y: 0.05, width: 0.675, height: 0.3 },
      { id: 'img2', x: 0.1625000000000001, y: 0.35, width: 0.675, height: 0.3 },
      { id: 'img3', x: 0.1625000000000001, y: 0.65, width: 0.675, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-2-v-2'
  },
  {
    id: '9-63-right',
    name: '9-63 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.16555556, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.54777778, width: 0.43, height: 0.28666666 },
      { id: 'img3', x: 0.5, y: 0.54777778, width: 0.43, height: 0.28666666 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '9-63'
  },
  {
    id: '6-18-right',
    name: '6-18 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.18500000000000005, y: 0.08, width: 0.63, height: 0.28 },
      { id: 'img2', x: 0.18500000000000005, y: 0.36, width: 0.63, height: 0.28 },
      { id: 'img3', x: 0.18500000000000005, y: 0.64, width: 0.63, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-18'
  },
  {
    id: '4-12-right',
    name: '4-12 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-12'
  }
];
