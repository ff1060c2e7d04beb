/**
 * Vertical Left Page Templates - 15 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines one fifteen-image layout inset to 0.07 to 0.93, with four square cells at each end in y
 * and a mixed band between them. That band holds two columns of three small cells beside one 0.43
 * by 0.43 cell, giving 4 + 6 + 1 + 4 images. The three small heights, 0.14333333, 0.14333334 and
 * 0.14333333, add up to exactly 0.43, so the stack ends level with the large cell at y 0.715. The
 * large cell is img7 because numbering follows y first, ahead of the small rows that start further
 * along.
 */
export const verticalLeft15ImageTemplates: readonly PageTemplate[] = [
  {
    id: '25-11-r-left',
    name: '25-11-r (Left)',
    imageCount: 15,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img2', x: 0.285, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img3', x: 0.5, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img4', x: 0.715, y: 0.07, width: 0.215, height: 0.215 },
      { id: 'img5', x: 0.07, y: 0.285, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.285, y: 0.285, width: 0.215, height: 0.14333333 },
      { id: 'img7', x: 0.5, y: 0.285, width: 0.43, height: 0.43 },
      { id: 'img8', x: 0.07, y: 0.42833333, width: 0.215, height: 0.14333334 },
      { id: 'img9', x: 0.285, y: 0.42833333, width: 0.215, height: 0.14333334 },
      { id: 'img10', x: 0.07, y: 0.57166667, width: 0.215, height: 0.14333333 },
      { id: 'img11', x: 0.285, y: 0.57166667, width: 0.215, height: 0.14333333 },
      { id: 'img12', x: 0.07, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img13', x: 0.285, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img14', x: 0.5, y: 0.715, width: 0.215, height: 0.215 },
      { id: 'img15', x: 0.715, y: 0.715, width: 0.215, height: 0.215 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '25-11-r'
  }
];
