/**
 * Vertical Right Page Templates - 6 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalRight6ImageTemplates: readonly PageTemplate[] = [
  {
    id: '7-6-right',
    name: '7-6 (Right)',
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
    sourceSpreadId: '7-6'
  },
  {
    id: '7-26-right',
    name: '7-26 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.66666666, height: 0.66666667 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img5', x: 0.33333334000000003, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img6', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '7-26'
  },
  {
    id: '13-10-right',
    name: '13-10 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.5, height: 0.33333334 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.5, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.77777778, width: 0.33333334, height: 0.22222222 },
      { id: 'img5', x: 0.33333334000000003, y: 0.77777778, width: 0.33333332, height: 0.22222222 },
      { id: 'img6', x: 0.66666666, y: 0.77777778, width: 0.33333334, height: 0.22222222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '13-10'
  },
  {
    id: '11-6-v2-right',
    name: '11-6-v2 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.050000000000000044, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img4', x: 0.5, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img5', x: 0.050000000000000044, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img6', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-6-v2'
  },
  {
    id: '8-4-r-right',
    name: '8-4-r (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.375, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.125, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.625, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.625, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-4-r'
  },
  {
    id: '12-9-right',
    name: '12-9 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.45222222, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.45222222, width: 0.43, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.73888889, width: 0.28666666, height: 0.19111111 },
      { id: 'img5', x: 0.3566666599999999, y: 0.73888889, width: 0.28666668, height: 0.19111111 },
      { id: 'img6', x: 0.6433333400000001, y: 0.73888889, width: 0.28666666, height: 0.19111111 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '12-9'
  },
  {
    id: '8-54-right',
    name: '8-54 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.21333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.21333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.21333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.5, width: 0.28666666, height: 0.28666667 },
      { id: 'img5', x: 0.3566666599999999, y: 0.5, width: 0.28666668, height: 0.28666667 },
      { id: 'img6', x: 0.6433333400000001, y: 0.5, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-54'
  }
];
