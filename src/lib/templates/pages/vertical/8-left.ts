/**
 * Vertical Left Page Templates - 8 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalLeft8ImageTemplates: readonly PageTemplate[] = [
  {
    id: '15-10-left',
    name: '15-10 (Left)',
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
    sourceSpreadId: '15-10'
  },
  {
    id: '16-9-left',
    name: '16-9 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.35666666, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.64333334, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img5', x: 0.5, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img6', x: 0.07, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img7', x: 0.35666666, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img8', x: 0.64333334, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '16-9'
  },
  {
    id: '13-12-left',
    name: '13-12 (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img3', x: 0.5, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img4', x: 0.07, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img5', x: 0.5, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img6', x: 0.715, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img7', x: 0.5, y: 0.78666667, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.715, y: 0.78666667, width: 0.215, height: 0.14333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '13-12'
  },
  {
    id: '10-15-v-reversed-left',
    name: '10-15-v-reversed (Left)',
    imageCount: 8,
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.45, height: 0.2 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.45, height: 0.2 },
      { id: 'img3', x: 0.05, y: 0.3, width: 0.45, height: 0.2 },
      { id: 'img4', x: 0.5, y: 0.3, width: 0.45, height: 0.2 },
      { id: 'img5', x: 0.05, y: 0.5, width: 0.45, height: 0.2 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.45, height: 0.2 },
      { id: 'img7', x: 0.05, y: 0.7, width: 0.45, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0.7, width: 0.45, height: 0.2 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-15-v-reversed'
  }
];
