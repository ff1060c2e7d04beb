/**
 * Square Left Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies twelve seven-image layouts for a left-hand square page as plain data, with no logic of
 * its own. Each rectangle is given in page fractions from 0 to 1, and neighbours share edges
 * without a gap, so changing one width or height means moving the tiles beside or below it. In
 * '9-45-r-left', 0.1 + 0.26666666 = 0.36666666, then + 0.26666668 = 0.63333334, then + 0.26666666
 * = 0.9; the slightly wider middle column absorbs the rounding. Images are numbered by y, then x.
 * Keep imageCount equal to the length of images, and each id equal to sourceSpreadId plus '-left'.
 */
export const squareLeft7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '8-39-r-left',
    name: '8-39-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.25, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-39-r'
  },
  {
    id: '13-6-left',
    name: '13-6 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.375, height: 0.25 },
      { id: 'img2', x: 0.375, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0, width: 0.375, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.75, height: 0.75 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '13-6'
  },
  {
    id: '9-42-r-left',
    name: '9-42-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.43, height: 0.43 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.43 },
      { id: 'img3', x: 0.07, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.285, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.43, height: 0.43 },
      { id: 'img6', x: 0.07, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img7', x: 0.285, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-42-r'
  },
  {
    id: '12-8-left',
    name: '12-8 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img2', x: 0.3925, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.6075, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img4', x: 0.07, y: 0.285, width: 0.645, height: 0.645 },
      { id: 'img5', x: 0.715, y: 0.285, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.715, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img7', x: 0.715, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '12-8'
  },
  {
    id: '8-40-r-left',
    name: '8-40-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.315, height: 0.21 },
      { id: 'img2', x: 0.395, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.605, y: 0.08, width: 0.315, height: 0.21 },
      { id: 'img4', x: 0.08, y: 0.29, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.29, y: 0.29, width: 0.63, height: 0.63 },
      { id: 'img6', x: 0.08, y: 0.5, width: 0.21, height: 0.21 },
      { id: 'img7', x: 0.08, y: 0.71, width: 0.21, height: 0.21 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-40-r'
  },
  {
    id: '10-47-r-left',
    name: '10-47-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.1, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img4', x: 0.3, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img6', x: 0.1, y: 0.7, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.3, y: 0.7, width: 0.2, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-47-r'
  },
  {
    id: '10-49-r-left',
    name: '10-49-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.3, height: 0.2 },
      { id: 'img2', x: 0.4, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img3', x: 0.6, y: 0.1, width: 0.3, height: 0.2 },
      { id: 'img4', x: 0.1, y: 0.3, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.3, y: 0.3, width: 0.6, height: 0.6 },
      { id: 'img6', x: 0.1, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.1, y: 0.7, width: 0.2, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-49-r'
  },
  {
    id: '9-45-r-left',
    name: '9-45-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img2', x: 0.36666666, y: 0.1, width: 0.26666668, height: 0.4 },
      { id: 'img3', x: 0.63333334, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img4', x: 0.1, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img5', x: 0.36666666, y: 0.5, width: 0.26666668, height: 0.4 },
      { id: 'img6', x: 0.63333334, y: 0.5, width: 0.26666666, height: 0.4 },
      { id: 'img7', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-45-r'
  },
  {
    id: '10-48-r-left',
    name: '10-48-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.04, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img2', x: 0.27, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img3', x: 0.5, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img4', x: 0.73, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img5', x: 0.04, y: 0.385, width: 0.30666666, height: 0.46 },
      { id: 'img6', x: 0.34666666, y: 0.385, width: 0.30666668, height: 0.46 },
      { id: 'img7', x: 0.65333334, y: 0.385, width: 0.30666666, height: 0.46 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-48-r'
  },
  {
    id: '8-44-r-left',
    name: '8-44-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.156, y: 0.07, width: 0.688, height: 0.45866667 },
      { id: 'img2', x: 0.156, y: 0.52866667, width: 0.344, height: 0.22933333 },
      { id: 'img3', x: 0.5, y: 0.52866667, width: 0.344, height: 0.22933333 },
      { id: 'img4', x: 0.156, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img5', x: 0.328, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img6', x: 0.5, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img7', x: 0.672, y: 0.758, width: 0.172, height: 0.172 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-44-r'
  },
  {
    id: '8-41-r-left',
    name: '8-41-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07, y: 0.1775, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.35666666, y: 0.1775, width: 0.28666668, height: 0.43 },
      { id: 'img3', x: 0.64333334, y: 0.1775, width: 0.28666666, height: 0.43 },
      { id: 'img4', x: 0.07, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.285, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.5, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img7', x: 0.715, y: 0.6075, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-41-r'
  },
  {
    id: '8-45-r-left',
    name: '8-45-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img2', x: 0.285, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.5, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.715, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.07, y: 0.3925, width: 0.28666666, height: 0.43 },
      { id: 'img6', x: 0.35666666, y: 0.3925, width: 0.28666668, height: 0.43 },
      { id: 'img7', x: 0.64333334, y: 0.3925, width: 0.28666666, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-45-r'
  }
];
