/**
 * Square Left Page Templates - 10 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines the ten-picture layouts for a left page in the square format as constant data. The
 * entries mix large and small tiles in different ways: checkerboard blocks, strips around two big
 * squares, rows with differing column counts, one lead picture over a grid, and a plain grid of
 * five by two. All rectangles are page fractions and are listed row by row, by rising y and then
 * rising x. Within an entry they touch without gaps, so any spacing between pictures has to come
 * from whatever draws them.
 */
export const squareLeft10ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-8-left',
    name: '11-8 (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-8'
  },
  {
    id: '11-36-r-left',
    name: '11-36-r (Left)',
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
    sourceSpreadId: '11-36-r'
  },
  {
    id: '11-51-left',
    name: '11-51 (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.065625, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img7', x: 0.065625, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.2828125, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.7171875, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-51'
  },
  {
    id: '11-37-r-left',
    name: '11-37-r (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img2', x: 0.3925, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.6075, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img4', x: 0.07, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img5', x: 0.35666666, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img6', x: 0.64333334, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img7', x: 0.07, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img8', x: 0.285, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img9', x: 0.5, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img10', x: 0.715, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-37-r'
  },
  {
    id: '11-39-r-left',
    name: '11-39-r (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.1625, y: 0.05, width: 0.675, height: 0.45 },
      { id: 'img2', x: 0.1625, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img3', x: 0.3875, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img4', x: 0.6125, y: 0.5, width: 0.225, height: 0.15 },
      { id: 'img5', x: 0.1625, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img6', x: 0.3875, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img7', x: 0.6125, y: 0.65, width: 0.225, height: 0.15 },
      { id: 'img8', x: 0.1625, y: 0.8, width: 0.225, height: 0.15 },
      { id: 'img9', x: 0.3875, y: 0.8, width: 0.225, height: 0.15 },
      { id: 'img10', x: 0.6125, y: 0.8, width: 0.225, height: 0.15 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-39-r'
  },
  {
    id: '11-38-r-left',
    name: '11-38-r (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.04, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img2', x: 0.224, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img3', x: 0.408, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img4', x: 0.592, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img5', x: 0.776, y: 0.224, width: 0.184, height: 0.276 },
      { id: 'img6', x: 0.04, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img7', x: 0.224, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img8', x: 0.408, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img9', x: 0.592, y: 0.5, width: 0.184, height: 0.276 },
      { id: 'img10', x: 0.776, y: 0.5, width: 0.184, height: 0.276 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-38-r'
  }
];
