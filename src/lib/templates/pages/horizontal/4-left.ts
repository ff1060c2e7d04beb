/**
 * Horizontal Left Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds a read-only table of page layouts, each placing four images as rectangles in a space that
 * runs from 0 to 1 on both axes, with x growing rightwards and y downwards. Nothing is computed
 * here: the module supplies plain data, and its type import is erased at compile time. Some
 * layouts cover the full unit square, while the rest leave a margin around a block of touching
 * cells. Each entry also records the spread it belongs to through sourceSpreadId, and id and name
 * repeat that value with a left-page suffix.
 */
export const horizontalLeft4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-7-left',
    name: '5-7 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-7'
  },
  {
    id: '6-01-H-left',
    name: '6-01-H (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666666, height: 1 },
      { id: 'img2', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img4', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H'
  },
  {
    id: '5-36-h-reversed-left',
    name: '5-36-h-reversed (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img2', x: 0.35520834, y: 0.065625, width: 0.57916666, height: 0.86875 },
      { id: 'img3', x: 0.065625, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img4', x: 0.065625, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-36-h-reversed'
  },
  {
    id: '7-56-left',
    name: '7-56 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.065625, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-56'
  },
  {
    id: '9-56-left',
    name: '9-56 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.56, height: 0.84 },
      { id: 'img2', x: 0.64, y: 0.08, width: 0.28, height: 0.28 },
      { id: 'img3', x: 0.64, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.64, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-56'
  },
  {
    id: '11-49-left',
    name: '11-49 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img3', x: 0.08, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.42, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '11-49'
  },
  {
    id: '6-01-H-sm-left',
    name: '6-01-H-sm (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.098125, y: 0.098125, width: 0.53583332, height: 0.80375 },
      { id: 'img2', x: 0.63395832, y: 0.098125, width: 0.26791668, height: 0.26791666 },
      { id: 'img3', x: 0.63395832, y: 0.36604166, width: 0.26791668, height: 0.26791668 },
      { id: 'img4', x: 0.63395832, y: 0.63395834, width: 0.26791668, height: 0.26791666 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H-sm'
  },
  {
    id: '5-6-sm-r-left',
    name: '5-6-sm-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.11625, y: 0.11625, width: 0.38375, height: 0.38375 },
      { id: 'img2', x: 0.5, y: 0.11625, width: 0.38375, height: 0.38375 },
      { id: 'img3', x: 0.11625, y: 0.5, width: 0.38375, height: 0.38375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.38375, height: 0.38375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-6-sm-r'
  },
  {
    id: '5-39-h-reversed-left',
    name: '5-39-h-reversed (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.13, y: 0.13, width: 0.37, height: 0.37 },
      { id: 'img2', x: 0.5, y: 0.13, width: 0.37, height: 0.37 },
      { id: 'img3', x: 0.13, y: 0.5, width: 0.37, height: 0.37 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.37, height: 0.37 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-39-h-reversed'
  },
  {
    id: '5-10-h-reversed-left',
    name: '5-10-h-reversed (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.12568, y: 0.15929, width: 0.37432, height: 0.34071 },
      { id: 'img2', x: 0.5, y: 0.15929, width: 0.37432, height: 0.34071 },
      { id: 'img3', x: 0.12568, y: 0.5, width: 0.37432, height: 0.34071 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.37432, height: 0.34071 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-10-h-reversed'
  },
  {
    id: '5-11-h-reversed-left',
    name: '5-11-h-reversed (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.217485, y: 0.1226775, width: 0.56503, height: 0.49071 },
      { id: 'img2', x: 0.217485, y: 0.6133875, width: 0.18834334, height: 0.282515 },
      { id: 'img3', x: 0.40582834, y: 0.6133875, width: 0.18834332, height: 0.282515 },
      { id: 'img4', x: 0.59417166, y: 0.6133875, width: 0.18834334, height: 0.282515 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-11-h-reversed'
  }
];
