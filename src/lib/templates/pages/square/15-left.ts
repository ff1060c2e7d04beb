/**
 * Square Left Page Templates - 15 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Describes one left-page layout of fifteen tiles, with three large tiles between two rows of six,
 * all inside a 0.07 margin. Each large tile spans two small columns: 0.14333334 + 0.14333332 =
 * 0.28666666, so the middle row breaks at 0.35666666 and 0.64333334, exactly where img3 and img5
 * begin in the first row. Changing a small column width without the matching large one would break
 * that alignment. Row heights of 0.215, 0.43 and 0.215 fill the space from 0.07 to 0.93.
 */
export const squareLeft15ImageTemplates: readonly PageTemplate[] = [
  {
    id: '25-9-r-left',
    name: '25-9-r (Left)',
    imageCount: 15,
    images: [
      { id: 'img1', x: 0.07, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img2', x: 0.21333334, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img3', x: 0.35666666, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img4', x: 0.5, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img5', x: 0.64333334, y: 0.07, width: 0.14333332, height: 0.215 },
      { id: 'img6', x: 0.78666666, y: 0.07, width: 0.14333334, height: 0.215 },
      { id: 'img7', x: 0.07, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img8', x: 0.35666666, y: 0.285, width: 0.28666668, height: 0.43 },
      { id: 'img9', x: 0.64333334, y: 0.285, width: 0.28666666, height: 0.43 },
      { id: 'img10', x: 0.07, y: 0.715, width: 0.14333334, height: 0.215 },
      { id: 'img11', x: 0.21333334, y: 0.715, width: 0.14333332, height: 0.215 },
      { id: 'img12', x: 0.35666666, y: 0.715, width: 0.14333334, height: 0.215 },
      { id: 'img13', x: 0.5, y: 0.715, width: 0.14333334, height: 0.215 },
      { id: 'img14', x: 0.64333334, y: 0.715, width: 0.14333332, height: 0.215 },
      { id: 'img15', x: 0.78666666, y: 0.715, width: 0.14333334, height: 0.215 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '25-9-r'
  }
];
