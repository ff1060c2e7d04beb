/**
 * Vertical Right Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalRight9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '18-8-right',
    name: '18-8 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img6', x: 0, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '18-8'
  },
  {
    id: '19-8-right',
    name: '19-8 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img5', x: 0.75, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '19-8'
  },
  {
    id: '11-0-v2-right',
    name: '11-0-v2 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img2', x: 0.3500000000000001, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.6499999999999999, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.050000000000000044, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img5', x: 0.3500000000000001, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img6', x: 0.6499999999999999, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img7', x: 0.050000000000000044, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img8', x: 0.3500000000000001, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img9', x: 0.6499999999999999, y: 0.65, width: 0.3, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-0-v2'
  },
  {
    id: '18-7-right',
    name: '18-7 (Right)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img4', x: 0.5, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img5', x: 0.7150000000000001, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img7', x: 0.7150000000000001, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.07000000000000006, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img9', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '18-7'
  }
];
