/**
 * Horizontal Right Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies the right-page counterpart of the four-image layouts as constant, read-only data, using
 * the same 0 to 1 coordinates with the origin at the top left. The x values are relative to the
 * right page itself, not to a two-page spread, so they start again near 0. Every entry carries
 * four rectangles, a matching imageCount and a single HORIZONTAL classification. Its id is the
 * sourceSpreadId followed by a right-page suffix, so renaming one means changing the other, and
 * the display name with them.
 */
export const horizontalRight4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-6-right',
    name: '5-6 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-6'
  },
  {
    id: '6-01-H-reversed-right',
    name: '6-01-H-reversed (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.66666666, height: 1 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H-reversed'
  },
  {
    id: '5-36-h-right',
    name: '5-36-h (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.57916666, height: 0.86875 },
      { id: 'img2', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img3', x: 0.6447916600000001, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img4', x: 0.6447916600000001, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-36-h'
  },
  {
    id: '10-56-right',
    name: '10-56 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.06562500000000004, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-56'
  },
  {
    id: '7-87-right',
    name: '7-87 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.56, height: 0.84 },
      { id: 'img2', x: 0.6399999999999999, y: 0.08, width: 0.28, height: 0.28 },
      { id: 'img3', x: 0.6399999999999999, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.6399999999999999, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-87'
  },
  {
    id: '6-01-H-sm-r-right',
    name: '6-01-H-sm-r (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.09812500000000002, y: 0.098125, width: 0.26791668, height: 0.26791666 },
      { id: 'img2', x: 0.3660416799999999, y: 0.098125, width: 0.53583332, height: 0.80375 },
      { id: 'img3', x: 0.09812500000000002, y: 0.36604166, width: 0.26791668, height: 0.26791668 },
      { id: 'img4', x: 0.09812500000000002, y: 0.63395834, width: 0.26791668, height: 0.26791666 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H-sm-r'
  },
  {
    id: '5-6-sm-right',
    name: '5-6-sm (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.11624999999999996, y: 0.11625, width: 0.38375, height: 0.38375 },
      { id: 'img2', x: 0.5, y: 0.11625, width: 0.38375, height: 0.38375 },
      { id: 'img3', x: 0.11624999999999996, y: 0.5, width: 0.38375, height: 0.38375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.38375, height: 0.38375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-6-sm'
  },
  {
    id: '5-39-h-right',
    name: '5-39-h (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1299999999999999, y: 0.13, width: 0.37, height: 0.37 },
      { id: 'img2', x: 0.1299999999999999, y: 0.5, width: 0.37, height: 0.37 },
      { id: 'img3', x: 0.5, y: 0.13, width: 0.37, height: 0.37 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.37, height: 0.37 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-39-h'
  },
  {
    id: '5-10-h-right',
    name: '5-10-h (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.12568000000000001, y: 0.15929, width: 0.37432, height: 0.34071 },
      { id: 'img2', x: 0.5, y: 0.15929, width: 0.37432, height: 0.34071 },
      { id: 'img3', x: 0.12568000000000001, y: 0.5, width: 0.37432, height: 0.34071 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.37432, height: 0.34071 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-10-h'
  },
  {
    id: '5-11-h-right',
    name: '5-11-h (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.21748499999999993, y: 0.1226775, width: 0.56503, height: 0.49071 },
      { id: 'img2', x: 0.21748499999999993, y: 0.6133875, width: 0.18834334, height: 0.282515 },
      { id: 'img3', x: 0.40582834, y: 0.6133875, width: 0.18834332, height: 0.282515 },
      { id: 'img4', x: 0.59417166, y: 0.6133875, width: 0.18834334, height: 0.282515 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-11-h'
  }
];
