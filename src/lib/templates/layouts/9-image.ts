/*
 * Holds a static table of nine-image arrangements typed as SpreadTemplate, with no logic of its
 * own; the import is type-only and leaves nothing at runtime. Each entry pairs an id and an
 * identical name with nine rectangles, img1 to img9, and one or two classification tags. Positions
 * and sizes are fractions of the whole area, from 0 to 1, so a consumer has to scale them to real
 * dimensions. Many entries arrange each side of x = 0.5 separately, but frames may cross that
 * line: img5 in 9-59 runs from 0.25 to 0.75.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Keep x + width and y + height within 1, and change touching frames together. Eight-decimal
 * rounding is balanced across neighbours: in 9-11, heights 0.33333333, 0.33333334 and 0.33333333
 * sum to 1, so evening out the middle one would open a tiny gap. An id ending in -r is the
 * preceding entry reflected left to right, with new x = 1 - x - width: img1 of 9-2-v (x 0.05,
 * width 0.225) becomes x 0.725. Frames are renumbered there, making it img5, so edit both entries
 * by position, not image id. Numeric ids are not in sorted order. readonly blocks changes to the
 * array only at compile time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '9-0-v',
    name: '9-0-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-0-v-r',
    name: '9-0-v-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img6', x: 0.5, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img7', x: 0.75, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-2-v',
    name: '9-2-v',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.275, y: 0.14, width: 0.405, height: 0.36 },
      { id: 'img3', x: 0.05, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.275, y: 0.5, width: 0.405, height: 0.36 },
      { id: 'img5', x: 0.05, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.68, y: 0.05, width: 0.27, height: 0.225 },
      { id: 'img7', x: 0.68, y: 0.275, width: 0.27, height: 0.225 },
      { id: 'img8', x: 0.68, y: 0.5, width: 0.27, height: 0.225 },
      { id: 'img9', x: 0.68, y: 0.725, width: 0.27, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-2-v-r',
    name: '9-2-v-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.27, height: 0.225 },
      { id: 'img2', x: 0.05, y: 0.275, width: 0.27, height: 0.225 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.27, height: 0.225 },
      { id: 'img4', x: 0.05, y: 0.725, width: 0.27, height: 0.225 },
      { id: 'img5', x: 0.725, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.32, y: 0.14, width: 0.405, height: 0.36 },
      { id: 'img7', x: 0.725, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img8', x: 0.32, y: 0.5, width: 0.405, height: 0.36 },
      { id: 'img9', x: 0.725, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-8-s',
    name: '9-8-s',
    images: [
      { id: 'img1', x: 0.04166667, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.04166667, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.04166667, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.375, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.70833333, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.375, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.70833333, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.375, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.70833333, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-10',
    name: '9-10',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.05, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.275, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img4', x: 0.725, y: 0.05, width: 0.1125, height: 0.3 },
      { id: 'img5', x: 0.8375, y: 0.05, width: 0.1125, height: 0.3 },
      { id: 'img6', x: 0.725, y: 0.35, width: 0.1125, height: 0.3 },
      { id: 'img7', x: 0.8375, y: 0.35, width: 0.1125, height: 0.3 },
      { id: 'img8', x: 0.725, y: 0.65, width: 0.1125, height: 0.3 },
      { id: 'img9', x: 0.8375, y: 0.65, width: 0.1125, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-11',
    name: '9-11',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-12',
    name: '9-12',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-36',
    name: '9-36',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.25083334 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.25083334 },
      { id: 'img8', x: 0.66666667, y: 0.75083334, width: 0.16666666, height: 0.24916666 },
      { id: 'img9', x: 0.83333333, y: 0.75083334, width: 0.16666667, height: 0.24916666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-36-r',
    name: '9-36-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.25083334 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.25083334 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75083334, width: 0.16666667, height: 0.24916666 },
      { id: 'img8', x: 0.16666667, y: 0.75083334, width: 0.16666666, height: 0.24916666 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-37',
    name: '9-37',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.68, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.54, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-37-r',
    name: '9-37-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.18, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-38',
    name: '9-38',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-38-r',
    name: '9-38-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-39',
    name: '9-39',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.535, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img7', x: 0.8575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-39-r',
    name: '9-39-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.1425, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img7', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-40',
    name: '9-40',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.43, height: 0.57333334 },
      { id: 'img2', x: 0.535, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img3', x: 0.6425, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img4', x: 0.75, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img5', x: 0.8575, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img7', x: 0.6425, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img9', x: 0.8575, y: 0.5, width: 0.1075, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-40-r',
    name: '9-40-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img2', x: 0.1425, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img4', x: 0.3575, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img5', x: 0.035, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img6', x: 0.1425, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img8', x: 0.3575, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img9', x: 0.535, y: 0.21333333, width: 0.43, height: 0.57333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-41',
    name: '9-41',
    images: [
      { id: 'img1', x: 0, y: 0.1022153, width: 0.5, height: 0.7955694 },
      { id: 'img2', x: 0.81516247, y: 0.1022153, width: 0.18483753, height: 0.24479058 },
      { id: 'img3', x: 0.5, y: 0.1022153, width: 0.15758123, height: 0.47734164 },
      { id: 'img4', x: 0.65758123, y: 0.1022153, width: 0.15758124, height: 0.47734164 },
      { id: 'img5', x: 0.81516247, y: 0.34700588, width: 0.09241876, height: 0.18359294 },
      { id: 'img6', x: 0.90758123, y: 0.34700588, width: 0.09241877, height: 0.18359294 },
      { id: 'img7', x: 0.81516247, y: 0.53059882, width: 0.18483753, height: 0.36718588 },
      { id: 'img8', x: 0.5, y: 0.57955694, width: 0.15758123, height: 0.31822776 },
      { id: 'img9', x: 0.65758123, y: 0.57955694, width: 0.15758124, height: 0.31822776 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-41-r',
    name: '9-41-r',
    images: [
      { id: 'img1', x: 0, y: 0.1022153, width: 0.18483753, height: 0.24479058 },
      { id: 'img2', x: 0.18483753, y: 0.1022153, width: 0.15758124, height: 0.47734164 },
      { id: 'img3', x: 0.34241877, y: 0.1022153, width: 0.15758123, height: 0.47734164 },
      { id: 'img4', x: 0, y: 0.34700588, width: 0.09241877, height: 0.18359294 },
      { id: 'img5', x: 0.09241877, y: 0.34700588, width: 0.09241876, height: 0.18359294 },
      { id: 'img6', x: 0, y: 0.53059882, width: 0.18483753, height: 0.36718588 },
      { id: 'img7', x: 0.18483753, y: 0.57955694, width: 0.15758124, height: 0.31822776 },
      { id: 'img8', x: 0.34241877, y: 0.57955694, width: 0.15758123, height: 0.31822776 },
      { id: 'img9', x: 0.5, y: 0.1022153, width: 0.5, height: 0.7955694 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-42',
    name: '9-42',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-42-r',
    name: '9-42-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.1425, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img9', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-43',
    name: '9-43',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.535, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.6425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.75, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.6075, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-43-r',
    name: '9-43-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.1425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img9', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-44',
    name: '9-44',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.6975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.8025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img6', x: 0.54, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img7', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-44-r',
    name: '9-44-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img2', x: 0.1975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.3025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.04, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.145, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.04, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.04, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.61, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img9', x: 0.61, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-45',
    name: '9-45',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img9', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-45-r',
    name: '9-45-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img8', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img9', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-46',
    name: '9-46',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.578, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img4', x: 0.578, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img5', x: 0.75, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img6', x: 0.578, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.664, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.75, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img9', x: 0.836, y: 0.758, width: 0.086, height: 0.172 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-46-r',
    name: '9-46-r',
    images: [
      { id: 'img1', x: 0.078, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img2', x: 0.078, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img3', x: 0.25, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.078, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img5', x: 0.164, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.25, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.336, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.55, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img9', x: 0.75, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-48',
    name: '9-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-48-r',
    name: '9-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-49',
    name: '9-49',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-49-r',
    name: '9-49-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.16666667, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-50',
    name: '9-50',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img9', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-50-r',
    name: '9-50-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.17833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img6', x: 0.32166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img9', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-51',
    name: '9-51',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img9', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-51-r',
    name: '9-51-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img9', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-52',
    name: '9-52',
    images: [
      { id: 'img1', x: 0.03360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img2', x: 0.25, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img3', x: 0.03360533, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img5', x: 0.53360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img6', x: 0.75, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img7', x: 0.53360533, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img8', x: 0.67786844, y: 0.5, width: 0.14426312, height: 0.43278934 },
      { id: 'img9', x: 0.82213156, y: 0.5, width: 0.14426311, height: 0.43278934 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-52-r',
    name: '9-52-r',
    images: [
      { id: 'img1', x: 0.03360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img2', x: 0.25, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img3', x: 0.03360533, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img4', x: 0.17786844, y: 0.5, width: 0.14426312, height: 0.43278934 },
      { id: 'img5', x: 0.32213156, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img6', x: 0.53360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img7', x: 0.75, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img8', x: 0.53360533, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.21639467, height: 0.43278934 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-53',
    name: '9-53',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img9', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-53-r',
    name: '9-53-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img8', x: 0.55, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img9', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-54',
    name: '9-54',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img6', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.5328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img8', x: 0.67760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img9', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-55',
    name: '9-55',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-56',
    name: '9-56',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.32, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img6', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-57',
    name: '9-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img3', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img4', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-58',
    name: '9-58',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.14140625, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img8', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-59',
    name: '9-59',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img5', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img6', x: 0.75, y: 0, width: 0.125, height: 0.5 },
      { id: 'img7', x: 0.875, y: 0, width: 0.125, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img9', x: 0.875, y: 0.5, width: 0.125, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-60',
    name: '9-60',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.543, y: 0.086, width: 0.207, height: 0.414 },
      { id: 'img7', x: 0.75, y: 0.086, width: 0.207, height: 0.414 },
      { id: 'img8', x: 0.543, y: 0.5, width: 0.207, height: 0.414 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.207, height: 0.414 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-61',
    name: '9-61',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img6', x: 0.535, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img7', x: 0.75, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img8', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-62',
    name: '9-62',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-63',
    name: '9-63',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.035, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img5', x: 0.17833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img6', x: 0.32166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img7', x: 0.535, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img8', x: 0.535, y: 0.54777778, width: 0.215, height: 0.28666666 },
      { id: 'img9', x: 0.75, y: 0.54777778, width: 0.215, height: 0.28666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-89',
    name: '9-89',
    images: [
      { id: 'img1', x: 0, y: 0.07, width: 0.2, height: 0.86 },
      { id: 'img2', x: 0.2, y: 0.07, width: 0.3, height: 0.86 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-88',
    name: '9-88',
    images: [
      { id: 'img1', x: 0.03699882, y: 0.074, width: 0.284, height: 0.852 },
      { id: 'img2', x: 0.32099882, y: 0.64199527, width: 0.14200236, height: 0.28400473 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.29, width: 0.14, height: 0.63 },
      { id: 'img8', x: 0.68, y: 0.29, width: 0.14, height: 0.63 },
      { id: 'img9', x: 0.82, y: 0.29, width: 0.14, height: 0.63 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-90',
    name: '9-90',
    images: [
      { id: 'img1', x: 0.04124884, y: 0.0825, width: 0.27833333, height: 0.835 },
      { id: 'img2', x: 0.31958217, y: 0.0825, width: 0.13916899, height: 0.27833797 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.645, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.21, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-94',
    name: '9-94',
    images: [
      { id: 'img1', x: 0.03672222, y: 0.151, width: 0.07755556, height: 0.349 },
      { id: 'img2', x: 0.11427778, y: 0.151, width: 0.349, height: 0.698 },
      { id: 'img3', x: 0.03672222, y: 0.5, width: 0.07755556, height: 0.349 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.68, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-92',
    name: '9-92',
    images: [
      { id: 'img1', x: 0.06630556, y: 0.111, width: 0.1945, height: 0.389 },
      { id: 'img2', x: 0.26080556, y: 0.111, width: 0.17288888, height: 0.778 },
      { id: 'img3', x: 0.06630556, y: 0.5, width: 0.1945, height: 0.389 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img6', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.645, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-409-h',
    name: '9-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.56785715, y: 0.075, width: 0.18214285, height: 0.36428572 },
      { id: 'img6', x: 0.75, y: 0.075, width: 0.18214285, height: 0.36428572 },
      { id: 'img7', x: 0.56785715, y: 0.43928572, width: 0.12142857, height: 0.24285713 },
      { id: 'img8', x: 0.68928572, y: 0.43928572, width: 0.24285713, height: 0.48571428 },
      { id: 'img9', x: 0.56785715, y: 0.68214285, width: 0.12142857, height: 0.24285715 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-408-h',
    name: '9-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.15789474, height: 0.30519481 },
      { id: 'img6', x: 0.65789474, y: 0, width: 0.34210526, height: 0.66883117 },
      { id: 'img7', x: 0.5, y: 0.30519481, width: 0.15789474, height: 0.69480519 },
      { id: 'img8', x: 0.65789474, y: 0.66883117, width: 0.17105263, height: 0.33116883 },
      { id: 'img9', x: 0.82894737, y: 0.66883117, width: 0.17105263, height: 0.33116883 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-407-h',
    name: '9-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25757576, height: 0.5 },
      { id: 'img6', x: 0.75757576, y: 0, width: 0.24242424, height: 0.47014925 },
      { id: 'img7', x: 0.75757576, y: 0.47014925, width: 0.12121212, height: 0.52985075 },
      { id: 'img8', x: 0.87878788, y: 0.47014925, width: 0.12121212, height: 0.52985075 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25757576, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-406-h',
    name: '9-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15789474, height: 0.30263158 },
      { id: 'img2', x: 0.15789474, y: 0, width: 0.34210526, height: 0.67105263 },
      { id: 'img3', x: 0, y: 0.30263158, width: 0.15789474, height: 0.69736842 },
      { id: 'img4', x: 0.15789474, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img5', x: 0.32894737, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img6', x: 0.5, y: 0, width: 0.28661616, height: 0.59090909 },
      { id: 'img7', x: 0.78661616, y: 0, width: 0.21338384, height: 1 },
      { id: 'img8', x: 0.5, y: 0.59090909, width: 0.19570707, height: 0.40909091 },
      { id: 'img9', x: 0.69570707, y: 0.59090909, width: 0.09090909, height: 0.40909091 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-405-h',
    name: '9-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22807018, height: 1 },
      { id: 'img2', x: 0.22807018, y: 0, width: 0.15789473, height: 0.30519481 },
      { id: 'img3', x: 0.38596491, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img4', x: 0.22807018, y: 0.30519481, width: 0.15789473, height: 0.69480519 },
      { id: 'img5', x: 0.38596491, y: 0.5, width: 0.11403509, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-404-h',
    name: '9-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img5', x: 0.11764706, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img6', x: 0.38235294, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img8', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img9', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-403-h',
    name: '9-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.21328935, height: 1 },
      { id: 'img2', x: 0.21328935, y: 0, width: 0.08821866, height: 0.40909091 },
      { id: 'img3', x: 0.30150801, y: 0, width: 0.19849199, height: 0.40909091 },
      { id: 'img4', x: 0.21328935, y: 0.40909091, width: 0.28671065, height: 0.59090909 },
      { id: 'img5', x: 0.5, y: 0, width: 0.22921258, height: 1 },
      { id: 'img6', x: 0.72921258, y: 0, width: 0.15868564, height: 0.69230769 },
      { id: 'img7', x: 0.88789822, y: 0, width: 0.11210178, height: 0.5 },
      { id: 'img8', x: 0.88789822, y: 0.5, width: 0.11210178, height: 0.5 },
      { id: 'img9', x: 0.72921258, y: 0.69230769, width: 0.15868564, height: 0.30769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-402-h',
    name: '9-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14516129, height: 0.69230769 },
      { id: 'img2', x: 0.14516129, y: 0, width: 0.14516129, height: 0.69230769 },
      { id: 'img3', x: 0.29032258, y: 0, width: 0.20967742, height: 1 },
      { id: 'img4', x: 0, y: 0.69230769, width: 0.14516129, height: 0.30769231 },
      { id: 'img5', x: 0.14516129, y: 0.69230769, width: 0.14516129, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0, width: 0.2, height: 1 },
      { id: 'img7', x: 0.7, y: 0, width: 0.2, height: 1 },
      { id: 'img8', x: 0.9, y: 0, width: 0.1, height: 0.5 },
      { id: 'img9', x: 0.9, y: 0.5, width: 0.1, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-401-h',
    name: '9-401-h',
    images: [
      { id: 'img1', x: 0.05833333, y: 0.075, width: 0.19166667, height: 0.85 },
      { id: 'img2', x: 0.25, y: 0.075, width: 0.19166667, height: 0.85 },
      { id: 'img3', x: 0.55833333, y: 0.075, width: 0.09857144, height: 0.45 },
      { id: 'img4', x: 0.65690477, y: 0.075, width: 0.09857142, height: 0.45 },
      { id: 'img5', x: 0.75547619, y: 0.075, width: 0.09309524, height: 0.425 },
      { id: 'img6', x: 0.84857143, y: 0.075, width: 0.09309524, height: 0.425 },
      { id: 'img7', x: 0.75547619, y: 0.5, width: 0.09309524, height: 0.425 },
      { id: 'img8', x: 0.84857143, y: 0.5, width: 0.09309524, height: 0.425 },
      { id: 'img9', x: 0.55833333, y: 0.525, width: 0.19714286, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-400-h',
    name: '9-400-h',
    images: [
      { id: 'img1', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img2', x: 0.27777778, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.38888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.27777778, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.38888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.61111111, y: 0, width: 0.22222222, height: 1 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.11111111, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-409-s',
    name: '9-409-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-408-s',
    name: '9-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.59090909 },
      { id: 'img2', x: 0, y: 0.59090909, width: 0.15384616, height: 0.40909091 },
      { id: 'img3', x: 0.15384616, y: 0.59090909, width: 0.34615384, height: 0.40909091 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-407-s',
    name: '9-407-s',
    images: [
      { id: 'img1', x: 0.05681818, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img2', x: 0.27840909, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img3', x: 0.05681818, y: 0.29545455, width: 0.22159091, height: 0.29545454 },
      { id: 'img4', x: 0.27840909, y: 0.29545455, width: 0.22159091, height: 0.29545454 },
      { id: 'img5', x: 0.05681818, y: 0.59090909, width: 0.13636364, height: 0.40909091 },
      { id: 'img6', x: 0.19318182, y: 0.59090909, width: 0.30681818, height: 0.40909091 },
      { id: 'img7', x: 0.5, y: 0, width: 0.44318182, height: 0.59090909 },
      { id: 'img8', x: 0.5, y: 0.59090909, width: 0.13636364, height: 0.40909091 },
      { id: 'img9', x: 0.63636364, y: 0.59090909, width: 0.30681818, height: 0.40909091 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s',
    name: '9-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-405-s',
    name: '9-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.34313725 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.34313725 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.34313725 },
      { id: 'img4', x: 0, y: 0.34313725, width: 0.5, height: 0.65686275 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img7', x: 0.5, y: 0.77142857, width: 0.16428571, height: 0.22857143 },
      { id: 'img8', x: 0.66428571, y: 0.77142857, width: 0.17142858, height: 0.22857143 },
      { id: 'img9', x: 0.83571429, y: 0.77142857, width: 0.16428571, height: 0.22857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-404-s',
    name: '9-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.17307692, height: 0.23420837 },
      { id: 'img2', x: 0.17307692, y: 0, width: 0.32692308, height: 1 },
      { id: 'img3', x: 0, y: 0.23420837, width: 0.17307692, height: 0.53158326 },
      { id: 'img4', x: 0, y: 0.76579163, width: 0.17307692, height: 0.23420837 },
      { id: 'img5', x: 0.5, y: 0, width: 0.11428571, height: 0.33264971 },
      { id: 'img6', x: 0.61428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.33264971, width: 0.11428571, height: 0.33470058 },
      { id: 'img8', x: 0.61428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.66735029, width: 0.11428571, height: 0.33264971 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-403-s',
    name: '9-403-s',
    images: [
      { id: 'img1', x: 0.05566239, y: 0.075, width: 0.19433761, height: 0.58846154 },
      { id: 'img2', x: 0.25, y: 0.075, width: 0.19433761, height: 0.58846154 },
      { id: 'img3', x: 0.05566239, y: 0.66346154, width: 0.19433761, height: 0.26153846 },
      { id: 'img4', x: 0.25, y: 0.66346154, width: 0.19433761, height: 0.26153846 },
      { id: 'img5', x: 0.55566239, y: 0.075, width: 0.09533543, height: 0.28333333 },
      { id: 'img6', x: 0.65099782, y: 0.075, width: 0.09533543, height: 0.28333333 },
      { id: 'img7', x: 0.74633325, y: 0.075, width: 0.19800436, height: 0.58846154 },
      { id: 'img8', x: 0.55566239, y: 0.35833333, width: 0.19067086, height: 0.56666667 },
      { id: 'img9', x: 0.74633325, y: 0.66346154, width: 0.19800436, height: 0.26153846 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-402-s',
    name: '9-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img2', x: 0.14772727, y: 0, width: 0.14772728, height: 0.5 },
      { id: 'img3', x: 0.29545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img4', x: 0, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img5', x: 0.14772727, y: 0.5, width: 0.14772728, height: 0.5 },
      { id: 'img6', x: 0.29545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 },
      { id: 'img7', x: 0.5, y: 0, width: 0.29545455, height: 1 },
      { id: 'img8', x: 0.79545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img9', x: 0.79545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-401-s',
    name: '9-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.29545455, height: 1 },
      { id: 'img8', x: 0.79545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img9', x: 0.79545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-400-s',
    name: '9-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-409-v',
    name: '9-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.16666666 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.16666666, height: 0.16666666 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.16666666 },
      { id: 'img6', x: 0.5, y: 0.16666666, width: 0.33333333, height: 0.33333334 },
      { id: 'img7', x: 0.83333333, y: 0.16666666, width: 0.16666667, height: 0.16666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.16666667 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-408-v',
    name: '9-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.1969697, height: 0.2 },
      { id: 'img4', x: 0.6969697, y: 0, width: 0.3030303, height: 0.30769231 },
      { id: 'img5', x: 0.5, y: 0.2, width: 0.1969697, height: 0.2 },
      { id: 'img6', x: 0.6969697, y: 0.30769231, width: 0.3030303, height: 0.69230769 },
      { id: 'img7', x: 0.5, y: 0.4, width: 0.1969697, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0.6, width: 0.1969697, height: 0.2 },
      { id: 'img9', x: 0.5, y: 0.8, width: 0.1969697, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-407-v',
    name: '9-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384616, height: 0.29032258 },
      { id: 'img2', x: 0.15384616, y: 0, width: 0.34615384, height: 0.29032258 },
      { id: 'img3', x: 0, y: 0.29032258, width: 0.15384616, height: 0.29032258 },
      { id: 'img4', x: 0.15384616, y: 0.29032258, width: 0.34615384, height: 0.29032258 },
      { id: 'img5', x: 0, y: 0.58064516, width: 0.5, height: 0.41935484 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.4 },
      { id: 'img7', x: 0.5, y: 0.4, width: 0.5, height: 0.4 },
      { id: 'img8', x: 0.5, y: 0.8, width: 0.25, height: 0.2 },
      { id: 'img9', x: 0.75, y: 0.8, width: 0.25, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-406-v',
    name: '9-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.34615385, height: 0.3150654 },
      { id: 'img2', x: 0.34615385, y: 0, width: 0.15384615, height: 0.3150654 },
      { id: 'img3', x: 0, y: 0.3150654, width: 0.5, height: 0.45793329 },
      { id: 'img4', x: 0, y: 0.77299869, width: 0.25, height: 0.22700131 },
      { id: 'img5', x: 0.25, y: 0.77299869, width: 0.25, height: 0.22700131 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.42899027 },
      { id: 'img7', x: 0.5, y: 0.42899027, width: 0.20454545, height: 0.17630002 },
      { id: 'img8', x: 0.70454545, y: 0.42899027, width: 0.29545455, height: 0.57100973 },
      { id: 'img9', x: 0.5, y: 0.60529029, width: 0.20454545, height: 0.39470971 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-405-v',
    name: '9-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.52941177 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.52941177 },
      { id: 'img3', x: 0, y: 0.52941177, width: 0.25, height: 0.23529411 },
      { id: 'img4', x: 0.25, y: 0.52941177, width: 0.25, height: 0.23529411 },
      { id: 'img5', x: 0, y: 0.76470588, width: 0.25, height: 0.23529412 },
      { id: 'img6', x: 0.25, y: 0.76470588, width: 0.25, height: 0.23529412 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.47058823 },
      { id: 'img8', x: 0.5, y: 0.47058823, width: 0.25, height: 0.52941177 },
      { id: 'img9', x: 0.75, y: 0.47058823, width: 0.25, height: 0.52941177 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-404-v',
    name: '9-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24675325, height: 0.22807018 },
      { id: 'img2', x: 0.24675325, y: 0, width: 0.25324675, height: 0.22807018 },
      { id: 'img3', x: 0, y: 0.22807018, width: 0.5, height: 0.45614035 },
      { id: 'img4', x: 0, y: 0.68421053, width: 0.34415584, height: 0.31578947 },
      { id: 'img5', x: 0.34415584, y: 0.68421053, width: 0.15584416, height: 0.31578947 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25333333, height: 0.5 },
      { id: 'img7', x: 0.75333333, y: 0, width: 0.24666667, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25333333, height: 0.5 },
      { id: 'img9', x: 0.75333333, y: 0.5, width: 0.24666667, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-403-v',
    name: '9-403-v',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img2', x: 0.0625, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img3', x: 0.0625, y: 0.66666667, width: 0.375, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-402-v',
    name: '9-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.24264706, height: 0.5 },
      { id: 'img6', x: 0.74264706, y: 0, width: 0.25735294, height: 0.23529412 },
      { id: 'img7', x: 0.74264706, y: 0.23529412, width: 0.25735294, height: 0.52941176 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.24264706, height: 0.5 },
      { id: 'img9', x: 0.74264706, y: 0.76470588, width: 0.25735294, height: 0.23529412 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-401-v',
    name: '9-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img3', x: 0, y: 0.52941176, width: 0.5, height: 0.47058824 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-400-v',
    name: '9-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.55714286, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img6', x: 0.75, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img7', x: 0.55714286, y: 0.43571429, width: 0.12857143, height: 0.25714285 },
      { id: 'img8', x: 0.68571429, y: 0.43571429, width: 0.25714285, height: 0.51428571 },
      { id: 'img9', x: 0.55714286, y: 0.69285714, width: 0.12857143, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-408-h-2',
    name: '9-408-h-2',
    images: [
      { id: 'img1', x: 0.03477778, y: 0.202, width: 0.149, height: 0.298 },
      { id: 'img2', x: 0.18377778, y: 0.202, width: 0.13244444, height: 0.596 },
      { id: 'img3', x: 0.31622222, y: 0.202, width: 0.149, height: 0.298 },
      { id: 'img4', x: 0.03477778, y: 0.5, width: 0.149, height: 0.298 },
      { id: 'img5', x: 0.31622222, y: 0.5, width: 0.149, height: 0.298 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-407-h-2',
    name: '9-407-h-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.51428571 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.51428571 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.51428571 },
      { id: 'img4', x: 0, y: 0.51428571, width: 0.25, height: 0.48571429 },
      { id: 'img5', x: 0.25, y: 0.51428571, width: 0.25, height: 0.48571429 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-407-h-3',
    name: '9-407-h-3',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.26208333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img3', x: 0.04458333, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.54458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img5', x: 0.73791667, y: 0.065, width: 0.10875, height: 0.2175 },
      { id: 'img6', x: 0.84666667, y: 0.065, width: 0.10875, height: 0.2175 },
      { id: 'img7', x: 0.73791667, y: 0.2825, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.73791667, y: 0.7175, width: 0.10875, height: 0.2175 },
      { id: 'img9', x: 0.84666667, y: 0.7175, width: 0.10875, height: 0.2175 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-407-h-4',
    name: '9-407-h-4',
    images: [
      { id: 'img1', x: 0.1165, y: 0.0995, width: 0.267, height: 0.534 },
      { id: 'img2', x: 0.1165, y: 0.6335, width: 0.1335, height: 0.267 },
      { id: 'img3', x: 0.25, y: 0.6335, width: 0.1335, height: 0.267 },
      { id: 'img4', x: 0.5219375, y: 0.0995, width: 0.178, height: 0.801 },
      { id: 'img5', x: 0.6999375, y: 0.0995, width: 0.100125, height: 0.20025 },
      { id: 'img6', x: 0.8000625, y: 0.0995, width: 0.178, height: 0.801 },
      { id: 'img7', x: 0.6999375, y: 0.29975, width: 0.100125, height: 0.20025 },
      { id: 'img8', x: 0.6999375, y: 0.5, width: 0.100125, height: 0.20025 },
      { id: 'img9', x: 0.6999375, y: 0.70025, width: 0.100125, height: 0.20025 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-406-h-2',
    name: '9-406-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img2', x: 0.18775, y: 0.1265, width: 0.1245, height: 0.249 },
      { id: 'img3', x: 0.31225, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img4', x: 0.18775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img5', x: 0.18775, y: 0.6245, width: 0.1245, height: 0.249 },
      { id: 'img6', x: 0.5425, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img7', x: 0.7085, y: 0.1265, width: 0.249, height: 0.498 },
      { id: 'img8', x: 0.7085, y: 0.6245, width: 0.1245, height: 0.249 },
      { id: 'img9', x: 0.833, y: 0.6245, width: 0.1245, height: 0.249 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-406-h-3',
    name: '9-406-h-3',
    images: [
      { id: 'img1', x: 0.076, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img2', x: 0.192, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img3', x: 0.308, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img4', x: 0.076, y: 0.587, width: 0.174, height: 0.348 },
      { id: 'img5', x: 0.25, y: 0.587, width: 0.174, height: 0.348 },
      { id: 'img6', x: 0.5325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.75, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img8', x: 0.5325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-405-h-2',
    name: '9-405-h-2',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img2', x: 0.23791667, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.23791667, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img5', x: 0.72583333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img6', x: 0.8225, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img7', x: 0.8225, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img8', x: 0.72583333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img9', x: 0.8225, y: 0.645, width: 0.145, height: 0.29 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-405-h-3',
    name: '9-405-h-3',
    images: [
      { id: 'img1', x: 0.02175, y: 0.25832353, width: 0.10741176, height: 0.48335294 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.37083824, y: 0.25832353, width: 0.10741176, height: 0.48335294 },
      { id: 'img4', x: 0.52175, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img5', x: 0.7085, y: 0.1265, width: 0.083, height: 0.3735 },
      { id: 'img6', x: 0.7915, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img7', x: 0.52175, y: 0.5, width: 0.18675, height: 0.3735 },
      { id: 'img8', x: 0.7085, y: 0.5, width: 0.083, height: 0.3735 },
      { id: 'img9', x: 0.7915, y: 0.5, width: 0.18675, height: 0.3735 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-405-h-4',
    name: '9-405-h-4',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img3', x: 0.105, y: 0.355, width: 0.29, height: 0.58 },
      { id: 'img4', x: 0.54458333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img5', x: 0.64125, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.85875, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img7', x: 0.54458333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img8', x: 0.64125, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img9', x: 0.85875, y: 0.5, width: 0.09666667, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-404-h-2',
    name: '9-404-h-2',
    images: [
      { id: 'img1', x: 0.04923077, y: 0.065, width: 0.13384615, height: 0.60230769 },
      { id: 'img2', x: 0.18307692, y: 0.065, width: 0.13384616, height: 0.60230769 },
      { id: 'img3', x: 0.31692308, y: 0.065, width: 0.13384615, height: 0.60230769 },
      { id: 'img4', x: 0.04923077, y: 0.66730769, width: 0.13384615, height: 0.26769231 },
      { id: 'img5', x: 0.18307692, y: 0.66730769, width: 0.13384616, height: 0.26769231 },
      { id: 'img6', x: 0.31692308, y: 0.66730769, width: 0.13384615, height: 0.26769231 },
      { id: 'img7', x: 0.58641026, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img8', x: 0.77974359, y: 0.065, width: 0.13384615, height: 0.60230769 },
      { id: 'img9', x: 0.77974359, y: 0.66730769, width: 0.13384615, height: 0.26769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-403-h-2',
    name: '9-403-h-2',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.58083333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img4', x: 0.6775, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.8225, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img6', x: 0.6775, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img7', x: 0.58083333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img8', x: 0.8225, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img9', x: 0.6775, y: 0.645, width: 0.145, height: 0.29 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-402-h-2',
    name: '9-402-h-2',
    images: [
      { id: 'img1', x: 0.05733333, y: 0.0665, width: 0.19266667, height: 0.867 },
      { id: 'img2', x: 0.25, y: 0.0665, width: 0.19266667, height: 0.867 },
      { id: 'img3', x: 0.52184211, y: 0.0665, width: 0.09126315, height: 0.41068421 },
      { id: 'img4', x: 0.61310526, y: 0.0665, width: 0.09126316, height: 0.41068421 },
      { id: 'img5', x: 0.70436842, y: 0.0665, width: 0.09126316, height: 0.41068421 },
      { id: 'img6', x: 0.79563158, y: 0.0665, width: 0.09126316, height: 0.41068421 },
      { id: 'img7', x: 0.88689474, y: 0.0665, width: 0.09126315, height: 0.41068421 },
      { id: 'img8', x: 0.52184211, y: 0.47718421, width: 0.22815789, height: 0.45631579 },
      { id: 'img9', x: 0.75, y: 0.47718421, width: 0.22815789, height: 0.45631579 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-408-s-2',
    name: '9-408-s-2',
    images: [
      { id: 'img1', x: 0.0968125, y: 0.0915, width: 0.306375, height: 0.4085 },
      { id: 'img2', x: 0.0968125, y: 0.5, width: 0.306375, height: 0.4085 },
      { id: 'img3', x: 0.53257258, y: 0.0915, width: 0.21742742, height: 0.28990323 },
      { id: 'img4', x: 0.75, y: 0.0915, width: 0.21742742, height: 0.28990323 },
      { id: 'img5', x: 0.53257258, y: 0.38140323, width: 0.17789516, height: 0.23719354 },
      { id: 'img6', x: 0.71046774, y: 0.38140323, width: 0.07906452, height: 0.23719354 },
      { id: 'img7', x: 0.78953226, y: 0.38140323, width: 0.17789516, height: 0.23719354 },
      { id: 'img8', x: 0.53257258, y: 0.61859677, width: 0.21742742, height: 0.28990323 },
      { id: 'img9', x: 0.75, y: 0.61859677, width: 0.21742742, height: 0.28990323 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-408-s-3',
    name: '9-408-s-3',
    images: [
      { id: 'img1', x: 0.05721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img2', x: 0.05721591, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img3', x: 0.17585227, y: 0.57909091, width: 0.26693182, height: 0.35590909 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.75, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img8', x: 0.5325, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img9', x: 0.75, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-407-s-2',
    name: '9-407-s-2',
    images: [
      { id: 'img1', x: 0.09647059, y: 0.065, width: 0.15352941, height: 0.20470588 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.15352941, height: 0.20470588 },
      { id: 'img3', x: 0.09647059, y: 0.26970588, width: 0.15352941, height: 0.46058824 },
      { id: 'img4', x: 0.25, y: 0.26970588, width: 0.15352941, height: 0.46058824 },
      { id: 'img5', x: 0.09647059, y: 0.73029412, width: 0.15352941, height: 0.20470588 },
      { id: 'img6', x: 0.25, y: 0.73029412, width: 0.15352941, height: 0.20470588 },
      { id: 'img7', x: 0.5325, y: 0.065, width: 0.435, height: 0.58 },
      { id: 'img8', x: 0.5325, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img9', x: 0.75, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s-2',
    name: '9-406-s-2',
    images: [
      { id: 'img1', x: 0.06357143, y: 0.065, width: 0.18642857, height: 0.24857143 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.18642857, height: 0.24857143 },
      { id: 'img3', x: 0.06357143, y: 0.31357143, width: 0.12428571, height: 0.37285714 },
      { id: 'img4', x: 0.18785714, y: 0.31357143, width: 0.12428572, height: 0.37285714 },
      { id: 'img5', x: 0.31214286, y: 0.31357143, width: 0.12428571, height: 0.37285714 },
      { id: 'img6', x: 0.06357143, y: 0.68642857, width: 0.18642857, height: 0.24857143 },
      { id: 'img7', x: 0.25, y: 0.68642857, width: 0.18642857, height: 0.24857143 },
      { id: 'img8', x: 0.586875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img9', x: 0.586875, y: 0.5, width: 0.32625, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s-3',
    name: '9-406-s-3',
    images: [
      { id: 'img1', x: 0.05225, y: 0.161, width: 0.226, height: 0.678 },
      { id: 'img2', x: 0.27825, y: 0.161, width: 0.1695, height: 0.226 },
      { id: 'img3', x: 0.27825, y: 0.387, width: 0.1695, height: 0.226 },
      { id: 'img4', x: 0.27825, y: 0.613, width: 0.1695, height: 0.226 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img7', x: 0.5, y: 0.77142857, width: 0.16666667, height: 0.22857143 },
      { id: 'img8', x: 0.66666667, y: 0.77142857, width: 0.16666666, height: 0.22857143 },
      { id: 'img9', x: 0.83333333, y: 0.77142857, width: 0.16666667, height: 0.22857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s-4',
    name: '9-406-s-4',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img2', x: 0.25, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img3', x: 0.0325, y: 0.5, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.5325, y: 0.1375, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.75, y: 0.1375, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.5325, y: 0.4275, width: 0.145, height: 0.435 },
      { id: 'img8', x: 0.6775, y: 0.4275, width: 0.145, height: 0.435 },
      { id: 'img9', x: 0.8225, y: 0.4275, width: 0.145, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s-5',
    name: '9-406-s-5',
    images: [
      { id: 'img1', x: 0.05730769, y: 0.0825, width: 0.19269231, height: 0.57807692 },
      { id: 'img2', x: 0.25, y: 0.0825, width: 0.19269231, height: 0.57807692 },
      { id: 'img3', x: 0.05730769, y: 0.66057692, width: 0.19269231, height: 0.25692308 },
      { id: 'img4', x: 0.25, y: 0.66057692, width: 0.19269231, height: 0.25692308 },
      { id: 'img5', x: 0.53255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img6', x: 0.81088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img7', x: 0.81088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img8', x: 0.81088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img9', x: 0.81088542, y: 0.70875, width: 0.1565625, height: 0.20875 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-405-s-2',
    name: '9-405-s-2',
    images: [
      { id: 'img1', x: 0.03883333, y: 0.138, width: 0.181, height: 0.24133333 },
      { id: 'img2', x: 0.21983333, y: 0.138, width: 0.24133334, height: 0.724 },
      { id: 'img3', x: 0.03883333, y: 0.37933333, width: 0.181, height: 0.24133334 },
      { id: 'img4', x: 0.03883333, y: 0.62066667, width: 0.181, height: 0.24133333 },
      { id: 'img5', x: 0.5328, y: 0.138, width: 0.1448, height: 0.4344 },
      { id: 'img6', x: 0.6776, y: 0.138, width: 0.1448, height: 0.4344 },
      { id: 'img7', x: 0.8224, y: 0.138, width: 0.1448, height: 0.4344 },
      { id: 'img8', x: 0.5328, y: 0.5724, width: 0.2172, height: 0.2896 },
      { id: 'img9', x: 0.75, y: 0.5724, width: 0.2172, height: 0.2896 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-404-s-2',
    name: '9-404-s-2',
    images: [
      { id: 'img1', x: 0.07857143, y: 0.1, width: 0.11428571, height: 0.34285714 },
      { id: 'img2', x: 0.19285714, y: 0.1, width: 0.11428572, height: 0.34285714 },
      { id: 'img3', x: 0.30714286, y: 0.1, width: 0.11428571, height: 0.34285714 },
      { id: 'img4', x: 0.07857143, y: 0.44285714, width: 0.34285714, height: 0.45714286 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.22857143 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img8', x: 0.5, y: 0.22857143, width: 0.25, height: 0.77142857 },
      { id: 'img9', x: 0.75, y: 0.22857143, width: 0.25, height: 0.77142857 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-403-s-2',
    name: '9-403-s-2',
    images: [
      { id: 'img1', x: 0.07857143, y: 0.1, width: 0.34285714, height: 0.45714286 },
      { id: 'img2', x: 0.07857143, y: 0.55714286, width: 0.11428571, height: 0.34285714 },
      { id: 'img3', x: 0.19285714, y: 0.55714286, width: 0.11428572, height: 0.34285714 },
      { id: 'img4', x: 0.30714286, y: 0.55714286, width: 0.11428571, height: 0.34285714 },
      { id: 'img5', x: 0.5, y: 0, width: 0.11428571, height: 0.33333333 },
      { id: 'img6', x: 0.61428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.11428571, height: 0.33333334 },
      { id: 'img8', x: 0.61428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.11428571, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-402-s-2',
    name: '9-402-s-2',
    images: [
      { id: 'img1', x: 0.04925, y: 0.198875, width: 0.20075, height: 0.60225 },
      { id: 'img2', x: 0.25, y: 0.198875, width: 0.20075, height: 0.60225 },
      { id: 'img3', x: 0.54925, y: 0.06504167, width: 0.100375, height: 0.301125 },
      { id: 'img4', x: 0.649625, y: 0.06504167, width: 0.20075, height: 0.60225 },
      { id: 'img5', x: 0.850375, y: 0.06504167, width: 0.100375, height: 0.301125 },
      { id: 'img6', x: 0.54925, y: 0.36616667, width: 0.100375, height: 0.301125 },
      { id: 'img7', x: 0.850375, y: 0.36616667, width: 0.100375, height: 0.301125 },
      { id: 'img8', x: 0.54925, y: 0.66729167, width: 0.20075, height: 0.26766666 },
      { id: 'img9', x: 0.75, y: 0.66729167, width: 0.20075, height: 0.26766666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-401-s-2',
    name: '9-401-s-2',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img3', x: 0.105, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.5412, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img6', x: 0.6456, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img7', x: 0.75, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img8', x: 0.8544, y: 0.065, width: 0.1044, height: 0.3132 },
      { id: 'img9', x: 0.5412, y: 0.3782, width: 0.4176, height: 0.5568 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-409-v-2',
    name: '9-409-v-2',
    images: [
      { id: 'img1', x: 0.0788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img2', x: 0.0788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img3', x: 0.0788125, y: 0.65216667, width: 0.342375, height: 0.30433333 },
      { id: 'img4', x: 0.5788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img5', x: 0.5788125, y: 0.34783333, width: 0.1711875, height: 0.15216667 },
      { id: 'img6', x: 0.75, y: 0.34783333, width: 0.1711875, height: 0.15216667 },
      { id: 'img7', x: 0.5788125, y: 0.5, width: 0.1711875, height: 0.15216667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.1711875, height: 0.15216667 },
      { id: 'img9', x: 0.5788125, y: 0.65216667, width: 0.342375, height: 0.30433333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-408-v-2',
    name: '9-408-v-2',
    images: [
      { id: 'img1', x: 0.044575, y: 0.0435, width: 0.41085, height: 0.3652 },
      { id: 'img2', x: 0.044575, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img3', x: 0.25, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img4', x: 0.044575, y: 0.5913, width: 0.41085, height: 0.3652 },
      { id: 'img5', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img6', x: 0.59198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img7', x: 0.75, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img8', x: 0.59198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img9', x: 0.75, y: 0.81603846, width: 0.15801923, height: 0.14046154 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-408-v-3',
    name: '9-408-v-3',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img3', x: 0.25, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img4', x: 0.09198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img5', x: 0.25, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img6', x: 0.62160938, y: 0.0435, width: 0.25678125, height: 0.22825 },
      { id: 'img7', x: 0.62160938, y: 0.27175, width: 0.25678125, height: 0.22825 },
      { id: 'img8', x: 0.62160938, y: 0.5, width: 0.25678125, height: 0.22825 },
      { id: 'img9', x: 0.62160938, y: 0.72825, width: 0.25678125, height: 0.22825 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-407-v-2',
    name: '9-407-v-2',
    images: [
      { id: 'img1', x: 0.03325, y: 0.11466667, width: 0.4335, height: 0.38533333 },
      { id: 'img2', x: 0.03325, y: 0.5, width: 0.4335, height: 0.38533333 },
      { id: 'img3', x: 0.53325, y: 0.04368421, width: 0.22815789, height: 0.45631579 },
      { id: 'img4', x: 0.76140789, y: 0.04368421, width: 0.20534211, height: 0.18252632 },
      { id: 'img5', x: 0.76140789, y: 0.22621053, width: 0.20534211, height: 0.18252631 },
      { id: 'img6', x: 0.76140789, y: 0.40873684, width: 0.20534211, height: 0.18252632 },
      { id: 'img7', x: 0.53325, y: 0.5, width: 0.22815789, height: 0.45631579 },
      { id: 'img8', x: 0.76140789, y: 0.59126316, width: 0.20534211, height: 0.18252631 },
      { id: 'img9', x: 0.76140789, y: 0.77378947, width: 0.20534211, height: 0.18252632 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-407-v-3',
    name: '9-407-v-3',
    images: [
      { id: 'img1', x: 0.113, y: 0.10422222, width: 0.274, height: 0.24355556 },
      { id: 'img2', x: 0.113, y: 0.34777778, width: 0.274, height: 0.548 },
      { id: 'img3', x: 0.613, y: 0.04333333, width: 0.274, height: 0.548 },
      { id: 'img4', x: 0.613, y: 0.59133333, width: 0.137, height: 0.12177778 },
      { id: 'img5', x: 0.75, y: 0.59133333, width: 0.137, height: 0.12177778 },
      { id: 'img6', x: 0.613, y: 0.71311111, width: 0.137, height: 0.12177778 },
      { id: 'img7', x: 0.75, y: 0.71311111, width: 0.137, height: 0.12177778 },
      { id: 'img8', x: 0.613, y: 0.83488889, width: 0.137, height: 0.12177778 },
      { id: 'img9', x: 0.75, y: 0.83488889, width: 0.137, height: 0.12177778 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-406-v-2',
    name: '9-406-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.16166667, width: 0.2175, height: 0.19333333 },
      { id: 'img2', x: 0.25, y: 0.16166667, width: 0.2175, height: 0.19333333 },
      { id: 'img3', x: 0.0325, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.1775, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.3225, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.0325, y: 0.645, width: 0.2175, height: 0.19333333 },
      { id: 'img7', x: 0.25, y: 0.645, width: 0.2175, height: 0.19333333 },
      { id: 'img8', x: 0.5325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img9', x: 0.5325, y: 0.5, width: 0.435, height: 0.38666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-406-v-3',
    name: '9-406-v-3',
    images: [
      { id: 'img1', x: 0.0331625, y: 0.0435, width: 0.205425, height: 0.1826 },
      { id: 'img2', x: 0.2385875, y: 0.0435, width: 0.22825, height: 0.4565 },
      { id: 'img3', x: 0.0331625, y: 0.2261, width: 0.205425, height: 0.1826 },
      { id: 'img4', x: 0.0331625, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img5', x: 0.2385875, y: 0.5, width: 0.22825, height: 0.4565 },
      { id: 'img6', x: 0.0331625, y: 0.5913, width: 0.205425, height: 0.1826 },
      { id: 'img7', x: 0.0331625, y: 0.7739, width: 0.205425, height: 0.1826 },
      { id: 'img8', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img9', x: 0.59198077, y: 0.67557692, width: 0.31603846, height: 0.28092308 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-405-v-2',
    name: '9-405-v-2',
    images: [
      { id: 'img1', x: 0.03267647, y: 0.0895, width: 0.21732353, height: 0.43464706 },
      { id: 'img2', x: 0.25, y: 0.0895, width: 0.21732353, height: 0.43464706 },
      { id: 'img3', x: 0.03267647, y: 0.52414706, width: 0.43464706, height: 0.38635294 },
      { id: 'img4', x: 0.53267647, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img5', x: 0.75, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img6', x: 0.53267647, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img7', x: 0.75, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img8', x: 0.53267647, y: 0.71732353, width: 0.21732353, height: 0.19317647 },
      { id: 'img9', x: 0.75, y: 0.71732353, width: 0.21732353, height: 0.19317647 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-405-v-3',
    name: '9-405-v-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.17282051, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.55948718, width: 0.13384615, height: 0.26769231 },
      { id: 'img3', x: 0.16634615, y: 0.55948718, width: 0.30115385, height: 0.26769231 },
      { id: 'img4', x: 0.5325, y: 0.09846154, width: 0.13384615, height: 0.26769231 },
      { id: 'img5', x: 0.66634615, y: 0.09846154, width: 0.30115385, height: 0.26769231 },
      { id: 'img6', x: 0.5325, y: 0.36615385, width: 0.13384615, height: 0.2676923 },
      { id: 'img7', x: 0.66634615, y: 0.36615385, width: 0.30115385, height: 0.2676923 },
      { id: 'img8', x: 0.5325, y: 0.63384615, width: 0.13384615, height: 0.26769231 },
      { id: 'img9', x: 0.66634615, y: 0.63384615, width: 0.30115385, height: 0.26769231 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-404-v-2',
    name: '9-404-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.08916667, width: 0.435, height: 0.38666666 },
      { id: 'img2', x: 0.0325, y: 0.47583333, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.25, y: 0.47583333, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.6775, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.8225, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img7', x: 0.5325, y: 0.355, width: 0.435, height: 0.38666667 },
      { id: 'img8', x: 0.5325, y: 0.74166667, width: 0.2175, height: 0.19333333 },
      { id: 'img9', x: 0.75, y: 0.74166667, width: 0.2175, height: 0.19333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-404-v-3',
    name: '9-404-v-3',
    images: [
      { id: 'img1', x: 0.12916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.12916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 },
      { id: 'img4', x: 0.56325, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img5', x: 0.75, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img6', x: 0.56325, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img7', x: 0.75, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img8', x: 0.56325, y: 0.583, width: 0.18675, height: 0.3735 },
      { id: 'img9', x: 0.75, y: 0.583, width: 0.18675, height: 0.3735 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-401-v-2',
    name: '9-401-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.55227273, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.76977273, y: 0.065, width: 0.17795454, height: 0.35590909 },
      { id: 'img7', x: 0.76977273, y: 0.42090909, width: 0.17795454, height: 0.15818182 },
      { id: 'img8', x: 0.55227273, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img9', x: 0.76977273, y: 0.57909091, width: 0.17795454, height: 0.35590909 }
    ],
    classification: ['VERTICAL']
  }
];
