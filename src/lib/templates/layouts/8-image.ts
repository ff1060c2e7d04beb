/*
 * Supplies a static catalogue of page arrangements that each place eight pictures; there is no
 * logic here, only data checked against an imported type. Every entry pairs a set of rectangles
 * with one or two format tags from VERTICAL, SQUARE and HORIZONTAL. Rectangles use fractions from
 * 0 to 1 rather than pixels, with x and width measured across the full area and y and height
 * measured down it, so one entry can be scaled to different output sizes. The import is type-only,
 * so it is erased on compilation and adds no runtime dependency.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Slot ids img1 to img8 repeat in every entry, so a slot is identified only together with its
 * layout id. Adjoining slots must agree to the last decimal: in '8-0-s' the bottom-left thirds are
 * 0.16666667, 0.16666666 and 0.16666667, the middle one shortened so the edges land on 0.33333333
 * and exactly 0.5. Resizing one slot therefore means moving its neighbours. Slots may cross x =
 * 0.5, as img4 of '8-6' does, spanning 0.25 to 0.75. Geometry need not be unique: '8-0' and '8-57'
 * share rectangles but differ in classification. The readonly array type blocks mutation at
 * compile time only.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '8-0',
    name: '8-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-0-s',
    name: '8-0-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-1',
    name: '8-1',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-1-v',
    name: '8-1-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-4',
    name: '8-4',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.3125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.3125, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.1875, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.0625, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.0625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.625, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-4-r',
    name: '8-4-r',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.6875, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5625, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.5625, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.8125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.8125, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-5-a3',
    name: '8-5-a3',
    images: [
      { id: 'img1', x: 0.035, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img3', x: 0.17833333, y: 0.54777778, width: 0.14333334, height: 0.28666666 },
      { id: 'img4', x: 0.32166667, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img5', x: 0.535, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img6', x: 0.535, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.67833333, y: 0.54777778, width: 0.14333334, height: 0.28666666 },
      { id: 'img8', x: 0.82166667, y: 0.54777778, width: 0.14333333, height: 0.28666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-5-a3-rv',
    name: '8-5-a3-rv',
    images: [
      { id: 'img1', x: 0.035, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img2', x: 0.17833333, y: 0.16555556, width: 0.14333334, height: 0.28666666 },
      { id: 'img3', x: 0.32166667, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.45222222, width: 0.43, height: 0.38222222 },
      { id: 'img5', x: 0.535, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img6', x: 0.67833333, y: 0.16555556, width: 0.14333334, height: 0.28666666 },
      { id: 'img7', x: 0.82166667, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img8', x: 0.535, y: 0.45222222, width: 0.43, height: 0.38222222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-6',
    name: '8-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-7',
    name: '8-7',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.28, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.28, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.28, height: 0.33333333 },
      { id: 'img4', x: 0.28, y: 0, width: 0.47, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img8', x: 0.75, y: 0.625, width: 0.25, height: 0.375 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-8',
    name: '8-8',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.47, height: 1 },
      { id: 'img4', x: 0, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0, y: 0.625, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.72, y: 0, width: 0.28, height: 0.33333333 },
      { id: 'img7', x: 0.72, y: 0.33333333, width: 0.28, height: 0.33333334 },
      { id: 'img8', x: 0.72, y: 0.66666667, width: 0.28, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-9',
    name: '8-9',
    images: [
      { id: 'img1', x: 0.1325, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.1325, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.1325, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.3425, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img5', x: 0.6575, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.6575, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img7', x: 0.3425, y: 0.5, width: 0.315, height: 0.42 },
      { id: 'img8', x: 0.6575, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-17',
    name: '8-17',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.125, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.375, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.625, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.625, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.375, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.625, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-22-v',
    name: '8-22-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.359375, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.359375, height: 0.5 },
      { id: 'img3', x: 0.359375, y: 0, width: 0.28125, height: 0.25 },
      { id: 'img4', x: 0.640625, y: 0, width: 0.359375, height: 0.5 },
      { id: 'img5', x: 0.359375, y: 0.25, width: 0.28125, height: 0.25 },
      { id: 'img6', x: 0.359375, y: 0.5, width: 0.28125, height: 0.25 },
      { id: 'img7', x: 0.640625, y: 0.5, width: 0.359375, height: 0.5 },
      { id: 'img8', x: 0.359375, y: 0.75, width: 0.28125, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-22-v2',
    name: '8-22-v2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.45, height: 0.5 },
      { id: 'img3', x: 0, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.45, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.7, y: 0, width: 0.3, height: 0.5 },
      { id: 'img8', x: 0.7, y: 0.5, width: 0.3, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-22-v3',
    name: '8-22-v3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.3, height: 0.5 },
      { id: 'img3', x: 0.3, y: 0, width: 0.45, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.3, y: 0.5, width: 0.45, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-24',
    name: '8-24',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-25',
    name: '8-25',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-38',
    name: '8-38',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.54, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img8', x: 0.75, y: 0.185, width: 0.21, height: 0.63 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-38-r',
    name: '8-38-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img2', x: 0.25, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img6', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img7', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img8', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-39',
    name: '8-39',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-39-r',
    name: '8-39-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-40',
    name: '8-40',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img3', x: 0.6975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.8025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img5', x: 0.54, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-40-r',
    name: '8-40-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img2', x: 0.1975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.3025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.04, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.145, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.04, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.04, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-41',
    name: '8-41',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.535, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img3', x: 0.67833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img4', x: 0.82166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.6425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.75, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.6075, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-41-r',
    name: '8-41-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.1425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-42',
    name: '8-42',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-42-r',
    name: '8-42-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img6', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img8', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-43',
    name: '8-43',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img6', x: 0.75, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img7', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-43-r',
    name: '8-43-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img4', x: 0.25, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img5', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img8', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-44',
    name: '8-44',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.578, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img3', x: 0.578, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.75, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img5', x: 0.578, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.664, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.75, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.836, y: 0.758, width: 0.086, height: 0.172 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-44-r',
    name: '8-44-r',
    images: [
      { id: 'img1', x: 0.078, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img2', x: 0.078, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img3', x: 0.25, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.078, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img5', x: 0.164, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.25, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.336, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-45',
    name: '8-45',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.43, height: 0.57333334 },
      { id: 'img2', x: 0.535, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.6425, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.75, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.8575, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.535, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.3925, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.3925, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-45-r',
    name: '8-45-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.17833333, y: 0.3925, width: 0.14333334, height: 0.43 },
      { id: 'img7', x: 0.32166667, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.535, y: 0.21333333, width: 0.43, height: 0.57333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-46',
    name: '8-46',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img4', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-46-r',
    name: '8-46-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img8', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-47',
    name: '8-47',
    images: [
      { id: 'img1', x: 0.121, y: 0.07, width: 0.258, height: 0.516 },
      { id: 'img2', x: 0.121, y: 0.586, width: 0.258, height: 0.344 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.535, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img8', x: 0.75, y: 0.285, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-47-r',
    name: '8-47-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img6', x: 0.25, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img7', x: 0.621, y: 0.07, width: 0.258, height: 0.516 },
      { id: 'img8', x: 0.621, y: 0.586, width: 0.258, height: 0.344 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-48',
    name: '8-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-48-r',
    name: '8-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-49',
    name: '8-49',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-49-r',
    name: '8-49-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-50',
    name: '8-50',
    images: [
      { id: 'img1', x: 0.1425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.1425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img3', x: 0.1425, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img5', x: 0.83269231, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img6', x: 0.83269231, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img8', x: 0.83269231, y: 0.63230769, width: 0.13230769, height: 0.26461539 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-50-r',
    name: '8-50-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img2', x: 0.16730769, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img3', x: 0.035, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img4', x: 0.16730769, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img5', x: 0.035, y: 0.63230769, width: 0.13230769, height: 0.26461539 },
      { id: 'img6', x: 0.6425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.6425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img8', x: 0.6425, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-51',
    name: '8-51',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-51-r',
    name: '8-51-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img7', x: 0.55, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img8', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-52',
    name: '8-52',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img6', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-52-r',
    name: '8-52-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-53',
    name: '8-53',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.26545455, width: 0.11727273, height: 0.23454545 },
      { id: 'img6', x: 0.65227273, y: 0.26545455, width: 0.15636363, height: 0.4690909 },
      { id: 'img7', x: 0.80863636, y: 0.26545455, width: 0.15636364, height: 0.4690909 },
      { id: 'img8', x: 0.535, y: 0.5, width: 0.11727273, height: 0.23454545 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-53-r',
    name: '8-53-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.26545455, width: 0.15636364, height: 0.4690909 },
      { id: 'img2', x: 0.19136364, y: 0.26545455, width: 0.15636363, height: 0.4690909 },
      { id: 'img3', x: 0.34772727, y: 0.26545455, width: 0.11727273, height: 0.23454545 },
      { id: 'img4', x: 0.34772727, y: 0.5, width: 0.11727273, height: 0.23454545 },
      { id: 'img5', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-54',
    name: '8-54',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.535, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.67833333, y: 0.21333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-55',
    name: '8-55',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img6', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img7', x: 0.82239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img8', x: 0.82239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-56',
    name: '8-56',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-57',
    name: '8-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-58',
    name: '8-58',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-59',
    name: '8-59',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.14140625, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-60',
    name: '8-60',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img5', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img6', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img7', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img8', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-61',
    name: '8-61',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.52, y: 0.155, width: 0.15333333, height: 0.69 },
      { id: 'img7', x: 0.67333333, y: 0.155, width: 0.15333334, height: 0.69 },
      { id: 'img8', x: 0.82666667, y: 0.155, width: 0.15333333, height: 0.69 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-62',
    name: '8-62',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.125, height: 0.5 },
      { id: 'img6', x: 0.875, y: 0, width: 0.125, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img8', x: 0.875, y: 0.5, width: 0.125, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-97',
    name: '8-97',
    images: [
      { id: 'img1', x: 0.03580556, y: 0.1495, width: 0.3505, height: 0.701 },
      { id: 'img2', x: 0.38630556, y: 0.1495, width: 0.07788888, height: 0.3505 },
      { id: 'img3', x: 0.38630556, y: 0.5, width: 0.07788888, height: 0.3505 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-98',
    name: '8-98',
    images: [
      { id: 'img1', x: 0.08666667, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.22666667, y: 0.08, width: 0.18666666, height: 0.84 },
      { id: 'img3', x: 0.08666667, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img5', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-408-h',
    name: '8-408-h',
    images: [
      { id: 'img1', x: 0.12333333, y: 0.12, width: 0.25333334, height: 0.50666667 },
      { id: 'img2', x: 0.12333333, y: 0.62666667, width: 0.12666667, height: 0.25333333 },
      { id: 'img3', x: 0.25, y: 0.62666667, width: 0.12666667, height: 0.25333333 },
      { id: 'img4', x: 0.522, y: 0.12, width: 0.152, height: 0.304 },
      { id: 'img5', x: 0.674, y: 0.12, width: 0.152, height: 0.304 },
      { id: 'img6', x: 0.826, y: 0.12, width: 0.152, height: 0.304 },
      { id: 'img7', x: 0.522, y: 0.424, width: 0.228, height: 0.456 },
      { id: 'img8', x: 0.75, y: 0.424, width: 0.228, height: 0.456 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-407-h',
    name: '8-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.57177419, y: 0.075, width: 0.17822581, height: 0.35645161 },
      { id: 'img6', x: 0.75, y: 0.075, width: 0.17822581, height: 0.35645161 },
      { id: 'img7', x: 0.57177419, y: 0.43145161, width: 0.10967742, height: 0.49354839 },
      { id: 'img8', x: 0.68145161, y: 0.43145161, width: 0.2467742, height: 0.49354839 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-406-h',
    name: '8-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15789474, height: 0.69230769 },
      { id: 'img2', x: 0.15789474, y: 0, width: 0.17105262, height: 0.33333333 },
      { id: 'img3', x: 0.32894736, y: 0, width: 0.17105264, height: 0.33333333 },
      { id: 'img4', x: 0.15789474, y: 0.33333333, width: 0.34210526, height: 0.66666667 },
      { id: 'img5', x: 0, y: 0.69230769, width: 0.15789474, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img7', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img8', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-405-h',
    name: '8-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img2', x: 0.26470588, y: 0, width: 0.23529412, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.24242424, height: 0.46969697 },
      { id: 'img5', x: 0.74242424, y: 0, width: 0.25757576, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.46969697, width: 0.12121212, height: 0.53030303 },
      { id: 'img7', x: 0.62121212, y: 0.46969697, width: 0.12121212, height: 0.53030303 },
      { id: 'img8', x: 0.74242424, y: 0.5, width: 0.25757576, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-404-h',
    name: '8-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1, height: 0.5 },
      { id: 'img2', x: 0.1, y: 0, width: 0.2, height: 1 },
      { id: 'img3', x: 0.3, y: 0, width: 0.2, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.1, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-403-h',
    name: '8-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22807017, height: 1 },
      { id: 'img2', x: 0.22807017, y: 0, width: 0.15789474, height: 0.69230769 },
      { id: 'img3', x: 0.38596491, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img4', x: 0.38596491, y: 0.5, width: 0.11403509, height: 0.5 },
      { id: 'img5', x: 0.22807017, y: 0.69230769, width: 0.15789474, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img7', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img8', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-402-h',
    name: '8-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24285714, height: 1 },
      { id: 'img2', x: 0.24285714, y: 0, width: 0.12857143, height: 0.52941176 },
      { id: 'img3', x: 0.37142857, y: 0, width: 0.12857143, height: 0.52941176 },
      { id: 'img4', x: 0.24285714, y: 0.52941176, width: 0.25714286, height: 0.47058824 },
      { id: 'img5', x: 0.5, y: 0, width: 0.24285714, height: 1 },
      { id: 'img6', x: 0.74285714, y: 0, width: 0.12857143, height: 0.52941176 },
      { id: 'img7', x: 0.87142857, y: 0, width: 0.12857143, height: 0.52941176 },
      { id: 'img8', x: 0.74285714, y: 0.52941176, width: 0.25714286, height: 0.47058824 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-401-h',
    name: '8-401-h',
    images: [
      { id: 'img1', x: 0.025, y: 0.12392857, width: 0.11571429, height: 0.23142857 },
      { id: 'img2', x: 0.14071429, y: 0.12392857, width: 0.16714285, height: 0.75214286 },
      { id: 'img3', x: 0.30785714, y: 0.12392857, width: 0.16714286, height: 0.75214286 },
      { id: 'img4', x: 0.025, y: 0.35535714, width: 0.11571429, height: 0.52071429 },
      { id: 'img5', x: 0.5, y: 0, width: 0.2, height: 1 },
      { id: 'img6', x: 0.7, y: 0, width: 0.2, height: 1 },
      { id: 'img7', x: 0.9, y: 0, width: 0.1, height: 0.5 },
      { id: 'img8', x: 0.9, y: 0.5, width: 0.1, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-400-h',
    name: '8-400-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.2, height: 1 },
      { id: 'img2', x: 0.2, y: 0, width: 0.2, height: 1 },
      { id: 'img3', x: 0.4, y: 0, width: 0.1, height: 0.5 },
      { id: 'img4', x: 0.4, y: 0.5, width: 0.1, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.1, height: 0.5 },
      { id: 'img6', x: 0.6, y: 0, width: 0.2, height: 1 },
      { id: 'img7', x: 0.8, y: 0, width: 0.2, height: 1 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.1, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-408-s',
    name: '8-408-s',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.3, height: 0.4 },
      { id: 'img2', x: 0.35, y: 0, width: 0.15, height: 0.2 },
      { id: 'img3', x: 0.35, y: 0.2, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.05, y: 0.4, width: 0.45, height: 0.6 },
      { id: 'img5', x: 0.5, y: 0, width: 0.3, height: 0.4 },
      { id: 'img6', x: 0.8, y: 0, width: 0.15, height: 0.2 },
      { id: 'img7', x: 0.8, y: 0.2, width: 0.15, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0.4, width: 0.45, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-407-s',
    name: '8-407-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33006536 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33006536 },
      { id: 'img3', x: 0, y: 0.33006536, width: 0.5, height: 0.66993464 },
      { id: 'img4', x: 0.5, y: 0, width: 0.24, height: 0.30392157 },
      { id: 'img5', x: 0.74, y: 0, width: 0.26, height: 0.33006536 },
      { id: 'img6', x: 0.5, y: 0.30392157, width: 0.24, height: 0.69607843 },
      { id: 'img7', x: 0.74, y: 0.33006536, width: 0.26, height: 0.33986928 },
      { id: 'img8', x: 0.74, y: 0.66993464, width: 0.26, height: 0.33006536 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-406-s',
    name: '8-406-s',
    images: [
      { id: 'img1', x: 0.0375, y: 0.13571428, width: 0.24285715, height: 0.72857144 },
      { id: 'img2', x: 0.28035715, y: 0.13571428, width: 0.18214285, height: 0.24285715 },
      { id: 'img3', x: 0.28035715, y: 0.37857143, width: 0.18214285, height: 0.24285714 },
      { id: 'img4', x: 0.28035715, y: 0.62142857, width: 0.18214285, height: 0.24285715 },
      { id: 'img5', x: 0.5375, y: 0.13571428, width: 0.24285715, height: 0.72857144 },
      { id: 'img6', x: 0.78035715, y: 0.13571428, width: 0.18214285, height: 0.24285715 },
      { id: 'img7', x: 0.78035715, y: 0.37857143, width: 0.18214285, height: 0.24285714 },
      { id: 'img8', x: 0.78035715, y: 0.62142857, width: 0.18214285, height: 0.24285715 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-405-s',
    name: '8-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img2', x: 0.38571429, y: 0, width: 0.11428571, height: 0.33098592 },
      { id: 'img3', x: 0.38571429, y: 0.33098592, width: 0.11428571, height: 0.33802816 },
      { id: 'img4', x: 0, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img5', x: 0.38571429, y: 0.66901408, width: 0.11428571, height: 0.33098592 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33098592 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33098592 },
      { id: 'img8', x: 0.5, y: 0.33098592, width: 0.5, height: 0.66901408 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-404-s',
    name: '8-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.69230769 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.69230769 },
      { id: 'img3', x: 0, y: 0.69230769, width: 0.25, height: 0.30769231 },
      { id: 'img4', x: 0.25, y: 0.69230769, width: 0.25, height: 0.30769231 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.69230769 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.69230769 },
      { id: 'img7', x: 0.5, y: 0.69230769, width: 0.25, height: 0.30769231 },
      { id: 'img8', x: 0.75, y: 0.69230769, width: 0.25, height: 0.30769231 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-403-s',
    name: '8-403-s',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.05, y: 0.6, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.18333333, y: 0.6, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.31666667, y: 0.6, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-402-s',
    name: '8-402-s',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-401-s',
    name: '8-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.64285714 },
      { id: 'img5', x: 0.5, y: 0.64285714, width: 0.125, height: 0.35714286 },
      { id: 'img6', x: 0.625, y: 0.64285714, width: 0.125, height: 0.35714286 },
      { id: 'img7', x: 0.75, y: 0.64285714, width: 0.125, height: 0.35714286 },
      { id: 'img8', x: 0.875, y: 0.64285714, width: 0.125, height: 0.35714286 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-400-s',
    name: '8-400-s',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-408-v',
    name: '8-408-v',
    images: [
      { id: 'img1', x: 0.0475, y: 0.05, width: 0.405, height: 0.36 },
      { id: 'img2', x: 0.0475, y: 0.41, width: 0.405, height: 0.36 },
      { id: 'img3', x: 0.0475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img4', x: 0.25, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img5', x: 0.5475, y: 0.05, width: 0.405, height: 0.36 },
      { id: 'img6', x: 0.5475, y: 0.41, width: 0.405, height: 0.36 },
      { id: 'img7', x: 0.5475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img8', x: 0.75, y: 0.77, width: 0.2025, height: 0.18 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-407-v',
    name: '8-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.2 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.2 },
      { id: 'img3', x: 0, y: 0.2, width: 0.25, height: 0.2 },
      { id: 'img4', x: 0.25, y: 0.2, width: 0.25, height: 0.2 },
      { id: 'img5', x: 0, y: 0.4, width: 0.5, height: 0.4 },
      { id: 'img6', x: 0, y: 0.8, width: 0.25, height: 0.2 },
      { id: 'img7', x: 0.25, y: 0.8, width: 0.25, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-406-v',
    name: '8-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.48571428 },
      { id: 'img2', x: 0, y: 0.48571428, width: 0.26470588, height: 0.25714286 },
      { id: 'img3', x: 0.26470588, y: 0.48571428, width: 0.23529412, height: 0.51428572 },
      { id: 'img4', x: 0, y: 0.74285714, width: 0.26470588, height: 0.25714286 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.48571428 },
      { id: 'img6', x: 0.5, y: 0.48571428, width: 0.26470588, height: 0.25714286 },
      { id: 'img7', x: 0.76470588, y: 0.48571428, width: 0.23529412, height: 0.51428572 },
      { id: 'img8', x: 0.5, y: 0.74285714, width: 0.26470588, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-405-v',
    name: '8-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.22222222 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.22222222 },
      { id: 'img5', x: 0.5, y: 0.22222222, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.66666667, y: 0.22222222, width: 0.16666666, height: 0.33333334 },
      { id: 'img7', x: 0.83333333, y: 0.22222222, width: 0.16666667, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.55555556, width: 0.5, height: 0.44444444 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-404-v',
    name: '8-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.29545455, height: 0.57323232 },
      { id: 'img2', x: 0.29545455, y: 0, width: 0.20454545, height: 0.39141414 },
      { id: 'img3', x: 0.29545455, y: 0.39141414, width: 0.20454545, height: 0.18181818 },
      { id: 'img4', x: 0, y: 0.57323232, width: 0.5, height: 0.42676768 },
      { id: 'img5', x: 0.5, y: 0, width: 0.29545455, height: 0.57323232 },
      { id: 'img6', x: 0.79545455, y: 0, width: 0.20454545, height: 0.39141414 },
      { id: 'img7', x: 0.79545455, y: 0.39141414, width: 0.20454545, height: 0.18181818 },
      { id: 'img8', x: 0.5, y: 0.57323232, width: 0.5, height: 0.42676768 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-403-v',
    name: '8-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.23529412, height: 0.51428572 },
      { id: 'img6', x: 0.73529412, y: 0, width: 0.26470588, height: 0.25714286 },
      { id: 'img7', x: 0.73529412, y: 0.25714286, width: 0.26470588, height: 0.25714286 },
      { id: 'img8', x: 0.5, y: 0.51428572, width: 0.5, height: 0.48571428 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-402-v',
    name: '8-402-v',
    images: [
      { id: 'img1', x: 0.0375, y: 0.14354839, width: 0.24677419, height: 0.49354838 },
      { id: 'img2', x: 0.28427419, y: 0.14354839, width: 0.17822581, height: 0.35645161 },
      { id: 'img3', x: 0.28427419, y: 0.5, width: 0.17822581, height: 0.35645161 },
      { id: 'img4', x: 0.0375, y: 0.63709677, width: 0.24677419, height: 0.21935484 },
      { id: 'img5', x: 0.5375, y: 0.14354839, width: 0.24677419, height: 0.49354838 },
      { id: 'img6', x: 0.78427419, y: 0.14354839, width: 0.17822581, height: 0.35645161 },
      { id: 'img7', x: 0.78427419, y: 0.5, width: 0.17822581, height: 0.35645161 },
      { id: 'img8', x: 0.5375, y: 0.63709677, width: 0.24677419, height: 0.21935484 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-401-v',
    name: '8-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5375, y: 0.14354839, width: 0.17822581, height: 0.35645161 },
      { id: 'img6', x: 0.71572581, y: 0.14354839, width: 0.24677419, height: 0.21935484 },
      { id: 'img7', x: 0.71572581, y: 0.36290323, width: 0.24677419, height: 0.49354838 },
      { id: 'img8', x: 0.5375, y: 0.5, width: 0.17822581, height: 0.35645161 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-400-v',
    name: '8-400-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.28666667, height: 0.57333334 },
      { id: 'img2', x: 0.32166667, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.14166667, width: 0.14333333, height: 0.28666666 },
      { id: 'img5', x: 0.67833333, y: 0.14166667, width: 0.14333334, height: 0.28666666 },
      { id: 'img6', x: 0.82166667, y: 0.14166667, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.535, y: 0.42833333, width: 0.215, height: 0.43 },
      { id: 'img8', x: 0.75, y: 0.42833333, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-407-h-2',
    name: '8-407-h-2',
    images: [
      { id: 'img1', x: 0.08083333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img2', x: 0.27416667, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img3', x: 0.27416667, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.27416667, y: 0.645, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.5325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.75, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.5325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-406-h-2',
    name: '8-406-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img2', x: 0.2085, y: 0.1265, width: 0.083, height: 0.3735 },
      { id: 'img3', x: 0.2915, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img4', x: 0.02175, y: 0.5, width: 0.18675, height: 0.3735 },
      { id: 'img5', x: 0.2085, y: 0.5, width: 0.083, height: 0.3735 },
      { id: 'img6', x: 0.2915, y: 0.5, width: 0.18675, height: 0.3735 },
      { id: 'img7', x: 0.52175, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img8', x: 0.75, y: 0.27175, width: 0.22825, height: 0.4565 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-406-h-3',
    name: '8-406-h-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.59291667, y: 0.065, width: 0.09666666, height: 0.435 },
      { id: 'img6', x: 0.68958333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.59291667, y: 0.5, width: 0.09666666, height: 0.435 },
      { id: 'img8', x: 0.68958333, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-405-h-2',
    name: '8-405-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img2', x: 0.18775, y: 0.1265, width: 0.1245, height: 0.249 },
      { id: 'img3', x: 0.31225, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img4', x: 0.18775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img5', x: 0.18775, y: 0.6245, width: 0.1245, height: 0.249 },
      { id: 'img6', x: 0.573625, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img7', x: 0.739625, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img8', x: 0.739625, y: 0.5, width: 0.18675, height: 0.3735 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-405-h-3',
    name: '8-405-h-3',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.58 },
      { id: 'img2', x: 0.105, y: 0.645, width: 0.145, height: 0.29 },
      { id: 'img3', x: 0.25, y: 0.645, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.576, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img5', x: 0.692, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img6', x: 0.808, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img7', x: 0.576, y: 0.587, width: 0.174, height: 0.348 },
      { id: 'img8', x: 0.75, y: 0.587, width: 0.174, height: 0.348 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-405-h-4',
    name: '8-405-h-4',
    images: [
      { id: 'img1', x: 0.076, y: 0.065, width: 0.174, height: 0.348 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.174, height: 0.348 },
      { id: 'img3', x: 0.076, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img4', x: 0.192, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img5', x: 0.308, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img6', x: 0.605, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img7', x: 0.75, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img8', x: 0.605, y: 0.355, width: 0.29, height: 0.58 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-404-h-2',
    name: '8-404-h-2',
    images: [
      { id: 'img1', x: 0.021875, y: 0.1715, width: 0.146, height: 0.657 },
      { id: 'img2', x: 0.167875, y: 0.1715, width: 0.16425, height: 0.3285 },
      { id: 'img3', x: 0.332125, y: 0.1715, width: 0.146, height: 0.657 },
      { id: 'img4', x: 0.167875, y: 0.5, width: 0.16425, height: 0.3285 },
      { id: 'img5', x: 0.521875, y: 0.1715, width: 0.146, height: 0.657 },
      { id: 'img6', x: 0.667875, y: 0.1715, width: 0.16425, height: 0.3285 },
      { id: 'img7', x: 0.832125, y: 0.1715, width: 0.146, height: 0.657 },
      { id: 'img8', x: 0.667875, y: 0.5, width: 0.16425, height: 0.3285 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-404-h-3',
    name: '8-404-h-3',
    images: [
      { id: 'img1', x: 0.03477778, y: 0.202, width: 0.13244444, height: 0.596 },
      { id: 'img2', x: 0.16722222, y: 0.202, width: 0.298, height: 0.596 },
      { id: 'img3', x: 0.5, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0.72222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.72222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-403-h-2',
    name: '8-403-h-2',
    images: [
      { id: 'img1', x: 0.02187179, y: 0.0695, width: 0.13246154, height: 0.59607692 },
      { id: 'img2', x: 0.15433333, y: 0.0695, width: 0.19133334, height: 0.861 },
      { id: 'img3', x: 0.34566667, y: 0.0695, width: 0.13246154, height: 0.59607692 },
      { id: 'img4', x: 0.02187179, y: 0.66557692, width: 0.13246154, height: 0.26492308 },
      { id: 'img5', x: 0.34566667, y: 0.66557692, width: 0.13246154, height: 0.26492308 },
      { id: 'img6', x: 0.58810256, y: 0.0695, width: 0.19133334, height: 0.861 },
      { id: 'img7', x: 0.7794359, y: 0.0695, width: 0.13246154, height: 0.59607692 },
      { id: 'img8', x: 0.7794359, y: 0.66557692, width: 0.13246154, height: 0.26492308 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-402-h-2',
    name: '8-402-h-2',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.54458333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img4', x: 0.64125, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.85875, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img6', x: 0.54458333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img7', x: 0.64125, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.85875, y: 0.5, width: 0.09666667, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-401-h-2',
    name: '8-401-h-2',
    images: [
      { id: 'img1', x: 0.02633333, y: 0.1645, width: 0.14911111, height: 0.671 },
      { id: 'img2', x: 0.17544444, y: 0.1645, width: 0.14911112, height: 0.671 },
      { id: 'img3', x: 0.32455556, y: 0.1645, width: 0.14911111, height: 0.671 },
      { id: 'img4', x: 0.52194771, y: 0.1645, width: 0.14911111, height: 0.671 },
      { id: 'img5', x: 0.67105882, y: 0.1645, width: 0.07894118, height: 0.35523529 },
      { id: 'img6', x: 0.75, y: 0.1645, width: 0.07894118, height: 0.35523529 },
      { id: 'img7', x: 0.82894118, y: 0.1645, width: 0.14911111, height: 0.671 },
      { id: 'img8', x: 0.67105882, y: 0.51973529, width: 0.15788236, height: 0.31576471 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-400-h-2',
    name: '8-400-h-2',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.605, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img4', x: 0.70166667, y: 0.065, width: 0.09666666, height: 0.435 },
      { id: 'img5', x: 0.79833333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img6', x: 0.605, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img7', x: 0.70166667, y: 0.5, width: 0.09666666, height: 0.435 },
      { id: 'img8', x: 0.79833333, y: 0.5, width: 0.09666667, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-407-s-2',
    name: '8-407-s-2',
    images: [
      { id: 'img1', x: 0.05721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img2', x: 0.05721591, y: 0.57909091, width: 0.13346591, height: 0.17795454 },
      { id: 'img3', x: 0.19068182, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img4', x: 0.30931818, y: 0.57909091, width: 0.13346591, height: 0.17795454 },
      { id: 'img5', x: 0.05721591, y: 0.75704545, width: 0.13346591, height: 0.17795455 },
      { id: 'img6', x: 0.30931818, y: 0.75704545, width: 0.13346591, height: 0.17795455 },
      { id: 'img7', x: 0.586875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img8', x: 0.586875, y: 0.5, width: 0.32625, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-406-s-2',
    name: '8-406-s-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.5, y: 0.77142857, width: 0.16666667, height: 0.22857143 },
      { id: 'img7', x: 0.66666667, y: 0.77142857, width: 0.16666666, height: 0.22857143 },
      { id: 'img8', x: 0.83333333, y: 0.77142857, width: 0.16666667, height: 0.22857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-406-s-3',
    name: '8-406-s-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.22857143 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img4', x: 0, y: 0.22857143, width: 0.25, height: 0.77142857 },
      { id: 'img5', x: 0.25, y: 0.22857143, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-405-s-2',
    name: '8-405-s-2',
    images: [
      { id: 'img1', x: 0.06875, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img2', x: 0.21375, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img3', x: 0.21375, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.06875, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.21375, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.55721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img7', x: 0.55721591, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img8', x: 0.67585227, y: 0.57909091, width: 0.26693182, height: 0.35590909 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-405-s-3',
    name: '8-405-s-3',
    images: [
      { id: 'img1', x: 0.03255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img2', x: 0.31088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img3', x: 0.31088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img4', x: 0.31088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img5', x: 0.31088542, y: 0.70875, width: 0.1565625, height: 0.20875 },
      { id: 'img6', x: 0.60264706, y: 0.0825, width: 0.14735294, height: 0.44205882 },
      { id: 'img7', x: 0.75, y: 0.0825, width: 0.14735294, height: 0.44205882 },
      { id: 'img8', x: 0.60264706, y: 0.52455882, width: 0.29470588, height: 0.39294118 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-404-s-2',
    name: '8-404-s-2',
    images: [
      { id: 'img1', x: 0.09647059, y: 0.065, width: 0.30705882, height: 0.40941176 },
      { id: 'img2', x: 0.09647059, y: 0.47441176, width: 0.15352941, height: 0.46058824 },
      { id: 'img3', x: 0.25, y: 0.47441176, width: 0.15352941, height: 0.46058824 },
      { id: 'img4', x: 0.56875, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.78625, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img6', x: 0.56875, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.78625, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img8', x: 0.56875, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-404-s-3',
    name: '8-404-s-3',
    images: [
      { id: 'img1', x: 0.03254167, y: 0.193, width: 0.20466666, height: 0.614 },
      { id: 'img2', x: 0.23720833, y: 0.193, width: 0.23025, height: 0.307 },
      { id: 'img3', x: 0.23720833, y: 0.5, width: 0.23025, height: 0.307 },
      { id: 'img4', x: 0.5658, y: 0.193, width: 0.1228, height: 0.3684 },
      { id: 'img5', x: 0.6886, y: 0.193, width: 0.1228, height: 0.3684 },
      { id: 'img6', x: 0.8114, y: 0.193, width: 0.1228, height: 0.3684 },
      { id: 'img7', x: 0.5658, y: 0.5614, width: 0.1842, height: 0.2456 },
      { id: 'img8', x: 0.75, y: 0.5614, width: 0.1842, height: 0.2456 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-403-s-2',
    name: '8-403-s-2',
    images: [
      { id: 'img1', x: 0.03261538, y: 0.186, width: 0.14492308, height: 0.43476923 },
      { id: 'img2', x: 0.17753846, y: 0.186, width: 0.14492308, height: 0.43476923 },
      { id: 'img3', x: 0.32246154, y: 0.186, width: 0.14492308, height: 0.43476923 },
      { id: 'img4', x: 0.03261538, y: 0.62076923, width: 0.14492308, height: 0.19323077 },
      { id: 'img5', x: 0.17753846, y: 0.62076923, width: 0.14492308, height: 0.19323077 },
      { id: 'img6', x: 0.32246154, y: 0.62076923, width: 0.14492308, height: 0.19323077 },
      { id: 'img7', x: 0.54066667, y: 0.186, width: 0.20933333, height: 0.628 },
      { id: 'img8', x: 0.75, y: 0.186, width: 0.20933333, height: 0.628 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-403-s-3',
    name: '8-403-s-3',
    images: [
      { id: 'img1', x: 0.06375, y: 0.06541667, width: 0.3725, height: 0.49666666 },
      { id: 'img2', x: 0.06375, y: 0.56208333, width: 0.12416667, height: 0.3725 },
      { id: 'img3', x: 0.18791667, y: 0.56208333, width: 0.12416666, height: 0.3725 },
      { id: 'img4', x: 0.31208333, y: 0.56208333, width: 0.12416667, height: 0.3725 },
      { id: 'img5', x: 0.56375, y: 0.09645833, width: 0.18625, height: 0.55875 },
      { id: 'img6', x: 0.75, y: 0.09645833, width: 0.18625, height: 0.55875 },
      { id: 'img7', x: 0.56375, y: 0.65520833, width: 0.18625, height: 0.24833334 },
      { id: 'img8', x: 0.75, y: 0.65520833, width: 0.18625, height: 0.24833334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-403-s-4',
    name: '8-403-s-4',
    images: [
      { id: 'img1', x: 0.0328, y: 0.138, width: 0.2172, height: 0.2896 },
      { id: 'img2', x: 0.25, y: 0.138, width: 0.2172, height: 0.2896 },
      { id: 'img3', x: 0.0328, y: 0.4276, width: 0.1448, height: 0.4344 },
      { id: 'img4', x: 0.1776, y: 0.4276, width: 0.1448, height: 0.4344 },
      { id: 'img5', x: 0.3224, y: 0.4276, width: 0.1448, height: 0.4344 },
      { id: 'img6', x: 0.54579487, y: 0.138, width: 0.24133334, height: 0.724 },
      { id: 'img7', x: 0.78712821, y: 0.138, width: 0.16707692, height: 0.50123077 },
      { id: 'img8', x: 0.78712821, y: 0.63923077, width: 0.16707692, height: 0.22276923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-402-s-2',
    name: '8-402-s-2',
    images: [
      { id: 'img1', x: 0.06357143, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img2', x: 0.18785714, y: 0.065, width: 0.12428572, height: 0.37285714 },
      { id: 'img3', x: 0.31214286, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img4', x: 0.06357143, y: 0.43785714, width: 0.37285714, height: 0.49714286 },
      { id: 'img5', x: 0.56357143, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img6', x: 0.68785714, y: 0.065, width: 0.12428572, height: 0.37285714 },
      { id: 'img7', x: 0.81214286, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img8', x: 0.56357143, y: 0.43785714, width: 0.37285714, height: 0.49714286 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-401-s-2',
    name: '8-401-s-2',
    images: [
      { id: 'img1', x: 0.04125, y: 0.06510417, width: 0.104375, height: 0.313125 },
      { id: 'img2', x: 0.145625, y: 0.06510417, width: 0.104375, height: 0.313125 },
      { id: 'img3', x: 0.25, y: 0.06510417, width: 0.104375, height: 0.313125 },
      { id: 'img4', x: 0.354375, y: 0.06510417, width: 0.104375, height: 0.313125 },
      { id: 'img5', x: 0.04125, y: 0.37822917, width: 0.4175, height: 0.55666666 },
      { id: 'img6', x: 0.54125, y: 0.0825, width: 0.27833333, height: 0.835 },
      { id: 'img7', x: 0.81958333, y: 0.0825, width: 0.13916667, height: 0.4175 },
      { id: 'img8', x: 0.81958333, y: 0.5, width: 0.13916667, height: 0.4175 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-407-v-2',
    name: '8-407-v-2',
    images: [
      { id: 'img1', x: 0.0788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img2', x: 0.0788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img3', x: 0.0788125, y: 0.65216667, width: 0.342375, height: 0.30433333 },
      { id: 'img4', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img5', x: 0.59198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img6', x: 0.75, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img7', x: 0.59198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img8', x: 0.75, y: 0.81603846, width: 0.15801923, height: 0.14046154 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-407-v-3',
    name: '8-407-v-3',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img3', x: 0.25, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img4', x: 0.09198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img5', x: 0.25, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img6', x: 0.5788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img7', x: 0.5788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img8', x: 0.5788125, y: 0.65216667, width: 0.342375, height: 0.30433333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-406-v-2',
    name: '8-406-v-2',
    images: [
      { id: 'img1', x: 0.03259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img2', x: 0.03259375, y: 0.5, width: 0.4348125, height: 0.3865 },
      { id: 'img3', x: 0.54538235, y: 0.1135, width: 0.20461765, height: 0.18188235 },
      { id: 'img4', x: 0.75, y: 0.1135, width: 0.20461765, height: 0.18188235 },
      { id: 'img5', x: 0.54538235, y: 0.29538235, width: 0.20461765, height: 0.4092353 },
      { id: 'img6', x: 0.75, y: 0.29538235, width: 0.20461765, height: 0.4092353 },
      { id: 'img7', x: 0.54538235, y: 0.70461765, width: 0.20461765, height: 0.18188235 },
      { id: 'img8', x: 0.75, y: 0.70461765, width: 0.20461765, height: 0.18188235 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-406-v-3',
    name: '8-406-v-3',
    images: [
      { id: 'img1', x: 0.04538235, y: 0.1135, width: 0.20461765, height: 0.18188235 },
      { id: 'img2', x: 0.25, y: 0.1135, width: 0.20461765, height: 0.18188235 },
      { id: 'img3', x: 0.04538235, y: 0.29538235, width: 0.20461765, height: 0.4092353 },
      { id: 'img4', x: 0.25, y: 0.29538235, width: 0.20461765, height: 0.4092353 },
      { id: 'img5', x: 0.04538235, y: 0.70461765, width: 0.20461765, height: 0.18188235 },
      { id: 'img6', x: 0.25, y: 0.70461765, width: 0.20461765, height: 0.18188235 },
      { id: 'img7', x: 0.53259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img8', x: 0.53259375, y: 0.5, width: 0.4348125, height: 0.3865 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-406-v-4',
    name: '8-406-v-4',
    images: [
      { id: 'img1', x: 0.05924821, y: 0.0435, width: 0.38150358, height: 0.33911429 },
      { id: 'img2', x: 0.05924821, y: 0.38261429, width: 0.11738572, height: 0.23477142 },
      { id: 'img3', x: 0.17663393, y: 0.38261429, width: 0.26411786, height: 0.23477142 },
      { id: 'img4', x: 0.05924821, y: 0.61738571, width: 0.38150358, height: 0.33911429 },
      { id: 'img5', x: 0.55924821, y: 0.0435, width: 0.38150358, height: 0.33911429 },
      { id: 'img6', x: 0.55924821, y: 0.38261429, width: 0.11738572, height: 0.23477142 },
      { id: 'img7', x: 0.67663393, y: 0.38261429, width: 0.26411786, height: 0.23477142 },
      { id: 'img8', x: 0.55924821, y: 0.61738571, width: 0.38150358, height: 0.33911429 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-405-v-2',
    name: '8-405-v-2',
    images: [
      { id: 'img1', x: 0.10790385, y: 0.0895, width: 0.2841923, height: 0.56838462 },
      { id: 'img2', x: 0.10790385, y: 0.65788462, width: 0.2841923, height: 0.25261538 },
      { id: 'img3', x: 0.53267647, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img4', x: 0.75, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img5', x: 0.53267647, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img6', x: 0.75, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img7', x: 0.53267647, y: 0.71732353, width: 0.21732353, height: 0.19317647 },
      { id: 'img8', x: 0.75, y: 0.71732353, width: 0.21732353, height: 0.19317647 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-405-v-3',
    name: '8-405-v-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.5, width: 0.435, height: 0.38666667 },
      { id: 'img3', x: 0.5325, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.6775, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.8225, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.355, width: 0.435, height: 0.38666667 },
      { id: 'img7', x: 0.5325, y: 0.74166667, width: 0.2175, height: 0.19333333 },
      { id: 'img8', x: 0.75, y: 0.74166667, width: 0.2175, height: 0.19333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-404-v-2',
    name: '8-404-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.52416667, width: 0.435, height: 0.38666666 },
      { id: 'img4', x: 0.5325, y: 0.152, width: 0.174, height: 0.348 },
      { id: 'img5', x: 0.7065, y: 0.152, width: 0.261, height: 0.232 },
      { id: 'img6', x: 0.7065, y: 0.384, width: 0.261, height: 0.232 },
      { id: 'img7', x: 0.5325, y: 0.5, width: 0.174, height: 0.348 },
      { id: 'img8', x: 0.7065, y: 0.616, width: 0.261, height: 0.232 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-404-v-3',
    name: '8-404-v-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.152, width: 0.261, height: 0.232 },
      { id: 'img2', x: 0.2935, y: 0.152, width: 0.174, height: 0.348 },
      { id: 'img3', x: 0.0325, y: 0.384, width: 0.261, height: 0.232 },
      { id: 'img4', x: 0.2935, y: 0.5, width: 0.174, height: 0.348 },
      { id: 'img5', x: 0.0325, y: 0.616, width: 0.261, height: 0.232 },
      { id: 'img6', x: 0.5325, y: 0.08916667, width: 0.435, height: 0.38666666 },
      { id: 'img7', x: 0.5325, y: 0.47583333, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.75, y: 0.47583333, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-403-v-2',
    name: '8-403-v-2',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.28092308 },
      { id: 'img2', x: 0.09198077, y: 0.32442308, width: 0.31603846, height: 0.63207692 },
      { id: 'img3', x: 0.56325, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img4', x: 0.75, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img5', x: 0.56325, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img6', x: 0.75, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img7', x: 0.56325, y: 0.583, width: 0.18675, height: 0.3735 },
      { id: 'img8', x: 0.75, y: 0.583, width: 0.18675, height: 0.3735 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-403-v-3',
    name: '8-403-v-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.2825, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.2825, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.5325, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.6775, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.8225, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.355, width: 0.2175, height: 0.19333333 },
      { id: 'img7', x: 0.75, y: 0.355, width: 0.2175, height: 0.19333333 },
      { id: 'img8', x: 0.5325, y: 0.54833333, width: 0.435, height: 0.38666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-401-v-2',
    name: '8-401-v-2',
    images: [
      { id: 'img1', x: 0.05425, y: 0.065, width: 0.261, height: 0.522 },
      { id: 'img2', x: 0.31525, y: 0.065, width: 0.1305, height: 0.261 },
      { id: 'img3', x: 0.31525, y: 0.326, width: 0.1305, height: 0.261 },
      { id: 'img4', x: 0.05425, y: 0.587, width: 0.3915, height: 0.348 },
      { id: 'img5', x: 0.5325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.75, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.5325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  }
];
