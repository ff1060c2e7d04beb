/**
 * Square Right Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies the right-page layouts for eleven tiles, using the same six, two and three rows as the
 * left-page set but with other source spreads. One layout reaches the page edges and the other
 * keeps a 0.07 margin, where a tile 0.375 wide shrinks to 0.375 * 0.86 = 0.3225. Several x values
 * carry floating-point residue, such as 0.16666665999999997 where the left set has 0.16666666.
 * Shared edges can thus differ by a tiny amount: 0.3925 + 0.215 gives 0.6075, while img11 starts
 * at 0.6074999999999999. Code that compares edges or matches left to right layouts needs a small
 * tolerance, not strict equality.
 */
export const squareRight11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '23-4-right',
    name: '23-4 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img2', x: 0.16666665999999997, y: 0, width: 0.16666668, height: 0.25 },
      { id: 'img3', x: 0.33333334000000003, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img5', x: 0.66666666, y: 0, width: 0.16666668, height: 0.25 },
      { id: 'img6', x: 0.83333334, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img7', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img9', x: 0, y: 0.75, width: 0.375, height: 0.25 },
      { id: 'img10', x: 0.375, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img11', x: 0.625, y: 0.75, width: 0.375, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '23-4'
  },
  {
    id: '22-4-right',
    name: '22-4 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img2', x: 0.21333333999999993, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img3', x: 0.3566666599999999, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img4', x: 0.5, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img5', x: 0.6433333400000001, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img6', x: 0.7866666600000001, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img7', x: 0.07000000000000006, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img8', x: 0.5, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img9', x: 0.07000000000000006, y: 0.715, width: 0.3225, height: 0.215 },
      { id: 'img10', x: 0.39250000000000007, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img11', x: 0.6074999999999999, y: 0.715, width: 0.3225, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '22-4'
  }
];
