/**
 * Horizontal Left Page Templates - 14 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides a single fourteen-slot left page that fills the whole area: six narrow tiles on top,
 * two half-width squares in the middle and six narrow tiles below. The bands are 0.25, 0.5 and
 * 0.25 high, which totals 1. Within each half, the centre tile is 0.16666668 wide and its
 * neighbours 0.16666666, so the three add up to exactly 0.5 and line up with the large square.
 * Rounding them all to one width would break that alignment. It stays an array despite its one
 * entry, matching the shape of the other exports.
 */
export const horizontalLeft14ImageTemplates: readonly PageTemplate[] = [
  {
    id: '25-8-left',
    name: '25-8 (Left)',
    imageCount: 14,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img2', x: 0.16666666, y: 0, width: 0.16666668, height: 0.25 },
      { id: 'img3', x: 0.33333334, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img5', x: 0.66666666, y: 0, width: 0.16666668, height: 0.25 },
      { id: 'img6', x: 0.83333334, y: 0, width: 0.16666666, height: 0.25 },
      { id: 'img7', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img9', x: 0, y: 0.75, width: 0.16666666, height: 0.25 },
      { id: 'img10', x: 0.16666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img11', x: 0.33333334, y: 0.75, width: 0.16666666, height: 0.25 },
      { id: 'img12', x: 0.5, y: 0.75, width: 0.16666666, height: 0.25 },
      { id: 'img13', x: 0.66666666, y: 0.75, width: 0.16666668, height: 0.25 },
      { id: 'img14', x: 0.83333334, y: 0.75, width: 0.16666666, height: 0.25 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-8'
  }
];
