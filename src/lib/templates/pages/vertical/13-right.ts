/**
 * Vertical Right Page Templates - 13 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines one thirteen-image layout inset to 0.07 to 0.93 and made of three bands of nearly equal
 * height. The first band has a large cell followed by four small ones, the second has three equal
 * columns, and the third has four small cells followed by a large one, so the page looks the same
 * turned by 180 degrees. Numbering runs by y and then x, which puts the large img11 between the
 * two small rows of the last band. Paired small heights of 0.14333333 and 0.14333334 add up to the
 * large cell's 0.28666667, keeping the band edges aligned.
 */
export const verticalRight13ImageTemplates: readonly PageTemplate[] = [
  {
    id: '26-5-right',
    name: '26-5 (Right)',
    imageCount: 13,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.215, height: 0.14333333 },
      { id: 'img3', x: 0.7150000000000001, y: 0.07, width: 0.215, height: 0.14333333 },
      { id: 'img4', x: 0.5, y: 0.21333333, width: 0.215, height: 0.14333334 },
      { id: 'img5', x: 0.7150000000000001, y: 0.21333333, width: 0.215, height: 0.14333334 },
      { id: 'img6', x: 0.07000000000000006, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img7', x: 0.3566666599999999, y: 0.35666667, width: 0.28666668, height: 0.28666666 },
      { id: 'img8', x: 0.6433333400000001, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img9', x: 0.07000000000000006, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img10', x: 0.2849999999999999, y: 0.64333333, width: 0.215, height: 0.14333334 },
      { id: 'img11', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img12', x: 0.07000000000000006, y: 0.78666667, width: 0.215, height: 0.14333333 },
      { id: 'img13', x: 0.2849999999999999, y: 0.78666667, width: 0.215, height: 0.14333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '26-5'
  }
];
