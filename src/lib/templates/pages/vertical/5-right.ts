/**
 * Vertical Right Page Templates - 5 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Offers the right-page layouts for five images, in the same 0 to 1 page coordinates and with the
 * same fields as the other lists. It is static data: importing it builds the array once, and every
 * importer shares the same objects. Code that needs to adjust a rectangle should copy the entry
 * first, or the change will reach every other user of it.
 */
export const verticalRight5ImageTemplates: readonly PageTemplate[] = [
  {
    id: '6-60-right',
    name: '6-60 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.5, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.5, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.5, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-60'
  },
  {
    id: '9-62-right',
    name: '9-62 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.66666666, height: 0.66666667 },
      { id: 'img4', x: 0.66666666, y: 0.33333333, width: 0.33333334, height: 0.33333334 },
      { id: 'img5', x: 0.66666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '9-62'
  },
  {
    id: '10-14-v-right',
    name: '10-14-v (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.050000000000000044, y: 0.05, width: 0.9, height: 0.4 },
      { id: 'img2', x: 0.050000000000000044, y: 0.45, width: 0.45, height: 0.2 },
      { id: 'img3', x: 0.5, y: 0.45, width: 0.45, height: 0.2 },
      { id: 'img4', x: 0.050000000000000044, y: 0.65, width: 0.45, height: 0.3 },
      { id: 'img5', x: 0.5, y: 0.65, width: 0.45, height: 0.3 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-14-v'
  },
  {
    id: '12-12-right',
    name: '12-12 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img2', x: 0.5, y: 0.07, width: 0.43, height: 0.28666667 },
      { id: 'img3', x: 0.07000000000000006, y: 0.35666667, width: 0.57333334, height: 0.57333333 },
      { id: 'img4', x: 0.6433333400000001, y: 0.35666667, width: 0.28666666, height: 0.28666666 },
      { id: 'img5', x: 0.6433333400000001, y: 0.64333333, width: 0.28666666, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '12-12'
  },
  {
    id: '9-61-right',
    name: '9-61 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.07000000000000006, y: 0.07, width: 0.86, height: 0.38222222 },
      { id: 'img2', x: 0.07000000000000006, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img3', x: 0.5, y: 0.45222222, width: 0.43, height: 0.19111111 },
      { id: 'img4', x: 0.07000000000000006, y: 0.64333333, width: 0.43, height: 0.28666667 },
      { id: 'img5', x: 0.5, y: 0.64333333, width: 0.43, height: 0.28666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '9-61'
  },
  {
    id: '10-4-right',
    name: '10-4 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.42, height: 0.28 },
      { id: 'img3', x: 0.08000000000000007, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.3600000000000001, y: 0.36, width: 0.56, height: 0.56 },
      { id: 'img5', x: 0.08000000000000007, y: 0.64, width: 0.28, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-4'
  },
  {
    id: '10-6-right',
    name: '10-6 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.08000000000000007, y: 0.08, width: 0.28, height: 0.28 },
      { id: 'img2', x: 0.3600000000000001, y: 0.08, width: 0.56, height: 0.56 },
      { id: 'img3', x: 0.08000000000000007, y: 0.36, width: 0.28, height: 0.28 },
      { id: 'img4', x: 0.08000000000000007, y: 0.64, width: 0.42, height: 0.28 },
      { id: 'img5', x: 0.5, y: 0.64, width: 0.42, height: 0.28 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-6'
  },
  {
    id: '10-5-right',
    name: '10-5 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.052000000000000046, y: 0.12666667, width: 0.896, height: 0.59733333 },
      { id: 'img2', x: 0.052000000000000046, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img3', x: 0.276, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img4', x: 0.5, y: 0.724, width: 0.224, height: 0.14933333 },
      { id: 'img5', x: 0.724, y: 0.724, width: 0.224, height: 0.14933333 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-5'
  },
  {
    id: '6-62-right',
    name: '6-62 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.10000000000000009, y: 0.1, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.4, height: 0.26666667 },
      { id: 'img3', x: 0.5, y: 0.36666667, width: 0.4, height: 0.26666666 },
      { id: 'img4', x: 0.10000000000000009, y: 0.5, width: 0.4, height: 0.4 },
      { id: 'img5', x: 0.5, y: 0.63333333, width: 0.4, height: 0.26666667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '6-62'
  },
  {
    id: '10-3-right',
    name: '10-3 (Right)',
    imageCount: 5,
    images: [
      { id: 'img1', x: 0.052000000000000046, y: 0.20133333, width: 0.448, height: 0.29866667 },
      { id: 'img2', x: 0.5, y: 0.20133333, width: 0.448, height: 0.29866667 },
      { id: 'img3', x: 0.052000000000000046, y: 0.5, width: 0.29866666, height: 0.29866667 },
      { id: 'img4', x: 0.3506666599999999, y: 0.5, width: 0.29866668, height: 0.29866667 },
      { id: 'img5', x: 0.6493333400000001, y: 0.5, width: 0.29866666, height: 0.29866667 }
    ],
    classification: ['VERTICAL'],
    sourceSpreadId: '10-3'
  }
];
