/**
 * Vertical Left Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalLeft9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '17-10-left',
    name: '17-10 (Left)',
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
    sourceSpreadId: '17-10'
  },
  {
    id: '11-0-v2-reversed-left',
    name: '11-0-v2-reversed (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img2', x: 0.35, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.65, y: 0.05, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.05, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img5', x: 0.35, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img6', x: 0.65, y: 0.35, width: 0.3, height: 0.3 },
      { id: 'img7', x: 0.05, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img8', x: 0.35, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img9', x: 0.65, y: 0.65, width: 0.3, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-0-v2-reversed'
  },
  {
    id: '14-12-left',
    name: '14-12 (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img4', x: 0.5, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img5', x: 0.715, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img7', x: 0.715, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.07, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img9', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '14-12'
  }
];
