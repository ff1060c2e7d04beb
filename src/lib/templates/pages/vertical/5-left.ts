/**
 * Vertical Left Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists the left-page layouts for five images as constant page-fraction rectangles. The entries
 * build on a few patterns: a large image above or below rows of smaller ones, a large
 * square-proportioned slot wrapped by four small ones, and two unequal rows or columns. Whatever
 * the pattern, all five rectangles close into one block without gaps.
 */
export const verticalLeft5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-60-r-left',
    name: '6-60-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-60-r'
  },
  {
    id: '10-14-v-left',
    name: '10-14-v (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.45, width: 0.45, height: 0.2 },
      { id: 'img3', x: 0.5, y: 0.45, width: 0.45, height: 0.2 },
      { id: 'img4', x: 0.05, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img5', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-14-v'
  },
  {
    id: '6-61-r-left',
    name: '6-61-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img3', x: 0.08, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.36, y: 0.36, width: 0.56, height: 0.56 },
      { id: 'img5', x: 0.08, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-61-r'
  },
  {
    id: '10-4-left',
    name: '10-4 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img2', x: 0.64, y: 0.08, width: 0.28, height: 0.28 },
      { id: 'img3', x: 0.64, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.08, y: 0.64, width: 0.42, height: 0.28 },
      { id: 'img5', x: 0.5, y: 0.64, width: 0.42, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-4'
  },
  {
    id: '10-6-left',
    name: '10-6 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img3', x: 0.08, y: 0.36, width: 0.56, height: 0.56 },
      { id: 'img4', x: 0.64, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.64, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-6'
  },
  {
    id: '10-5-left',
    name: '10-5 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.052, y: 0.12666667, width: 0.896, height: 0.59733333 },
      { id: 'img2', x: 0.052, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img3', x: 0.276, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img4', x: 0.5, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img5', x: 0.724, y: 0.724, width: 0.224, height: 0.14933333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-5'
  },
  {
    id: '6-62-r-left',
    name: '6-62-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.1, y: 0.36666667, width: 0.4, height: 0.26666666 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img5', x: 0.1, y: 0.63333333, width: 0.4, height: 0.26666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-62-r'
  },
  {
    id: '10-3-left',
    name: '10-3 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.052, y: 0.20133333, width: 0.448, height: 0.29866667 },
      { id: 'img2', x: 0.5, y: 0.20133333, width: 0.448, height: 0.29866667 },
      { id: 'img3', x: 0.052, y: 0.5, width: 0.29866666, height: 0.29866667 },
      { id: 'img4', x: 0.35066666, y: 0.5, width: 0.29866668, height: 0.29866667 },
      { id: 'img5', x: 0.64933334, y: 0.5, width: 0.29866666, height: 0.29866667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-3'
  }
];
