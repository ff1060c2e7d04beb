/**
 * Horizontal Right Page Templates - 8 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the fixed set of eight-picture layouts for the right page in the horizontal format, as
 * plain data with no logic. Each entry places its pictures as rectangles in page fractions, so x +
 * width and y + height stay within 1 and a layout scales to whatever page size multiplies it. The
 * rectangles in an entry meet edge to edge and together fill either the whole page or a centred
 * block with an even margin. Entries are independent of one another, and sourceSpreadId ties each
 * one back to the two-page layout it belongs to.
 */
export const horizontalRight8ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-h-right',
    name: '10-21-h (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33287456, height: 0.65812 },
      { id: 'img2', x: 0.33287456000000004, y: 0, width: 0.33325354, height: 0.34187 },
      { id: 'img3', x: 0.6661280999999999, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img4', x: 0.33287456000000004, y: 0.34187, width: 0.33325354, height: 0.31625 },
      { id: 'img5', x: 0.6661280999999999, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img6', x: 0, y: 0.65812, width: 0.33287456, height: 0.34188 },
      { id: 'img7', x: 0.33287456000000004, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img8', x: 0.6661280999999999, y: 0.65812, width: 0.3338719, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h'
  },
  {
    id: '16-2-right',
    name: '16-2 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img7', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img8', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-2'
  },
  {
    id: '17-2-right',
    name: '17-2 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.44444444, height: 1 },
      { id: 'img2', x: 0.44444444000000005, y: 0, width: 0.22222222, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.44444444000000005, y: 0.5, width: 0.22222222, height: 0.5 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.16666668, height: 0.25 },
      { id: 'img6', x: 0.83333334, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img7', x: 0.66666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img8', x: 0.83333334, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-2'
  },
  {
    id: '16-1-right',
    name: '16-1 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.38611112, height: 0.86875 },
      { id: 'img2', x: 0.4517361200000001, y: 0.065625, width: 0.19305554, height: 0.434375 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.4517361200000001, y: 0.5, width: 0.19305554, height: 0.434375 },
      { id: 'img5', x: 0.6447916600000001, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img6', x: 0.7895833400000001, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.6447916600000001, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img8', x: 0.7895833400000001, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-1'
  },
  {
    id: '9-57-right',
    name: '9-57 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img2', x: 0.3552083399999999, y: 0.065625, width: 0.28958332, height: 0.434375 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.06562500000000004, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.7171875000000001, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-57'
  },
  {
    id: '10-21-h-sm-right',
    name: '10-21-h-sm (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.19999999999999996, y: 0.2, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.3999999999999999, y: 0.2, width: 0.2, height: 0.2 },
      { id: 'img3', x: 0.6000000000000001, y: 0.2, width: 0.2, height: 0.2 },
      { id: 'img4', x: 0.3999999999999999, y: 0.4, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.6000000000000001, y: 0.4, width: 0.2, height: 0.2 },
      { id: 'img6', x: 0.19999999999999996, y: 0.6, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.3999999999999999, y: 0.6, width: 0.2, height: 0.2 },
      { id: 'img8', x: 0.6000000000000001, y: 0.6, width: 0.2, height: 0.2 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h-sm'
  }
];
