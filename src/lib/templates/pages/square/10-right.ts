/**
 * Square Right Page Templates - 10 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines the ten-picture layouts for a right page in the square format, again as constant
 * rectangles in page fractions with no code attached. The first two entries run to the page edges,
 * and the other four sit in centred blocks with margins of their own. Pictures are numbered row by
 * row, with a large tile counted in the row where it starts. A consumer that fills slots in array
 * order therefore places pictures in that sequence.
 */
export const squareRight10ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-7-right',
    name: '11-7 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img9', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.25, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-7'
  },
  {
    id: '11-36-right',
    name: '11-36 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-36'
  },
  {
    id: '11-50-right',
    name: '11-50 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828124999999999, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.06562500000000004, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img7', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.7171875000000001, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-50'
  },
  {
    id: '11-37-right',
    name: '11-37 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img2', x: 0.39250000000000007, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.6074999999999999, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img4', x: 0.07000000000000006, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img5', x: 0.3566666599999999, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img6', x: 0.6433333400000001, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img7', x: 0.07000000000000006, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img8', x: 0.2849999999999999, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img9', x: 0.5, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img10', x: 0.7150000000000001, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-37'
  },
  {
    id: '11-39-right',
    name: '11-39 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.1625000000000001, y: 0.05, width: 0.675, height: 0.45 },
      { id: 'img2', x: 0.1625000000000001, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img3', x: 0.38749999999999996, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img4', x: 0.6125, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img5', x: 0.1625000000000001, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img6', x: 0.38749999999999996, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img7', x: 0.6125, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img8', x: 0.1625000000000001, y: 0.8, width: 0.225, height: 0.15 },
      { id: 'img9', x: 0.38749999999999996, y: 0.8, width: 0.225, height: 0.15 },
      { id: 'img10', x: 0.6125, y: 0.8, width: 0.225, height: 0.15 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-39'
  },
  {
    id: '11-38-right',
    name: '11-38 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img2', x: 0.22399999999999998, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img3', x: 0.4079999999999999, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img4', x: 0.5920000000000001, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img5', x: 0.776, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img6', x: 0.040000000000000036, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img7', x: 0.22399999999999998, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img8', x: 0.4079999999999999, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img9', x: 0.5920000000000001, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img10', x: 0.776, y: 0.5, width: 0.184, height: 0.276 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-38'
  }
];
