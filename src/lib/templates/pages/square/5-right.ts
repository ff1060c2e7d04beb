/**
 * Square Right Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists the arrangements for a right-hand page with five pictures, the counterpart of the
 * left-hand list of the same size. Positions are fractions of this page alone, not of the whole
 * spread, so x restarts at 0 on the page's own left edge. Rectangles within an entry join up into
 * one centred block without gaps. The data carries no behaviour: code that uses an entry has to
 * scale the fractions to its own page size and pair each photo with a rectangle.
 */
export const squareRight5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-55-right',
    name: '6-55 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.66666666, height: 0.66666667 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0.33333334000000003, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img5', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-55'
  },
  {
    id: '9-54-right',
    name: '9-54 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.06562500000000004, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img4', x: 0.3552083399999999, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img5', x: 0.6447916600000001, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-54'
  },
  {
    id: '12-8-right',
    name: '12-8 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.57333334, height: 0.57333333 },
      { id: 'img3', x: 0.07000000000000006, y: 0.5, width: 0.28666666, height: 0.43 },
      { id: 'img4', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img5', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '12-8'
  },
  {
    id: '6-41-right',
    name: '6-41 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.08000000000000007, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.3600000000000001, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img4', x: 0.3600000000000001, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.6399999999999999, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-41'
  },
  {
    id: '6-42-right',
    name: '6-42 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.42, height: 0.42 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img3', x: 0.5, y: 0.36, width: 0.42, height: 0.28 },
      { id: 'img4', x: 0.08000000000000007, y: 0.5, width: 0.42, height: 0.42 },
      { id: 'img5', x: 0.5, y: 0.64, width: 0.42, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-42'
  },
  {
    id: '7-49-right',
    name: '7-49 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.10307692, width: 0.59538462, height: 0.39692308 },
      { id: 'img2', x: 0.66538462, y: 0.10307692, width: 0.26461538, height: 0.26461539 },
      { id: 'img3', x: 0.66538462, y: 0.36769231, width: 0.26461538, height: 0.26461538 },
      { id: 'img4', x: 0.07000000000000006, y: 0.5, width: 0.59538462, height: 0.39692308 },
      { id: 'img5', x: 0.66538462, y: 0.63230769, width: 0.26461538, height: 0.26461539 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-49'
  },
  {
    id: '7-48-right',
    name: '7-48 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.115, width: 0.84, height: 0.56 },
      { id: 'img2', x: 0.08000000000000007, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.29000000000000004, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.5, y: 0.675, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.71, y: 0.675, width: 0.21, height: 0.21 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-48'
  },
  {
    id: '6-43-right',
    name: '6-43 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.10000000000000009, y: 0.36666667, width: 0.53333334, height: 0.53333333 },
      { id: 'img4', x: 0.6333333400000001, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img5', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-43'
  },
  {
    id: '7-47-right',
    name: '7-47 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img2', x: 0.3666666599999999, y: 0.1, width: 0.53333334, height: 0.53333333 },
      { id: 'img3', x: 0.10000000000000009, y: 0.5, width: 0.26666666, height: 0.4 },
      { id: 'img4', x: 0.3666666599999999, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img5', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-47'
  },
  {
    id: '7-55-right',
    name: '7-55 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.33333334, height: 0.25 },
      { id: 'img2', x: 0.33333334000000003, y: 0.25, width: 0.33333332, height: 0.25 },
      { id: 'img3', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.33333334, height: 0.25 },
      { id: 'img5', x: 0.33333334000000003, y: 0.5, width: 0.33333332, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-55'
  },
  {
    id: '7-46-right',
    name: '7-46 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.5, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.3566666599999999, y: 0.5, width: 0.28666668, height: 0.28666667 },
      { id: 'img5', x: 0.6433333400000001, y: 0.5, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-46'
  },
  {
    id: '6-49-right',
    name: '6-49 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.21999999999999997, y: 0.08, width: 0.56, height: 0.37333333 },
      { id: 'img2', x: 0.21999999999999997, y: 0.45333333, width: 0.28, height: 0.18666667 },
      { id: 'img3', x: 0.5, y: 0.45333333, width: 0.28, height: 0.18666667 },
      { id: 'img4', x: 0.21999999999999997, y: 0.64, width: 0.28, height: 0.28 },
      { id: 'img5', x: 0.5, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-49'
  }
];
