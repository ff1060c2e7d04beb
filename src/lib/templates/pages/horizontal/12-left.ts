/**
 * Horizontal Left Page Templates - 12 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Supplies the twelve-slot layouts for a left page as plain data: two even grids of four columns
 * by three rows, and one mosaic. Slots are fractions from 0 to 1, numbered along each row from the
 * top. Template 22-11 fills the page edge to edge, and its middle row is 0.33333334 high so that
 * the three rows total exactly 1. In 24-1, two squares of 0.434375 sit diagonally, four small
 * tiles fill one remaining quarter and six narrower ones the other. Keep imageCount equal to the
 * length of images, and id equal to sourceSpreadId plus "-left", when editing an entry.
 */
export const horizontalLeft12ImageTemplates: readonly PageTemplate[] = [
  {
    id: '22-11-left',
    name: '22-11 (Left)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img6', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img12', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-11'
  },
  {
    id: '24-1-left',
    name: '24-1 (Left)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.065625, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.21041666, y: 0.5, width: 0.14479168, height: 0.2171875 },
      { id: 'img8', x: 0.35520834, y: 0.5, width: 0.14479166, height: 0.2171875 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img10', x: 0.065625, y: 0.7171875, width: 0.14479166, height: 0.2171875 },
      { id: 'img11', x: 0.21041666, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img12', x: 0.35520834, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-1'
  },
  {
    id: '17-4-left',
    name: '17-4 (Left)',
    imageCount: 12,
    images: [
      { id: 'img1', x: 0.11388888, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img2', x: 0.30694444, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img3', x: 0.5, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img4', x: 0.69305556, y: 0.065625, width: 0.19305556, height: 0.28958333 },
      { id: 'img5', x: 0.11388888, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img6', x: 0.30694444, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img7', x: 0.5, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img8', x: 0.69305556, y: 0.35520833, width: 0.19305556, height: 0.28958334 },
      { id: 'img9', x: 0.11388888, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img10', x: 0.30694444, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img11', x: 0.5, y: 0.64479167, width: 0.19305556, height: 0.28958333 },
      { id: 'img12', x: 0.69305556, y: 0.64479167, width: 0.19305556, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-4'
  }
];
