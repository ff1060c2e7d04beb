/**
 * Horizontal Left Page Templates - 21 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds a single dense page layout that places 21 pictures on a regular grid in page fractions.
 * The grid has six columns of 0.14 and four rows of 0.21, running from 0.08 to 0.92 both ways
 * (0.08 + 6 * 0.14 = 0.92 and 0.08 + 4 * 0.21 = 0.92). img11 is 0.28 by 0.42 and fills a block of
 * two by two cells, so 24 cells - 4 + 1 gives the 21 images. Numbering runs row by row, and
 * because img11 reaches down into the third row, that row holds just four images, img12 to img15.
 * Resizing img11 would uncover cells or overlap its neighbours.
 */
export const horizontalLeft21ImageTemplates: readonly PageTemplate[] = [
  {
    id: '24-222-r-left',
    name: '24-222-r (Left)',
    imageCount: 21,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img2', x: 0.22, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img3', x: 0.36, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img4', x: 0.5, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img5', x: 0.64, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img6', x: 0.78, y: 0.08, width: 0.14, height: 0.21 },
      { id: 'img7', x: 0.08, y: 0.29, width: 0.14, height: 0.21 },
      { id: 'img8', x: 0.22, y: 0.29, width: 0.14, height: 0.21 },
      { id: 'img9', x: 0.36, y: 0.29, width: 0.14, height: 0.21 },
      { id: 'img10', x: 0.5, y: 0.29, width: 0.14, height: 0.21 },
      { id: 'img11', x: 0.64, y: 0.29, width: 0.28, height: 0.42 },
      { id: 'img12', x: 0.08, y: 0.5, width: 0.14, height: 0.21 },
      { id: 'img13', x: 0.22, y: 0.5, width: 0.14, height: 0.21 },
      { id: 'img14', x: 0.36, y: 0.5, width: 0.14, height: 0.21 },
      { id: 'img15', x: 0.5, y: 0.5, width: 0.14, height: 0.21 },
      { id: 'img16', x: 0.08, y: 0.71, width: 0.14, height: 0.21 },
      { id: 'img17', x: 0.22, y: 0.71, width: 0.14, height: 0.21 },
      { id: 'img18', x: 0.36, y: 0.71, width: 0.14, height: 0.21 },
      { id: 'img19', x: 0.5, y: 0.71, width: 0.14, height: 0.21 },
      { id: 'img20', x: 0.64, y: 0.71, width: 0.14, height: 0.21 },
      { id: 'img21', x: 0.78, y: 0.71, width: 0.14, height: 0.21 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-222-r'
  }
];
