/**
 * Square Left Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists fifteen three-tile layouts for left pages: one dominant tile beside or across from a pair,
 * or three tiles in a plain row or column. Ids go by y first and then x, so they do not mark the
 * largest tile. In 5-47-r the tall tile is img2, because it starts level with img1 at y 0.07,
 * while img3 sits under img1 at 0.5. The paired tiles together match the side they share with the
 * large one, as 0.43 + 0.43 = 0.86 does there. In 4-41-r the pair is taller than the wide tile,
 * yet the heights still close: 0.08 + 0.39529412 + 0.44470588 = 0.92.
 */
export const squareLeft3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-45-r-left',
    name: '5-45-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.05, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-45-r'
  },
  {
    id: '5-44-r-left',
    name: '5-44-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.47058824, height: 0.75 },
      { id: 'img2', x: 0.47058824, y: 0.125, width: 0.52941176, height: 0.375 },
      { id: 'img3', x: 0.47058824, y: 0.5, width: 0.52941176, height: 0.375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-44-r'
  },
  {
    id: '5-47-r-left',
    name: '5-47-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.57333334, height: 0.86 },
      { id: 'img3', x: 0.07, y: 0.5, width: 0.28666666, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-47-r'
  },
  {
    id: '6-28-v2-left',
    name: '6-28-v2 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.11428572, y: 0.05, width: 0.77142856, height: 0.51428571 },
      { id: 'img2', x: 0.11428572, y: 0.56428571, width: 0.38571428, height: 0.38571429 },
      { id: 'img3', x: 0.5, y: 0.56428571, width: 0.38571428, height: 0.38571429 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-28-v2'
  },
  {
    id: '4-45-left',
    name: '4-45 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img2', x: 0.36666666, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img3', x: 0.1, y: 0.5, width: 0.26666666, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-45'
  },
  {
    id: '6-53-left',
    name: '6-53 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img2', x: 0.63333334, y: 0.1, width: 0.26666666, height: 0.4 },
      { id: 'img3', x: 0.63333334, y: 0.5, width: 0.26666666, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-53'
  },
  {
    id: '4-47-rv-r-left',
    name: '4-47-rv-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13142858, y: 0.07, width: 0.36857142, height: 0.36857143 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.36857142, height: 0.36857143 },
      { id: 'img3', x: 0.13142858, y: 0.43857143, width: 0.73714284, height: 0.49142857 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-47-rv-r'
  },
  {
    id: '6-51-left',
    name: '6-51 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13142858, y: 0.07, width: 0.73714284, height: 0.49142857 },
      { id: 'img2', x: 0.13142858, y: 0.56142857, width: 0.36857142, height: 0.36857143 },
      { id: 'img3', x: 0.5, y: 0.56142857, width: 0.36857142, height: 0.36857143 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-51'
  },
  {
    id: '5-50-r-left',
    name: '5-50-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0.125, width: 0.375, height: 0.25 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.375, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.375, width: 0.75, height: 0.5 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-50-r'
  },
  {
    id: '4-56-r-left',
    name: '4-56-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0.25, width: 0.33333332, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0.25, width: 0.33333334, height: 0.5 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-56-r'
  },
  {
    id: '4-41-r-left',
    name: '4-41-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20352942, y: 0.08, width: 0.59294116, height: 0.39529412 },
      { id: 'img2', x: 0.20352942, y: 0.47529412, width: 0.29647058, height: 0.44470588 },
      { id: 'img3', x: 0.5, y: 0.47529412, width: 0.29647058, height: 0.44470588 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-41-r'
  },
  {
    id: '7-52-left',
    name: '7-52 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.21333333, width: 0.57333334, height: 0.57333334 },
      { id: 'img2', x: 0.64333334, y: 0.21333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.64333334, y: 0.5, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-52'
  },
  {
    id: '5-51-r-left',
    name: '5-51-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.275, y: 0.05, width: 0.45, height: 0.3 },
      { id: 'img2', x: 0.275, y: 0.35, width: 0.45, height: 0.3 },
      { id: 'img3', x: 0.275, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-51-r'
  },
  {
    id: '7-53-left',
    name: '7-53 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.285, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.285, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img3', x: 0.285, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-53'
  },
  {
    id: '5-46-r-left',
    name: '5-46-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img2', x: 0.35666666, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img3', x: 0.64333334, y: 0.285, width: 0.28666666, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-46-r'
  }
];
