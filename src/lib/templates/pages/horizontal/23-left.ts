/**
 * Horizontal Left Page Templates - 23 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds a single dense page layout that places 23 pictures in four full rows, in page fractions.
 * The first three rows have six images each and the last has five larger ones, so 3 * 6 + 5 = 23.
 * Both kinds of row span x from 0.1 to 0.9, since six widths of about 0.13333333 and five of 0.16
 * each total 0.8. The widths alternate between 0.13333334 and 0.13333332 so that three of them add
 * up to exactly 0.4 and img4 starts at 0.5. Vertically, 0.08 + 3 * 0.2 = 0.68 is where the taller
 * last row begins, and it ends at 0.68 + 0.24 = 0.92.
 */
export const horizontalLeft23ImageTemplates: readonly PageTemplate[] = [
  {
    id: '24-223-r-left',
    name: '24-223-r (Left)',
    imageCount: 23,
    images: [
      { id: 'img1', x: 0.1, y: 0.08, width: 0.13333334, height: 0.2 },
      { id: 'img2', x: 0.23333334, y: 0.08, width: 0.13333332, height: 0.2 },
      { id: 'img3', x: 0.36666666, y: 0.08, width: 0.13333334, height: 0.2 },
      { id: 'img4', x: 0.5, y: 0.08, width: 0.13333334, height: 0.2 },
      { id: 'img5', x: 0.63333334, y: 0.08, width: 0.13333332, height: 0.2 },
      { id: 'img6', x: 0.76666666, y: 0.08, width: 0.13333334, height: 0.2 },
      { id: 'img7', x: 0.1, y: 0.28, width: 0.13333334, height: 0.2 },
      { id: 'img8', x: 0.23333334, y: 0.28, width: 0.13333332, height: 0.2 },
      { id: 'img9', x: 0.36666666, y: 0.28, width: 0.13333334, height: 0.2 },
      { id: 'img10', x: 0.5, y: 0.28, width: 0.13333334, height: 0.2 },
      { id: 'img11', x: 0.63333334, y: 0.28, width: 0.13333332, height: 0.2 },
      { id: 'img12', x: 0.76666666, y: 0.28, width: 0.13333334, height: 0.2 },
      { id: 'img13', x: 0.1, y: 0.48, width: 0.13333334, height: 0.2 },
      { id: 'img14', x: 0.23333334, y: 0.48, width: 0.13333332, height: 0.2 },
      { id: 'img15', x: 0.36666666, y: 0.48, width: 0.13333334, height: 0.2 },
      { id: 'img16', x: 0.5, y: 0.48, width: 0.13333334, height: 0.2 },
      { id: 'img17', x: 0.63333334, y: 0.48, width: 0.13333332, height: 0.2 },
      { id: 'img18', x: 0.76666666, y: 0.48, width: 0.13333334, height: 0.2 },
      { id: 'img19', x: 0.1, y: 0.68, width: 0.16, height: 0.24 },
      { id: 'img20', x: 0.26, y: 0.68, width: 0.16, height: 0.24 },
      { id: 'img21', x: 0.42, y: 0.68, width: 0.16, height: 0.24 },
      { id: 'img22', x: 0.58, y: 0.68, width: 0.16, height: 0.24 },
      { id: 'img23', x: 0.74, y: 0.68, width: 0.16, height: 0.24 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-223-r'
  }
];
