/**
 * Horizontal Left Page Templates - 8 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalLeft8ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-h-r-left',
    name: '10-21-h-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img2', x: 0.3338719, y: 0, width: 0.33325354, height: 0.34187 },
      { id: 'img3', x: 0.66712544, y: 0, width: 0.33287456, height: 0.65812 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img5', x: 0.3338719, y: 0.34187, width: 0.33325354, height: 0.31625 },
      { id: 'img6', x: 0, y: 0.65812, width: 0.3338719, height: 0.34188 },
      { id: 'img7', x: 0.3338719, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img8', x: 0.66712544, y: 0.65812, width: 0.33287456, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h-r'
  },
  {
    id: '15-2-left',
    name: '15-2 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.44444444, height: 1 },
      { id: 'img2', x: 0.44444444, y: 0, width: 0.22222222, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.44444444, y: 0.5, width: 0.22222222, height: 0.5 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.16666668, height: 0.25 },
      { id: 'img6', x: 0.83333334, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img7', x: 0.66666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img8', x: 0.83333334, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '15-2'
  },
  {
    id: '13-4-left',
    name: '13-4 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.38611112, height: 0.86875 },
      { id: 'img2', x: 0.45173612, y: 0.065625, width: 0.19305554, height: 0.434375 },
      { id: 'img3', x: 0.64479166, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.45173612, y: 0.5, width: 0.19305554, height: 0.434375 },
      { id: 'img5', x: 0.64479166, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img6', x: 0.78958334, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.64479166, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img8', x: 0.78958334, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '13-4'
  },
  {
    id: '9-58-left',
    name: '9-58 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.065625, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.2828125, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.065625, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img7', x: 0.35520834, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img8', x: 0.64479166, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-58'
  },
  {
    id: '16-1-left',
    name: '16-1 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img2', x: 0.35520834, y: 0.065625, width: 0.28958332, height: 0.434375 },
      { id: 'img3', x: 0.64479166, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.065625, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.7171875, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.7171875, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-1'
  },
  {
    id: '10-21-h-sm-r-left',
    name: '10-21-h-sm-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.2, y: 0.2, width: 0.2, height: 0.2 },
      { id: 'img2', x: 0.4, y: 0.2, width: 0.2, height: 0.2 },
      { id: 'img3', x: 0.6, y: 0.2, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.2, y: 0.4, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.4, y: 0.4, width: 0.2, height: 0.2 },
      { id: 'img6', x: 0.2, y: 0.6, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.4, y: 0.6, width: 0.2, height: 0.2 },
      { id: 'img8', x: 0.6, y: 0.6, width: 0.2, height: 0.2 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h-sm-r'
  }
];
