/**
 * Square Right Page Templates - 12 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines four regular twelve-tile grids for right pages: four columns by three rows and three
 * columns by four rows, each in a full-page form and in a form with a 0.07 margin. Tiles are
 * numbered along each row before the next row begins, so in the four-column grids img5 starts the
 * second row, while in the three-column grids img4 does. Thirds cannot be written exactly in
 * decimals, so the middle row or column takes up the difference. For example, 0.33333333 +
 * 0.33333334 = 0.66666667, and adding 0.33333333 gives 1. With the margin, 0.07 + 0.28666667 +
 * 0.28666666 + 0.28666667 = 0.93.
 */
export const squareRight12ImageTemplates: readonly PageTemplate[] = [
  {
    id: '24-4-right',
    name: '24-4 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img6', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img12', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '24-4'
  },
  {
    id: '25-4-right',
    name: '25-4 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.25 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.25 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.33333334, height: 0.25 },
      { id: 'img5', x: 0.33333334000000003, y: 0.25, width: 0.33333332, height: 0.25 },
      { id: 'img6', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.25 },
      { id: 'img7', x: 0, y: 0.5, width: 0.33333334, height: 0.25 },
      { id: 'img8', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.25 },
      { id: 'img9', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.25 },
      { id: 'img10', x: 0, y: 0.75, width: 0.33333334, height: 0.25 },
      { id: 'img11', x: 0.33333334000000003, y: 0.75, width: 0.33333332, height: 0.25 },
      { id: 'img12', x: 0.66666666, y: 0.75, width: 0.33333334, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '25-4'
  },
  {
    id: '16-7-right',
    name: '16-7 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.2849999999999999, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.7150000000000001, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.07000000000000006, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img6', x: 0.2849999999999999, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img7', x: 0.5, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img8', x: 0.7150000000000001, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img9', x: 0.07000000000000006, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img10', x: 0.2849999999999999, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img11', x: 0.5, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img12', x: 0.7150000000000001, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '16-7'
  },
  {
    id: '24-3-right',
    name: '24-3 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.215 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.28666668, height: 0.215 },
      { id: 'img3', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.215 },
      { id: 'img4', x: 0.07000000000000006, y: 0.285, width: 0.28666666, height: 0.215 },
      { id: 'img5', x: 0.3566666599999999, y: 0.285, width: 0.28666668, height: 0.215 },
      { id: 'img6', x: 0.6433333400000001, y: 0.285, width: 0.28666666, height: 0.215 },
      { id: 'img7', x: 0.07000000000000006, y: 0.5, width: 0.28666666, height: 0.215 },
      { id: 'img8', x: 0.3566666599999999, y: 0.5, width: 0.28666668, height: 0.215 },
      { id: 'img9', x: 0.6433333400000001, y: 0.5, width: 0.28666666, height: 0.215 },
      { id: 'img10', x: 0.07000000000000006, y: 0.715, width: 0.28666666, height: 0.215 },
      { id: 'img11', x: 0.3566666599999999, y: 0.715, width: 0.28666668, height: 0.215 },
      { id: 'img12', x: 0.6433333400000001, y: 0.715, width: 0.28666666, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '24-3'
  }
];
