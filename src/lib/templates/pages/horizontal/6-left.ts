/**
 * Horizontal Left Page Templates - 6 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalLeft6ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-48-left',
    name: '11-48 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.66666666, height: 0.66666667 },
      { id: 'img5', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img6', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '11-48'
  },
  {
    id: '7-59-left',
    name: '7-59 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img2', x: 0.35520834, y: 0.065625, width: 0.28958332, height: 0.434375 },
      { id: 'img3', x: 0.64479166, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.065625, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img5', x: 0.35520834, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img6', x: 0.64479166, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-59'
  },
  {
    id: '10-56-left',
    name: '10-56 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img2', x: 0.35520834, y: 0.065625, width: 0.28958332, height: 0.28958333 },
      { id: 'img3', x: 0.64479166, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img4', x: 0.065625, y: 0.35520833, width: 0.57916666, height: 0.57916667 },
      { id: 'img5', x: 0.64479166, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img6', x: 0.64479166, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-56'
  },
  {
    id: '11-53-left',
    name: '11-53 (Left)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img3', x: 0.08, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.29, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.5, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img6', x: 0.71, y: 0.71, width: 0.21, height: 0.21 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '11-53'
  }
];
