/**
 * Vertical Left Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies fixed page layouts that place three images, as plain data with no logic of its own.
 * Each entry is a set of rectangles whose x, y, width and height run from 0 to 1, so a caller has
 * to scale them to the real page size. The rectangles in an entry touch without gaps or overlaps
 * and together form a block centred on the page, either filling it or leaving equal margins on
 * opposite sides. Entries differ in how the block is split and how much margin surrounds it.
 */
export const verticalLeft3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-30-left',
    name: '4-30 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.49916388, height: 0.33333333 },
      { id: 'img2', x: 0.49916388, y: 0, width: 0.50083612, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 1, height: 0.66666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-30'
  },
  {
    id: '5-30-left',
    name: '5-30 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-30'
  },
  {
    id: '5-63-r-left',
    name: '5-63-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.05, y: 0.075, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.475, width: 0.45, height: 0.45 },
      { id: 'img3', x: 0.5, y: 0.475, width: 0.45, height: 0.45 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-63-r'
  },
  {
    id: '4-9-v-left',
    name: '4-9-v (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0.33333333, width: 0.75, height: 0.33333334 },
      { id: 'img3', x: 0.125, y: 0.66666667, width: 0.75, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-9-v'
  },
  {
    id: '6-28-v3-left',
    name: '6-28-v3 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07, y: 0.35666667, width: 0.86, height: 0.57333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-28-v3'
  },
  {
    id: '6-28-v-left',
    name: '6-28-v (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.86, height: 0.57333333 },
      { id: 'img2', x: 0.07, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-28-v'
  },
  {
    id: '6-10-v-left',
    name: '6-10-v (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.09388889, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07, y: 0.47611111, width: 0.43, height: 0.43 },
      { id: 'img3', x: 0.5, y: 0.47611111, width: 0.43, height: 0.43 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-10-v'
  },
  {
    id: '4-33-r-left',
    name: '4-33-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.8, height: 0.53333333 },
      { id: 'img2', x: 0.1, y: 0.63333333, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.5, y: 0.63333333, width: 0.4, height: 0.26666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-33-r'
  },
  {
    id: '6-59-left',
    name: '6-59 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.05, y: 0.15, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.55, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.5, y: 0.55, width: 0.45, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-59'
  },
  {
    id: '6-2-v-2-left',
    name: '6-2-v-2 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1625, y: 0.05, width: 0.675, height: 0.3 },
      { id: 'img2', x: 0.1625, y: 0.35, width: 0.675, height: 0.3 },
      { id: 'img3', x: 0.1625, y: 0.65, width: 0.675, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-2-v-2'
  },
  {
    id: '6-17-left',
    name: '6-17 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.185, y: 0.08, width: 0.63, height: 0.28 },
      { id: 'img2', x: 0.185, y: 0.36, width: 0.63, height: 0.28 },
      { id: 'img3', x: 0.185, y: 0.64, width: 0.63, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-17'
  },
  {
    id: '4-13-left',
    name: '4-13 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-13'
  },
  {
    id: '6-11-v-left',
    name: '6-11-v (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img2', x: 0.33333334, y: 0.33333333, width: 0.33333332, height: 0.33333334 },
      { id: 'img3', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-11-v'
  }
];
