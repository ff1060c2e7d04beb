/**
 * Horizontal Right Page Templates - 12 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the twelve-slot layouts for a right page: a mosaic that reaches the edges, the same mosaic
 * inside a 0.065625 margin, and an inset grid of four by three. The mosaic counts 2 large squares
 * + 4 quarter tiles + 6 narrow tiles = 12. Values such as 0.06562500000000004 carry floating-point
 * residue where the left-page data has 0.065625, so match edges with a tolerance rather than
 * strict equality. Spread 24-1 also supplies a left page, with the mosaic there and the grid here,
 * so sourceSpreadId alone does not identify a page; the side suffix in id does.
 */
export const horizontalRight12ImageTemplates: readonly PageTemplate[] = [
  {
    id: '24-2-right',
    name: '24-2 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img7', x: 0.16666665999999997, y: 0.5, width: 0.16666668, height: 0.25 },
      { id: 'img8', x: 0.33333334000000003, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img10', x: 0, y: 0.75, width: 0.16666666, height: 0.25 },
      { id: 'img11', x: 0.16666665999999997, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img12', x: 0.33333334000000003, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-2'
  },
  {
    id: '16-3-right',
    name: '16-3 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875000000001, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.06562500000000004, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.21041665999999992, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img8', x: 0.3552083399999999, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img10', x: 0.06562500000000004, y: 0.7171875, width: 0.14479166, height: 0.2171875 },
      { id: 'img11', x: 0.21041665999999992, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img12', x: 0.3552083399999999, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-3'
  },
  {
    id: '24-1-right',
    name: '24-1 (Right)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.11388887999999997, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img2', x: 0.3069444400000001, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img4', x: 0.6930555599999999, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img5', x: 0.11388887999999997, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img6', x: 0.3069444400000001, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img7', x: 0.5, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img8', x: 0.6930555599999999, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img9', x: 0.11388887999999997, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img10', x: 0.3069444400000001, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img11', x: 0.5, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img12', x: 0.6930555599999999, y: 0.64479167, width: 0.19305556, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-1'
  }
];
