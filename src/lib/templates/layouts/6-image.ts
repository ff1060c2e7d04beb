/*
 * Supplies a fixed catalogue of six-image spread layouts as plain data, with no logic of its own.
 * Each entry pairs six rectangles with one or more orientation tags: HORIZONTAL, VERTICAL or
 * SQUARE. Positions and sizes are fractions of the whole spread, with x and width measured across
 * and y and height measured down, so a layout scales to whatever size it is drawn at. Many entries
 * come in pairs whose left and right halves trade places. The type import is erased when compiled,
 * so loading the module only builds the array.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Image ids restart at img1 in each template, so they identify a slot only together with the
 * template id, and swapped halves renumber slots: the large image is img1 in 6-14 but img6 in
 * 6-14-r. Edges must meet after rounding, so when changing an x or width, adjust its neighbour
 * too. In 6-14 the lower row runs 0.5 + 0.16666667 = 0.66666667, + 0.16666666 = 0.83333333, +
 * 0.16666667 = 1; the middle width is one digit smaller so that the row ends exactly at the edge.
 * The readonly type blocks adding or removing entries at compile time but does not freeze the
 * array at run time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '6-14',
    name: '6-14',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-r',
    name: '6-14-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-sm',
    name: '6-14-sm',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.68333334, y: 0.5, width: 0.13333332, height: 0.4 },
      { id: 'img6', x: 0.81666666, y: 0.5, width: 0.13333334, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-sm-r',
    name: '6-14-sm-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img4', x: 0.18333334, y: 0.5, width: 0.13333332, height: 0.4 },
      { id: 'img5', x: 0.31666666, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.4, height: 0.8 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H',
    name: '6-02-H',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.22222222, height: 1 },
      { id: 'img3', x: 0.72222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.72222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-reversed',
    name: '6-02-H-reversed',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.27777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-sm',
    name: '6-02-H-sm',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.3875, height: 0.775 },
      { id: 'img2', x: 0.55625, y: 0.1125, width: 0.17222222, height: 0.775 },
      { id: 'img3', x: 0.72847222, y: 0.1125, width: 0.08611111, height: 0.3875 },
      { id: 'img4', x: 0.81458333, y: 0.1125, width: 0.12916667, height: 0.3875 },
      { id: 'img5', x: 0.72847222, y: 0.5, width: 0.08611111, height: 0.3875 },
      { id: 'img6', x: 0.81458333, y: 0.5, width: 0.12916667, height: 0.3875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-sm-r',
    name: '6-02-H-sm-r',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.12916667, height: 0.3875 },
      { id: 'img2', x: 0.18541667, y: 0.1125, width: 0.08611111, height: 0.3875 },
      { id: 'img3', x: 0.27152778, y: 0.1125, width: 0.17222222, height: 0.775 },
      { id: 'img4', x: 0.05625, y: 0.5, width: 0.12916667, height: 0.3875 },
      { id: 'img5', x: 0.18541667, y: 0.5, width: 0.08611111, height: 0.3875 },
      { id: 'img6', x: 0.55625, y: 0.1125, width: 0.3875, height: 0.775 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-03-H',
    name: '6-03-H',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H',
    name: '6-01-H',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-reversed',
    name: '6-01-H-reversed',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-sm',
    name: '6-01-H-sm',
    images: [
      { id: 'img1', x: 0.0490625, y: 0.098125, width: 0.26791666, height: 0.80375 },
      { id: 'img2', x: 0.31697916, y: 0.098125, width: 0.13395834, height: 0.26791666 },
      { id: 'img3', x: 0.31697916, y: 0.36604166, width: 0.13395834, height: 0.26791668 },
      { id: 'img4', x: 0.31697916, y: 0.63395834, width: 0.13395834, height: 0.26791666 },
      { id: 'img5', x: 0.5490625, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img6', x: 0.75, y: 0.098125, width: 0.2009375, height: 0.80375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-sm-r',
    name: '6-01-H-sm-r',
    images: [
      { id: 'img1', x: 0.0490625, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img2', x: 0.25, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img3', x: 0.5490625, y: 0.098125, width: 0.13395834, height: 0.26791666 },
      { id: 'img4', x: 0.68302084, y: 0.098125, width: 0.26791666, height: 0.80375 },
      { id: 'img5', x: 0.5490625, y: 0.36604166, width: 0.13395834, height: 0.26791668 },
      { id: 'img6', x: 0.5490625, y: 0.63395834, width: 0.13395834, height: 0.26791666 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-0-v',
    name: '6-0-v',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.25, height: 0.45 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.45 },
      { id: 'img3', x: 0.25, y: 0.05, width: 0.5, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.25, height: 0.45 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.5, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v',
    name: '6-2-v',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.56 },
      { id: 'img2', x: 0.04, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.25, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.42, height: 0.56 },
      { id: 'img5', x: 0.54, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v-2',
    name: '6-2-v-2',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img2', x: 0.08125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img3', x: 0.08125, y: 0.65, width: 0.3375, height: 0.3 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img5', x: 0.58125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.3375, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v-3',
    name: '6-2-v-3',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.42, height: 0.56 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.36, width: 0.42, height: 0.56 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2',
    name: '6-2',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.4, height: 0.6 },
      { id: 'img2', x: 0.05, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.25, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0, width: 0.4, height: 0.6 },
      { id: 'img5', x: 0.55, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.6, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '6-2-r',
    name: '6-2-r',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.4, width: 0.4, height: 0.6 },
      { id: 'img4', x: 0.55, y: 0, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.75, y: 0, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.4, width: 0.4, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '6-10',
    name: '6-10',
    images: [
      { id: 'img1', x: 0.02, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img2', x: 0.17333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img3', x: 0.32666667, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img4', x: 0.52, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img5', x: 0.67333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img6', x: 0.82666667, y: 0.27, width: 0.15333333, height: 0.46 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-10-s',
    name: '6-10-s',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img5', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.36666667, width: 0.4, height: 0.53333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-10-v',
    name: '6-10-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.09388889, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.25, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.09388889, width: 0.43, height: 0.38222222 },
      { id: 'img5', x: 0.535, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.47611111, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-11',
    name: '6-11',
    images: [
      { id: 'img1', x: 0, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img2', x: 0.16666667, y: 0.34986219, width: 0.16666666, height: 0.30027562 },
      { id: 'img3', x: 0.33333333, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img4', x: 0.5, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img5', x: 0.66666667, y: 0.34986219, width: 0.16666666, height: 0.30027562 },
      { id: 'img6', x: 0.83333333, y: 0.34986219, width: 0.16666667, height: 0.30027562 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-11-v',
    name: '6-11-v',
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img2', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-11-s',
    name: '6-11-s',
    images: [
      { id: 'img1', x: 0.15, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.15, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.35, y: 0.1, width: 0.3, height: 0.4 },
      { id: 'img4', x: 0.65, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.35, y: 0.5, width: 0.3, height: 0.4 },
      { id: 'img6', x: 0.65, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '6-16',
    name: '6-16',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-16-v',
    name: '6-16-v',
    images: [
      { id: 'img1', x: 0.03125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.03125, y: 0.5, width: 0.1875, height: 0.25 },
      { id: 'img3', x: 0.21875, y: 0, width: 0.5625, height: 0.5 },
      { id: 'img4', x: 0.21875, y: 0.5, width: 0.5625, height: 0.5 },
      { id: 'img5', x: 0.78125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img6', x: 0.78125, y: 0.5, width: 0.1875, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-17',
    name: '6-17',
    images: [
      { id: 'img1', x: 0.0925, y: 0.08, width: 0.315, height: 0.28 },
      { id: 'img2', x: 0.0925, y: 0.36, width: 0.315, height: 0.28 },
      { id: 'img3', x: 0.0925, y: 0.64, width: 0.315, height: 0.28 },
      { id: 'img4', x: 0.52764706, y: 0.08, width: 0.44470588, height: 0.39529412 },
      { id: 'img5', x: 0.52764706, y: 0.47529412, width: 0.22235294, height: 0.44470588 },
      { id: 'img6', x: 0.75, y: 0.47529412, width: 0.22235294, height: 0.44470588 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-18',
    name: '6-18',
    images: [
      { id: 'img1', x: 0.02764706, y: 0.08, width: 0.44470588, height: 0.39529412 },
      { id: 'img2', x: 0.02764706, y: 0.47529412, width: 0.22235294, height: 0.44470588 },
      { id: 'img3', x: 0.25, y: 0.47529412, width: 0.22235294, height: 0.44470588 },
      { id: 'img4', x: 0.5925, y: 0.08, width: 0.315, height: 0.28 },
      { id: 'img5', x: 0.5925, y: 0.36, width: 0.315, height: 0.28 },
      { id: 'img6', x: 0.5925, y: 0.64, width: 0.315, height: 0.28 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-19',
    name: '6-19',
    images: [
      { id: 'img1', x: 0.10333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img2', x: 0.10333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img3', x: 0.25, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img4', x: 0.60333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img5', x: 0.60333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img6', x: 0.75, y: 0.64666667, width: 0.14666667, height: 0.29333333 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20',
    name: '6-20',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-21',
    name: '6-21',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20-sm',
    name: '6-20-sm',
    images: [
      { id: 'img1', x: 0.105, y: 0.105, width: 0.395, height: 0.79 },
      { id: 'img2', x: 0.5, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img3', x: 0.63166667, y: 0.105, width: 0.13166666, height: 0.395 },
      { id: 'img4', x: 0.76333333, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img6', x: 0.6975, y: 0.5, width: 0.1975, height: 0.395 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20-sm-r',
    name: '6-20-sm-r',
    images: [
      { id: 'img1', x: 0.105, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img2', x: 0.23666667, y: 0.105, width: 0.13166666, height: 0.395 },
      { id: 'img3', x: 0.36833333, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img4', x: 0.105, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img5', x: 0.3025, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img6', x: 0.5, y: 0.105, width: 0.395, height: 0.79 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-22',
    name: '6-22',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.75 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-23',
    name: '6-23',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-25-h',
    name: '6-25-h',
    images: [
      { id: 'img1', x: 0, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img2', x: 0.1666, y: 0.12515, width: 0.1667, height: 0.7497 },
      { id: 'img3', x: 0.3333, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img4', x: 0.4999, y: 0.12515, width: 0.1668, height: 0.7497 },
      { id: 'img5', x: 0.6667, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img6', x: 0.8333, y: 0.12515, width: 0.1667, height: 0.7497 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-26',
    name: '6-26',
    images: [
      { id: 'img1', x: 0, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img2', x: 0.16666667, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.325 },
      { id: 'img4', x: 0.5, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img5', x: 0.66666667, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.325 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-26-r',
    name: '6-26-r',
    images: [
      { id: 'img1', x: 0, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img2', x: 0.33333333, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.325 },
      { id: 'img4', x: 0.5, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img5', x: 0.83333333, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.325 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-28',
    name: '6-28',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-28-v',
    name: '6-28-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img2', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.35666667, width: 0.43, height: 0.57333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-28-v2',
    name: '6-28-v2',
    images: [
      { id: 'img1', x: 0.05714286, y: 0.05, width: 0.38571428, height: 0.51428571 },
      { id: 'img2', x: 0.05714286, y: 0.56428571, width: 0.19285714, height: 0.38571429 },
      { id: 'img3', x: 0.25, y: 0.56428571, width: 0.19285714, height: 0.38571429 },
      { id: 'img4', x: 0.55714286, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img5', x: 0.75, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img6', x: 0.55714286, y: 0.43571429, width: 0.38571428, height: 0.51428571 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-28-v3',
    name: '6-28-v3',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.43, height: 0.57333333 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img5', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-29',
    name: '6-29',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 1 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-39-h',
    name: '6-39-h',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 0.66666667 },
      { id: 'img2', x: 0.08333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.53, y: 0.06, width: 0.14666667, height: 0.44 },
      { id: 'img5', x: 0.53, y: 0.5, width: 0.14666667, height: 0.44 },
      { id: 'img6', x: 0.67666667, y: 0.06, width: 0.29333333, height: 0.88 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-39-h-r',
    name: '6-39-h-r',
    images: [
      { id: 'img1', x: 0.03, y: 0.06, width: 0.29333333, height: 0.88 },
      { id: 'img2', x: 0.32333333, y: 0.06, width: 0.14666667, height: 0.44 },
      { id: 'img3', x: 0.32333333, y: 0.5, width: 0.14666667, height: 0.44 },
      { id: 'img4', x: 0.58333333, y: 0, width: 0.33333334, height: 0.66666667 },
      { id: 'img5', x: 0.58333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-40',
    name: '6-40',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.425, height: 0.85 },
      { id: 'img2', x: 0.5375, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img3', x: 0.75, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img4', x: 0.5375, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img5', x: 0.67916667, y: 0.5, width: 0.14166666, height: 0.425 },
      { id: 'img6', x: 0.82083333, y: 0.5, width: 0.14166667, height: 0.425 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-40-r',
    name: '6-40-r',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img2', x: 0.25, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img3', x: 0.0375, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img4', x: 0.17916667, y: 0.5, width: 0.14166666, height: 0.425 },
      { id: 'img5', x: 0.32083333, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img6', x: 0.5375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-41',
    name: '6-41',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.68, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-41-r',
    name: '6-41-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img2', x: 0.32, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.32, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-42',
    name: '6-42',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.75, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-42-r',
    name: '6-42-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.04, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-43',
    name: '6-43',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.36666667, width: 0.26666667, height: 0.53333333 },
      { id: 'img5', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img6', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-43-r',
    name: '6-43-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.18333333, y: 0.36666667, width: 0.26666667, height: 0.53333333 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-44',
    name: '6-44',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img2', x: 0.08125, y: 0.5, width: 0.3375, height: 0.45 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-44-r',
    name: '6-44-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.58125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img6', x: 0.58125, y: 0.5, width: 0.3375, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-45',
    name: '6-45',
    images: [
      { id: 'img1', x: 0.025, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img2', x: 0.25, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img3', x: 0.525, y: 0.1, width: 0.45, height: 0.6 },
      { id: 'img4', x: 0.525, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img5', x: 0.675, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img6', x: 0.825, y: 0.7, width: 0.15, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-45-r',
    name: '6-45-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img3', x: 0.175, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.325, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img5', x: 0.525, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img6', x: 0.75, y: 0.1625, width: 0.225, height: 0.675 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-46',
    name: '6-46',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img4', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img6', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-46-r',
    name: '6-46-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img6', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-47',
    name: '6-47',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img3', x: 0.5, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.75, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-47-r',
    name: '6-47-r',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.5, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img6', x: 0.75, y: 0.125, width: 0.25, height: 0.75 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-48',
    name: '6-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 },
      { id: 'img2', x: 0.66666667, y: 0, width: 0.33333333, height: 0.44444444 },
      { id: 'img3', x: 0.66666667, y: 0.44444444, width: 0.16666666, height: 0.22222223 },
      { id: 'img4', x: 0.83333333, y: 0.44444444, width: 0.16666667, height: 0.22222223 },
      { id: 'img5', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-48-r',
    name: '6-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.16666667, height: 0.22222223 },
      { id: 'img3', x: 0.16666667, y: 0.44444444, width: 0.16666666, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-49',
    name: '6-49',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.61, y: 0.08, width: 0.28, height: 0.37333333 },
      { id: 'img3', x: 0.61, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img4', x: 0.75, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img5', x: 0.61, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-49-r',
    name: '6-49-r',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.37333333 },
      { id: 'img2', x: 0.11, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img3', x: 0.25, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img4', x: 0.11, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.25, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-51',
    name: '6-51',
    images: [
      { id: 'img1', x: 0.06571429, y: 0.07, width: 0.36857142, height: 0.49142857 },
      { id: 'img2', x: 0.06571429, y: 0.56142857, width: 0.18428571, height: 0.36857143 },
      { id: 'img3', x: 0.25, y: 0.56142857, width: 0.18428571, height: 0.36857143 },
      { id: 'img4', x: 0.56571429, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img5', x: 0.75, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img6', x: 0.56571429, y: 0.43857143, width: 0.36857142, height: 0.49142857 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-52',
    name: '6-52',
    images: [
      { id: 'img1', x: 0, y: 0.2502, width: 0.1666, height: 0.4996 },
      { id: 'img2', x: 0.1666, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img3', x: 0.3333, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img4', x: 0.5, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img5', x: 0.6667, y: 0.2502, width: 0.1666, height: 0.4996 },
      { id: 'img6', x: 0.8333, y: 0.2502, width: 0.1667, height: 0.4996 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-53',
    name: '6-53',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img6', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-53-alt',
    name: '6-53-alt',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img5', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-54',
    name: '6-54',
    images: [
      { id: 'img1', x: 0.115, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img2', x: 0.115, y: 0.59, width: 0.27, height: 0.36 },
      { id: 'img3', x: 0.525, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.75, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-54-r',
    name: '6-54-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.615, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img6', x: 0.615, y: 0.59, width: 0.27, height: 0.36 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-55',
    name: '6-55',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-55-r',
    name: '6-55-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-56',
    name: '6-56',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.35666667, width: 0.43, height: 0.57333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-56-r',
    name: '6-56-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.035, y: 0.35666667, width: 0.43, height: 0.57333333 },
      { id: 'img5', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img6', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-57',
    name: '6-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66667 },
      { id: 'img2', x: 0, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img3', x: 0.25, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.66667 },
      { id: 'img5', x: 0.5, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img6', x: 0.75, y: 0.66667, width: 0.25, height: 0.33333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-57-rv',
    name: '6-57-rv',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img3', x: 0, y: 0.33333, width: 0.5, height: 0.66667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img6', x: 0.5, y: 0.33333, width: 0.5, height: 0.66667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-58',
    name: '6-58',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img5', x: 0.58125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.3375, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-59',
    name: '6-59',
    images: [
      { id: 'img1', x: 0.025, y: 0.15, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.55, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.25, y: 0.55, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.525, y: 0.15, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.75, y: 0.15, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.525, y: 0.45, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-60',
    name: '6-60',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0.75, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-60-r',
    name: '6-60-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-61',
    name: '6-61',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-61-r',
    name: '6-61-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.18, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-62',
    name: '6-62',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-62-r',
    name: '6-62-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.4, height: 0.8 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-63',
    name: '6-63',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-63-r',
    name: '6-63-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img6', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-64',
    name: '6-64',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-64-r',
    name: '6-64-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-65',
    name: '6-65',
    images: [
      { id: 'img1', x: 0.025, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img4', x: 0.525, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.675, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img6', x: 0.825, y: 0.65, width: 0.15, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-65-r',
    name: '6-65-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.175, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.325, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.525, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.275, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-66',
    name: '6-66',
    images: [
      { id: 'img1', x: 0.052, y: 0.06, width: 0.396, height: 0.528 },
      { id: 'img2', x: 0.052, y: 0.588, width: 0.396, height: 0.352 },
      { id: 'img3', x: 0.57, y: 0.06, width: 0.36, height: 0.32 },
      { id: 'img4', x: 0.57, y: 0.38, width: 0.36, height: 0.32 },
      { id: 'img5', x: 0.57, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img6', x: 0.75, y: 0.7, width: 0.18, height: 0.24 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-66-r',
    name: '6-66-r',
    images: [
      { id: 'img1', x: 0.07, y: 0.06, width: 0.36, height: 0.32 },
      { id: 'img2', x: 0.07, y: 0.38, width: 0.36, height: 0.32 },
      { id: 'img3', x: 0.07, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img4', x: 0.25, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img5', x: 0.552, y: 0.06, width: 0.396, height: 0.528 },
      { id: 'img6', x: 0.552, y: 0.588, width: 0.396, height: 0.352 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-405-h',
    name: '6-405-h',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.5325, y: 0.19884615, width: 0.15057692, height: 0.30115385 },
      { id: 'img3', x: 0.68307692, y: 0.19884615, width: 0.13384616, height: 0.6023077 },
      { id: 'img4', x: 0.81692308, y: 0.19884615, width: 0.15057692, height: 0.30115385 },
      { id: 'img5', x: 0.5325, y: 0.5, width: 0.15057692, height: 0.30115385 },
      { id: 'img6', x: 0.81692308, y: 0.5, width: 0.15057692, height: 0.30115385 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-405-h-2',
    name: '6-405-h-2',
    images: [
      { id: 'img1', x: 0.03477778, y: 0.202, width: 0.13244444, height: 0.596 },
      { id: 'img2', x: 0.16722222, y: 0.202, width: 0.298, height: 0.596 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-404-h',
    name: '6-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.11764706, height: 0.51428571 },
      { id: 'img3', x: 0.61764706, y: 0, width: 0.26470588, height: 0.51428571 },
      { id: 'img4', x: 0.88235294, y: 0, width: 0.11764706, height: 0.51428571 },
      { id: 'img5', x: 0.5, y: 0.51428571, width: 0.25, height: 0.48571429 },
      { id: 'img6', x: 0.75, y: 0.51428571, width: 0.25, height: 0.48571429 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-404-h-2',
    name: '6-404-h-2',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img2', x: 0.23791667, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.23791667, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.54458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img5', x: 0.73791667, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.73791667, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-404-h-3',
    name: '6-404-h-3',
    images: [
      { id: 'img1', x: 0.02175, y: 0.17132, width: 0.14608, height: 0.65736 },
      { id: 'img2', x: 0.16783, y: 0.17132, width: 0.16434, height: 0.32868 },
      { id: 'img3', x: 0.33217, y: 0.17132, width: 0.14608, height: 0.65736 },
      { id: 'img4', x: 0.16783, y: 0.5, width: 0.16434, height: 0.32868 },
      { id: 'img5', x: 0.52175, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img6', x: 0.75, y: 0.27175, width: 0.22825, height: 0.4565 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-403-h',
    name: '6-403-h',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.576, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img3', x: 0.692, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img4', x: 0.808, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img5', x: 0.576, y: 0.587, width: 0.174, height: 0.348 },
      { id: 'img6', x: 0.75, y: 0.587, width: 0.174, height: 0.348 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-403-h-2',
    name: '6-403-h-2',
    images: [
      { id: 'img1', x: 0.076, y: 0.065, width: 0.174, height: 0.348 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.174, height: 0.348 },
      { id: 'img3', x: 0.076, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img4', x: 0.192, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img5', x: 0.308, y: 0.413, width: 0.116, height: 0.522 },
      { id: 'img6', x: 0.5325, y: 0.065, width: 0.435, height: 0.87 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-403-h-3',
    name: '6-403-h-3',
    images: [
      { id: 'img1', x: 0.02177778, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img2', x: 0.33777778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img3', x: 0.53055556, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img4', x: 0.671, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img5', x: 0.81144444, y: 0.184, width: 0.158, height: 0.316 },
      { id: 'img6', x: 0.81144444, y: 0.5, width: 0.158, height: 0.316 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-403-h-4',
    name: '6-403-h-4',
    images: [
      { id: 'img1', x: 0.06733333, y: 0.089, width: 0.18266667, height: 0.822 },
      { id: 'img2', x: 0.25, y: 0.089, width: 0.18266667, height: 0.822 },
      { id: 'img3', x: 0.52166667, y: 0.089, width: 0.18266666, height: 0.822 },
      { id: 'img4', x: 0.70433333, y: 0.089, width: 0.274, height: 0.548 },
      { id: 'img5', x: 0.70433333, y: 0.637, width: 0.137, height: 0.274 },
      { id: 'img6', x: 0.84133333, y: 0.637, width: 0.137, height: 0.274 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-402-h',
    name: '6-402-h',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.59291667, y: 0.065, width: 0.09666666, height: 0.435 },
      { id: 'img4', x: 0.68958333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.59291667, y: 0.5, width: 0.09666666, height: 0.435 },
      { id: 'img6', x: 0.68958333, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-402-h-2',
    name: '6-402-h-2',
    images: [
      { id: 'img1', x: 0.02191667, y: 0.2585, width: 0.10733333, height: 0.483 },
      { id: 'img2', x: 0.12925, y: 0.2585, width: 0.2415, height: 0.483 },
      { id: 'img3', x: 0.37075, y: 0.2585, width: 0.10733333, height: 0.483 },
      { id: 'img4', x: 0.52191667, y: 0.2585, width: 0.10733333, height: 0.483 },
      { id: 'img5', x: 0.62925, y: 0.2585, width: 0.2415, height: 0.483 },
      { id: 'img6', x: 0.87075, y: 0.2585, width: 0.10733333, height: 0.483 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-402-h-3',
    name: '6-402-h-3',
    images: [
      { id: 'img1', x: 0.08826389, y: 0.1575, width: 0.17125, height: 0.3425 },
      { id: 'img2', x: 0.25951389, y: 0.1575, width: 0.15222222, height: 0.685 },
      { id: 'img3', x: 0.08826389, y: 0.5, width: 0.17125, height: 0.3425 },
      { id: 'img4', x: 0.52166667, y: 0.1575, width: 0.15222222, height: 0.685 },
      { id: 'img5', x: 0.67388889, y: 0.1575, width: 0.15222222, height: 0.685 },
      { id: 'img6', x: 0.82611111, y: 0.1575, width: 0.15222222, height: 0.685 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-401-h',
    name: '6-401-h',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.55098039, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img4', x: 0.74431373, y: 0.065, width: 0.10235294, height: 0.46058824 },
      { id: 'img5', x: 0.84666667, y: 0.065, width: 0.10235294, height: 0.46058824 },
      { id: 'img6', x: 0.74431373, y: 0.52558824, width: 0.20470588, height: 0.40941176 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-401-h-2',
    name: '6-401-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.18396154, width: 0.14046154, height: 0.63207692 },
      { id: 'img2', x: 0.16221154, y: 0.18396154, width: 0.31603846, height: 0.63207692 },
      { id: 'img3', x: 0.52175, y: 0.08915, width: 0.1826, height: 0.8217 },
      { id: 'img4', x: 0.70435, y: 0.08915, width: 0.0913, height: 0.41085 },
      { id: 'img5', x: 0.79565, y: 0.08915, width: 0.1826, height: 0.8217 },
      { id: 'img6', x: 0.70435, y: 0.5, width: 0.0913, height: 0.41085 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-405-s',
    name: '6-405-s',
    images: [
      { id: 'img1', x: 0.1103125, y: 0.1275, width: 0.279375, height: 0.3725 },
      { id: 'img2', x: 0.1103125, y: 0.5, width: 0.279375, height: 0.3725 },
      { id: 'img3', x: 0.53270833, y: 0.1275, width: 0.24833334, height: 0.745 },
      { id: 'img4', x: 0.78104167, y: 0.1275, width: 0.18625, height: 0.24833333 },
      { id: 'img5', x: 0.78104167, y: 0.37583333, width: 0.18625, height: 0.24833334 },
      { id: 'img6', x: 0.78104167, y: 0.62416667, width: 0.18625, height: 0.24833333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-405-s-2',
    name: '6-405-s-2',
    images: [
      { id: 'img1', x: 0.05721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img2', x: 0.05721591, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img3', x: 0.17585227, y: 0.57909091, width: 0.26693182, height: 0.35590909 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.355, width: 0.435, height: 0.58 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-404-s',
    name: '6-404-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.07708333, width: 0.2175, height: 0.6525 },
      { id: 'img3', x: 0.75, y: 0.07708333, width: 0.2175, height: 0.6525 },
      { id: 'img4', x: 0.5325, y: 0.72958333, width: 0.145, height: 0.19333334 },
      { id: 'img5', x: 0.6775, y: 0.72958333, width: 0.145, height: 0.19333334 },
      { id: 'img6', x: 0.8225, y: 0.72958333, width: 0.145, height: 0.19333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-404-s-2',
    name: '6-404-s-2',
    images: [
      { id: 'img1', x: 0.11083333, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img2', x: 0.53255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img3', x: 0.81088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img4', x: 0.81088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img5', x: 0.81088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img6', x: 0.81088542, y: 0.70875, width: 0.1565625, height: 0.20875 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-403-s',
    name: '6-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 1 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-403-s-2',
    name: '6-403-s-2',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.56875, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img3', x: 0.71375, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.71375, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.56875, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img6', x: 0.71375, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-403-s-3',
    name: '6-403-s-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img3', x: 0.6775, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.8225, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.5325, y: 0.5725, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.75, y: 0.5725, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-402-s',
    name: '6-402-s',
    images: [
      { id: 'img1', x: 0.04925, y: 0.198875, width: 0.20075, height: 0.60225 },
      { id: 'img2', x: 0.25, y: 0.198875, width: 0.20075, height: 0.60225 },
      { id: 'img3', x: 0.54925, y: 0.06504167, width: 0.20075, height: 0.60225 },
      { id: 'img4', x: 0.75, y: 0.06504167, width: 0.20075, height: 0.60225 },
      { id: 'img5', x: 0.54925, y: 0.66729167, width: 0.20075, height: 0.26766666 },
      { id: 'img6', x: 0.75, y: 0.66729167, width: 0.20075, height: 0.26766666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-402-s-2',
    name: '6-402-s-2',
    images: [
      { id: 'img1', x: 0.09647059, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img3', x: 0.09647059, y: 0.52558824, width: 0.30705882, height: 0.40941176 },
      { id: 'img4', x: 0.59647059, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img6', x: 0.59647059, y: 0.52558824, width: 0.30705882, height: 0.40941176 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-402-s-3',
    name: '6-402-s-3',
    images: [
      { id: 'img1', x: 0.04925, y: 0.06504167, width: 0.20075, height: 0.60225 },
      { id: 'img2', x: 0.25, y: 0.06504167, width: 0.20075, height: 0.60225 },
      { id: 'img3', x: 0.04925, y: 0.66729167, width: 0.20075, height: 0.26766666 },
      { id: 'img4', x: 0.25, y: 0.66729167, width: 0.20075, height: 0.26766666 },
      { id: 'img5', x: 0.54925, y: 0.198875, width: 0.20075, height: 0.60225 },
      { id: 'img6', x: 0.75, y: 0.198875, width: 0.20075, height: 0.60225 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-401-s',
    name: '6-401-s',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.5412, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img3', x: 0.6456, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img4', x: 0.75, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img5', x: 0.8544, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img6', x: 0.5412, y: 0.3782, width: 0.4176, height: 0.5568 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-401-s-2',
    name: '6-401-s-2',
    images: [
      { id: 'img1', x: 0.09647059, y: 0.065, width: 0.30705882, height: 0.40941176 },
      { id: 'img2', x: 0.09647059, y: 0.47441176, width: 0.15352941, height: 0.46058824 },
      { id: 'img3', x: 0.25, y: 0.47441176, width: 0.15352941, height: 0.46058824 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.6775, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img6', x: 0.5325, y: 0.5, width: 0.145, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-405-v',
    name: '6-405-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.5, width: 0.435, height: 0.38666667 },
      { id: 'img3', x: 0.5325, y: 0.10196078, width: 0.435, height: 0.38666667 },
      { id: 'img4', x: 0.5325, y: 0.48862745, width: 0.20470588, height: 0.40941177 },
      { id: 'img5', x: 0.73720588, y: 0.48862745, width: 0.23029412, height: 0.20470588 },
      { id: 'img6', x: 0.73720588, y: 0.69333333, width: 0.23029412, height: 0.20470589 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-405-v-2',
    name: '6-405-v-2',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.31603846, height: 0.28092308 },
      { id: 'img3', x: 0.544575, y: 0.0435, width: 0.41085, height: 0.3652 },
      { id: 'img4', x: 0.544575, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img5', x: 0.75, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img6', x: 0.544575, y: 0.5913, width: 0.41085, height: 0.3652 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-404-v',
    name: '6-404-v',
    images: [
      { id: 'img1', x: 0.12916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.12916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 },
      { id: 'img4', x: 0.62916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img5', x: 0.62916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img6', x: 0.62916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-403-v',
    name: '6-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5521875, y: 0.1835, width: 0.15825, height: 0.3165 },
      { id: 'img3', x: 0.7104375, y: 0.1835, width: 0.237375, height: 0.211 },
      { id: 'img4', x: 0.7104375, y: 0.3945, width: 0.237375, height: 0.211 },
      { id: 'img5', x: 0.5521875, y: 0.5, width: 0.15825, height: 0.3165 },
      { id: 'img6', x: 0.7104375, y: 0.6055, width: 0.237375, height: 0.211 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-403-v-2',
    name: '6-403-v-2',
    images: [
      { id: 'img1', x: 0.0521875, y: 0.1835, width: 0.237375, height: 0.211 },
      { id: 'img2', x: 0.2895625, y: 0.1835, width: 0.15825, height: 0.3165 },
      { id: 'img3', x: 0.0521875, y: 0.3945, width: 0.237375, height: 0.211 },
      { id: 'img4', x: 0.2895625, y: 0.5, width: 0.15825, height: 0.3165 },
      { id: 'img5', x: 0.0521875, y: 0.6055, width: 0.237375, height: 0.211 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-403-v-3',
    name: '6-403-v-3',
    images: [
      { id: 'img1', x: 0.092, y: 0.04355556, width: 0.316, height: 0.28088888 },
      { id: 'img2', x: 0.092, y: 0.32444444, width: 0.316, height: 0.632 },
      { id: 'img3', x: 0.592, y: 0.06111111, width: 0.316, height: 0.28088889 },
      { id: 'img4', x: 0.592, y: 0.342, width: 0.158, height: 0.316 },
      { id: 'img5', x: 0.75, y: 0.342, width: 0.158, height: 0.316 },
      { id: 'img6', x: 0.592, y: 0.658, width: 0.316, height: 0.28088889 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-403-v-4',
    name: '6-403-v-4',
    images: [
      { id: 'img1', x: 0.0325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.5, width: 0.435, height: 0.38666667 },
      { id: 'img3', x: 0.5325, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.6775, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.8225, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.45166667, width: 0.435, height: 0.38666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-402-v',
    name: '6-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.24285714, height: 0.5 },
      { id: 'img3', x: 0.74285714, y: 0, width: 0.25714286, height: 0.23529412 },
      { id: 'img4', x: 0.74285714, y: 0.23529412, width: 0.25714286, height: 0.52941176 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.24285714, height: 0.5 },
      { id: 'img6', x: 0.74285714, y: 0.76470588, width: 0.25714286, height: 0.23529412 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-401-v',
    name: '6-401-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.59942308, y: 0.065, width: 0.15057692, height: 0.30115385 },
      { id: 'img3', x: 0.75, y: 0.065, width: 0.15057692, height: 0.30115385 },
      { id: 'img4', x: 0.59942308, y: 0.36615385, width: 0.30115384, height: 0.2676923 },
      { id: 'img5', x: 0.59942308, y: 0.63384615, width: 0.15057692, height: 0.30115385 },
      { id: 'img6', x: 0.75, y: 0.63384615, width: 0.15057692, height: 0.30115385 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-401-v-2',
    name: '6-401-v-2',
    images: [
      { id: 'img1', x: 0.09942308, y: 0.065, width: 0.30115384, height: 0.60230769 },
      { id: 'img2', x: 0.09942308, y: 0.66730769, width: 0.30115384, height: 0.26769231 },
      { id: 'img3', x: 0.5325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.75, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.5325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  }
];
