/**
 * Square Right Page Templates - 6 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines the arrangements for a right-hand page with six pictures, using the same page-fraction
 * rectangles as the lists for smaller counts. The entries are mostly regular grids, or one large
 * picture wrapped by small ones, and differ chiefly in the blank border around the block. In each
 * entry the pictures cover the block completely and are numbered by y and then by x. The import is
 * type-only and is erased on compilation, so at run time the module consists of this one array and
 * loads nothing else.
 */
export const squareRight6ImageTemplates: readonly PageTemplate[] = [
  {
    id: '10-21-h3-right',
    name: '10-21-h3 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.6661281, height: 0.65812 },
      { id: 'img2', x: 0.6661280999999999, y: 0, width: 0.3338719, height: 0.34187 },
      { id: 'img3', x: 0.6661280999999999, y: 0.34187, width: 0.3338719, height: 0.31625 },
      { id: 'img4', x: 0, y: 0.65812, width: 0.33287456, height: 0.34188 },
      { id: 'img5', x: 0.33287456000000004, y: 0.65812, width: 0.33325354, height: 0.34188 },
      { id: 'img6', x: 0.6661280999999999, y: 0.65812, width: 0.3338719, height: 0.34188 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-21-h3'
  },
  {
    id: '10-51-right',
    name: '10-51 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img5', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img6', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-51'
  },
  {
    id: '10-55-right',
    name: '10-55 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.5, height: 0.75 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.5, height: 0.75 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-55'
  },
  {
    id: '9-49-right',
    name: '9-49 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.66666666, height: 0.66666667 },
      { id: 'img5', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img6', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-49'
  },
  {
    id: '9-50-right',
    name: '9-50 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.57333334, height: 0.57333333 },
      { id: 'img2', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img4', x: 0.07000000000000006, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img5', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img6', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-50'
  },
  {
    id: '8-43-right',
    name: '8-43 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img4', x: 0.5, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img5', x: 0.07000000000000006, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img6', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-43'
  },
  {
    id: '8-47-right',
    name: '8-47 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img2', x: 0.2849999999999999, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.5, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.7150000000000001, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.07000000000000006, y: 0.285, width: 0.43, height: 0.645 },
      { id: 'img6', x: 0.5, y: 0.285, width: 0.43, height: 0.645 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-47'
  },
  {
    id: '7-42-right',
    name: '7-42 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.3600000000000001, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.6399999999999999, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img4', x: 0.08000000000000007, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img5', x: 0.3600000000000001, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img6', x: 0.6399999999999999, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-42'
  },
  {
    id: '7-43-right',
    name: '7-43 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.10000000000000009, y: 0.36666667, width: 0.4, height: 0.26666666 },
      { id: 'img4', x: 0.5, y: 0.36666667, width: 0.4, height: 0.26666666 },
      { id: 'img5', x: 0.10000000000000009, y: 0.63333333, width: 0.4, height: 0.26666667 },
      { id: 'img6', x: 0.5, y: 0.63333333, width: 0.4, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-43'
  },
  {
    id: '7-44-right',
    name: '7-44 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.53333334, height: 0.53333333 },
      { id: 'img2', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img3', x: 0.6333333400000001, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img4', x: 0.10000000000000009, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img5', x: 0.3666666599999999, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img6', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-44'
  },
  {
    id: '9-51-right',
    name: '9-51 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img2', x: 0.3666666599999999, y: 0.1, width: 0.26666668, height: 0.4 },
      { id: 'img3', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img4', x: 0.10000000000000009, y: 0.5, width: 0.26666666, height: 0.4 },
      { id: 'img5', x: 0.3666666599999999, y: 0.5, width: 0.26666668, height: 0.4 },
      { id: 'img6', x: 0.6333333400000001, y: 0.5, width: 0.26666666, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-51'
  },
  {
    id: '10-54-right',
    name: '10-54 (Right)',
    imageCount: 6,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.19333333, width: 0.30666666, height: 0.30666667 },
      { id: 'img2', x: 0.3466666599999999, y: 0.19333333, width: 0.30666668, height: 0.30666667 },
      { id: 'img3', x: 0.6533333400000001, y: 0.19333333, width: 0.30666666, height: 0.30666667 },
      { id: 'img4', x: 0.040000000000000036, y: 0.5, width: 0.30666666, height: 0.30666667 },
      { id: 'img5', x: 0.3466666599999999, y: 0.5, width: 0.30666668, height: 0.30666667 },
      { id: 'img6', x: 0.6533333400000001, y: 0.5, width: 0.30666666, height: 0.30666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-54'
  }
];
