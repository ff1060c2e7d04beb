/**
 * Square Right Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists fifteen three-tile layouts for right pages, again mixing a dominant tile plus a pair with
 * plain rows and columns. A source spread id is not unique across the page sets: 6-53 also
 * supplies a left page, with the large tile on the opposite side, so the id suffix is what tells
 * the two apart. The halves of a spread may also hold different numbers of images, as 5-46 has two
 * on the left and three here. In 7-56 the widths run 0.065625 + 0.57916666 + 0.28958334 =
 * 0.934375, leaving an equal margin, and the stacked heights 0.434375 * 2 match the tall tile's
 * 0.86875.
 */
export const squareRight3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-45-right',
    name: '5-45 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.050000000000000044, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-45'
  },
  {
    id: '5-44-right',
    name: '5-44 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.52941176, height: 0.375 },
      { id: 'img2', x: 0.5294117599999999, y: 0.125, width: 0.47058824, height: 0.75 },
      { id: 'img3', x: 0, y: 0.5, width: 0.52941176, height: 0.375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-44'
  },
  {
    id: '7-56-right',
    name: '7-56 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.57916666, height: 0.86875 },
      { id: 'img2', x: 0.6447916600000001, y: 0.065625, width: 0.28958334, height: 0.434375 },
      { id: 'img3', x: 0.6447916600000001, y: 0.5, width: 0.28958334, height: 0.434375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-56'
  },
  {
    id: '5-56-right',
    name: '5-56 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.12285714000000003, y: 0.06, width: 0.75428572, height: 0.50285714 },
      { id: 'img2', x: 0.12285714000000003, y: 0.56285714, width: 0.37714286, height: 0.37714286 },
      { id: 'img3', x: 0.5, y: 0.56285714, width: 0.37714286, height: 0.37714286 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-56'
  },
  {
    id: '6-10-s-right',
    name: '6-10-s (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.10000000000000009, y: 0.36666667, width: 0.8, height: 0.53333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-10-s'
  },
  {
    id: '6-53-right',
    name: '6-53 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img2', x: 0.3666666599999999, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img3', x: 0.10000000000000009, y: 0.5, width: 0.26666666, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-53'
  },
  {
    id: '4-44-right',
    name: '4-44 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img2', x: 0.6333333400000001, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img3', x: 0.6333333400000001, y: 0.5, width: 0.26666666, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-44'
  },
  {
    id: '4-47-rv-right',
    name: '4-47-rv (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1314285799999999, y: 0.07, width: 0.36857142, height: 0.36857143 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.36857142, height: 0.36857143 },
      { id: 'img3', x: 0.1314285799999999, y: 0.43857143, width: 0.73714284, height: 0.49142857 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-47-rv'
  },
  {
    id: '5-50-right',
    name: '5-50 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0.125, width: 0.375, height: 0.25 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.375, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.375, width: 0.75, height: 0.5 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-50'
  },
  {
    id: '4-56-right',
    name: '4-56 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334000000003, y: 0.25, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.5 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-56'
  },
  {
    id: '4-41-right',
    name: '4-41 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20352941999999996, y: 0.08, width: 0.59294116, height: 0.39529412 },
      { id: 'img2', x: 0.20352941999999996, y: 0.47529412, width: 0.29647058, height: 0.44470588 },
      { id: 'img3', x: 0.5, y: 0.47529412, width: 0.29647058, height: 0.44470588 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-41'
  },
  {
    id: '7-52-r-right',
    name: '7-52-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.21333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.21333333, width: 0.57333334, height: 0.57333334 },
      { id: 'img3', x: 0.07000000000000006, y: 0.5, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-52-r'
  },
  {
    id: '5-51-right',
    name: '5-51 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.2749999999999999, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img2', x: 0.2749999999999999, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.2749999999999999, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-51'
  },
  {
    id: '7-53-r-right',
    name: '7-53-r (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.2849999999999999, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.2849999999999999, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img3', x: 0.2849999999999999, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-53-r'
  },
  {
    id: '5-46-right',
    name: '5-46 (Right)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.3566666599999999, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img3', x: 0.6433333400000001, y: 0.285, width: 0.28666666, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-46'
  }
];
