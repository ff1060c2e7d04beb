/**
 * Horizontal Left Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies the nine-picture layouts for the left page in the horizontal format as a constant list.
 * Four entries are three-by-three grids, and the other two combine a strip of four small pictures
 * with one large picture and four medium ones. Positions and sizes are fractions of the page, so
 * the same numbers serve any output size. The first three entries reach the page edges, while the
 * last three keep margins of 0.065625, 0.1 and 0.125.
 */
export const horizontalLeft9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-r-left',
    name: '10-21-r (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img2', x: 0.3338719, y: 0, width: 0.33325354, height: 0.34187 },
      { id: 'img3', x: 0.66712544, y: 0, width: 0.33287456, height: 0.34187 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img5', x: 0.3338719, y: 0.34187, width: 0.33325354, height: 0.31625 },
      { id: 'img6', x: 0.66712544, y: 0.34187, width: 0.33287456, height: 0.31625 },
      { id: 'img7', x: 0, y: 0.65812, width: 0.3338719, height: 0.34188 },
      { id: 'img8', x: 0.3338719, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img9', x: 0.66712544, y: 0.65812, width: 0.33287456, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-r'
  },
  {
    id: '10-021-h-reversed-left',
    name: '10-021-h-reversed (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.66712544, y: 0, width: 0.33287456, height: 0.34187 },
      { id: 'img2', x: 0.3338719, y: 0, width: 0.33325354, height: 0.34187 },
      { id: 'img3', x: 0, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img4', x: 0.66712544, y: 0.34187, width: 0.33287456, height: 0.31625 },
      { id: 'img5', x: 0.3338719, y: 0.34187, width: 0.33325354, height: 0.31625 },
      { id: 'img6', x: 0, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img7', x: 0.66712544, y: 0.65812, width: 0.33287456, height: 0.34188 },
      { id: 'img8', x: 0.3338719, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img9', x: 0, y: 0.65812, width: 0.3338719, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-021-h-reversed'
  },
  {
    id: '17-2-left',
    name: '17-2 (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.5, height: 0.75 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img8', x: 0.5, y: 0.625, width: 0.25, height: 0.375 },
      { id: 'img9', x: 0.75, y: 0.625, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-2'
  },
  {
    id: '14-4-left',
    name: '14-4 (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.065625, y: 0.2828125, width: 0.434375, height: 0.6515625 },
      { id: 'img6', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.32578125 },
      { id: 'img7', x: 0.7171875, y: 0.2828125, width: 0.2171875, height: 0.32578125 },
      { id: 'img8', x: 0.5, y: 0.60859375, width: 0.2171875, height: 0.32578125 },
      { id: 'img9', x: 0.7171875, y: 0.60859375, width: 0.2171875, height: 0.32578125 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '14-4'
  },
  {
    id: '10-24-h-reversed-left',
    name: '10-24-h-reversed (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img2', x: 0.36666666, y: 0.1, width: 0.26666668, height: 0.26666667 },
      { id: 'img3', x: 0.63333334, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img4', x: 0.1, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img5', x: 0.36666666, y: 0.36666667, width: 0.26666668, height: 0.26666666 },
      { id: 'img6', x: 0.63333334, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img7', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img8', x: 0.36666666, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img9', x: 0.63333334, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-24-h-reversed'
  },
  {
    id: '10-23-left',
    name: '10-23 (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.125, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.375, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.375, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.625, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.125, y: 0.625, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.375, y: 0.625, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.625, y: 0.625, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-23'
  }
];
