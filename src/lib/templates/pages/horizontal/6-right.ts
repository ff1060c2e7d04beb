/**
 * Horizontal Right Page Templates - 6 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalRight6ImageTemplates: readonly PageTemplate[] = [
  {
    id: '12-2-right',
    name: '12-2 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.75 },
      { id: 'img3', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-2'
  },
  {
    id: '7-58-right',
    name: '7-58 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img2', x: 0.3552083399999999, y: 0.065625, width: 0.28958332, height: 0.434375 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.06562500000000004, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img5', x: 0.3552083399999999, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img6', x: 0.6447916600000001, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-58'
  },
  {
    id: '12-1-right',
    name: '12-1 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img2', x: 0.3552083399999999, y: 0.065625, width: 0.28958332, height: 0.28958333 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img4', x: 0.06562500000000004, y: 0.35520833, width: 0.57916666, height: 0.57916667 },
      { id: 'img5', x: 0.6447916600000001, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img6', x: 0.6447916600000001, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-1'
  },
  {
    id: '9-92-right',
    name: '9-92 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img3', x: 0.08000000000000007, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.29000000000000004, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.5, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img6', x: 0.71, y: 0.71, width: 0.21, height: 0.21 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-92'
  }
];
