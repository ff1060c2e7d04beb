/**
 * Vertical Left Page Templates - 7 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const verticalLeft7ImageTemplates: readonly PageTemplate[] = [
  {
    id: '13-10-left',
    name: '13-10 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '13-10'
  },
  {
    id: '10-15-v2-reversed-left',
    name: '10-15-v2-reversed (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.35, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.65, y: 0.45, width: 0.3, height: 0.3 },
      { id: 'img5', x: 0.05, y: 0.75, width: 0.3, height: 0.2 },
      { id: 'img6', x: 0.35, y: 0.75, width: 0.3, height: 0.2 },
      { id: 'img7', x: 0.65, y: 0.75, width: 0.3, height: 0.2 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-15-v2-reversed'
  },
  {
    id: '14-1-left',
    name: '14-1 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img3', x: 0.065625, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.7171875, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '14-1'
  },
  {
    id: '14-9-left',
    name: '14-9 (Left)',
    imageCount: 7,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07, y: 0.45222222, width: 0.28666666, height: 0.28666667 },
      { id: 'img3', x: 0.35666666, y: 0.45222222, width: 0.28666668, height: 0.28666667 },
      { id: 'img4', x: 0.64333334, y: 0.45222222, width: 0.28666666, height: 0.28666667 },
      { id: 'img5', x: 0.07, y: 0.73888889, width: 0.28666666, height: 0.19111111 },
      { id: 'img6', x: 0.35666666, y: 0.73888889, width: 0.28666668, height: 0.19111111 },
      { id: 'img7', x: 0.64333334, y: 0.73888889, width: 0.28666666, height: 0.19111111 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '14-9'
  }
];
