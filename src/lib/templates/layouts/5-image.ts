/*
 * Supplies a fixed catalogue of five-slot image arrangements as plain data, with no logic run on
 * it here. Each entry pairs an identifier with five rectangles and one or more orientation tags
 * (HORIZONTAL, VERTICAL, SQUARE) it is listed under. Rectangles use fractions from 0 to 1 rather
 * than pixels, so one entry can be scaled to different sizes: at a width of 2000 units, x 0.25 and
 * width 0.5 span 500 to 1500. The import is type-only, so it is erased at compile time and serves
 * just to check the shape of the entries.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Keep x + width and y + height within 1, id equal to name and unique in the list, and img1 to
 * img5 once per entry. Slot numbers don't give position: in 5-37-h-reversed img2 sits left of
 * img1. Touching slots share an edge, so uneven last digits are deliberate rounding: in 5-4,
 * 0.66666667 + 0.16666666 = 0.83333333, where img4 starts, and adding 0.16666667 reaches 1.
 * Changing one number alone opens a gap or overlap. Some variants swap halves by shifting x by
 * 0.5: 5-45 has 0.08125 where 5-45-r has 0.58125. The readonly type blocks push or reassignment at
 * compile time but freezes nothing at runtime.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '5-0',
    name: '5-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-00',
    name: '5-00',
    images: [
      { id: 'img1', x: 0.075, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.075, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.275, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img4', x: 0.725, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.725, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-16-v4',
    name: '5-16-v4',
    images: [
      { id: 'img1', x: 0.1625, y: 0.6875, width: 0.16875, height: 0.225 },
      { id: 'img2', x: 0.33125, y: 0.6875, width: 0.16875, height: 0.225 },
      { id: 'img3', x: 0.1625, y: 0.0875, width: 0.675, height: 0.6 },
      { id: 'img4', x: 0.5, y: 0.6875, width: 0.16875, height: 0.225 },
      { id: 'img5', x: 0.66875, y: 0.6875, width: 0.16875, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-16-v5',
    name: '5-16-v5',
    images: [
      { id: 'img1', x: 0.125, y: 0.0625, width: 0.1875, height: 0.375 },
      { id: 'img2', x: 0.3125, y: 0.0625, width: 0.1875, height: 0.375 },
      { id: 'img3', x: 0.5, y: 0.0625, width: 0.1875, height: 0.375 },
      { id: 'img4', x: 0.6875, y: 0.0625, width: 0.1875, height: 0.375 },
      { id: 'img5', x: 0.125, y: 0.4375, width: 0.75, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-1',
    name: '5-1',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img4', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-1-sm',
    name: '5-1-sm',
    images: [
      { id: 'img1', x: 0.16666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.16666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img4', x: 0.7, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.7, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-41-h',
    name: '5-41-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-41-h-reversed',
    name: '5-41-h-reversed',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-41-h-sm',
    name: '5-41-h-sm',
    images: [
      { id: 'img1', x: 0.0628125, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img2', x: 0.25, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img3', x: 0.5628125, y: 0.125625, width: 0.1871875, height: 0.374375 },
      { id: 'img4', x: 0.5628125, y: 0.5, width: 0.1871875, height: 0.374375 },
      { id: 'img5', x: 0.75, y: 0.125625, width: 0.1871875, height: 0.74875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-41-h-sm-r',
    name: '5-41-h-sm-r',
    images: [
      { id: 'img1', x: 0.0628125, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img2', x: 0.25, y: 0.125625, width: 0.1871875, height: 0.374375 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.1871875, height: 0.374375 },
      { id: 'img4', x: 0.5628125, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img5', x: 0.75, y: 0.125625, width: 0.1871875, height: 0.74875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-2',
    name: '5-2',
    images: [
      { id: 'img1', x: 0.03333333, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img2', x: 0.16666666, y: 0.2, width: 0.13333334, height: 0.6 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img4', x: 0.7, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img5', x: 0.83333333, y: 0.2, width: 0.13333333, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-2-s',
    name: '5-2-s',
    images: [
      { id: 'img1', x: 0.02, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.16, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img4', x: 0.7, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.84, y: 0.29, width: 0.14, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-4',
    name: '5-4',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.66666667, height: 0.9 },
      { id: 'img2', x: 0.66666667, y: 0.05, width: 0.16666666, height: 0.45 },
      { id: 'img3', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.45 },
      { id: 'img4', x: 0.83333333, y: 0.05, width: 0.16666667, height: 0.45 },
      { id: 'img5', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.45 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-5',
    name: '5-5',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.16666667, height: 0.45 },
      { id: 'img2', x: 0.16666667, y: 0.05, width: 0.16666666, height: 0.45 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.45 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.45 },
      { id: 'img5', x: 0.33333333, y: 0.05, width: 0.66666667, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-4-sm',
    name: '5-4-sm',
    images: [
      { id: 'img1', x: 0.1, y: 0.14, width: 0.53333334, height: 0.72 },
      { id: 'img2', x: 0.63333334, y: 0.14, width: 0.13333332, height: 0.36 },
      { id: 'img3', x: 0.63333334, y: 0.5, width: 0.13333332, height: 0.36 },
      { id: 'img4', x: 0.76666666, y: 0.14, width: 0.13333334, height: 0.36 },
      { id: 'img5', x: 0.76666666, y: 0.5, width: 0.13333334, height: 0.36 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-4-sm-reversed',
    name: '5-4-sm-reversed',
    images: [
      { id: 'img1', x: 0.1, y: 0.14, width: 0.13333334, height: 0.36 },
      { id: 'img2', x: 0.23333334, y: 0.14, width: 0.13333332, height: 0.36 },
      { id: 'img3', x: 0.1, y: 0.5, width: 0.13333334, height: 0.36 },
      { id: 'img4', x: 0.23333334, y: 0.5, width: 0.13333332, height: 0.36 },
      { id: 'img5', x: 0.36666666, y: 0.14, width: 0.53333334, height: 0.72 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-6',
    name: '5-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-7',
    name: '5-7',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-6-sm',
    name: '5-6-sm',
    images: [
      { id: 'img1', x: 0.058125, y: 0.11625, width: 0.38375, height: 0.7675 },
      { id: 'img2', x: 0.558125, y: 0.11625, width: 0.191875, height: 0.38375 },
      { id: 'img3', x: 0.75, y: 0.11625, width: 0.191875, height: 0.38375 },
      { id: 'img4', x: 0.558125, y: 0.5, width: 0.191875, height: 0.38375 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.191875, height: 0.38375 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-6-sm-r',
    name: '5-6-sm-r',
    images: [
      { id: 'img1', x: 0.058125, y: 0.11625, width: 0.191875, height: 0.38375 },
      { id: 'img2', x: 0.25, y: 0.11625, width: 0.191875, height: 0.38375 },
      { id: 'img3', x: 0.058125, y: 0.5, width: 0.191875, height: 0.38375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.191875, height: 0.38375 },
      { id: 'img5', x: 0.558125, y: 0.11625, width: 0.38375, height: 0.7675 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '5-10-h',
    name: '5-10-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.56284, y: 0.15929, width: 0.18716, height: 0.34071 },
      { id: 'img3', x: 0.75, y: 0.15929, width: 0.18716, height: 0.34071 },
      { id: 'img4', x: 0.56284, y: 0.5, width: 0.18716, height: 0.34071 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.18716, height: 0.34071 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-10-h-reversed',
    name: '5-10-h-reversed',
    images: [
      { id: 'img1', x: 0.06284, y: 0.15929, width: 0.18716, height: 0.34071 },
      { id: 'img2', x: 0.25, y: 0.15929, width: 0.18716, height: 0.34071 },
      { id: 'img3', x: 0.06284, y: 0.5, width: 0.18716, height: 0.34071 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.18716, height: 0.34071 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-11-h',
    name: '5-11-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.6087425, y: 0.1226775, width: 0.282515, height: 0.49071 },
      { id: 'img3', x: 0.6087425, y: 0.6133875, width: 0.09417167, height: 0.282515 },
      { id: 'img4', x: 0.70291417, y: 0.6133875, width: 0.09417166, height: 0.282515 },
      { id: 'img5', x: 0.79708583, y: 0.6133875, width: 0.09417167, height: 0.282515 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-11-h-reversed',
    name: '5-11-h-reversed',
    images: [
      { id: 'img1', x: 0.1087425, y: 0.1226775, width: 0.282515, height: 0.49071 },
      { id: 'img2', x: 0.1087425, y: 0.6133875, width: 0.09417167, height: 0.282515 },
      { id: 'img3', x: 0.20291417, y: 0.6133875, width: 0.09417166, height: 0.282515 },
      { id: 'img4', x: 0.29708583, y: 0.6133875, width: 0.09417167, height: 0.282515 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-15-h',
    name: '5-15-h',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.2, height: 0.9 },
      { id: 'img2', x: 0.2, y: 0.05, width: 0.2, height: 0.9 },
      { id: 'img3', x: 0.4, y: 0.05, width: 0.2, height: 0.9 },
      { id: 'img4', x: 0.6, y: 0.05, width: 0.2, height: 0.9 },
      { id: 'img5', x: 0.8, y: 0.05, width: 0.2, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-16',
    name: '5-16',
    images: [
      { id: 'img1', x: 0, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.2, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.4, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.6, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.8, y: 0.3, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '5-16-square',
    name: '5-16-square',
    images: [
      { id: 'img1', x: 0, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.2, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.4, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img4', x: 0.6, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img5', x: 0.8, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '5-16-v',
    name: '5-16-v',
    images: [
      { id: 'img1', x: 0, y: 0.32222222, width: 0.2, height: 0.35555556 },
      { id: 'img2', x: 0.2, y: 0.32222222, width: 0.2, height: 0.35555556 },
      { id: 'img3', x: 0.4, y: 0.32222222, width: 0.2, height: 0.35555556 },
      { id: 'img4', x: 0.6, y: 0.32222222, width: 0.2, height: 0.35555556 },
      { id: 'img5', x: 0.8, y: 0.32222222, width: 0.2, height: 0.35555556 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-16-v2',
    name: '5-16-v2',
    images: [
      { id: 'img1', x: 0, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img2', x: 0.2, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img3', x: 0.4, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.6, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.8, y: 0.36666667, width: 0.2, height: 0.26666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-17',
    name: '5-17',
    images: [
      { id: 'img1', x: 0, y: 0.18125, width: 0.16666667, height: 0.31875 },
      { id: 'img2', x: 0.16666667, y: 0.18125, width: 0.33333333, height: 0.6375 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.31875 },
      { id: 'img4', x: 0.5, y: 0.18125, width: 0.3, height: 0.6375 },
      { id: 'img5', x: 0.8, y: 0.18125, width: 0.2, height: 0.6375 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '5-18',
    name: '5-18',
    images: [
      { id: 'img1', x: 0, y: 0.18125, width: 0.2, height: 0.6375 },
      { id: 'img2', x: 0.2, y: 0.18125, width: 0.3, height: 0.6375 },
      { id: 'img3', x: 0.5, y: 0.18125, width: 0.33333333, height: 0.6375 },
      { id: 'img4', x: 0.83333333, y: 0.18125, width: 0.16666667, height: 0.31875 },
      { id: 'img5', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.31875 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '5-19',
    name: '5-19',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-19-v',
    name: '5-19-v',
    images: [
      { id: 'img1', x: 0.25, y: 0.05, width: 0.75, height: 0.9 },
      { id: 'img2', x: 0, y: 0.05, width: 0.25, height: 0.225 },
      { id: 'img3', x: 0, y: 0.275, width: 0.25, height: 0.225 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.225 },
      { id: 'img5', x: 0, y: 0.725, width: 0.25, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-20-v',
    name: '5-20-v',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.75, height: 0.9 },
      { id: 'img2', x: 0.75, y: 0.05, width: 0.25, height: 0.225 },
      { id: 'img3', x: 0.75, y: 0.275, width: 0.25, height: 0.225 },
      { id: 'img4', x: 0.75, y: 0.5, width: 0.25, height: 0.225 },
      { id: 'img5', x: 0.75, y: 0.725, width: 0.25, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-24-h',
    name: '5-24-h',
    images: [
      { id: 'img1', x: 0.0275, y: 0.20333333, width: 0.29666667, height: 0.59333334 },
      { id: 'img2', x: 0.32416667, y: 0.20333333, width: 0.14833333, height: 0.29666667 },
      { id: 'img3', x: 0.32416667, y: 0.5, width: 0.14833333, height: 0.29666667 },
      { id: 'img4', x: 0.55, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img5', x: 0.75, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-24-h2',
    name: '5-24-h2',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.5275, y: 0.20333333, width: 0.14833333, height: 0.29666667 },
      { id: 'img4', x: 0.67583333, y: 0.20333333, width: 0.29666667, height: 0.59333334 },
      { id: 'img5', x: 0.5275, y: 0.5, width: 0.14833333, height: 0.29666667 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-28',
    name: '5-28',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-29',
    name: '5-29',
    images: [
      { id: 'img1', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-30',
    name: '5-30',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-31',
    name: '5-31',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-35-h',
    name: '5-35-h',
    images: [
      { id: 'img1', x: 0.0625, y: 0.3125, width: 0.1875, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.3125, width: 0.1875, height: 0.375 },
      { id: 'img3', x: 0.5625, y: 0.3125, width: 0.125, height: 0.375 },
      { id: 'img4', x: 0.6875, y: 0.3125, width: 0.125, height: 0.375 },
      { id: 'img5', x: 0.8125, y: 0.3125, width: 0.125, height: 0.375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-35-h-reversed',
    name: '5-35-h-reversed',
    images: [
      { id: 'img1', x: 0.0625, y: 0.3125, width: 0.125, height: 0.375 },
      { id: 'img2', x: 0.1875, y: 0.3125, width: 0.125, height: 0.375 },
      { id: 'img3', x: 0.3125, y: 0.3125, width: 0.125, height: 0.375 },
      { id: 'img4', x: 0.5625, y: 0.3125, width: 0.1875, height: 0.375 },
      { id: 'img5', x: 0.75, y: 0.3125, width: 0.1875, height: 0.375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-36-h',
    name: '5-36-h',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img3', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img4', x: 0.82239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img5', x: 0.82239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-36-h-reversed',
    name: '5-36-h-reversed',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img2', x: 0.17760417, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img3', x: 0.0328125, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img4', x: 0.0328125, y: 0.64479167, width: 0.14479167, height: 0.28958333 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-37-h',
    name: '5-37-h',
    images: [
      { id: 'img1', x: 0.06333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.5, y: 0.33271, width: 0.16625, height: 0.33312667 },
      { id: 'img4', x: 0.66625, y: 0.33271, width: 0.16688, height: 0.33312667 },
      { id: 'img5', x: 0.83313, y: 0.33271, width: 0.16687, height: 0.33312667 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-37-h-reversed',
    name: '5-37-h-reversed',
    images: [
      { id: 'img1', x: 0.16656, y: 0.33271, width: 0.16719, height: 0.33312667 },
      { id: 'img2', x: 0, y: 0.33271, width: 0.16656, height: 0.33312667 },
      { id: 'img3', x: 0.33375, y: 0.33271, width: 0.16625, height: 0.33312667 },
      { id: 'img4', x: 0.56333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.18666667, height: 0.84 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-38-h',
    name: '5-38-h',
    images: [
      { id: 'img1', x: 0.08555556, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img2', x: 0.25, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img3', x: 0.63, y: 0.14, width: 0.24, height: 0.48 },
      { id: 'img4', x: 0.63, y: 0.62, width: 0.12, height: 0.24 },
      { id: 'img5', x: 0.75, y: 0.62, width: 0.12, height: 0.24 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-38-h-reversed',
    name: '5-38-h-reversed',
    images: [
      { id: 'img1', x: 0.13, y: 0.14, width: 0.24, height: 0.48 },
      { id: 'img2', x: 0.13, y: 0.62, width: 0.12, height: 0.24 },
      { id: 'img3', x: 0.25, y: 0.62, width: 0.12, height: 0.24 },
      { id: 'img4', x: 0.58555556, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img5', x: 0.75, y: 0.13, width: 0.16444444, height: 0.74 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-39-h',
    name: '5-39-h',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.565, y: 0.13, width: 0.185, height: 0.37 },
      { id: 'img3', x: 0.565, y: 0.5, width: 0.185, height: 0.37 },
      { id: 'img4', x: 0.75, y: 0.13, width: 0.185, height: 0.37 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.185, height: 0.37 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-39-h-reversed',
    name: '5-39-h-reversed',
    images: [
      { id: 'img1', x: 0.065, y: 0.13, width: 0.185, height: 0.37 },
      { id: 'img2', x: 0.25, y: 0.13, width: 0.185, height: 0.37 },
      { id: 'img3', x: 0.065, y: 0.5, width: 0.185, height: 0.37 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.185, height: 0.37 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-40',
    name: '5-40',
    images: [
      { id: 'img1', x: 0, y: 0.17208, width: 0.5, height: 0.65584 },
      { id: 'img2', x: 0.5, y: 0.17208, width: 0.25, height: 0.32792 },
      { id: 'img3', x: 0.75, y: 0.17208, width: 0.25, height: 0.32792 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.32792 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.32792 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-40-r',
    name: '5-40-r',
    images: [
      { id: 'img1', x: 0, y: 0.17208, width: 0.25, height: 0.32792 },
      { id: 'img2', x: 0.25, y: 0.17208, width: 0.25, height: 0.32792 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.32792 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.32792 },
      { id: 'img5', x: 0.5, y: 0.17208, width: 0.5, height: 0.65584 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-41',
    name: '5-41',
    images: [
      { id: 'img1', x: 0, y: 0.135, width: 0.5, height: 0.73 },
      { id: 'img2', x: 0.5, y: 0.135, width: 0.37833, height: 0.73 },
      { id: 'img3', x: 0.87833, y: 0.135, width: 0.12167, height: 0.24333 },
      { id: 'img4', x: 0.87833, y: 0.37833, width: 0.12167, height: 0.24333 },
      { id: 'img5', x: 0.87833, y: 0.62166, width: 0.12167, height: 0.24334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-41-r',
    name: '5-41-r',
    images: [
      { id: 'img1', x: 0, y: 0.135, width: 0.12167, height: 0.24333 },
      { id: 'img2', x: 0.12167, y: 0.135, width: 0.37833, height: 0.73 },
      { id: 'img3', x: 0, y: 0.37833, width: 0.12167, height: 0.24333 },
      { id: 'img4', x: 0, y: 0.62166, width: 0.12167, height: 0.24334 },
      { id: 'img5', x: 0.5, y: 0.135, width: 0.5, height: 0.73 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-42',
    name: '5-42',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.32222, height: 1 },
      { id: 'img3', x: 0.82222, y: 0, width: 0.17778, height: 0.33333 },
      { id: 'img4', x: 0.82222, y: 0.33333, width: 0.17778, height: 0.333335 },
      { id: 'img5', x: 0.82222, y: 0.666665, width: 0.17778, height: 0.333335 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-42-r',
    name: '5-42-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.17778, height: 0.33333 },
      { id: 'img2', x: 0.17778, y: 0, width: 0.32222, height: 1 },
      { id: 'img3', x: 0, y: 0.33333, width: 0.17778, height: 0.333335 },
      { id: 'img4', x: 0, y: 0.666665, width: 0.17778, height: 0.333335 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-43',
    name: '5-43',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-43-r',
    name: '5-43-r',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-44',
    name: '5-44',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img3', x: 0.5, y: 0.125, width: 0.26470588, height: 0.375 },
      { id: 'img4', x: 0.76470588, y: 0.125, width: 0.23529412, height: 0.75 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.26470588, height: 0.375 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-44-r',
    name: '5-44-r',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.23529412, height: 0.75 },
      { id: 'img2', x: 0.23529412, y: 0.125, width: 0.26470588, height: 0.375 },
      { id: 'img3', x: 0.23529412, y: 0.5, width: 0.26470588, height: 0.375 },
      { id: 'img4', x: 0.5, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img5', x: 0.75, y: 0.125, width: 0.25, height: 0.75 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-45',
    name: '5-45',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img2', x: 0.08125, y: 0.5, width: 0.3375, height: 0.45 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img4', x: 0.525, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.75, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-45-r',
    name: '5-45-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img5', x: 0.58125, y: 0.5, width: 0.3375, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-46',
    name: '5-46',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-46-r',
    name: '5-46-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img5', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-47',
    name: '5-47',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img4', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-47-r',
    name: '5-47-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.55, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img5', x: 0.75, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-49',
    name: '5-49',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.60666667, y: 0.07, width: 0.28666666, height: 0.57333333 },
      { id: 'img4', x: 0.60666667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-49-r',
    name: '5-49-r',
    images: [
      { id: 'img1', x: 0.10666667, y: 0.07, width: 0.28666666, height: 0.57333333 },
      { id: 'img2', x: 0.10666667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img5', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-50',
    name: '5-50',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.5625, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img5', x: 0.5625, y: 0.375, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-50-r',
    name: '5-50-r',
    images: [
      { id: 'img1', x: 0.0625, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img3', x: 0.0625, y: 0.375, width: 0.375, height: 0.5 },
      { id: 'img4', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img5', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-51',
    name: '5-51',
    images: [
      { id: 'img1', x: 0.025, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img2', x: 0.25, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img3', x: 0.6375, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.6375, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.6375, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-51-r',
    name: '5-51-r',
    images: [
      { id: 'img1', x: 0.1375, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.1375, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.1375, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.525, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img5', x: 0.75, y: 0.1625, width: 0.225, height: 0.675 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-52',
    name: '5-52',
    images: [
      { id: 'img1', x: 0.06666667, y: 0.1, width: 0.6, height: 0.8 },
      { id: 'img2', x: 0.66666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.8, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.66666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.8, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-52-r',
    name: '5-52-r',
    images: [
      { id: 'img1', x: 0.06666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.2, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.06666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.2, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.33333333, y: 0.1, width: 0.6, height: 0.8 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-53',
    name: '5-53',
    images: [
      { id: 'img1', x: 0.2, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img2', x: 0.35, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.2, y: 0.05, width: 0.6, height: 0.6 },
      { id: 'img4', x: 0.5, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.65, y: 0.65, width: 0.15, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-54',
    name: '5-54',
    images: [
      { id: 'img1', x: 0.2, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img2', x: 0.35, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.5, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.65, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.2, y: 0.35, width: 0.6, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-55',
    name: '5-55',
    images: [
      { id: 'img1', x: 0, y: 0.17, width: 0.25, height: 0.66 },
      { id: 'img2', x: 0.25, y: 0.17, width: 0.25, height: 0.66 },
      { id: 'img3', x: 0.5, y: 0.17, width: 0.33333333, height: 0.66 },
      { id: 'img4', x: 0.83333333, y: 0.17, width: 0.16666667, height: 0.33 },
      { id: 'img5', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.33 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-55-r',
    name: '5-55-r',
    images: [
      { id: 'img1', x: 0, y: 0.17, width: 0.16666667, height: 0.33 },
      { id: 'img2', x: 0.16666667, y: 0.17, width: 0.33333333, height: 0.66 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.33 },
      { id: 'img4', x: 0.5, y: 0.17, width: 0.25, height: 0.66 },
      { id: 'img5', x: 0.75, y: 0.17, width: 0.25, height: 0.66 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-56',
    name: '5-56',
    images: [
      { id: 'img1', x: 0.118, y: 0.06, width: 0.264, height: 0.528 },
      { id: 'img2', x: 0.118, y: 0.588, width: 0.264, height: 0.352 },
      { id: 'img3', x: 0.56142857, y: 0.06, width: 0.37714286, height: 0.50285714 },
      { id: 'img4', x: 0.56142857, y: 0.56285714, width: 0.18857143, height: 0.37714286 },
      { id: 'img5', x: 0.75, y: 0.56285714, width: 0.18857143, height: 0.37714286 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-56-r',
    name: '5-56-r',
    images: [
      { id: 'img1', x: 0.06142857, y: 0.06, width: 0.37714286, height: 0.50285714 },
      { id: 'img2', x: 0.06142857, y: 0.56285714, width: 0.18857143, height: 0.37714286 },
      { id: 'img3', x: 0.25, y: 0.56285714, width: 0.18857143, height: 0.37714286 },
      { id: 'img4', x: 0.618, y: 0.06, width: 0.264, height: 0.528 },
      { id: 'img5', x: 0.618, y: 0.588, width: 0.264, height: 0.352 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-57',
    name: '5-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.58563, y: 0.07667, width: 0.32875, height: 0.28222 },
      { id: 'img3', x: 0.58563, y: 0.35889, width: 0.16438, height: 0.28222 },
      { id: 'img4', x: 0.75001, y: 0.35889, width: 0.16437, height: 0.28222 },
      { id: 'img5', x: 0.58563, y: 0.64111, width: 0.32875, height: 0.28222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-57-r',
    name: '5-57-r',
    images: [
      { id: 'img1', x: 0.08562, y: 0.07667, width: 0.32875, height: 0.28222 },
      { id: 'img2', x: 0.08562, y: 0.35889, width: 0.16437, height: 0.28222 },
      { id: 'img3', x: 0.24999, y: 0.35889, width: 0.16438, height: 0.28222 },
      { id: 'img4', x: 0.08562, y: 0.64111, width: 0.32875, height: 0.28222 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-58',
    name: '5-58',
    images: [
      { id: 'img1', x: 0, y: 0.16777777, width: 0.5, height: 0.66472223 },
      { id: 'img2', x: 0.5, y: 0.16777777, width: 0.25, height: 0.33222223 },
      { id: 'img3', x: 0.75, y: 0.16777777, width: 0.25, height: 0.33222223 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.3325 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.3325 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-58-r',
    name: '5-58-r',
    images: [
      { id: 'img1', x: 0, y: 0.16833333, width: 0.25, height: 0.33166667 },
      { id: 'img2', x: 0.25, y: 0.16833333, width: 0.25, height: 0.33166667 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.33166667 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.33166667 },
      { id: 'img5', x: 0.5, y: 0.16833333, width: 0.5, height: 0.66333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-59',
    name: '5-59',
    images: [
      { id: 'img1', x: 0, y: 0.27837962, width: 0.5, height: 0.44345679 },
      { id: 'img2', x: 0.5, y: 0.27837962, width: 0.24886935, height: 0.22162038 },
      { id: 'img3', x: 0.74886935, y: 0.27837962, width: 0.25113065, height: 0.22162038 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.24886935, height: 0.22183641 },
      { id: 'img5', x: 0.74886935, y: 0.5, width: 0.25113065, height: 0.22183641 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-59-r',
    name: '5-59-r',
    images: [
      { id: 'img1', x: 0, y: 0.27837962, width: 0.25113065, height: 0.22162038 },
      { id: 'img2', x: 0.25113065, y: 0.27837962, width: 0.24886935, height: 0.22162038 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25113065, height: 0.22183642 },
      { id: 'img4', x: 0.25113065, y: 0.5, width: 0.24886935, height: 0.22183642 },
      { id: 'img5', x: 0.5, y: 0.27837962, width: 0.5, height: 0.4434568 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-60',
    name: '5-60',
    images: [
      { id: 'img1', x: 0.06, y: 0.12, width: 0.38, height: 0.76 },
      { id: 'img2', x: 0.56, y: 0.12, width: 0.38, height: 0.50666667 },
      { id: 'img3', x: 0.56, y: 0.62666667, width: 0.12666667, height: 0.25333333 },
      { id: 'img4', x: 0.68666667, y: 0.62666667, width: 0.12666666, height: 0.25333333 },
      { id: 'img5', x: 0.81333333, y: 0.62666667, width: 0.12666667, height: 0.25333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-60-r',
    name: '5-60-r',
    images: [
      { id: 'img1', x: 0.06, y: 0.12, width: 0.38, height: 0.50666667 },
      { id: 'img2', x: 0.06, y: 0.62666667, width: 0.12666667, height: 0.25333333 },
      { id: 'img3', x: 0.18666667, y: 0.62666667, width: 0.12666666, height: 0.25333333 },
      { id: 'img4', x: 0.31333333, y: 0.62666667, width: 0.12666667, height: 0.25333333 },
      { id: 'img5', x: 0.56, y: 0.12, width: 0.38, height: 0.76 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-61',
    name: '5-61',
    images: [
      { id: 'img1', x: 0, y: 0.12989198, width: 0.5, height: 0.7396166 },
      { id: 'img2', x: 0.5, y: 0.12989198, width: 0.12497472, height: 0.24633906 },
      { id: 'img3', x: 0.62497472, y: 0.12989198, width: 0.37502528, height: 0.7396166 },
      { id: 'img4', x: 0.5, y: 0.37623104, width: 0.12497472, height: 0.24633905 },
      { id: 'img5', x: 0.5, y: 0.62257009, width: 0.12497472, height: 0.24693849 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-61-r',
    name: '5-61-r',
    images: [
      { id: 'img1', x: 0, y: 0.12989198, width: 0.37502528, height: 0.7396166 },
      { id: 'img2', x: 0.37502528, y: 0.12989198, width: 0.12497472, height: 0.24633906 },
      { id: 'img3', x: 0.37502528, y: 0.37623104, width: 0.12497472, height: 0.24633905 },
      { id: 'img4', x: 0.37502528, y: 0.62257009, width: 0.12497472, height: 0.24693849 },
      { id: 'img5', x: 0.5, y: 0.12989198, width: 0.5, height: 0.7396166 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-62',
    name: '5-62',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.075, width: 0.45, height: 0.4 },
      { id: 'img4', x: 0.525, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.75, y: 0.475, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-63-r',
    name: '5-63-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.075, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.25, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-404-h',
    name: '5-404-h',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.58083333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img3', x: 0.77416667, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.77416667, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.77416667, y: 0.645, width: 0.145, height: 0.29 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-404-h-2',
    name: '5-404-h-2',
    images: [
      { id: 'img1', x: 0.08083333, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img2', x: 0.22583333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img3', x: 0.08083333, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.08083333, y: 0.645, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.5325, y: 0.065, width: 0.435, height: 0.87 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-403-h',
    name: '5-403-h',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.59291667, y: 0.065, width: 0.09666666, height: 0.435 },
      { id: 'img3', x: 0.68958333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.59291667, y: 0.5, width: 0.09666666, height: 0.435 },
      { id: 'img5', x: 0.68958333, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-403-h-2',
    name: '5-403-h-2',
    images: [
      { id: 'img1', x: 0.04475, y: 0.21580769, width: 0.28419231, height: 0.56838462 },
      { id: 'img2', x: 0.32894231, y: 0.21580769, width: 0.12630769, height: 0.56838462 },
      { id: 'img3', x: 0.54475, y: 0.06535294, width: 0.21732353, height: 0.43464706 },
      { id: 'img4', x: 0.76207353, y: 0.06535294, width: 0.19317647, height: 0.86929412 },
      { id: 'img5', x: 0.54475, y: 0.5, width: 0.21732353, height: 0.43464706 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-402-h',
    name: '5-402-h',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.54458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img4', x: 0.73791667, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.73791667, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-402-h-2',
    name: '5-402-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.18396154, width: 0.14046154, height: 0.63207692 },
      { id: 'img2', x: 0.16221154, y: 0.18396154, width: 0.31603846, height: 0.63207692 },
      { id: 'img3', x: 0.52175, y: 0.25832353, width: 0.10741176, height: 0.48335294 },
      { id: 'img4', x: 0.62916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img5', x: 0.87083824, y: 0.25832353, width: 0.10741176, height: 0.48335294 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-402-h-3',
    name: '5-402-h-3',
    images: [
      { id: 'img1', x: 0.02175, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img2', x: 0.25, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img3', x: 0.52175, y: 0.157625, width: 0.15216667, height: 0.68475 },
      { id: 'img4', x: 0.67391667, y: 0.157625, width: 0.15216666, height: 0.68475 },
      { id: 'img5', x: 0.82608333, y: 0.157625, width: 0.15216667, height: 0.68475 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-401-h',
    name: '5-401-h',
    images: [
      { id: 'img1', x: 0.02177778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img2', x: 0.16222222, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img3', x: 0.53933333, y: 0.184, width: 0.14044445, height: 0.632 },
      { id: 'img4', x: 0.67977778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img5', x: 0.82022222, y: 0.184, width: 0.14044445, height: 0.632 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '5-404-s',
    name: '5-404-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.12714286, width: 0.24857143, height: 0.74571428 },
      { id: 'img3', x: 0.78107143, y: 0.12714286, width: 0.18642857, height: 0.24857143 },
      { id: 'img4', x: 0.78107143, y: 0.37571429, width: 0.18642857, height: 0.24857142 },
      { id: 'img5', x: 0.78107143, y: 0.62428571, width: 0.18642857, height: 0.24857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-404-s-2',
    name: '5-404-s-2',
    images: [
      { id: 'img1', x: 0.05721591, y: 0.065, width: 0.38556818, height: 0.51409091 },
      { id: 'img2', x: 0.05721591, y: 0.57909091, width: 0.11863636, height: 0.35590909 },
      { id: 'img3', x: 0.17585227, y: 0.57909091, width: 0.26693182, height: 0.35590909 },
      { id: 'img4', x: 0.586875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img5', x: 0.586875, y: 0.5, width: 0.32625, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-403-s',
    name: '5-403-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.09846154, width: 0.13384615, height: 0.40153846 },
      { id: 'img3', x: 0.66634615, y: 0.09846154, width: 0.30115385, height: 0.40153846 },
      { id: 'img4', x: 0.5325, y: 0.5, width: 0.13384615, height: 0.40153846 },
      { id: 'img5', x: 0.66634615, y: 0.5, width: 0.30115385, height: 0.40153846 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-403-s-2',
    name: '5-403-s-2',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.53270833, y: 0.1275, width: 0.18625, height: 0.24833333 },
      { id: 'img3', x: 0.71895833, y: 0.1275, width: 0.24833334, height: 0.745 },
      { id: 'img4', x: 0.53270833, y: 0.37583333, width: 0.18625, height: 0.24833334 },
      { id: 'img5', x: 0.53270833, y: 0.62416667, width: 0.18625, height: 0.24833333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-402-s',
    name: '5-402-s',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.54923077, y: 0.065, width: 0.20076923, height: 0.60230769 },
      { id: 'img3', x: 0.75, y: 0.065, width: 0.20076923, height: 0.60230769 },
      { id: 'img4', x: 0.54923077, y: 0.66730769, width: 0.20076923, height: 0.26769231 },
      { id: 'img5', x: 0.75, y: 0.66730769, width: 0.20076923, height: 0.26769231 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-402-s-2',
    name: '5-402-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.56357143, y: 0.065, width: 0.37285714, height: 0.49714286 },
      { id: 'img3', x: 0.56357143, y: 0.56214286, width: 0.12428571, height: 0.37285714 },
      { id: 'img4', x: 0.68785714, y: 0.56214286, width: 0.12428572, height: 0.37285714 },
      { id: 'img5', x: 0.81214286, y: 0.56214286, width: 0.12428571, height: 0.37285714 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-401-s',
    name: '5-401-s',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.56357143, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img3', x: 0.68785714, y: 0.065, width: 0.12428572, height: 0.37285714 },
      { id: 'img4', x: 0.81214286, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img5', x: 0.56357143, y: 0.43785714, width: 0.37285714, height: 0.49714286 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '5-404-v',
    name: '5-404-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.11333333, width: 0.435, height: 0.38666667 },
      { id: 'img2', x: 0.0325, y: 0.5, width: 0.435, height: 0.38666667 },
      { id: 'img3', x: 0.5325, y: 0.17282051, width: 0.435, height: 0.38666667 },
      { id: 'img4', x: 0.5325, y: 0.55948718, width: 0.13384615, height: 0.26769231 },
      { id: 'img5', x: 0.66634615, y: 0.55948718, width: 0.30115385, height: 0.26769231 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-404-v-2',
    name: '5-404-v-2',
    images: [
      { id: 'img1', x: 0.092, y: 0.04355556, width: 0.316, height: 0.632 },
      { id: 'img2', x: 0.092, y: 0.67555556, width: 0.316, height: 0.28088888 },
      { id: 'img3', x: 0.592, y: 0.07866667, width: 0.316, height: 0.28088889 },
      { id: 'img4', x: 0.592, y: 0.35955556, width: 0.316, height: 0.28088888 },
      { id: 'img5', x: 0.592, y: 0.64044444, width: 0.316, height: 0.28088889 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-403-v',
    name: '5-403-v',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.28092308 },
      { id: 'img2', x: 0.09198077, y: 0.32442308, width: 0.31603846, height: 0.63207692 },
      { id: 'img3', x: 0.62916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img4', x: 0.62916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img5', x: 0.62916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-402-v',
    name: '5-402-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.5934, y: 0.065, width: 0.3132, height: 0.2784 },
      { id: 'img3', x: 0.5934, y: 0.3434, width: 0.1566, height: 0.3132 },
      { id: 'img4', x: 0.75, y: 0.3434, width: 0.1566, height: 0.3132 },
      { id: 'img5', x: 0.5934, y: 0.6566, width: 0.3132, height: 0.2784 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-402-v-2',
    name: '5-402-v-2',
    images: [
      { id: 'img1', x: 0.0934, y: 0.065, width: 0.1566, height: 0.3132 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.1566, height: 0.3132 },
      { id: 'img3', x: 0.0934, y: 0.3782, width: 0.3132, height: 0.2784 },
      { id: 'img4', x: 0.0934, y: 0.6566, width: 0.3132, height: 0.2784 },
      { id: 'img5', x: 0.5325, y: 0.065, width: 0.435, height: 0.87 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-402-v-3',
    name: '5-402-v-3',
    images: [
      { id: 'img1', x: 0.10790385, y: 0.0895, width: 0.2841923, height: 0.56838462 },
      { id: 'img2', x: 0.10790385, y: 0.65788462, width: 0.2841923, height: 0.25261538 },
      { id: 'img3', x: 0.53267647, y: 0.0895, width: 0.43464706, height: 0.38635294 },
      { id: 'img4', x: 0.53267647, y: 0.47585294, width: 0.21732353, height: 0.43464706 },
      { id: 'img5', x: 0.75, y: 0.47585294, width: 0.21732353, height: 0.43464706 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-401-v',
    name: '5-401-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.5325, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img3', x: 0.6775, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.8225, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.5325, y: 0.45166667, width: 0.435, height: 0.38666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '5-401-v-2',
    name: '5-401-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.52416667, width: 0.435, height: 0.38666666 },
      { id: 'img4', x: 0.5325, y: 0.2825, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.75, y: 0.2825, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  }
];
