/**
 * Vertical Left Page Templates - 6 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalLeft6ImageTemplates: readonly PageTemplate[] = [
  {
    id: '7-6-r-left',
    name: '7-6-r (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '7-6-r'
  },
  {
    id: '7-25-left',
    name: '7-25 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666666, height: 0.66666667 },
      { id: 'img2', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img5', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img6', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '7-25'
  },
  {
    id: '10-57-left',
    name: '10-57 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.5, height: 0.33333334 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.5, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.77777778, width: 0.33333334, height: 0.22222222 },
      { id: 'img5', x: 0.33333334, y: 0.77777778, width: 0.33333332, height: 0.22222222 },
      { id: 'img6', x: 0.66666666, y: 0.77777778, width: 0.33333334, height: 0.22222222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-57'
  },
  {
    id: '11-6-v2-reversed-left',
    name: '11-6-v2-reversed (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.05, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img4', x: 0.5, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img5', x: 0.05, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img6', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-6-v2-reversed'
  },
  {
    id: '8-4-left',
    name: '8-4 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.625, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.125, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.125, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-4'
  },
  {
    id: '9-63-left',
    name: '9-63 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07, y: 0.45222222, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.45222222, width: 0.43, height: 0.28666667 },
      { id: 'img4', x: 0.07, y: 0.73888889, width: 0.28666666, height: 0.19111111 },
      { id: 'img5', x: 0.35666666, y: 0.73888889, width: 0.28666668, height: 0.19111111 },
      { id: 'img6', x: 0.64333334, y: 0.73888889, width: 0.28666666, height: 0.19111111 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '9-63'
  },
  {
    id: '7-29-r-left',
    name: '7-29-r (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.08, y: 0.22, width: 0.28, height: 0.28 },
      { id: 'img2', x: 0.36, y: 0.22, width: 0.28, height: 0.28 },
      { id: 'img3', x: 0.64, y: 0.22, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.08, y: 0.5, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.36, y: 0.5, width: 0.28, height: 0.28 },
      { id: 'img6', x: 0.64, y: 0.5, width: 0.28, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '7-29-r'
  }
];
