/**
 * Square Left Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds two constant page layouts that place eleven tiles in rows of six, two and three, with
 * positions and sizes given as fractions of the page from 0 to 1. The first fills the page, with
 * row heights 0.25 + 0.5 + 0.25 = 1. The second is the same grid scaled by 0.86 inside a 0.07
 * margin, so 0.25 becomes 0.215 and the last row ends at 0.715 + 0.215 = 0.93. Widths differ in
 * the last digit so that neighbours meet: 0.16666666 + 0.16666668 = 0.33333334, the x of img3.
 * Changing one tile therefore means adjusting the tiles beside it.
 */
export const squareLeft11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '21-5-left',
    name: '21-5 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img2', x: 0.16666666, y: 0, width: 0.16666668, height: 0.25 },
      { id: 'img3', x: 0.33333334, y: 0, width: 0.16666666, height: 0.25 },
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
    sourceSpreadId: '21-5'
  },
  {
    id: '16-8-left',
    name: '16-8 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img2', x: 0.21333334, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img3', x: 0.35666666, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img4', x: 0.5, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img5', x: 0.64333334, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img6', x: 0.78666666, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img7', x: 0.07, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img8', x: 0.5, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img9', x: 0.07, y: 0.715, width: 0.3225, height: 0.215 },
      { id: 'img10', x: 0.3925, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img11', x: 0.6075, y: 0.715, width: 0.3225, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '16-8'
  }
];
