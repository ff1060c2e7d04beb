/**
 * Horizontal Left Page Templates - 11 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes three eleven-slot layouts built from two arrangements. In 21-2 and 16-4 the top half
 * has one large square and four small ones, and the bottom half has two tall slots followed by a
 * two-by-two block; 22-1 instead stacks rows of four, three and four. Thirds are rounded to eight
 * decimals, with the widths adjusted so that each row still closes: 0.33333334 + 0.33333332 +
 * 0.16666668 + 0.16666666 = 1. Replacing them with one uniform rounded value would break that sum.
 * 16-4 is 21-2 scaled by 0.86875 and shifted by 0.065625, so a third becomes 0.28958334 wide.
 */
export const horizontalLeft11ImageTemplates: readonly PageTemplate[] = [
  {
    id: '21-2-left',
    name: '21-2 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img7', x: 0.33333334, y: 0.5, width: 0.33333332, height: 0.5 },
      { id: 'img8', x: 0.66666666, y: 0.5, width: 0.16666668, height: 0.25 },
      { id: 'img9', x: 0.83333334, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img10', x: 0.66666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img11', x: 0.83333334, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '21-2'
  },
  {
    id: '16-4-left',
    name: '16-4 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.065625, y: 0.5, width: 0.28958334, height: 0.434375 },
      { id: 'img7', x: 0.35520834, y: 0.5, width: 0.28958332, height: 0.434375 },
      { id: 'img8', x: 0.64479166, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img9', x: 0.78958334, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img10', x: 0.64479166, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img11', x: 0.78958334, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-4'
  },
  {
    id: '22-1-left',
    name: '22-1 (Left)',
    imageCount: 11,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img2', x: 0.2828125, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.065625, y: 0.2828125, width: 0.28958334, height: 0.434375 },
      { id: 'img6', x: 0.35520834, y: 0.2828125, width: 0.28958332, height: 0.434375 },
      { id: 'img7', x: 0.64479166, y: 0.2828125, width: 0.28958334, height: 0.434375 },
      { id: 'img8', x: 0.065625, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img9', x: 0.2828125, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.5, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img11', x: 0.7171875, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-1'
  }
];
