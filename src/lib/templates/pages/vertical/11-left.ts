/**
 * Vertical Left Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes three eleven-image layouts built on one pattern: three cells in a row, a middle band
 * with one large cell beside a block of four small ones, then three more cells. 21-8-left runs to
 * the page edges, while the other two are inset to the range 0.07 to 0.93. In 22-7-left the large
 * cell sits at the low-x side of the band; in the others it starts at x 0.5. Numbering goes by y
 * and then x, so the large cell is img6 in the first two layouts but img4 in 22-7-left.
 */
export const verticalLeft11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '21-8-left',
    name: '21-8 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img5', x: 0.25, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img7', x: 0, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0.25, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img9', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img10', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img11', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '21-8'
  },
  {
    id: '16-12-left',
    name: '16-12 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.64333334, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img5', x: 0.285, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.5, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img7', x: 0.07, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.285, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img9', x: 0.07, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img10', x: 0.35666666, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img11', x: 0.64333334, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '16-12'
  },
  {
    id: '22-7-left',
    name: '22-7 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.64333334, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img5', x: 0.5, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.715, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.715, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img9', x: 0.07, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img10', x: 0.35666666, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img11', x: 0.64333334, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '22-7'
  }
];
