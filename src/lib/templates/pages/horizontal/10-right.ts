/**
 * Horizontal Right Page Templates - 10 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides one ten-slot mosaic, kept in an array like its sibling lists. The grid is inset by
 * 0.065625 on every side: the last column starts at about 0.7171875, is 0.2171875 wide and ends at
 * about 0.934375. Some x values carry floating-point residue, so touching slots do not meet
 * exactly; img6 ends at about 0.28281250000000004 while img7 starts at 0.2828124999999999. Any
 * check for gaps or overlaps therefore needs a small tolerance.
 */
export const horizontalRight10ImageTemplates: readonly PageTemplate[] = [
  {
    id: '20-1-right',
    name: '20-1 (Right)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.5, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img3', x: 0.7171875000000001, y: 0.065625, width: 0.2171875, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img5', x: 0.7171875000000001, y: 0.2828125, width: 0.2171875, height: 0.2171875 },
      { id: 'img6', x: 0.06562500000000004, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img7', x: 0.2828124999999999, y: 0.5, width: 0.2171875, height: 0.2171875 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.434375, height: 0.434375 },
      { id: 'img9', x: 0.06562500000000004, y: 0.7171875, width: 0.2171875, height: 0.2171875 },
      { id: 'img10', x: 0.2828124999999999, y: 0.7171875, width: 0.2171875, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '20-1'
  }
];
