/**
 * Vertical Right Page Templates - 8 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalRight8ImageTemplates: readonly PageTemplate[] = [
  {
    id: '17-10-right',
    name: '17-10 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.25, height: 0.16666666 },
      { id: 'img6', x: 0.75, y: 0.66666667, width: 0.25, height: 0.16666666 },
      { id: 'img7', x: 0.5, y: 0.83333333, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0.75, y: 0.83333333, width: 0.25, height: 0.16666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '17-10'
  },
  {
    id: '16-10-right',
    name: '16-10 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.16666667 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.16666667 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.16666667, width: 0.25, height: 0.16666666 },
      { id: 'img5', x: 0.25, y: 0.16666667, width: 0.25, height: 0.16666666 },
      { id: 'img6', x: 0, y: 0.33333333, width: 0.5, height: 0.22222223 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.5, height: 0.22222223 },
      { id: 'img8', x: 0, y: 0.55555556, width: 1, height: 0.44444444 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '16-10'
  },
  {
    id: '12-11-right',
    name: '12-11 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img5', x: 0.5, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img6', x: 0.07000000000000006, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img7', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img8', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '12-11'
  },
  {
    id: '16-9-right',
    name: '16-9 (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img3', x: 0.5, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img4', x: 0.07000000000000006, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img5', x: 0.5, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img6', x: 0.7150000000000001, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img7', x: 0.5, y: 0.78666667, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.7150000000000001, y: 0.78666667, width: 0.215, height: 0.14333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '16-9'
  },
  {
    id: '10-15-v-right',
    name: '10-15-v (Right)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.1, width: 0.45, height: 0.2 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.45, height: 0.2 },
      { id: 'img3', x: 0.050000000000000044, y: 0.3, width: 0.45, height: 0.2 },
      { id: 'img4', x: 0.5, y: 0.3, width: 0.45, height: 0.2 },
      { id: 'img5', x: 0.050000000000000044, y: 0.5, width: 0.45, height: 0.2 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.45, height: 0.2 },
      { id: 'img7', x: 0.050000000000000044, y: 0.7, width: 0.45, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0.7, width: 0.45, height: 0.2 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-15-v'
  }
];
