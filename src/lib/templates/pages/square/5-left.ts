/**
 * Square Left Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the arrangements for a left-hand page with five pictures, again as constant data placed in
 * page fractions. Rectangles within an entry tile a single block without gaps or overlaps, and the
 * block is centred on the page, with a border that may be zero on one or both axes. The array is
 * readonly to TypeScript code, so importers cannot add, remove or reorder entries through it, but
 * nothing is frozen at run time. An importer that needs a different order or a subset should build
 * a new array.
 */
export const squareLeft5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-55-r-left',
    name: '6-55-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666666, height: 0.66666667 },
      { id: 'img2', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img5', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-55-r'
  },
  {
    id: '8-60-left',
    name: '8-60 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.065625, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.35520834, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img5', x: 0.64479166, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-60'
  },
  {
    id: '6-41-r-left',
    name: '6-41-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img2', x: 0.64, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.64, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.08, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.36, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-41-r'
  },
  {
    id: '6-42-r-left',
    name: '6-42-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img3', x: 0.08, y: 0.36, width: 0.42, height: 0.28 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img5', x: 0.08, y: 0.64, width: 0.42, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-42-r'
  },
  {
    id: '7-49-r-left',
    name: '7-49-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07, y: 0.10307692, width: 0.26461538, height: 0.26461539 },
      { id: 'img2', x: 0.33461538, y: 0.10307692, width: 0.59538462, height: 0.39692308 },
      { id: 'img3', x: 0.07, y: 0.36769231, width: 0.26461538, height: 0.26461538 },
      { id: 'img4', x: 0.33461538, y: 0.5, width: 0.59538462, height: 0.39692308 },
      { id: 'img5', x: 0.07, y: 0.63230769, width: 0.26461538, height: 0.26461539 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-49-r'
  },
  {
    id: '7-48-r-left',
    name: '7-48-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.115, width: 0.84, height: 0.56 },
      { id: 'img2', x: 0.08, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.29, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.5, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.71, y: 0.675, width: 0.21, height: 0.21 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-48-r'
  },
  {
    id: '7-47-r-left',
    name: '7-47-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.53333334, height: 0.53333333 },
      { id: 'img2', x: 0.63333334, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img3', x: 0.63333334, y: 0.5, width: 0.26666666, height: 0.4 },
      { id: 'img4', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img5', x: 0.36666666, y: 0.63333333, width: 0.26666668, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-47-r'
  },
  {
    id: '6-43-r-left',
    name: '6-43-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.1, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img4', x: 0.36666666, y: 0.36666667, width: 0.53333334, height: 0.53333333 },
      { id: 'img5', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-43-r'
  },
  {
    id: '7-55-r-left',
    name: '7-55-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0.25, width: 0.33333332, height: 0.25 },
      { id: 'img3', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.25 },
      { id: 'img4', x: 0.33333334, y: 0.5, width: 0.33333332, height: 0.25 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-55-r'
  },
  {
    id: '7-46-r-left',
    name: '7-46-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07, y: 0.5, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.35666666, y: 0.5, width: 0.28666668, height: 0.28666667 },
      { id: 'img5', x: 0.64333334, y: 0.5, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-46-r'
  },
  {
    id: '6-49-r-left',
    name: '6-49-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.22, y: 0.08, width: 0.56, height: 0.37333333 },
      { id: 'img2', x: 0.22, y: 0.45333333, width: 0.28, height: 0.18666667 },
      { id: 'img3', x: 0.5, y: 0.45333333, width: 0.28, height: 0.18666667 },
      { id: 'img4', x: 0.22, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.5, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-49-r'
  }
];
