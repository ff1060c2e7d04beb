/**
 * Horizontal Left Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines the left-page layouts that hold five images, as a read-only constant list with no logic
 * of its own. Each layout divides a block of the unit square into touching rectangles, ranging
 * from two-row grids to one dominant image with smaller ones beside or beneath it, and a single
 * strip of five. Several share one arrangement and differ mainly in how far the block is inset.
 * The sourceSpreadId ties a layout to its spread and is also the stem of its id and name.
 */
export const horizontalLeft5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-14-r-left',
    name: '6-14-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.33333334, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-14-r'
  },
  {
    id: '6-21-left',
    name: '6-21 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-21'
  },
  {
    id: '6-23-left',
    name: '6-23 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-23'
  },
  {
    id: '6-02-H-reversed-left',
    name: '6-02-H-reversed (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.22222222, height: 0.5 },
      { id: 'img3', x: 0.55555556, y: 0, width: 0.44444444, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img5', x: 0.33333334, y: 0.5, width: 0.22222222, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-02-H-reversed'
  },
  {
    id: '10-39-h-reversed-left',
    name: '10-39-h-reversed (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.3, height: 0.45 },
      { id: 'img4', x: 0.35, y: 0.5, width: 0.3, height: 0.45 },
      { id: 'img5', x: 0.65, y: 0.5, width: 0.3, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-39-h-reversed'
  },
  {
    id: '10-38-h-left',
    name: '10-38-h (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.75, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-38-h'
  },
  {
    id: '10-39-h-left',
    name: '10-39-h (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.05, y: 0.095, width: 0.36, height: 0.81 },
      { id: 'img2', x: 0.41, y: 0.095, width: 0.27, height: 0.405 },
      { id: 'img3', x: 0.68, y: 0.095, width: 0.27, height: 0.405 },
      { id: 'img4', x: 0.41, y: 0.5, width: 0.27, height: 0.405 },
      { id: 'img5', x: 0.68, y: 0.5, width: 0.27, height: 0.405 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-39-h'
  },
  {
    id: '10-7-left',
    name: '10-7 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img2', x: 0.45333334, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img3', x: 0.45333334, y: 0.5, width: 0.18666666, height: 0.42 },
      { id: 'img4', x: 0.64, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img5', x: 0.64, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-7'
  },
  {
    id: '10-10-left',
    name: '10-10 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.36, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img3', x: 0.08, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.36, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.64, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-10'
  },
  {
    id: '10-36-h-r-left',
    name: '10-36-h-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.36, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img3', x: 0.54666666, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img4', x: 0.08, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img5', x: 0.36, y: 0.5, width: 0.18666666, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-36-h-r'
  },
  {
    id: '10-9-left',
    name: '10-9 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img3', x: 0.08, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.36, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img5', x: 0.64, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-9'
  },
  {
    id: '10-32-h-left',
    name: '10-32-h (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.36, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.64, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.08, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.42, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-32-h'
  },
  {
    id: '10-36-h-left',
    name: '10-36-h (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img3', x: 0.08, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img4', x: 0.5, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.71, y: 0.71, width: 0.21, height: 0.21 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-36-h'
  },
  {
    id: '6-14-sm-r-left',
    name: '6-14-sm-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.1, y: 0.5, width: 0.26666668, height: 0.4 },
      { id: 'img4', x: 0.36666668, y: 0.5, width: 0.26666664, height: 0.4 },
      { id: 'img5', x: 0.63333332, y: 0.5, width: 0.26666668, height: 0.4 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-14-sm-r'
  },
  {
    id: '8-61-left',
    name: '8-61 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.04, y: 0.155, width: 0.46, height: 0.69 },
      { id: 'img2', x: 0.5, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img3', x: 0.73, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.23, height: 0.345 },
      { id: 'img5', x: 0.73, y: 0.5, width: 0.23, height: 0.345 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-61'
  },
  {
    id: '10-25-left',
    name: '10-25 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.12666666, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img3', x: 0.68666666, y: 0.08, width: 0.18666668, height: 0.42 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.18666666, height: 0.42 },
      { id: 'img5', x: 0.68666666, y: 0.5, width: 0.18666668, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-25'
  },
  {
    id: '6-02-H-sm-r-left',
    name: '6-02-H-sm-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.1125, y: 0.1125, width: 0.25833334, height: 0.3875 },
      { id: 'img2', x: 0.37083334, y: 0.1125, width: 0.17222222, height: 0.3875 },
      { id: 'img3', x: 0.54305556, y: 0.1125, width: 0.34444444, height: 0.775 },
      { id: 'img4', x: 0.1125, y: 0.5, width: 0.25833334, height: 0.3875 },
      { id: 'img5', x: 0.37083334, y: 0.5, width: 0.17222222, height: 0.3875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-02-H-sm-r'
  },
  {
    id: '10-27-left',
    name: '10-27 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.17272728, y: 0.05, width: 0.65454544, height: 0.65454545 },
      { id: 'img2', x: 0.17272728, y: 0.70454545, width: 0.16363636, height: 0.24545455 },
      { id: 'img3', x: 0.33636364, y: 0.70454545, width: 0.16363636, height: 0.24545455 },
      { id: 'img4', x: 0.5, y: 0.70454545, width: 0.16363636, height: 0.24545455 },
      { id: 'img5', x: 0.66363636, y: 0.70454545, width: 0.16363636, height: 0.24545455 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-27'
  },
  {
    id: '10-26-left',
    name: '10-26 (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.164, y: 0.08, width: 0.672, height: 0.672 },
      { id: 'img2', x: 0.164, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img3', x: 0.332, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img4', x: 0.5, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img5', x: 0.668, y: 0.752, width: 0.168, height: 0.168 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-26'
  },
  {
    id: '6-20-sm-r-left',
    name: '6-20-sm-r (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.21, y: 0.105, width: 0.26333334, height: 0.395 },
      { id: 'img2', x: 0.47333334, y: 0.105, width: 0.26333332, height: 0.395 },
      { id: 'img3', x: 0.73666666, y: 0.105, width: 0.26333334, height: 0.395 },
      { id: 'img4', x: 0.21, y: 0.5, width: 0.395, height: 0.395 },
      { id: 'img5', x: 0.605, y: 0.5, width: 0.395, height: 0.395 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-20-sm-r'
  },
  {
    id: '10-34-h-left',
    name: '10-34-h (Left)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.04, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img2', x: 0.224, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img3', x: 0.408, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img4', x: 0.592, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img5', x: 0.776, y: 0.293, width: 0.184, height: 0.414 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-34-h'
  }
];
