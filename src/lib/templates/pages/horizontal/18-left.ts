/**
 * Horizontal Left Page Templates - 18 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides one eighteen-slot left page, an even grid of six columns by three rows inside a margin
 * of 0.08 on all four sides. Across, 0.08 + 6 × 0.14 = 0.92; down, 0.08 + 3 × 0.28 = 0.92.
 * Numbering runs along each row before moving down, so img7 starts the second row and img13 the
 * third. Tiles touch without a gap, which means any change to a width or height must be carried
 * into the x or y of the tiles that follow. The readonly type blocks changes to the array at
 * compile time but does not freeze it at run time.
 */
export const horizontalLeft18ImageTemplates: readonly PageTemplate[] = [
  {
    id: '19-177-r-left',
    name: '19-177-r (Left)',
    imageCount: 18,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img2', x: 0.22, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.36, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.5, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.64, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.78, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.08, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.22, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.36, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img10', x: 0.5, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img11', x: 0.64, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img12', x: 0.78, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img13', x: 0.08, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img14', x: 0.22, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img15', x: 0.36, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img16', x: 0.5, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img17', x: 0.64, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img18', x: 0.78, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-177-r'
  }
];
