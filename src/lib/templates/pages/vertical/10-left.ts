/**
 * Vertical Left Page Templates - 10 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Defines a single ten-image layout, a grid of two columns and five rows whose cells touch without
 * gaps. The images are numbered row by row: img7 opens the fourth row, so its y is 0.05 + 3 * 0.18
 * = 0.59. The grid spans x 0.095 to 0.905 and y 0.05 to 0.95, leaving equal margins on opposite
 * sides. The right page of the same spread, 11-0-v-reversed, has one image, so the two pages of a
 * spread need not have equal counts.
 */
export const verticalLeft10ImageTemplates: readonly PageTemplate[] = [
  {
    id: '11-0-v-reversed-left',
    name: '11-0-v-reversed (Left)',
    imageCount: 10,
    images: [
      { id: 'img1', x: 0.095, y: 0.05, width: 0.405, height: 0.18 },
      { id: 'img2', x: 0.5, y: 0.05, width: 0.405, height: 0.18 },
      { id: 'img3', x: 0.095, y: 0.23, width: 0.405, height: 0.18 },
      { id: 'img4', x: 0.5, y: 0.23, width: 0.405, height: 0.18 },
      { id: 'img5', x: 0.095, y: 0.41, width: 0.405, height: 0.18 },
      { id: 'img6', x: 0.5, y: 0.41, width: 0.405, height: 0.18 },
      { id: 'img7', x: 0.095, y: 0.59, width: 0.405, height: 0.18 },
      { id: 'img8', x: 0.5, y: 0.59, width: 0.405, height: 0.18 },
      { id: 'img9', x: 0.095, y: 0.77, width: 0.405, height: 0.18 },
      { id: 'img10', x: 0.5, y: 0.77, width: 0.405, height: 0.18 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '11-0-v-reversed'
  }
];
