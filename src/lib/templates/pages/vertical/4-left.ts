/**
 * Vertical Left Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines the left-page layouts for four images as constant rectangles in page fractions. Most
 * entries combine one dominant image with a row or column of smaller ones; others use stacked
 * bands or a two-by-two grid. Neighbouring rectangles share edges exactly, so an entry's numbers
 * depend on each other and one value cannot be changed alone.
 */
export const verticalLeft4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '8-0-s-left',
    name: '8-0-s (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img4', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-0-s'
  },
  {
    id: '6-65-r-left',
    name: '6-65-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.05, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.35, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.65, y: 0.65, width: 0.3, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-65-r'
  },
  {
    id: '5-61-r-left',
    name: '5-61-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.12989198, width: 0.75005056, height: 0.7396166 },
      { id: 'img2', x: 0.75005056, y: 0.12989198, width: 0.24994944, height: 0.24633906 },
      { id: 'img3', x: 0.75005056, y: 0.37623104, width: 0.24994944, height: 0.24633905 },
      { id: 'img4', x: 0.75005056, y: 0.62257009, width: 0.24994944, height: 0.24693849 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-61-r'
  },
  {
    id: '6-66-r-left',
    name: '6-66-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.14, y: 0.06, width: 0.72, height: 0.32 },
      { id: 'img2', x: 0.14, y: 0.38, width: 0.72, height: 0.32 },
      { id: 'img3', x: 0.14, y: 0.7, width: 0.36, height: 0.24 },
      { id: 'img4', x: 0.5, y: 0.7, width: 0.36, height: 0.24 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-66-r'
  },
  {
    id: '5-60-r-left',
    name: '5-60-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.12, y: 0.12, width: 0.76, height: 0.50666667 },
      { id: 'img2', x: 0.12, y: 0.62666667, width: 0.25333334, height: 0.25333333 },
      { id: 'img3', x: 0.37333334, y: 0.62666667, width: 0.25333332, height: 0.25333333 },
      { id: 'img4', x: 0.62666666, y: 0.62666667, width: 0.25333334, height: 0.25333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-60-r'
  },
  {
    id: '8-5-a3-left',
    name: '8-5-a3 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.16555556, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07, y: 0.54777778, width: 0.28666666, height: 0.28666666 },
      { id: 'img3', x: 0.35666666, y: 0.54777778, width: 0.28666668, height: 0.28666666 },
      { id: 'img4', x: 0.64333334, y: 0.54777778, width: 0.28666666, height: 0.28666666 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-5-a3'
  },
  {
    id: '8-5-a3-rv-left',
    name: '8-5-a3-rv (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.16555556, width: 0.28666666, height: 0.28666666 },
      { id: 'img2', x: 0.35666666, y: 0.16555556, width: 0.28666668, height: 0.28666666 },
      { id: 'img3', x: 0.64333334, y: 0.16555556, width: 0.28666666, height: 0.28666666 },
      { id: 'img4', x: 0.07, y: 0.45222222, width: 0.86, height: 0.38222222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-5-a3-rv'
  },
  {
    id: '5-57-r-left',
    name: '5-57-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.17124, y: 0.07667, width: 0.6575, height: 0.28222 },
      { id: 'img2', x: 0.17124, y: 0.35889, width: 0.32874, height: 0.28222 },
      { id: 'img3', x: 0.49998, y: 0.35889, width: 0.32876, height: 0.28222 },
      { id: 'img4', x: 0.17124, y: 0.64111, width: 0.6575, height: 0.28222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-57-r'
  },
  {
    id: '5-59-r-left',
    name: '5-59-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.27837962, width: 0.5022613, height: 0.22162038 },
      { id: 'img2', x: 0.5022613, y: 0.27837962, width: 0.4977387, height: 0.22162038 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5022613, height: 0.22183642 },
      { id: 'img4', x: 0.5022613, y: 0.5, width: 0.4977387, height: 0.22183642 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-59-r'
  }
];
