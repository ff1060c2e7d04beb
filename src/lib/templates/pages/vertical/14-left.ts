/**
 * Vertical Left Page Templates - 14 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines one fourteen-image layout that covers the page from edge to edge in rows of 3, 4, 4 and
 * 3 cells. The outer rows use cells a third of the page wide and high, while the two middle rows
 * use cells a quarter wide and a sixth high. Together the middle rows take the remaining third:
 * 0.33333333 + 0.16666667 is 0.5, and adding 0.16666667 again gives 0.66666667, where the last row
 * starts. Changing one row's height means moving the y of the rows after it.
 */
export const verticalLeft14ImageTemplates: readonly PageTemplate[] = [
  {
    id: '25-12-left',
    name: '25-12 (Left)',
    imageCount: 14,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img5', x: 0.25, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img9', x: 0.25, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img12', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img13', x: 0.33333334, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img14', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '25-12'
  }
];
