/**
 * Vertical Right Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalRight7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '14-10-right',
    name: '14-10 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.22222222 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.22222222 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.22222222 },
      { id: 'img4', x: 0, y: 0.22222222, width: 0.33333334, height: 0.33333334 },
      { id: 'img5', x: 0.33333334000000003, y: 0.22222222, width: 0.33333332, height: 0.33333334 },
      { id: 'img6', x: 0.66666666, y: 0.22222222, width: 0.33333334, height: 0.33333334 },
      { id: 'img7', x: 0, y: 0.55555556, width: 1, height: 0.44444444 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '14-10'
  },
  {
    id: '10-15-v2-right',
    name: '10-15-v2 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.050000000000000044, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.3500000000000001, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.6499999999999999, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img5', x: 0.050000000000000044, y: 0.75, width: 0.3, height: 0.2 },
      { id: 'img6', x: 0.3500000000000001, y: 0.75, width: 0.3, height: 0.2 },
      { id: 'img7', x: 0.6499999999999999, y: 0.75, width: 0.3, height: 0.2 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-15-v2'
  },
  {
    id: '11-55-right',
    name: '11-55 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.45222222, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.3566666599999999, y: 0.45222222, width: 0.28666668, height: 0.28666667 },
      { id: 'img4', x: 0.6433333400000001, y: 0.45222222, width: 0.28666666, height: 0.28666667 },
      { id: 'img5', x: 0.07000000000000006, y: 0.73888889, width: 0.28666666, height: 0.19111111 },
      { id: 'img6', x: 0.3566666599999999, y: 0.73888889, width: 0.28666668, height: 0.19111111 },
      { id: 'img7', x: 0.6433333400000001, y: 0.73888889, width: 0.28666666, height: 0.19111111 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-55'
  }
];
