/**
 * Vertical Right Page Templates - 2 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides fifteen two-image layouts for right-hand pages, ten stacked along y and five side by
 * side along x, in the same page fractions as the left list. It has no counterpart to the left
 * list's layout with img1 and img2 swapped, so the two lists differ in length and cannot be
 * matched by index. Eight spreads, such as 4-49 and 4-52, appear in both lists, and the side
 * suffix keeps their ids distinct. The remaining entries come from spreads that the left two-image
 * list does not use.
 */
export const verticalRight2ImageTemplates: readonly PageTemplate[] = [
  {
    id: '2-50-right',
    name: '2-50 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 1, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-50'
  },
  {
    id: '2-53-right',
    name: '2-53 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.75, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-53'
  },
  {
    id: '4-50-right',
    name: '4-50 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.09499999999999997, y: 0.05, width: 0.81, height: 0.36 },
      { id: 'img2', x: 0.09499999999999997, y: 0.41, width: 0.81, height: 0.54 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-50'
  },
  {
    id: '4-49-right',
    name: '4-49 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.1, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.050000000000000044, y: 0.5, width: 0.9, height: 0.4 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-49'
  },
  {
    id: '6-66-r-right',
    name: '6-66-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.10400000000000009, y: 0.06, width: 0.792, height: 0.528 },
      { id: 'img2', x: 0.10400000000000009, y: 0.588, width: 0.792, height: 0.352 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-66-r'
  },
  {
    id: '3-0-v-right',
    name: '3-0-v (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.0631250000000001, y: 0.11166667, width: 0.87375, height: 0.38833333 },
      { id: 'img2', x: 0.0631250000000001, y: 0.5, width: 0.87375, height: 0.38833333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-0-v'
  },
  {
    id: '4-24-right',
    name: '4-24 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1625000000000001, y: 0.05, width: 0.675, height: 0.45 },
      { id: 'img2', x: 0.1625000000000001, y: 0.5, width: 0.675, height: 0.45 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-24'
  },
  {
    id: '3-39-right',
    name: '3-39 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.14444444, width: 0.8, height: 0.35555556 },
      { id: 'img2', x: 0.10000000000000009, y: 0.5, width: 0.8, height: 0.35555556 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-39'
  },
  {
    id: '4-43-right',
    name: '4-43 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.25, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-43'
  },
  {
    id: '4-2-v-right',
    name: '4-2-v (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.27933333, width: 0.44133334, height: 0.44133334 },
      { id: 'img2', x: 0.4413333399999999, y: 0.27933333, width: 0.55866666, height: 0.44133334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-2-v'
  },
  {
    id: '3-40-right',
    name: '3-40 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.21500000000000008, y: 0.12, width: 0.57, height: 0.38 },
      { id: 'img2', x: 0.21500000000000008, y: 0.5, width: 0.57, height: 0.38 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-40'
  },
  {
    id: '4-1-right',
    name: '4-1 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.304, width: 0.608, height: 0.392 },
      { id: 'img2', x: 0.6080000000000001, y: 0.304, width: 0.392, height: 0.392 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-1'
  },
  {
    id: '4-52-right',
    name: '4-52 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img2', x: 0.5, y: 0.285, width: 0.43, height: 0.43 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-52'
  },
  {
    id: '4-0-v-right',
    name: '4-0-v (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img2', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-0-v'
  },
  {
    id: '2-56-right',
    name: '2-56 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-56'
  }
];
