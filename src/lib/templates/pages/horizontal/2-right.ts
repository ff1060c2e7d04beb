/**
 * Horizontal Right Page Templates - 2 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds fixed page layouts that each place two pictures. A rectangle is given in fractions of the
 * page, with x and y at its top-left corner, so x + width and y + height stay within 1, give or
 * take rounding. The two rectangles meet at a shared edge without overlapping, and whatever they
 * leave uncovered is margin. This is plain data with no logic: a consumer reads an entry and
 * scales its rectangles to the real page size. The sourceSpreadId ties an entry to the spread it
 * belongs to, and the entry's id is that value with "-right" added.
 */
export const horizontalRight2ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-21-right',
    name: '4-21 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21'
  },
  {
    id: '4-21-ba-right',
    name: '4-21-ba (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.05555555999999995, y: 0, width: 0.44444444, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.44444444, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21-ba'
  },
  {
    id: '21-179-r-right',
    name: '21-179-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.06, width: 0.4, height: 0.88 },
      { id: 'img2', x: 0.3999999999999999, y: 0.06, width: 0.6, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '21-179-r'
  },
  {
    id: '4-39-right',
    name: '4-39 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.5, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-39'
  },
  {
    id: '5-17-right',
    name: '5-17 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.18125, width: 0.6, height: 0.6375 },
      { id: 'img2', x: 0.6000000000000001, y: 0.18125, width: 0.4, height: 0.6375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-17'
  },
  {
    id: '18-171-r-right',
    name: '18-171-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.05499751999999991, y: 0.055, width: 0.59333334, height: 0.89 },
      { id: 'img2', x: 0.64833086, y: 0.64832839, width: 0.29667162, height: 0.29667161 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '18-171-r'
  },
  {
    id: '6-01-H-sm-right',
    name: '6-01-H-sm (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.09812500000000002, y: 0.098125, width: 0.401875, height: 0.80375 },
      { id: 'img2', x: 0.5, y: 0.098125, width: 0.401875, height: 0.80375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H-sm'
  },
  {
    id: '3-02H-r-right',
    name: '3-02H-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.12666665999999993, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.37333334, height: 0.84 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-02H-r'
  },
  {
    id: '4-21-b-right',
    name: '4-21-b (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.14437499999999992, y: 0.09992187, width: 0.355625, height: 0.80015626 },
      { id: 'img2', x: 0.5, y: 0.09992187, width: 0.355625, height: 0.80015626 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21-b'
  },
  {
    id: '17-141-r-right',
    name: '17-141-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07399763999999998, y: 0.074, width: 0.568, height: 0.852 },
      { id: 'img2', x: 0.64199764, y: 0.074, width: 0.28400472, height: 0.28400473 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-141-r'
  },
  {
    id: '5-41-h-sm-r-right',
    name: '5-41-h-sm-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1256250000000001, y: 0.125625, width: 0.374375, height: 0.74875 },
      { id: 'img2', x: 0.5, y: 0.125625, width: 0.374375, height: 0.74875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-41-h-sm-r'
  },
  {
    id: '4-40-right',
    name: '4-40 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.2450000000000001, y: 0, width: 0.51, height: 0.5 },
      { id: 'img2', x: 0.2450000000000001, y: 0.5, width: 0.51, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-40'
  },
  {
    id: '3-2H-r-right',
    name: '3-2H-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.17111111999999995, y: 0.13, width: 0.32888888, height: 0.74 },
      { id: 'img2', x: 0.5, y: 0.13, width: 0.32888888, height: 0.74 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-2H-r'
  },
  {
    id: '22-206-r-right',
    name: '22-206-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1519999999999999, y: 0.152, width: 0.348, height: 0.696 },
      { id: 'img2', x: 0.5, y: 0.152, width: 0.348, height: 0.696 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-206-r'
  },
  {
    id: '3-41B-right',
    name: '3-41B (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.09916666000000007, y: 0.199375, width: 0.40083334, height: 0.60125 },
      { id: 'img2', x: 0.5, y: 0.199375, width: 0.40083334, height: 0.60125 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-41B'
  },
  {
    id: '4-0-right',
    name: '4-0 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.267, width: 0.5, height: 0.466 },
      { id: 'img2', x: 0.5, y: 0.267, width: 0.5, height: 0.466 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-0'
  },
  {
    id: '3-16-right',
    name: '3-16 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.2828124999999999, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.2828124999999999, y: 0.5, width: 0.434375, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-16'
  },
  {
    id: '4-37-right',
    name: '4-37 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.27, y: 0.05, width: 0.48, height: 0.45 },
      { id: 'img2', x: 0.27, y: 0.5, width: 0.48, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-37'
  },
  {
    id: '4-23-right',
    name: '4-23 (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.3, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.3, width: 0.4, height: 0.4 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-23'
  },
  {
    id: '3-0H-right',
    name: '3-0H (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.29499999999999993, y: 0.09, width: 0.41, height: 0.41 },
      { id: 'img2', x: 0.29499999999999993, y: 0.5, width: 0.41, height: 0.41 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-0H'
  },
  {
    id: '3-000-h-right',
    name: '3-000-h (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.16666665999999997, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.25, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-000-h'
  },
  {
    id: '10-21-h-sm-r-right',
    name: '10-21-h-sm-r (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.23333333999999994, y: 0.2, width: 0.26666666, height: 0.6 },
      { id: 'img2', x: 0.5, y: 0.2, width: 0.26666666, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h-sm-r'
  },
  {
    id: '5-35-h-reversed-right',
    name: '5-35-h-reversed (Right)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.125, y: 0.3125, width: 0.375, height: 0.375 },
      { id: 'img2', x: 0.5, y: 0.3125, width: 0.375, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-35-h-reversed'
  }
];
