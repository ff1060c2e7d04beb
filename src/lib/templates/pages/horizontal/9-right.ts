/**
 * Horizontal Right Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists the nine-picture layouts available for a right page in the horizontal format, as constant
 * data with rectangles given in page fractions. Three entries are three-by-three grids, one
 * reaching the page edges and two set inside margins of 0.1 and 0.125. The remaining two are built
 * around a picture measuring 0.5 by 0.75. Every entry carries exactly nine rectangles that do not
 * depend on any other entry.
 */
export const horizontalRight9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-right',
    name: '10-21 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33287456, height: 0.34187 },
      { id: 'img2', x: 0.33287456000000004, y: 0, width: 0.33325354, height: 0.34187 },
      { id: 'img3', x: 0.6661280999999999, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.33287456, height: 0.31625 },
      { id: 'img5', x: 0.33287456000000004, y: 0.34187, width: 0.33325354, height: 0.31625 },
      { id: 'img6', x: 0.6661280999999999, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img7', x: 0, y: 0.65812, width: 0.33287456, height: 0.34188 },
      { id: 'img8', x: 0.33287456000000004, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img9', x: 0.6661280999999999, y: 0.65812, width: 0.3338719, height: 0.34188 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21'
  },
  {
    id: '18-2-right',
    name: '18-2 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.75 },
      { id: 'img4', x: 0, y: 0.375, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.25, y: 0.375, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '18-2'
  },
  {
    id: '19-2-right',
    name: '19-2 (Right)',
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
    sourceSpreadId: '19-2'
  },
  {
    id: '10-24-h-right',
    name: '10-24-h (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img2', x: 0.3666666599999999, y: 0.1, width: 0.26666668, height: 0.26666667 },
      { id: 'img3', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img4', x: 0.10000000000000009, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img5', x: 0.3666666599999999, y: 0.36666667, width: 0.26666668, height: 0.26666666 },
      { id: 'img6', x: 0.6333333400000001, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img7', x: 0.10000000000000009, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img8', x: 0.3666666599999999, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img9', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-24-h'
  },
  {
    id: '10-24-right',
    name: '10-24 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.125, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.375, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0.125, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.375, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.625, y: 0.375, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.125, y: 0.625, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.625, y: 0.625, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.375, y: 0.625, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-24'
  }
];
