/**
 * Horizontal Right Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const horizontalRight5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-14-right',
    name: '6-14 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-14'
  },
  {
    id: '6-02-H-right',
    name: '6-02-H (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.44444444, height: 1 },
      { id: 'img2', x: 0.44444444000000005, y: 0, width: 0.22222222, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.44444444000000005, y: 0.5, width: 0.22222222, height: 0.5 },
      { id: 'img5', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-02-H'
  },
  {
    id: '6-20-right',
    name: '6-20 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-20'
  },
  {
    id: '6-22-right',
    name: '6-22 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.75 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-22'
  },
  {
    id: '10-39-h-right',
    name: '10-39-h (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img3', x: 0.050000000000000044, y: 0.5, width: 0.3, height: 0.45 },
      { id: 'img4', x: 0.3500000000000001, y: 0.5, width: 0.3, height: 0.45 },
      { id: 'img5', x: 0.6499999999999999, y: 0.5, width: 0.3, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-39-h'
  },
  {
    id: '10-38-h-right',
    name: '10-38-h (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.5, y: 0.125, width: 0.5, height: 0.75 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-38-h'
  },
  {
    id: '12-4-right',
    name: '12-4 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.38611112, height: 0.86875 },
      { id: 'img2', x: 0.4517361200000001, y: 0.065625, width: 0.19305554, height: 0.434375 },
      { id: 'img3', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.4517361200000001, y: 0.5, width: 0.19305554, height: 0.434375 },
      { id: 'img5', x: 0.6447916600000001, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-4'
  },
  {
    id: '10-39-h-reversed-right',
    name: '10-39-h-reversed (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.095, width: 0.27, height: 0.405 },
      { id: 'img2', x: 0.32000000000000006, y: 0.095, width: 0.27, height: 0.405 },
      { id: 'img3', x: 0.5900000000000001, y: 0.095, width: 0.36, height: 0.81 },
      { id: 'img4', x: 0.050000000000000044, y: 0.5, width: 0.27, height: 0.405 },
      { id: 'img5', x: 0.32000000000000006, y: 0.5, width: 0.27, height: 0.405 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-39-h-reversed'
  },
  {
    id: '7-82-right',
    name: '7-82 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img2', x: 0.4533333399999999, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img3', x: 0.6399999999999999, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.4533333399999999, y: 0.5, width: 0.18666666, height: 0.42 },
      { id: 'img5', x: 0.6399999999999999, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-82'
  },
  {
    id: '10-10-right',
    name: '10-10 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img2', x: 0.6399999999999999, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.6399999999999999, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.08000000000000007, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.3600000000000001, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-10'
  },
  {
    id: '10-9-right',
    name: '10-9 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img3', x: 0.08000000000000007, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.3600000000000001, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img5', x: 0.6399999999999999, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-9'
  },
  {
    id: '10-36-h-r-right',
    name: '10-36-h-r (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.42, height: 0.63 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img4', x: 0.08000000000000007, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.29000000000000004, y: 0.71, width: 0.21, height: 0.21 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-36-h-r'
  },
  {
    id: '10-7-right',
    name: '10-7 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.08000000000000007, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.3600000000000001, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img4', x: 0.3600000000000001, y: 0.5, width: 0.18666666, height: 0.42 },
      { id: 'img5', x: 0.5466666600000001, y: 0.08, width: 0.37333334, height: 0.84 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-7'
  },
  {
    id: '6-14-sm-right',
    name: '6-14-sm (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.10000000000000009, y: 0.5, width: 0.26666668, height: 0.4 },
      { id: 'img4', x: 0.36666668, y: 0.5, width: 0.26666664, height: 0.4 },
      { id: 'img5', x: 0.63333332, y: 0.5, width: 0.26666668, height: 0.4 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-14-sm'
  },
  {
    id: '10-8-right',
    name: '10-8 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.155, width: 0.46, height: 0.69 },
      { id: 'img2', x: 0.5, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img3', x: 0.73, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.23, height: 0.345 },
      { id: 'img5', x: 0.73, y: 0.5, width: 0.23, height: 0.345 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-8'
  },
  {
    id: '10-25-right',
    name: '10-25 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.12666665999999993, y: 0.08, width: 0.18666668, height: 0.42 },
      { id: 'img2', x: 0.31333334, y: 0.08, width: 0.18666666, height: 0.42 },
      { id: 'img3', x: 0.5, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img4', x: 0.12666665999999993, y: 0.5, width: 0.18666668, height: 0.42 },
      { id: 'img5', x: 0.31333334, y: 0.5, width: 0.18666666, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-25'
  },
  {
    id: '6-02-H-sm-right',
    name: '6-02-H-sm (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.11250000000000004, y: 0.1125, width: 0.34444444, height: 0.775 },
      { id: 'img2', x: 0.45694444, y: 0.1125, width: 0.17222222, height: 0.3875 },
      { id: 'img3', x: 0.6291666600000001, y: 0.1125, width: 0.25833334, height: 0.3875 },
      { id: 'img4', x: 0.45694444, y: 0.5, width: 0.17222222, height: 0.3875 },
      { id: 'img5', x: 0.6291666600000001, y: 0.5, width: 0.25833334, height: 0.3875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-02-H-sm'
  },
  {
    id: '10-27-right',
    name: '10-27 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.17272727999999993, y: 0.05, width: 0.16363636, height: 0.24545455 },
      { id: 'img2', x: 0.3363636400000001, y: 0.05, width: 0.16363636, height: 0.24545455 },
      { id: 'img3', x: 0.5, y: 0.05, width: 0.16363636, height: 0.24545455 },
      { id: 'img4', x: 0.6636363599999999, y: 0.05, width: 0.16363636, height: 0.24545455 },
      { id: 'img5', x: 0.17272727999999993, y: 0.29545455, width: 0.65454544, height: 0.65454545 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-27'
  },
  {
    id: '10-26-right',
    name: '10-26 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.16399999999999992, y: 0.08, width: 0.672, height: 0.672 },
      { id: 'img2', x: 0.16399999999999992, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img3', x: 0.3320000000000001, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img4', x: 0.5, y: 0.752, width: 0.168, height: 0.168 },
      { id: 'img5', x: 0.6679999999999999, y: 0.752, width: 0.168, height: 0.168 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-26'
  },
  {
    id: '6-20-sm-right',
    name: '6-20-sm (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0.105, width: 0.26333334, height: 0.395 },
      { id: 'img2', x: 0.26333333999999997, y: 0.105, width: 0.26333332, height: 0.395 },
      { id: 'img3', x: 0.5266666600000001, y: 0.105, width: 0.26333334, height: 0.395 },
      { id: 'img4', x: 0, y: 0.5, width: 0.395, height: 0.395 },
      { id: 'img5', x: 0.395, y: 0.5, width: 0.395, height: 0.395 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-20-sm'
  },
  {
    id: '10-34-h-right',
    name: '10-34-h (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img2', x: 0.22399999999999998, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img3', x: 0.4079999999999999, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img4', x: 0.5920000000000001, y: 0.293, width: 0.184, height: 0.414 },
      { id: 'img5', x: 0.776, y: 0.293, width: 0.184, height: 0.414 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-34-h'
  }
];
