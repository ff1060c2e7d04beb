/**
 * Square Right Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies the arrangements on offer for a right-hand page that holds four pictures, as constant
 * data with no logic of its own. An entry describes its page through four rectangles, with x, y,
 * width and height given as fractions of the page, so 0.5 across a 200 mm page means 100 mm.
 * Within an entry the rectangles meet edge to edge and together fill one larger rectangle, which
 * either reaches the page edges or leaves a blank border. The id and name are both built from
 * sourceSpreadId, which ties a page back to the spread it came from.
 */
export const squareRight4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-42-right',
    name: '5-42 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.64444, height: 1 },
      { id: 'img2', x: 0.6444399999999999, y: 0, width: 0.35556, height: 0.33333 },
      { id: 'img3', x: 0.6444399999999999, y: 0.33333, width: 0.35556, height: 0.333335 },
      { id: 'img4', x: 0.6444399999999999, y: 0.666665, width: 0.35556, height: 0.333335 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-42'
  },
  {
    id: '9-60-right',
    name: '9-60 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.08600000000000008, y: 0.086, width: 0.414, height: 0.414 },
      { id: 'img2', x: 0.5, y: 0.086, width: 0.414, height: 0.414 },
      { id: 'img3', x: 0.08600000000000008, y: 0.5, width: 0.414, height: 0.414 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.414, height: 0.414 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-60'
  },
  {
    id: '6-47-right',
    name: '6-47 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.5, height: 0.375 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.5, height: 0.375 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-47'
  },
  {
    id: '5-41-right',
    name: '5-41 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.135, width: 0.75666, height: 0.73 },
      { id: 'img2', x: 0.7566600000000001, y: 0.135, width: 0.24334, height: 0.24333 },
      { id: 'img3', x: 0.7566600000000001, y: 0.37833, width: 0.24334, height: 0.24333 },
      { id: 'img4', x: 0.7566600000000001, y: 0.62166, width: 0.24334, height: 0.24334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-41'
  },
  {
    id: '6-56-right',
    name: '6-56 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.35666667, width: 0.86, height: 0.57333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-56'
  },
  {
    id: '7-53-right',
    name: '7-53 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.57333333 },
      { id: 'img2', x: 0.07000000000000006, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img4', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-53'
  },
  {
    id: '6-45-right',
    name: '6-45 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.1, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.050000000000000044, y: 0.7, width: 0.3, height: 0.2 },
      { id: 'img3', x: 0.3500000000000001, y: 0.7, width: 0.3, height: 0.2 },
      { id: 'img4', x: 0.6499999999999999, y: 0.7, width: 0.3, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-45'
  },
  {
    id: '5-58-right',
    name: '5-58 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.16777777, width: 0.5, height: 0.33222223 },
      { id: 'img2', x: 0.5, y: 0.16777777, width: 0.5, height: 0.33222223 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.3325 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.3325 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-58'
  },
  {
    id: '7-50-right',
    name: '7-50 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.10000000000000009, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.4, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-50'
  },
  {
    id: '7-51-right',
    name: '7-51 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img2', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img3', x: 0.6333333400000001, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img4', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-51'
  },
  {
    id: '8-52-r-right',
    name: '8-52-r (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.8, height: 0.53333333 },
      { id: 'img2', x: 0.10000000000000009, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img3', x: 0.3666666599999999, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img4', x: 0.6333333400000001, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-52-r'
  },
  {
    id: '10-54-r-right',
    name: '10-54-r (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.040000000000000036, y: 0.19333333, width: 0.46, height: 0.30666667 },
      { id: 'img2', x: 0.5, y: 0.19333333, width: 0.46, height: 0.30666667 },
      { id: 'img3', x: 0.040000000000000036, y: 0.5, width: 0.46, height: 0.30666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.46, height: 0.30666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-54-r'
  },
  {
    id: '7-52-right',
    name: '7-52 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.5, width: 0.43, height: 0.28666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.43, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-52'
  },
  {
    id: '8-53-right',
    name: '8-53 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.26545455, width: 0.23454546, height: 0.23454545 },
      { id: 'img2', x: 0.30454545999999993, y: 0.26545455, width: 0.31272726, height: 0.4690909 },
      { id: 'img3', x: 0.6172727200000001, y: 0.26545455, width: 0.31272728, height: 0.4690909 },
      { id: 'img4', x: 0.07000000000000006, y: 0.5, width: 0.23454546, height: 0.23454545 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-53'
  }
];
