/**
 * Horizontal Left Page Templates - 10 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines two ten-slot mosaics that share one arrangement: two large squares on the diagonal, with
 * four small squares filling each remaining quarter. In 19-2 the slots tile the whole unit area,
 * since 2 × 0.25 + 8 × 0.0625 = 1. In 15-4 the same grid is scaled by 0.86875 and shifted by
 * 0.065625, so x = 0.75 becomes 0.75 × 0.86875 + 0.065625 = 0.7171875 and a 0.25 side becomes
 * 0.2171875. Slots are numbered by top edge and then left to right, and imageCount must match the
 * length of images. Moving or resizing one slot opens a gap or overlap unless its neighbours
 * change too.
 */
export const horizontalLeft10ImageTemplates: readonly PageTemplate[] = [
  {
    id: '19-2-left',
    name: '19-2 (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img9', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.25, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-2'
  },
  {
    id: '15-4-left',
    name: '15-4 (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.065625, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.2828125, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img9', x: 0.065625, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.2828125, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '15-4'
  }
];
