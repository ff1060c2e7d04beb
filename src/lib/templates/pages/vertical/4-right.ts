/**
 * Vertical Right Page Templates - 4 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds the right-page layouts for four images, as constant rectangles measured from 0 to 1 within
 * that page. Several entries mirror or reorder a left-page layout from the same or a similarly
 * named source, while others repeat its arrangement unchanged. Image ids are local to an entry and
 * numbered by ascending y, then ascending x, so the same id can mean a different role in a
 * mirrored layout.
 */
export const verticalRight4ImageTemplates: readonly PageTemplate[] = [
  {
    id: '8-0-s-right',
    name: '8-0-s (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img2', x: 0.33333334000000003, y: 0, width: 0.33333332, height: 0.33333333 },
      { id: 'img3', x: 0.66666666, y: 0, width: 0.33333334, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 1, height: 0.66666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-0-s'
  },
  {
    id: '8-1-right',
    name: '8-1 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.33333334000000003, y: 0.66666667, width: 0.33333332, height: 0.33333333 },
      { id: 'img4', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-1'
  },
  {
    id: '6-65-right',
    name: '6-65 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.9, height: 0.6 },
      { id: 'img2', x: 0.050000000000000044, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img3', x: 0.3500000000000001, y: 0.65, width: 0.3, height: 0.3 },
      { id: 'img4', x: 0.6499999999999999, y: 0.65, width: 0.3, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-65'
  },
  {
    id: '5-61-right',
    name: '5-61 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.12989198, width: 0.24994944, height: 0.24633906 },
      { id: 'img2', x: 0.24994943999999997, y: 0.12989198, width: 0.75005056, height: 0.7396166 },
      { id: 'img3', x: 0, y: 0.37623104, width: 0.24994944, height: 0.24633905 },
      { id: 'img4', x: 0, y: 0.62257009, width: 0.24994944, height: 0.24693849 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-61'
  },
  {
    id: '6-66-right',
    name: '6-66 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1399999999999999, y: 0.06, width: 0.72, height: 0.32 },
      { id: 'img2', x: 0.1399999999999999, y: 0.38, width: 0.72, height: 0.32 },
      { id: 'img3', x: 0.1399999999999999, y: 0.7, width: 0.36, height: 0.24 },
      { id: 'img4', x: 0.5, y: 0.7, width: 0.36, height: 0.24 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-66'
  },
  {
    id: '5-60-right',
    name: '5-60 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.1200000000000001, y: 0.12, width: 0.76, height: 0.50666667 },
      { id: 'img2', x: 0.1200000000000001, y: 0.62666667, width: 0.25333334, height: 0.25333333 },
      { id: 'img3', x: 0.37333334000000007, y: 0.62666667, width: 0.25333332, height: 0.25333333 },
      { id: 'img4', x: 0.6266666599999999, y: 0.62666667, width: 0.25333334, height: 0.25333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-60'
  },
  {
    id: '8-5-a3-right',
    name: '8-5-a3 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.16555556, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.54777778, width: 0.28666666, height: 0.28666666 },
      { id: 'img3', x: 0.3566666599999999, y: 0.54777778, width: 0.28666668, height: 0.28666666 },
      { id: 'img4', x: 0.6433333400000001, y: 0.54777778, width: 0.28666666, height: 0.28666666 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-5-a3'
  },
  {
    id: '8-5-a3-rv-right',
    name: '8-5-a3-rv (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.16555556, width: 0.28666666, height: 0.28666666 },
      { id: 'img2', x: 0.3566666599999999, y: 0.16555556, width: 0.28666668, height: 0.28666666 },
      { id: 'img3', x: 0.6433333400000001, y: 0.16555556, width: 0.28666666, height: 0.28666666 },
      { id: 'img4', x: 0.07000000000000006, y: 0.45222222, width: 0.86, height: 0.38222222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '8-5-a3-rv'
  },
  {
    id: '5-57-right',
    name: '5-57 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0.17125999999999997, y: 0.07667, width: 0.6575, height: 0.28222 },
      { id: 'img2', x: 0.17125999999999997, y: 0.35889, width: 0.32876, height: 0.28222 },
      { id: 'img3', x: 0.5000199999999999, y: 0.35889, width: 0.32874, height: 0.28222 },
      { id: 'img4', x: 0.17125999999999997, y: 0.64111, width: 0.6575, height: 0.28222 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-57'
  },
  {
    id: '5-59-right',
    name: '5-59 (Right)',
    imageCount: 4,
    images: [
      { id: 'img1', x: 0, y: 0.27837962, width: 0.4977387, height: 0.22162038 },
      { id: 'img2', x: 0.4977387, y: 0.27837962, width: 0.5022613, height: 0.22162038 },
      { id: 'img3', x: 0, y: 0.5, width: 0.4977387, height: 0.22183641 },
      { id: 'img4', x: 0.4977387, y: 0.5, width: 0.5022613, height: 0.22183641 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '5-59'
  }
];
