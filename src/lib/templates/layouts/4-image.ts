/*
 * Supplies the four-picture counterpart as a static table, using fractional boxes measured from
 * the top-left of the spread and classification tags for each entry. Arrangements range from four
 * equal columns to one large picture beside a group of smaller ones, and some boxes cross the
 * centre line, such as the 0.75-wide ones in 4-51. Width and height are fractions of different
 * sides, so equal numbers don't mean a square picture. The exported name is the same as in the
 * three-picture table, so a module importing both by name has to alias at least one.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Mirrored pairs are stored separately, so a change to one must be repeated by hand in the other,
 * using x = 1 - x - width. For 4-00, img3 gives 1 - 0.69952936 - 0.17645086 = 0.12401978, the x of
 * img1 in 4-00-r. Ids don't carry across: the stacked pair is img2 and img4 in 4-00 but img2 and
 * img3 in 4-00-r. Insets are precomputed too: 4-14-h centres 0.16666666 in the 0.2542337 column,
 * adding 0.04378352 to 0.7457663 to get 0.78954982. The readonly type blocks adding or replacing
 * entries at compile time, but doesn't freeze the array at run time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '4-8-v',
    name: '4-8-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5625, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img3', x: 0.5625, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img4', x: 0.5625, y: 0.66666667, width: 0.375, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-9-v',
    name: '4-9-v',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img2', x: 0.0625, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img3', x: 0.0625, y: 0.66666667, width: 0.375, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-8',
    name: '4-8',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.66525543, y: 0, width: 0.16948914, height: 0.33333333 },
      { id: 'img3', x: 0.66525543, y: 0.33333333, width: 0.16948914, height: 0.33333334 },
      { id: 'img4', x: 0.66525543, y: 0.66666667, width: 0.16948914, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-9',
    name: '4-9',
    images: [
      { id: 'img1', x: 0.16525543, y: 0, width: 0.16948914, height: 0.33333333 },
      { id: 'img2', x: 0.16525543, y: 0.33333333, width: 0.16948914, height: 0.33333334 },
      { id: 'img3', x: 0.16525543, y: 0.66666667, width: 0.16948914, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-23',
    name: '4-23',
    images: [
      { id: 'img1', x: 0.05, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.55, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.75, y: 0.3, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-24',
    name: '4-24',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img2', x: 0.08125, y: 0.5, width: 0.3375, height: 0.45 },
      { id: 'img3', x: 0.58125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img4', x: 0.58125, y: 0.5, width: 0.3375, height: 0.45 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-22',
    name: '4-22',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-00',
    name: '4-00',
    images: [
      { id: 'img1', x: 0.095, y: 0.10414796, width: 0.405, height: 0.79170408 },
      { id: 'img2', x: 0.5, y: 0.10414796, width: 0.19952936, height: 0.39585204 },
      { id: 'img3', x: 0.69952936, y: 0.10414796, width: 0.17645086, height: 0.79170408 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.19952936, height: 0.39585204 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-00-r',
    name: '4-00-r',
    images: [
      { id: 'img1', x: 0.12401978, y: 0.10414796, width: 0.17645086, height: 0.79170408 },
      { id: 'img2', x: 0.30047064, y: 0.10414796, width: 0.19952936, height: 0.39585204 },
      { id: 'img3', x: 0.30047064, y: 0.5, width: 0.19952936, height: 0.39585204 },
      { id: 'img4', x: 0.5, y: 0.10414796, width: 0.405, height: 0.79170408 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-0',
    name: '4-0',
    images: [
      { id: 'img1', x: 0, y: 0.267, width: 0.25, height: 0.466 },
      { id: 'img2', x: 0.25, y: 0.267, width: 0.25, height: 0.466 },
      { id: 'img3', x: 0.5, y: 0.267, width: 0.25, height: 0.466 },
      { id: 'img4', x: 0.75, y: 0.267, width: 0.25, height: 0.466 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '4-0-v',
    name: '4-0-v',
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img2', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-1',
    name: '4-1',
    images: [
      { id: 'img1', x: 0, y: 0.304, width: 0.196, height: 0.392 },
      { id: 'img2', x: 0.196, y: 0.304, width: 0.304, height: 0.392 },
      { id: 'img3', x: 0.5, y: 0.304, width: 0.304, height: 0.392 },
      { id: 'img4', x: 0.804, y: 0.304, width: 0.196, height: 0.392 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-2',
    name: '4-2',
    images: [
      { id: 'img1', x: 0, y: 0.304, width: 0.3485, height: 0.392 },
      { id: 'img2', x: 0.3485, y: 0.304, width: 0.1515, height: 0.392 },
      { id: 'img3', x: 0.5, y: 0.304, width: 0.1515, height: 0.392 },
      { id: 'img4', x: 0.6515, y: 0.304, width: 0.3485, height: 0.392 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-2-v',
    name: '4-2-v',
    images: [
      { id: 'img1', x: 0, y: 0.27933333, width: 0.27933333, height: 0.44133334 },
      { id: 'img2', x: 0.27933333, y: 0.27933333, width: 0.22066667, height: 0.44133334 },
      { id: 'img3', x: 0.5, y: 0.27933333, width: 0.22066667, height: 0.44133334 },
      { id: 'img4', x: 0.72066667, y: 0.27933333, width: 0.27933333, height: 0.44133334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-3',
    name: '4-3',
    images: [
      { id: 'img1', x: 0, y: 0.2536, width: 0.1515, height: 0.4928 },
      { id: 'img2', x: 0.1515, y: 0.2536, width: 0.3485, height: 0.4928 },
      { id: 'img3', x: 0.5, y: 0.2536, width: 0.347, height: 0.4928 },
      { id: 'img4', x: 0.847, y: 0.2536, width: 0.153, height: 0.4928 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-4',
    name: '4-4',
    images: [
      { id: 'img1', x: 0, y: 0.199225, width: 0.20051667, height: 0.60155 },
      { id: 'img2', x: 0.20051667, y: 0.199225, width: 0.29948333, height: 0.60155 },
      { id: 'img3', x: 0.5, y: 0.199225, width: 0.19954792, height: 0.60155 },
      { id: 'img4', x: 0.69954792, y: 0.199225, width: 0.30045208, height: 0.60155 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '4-4-r',
    name: '4-4-r',
    images: [
      { id: 'img1', x: 0, y: 0.199225, width: 0.30045208, height: 0.60155 },
      { id: 'img2', x: 0.30045208, y: 0.199225, width: 0.19954792, height: 0.60155 },
      { id: 'img3', x: 0.5, y: 0.199225, width: 0.29948333, height: 0.60155 },
      { id: 'img4', x: 0.79948333, y: 0.199225, width: 0.20051667, height: 0.60155 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '4-6',
    name: '4-6',
    images: [
      { id: 'img1', x: 0.13066298, y: 0.05, width: 0.23867404, height: 0.45 },
      { id: 'img2', x: 0.13066298, y: 0.5, width: 0.23867404, height: 0.45 },
      { id: 'img3', x: 0.55, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img4', x: 0.75, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '4-12',
    name: '4-12',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.625, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.625, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.625, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-13',
    name: '4-13',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.125, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-14',
    name: '4-14',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.7457663, height: 1 },
      { id: 'img2', x: 0.7457663, y: 0, width: 0.2542337, height: 0.33333333 },
      { id: 'img3', x: 0.7457663, y: 0.33333333, width: 0.2542337, height: 0.33333334 },
      { id: 'img4', x: 0.7457663, y: 0.66666667, width: 0.2542337, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-15',
    name: '4-15',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.2542337, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.2542337, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.2542337, height: 0.33333333 },
      { id: 'img4', x: 0.2542337, y: 0, width: 0.7457663, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-14-h',
    name: '4-14-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.7457663, height: 1 },
      { id: 'img2', x: 0.78954982, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.78954982, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img4', x: 0.78954982, y: 0.66666667, width: 0.16666666, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-15-h',
    name: '4-15-h',
    images: [
      { id: 'img1', x: 0.04378352, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img2', x: 0.04378352, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img3', x: 0.04378352, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.2542337, y: 0, width: 0.7457663, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-16',
    name: '4-16',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.60333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img3', x: 0.60333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img4', x: 0.75, y: 0.64666667, width: 0.14666667, height: 0.29333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-17',
    name: '4-17',
    images: [
      { id: 'img1', x: 0.10333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img2', x: 0.10333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img3', x: 0.25, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-18',
    name: '4-18',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.605, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.79833333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img4', x: 0.79833333, y: 0.5, width: 0.09666667, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-19',
    name: '4-19',
    images: [
      { id: 'img1', x: 0.10366667, y: 0.061, width: 0.14633333, height: 0.29266667 },
      { id: 'img2', x: 0.25, y: 0.061, width: 0.14633333, height: 0.29266667 },
      { id: 'img3', x: 0.10366667, y: 0.35366667, width: 0.29266666, height: 0.58533333 },
      { id: 'img4', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-21',
    name: '4-21',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-21-bac',
    name: '4-21-bac',
    images: [
      { id: 'img1', x: 0.01388889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.26388889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img3', x: 0.51388889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0.76388889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-21-ba',
    name: '4-21-ba',
    images: [
      { id: 'img1', x: 0.02777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.22222222, height: 1 },
      { id: 'img3', x: 0.52777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0.75, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-21-b',
    name: '4-21-b',
    images: [
      { id: 'img1', x: 0.0721875, y: 0.09992187, width: 0.1778125, height: 0.80015626 },
      { id: 'img2', x: 0.25, y: 0.09992187, width: 0.1778125, height: 0.80015626 },
      { id: 'img3', x: 0.5721875, y: 0.09992187, width: 0.1778125, height: 0.80015626 },
      { id: 'img4', x: 0.75, y: 0.09992187, width: 0.1778125, height: 0.80015626 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-30',
    name: '4-30',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24958194, height: 0.33333333 },
      { id: 'img2', x: 0.24958194, y: 0, width: 0.25041806, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-30-r',
    name: '4-30-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25020903, height: 0.33333333 },
      { id: 'img3', x: 0.75020903, y: 0, width: 0.24979097, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-31',
    name: '4-31',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.54, y: 0.10333333, width: 0.42, height: 0.37333334 },
      { id: 'img3', x: 0.54, y: 0.47666667, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.75, y: 0.47666667, width: 0.21, height: 0.42 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-31-r',
    name: '4-31-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.10333333, width: 0.42, height: 0.37333334 },
      { id: 'img2', x: 0.04, y: 0.47666667, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.25, y: 0.47666667, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-33',
    name: '4-33',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img3', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-33-r',
    name: '4-33-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-37',
    name: '4-37',
    images: [
      { id: 'img1', x: 0.125, y: 0.05, width: 0.24, height: 0.45 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.24, height: 0.45 },
      { id: 'img3', x: 0.635, y: 0.05, width: 0.24, height: 0.45 },
      { id: 'img4', x: 0.635, y: 0.5, width: 0.24, height: 0.45 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-37-5',
    name: '4-37-5',
    images: [
      { id: 'img1', x: 0.12501953, y: 0, width: 0.24996094, height: 0.5 },
      { id: 'img2', x: 0.12501953, y: 0.5, width: 0.24996094, height: 0.5 },
      { id: 'img3', x: 0.62509765, y: 0, width: 0.24988282, height: 0.5 },
      { id: 'img4', x: 0.62509765, y: 0.5, width: 0.24988282, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '4-39',
    name: '4-39',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img3', x: 0.5, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img4', x: 0.75, y: 0.125, width: 0.25, height: 0.75 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '4-40',
    name: '4-40',
    images: [
      { id: 'img1', x: 0.06333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.6225, y: 0, width: 0.255, height: 0.5 },
      { id: 'img4', x: 0.6225, y: 0.5, width: 0.255, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-40-r',
    name: '4-40-r',
    images: [
      { id: 'img1', x: 0.1225, y: 0, width: 0.255, height: 0.5 },
      { id: 'img2', x: 0.1225, y: 0.5, width: 0.255, height: 0.5 },
      { id: 'img3', x: 0.56333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img4', x: 0.75, y: 0.08, width: 0.18666667, height: 0.84 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-41',
    name: '4-41',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.60176471, y: 0.08, width: 0.29647058, height: 0.39529412 },
      { id: 'img3', x: 0.60176471, y: 0.47529412, width: 0.14823529, height: 0.44470588 },
      { id: 'img4', x: 0.75, y: 0.47529412, width: 0.14823529, height: 0.44470588 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-41-r',
    name: '4-41-r',
    images: [
      { id: 'img1', x: 0.10176471, y: 0.08, width: 0.29647058, height: 0.39529412 },
      { id: 'img2', x: 0.10176471, y: 0.47529412, width: 0.14823529, height: 0.44470588 },
      { id: 'img3', x: 0.25, y: 0.47529412, width: 0.14823529, height: 0.44470588 },
      { id: 'img4', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-42',
    name: '4-42',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img3', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-42-r',
    name: '4-42-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-43',
    name: '4-43',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0.25, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '4-44',
    name: '4-44',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-45',
    name: '4-45',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-46',
    name: '4-46',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.56571429, y: 0.07, width: 0.36857142, height: 0.49142857 },
      { id: 'img3', x: 0.56571429, y: 0.56142857, width: 0.18428571, height: 0.36857143 },
      { id: 'img4', x: 0.75, y: 0.56142857, width: 0.18428571, height: 0.36857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-46-r',
    name: '4-46-r',
    images: [
      { id: 'img1', x: 0.06571429, y: 0.07, width: 0.36857142, height: 0.49142857 },
      { id: 'img2', x: 0.06571429, y: 0.56142857, width: 0.18428571, height: 0.36857143 },
      { id: 'img3', x: 0.25, y: 0.56142857, width: 0.18428571, height: 0.36857143 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-47-rv',
    name: '4-47-rv',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.56571429, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img3', x: 0.75, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img4', x: 0.56571429, y: 0.43857143, width: 0.36857142, height: 0.49142857 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-47-rv-r',
    name: '4-47-rv-r',
    images: [
      { id: 'img1', x: 0.06571429, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.18428571, height: 0.36857143 },
      { id: 'img3', x: 0.06571429, y: 0.43857143, width: 0.36857142, height: 0.49142857 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-48',
    name: '4-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-48-r',
    name: '4-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-49',
    name: '4-49',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img4', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-50',
    name: '4-50',
    images: [
      { id: 'img1', x: 0.0475, y: 0.05, width: 0.405, height: 0.54 },
      { id: 'img2', x: 0.0475, y: 0.59, width: 0.405, height: 0.36 },
      { id: 'img3', x: 0.5475, y: 0.05, width: 0.405, height: 0.36 },
      { id: 'img4', x: 0.5475, y: 0.41, width: 0.405, height: 0.54 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-51',
    name: '4-51',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.75, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.75, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-51-r',
    name: '4-51-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.75, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.75, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-52',
    name: '4-52',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.285, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.285, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.75, y: 0.285, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-53',
    name: '4-53',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.5375, y: 0.18125, width: 0.14166667, height: 0.6375 },
      { id: 'img3', x: 0.67916667, y: 0.18125, width: 0.14166666, height: 0.6375 },
      { id: 'img4', x: 0.82083333, y: 0.18125, width: 0.14166667, height: 0.6375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-53-r',
    name: '4-53-r',
    images: [
      { id: 'img1', x: 0.0375, y: 0.18125, width: 0.14166667, height: 0.6375 },
      { id: 'img2', x: 0.17916667, y: 0.18125, width: 0.14166666, height: 0.6375 },
      { id: 'img3', x: 0.32083333, y: 0.18125, width: 0.14166667, height: 0.6375 },
      { id: 'img4', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-55',
    name: '4-55',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.425, height: 0.85 },
      { id: 'img2', x: 0.64375, y: 0.075, width: 0.2125, height: 0.28333333 },
      { id: 'img3', x: 0.64375, y: 0.35833333, width: 0.2125, height: 0.28333334 },
      { id: 'img4', x: 0.64375, y: 0.64166667, width: 0.2125, height: 0.28333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-55-r',
    name: '4-55-r',
    images: [
      { id: 'img1', x: 0.14375, y: 0.075, width: 0.2125, height: 0.28333333 },
      { id: 'img2', x: 0.14375, y: 0.35833333, width: 0.2125, height: 0.28333334 },
      { id: 'img3', x: 0.14375, y: 0.64166667, width: 0.2125, height: 0.28333333 },
      { id: 'img4', x: 0.5375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-56',
    name: '4-56',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.5, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-56-r',
    name: '4-56-r',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-402-h',
    name: '4-402-h',
    images: [
      { id: 'img1', x: 0.02177778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img2', x: 0.16222222, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img3', x: 0.52177778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img4', x: 0.66222222, y: 0.184, width: 0.316, height: 0.632 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-401-h',
    name: '4-401-h',
    images: [
      { id: 'img1', x: 0.05675, y: 0.23242308, width: 0.26757692, height: 0.53515384 },
      { id: 'img2', x: 0.32432692, y: 0.23242308, width: 0.11892308, height: 0.53515384 },
      { id: 'img3', x: 0.55675, y: 0.0651875, width: 0.19325, height: 0.869625 },
      { id: 'img4', x: 0.75, y: 0.0651875, width: 0.19325, height: 0.869625 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-401-h-2',
    name: '4-401-h-2',
    images: [
      { id: 'img1', x: 0.05675, y: 0.0651875, width: 0.19325, height: 0.869625 },
      { id: 'img2', x: 0.25, y: 0.0651875, width: 0.19325, height: 0.869625 },
      { id: 'img3', x: 0.55675, y: 0.23242308, width: 0.26757692, height: 0.53515384 },
      { id: 'img4', x: 0.82432692, y: 0.23242308, width: 0.11892308, height: 0.53515384 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '4-403-s',
    name: '4-403-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.54458333, y: 0.21, width: 0.19333334, height: 0.58 },
      { id: 'img3', x: 0.73791667, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.73791667, y: 0.5, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-403-s-2',
    name: '4-403-s-2',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.5325, y: 0.065, width: 0.435, height: 0.58 },
      { id: 'img3', x: 0.5325, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.75, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-402-s',
    name: '4-402-s',
    images: [
      { id: 'img1', x: 0.086875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img2', x: 0.086875, y: 0.5, width: 0.32625, height: 0.435 },
      { id: 'img3', x: 0.53266667, y: 0.174, width: 0.21733333, height: 0.652 },
      { id: 'img4', x: 0.75, y: 0.174, width: 0.21733333, height: 0.652 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-402-s-2',
    name: '4-402-s-2',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.55721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img3', x: 0.55721591, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img4', x: 0.67585227, y: 0.57909091, width: 0.26693182, height: 0.35590909 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-402-s-3',
    name: '4-402-s-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.11443182, width: 0.25704545, height: 0.77113636 },
      { id: 'img3', x: 0.78954545, y: 0.11443182, width: 0.17795455, height: 0.53386363 },
      { id: 'img4', x: 0.78954545, y: 0.64829545, width: 0.17795455, height: 0.23727273 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '4-403-v',
    name: '4-403-v',
    images: [
      { id: 'img1', x: 0.03259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img2', x: 0.03259375, y: 0.5, width: 0.4348125, height: 0.3865 },
      { id: 'img3', x: 0.61621154, y: 0.1135, width: 0.26757692, height: 0.23784615 },
      { id: 'img4', x: 0.61621154, y: 0.35134615, width: 0.26757692, height: 0.53515385 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-403-v-2',
    name: '4-403-v-2',
    images: [
      { id: 'img1', x: 0.11621154, y: 0.1135, width: 0.26757692, height: 0.23784615 },
      { id: 'img2', x: 0.11621154, y: 0.35134615, width: 0.26757692, height: 0.53515385 },
      { id: 'img3', x: 0.53259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img4', x: 0.53259375, y: 0.5, width: 0.4348125, height: 0.3865 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-402-v',
    name: '4-402-v',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.31603846, height: 0.28092308 },
      { id: 'img3', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img4', x: 0.59198077, y: 0.67557692, width: 0.31603846, height: 0.28092308 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-402-v-2',
    name: '4-402-v-2',
    images: [
      { id: 'img1', x: 0.0865, y: 0.173, width: 0.327, height: 0.654 },
      { id: 'img2', x: 0.53261932, y: 0.173, width: 0.43476136, height: 0.38645455 },
      { id: 'img3', x: 0.53261932, y: 0.55945455, width: 0.13377273, height: 0.26754545 },
      { id: 'img4', x: 0.66639205, y: 0.55945455, width: 0.30098863, height: 0.26754545 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '4-402-v-3',
    name: '4-402-v-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.5, width: 0.435, height: 0.38666667 },
      { id: 'img3', x: 0.5325, y: 0.2825, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.75, y: 0.2825, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  }
];
