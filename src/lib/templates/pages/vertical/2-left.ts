/**
 * Vertical Left Page Templates - 2 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Offers sixteen two-image layouts as constant data in page fractions. Eleven stack the images
 * along y and five set them side by side along x; in both cases the two rectangles share an edge
 * with no gap. Apart from 2-54-left, each pair is centred on the page as a unit, even where its
 * two cells differ in size. Ids carry the side because eight of these spreads also supply a
 * right-hand page with two images.
 */
export const verticalLeft2ImageTemplates: readonly PageTemplate[] = [
  {
    id: '2-48-left',
    name: '2-48 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 1, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-48'
  },
  {
    id: '5-29-left',
    name: '5-29 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.5, width: 1, height: 0.5 },
      { id: 'img2', x: 0, y: 0, width: 1, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-29'
  },
  {
    id: '2-51-left',
    name: '2-51 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.75, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-51'
  },
  {
    id: '4-50-left',
    name: '4-50 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.095, y: 0.05, width: 0.81, height: 0.54 },
      { id: 'img2', x: 0.095, y: 0.59, width: 0.81, height: 0.36 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-50'
  },
  {
    id: '4-49-left',
    name: '4-49 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.5, width: 0.9, height: 0.4 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-49'
  },
  {
    id: '6-66-left',
    name: '6-66 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.104, y: 0.06, width: 0.792, height: 0.528 },
      { id: 'img2', x: 0.104, y: 0.588, width: 0.792, height: 0.352 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-66'
  },
  {
    id: '3-1-v-left',
    name: '3-1-v (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.063125, y: 0.11166667, width: 0.87375, height: 0.38833333 },
      { id: 'img2', x: 0.063125, y: 0.5, width: 0.87375, height: 0.38833333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-1-v'
  },
  {
    id: '4-24-left',
    name: '4-24 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1625, y: 0.05, width: 0.675, height: 0.45 },
      { id: 'img2', x: 0.1625, y: 0.5, width: 0.675, height: 0.45 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-24'
  },
  {
    id: '3-39-r-left',
    name: '3-39-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1, y: 0.14444444, width: 0.8, height: 0.35555556 },
      { id: 'img2', x: 0.1, y: 0.5, width: 0.8, height: 0.35555556 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-39-r'
  },
  {
    id: '4-43-left',
    name: '4-43 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.25, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-43'
  },
  {
    id: '4-2-v-left',
    name: '4-2-v (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.27933333, width: 0.55866666, height: 0.44133334 },
      { id: 'img2', x: 0.55866666, y: 0.27933333, width: 0.44133334, height: 0.44133334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-2-v'
  },
  {
    id: '3-40-r-left',
    name: '3-40-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.215, y: 0.12, width: 0.57, height: 0.38 },
      { id: 'img2', x: 0.215, y: 0.5, width: 0.57, height: 0.38 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-40-r'
  },
  {
    id: '4-1-left',
    name: '4-1 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.304, width: 0.392, height: 0.392 },
      { id: 'img2', x: 0.392, y: 0.304, width: 0.608, height: 0.392 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-1'
  },
  {
    id: '4-52-left',
    name: '4-52 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img2', x: 0.5, y: 0.285, width: 0.43, height: 0.43 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-52'
  },
  {
    id: '4-0-v-left',
    name: '4-0-v (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img2', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '4-0-v'
  },
  {
    id: '2-54-left',
    name: '2-54 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-54'
  }
];
