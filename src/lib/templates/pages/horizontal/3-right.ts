/**
 * Horizontal Right Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds fixed right-page layouts that each place three pictures, as rectangles in fractions of the
 * page. They use the same arrangements as the left-page set: a large image with two smaller ones
 * beside or below it, or three in a row or column. This is plain data that a consumer looks up and
 * scales to the page. An entry's id is its sourceSpreadId plus "-right", which keeps it distinct
 * from a left page of the same spread. The two pages of a spread need not hold the same number of
 * images: 24-222-r has three here and 21 in horizontalLeft21ImageTemplates.
 */
export const horizontalRight3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-48-right',
    name: '4-48 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-48'
  },
  {
    id: '6-16-right',
    name: '6-16 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-16'
  },
  {
    id: '6-28-right',
    name: '6-28 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img3', x: 0.33333334000000003, y: 0, width: 0.66666666, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-28'
  },
  {
    id: '6-29-right',
    name: '6-29 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-29'
  },
  {
    id: '7-57-right',
    name: '7-57 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.66666666, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-57'
  },
  {
    id: '6-2-right',
    name: '6-2 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0, width: 0.8, height: 0.6 },
      { id: 'img2', x: 0.10000000000000009, y: 0.6, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.5, y: 0.6, width: 0.4, height: 0.4 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-2'
  },
  {
    id: '6-2-r-right',
    name: '6-2-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.10000000000000009, y: 0.4, width: 0.8, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-2-r'
  },
  {
    id: '6-39-h-right',
    name: '6-39-h (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.06000000000000005, y: 0.06, width: 0.29333334, height: 0.44 },
      { id: 'img2', x: 0.06000000000000005, y: 0.5, width: 0.29333334, height: 0.44 },
      { id: 'img3', x: 0.35333334000000005, y: 0.06, width: 0.58666666, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-39-h'
  },
  {
    id: '20-193-r-right',
    name: '20-193-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.75, height: 0.75 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '20-193-r'
  },
  {
    id: '6-39-h-r-right',
    name: '6-39-h-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.16666665999999997, y: 0, width: 0.66666668, height: 0.66666667 },
      { id: 'img2', x: 0.16666665999999997, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-39-h-r'
  },
  {
    id: '5-55-right',
    name: '5-55 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.17, width: 0.66666666, height: 0.66 },
      { id: 'img2', x: 0.66666666, y: 0.17, width: 0.33333334, height: 0.33 },
      { id: 'img3', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.33 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-55'
  },
  {
    id: '6-26-right',
    name: '6-26 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.175, width: 0.33333334, height: 0.325 },
      { id: 'img2', x: 0.33333334000000003, y: 0.175, width: 0.66666666, height: 0.65 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.325 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-26'
  },
  {
    id: '8-61-right',
    name: '8-61 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.155, width: 0.30666666, height: 0.69 },
      { id: 'img2', x: 0.3466666599999999, y: 0.155, width: 0.30666668, height: 0.69 },
      { id: 'img3', x: 0.6533333400000001, y: 0.155, width: 0.30666666, height: 0.69 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-61'
  },
  {
    id: '25-247-r-right',
    name: '25-247-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.119, y: 0.119, width: 0.254, height: 0.381 },
      { id: 'img2', x: 0.373, y: 0.119, width: 0.508, height: 0.762 },
      { id: 'img3', x: 0.119, y: 0.5, width: 0.254, height: 0.381 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-247-r'
  },
  {
    id: '5-41-h-sm-right',
    name: '5-41-h-sm (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1256250000000001, y: 0.125625, width: 0.374375, height: 0.374375 },
      { id: 'img2', x: 0.1256250000000001, y: 0.5, width: 0.374375, height: 0.374375 },
      { id: 'img3', x: 0.5, y: 0.125625, width: 0.374375, height: 0.74875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-41-h-sm'
  },
  {
    id: '10-21-h2-56-reversed-right',
    name: '10-21-h2-56-reversed (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1256250000000001, y: 0.125625, width: 0.374375, height: 0.374375 },
      { id: 'img2', x: 0.5, y: 0.125625, width: 0.374375, height: 0.74875 },
      { id: 'img3', x: 0.1256250000000001, y: 0.5, width: 0.374375, height: 0.374375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2-56-reversed'
  },
  {
    id: '24-222-r-right',
    name: '24-222-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1745000000000001, y: 0.0815, width: 0.279, height: 0.4185 },
      { id: 'img2', x: 0.4535, y: 0.0815, width: 0.372, height: 0.837 },
      { id: 'img3', x: 0.1745000000000001, y: 0.5, width: 0.279, height: 0.4185 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-222-r'
  },
  {
    id: '4-53-right',
    name: '4-53 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07499999999999996, y: 0.18125, width: 0.28333334, height: 0.6375 },
      { id: 'img2', x: 0.35833333999999994, y: 0.18125, width: 0.28333332, height: 0.6375 },
      { id: 'img3', x: 0.64166666, y: 0.18125, width: 0.28333334, height: 0.6375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-53'
  },
  {
    id: '5-24-h2-right',
    name: '5-24-h2 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.05499999999999994, y: 0.20333333, width: 0.29666666, height: 0.29666667 },
      { id: 'img2', x: 0.35166666, y: 0.20333333, width: 0.59333334, height: 0.59333334 },
      { id: 'img3', x: 0.05499999999999994, y: 0.5, width: 0.29666666, height: 0.29666667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-24-h2'
  },
  {
    id: '4-16-right',
    name: '4-16 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20666666, y: 0.06, width: 0.58666668, height: 0.58666667 },
      { id: 'img2', x: 0.20666666, y: 0.64666667, width: 0.29333334, height: 0.29333333 },
      { id: 'img3', x: 0.5, y: 0.64666667, width: 0.29333334, height: 0.29333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-16'
  },
  {
    id: '4-00-right',
    name: '4-00 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.10414796, width: 0.39905872, height: 0.39585204 },
      { id: 'img2', x: 0.39905872, y: 0.10414796, width: 0.35290172, height: 0.79170408 },
      { id: 'img3', x: 0, y: 0.5, width: 0.39905872, height: 0.39585204 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-00'
  },
  {
    id: '4-18-right',
    name: '4-18 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20999999999999996, y: 0.065, width: 0.38666666, height: 0.87 },
      { id: 'img2', x: 0.5966666599999999, y: 0.065, width: 0.19333334, height: 0.435 },
      { id: 'img3', x: 0.5966666599999999, y: 0.5, width: 0.19333334, height: 0.435 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-18'
  },
  {
    id: '10-21-h2-5-r-right',
    name: '10-21-h2-5-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.2, width: 0.26666666, height: 0.6 },
      { id: 'img2', x: 0.3666666599999999, y: 0.2, width: 0.26666668, height: 0.6 },
      { id: 'img3', x: 0.6333333400000001, y: 0.2, width: 0.26666666, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h2-5-r'
  },
  {
    id: '7-60-right',
    name: '7-60 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.23333333999999994, y: 0.1, width: 0.53333332, height: 0.53333333 },
      { id: 'img2', x: 0.23333333999999994, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img3', x: 0.5, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-60'
  },
  {
    id: '6-10-right',
    name: '6-10 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.27, width: 0.30666666, height: 0.46 },
      { id: 'img2', x: 0.3466666599999999, y: 0.27, width: 0.30666668, height: 0.46 },
      { id: 'img3', x: 0.6533333400000001, y: 0.27, width: 0.30666666, height: 0.46 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-10'
  },
  {
    id: '4-8-right',
    name: '4-8 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.33051085999999996, y: 0, width: 0.33897828, height: 0.33333333 },
      { id: 'img2', x: 0.33051085999999996, y: 0.33333333, width: 0.33897828, height: 0.33333334 },
      { id: 'img3', x: 0.33051085999999996, y: 0.66666667, width: 0.33897828, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-8'
  },
  {
    id: '5-38-h-right',
    name: '5-38-h (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.26, y: 0.14, width: 0.48, height: 0.48 },
      { id: 'img2', x: 0.26, y: 0.62, width: 0.24, height: 0.24 },
      { id: 'img3', x: 0.5, y: 0.62, width: 0.24, height: 0.24 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-38-h'
  },
  {
    id: '6-11-v-right',
    name: '6-11-v (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img2', x: 0.33333334000000003, y: 0.33333333, width: 0.33333332, height: 0.33333334 },
      { id: 'img3', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-11-v'
  },
  {
    id: '6-11-right',
    name: '6-11 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.34986219, width: 0.33333334, height: 0.30027562 },
      { id: 'img2', x: 0.33333334000000003, y: 0.34986219, width: 0.33333332, height: 0.30027562 },
      { id: 'img3', x: 0.66666666, y: 0.34986219, width: 0.33333334, height: 0.30027562 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-11'
  },
  {
    id: '5-35-h-right',
    name: '5-35-h (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0.3125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.375, y: 0.3125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.625, y: 0.3125, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-35-h'
  }
];
