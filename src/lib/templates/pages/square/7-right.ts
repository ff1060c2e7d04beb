/**
 * Square Right Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds ten seven-image layouts for a right-hand square page, in 0 to 1 page fractions with tiles
 * that touch. Some x values carry floating-point residue: 0.10000000000000009 is what 1.1 - 1
 * yields, as when a position on a two-page-wide spread is shifted back by one page. Compare edges
 * with a tolerance, because an exact test against 0.1 fails. Several entries mirror a left-page
 * layout whose source id ends in '-r', but numbering still runs by y, then x, so ids do not follow
 * the mirrored tile: the large lower square is img3 in '8-39-right' and img5 in '8-39-r-left'.
 */
export const squareRight7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '8-39-right',
    name: '8-39 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-39'
  },
  {
    id: '15-6-right',
    name: '15-6 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.375, height: 0.25 },
      { id: 'img2', x: 0.375, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0, width: 0.375, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.75, height: 0.75 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '15-6'
  },
  {
    id: '14-5-right',
    name: '14-5 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img2', x: 0.39250000000000007, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.6074999999999999, y: 0.07, width: 0.3225, height: 0.215 },
      { id: 'img4', x: 0.07000000000000006, y: 0.285, width: 0.645, height: 0.645 },
      { id: 'img5', x: 0.7150000000000001, y: 0.285, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.7150000000000001, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img7', x: 0.7150000000000001, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '14-5'
  },
  {
    id: '10-47-right',
    name: '10-47 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.10000000000000009, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.7, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img6', x: 0.5, y: 0.7, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.7, y: 0.7, width: 0.2, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-47'
  },
  {
    id: '10-49-right',
    name: '10-49 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.3, height: 0.2 },
      { id: 'img2', x: 0.3999999999999999, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img3', x: 0.6000000000000001, y: 0.1, width: 0.3, height: 0.2 },
      { id: 'img4', x: 0.10000000000000009, y: 0.3, width: 0.6, height: 0.6 },
      { id: 'img5', x: 0.7, y: 0.3, width: 0.2, height: 0.2 },
      { id: 'img6', x: 0.7, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img7', x: 0.7, y: 0.7, width: 0.2, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-49'
  },
  {
    id: '9-45-right',
    name: '9-45 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img2', x: 0.3666666599999999, y: 0.1, width: 0.26666668, height: 0.4 },
      { id: 'img3', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img4', x: 0.6333333400000001, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img5', x: 0.10000000000000009, y: 0.5, width: 0.26666666, height: 0.4 },
      { id: 'img6', x: 0.3666666599999999, y: 0.5, width: 0.26666668, height: 0.4 },
      { id: 'img7', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-45'
  },
  {
    id: '10-48-right',
    name: '10-48 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img2', x: 0.27, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img3', x: 0.5, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img4', x: 0.73, y: 0.155, width: 0.23, height: 0.23 },
      { id: 'img5', x: 0.040000000000000036, y: 0.385, width: 0.30666666, height: 0.46 },
      { id: 'img6', x: 0.3466666599999999, y: 0.385, width: 0.30666668, height: 0.46 },
      { id: 'img7', x: 0.6533333400000001, y: 0.385, width: 0.30666666, height: 0.46 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-48'
  },
  {
    id: '8-44-right',
    name: '8-44 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.15599999999999992, y: 0.07, width: 0.688, height: 0.45866667 },
      { id: 'img2', x: 0.15599999999999992, y: 0.52866667, width: 0.344, height: 0.22933333 },
      { id: 'img3', x: 0.5, y: 0.52866667, width: 0.344, height: 0.22933333 },
      { id: 'img4', x: 0.15599999999999992, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img5', x: 0.32800000000000007, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img6', x: 0.5, y: 0.758, width: 0.172, height: 0.172 },
      { id: 'img7', x: 0.6719999999999999, y: 0.758, width: 0.172, height: 0.172 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-44'
  },
  {
    id: '8-41-right',
    name: '8-41 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.1775, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.3566666599999999, y: 0.1775, width: 0.28666668, height: 0.43 },
      { id: 'img3', x: 0.6433333400000001, y: 0.1775, width: 0.28666666, height: 0.43 },
      { id: 'img4', x: 0.07000000000000006, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.2849999999999999, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.5, y: 0.6075, width: 0.215, height: 0.215 },
      { id: 'img7', x: 0.7150000000000001, y: 0.6075, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-41'
  },
  {
    id: '8-45-right',
    name: '8-45 (Right)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img2', x: 0.2849999999999999, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.5, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.7150000000000001, y: 0.1775, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.07000000000000006, y: 0.3925, width: 0.28666666, height: 0.43 },
      { id: 'img6', x: 0.3566666599999999, y: 0.3925, width: 0.28666668, height: 0.43 },
      { id: 'img7', x: 0.6433333400000001, y: 0.3925, width: 0.28666666, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-45'
  }
];
