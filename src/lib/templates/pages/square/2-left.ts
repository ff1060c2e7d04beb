/**
 * Square Left Page Templates - 2 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists the two-tile layouts for left pages, where the tiles touch along one shared edge and the
 * pair is centred on the page. Seven place the tiles side by side with equal heights, and four
 * stack them with equal widths. The shared edge need not be at 0.5: in 4-4-r it lies at
 * 0.60090416, and the second width is 1 - 0.60090416 = 0.39909584. The 4-4 entry puts the narrower
 * tile first, but its split at 0.40103334 is not an exact mirror, so neither can be computed from
 * the other. In 8-47 the stack runs 0.07 + 0.516 + 0.344 = 0.93, leaving 0.07 at both ends.
 */
export const squareLeft2ImageTemplates: readonly PageTemplate[] = [
  {
    id: '5-55-left',
    name: '5-55 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.17, width: 0.5, height: 0.66 },
      { id: 'img2', x: 0.5, y: 0.17, width: 0.5, height: 0.66 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-55'
  },
  {
    id: '10-44-left',
    name: '10-44 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.04, y: 0.155, width: 0.46, height: 0.69 },
      { id: 'img2', x: 0.5, y: 0.155, width: 0.46, height: 0.69 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-44'
  },
  {
    id: '4-4-r-left',
    name: '4-4-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.199225, width: 0.60090416, height: 0.60155 },
      { id: 'img2', x: 0.60090416, y: 0.199225, width: 0.39909584, height: 0.60155 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-4-r'
  },
  {
    id: '4-4-left',
    name: '4-4 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.199225, width: 0.40103334, height: 0.60155 },
      { id: 'img2', x: 0.40103334, y: 0.199225, width: 0.59896666, height: 0.60155 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-4'
  },
  {
    id: '5-49-left',
    name: '5-49 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1775, y: 0.07, width: 0.645, height: 0.43 },
      { id: 'img2', x: 0.1775, y: 0.5, width: 0.645, height: 0.43 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-49'
  },
  {
    id: '5-46-left',
    name: '5-46 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07, y: 0.1775, width: 0.43, height: 0.645 },
      { id: 'img2', x: 0.5, y: 0.1775, width: 0.43, height: 0.645 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '5-46'
  },
  {
    id: '4-3-left',
    name: '4-3 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.2536, width: 0.303, height: 0.4928 },
      { id: 'img2', x: 0.303, y: 0.2536, width: 0.697, height: 0.4928 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-3'
  },
  {
    id: '6-54-left',
    name: '6-54 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.23, y: 0.05, width: 0.54, height: 0.54 },
      { id: 'img2', x: 0.23, y: 0.59, width: 0.54, height: 0.36 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '6-54'
  },
  {
    id: '8-54-left',
    name: '8-54 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.22, y: 0.08, width: 0.56, height: 0.42 },
      { id: 'img2', x: 0.22, y: 0.5, width: 0.56, height: 0.42 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-54'
  },
  {
    id: '8-47-left',
    name: '8-47 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.242, y: 0.07, width: 0.516, height: 0.516 },
      { id: 'img2', x: 0.242, y: 0.586, width: 0.516, height: 0.344 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-47'
  },
  {
    id: '4-2-left',
    name: '4-2 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.304, width: 0.697, height: 0.392 },
      { id: 'img2', x: 0.697, y: 0.304, width: 0.303, height: 0.392 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-2'
  }
];
