/**
 * Square Left Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists fourteen four-tile layouts for left pages. Six are two-by-two grids meeting at 0.5 on both
 * axes, differing only in their margins; seven set one large tile against a strip of three; and
 * 8-53-r places two tall tiles next to a stacked pair. The strip has to close on the large tile's
 * far edge, so its last digits vary: in 5-41-r, 0.135 + 0.24333 + 0.24333 + 0.24334 = 0.865, which
 * equals 0.135 + 0.73. When the strip is on the left, the large tile is img2, between img1 and
 * img3, so anything filling tiles by id reaches it second.
 */
export const squareLeft4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-42-r-left',
    name: '5-42-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.35556, height: 0.33333 },
      { id: 'img2', x: 0.35556, y: 0, width: 0.64444, height: 1 },
      { id: 'img3', x: 0, y: 0.33333, width: 0.35556, height: 0.333335 },
      { id: 'img4', x: 0, y: 0.666665, width: 0.35556, height: 0.333335 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-42-r'
  },
  {
    id: '6-44-r-left',
    name: '6-44-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.45, height: 0.45 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.45, height: 0.45 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-44-r'
  },
  {
    id: '6-47-r-left',
    name: '6-47-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.5, height: 0.375 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.5, height: 0.375 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.375 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-47-r'
  },
  {
    id: '5-41-r-left',
    name: '5-41-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.135, width: 0.24334, height: 0.24333 },
      { id: 'img2', x: 0.24334, y: 0.135, width: 0.75666, height: 0.73 },
      { id: 'img3', x: 0, y: 0.37833, width: 0.24334, height: 0.24333 },
      { id: 'img4', x: 0, y: 0.62166, width: 0.24334, height: 0.24334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-41-r'
  },
  {
    id: '6-56-r-left',
    name: '6-56-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.64333334, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07, y: 0.35666667, width: 0.86, height: 0.57333333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-56-r'
  },
  {
    id: '7-53-r-left',
    name: '7-53-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.86, height: 0.57333333 },
      { id: 'img2', x: 0.07, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.35666666, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img4', x: 0.64333334, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-53-r'
  },
  {
    id: '6-45-r-left',
    name: '6-45-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.05, y: 0.7, width: 0.3, height: 0.2 },
      { id: 'img3', x: 0.35, y: 0.7, width: 0.3, height: 0.2 },
      { id: 'img4', x: 0.65, y: 0.7, width: 0.3, height: 0.2 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-45-r'
  },
  {
    id: '5-58-r-left',
    name: '5-58-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.16833333, width: 0.5, height: 0.33166667 },
      { id: 'img2', x: 0.5, y: 0.16833333, width: 0.5, height: 0.33166667 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.33166667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.33166667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-58-r'
  },
  {
    id: '7-50-r-left',
    name: '7-50-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.1, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.4, height: 0.4 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-50-r'
  },
  {
    id: '7-51-r-left',
    name: '7-51-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.26666666, height: 0.26666667 },
      { id: 'img2', x: 0.36666666, y: 0.1, width: 0.53333334, height: 0.8 },
      { id: 'img3', x: 0.1, y: 0.36666667, width: 0.26666666, height: 0.26666666 },
      { id: 'img4', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-51-r'
  },
  {
    id: '8-52-left',
    name: '8-52 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.8, height: 0.53333333 },
      { id: 'img2', x: 0.1, y: 0.63333333, width: 0.26666666, height: 0.26666667 },
      { id: 'img3', x: 0.36666666, y: 0.63333333, width: 0.26666668, height: 0.26666667 },
      { id: 'img4', x: 0.63333334, y: 0.63333333, width: 0.26666666, height: 0.26666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-52'
  },
  {
    id: '10-54-left',
    name: '10-54 (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.04, y: 0.19333333, width: 0.46, height: 0.30666667 },
      { id: 'img2', x: 0.5, y: 0.19333333, width: 0.46, height: 0.30666667 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.46, height: 0.30666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.46, height: 0.30666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-54'
  },
  {
    id: '7-52-r-left',
    name: '7-52-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.21333333, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07, y: 0.5, width: 0.43, height: 0.28666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.43, height: 0.28666667 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '7-52-r'
  },
  {
    id: '8-53-r-left',
    name: '8-53-r (Left)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07, y: 0.26545455, width: 0.31272728, height: 0.4690909 },
      { id: 'img2', x: 0.38272728, y: 0.26545455, width: 0.31272726, height: 0.4690909 },
      { id: 'img3', x: 0.69545454, y: 0.26545455, width: 0.23454546, height: 0.23454545 },
      { id: 'img4', x: 0.69545454, y: 0.5, width: 0.23454546, height: 0.23454545 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-53-r'
  }
];
