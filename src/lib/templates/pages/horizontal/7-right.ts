/**
 * Horizontal Right Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalRight7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-h2-right',
    name: '10-21-h2 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33287456, height: 0.65812 },
      { id: 'img2', x: 0.33287456000000004, y: 0, width: 0.33325354, height: 0.341873 },
      { id: 'img3', x: 0.6661280999999999, y: 0, width: 0.3338719, height: 0.341873 },
      { id: 'img4', x: 0.33287456000000004, y: 0.341873, width: 0.33325354, height: 0.316247 },
      { id: 'img5', x: 0.6661280999999999, y: 0.341873, width: 0.3338719, height: 0.658127 },
      { id: 'img6', x: 0, y: 0.65812, width: 0.33287456, height: 0.34188 },
      { id: 'img7', x: 0.33287456000000004, y: 0.65812, width: 0.33325354, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2'
  },
  {
    id: '14-2-right',
    name: '14-2 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '14-2'
  },
  {
    id: '15-2-right',
    name: '15-2 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.33333334, height: 0.75 },
      { id: 'img6', x: 0.33333334000000003, y: 0.25, width: 0.33333332, height: 0.75 },
      { id: 'img7', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '15-2'
  },
  {
    id: '8-58-right',
    name: '8-58 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.06562500000000004, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875000000001, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-58'
  },
  {
    id: '14-1-right',
    name: '14-1 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.28958334, height: 0.6515625 },
      { id: 'img6', x: 0.3552083399999999, y: 0.2828125, width: 0.28958332, height: 0.6515625 },
      { id: 'img7', x: 0.6447916600000001, y: 0.2828125, width: 0.28958334, height: 0.6515625 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '14-1'
  },
  {
    id: '9-88-right',
    name: '9-88 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img2', x: 0.29000000000000004, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.5, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.71, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.08000000000000007, y: 0.29, width: 0.28, height: 0.63 },
      { id: 'img6', x: 0.3600000000000001, y: 0.29, width: 0.28, height: 0.63 },
      { id: 'img7', x: 0.6399999999999999, y: 0.29, width: 0.28, height: 0.63 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-88'
  },
  {
    id: '9-90-right',
    name: '9-90 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img2', x: 0.29000000000000004, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img4', x: 0.08000000000000007, y: 0.29, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.29000000000000004, y: 0.29, width: 0.21, height: 0.21 },
      { id: 'img6', x: 0.08000000000000007, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.42, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-90'
  },
  {
    id: '10-21-h2-56-right',
    name: '10-21-h2-56 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.1256250000000001, y: 0.125625, width: 0.24958334, height: 0.49916667 },
      { id: 'img2', x: 0.3752083399999999, y: 0.125625, width: 0.24958332, height: 0.24958333 },
      { id: 'img3', x: 0.6247916600000001, y: 0.125625, width: 0.24958334, height: 0.24958333 },
      { id: 'img4', x: 0.3752083399999999, y: 0.37520833, width: 0.24958332, height: 0.24958334 },
      { id: 'img5', x: 0.6247916600000001, y: 0.37520833, width: 0.24958334, height: 0.49916667 },
      { id: 'img6', x: 0.1256250000000001, y: 0.62479167, width: 0.24958334, height: 0.24958333 },
      { id: 'img7', x: 0.3752083399999999, y: 0.62479167, width: 0.24958332, height: 0.24958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2-56'
  }
];
