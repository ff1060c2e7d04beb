/**
 * Vertical Left Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies twelve one-image page layouts as plain constant data, with no logic of its own. Each
 * entry places a single rectangle, img1, in a unit box where x, y, width and height are fractions,
 * so 0, 0, 1, 1 in 3-7-left fills the whole page. The id and name are both built from
 * sourceSpreadId, plus a side suffix. That suffix matters because one spread can feed both sides:
 * 2-43 also appears in the right-hand list. The readonly array type blocks reordering or pushing
 * at compile time only; nothing is frozen at run time.
 */
export const verticalLeft1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-0-v-left',
    name: '11-0-v (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.9 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-0-v'
  },
  {
    id: '1-71-left',
    name: '1-71 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 1, height: 0.66666666 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-71'
  },
  {
    id: '2-43-left',
    name: '2-43 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1125, y: 0.1125, width: 0.775, height: 0.775 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-43'
  },
  {
    id: '5-6-sm-left',
    name: '5-6-sm (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.11625, y: 0.11625, width: 0.7675, height: 0.7675 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-6-sm'
  },
  {
    id: '3-38-r-left',
    name: '3-38-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.25095238, width: 1, height: 0.49809524 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-38-r'
  },
  {
    id: '2-38-r-left',
    name: '2-38-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.27777778, width: 1, height: 0.44444444 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-38-r'
  },
  {
    id: '2-39-r-left',
    name: '2-39-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.1, y: 0.23333333, width: 0.8, height: 0.53333334 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-39-r'
  },
  {
    id: '1-69-left',
    name: '1-69 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.05, y: 0.03333333, width: 0.9, height: 0.6 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-69'
  },
  {
    id: '1-69-2-left',
    name: '1-69-2 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.05, y: 0.36666667, width: 0.9, height: 0.6 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-69-2'
  },
  {
    id: '1-64-left',
    name: '1-64 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.06, y: 0.30444444, width: 0.88, height: 0.39111112 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '1-64'
  },
  {
    id: '2-46-r-left',
    name: '2-46-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.12, y: 0.33111111, width: 0.76, height: 0.33777778 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '2-46-r'
  },
  {
    id: '3-7-left',
    name: '3-7 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '3-7'
  }
];
