/**
 * Square Left Page Templates - 8 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists eleven eight-image layouts for a left-hand square page, some reaching the page edges and
 * others inset by a margin. Rows need not be equal or line up across columns, so check each
 * column's sum separately. In '9-41-r-left' the first column runs 0.1022153 + 0.24479058 +
 * 0.18359294 + 0.36718588 = 0.8977847, and the others reach the same bottom through 0.47734164 +
 * 0.31822776, leaving 0.1022153 free above and below. In '9-36-r-left' the small tiles are
 * 0.25083334 and 0.24916666 high, which together fill the lower 0.5; rounding both to 0.25 would
 * also require moving the y of img7 and img8.
 */
export const squareLeft8ImageTemplates: readonly PageTemplate[] = [
  {
    id: '9-36-r-left',
    name: '9-36-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.33333334, height: 0.25083334 },
      { id: 'img5', x: 0.33333334, y: 0.5, width: 0.33333332, height: 0.25083334 },
      { id: 'img6', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75083334, width: 0.33333334, height: 0.24916666 },
      { id: 'img8', x: 0.33333334, y: 0.75083334, width: 0.33333332, height: 0.24916666 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-36-r'
  },
  {
    id: '9-38-r-left',
    name: '9-38-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.25, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-38-r'
  },
  {
    id: '15-6-left',
    name: '15-6 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img4', x: 0.33333334, y: 0.33333333, width: 0.33333332, height: 0.33333334 },
      { id: 'img5', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img7', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img8', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '15-6'
  },
  {
    id: '9-41-r-left',
    name: '9-41-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0.1022153, width: 0.36967506, height: 0.24479058 },
      { id: 'img2', x: 0.36967506, y: 0.1022153, width: 0.31516248, height: 0.47734164 },
      { id: 'img3', x: 0.68483754, y: 0.1022153, width: 0.31516246, height: 0.47734164 },
      { id: 'img4', x: 0, y: 0.34700588, width: 0.18483754, height: 0.18359294 },
      { id: 'img5', x: 0.18483754, y: 0.34700588, width: 0.18483752, height: 0.18359294 },
      { id: 'img6', x: 0, y: 0.53059882, width: 0.36967506, height: 0.36718588 },
      { id: 'img7', x: 0.36967506, y: 0.57955694, width: 0.31516248, height: 0.31822776 },
      { id: 'img8', x: 0.68483754, y: 0.57955694, width: 0.31516246, height: 0.31822776 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-41-r'
  },
  {
    id: '13-8-left',
    name: '13-8 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img4', x: 0.35666666, y: 0.35666667, width: 0.28666668, height: 0.28666666 },
      { id: 'img5', x: 0.64333334, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img6', x: 0.07, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img7', x: 0.35666666, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img8', x: 0.64333334, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '13-8'
  },
  {
    id: '9-39-r-left',
    name: '9-39-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img2', x: 0.285, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.5, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.715, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.07, y: 0.285, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.285, y: 0.285, width: 0.645, height: 0.645 },
      { id: 'img7', x: 0.07, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img8', x: 0.07, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-39-r'
  },
  {
    id: '10-43-r-left',
    name: '10-43-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.28666668, height: 0.43 },
      { id: 'img3', x: 0.64333334, y: 0.07, width: 0.28666666, height: 0.43 },
      { id: 'img4', x: 0.07, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.285, y: 0.5, width: 0.215, height: 0.215 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.43, height: 0.43 },
      { id: 'img7', x: 0.07, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img8', x: 0.285, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-43-r'
  },
  {
    id: '10-46-r-left',
    name: '10-46-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.315, height: 0.21 },
      { id: 'img2', x: 0.395, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.605, y: 0.08, width: 0.315, height: 0.21 },
      { id: 'img4', x: 0.08, y: 0.29, width: 0.42, height: 0.42 },
      { id: 'img5', x: 0.5, y: 0.29, width: 0.42, height: 0.42 },
      { id: 'img6', x: 0.08, y: 0.71, width: 0.315, height: 0.21 },
      { id: 'img7', x: 0.395, y: 0.71, width: 0.21, height: 0.21 },
      { id: 'img8', x: 0.605, y: 0.71, width: 0.315, height: 0.21 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-46-r'
  },
  {
    id: '10-45-r-left',
    name: '10-45-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img2', x: 0.3, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img3', x: 0.5, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img4', x: 0.7, y: 0.1, width: 0.2, height: 0.2 },
      { id: 'img5', x: 0.1, y: 0.3, width: 0.2, height: 0.2 },
      { id: 'img6', x: 0.3, y: 0.3, width: 0.6, height: 0.6 },
      { id: 'img7', x: 0.1, y: 0.5, width: 0.2, height: 0.2 },
      { id: 'img8', x: 0.1, y: 0.7, width: 0.2, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-45-r'
  },
  {
    id: '10-44-r-left',
    name: '10-44-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.04, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img2', x: 0.27, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img3', x: 0.5, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img4', x: 0.73, y: 0.155, width: 0.23, height: 0.345 },
      { id: 'img5', x: 0.04, y: 0.5, width: 0.23, height: 0.345 },
      { id: 'img6', x: 0.27, y: 0.5, width: 0.23, height: 0.345 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.23, height: 0.345 },
      { id: 'img8', x: 0.73, y: 0.5, width: 0.23, height: 0.345 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-44-r'
  },
  {
    id: '9-40-r-left',
    name: '9-40-r (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.285, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.5, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.715, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.07, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.285, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.715, y: 0.5, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '9-40-r'
  }
];
