/*
 * Holds a static catalogue of spread layouts, each placing seven image slots as rectangles on a
 * unit-square coordinate system where 0 is the left or top edge and 1 the right or bottom edge.
 * There is no logic here: a consumer picks an entry, for instance by its classification tags, and
 * scales the fractions to the real spread size. Horizontal values scale with the spread's width
 * and vertical ones with its height, so equal width and height numbers give a square slot only on
 * a square spread. The import is type-only and vanishes when compiled, leaving plain data at run
 * time.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Neighbouring slots meet because x + width, or y + height, equals the next slot's start, so
 * change both together. Thirds are rounded to eight decimals with the middle one absorbing the
 * remainder: in 7-4, 0.33333333 + 0.33333334 = 0.66666667, where img4 starts, and 0.66666667 +
 * 0.33333333 = 1. Inset layouts keep margins instead: 7-29 runs from x 0.04 to 0.82 + 0.14 = 0.96.
 * Geometry may repeat under different tags, as in 7-26 and 7-407-h, so matching rectangles don't
 * make an entry redundant. Slot ids restart at img1 in each template, so they identify a slot only
 * together with the template id. The readonly array type blocks push at compile time but freezes
 * nothing.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '7-0-v',
    name: '7-0-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.27, height: 0.6 },
      { id: 'img2', x: 0.27, y: 0, width: 0.43, height: 0.6 },
      { id: 'img3', x: 0, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.2, y: 0.6, width: 0.3, height: 0.4 },
      { id: 'img5', x: 0.7, y: 0, width: 0.3, height: 0.6 },
      { id: 'img6', x: 0.5, y: 0.6, width: 0.3, height: 0.4 },
      { id: 'img7', x: 0.8, y: 0.6, width: 0.2, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-0-v2',
    name: '7-0-v2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.2, y: 0, width: 0.3, height: 0.4 },
      { id: 'img3', x: 0, y: 0.4, width: 0.3, height: 0.6 },
      { id: 'img4', x: 0.5, y: 0, width: 0.3, height: 0.4 },
      { id: 'img5', x: 0.8, y: 0, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.3, y: 0.4, width: 0.43, height: 0.6 },
      { id: 'img7', x: 0.73, y: 0.4, width: 0.27, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-0-v3',
    name: '7-0-v3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-0-v4',
    name: '7-0-v4',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-2',
    name: '7-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3, height: 0.6 },
      { id: 'img2', x: 0, y: 0.6, width: 0.25, height: 0.4 },
      { id: 'img3', x: 0.25, y: 0.6, width: 0.25, height: 0.4 },
      { id: 'img4', x: 0.3, y: 0, width: 0.4, height: 0.6 },
      { id: 'img5', x: 0.7, y: 0, width: 0.3, height: 0.6 },
      { id: 'img6', x: 0.5, y: 0.6, width: 0.25, height: 0.4 },
      { id: 'img7', x: 0.75, y: 0.6, width: 0.25, height: 0.4 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-3',
    name: '7-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.4 },
      { id: 'img3', x: 0, y: 0.4, width: 0.3, height: 0.6 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.4 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.4 },
      { id: 'img6', x: 0.3, y: 0.4, width: 0.4, height: 0.6 },
      { id: 'img7', x: 0.7, y: 0.4, width: 0.3, height: 0.6 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-4',
    name: '7-4',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.2, height: 0.33333333 },
      { id: 'img2', x: 0.2, y: 0, width: 0.55, height: 1 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.2, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.2, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-4-s',
    name: '7-4-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-4-h',
    name: '7-4-h',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.08333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img3', x: 0.08333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-4-h2',
    name: '7-4-h2',
    images: [
      { id: 'img1', x: 0.21111111, y: 0.1, width: 0.08888889, height: 0.26666667 },
      { id: 'img2', x: 0.21111111, y: 0.36666667, width: 0.08888889, height: 0.26666666 },
      { id: 'img3', x: 0.21111111, y: 0.63333333, width: 0.08888889, height: 0.26666667 },
      { id: 'img4', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img5', x: 0.7, y: 0.1, width: 0.08888889, height: 0.26666667 },
      { id: 'img6', x: 0.7, y: 0.36666667, width: 0.08888889, height: 0.26666666 },
      { id: 'img7', x: 0.7, y: 0.63333333, width: 0.08888889, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-5',
    name: '7-5',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 },
      { id: 'img2', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img5', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '7-5-r',
    name: '7-5-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '7-6',
    name: '7-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-6-r',
    name: '7-6-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-16',
    name: '7-16',
    images: [
      { id: 'img1', x: 0.0625, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.0625, y: 0.375, width: 0.1875, height: 0.25 },
      { id: 'img3', x: 0.0625, y: 0.625, width: 0.1875, height: 0.25 },
      { id: 'img4', x: 0.25, y: 0.125, width: 0.5, height: 0.75 },
      { id: 'img5', x: 0.75, y: 0.125, width: 0.1875, height: 0.25 },
      { id: 'img6', x: 0.75, y: 0.375, width: 0.1875, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.625, width: 0.1875, height: 0.25 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-17',
    name: '7-17',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-20',
    name: '7-20',
    images: [
      { id: 'img1', x: 0, y: 0.1, width: 0.3, height: 0.6 },
      { id: 'img2', x: 0, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img3', x: 0.15, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img5', x: 0.7, y: 0.1, width: 0.3, height: 0.6 },
      { id: 'img6', x: 0.7, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img7', x: 0.85, y: 0.7, width: 0.15, height: 0.2 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-21',
    name: '7-21',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.55 },
      { id: 'img2', x: 0, y: 0.55, width: 0.15, height: 0.45 },
      { id: 'img3', x: 0.15, y: 0.55, width: 0.15, height: 0.45 },
      { id: 'img4', x: 0.3, y: 0.55, width: 0.36, height: 0.45 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.55 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.55 },
      { id: 'img7', x: 0.66, y: 0.55, width: 0.34, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-22',
    name: '7-22',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15, height: 0.45 },
      { id: 'img2', x: 0.15, y: 0, width: 0.15, height: 0.45 },
      { id: 'img3', x: 0.3, y: 0, width: 0.36, height: 0.45 },
      { id: 'img4', x: 0, y: 0.45, width: 0.5, height: 0.55 },
      { id: 'img5', x: 0.66, y: 0, width: 0.34, height: 0.45 },
      { id: 'img6', x: 0.5, y: 0.45, width: 0.25, height: 0.55 },
      { id: 'img7', x: 0.75, y: 0.45, width: 0.25, height: 0.55 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-23',
    name: '7-23',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-24',
    name: '7-24',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-25',
    name: '7-25',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-26',
    name: '7-26',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-29',
    name: '7-29',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.68, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.82, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.68, y: 0.5, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.82, y: 0.5, width: 0.14, height: 0.28 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-29-r',
    name: '7-29-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img2', x: 0.18, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.22, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.04, y: 0.5, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.18, y: 0.5, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.32, y: 0.5, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-s-1',
    name: '7-s-1',
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.1, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img3', x: 0.2, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img4', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img5', x: 0.7, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.8, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.7, y: 0.3, width: 0.2, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-s-2',
    name: '7-s-2',
    images: [
      { id: 'img1', x: 0, y: 0.09687667, width: 0.33828, height: 0.43124333 },
      { id: 'img2', x: 0, y: 0.52812, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.25, y: 0.52812, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.33828, y: 0.09687667, width: 0.32344, height: 0.43124333 },
      { id: 'img5', x: 0.66172, y: 0.09687667, width: 0.33828, height: 0.43124333 },
      { id: 'img6', x: 0.5, y: 0.52812, width: 0.25, height: 0.375 },
      { id: 'img7', x: 0.75, y: 0.52812, width: 0.25, height: 0.375 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-s-2-r',
    name: '7-s-2-r',
    images: [
      { id: 'img1', x: 0, y: 0.09688, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.09688, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0, y: 0.47188, width: 0.33828, height: 0.43124333 },
      { id: 'img4', x: 0.5, y: 0.09688, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.75, y: 0.09688, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.33828, y: 0.47188, width: 0.32344, height: 0.43124333 },
      { id: 'img7', x: 0.66172, y: 0.47188, width: 0.33828, height: 0.43124333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '7-42',
    name: '7-42',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.68, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-42-r',
    name: '7-42-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.32, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.04, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.18, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.32, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-43',
    name: '7-43',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-43-r',
    name: '7-43-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-44',
    name: '7-44',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img3', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img4', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img5', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img7', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-44-r',
    name: '7-44-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.4, height: 0.8 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-45',
    name: '7-45',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img7', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-45-r',
    name: '7-45-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img7', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-46',
    name: '7-46',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img7', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-46-r',
    name: '7-46-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img7', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-47',
    name: '7-47',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img5', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img7', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-47-r',
    name: '7-47-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img7', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-48',
    name: '7-48',
    images: [
      { id: 'img1', x: 0.04, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img2', x: 0.25, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img3', x: 0.54, y: 0.115, width: 0.42, height: 0.56 },
      { id: 'img4', x: 0.54, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.645, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.75, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.675, width: 0.105, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-48-r',
    name: '7-48-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.115, width: 0.42, height: 0.56 },
      { id: 'img2', x: 0.04, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.145, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.25, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.355, y: 0.675, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.54, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img7', x: 0.75, y: 0.185, width: 0.21, height: 0.63 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-49',
    name: '7-49',
    images: [
      { id: 'img1', x: 0.0925, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img2', x: 0.0925, y: 0.5, width: 0.315, height: 0.42 },
      { id: 'img3', x: 0.535, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img4', x: 0.83269231, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img5', x: 0.83269231, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img7', x: 0.83269231, y: 0.63230769, width: 0.13230769, height: 0.26461539 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-49-r',
    name: '7-49-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img2', x: 0.16730769, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img3', x: 0.035, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img4', x: 0.16730769, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img5', x: 0.035, y: 0.63230769, width: 0.13230769, height: 0.26461539 },
      { id: 'img6', x: 0.5925, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img7', x: 0.5925, y: 0.5, width: 0.315, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-50',
    name: '7-50',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-50-r',
    name: '7-50-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-51',
    name: '7-51',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img5', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img7', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-51-r',
    name: '7-51-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-52',
    name: '7-52',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.28666667, height: 0.57333334 },
      { id: 'img2', x: 0.32166667, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-52-r',
    name: '7-52-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.21333333, width: 0.28666667, height: 0.57333334 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-53',
    name: '7-53',
    images: [
      { id: 'img1', x: 0.1425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.1425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img3', x: 0.1425, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img5', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img7', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-53-r',
    name: '7-53-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img2', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.17833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img4', x: 0.32166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.6425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.6425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img7', x: 0.6425, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-54',
    name: '7-54',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.68, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.54, y: 0.36, width: 0.42, height: 0.56 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-54-r',
    name: '7-54-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.04, y: 0.36, width: 0.42, height: 0.56 },
      { id: 'img5', x: 0.54, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-55',
    name: '7-55',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.25, width: 0.16666667, height: 0.25 },
      { id: 'img4', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.25 },
      { id: 'img5', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.25 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-55-r',
    name: '7-55-r',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.25 },
      { id: 'img3', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.25 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.25 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-56',
    name: '7-56',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img6', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-57',
    name: '7-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-58',
    name: '7-58',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img3', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img4', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img6', x: 0.67760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img7', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-59',
    name: '7-59',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img2', x: 0.17760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img3', x: 0.32239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img6', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-60',
    name: '7-60',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.61666667, y: 0.1, width: 0.26666666, height: 0.53333333 },
      { id: 'img6', x: 0.61666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.75, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-61',
    name: '7-61',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.57222222, y: 0.1, width: 0.17777778, height: 0.8 },
      { id: 'img7', x: 0.75, y: 0.1, width: 0.17777778, height: 0.8 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-81',
    name: '7-81',
    images: [
      { id: 'img1', x: 0.04305556, y: 0.1275, width: 0.16555555, height: 0.745 },
      { id: 'img2', x: 0.20861111, y: 0.1275, width: 0.24833333, height: 0.745 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-82',
    name: '7-82',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.19375, height: 0.775 },
      { id: 'img2', x: 0.25, y: 0.1125, width: 0.19375, height: 0.775 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img4', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img5', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-87',
    name: '7-87',
    images: [
      { id: 'img1', x: 0.06559722, y: 0.1095, width: 0.17355556, height: 0.781 },
      { id: 'img2', x: 0.23915278, y: 0.1095, width: 0.19525, height: 0.3905 },
      { id: 'img3', x: 0.23915278, y: 0.5, width: 0.19525, height: 0.3905 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img5', x: 0.82, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-86',
    name: '7-86',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img2', x: 0.18333333, y: 0.2, width: 0.13333334, height: 0.6 },
      { id: 'img3', x: 0.31666667, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.21, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-407-h',
    name: '7-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-406-h',
    name: '7-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.23529412, height: 1 },
      { id: 'img2', x: 0.23529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img3', x: 0.23529412, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-405-h',
    name: '7-405-h',
    images: [
      { id: 'img1', x: 0.06196581, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.28418803, y: 0, width: 0.15384616, height: 0.30769231 },
      { id: 'img3', x: 0.28418803, y: 0.30769231, width: 0.15384616, height: 0.69230769 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-404-h',
    name: '7-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0.88888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.88888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-403-h',
    name: '7-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img5', x: 0.11764706, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img6', x: 0.38235294, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-402-h',
    name: '7-402-h',
    images: [
      { id: 'img1', x: 0.06196581, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.28418803, y: 0, width: 0.15384616, height: 0.30769231 },
      { id: 'img3', x: 0.28418803, y: 0.30769231, width: 0.15384616, height: 0.69230769 },
      { id: 'img4', x: 0.5, y: 0, width: 0.24285714, height: 1 },
      { id: 'img5', x: 0.74285714, y: 0, width: 0.25714286, height: 0.47058824 },
      { id: 'img6', x: 0.74285714, y: 0.47058824, width: 0.12857143, height: 0.52941176 },
      { id: 'img7', x: 0.87142857, y: 0.47058824, width: 0.12857143, height: 0.52941176 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-401-h',
    name: '7-401-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.13636364, height: 0.6011236 },
      { id: 'img2', x: 0.13636364, y: 0, width: 0.13636363, height: 0.6011236 },
      { id: 'img3', x: 0.27272727, y: 0, width: 0.22727273, height: 1 },
      { id: 'img4', x: 0, y: 0.6011236, width: 0.09090909, height: 0.3988764 },
      { id: 'img5', x: 0.09090909, y: 0.6011236, width: 0.09090909, height: 0.3988764 },
      { id: 'img6', x: 0.18181818, y: 0.6011236, width: 0.09090909, height: 0.3988764 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-400-h',
    name: '7-400-h',
    images: [
      { id: 'img1', x: 0.05555556, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.27777778, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.38888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.27777778, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.38888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22222222, height: 1 },
      { id: 'img7', x: 0.72222222, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-407-s',
    name: '7-407-s',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-406-s',
    name: '7-406-s',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-405-s',
    name: '7-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.15384615, height: 0.5 },
      { id: 'img5', x: 0.65384615, y: 0, width: 0.34615385, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.15384615, height: 0.5 },
      { id: 'img7', x: 0.65384615, y: 0.5, width: 0.34615385, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-404-s',
    name: '7-404-s',
    images: [
      { id: 'img1', x: 0.06785715, y: 0.075, width: 0.3642857, height: 0.48571428 },
      { id: 'img2', x: 0.06785715, y: 0.56071428, width: 0.12142857, height: 0.36428572 },
      { id: 'img3', x: 0.18928572, y: 0.56071428, width: 0.12142856, height: 0.36428572 },
      { id: 'img4', x: 0.31071428, y: 0.56071428, width: 0.12142857, height: 0.36428572 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-403-s',
    name: '7-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5375, y: 0.13571428, width: 0.18214285, height: 0.24285715 },
      { id: 'img5', x: 0.71964285, y: 0.13571428, width: 0.24285715, height: 0.72857144 },
      { id: 'img6', x: 0.5375, y: 0.37857143, width: 0.18214285, height: 0.24285714 },
      { id: 'img7', x: 0.5375, y: 0.62142857, width: 0.18214285, height: 0.24285715 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-402-s',
    name: '7-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25000001, height: 0.30769231 },
      { id: 'img5', x: 0.75000001, y: 0, width: 0.24999999, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0.30769231, width: 0.25000001, height: 0.69230769 },
      { id: 'img7', x: 0.75000001, y: 0.30769231, width: 0.24999999, height: 0.69230769 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-401-s',
    name: '7-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.56785715, y: 0.075, width: 0.3642857, height: 0.48571428 },
      { id: 'img5', x: 0.56785715, y: 0.56071428, width: 0.12142857, height: 0.36428572 },
      { id: 'img6', x: 0.68928572, y: 0.56071428, width: 0.12142856, height: 0.36428572 },
      { id: 'img7', x: 0.81071428, y: 0.56071428, width: 0.12142857, height: 0.36428572 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-400-s',
    name: '7-400-s',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img7', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-407-v',
    name: '7-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-406-v',
    name: '7-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.15384615, height: 0.31578947 },
      { id: 'img4', x: 0.65384615, y: 0, width: 0.34615385, height: 0.31578947 },
      { id: 'img5', x: 0.5, y: 0.31578947, width: 0.5, height: 0.45614035 },
      { id: 'img6', x: 0.5, y: 0.77192982, width: 0.25, height: 0.22807018 },
      { id: 'img7', x: 0.75, y: 0.77192982, width: 0.25, height: 0.22807018 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-405-v',
    name: '7-405-v',
    images: [
      { id: 'img1', x: 0.0375, y: 0.14210526, width: 0.425, height: 0.35789474 },
      { id: 'img2', x: 0.0375, y: 0.5, width: 0.425, height: 0.35789474 },
      { id: 'img3', x: 0.5375, y: 0.14210526, width: 0.255, height: 0.23859649 },
      { id: 'img4', x: 0.7925, y: 0.14210526, width: 0.17, height: 0.35789474 },
      { id: 'img5', x: 0.5375, y: 0.38070175, width: 0.255, height: 0.2385965 },
      { id: 'img6', x: 0.7925, y: 0.5, width: 0.17, height: 0.35789474 },
      { id: 'img7', x: 0.5375, y: 0.61929825, width: 0.255, height: 0.23859649 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-404-v',
    name: '7-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.48571428 },
      { id: 'img2', x: 0, y: 0.48571428, width: 0.23529412, height: 0.51428572 },
      { id: 'img3', x: 0.23529412, y: 0.48571428, width: 0.26470588, height: 0.25714286 },
      { id: 'img4', x: 0.23529412, y: 0.74285714, width: 0.26470588, height: 0.25714286 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img7', x: 0.5, y: 0.52941176, width: 0.5, height: 0.47058824 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-403-v',
    name: '7-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.25, height: 0.22222223 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.22222223 },
      { id: 'img7', x: 0.5, y: 0.55555556, width: 0.5, height: 0.44444444 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-402-v',
    name: '7-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5659091, y: 0.05, width: 0.3681818, height: 0.73636364 },
      { id: 'img6', x: 0.5659091, y: 0.78636364, width: 0.1840909, height: 0.16363636 },
      { id: 'img7', x: 0.75, y: 0.78636364, width: 0.18409091, height: 0.16363636 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-401-v',
    name: '7-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.47058824 },
      { id: 'img6', x: 0.5, y: 0.47058824, width: 0.25, height: 0.52941176 },
      { id: 'img7', x: 0.75, y: 0.47058824, width: 0.25, height: 0.52941176 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-400-v',
    name: '7-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.66666667, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-406-h-2',
    name: '7-406-h-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.54458333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img6', x: 0.73791667, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.73791667, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-406-h-3',
    name: '7-406-h-3',
    images: [
      { id: 'img1', x: 0.02175, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img2', x: 0.25, y: 0.27175, width: 0.22825, height: 0.4565 },
      { id: 'img3', x: 0.52175, y: 0.085, width: 0.22825, height: 0.4565 },
      { id: 'img4', x: 0.75, y: 0.085, width: 0.22825, height: 0.4565 },
      { id: 'img5', x: 0.52175, y: 0.5415, width: 0.18675, height: 0.3735 },
      { id: 'img6', x: 0.7085, y: 0.5415, width: 0.083, height: 0.3735 },
      { id: 'img7', x: 0.7915, y: 0.5415, width: 0.18675, height: 0.3735 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-405-h-2',
    name: '7-405-h-2',
    images: [
      { id: 'img1', x: 0.06325, y: 0.1265, width: 0.3735, height: 0.747 },
      { id: 'img2', x: 0.52175, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img3', x: 0.7085, y: 0.1265, width: 0.083, height: 0.3735 },
      { id: 'img4', x: 0.7915, y: 0.1265, width: 0.18675, height: 0.3735 },
      { id: 'img5', x: 0.52175, y: 0.5, width: 0.18675, height: 0.3735 },
      { id: 'img6', x: 0.7085, y: 0.5, width: 0.083, height: 0.3735 },
      { id: 'img7', x: 0.7915, y: 0.5, width: 0.18675, height: 0.3735 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-405-h-3',
    name: '7-405-h-3',
    images: [
      { id: 'img1', x: 0.02177778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img2', x: 0.16222222, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img3', x: 0.52177778, y: 0.184, width: 0.158, height: 0.316 },
      { id: 'img4', x: 0.67977778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img5', x: 0.82022222, y: 0.184, width: 0.158, height: 0.316 },
      { id: 'img6', x: 0.52177778, y: 0.5, width: 0.158, height: 0.316 },
      { id: 'img7', x: 0.82022222, y: 0.5, width: 0.158, height: 0.316 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-404-h-2',
    name: '7-404-h-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.22222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.22222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-404-h-3',
    name: '7-404-h-3',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.26208333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img3', x: 0.04458333, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.59291667, y: 0.065, width: 0.09666666, height: 0.435 },
      { id: 'img5', x: 0.68958333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.59291667, y: 0.5, width: 0.09666666, height: 0.435 },
      { id: 'img7', x: 0.68958333, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-403-h-2',
    name: '7-403-h-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.54458333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img3', x: 0.64125, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.85875, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img5', x: 0.54458333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img6', x: 0.64125, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.85875, y: 0.5, width: 0.09666667, height: 0.435 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-403-h-3',
    name: '7-403-h-3',
    images: [
      { id: 'img1', x: 0.02175, y: 0.25832353, width: 0.10741176, height: 0.48335294 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.37083824, y: 0.25832353, width: 0.10741176, height: 0.48335294 },
      { id: 'img4', x: 0.52175, y: 0.17132, width: 0.14608, height: 0.65736 },
      { id: 'img5', x: 0.66783, y: 0.17132, width: 0.16434, height: 0.32868 },
      { id: 'img6', x: 0.83217, y: 0.17132, width: 0.14608, height: 0.65736 },
      { id: 'img7', x: 0.66783, y: 0.5, width: 0.16434, height: 0.32868 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-402-h-2',
    name: '7-402-h-2',
    images: [
      { id: 'img1', x: 0.05666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img3', x: 0.576, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img4', x: 0.692, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img5', x: 0.808, y: 0.065, width: 0.116, height: 0.522 },
      { id: 'img6', x: 0.576, y: 0.587, width: 0.174, height: 0.348 },
      { id: 'img7', x: 0.75, y: 0.587, width: 0.174, height: 0.348 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-402-h-3',
    name: '7-402-h-3',
    images: [
      { id: 'img1', x: 0.02177778, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img2', x: 0.33777778, y: 0.184, width: 0.14044444, height: 0.632 },
      { id: 'img3', x: 0.52177778, y: 0.184, width: 0.07022222, height: 0.316 },
      { id: 'img4', x: 0.592, y: 0.184, width: 0.07022222, height: 0.316 },
      { id: 'img5', x: 0.66222222, y: 0.184, width: 0.316, height: 0.632 },
      { id: 'img6', x: 0.52177778, y: 0.5, width: 0.07022222, height: 0.316 },
      { id: 'img7', x: 0.592, y: 0.5, width: 0.07022222, height: 0.316 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-401-h-2',
    name: '7-401-h-2',
    images: [
      { id: 'img1', x: 0.02904762, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img2', x: 0.22238095, y: 0.065, width: 0.08285715, height: 0.37285714 },
      { id: 'img3', x: 0.3052381, y: 0.065, width: 0.08285714, height: 0.37285714 },
      { id: 'img4', x: 0.38809524, y: 0.065, width: 0.08285714, height: 0.37285714 },
      { id: 'img5', x: 0.22238095, y: 0.43785714, width: 0.24857143, height: 0.49714286 },
      { id: 'img6', x: 0.55666667, y: 0.065, width: 0.19333333, height: 0.87 },
      { id: 'img7', x: 0.75, y: 0.065, width: 0.19333333, height: 0.87 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '7-406-s-2',
    name: '7-406-s-2',
    images: [
      { id: 'img1', x: 0.0934375, y: 0.0825, width: 0.313125, height: 0.4175 },
      { id: 'img2', x: 0.0934375, y: 0.5, width: 0.313125, height: 0.4175 },
      { id: 'img3', x: 0.53255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img4', x: 0.81088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img5', x: 0.81088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img6', x: 0.81088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img7', x: 0.81088542, y: 0.70875, width: 0.1565625, height: 0.20875 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-406-s-3',
    name: '7-406-s-3',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img2', x: 0.26208333, y: 0.21, width: 0.19333334, height: 0.58 },
      { id: 'img3', x: 0.04458333, y: 0.5, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.5325, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.75, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.5, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-405-s-2',
    name: '7-405-s-2',
    images: [
      { id: 'img1', x: 0.086875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img2', x: 0.086875, y: 0.5, width: 0.32625, height: 0.435 },
      { id: 'img3', x: 0.56875, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.71375, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.71375, y: 0.355, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.56875, y: 0.5, width: 0.145, height: 0.435 },
      { id: 'img7', x: 0.71375, y: 0.645, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-405-s-3',
    name: '7-405-s-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.65384615 },
      { id: 'img2', x: 0, y: 0.65384615, width: 0.11764706, height: 0.34615385 },
      { id: 'img3', x: 0.11764706, y: 0.65384615, width: 0.26470588, height: 0.34615385 },
      { id: 'img4', x: 0.38235294, y: 0.65384615, width: 0.11764706, height: 0.34615385 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-405-s-4',
    name: '7-405-s-4',
    images: [
      { id: 'img1', x: 0.0325, y: 0.19294118, width: 0.20470588, height: 0.61411764 },
      { id: 'img2', x: 0.23720588, y: 0.19294118, width: 0.23029412, height: 0.30705882 },
      { id: 'img3', x: 0.23720588, y: 0.5, width: 0.23029412, height: 0.30705882 },
      { id: 'img4', x: 0.5325, y: 0.12714286, width: 0.24857143, height: 0.74571428 },
      { id: 'img5', x: 0.78107143, y: 0.12714286, width: 0.18642857, height: 0.24857143 },
      { id: 'img6', x: 0.78107143, y: 0.37571429, width: 0.18642857, height: 0.24857142 },
      { id: 'img7', x: 0.78107143, y: 0.62428571, width: 0.18642857, height: 0.24857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-404-s-2',
    name: '7-404-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.18583333, width: 0.145, height: 0.435 },
      { id: 'img3', x: 0.6775, y: 0.18583333, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.8225, y: 0.18583333, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.5325, y: 0.62083333, width: 0.145, height: 0.19333334 },
      { id: 'img6', x: 0.6775, y: 0.62083333, width: 0.145, height: 0.19333334 },
      { id: 'img7', x: 0.8225, y: 0.62083333, width: 0.145, height: 0.19333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-404-s-3',
    name: '7-404-s-3',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.59647059, y: 0.065, width: 0.15352941, height: 0.20470588 },
      { id: 'img3', x: 0.75, y: 0.065, width: 0.15352941, height: 0.20470588 },
      { id: 'img4', x: 0.59647059, y: 0.26970588, width: 0.15352941, height: 0.46058824 },
      { id: 'img5', x: 0.75, y: 0.26970588, width: 0.15352941, height: 0.46058824 },
      { id: 'img6', x: 0.59647059, y: 0.73029412, width: 0.15352941, height: 0.20470588 },
      { id: 'img7', x: 0.75, y: 0.73029412, width: 0.15352941, height: 0.20470588 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-403-s-2',
    name: '7-403-s-2',
    images: [
      { id: 'img1', x: 0.09647059, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.15352941, height: 0.46058824 },
      { id: 'img3', x: 0.09647059, y: 0.52558824, width: 0.30705882, height: 0.40941176 },
      { id: 'img4', x: 0.54923077, y: 0.065, width: 0.20076923, height: 0.60230769 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.20076923, height: 0.60230769 },
      { id: 'img6', x: 0.54923077, y: 0.66730769, width: 0.20076923, height: 0.26769231 },
      { id: 'img7', x: 0.75, y: 0.66730769, width: 0.20076923, height: 0.26769231 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-403-s-3',
    name: '7-403-s-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.54458333, y: 0.21, width: 0.09666667, height: 0.29 },
      { id: 'img3', x: 0.64125, y: 0.21, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.85875, y: 0.21, width: 0.09666667, height: 0.29 },
      { id: 'img5', x: 0.54458333, y: 0.5, width: 0.09666667, height: 0.29 },
      { id: 'img6', x: 0.64125, y: 0.5, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.85875, y: 0.5, width: 0.09666667, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-402-s-2',
    name: '7-402-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img2', x: 0.25, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img3', x: 0.5325, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.6775, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.8225, y: 0.1375, width: 0.145, height: 0.435 },
      { id: 'img6', x: 0.5325, y: 0.5725, width: 0.2175, height: 0.29 },
      { id: 'img7', x: 0.75, y: 0.5725, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-402-s-3',
    name: '7-402-s-3',
    images: [
      { id: 'img1', x: 0.0325, y: 0.1375, width: 0.2175, height: 0.29 },
      { id: 'img2', x: 0.25, y: 0.1375, width: 0.2175, height: 0.29 },
      { id: 'img3', x: 0.0325, y: 0.4275, width: 0.145, height: 0.435 },
      { id: 'img4', x: 0.1775, y: 0.4275, width: 0.145, height: 0.435 },
      { id: 'img5', x: 0.3225, y: 0.4275, width: 0.145, height: 0.435 },
      { id: 'img6', x: 0.5325, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img7', x: 0.75, y: 0.17375, width: 0.2175, height: 0.6525 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-401-s-2',
    name: '7-401-s-2',
    images: [
      { id: 'img1', x: 0.06357143, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img2', x: 0.18785714, y: 0.065, width: 0.12428572, height: 0.37285714 },
      { id: 'img3', x: 0.31214286, y: 0.065, width: 0.12428571, height: 0.37285714 },
      { id: 'img4', x: 0.06357143, y: 0.43785714, width: 0.37285714, height: 0.49714286 },
      { id: 'img5', x: 0.5325, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img6', x: 0.8225, y: 0.065, width: 0.145, height: 0.435 },
      { id: 'img7', x: 0.8225, y: 0.5, width: 0.145, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '7-407-v-2',
    name: '7-407-v-2',
    images: [
      { id: 'img1', x: 0.03259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img2', x: 0.03259375, y: 0.5, width: 0.4348125, height: 0.3865 },
      { id: 'img3', x: 0.53259375, y: 0.1135, width: 0.21740625, height: 0.19325 },
      { id: 'img4', x: 0.75, y: 0.1135, width: 0.21740625, height: 0.19325 },
      { id: 'img5', x: 0.53259375, y: 0.30675, width: 0.4348125, height: 0.3865 },
      { id: 'img6', x: 0.53259375, y: 0.69325, width: 0.21740625, height: 0.19325 },
      { id: 'img7', x: 0.75, y: 0.69325, width: 0.21740625, height: 0.19325 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-406-v-2',
    name: '7-406-v-2',
    images: [
      { id: 'img1', x: 0.0788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img2', x: 0.0788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img3', x: 0.0788125, y: 0.65216667, width: 0.342375, height: 0.30433333 },
      { id: 'img4', x: 0.55924821, y: 0.0435, width: 0.38150358, height: 0.33911429 },
      { id: 'img5', x: 0.55924821, y: 0.38261429, width: 0.11738572, height: 0.23477142 },
      { id: 'img6', x: 0.67663393, y: 0.38261429, width: 0.26411786, height: 0.23477142 },
      { id: 'img7', x: 0.55924821, y: 0.61738571, width: 0.38150358, height: 0.33911429 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-406-v-3',
    name: '7-406-v-3',
    images: [
      { id: 'img1', x: 0.12916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.12916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 },
      { id: 'img4', x: 0.544575, y: 0.0435, width: 0.41085, height: 0.3652 },
      { id: 'img5', x: 0.544575, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img6', x: 0.75, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img7', x: 0.544575, y: 0.5913, width: 0.41085, height: 0.3652 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-405-v-2',
    name: '7-405-v-2',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.31603846, height: 0.28092308 },
      { id: 'img3', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img4', x: 0.59198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img5', x: 0.75, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img6', x: 0.59198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img7', x: 0.75, y: 0.81603846, width: 0.15801923, height: 0.14046154 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-404-v-2',
    name: '7-404-v-2',
    images: [
      { id: 'img1', x: 0.04475, y: 0.0895, width: 0.4105, height: 0.821 },
      { id: 'img2', x: 0.53267647, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img3', x: 0.75, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img4', x: 0.53267647, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img5', x: 0.75, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img6', x: 0.53267647, y: 0.71732353, width: 0.21732353, height: 0.19317647 },
      { id: 'img7', x: 0.75, y: 0.71732353, width: 0.21732353, height: 0.19317647 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-404-v-3',
    name: '7-404-v-3',
    images: [
      { id: 'img1', x: 0.03267647, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img2', x: 0.25, y: 0.0895, width: 0.21732353, height: 0.19317647 },
      { id: 'img3', x: 0.03267647, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img4', x: 0.25, y: 0.28267647, width: 0.21732353, height: 0.43464706 },
      { id: 'img5', x: 0.03267647, y: 0.71732353, width: 0.21732353, height: 0.19317647 },
      { id: 'img6', x: 0.25, y: 0.71732353, width: 0.21732353, height: 0.19317647 },
      { id: 'img7', x: 0.54475, y: 0.0895, width: 0.4105, height: 0.821 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-404-v-4',
    name: '7-404-v-4',
    images: [
      { id: 'img1', x: 0.03259375, y: 0.1135, width: 0.4348125, height: 0.3865 },
      { id: 'img2', x: 0.03259375, y: 0.5, width: 0.4348125, height: 0.3865 },
      { id: 'img3', x: 0.53259375, y: 0.1135, width: 0.289875, height: 0.57975 },
      { id: 'img4', x: 0.82246875, y: 0.1135, width: 0.1449375, height: 0.289875 },
      { id: 'img5', x: 0.82246875, y: 0.403375, width: 0.1449375, height: 0.289875 },
      { id: 'img6', x: 0.53259375, y: 0.69325, width: 0.21740625, height: 0.19325 },
      { id: 'img7', x: 0.75, y: 0.69325, width: 0.21740625, height: 0.19325 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-404-v-5',
    name: '7-404-v-5',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.28092308 },
      { id: 'img2', x: 0.09198077, y: 0.32442308, width: 0.31603846, height: 0.63207692 },
      { id: 'img3', x: 0.53463508, y: 0.0435, width: 0.13253226, height: 0.26506452 },
      { id: 'img4', x: 0.66716734, y: 0.0435, width: 0.29819758, height: 0.26506452 },
      { id: 'img5', x: 0.53463508, y: 0.30856452, width: 0.43072984, height: 0.38287096 },
      { id: 'img6', x: 0.53463508, y: 0.69143548, width: 0.13253226, height: 0.26506452 },
      { id: 'img7', x: 0.66716734, y: 0.69143548, width: 0.29819758, height: 0.26506452 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-403-v-2',
    name: '7-403-v-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.5, height: 0.44444445 },
      { id: 'img5', x: 0, y: 0.77777778, width: 0.25, height: 0.22222222 },
      { id: 'img6', x: 0.25, y: 0.77777778, width: 0.25, height: 0.22222222 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-402-v-2',
    name: '7-402-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.08916667, width: 0.435, height: 0.38666666 },
      { id: 'img2', x: 0.0325, y: 0.47583333, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.25, y: 0.47583333, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.5325, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.6775, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.8225, y: 0.16166667, width: 0.145, height: 0.29 },
      { id: 'img7', x: 0.5325, y: 0.45166667, width: 0.435, height: 0.38666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-402-v-3',
    name: '7-402-v-3',
    images: [
      { id: 'img1', x: 0.06325, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img2', x: 0.25, y: 0.0435, width: 0.18675, height: 0.3735 },
      { id: 'img3', x: 0.06325, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img4', x: 0.25, y: 0.417, width: 0.18675, height: 0.166 },
      { id: 'img5', x: 0.06325, y: 0.583, width: 0.18675, height: 0.3735 },
      { id: 'img6', x: 0.25, y: 0.583, width: 0.18675, height: 0.3735 },
      { id: 'img7', x: 0.56325, y: 0.1265, width: 0.3735, height: 0.747 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '7-401-v-2',
    name: '7-401-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.25, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.0325, y: 0.52416667, width: 0.435, height: 0.38666666 },
      { id: 'img4', x: 0.5325, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.5325, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.2175, height: 0.435 }
    ],
    classification: ['VERTICAL']
  }
];
