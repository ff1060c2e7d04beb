/**
 * Vertical Right Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists four eleven-image layouts that combine two choices: filling the page or being inset to
 * 0.07 to 0.93, and having the large middle cell at low x or at high x. 22-8-right and 15-11-right
 * put it at low x, where it is img4; 23-6-right and 22-7-right start it at x 0.5, where it is
 * img6. Each layout has three cells, then the large cell with four small ones, then three cells
 * again. Since image numbers follow y and then x, swapping between variants moves a given number
 * to a different place and size.
 */
export const verticalRight11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '22-8-right',
    name: '22-8 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img9', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img10', x: 0.33333334000000003, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img11', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '22-8'
  },
  {
    id: '23-6-right',
    name: '23-6 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img5', x: 0.25, y: 0.33333333, width: 0.25, height: 0.16666667 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.5, height: 0.33333334 },
      { id: 'img7', x: 0, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img8', x: 0.25, y: 0.5, width: 0.25, height: 0.16666667 },
      { id: 'img9', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img10', x: 0.33333334000000003, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img11', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '23-6'
  },
  {
    id: '15-11-right',
    name: '15-11 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img5', x: 0.5, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.7150000000000001, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.7150000000000001, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img9', x: 0.07000000000000006, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img10', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img11', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '15-11'
  },
  {
    id: '22-7-right',
    name: '22-7 (Right)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img2', x: 0.3566666599999999, y: 0.07, width: 0.28666668, height: 0.28666667 },
      { id: 'img3', x: 0.6433333400000001, y: 0.07, width: 0.28666666, height: 0.28666667 },
      { id: 'img4', x: 0.07000000000000006, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img5', x: 0.2849999999999999, y: 0.35666667, width: 0.215, height: 0.14333333 },
      { id: 'img6', x: 0.5, y: 0.35666667, width: 0.43, height: 0.28666666 },
      { id: 'img7', x: 0.07000000000000006, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img8', x: 0.2849999999999999, y: 0.5, width: 0.215, height: 0.14333333 },
      { id: 'img9', x: 0.07000000000000006, y: 0.64333333, width: 0.28666666, height: 0.28666667 },
      { id: 'img10', x: 0.3566666599999999, y: 0.64333333, width: 0.28666668, height: 0.28666667 },
      { id: 'img11', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '22-7'
  }
];
