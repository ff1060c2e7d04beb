/**
 * Horizontal Left Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies a constant list of single-slot layouts, with no logic of its own. Slot numbers are
 * fractions with the origin at 0,0, so x + width and y + height stay within 1; 2-H10 starts at
 * 0.065625, spans 0.86875 and ends at 0.934375, leaving equal margins. Most slots are centred, but
 * 2-23 touches only the x = 0 side, 1-32 and 1-35 run to x = 1, and 1-27 and 1-28 share a size and
 * differ only in y (0.1 against 0.4). Each id is sourceSpreadId plus "-left", so change both
 * together. The readonly type guards the array at compile time only; nothing freezes it at
 * runtime.
 */
export const horizontalLeft1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '1-1-left',
    name: '1-1 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-1'
  },
  {
    id: '2-24-left',
    name: '2-24 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.1, width: 1, height: 0.8 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-24'
  },
  {
    id: '2-H10-left',
    name: '2-H10 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.86875, height: 0.86875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H10'
  },
  {
    id: '1-19-left',
    name: '1-19 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.13, width: 1, height: 0.74 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-19'
  },
  {
    id: '2-23-left',
    name: '2-23 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.06, width: 0.88, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-23'
  },
  {
    id: '2-14-left',
    name: '2-14 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1, y: 0.05, width: 0.8, height: 0.9 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-14'
  },
  {
    id: '2-11-left',
    name: '2-11 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.16666666, y: 0, width: 0.66666668, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-11'
  },
  {
    id: '13-75-left',
    name: '13-75 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.095, y: 0.095, width: 0.81, height: 0.81 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '13-75'
  },
  {
    id: '1-40-left',
    name: '1-40 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.11911112, y: 0.0715, width: 0.76177776, height: 0.857 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-40'
  },
  {
    id: '1-32-left',
    name: '1-32 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.2, y: 0.05, width: 0.8, height: 0.9 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-32'
  },
  {
    id: '1-35-left',
    name: '1-35 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1975, y: 0.09875, width: 0.8025, height: 0.8025 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-35'
  },
  {
    id: '25-235-left',
    name: '25-235 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.20666666, y: 0.06, width: 0.58666668, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-235'
  },
  {
    id: '1-H3-left',
    name: '1-H3 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.125, y: 0.1375, width: 0.75, height: 0.725 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H3'
  },
  {
    id: '2-17-left',
    name: '2-17 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.14, y: 0.14, width: 0.72, height: 0.72 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-17'
  },
  {
    id: '10-021-h-left',
    name: '10-021-h (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.14883668, y: 0.14883168, width: 0.70232664, height: 0.70232664 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-021-h'
  },
  {
    id: '1-38-left',
    name: '1-38 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.21666666, y: 0.075, width: 0.56666668, height: 0.85 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-38'
  },
  {
    id: '1-H6-left',
    name: '1-H6 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.27777778, y: 0, width: 0.44444444, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H6'
  },
  {
    id: '16-157-left',
    name: '16-157 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.18888888, y: 0.15, width: 0.62222224, height: 0.7 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-157'
  },
  {
    id: '2-22-left',
    name: '2-22 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.175, y: 0.175, width: 0.65, height: 0.65 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-22'
  },
  {
    id: '19-177-left',
    name: '19-177 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.24, y: 0.11, width: 0.52, height: 0.78 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-177'
  },
  {
    id: '1-H9-left',
    name: '1-H9 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.3, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H9'
  },
  {
    id: '1-H74-left',
    name: '1-H74 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.215, y: 0.215, width: 0.57, height: 0.57 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H74'
  },
  {
    id: '1-25-left',
    name: '1-25 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.2, y: 0.25, width: 0.6, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-25'
  },
  {
    id: '2-21-left',
    name: '2-21 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.25, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-21'
  },
  {
    id: '2-H4-left',
    name: '2-H4 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.3, y: 0.2, width: 0.4, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H4'
  },
  {
    id: '2-H8-left',
    name: '2-H8 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.34444444, y: 0.15, width: 0.31111112, height: 0.7 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H8'
  },
  {
    id: '2-34-r-left',
    name: '2-34-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.31666666, y: 0.225, width: 0.36666668, height: 0.55 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-34-r'
  },
  {
    id: '1-27-left',
    name: '1-27 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.1, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-27'
  },
  {
    id: '1-28-left',
    name: '1-28 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.25, y: 0.4, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-28'
  },
  {
    id: '1-H10-left',
    name: '1-H10 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.36, y: 0.29, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '1-H10'
  },
  {
    id: '2-H12-left',
    name: '2-H12 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.335, y: 0.335, width: 0.33, height: 0.33 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '2-H12'
  }
];
