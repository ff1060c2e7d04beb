/**
 * Horizontal Left Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalLeft7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-h2-r-left',
    name: '10-21-h2-r (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3338719, height: 0.341873 },
      { id: 'img2', x: 0.3338719, y: 0, width: 0.33325354, height: 0.341873 },
      { id: 'img3', x: 0.66712544, y: 0, width: 0.33287456, height: 0.65812 },
      { id: 'img4', x: 0, y: 0.341873, width: 0.3338719, height: 0.658127 },
      { id: 'img5', x: 0.3338719, y: 0.341873, width: 0.33325354, height: 0.316247 },
      { id: 'img6', x: 0.3338719, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img7', x: 0.66712544, y: 0.65812, width: 0.33287456, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2-r'
  },
  {
    id: '13-2-left',
    name: '13-2 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.33333334, height: 0.75 },
      { id: 'img6', x: 0.33333334, y: 0.25, width: 0.33333332, height: 0.75 },
      { id: 'img7', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '13-2'
  },
  {
    id: '12-4-left',
    name: '12-4 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.065625, y: 0.2828125, width: 0.28958334, height: 0.6515625 },
      { id: 'img6', x: 0.35520834, y: 0.2828125, width: 0.28958332, height: 0.6515625 },
      { id: 'img7', x: 0.64479166, y: 0.2828125, width: 0.28958334, height: 0.6515625 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-4'
  },
  {
    id: '8-59-left',
    name: '8-59 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.065625, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.2828125, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.065625, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-59'
  },
  {
    id: '10-21-h2-56-reversed-left',
    name: '10-21-h2-56-reversed (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.125625, y: 0.125625, width: 0.24958334, height: 0.24958333 },
      { id: 'img2', x: 0.37520834, y: 0.125625, width: 0.24958332, height: 0.24958333 },
      { id: 'img3', x: 0.62479166, y: 0.125625, width: 0.24958334, height: 0.49916667 },
      { id: 'img4', x: 0.125625, y: 0.37520833, width: 0.24958334, height: 0.49916667 },
      { id: 'img5', x: 0.37520834, y: 0.37520833, width: 0.24958332, height: 0.24958334 },
      { id: 'img6', x: 0.37520834, y: 0.62479167, width: 0.24958332, height: 0.24958333 },
      { id: 'img7', x: 0.62479166, y: 0.62479167, width: 0.24958334, height: 0.24958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2-56-reversed'
  }
];
