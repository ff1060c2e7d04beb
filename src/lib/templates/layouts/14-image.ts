/*
 * Supplies a fixed table of page arrangements, each placing fourteen images as rectangles whose
 * positions and sizes are fractions between 0 and 1 rather than pixels. In every entry the
 * rectangles split into two groups, one wholly left of x = 0.5 and one wholly right of it, so no
 * image crosses the middle. Within a group, neighbours share edges with no gap, and outer margins
 * exist only where the coordinates start away from 0 or stop short of 1. Nothing is computed here:
 * the type-only import is erased at compile time, leaving plain data for importers to scale and
 * filter.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Image ids restart at img1 in each entry, so they are unique only together with the template id;
 * template ids skip numbers, so look entries up by id, not index. A cell's x + width must equal
 * its right neighbour's x, so rounded thirds carry the leftover digit in one cell: in 14-2,
 * 0.16666667 + 0.16666666 = 0.33333333, then + 0.16666667 = 0.5. Evening out those widths would
 * open a sliver or an overlap. classification is a list because an entry may carry several values,
 * as 14-7 does. readonly stops array changes at compile time only; nothing is frozen at run time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '14-1',
    name: '14-1',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.35859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.25, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.35859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.5328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.64140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img10', x: 0.75, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.85859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img12', x: 0.5328125, y: 0.2828125, width: 0.14479167, height: 0.6515625 },
      { id: 'img13', x: 0.67760417, y: 0.2828125, width: 0.14479166, height: 0.6515625 },
      { id: 'img14', x: 0.82239583, y: 0.2828125, width: 0.14479167, height: 0.6515625 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '14-2',
    name: '14-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img6', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.75 },
      { id: 'img7', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img8', x: 0.5, y: 0, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img12', x: 0.625, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img14', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '14-3',
    name: '14-3',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.64140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.75, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.85859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.5328125, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img10', x: 0.75, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img11', x: 0.5328125, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img12', x: 0.64140625, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img13', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img14', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '14-4',
    name: '14-4',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img4', x: 0.35859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.0328125, y: 0.2828125, width: 0.2171875, height: 0.6515625 },
      { id: 'img6', x: 0.25, y: 0.2828125, width: 0.10859375, height: 0.32578125 },
      { id: 'img7', x: 0.35859375, y: 0.2828125, width: 0.10859375, height: 0.32578125 },
      { id: 'img8', x: 0.25, y: 0.60859375, width: 0.10859375, height: 0.32578125 },
      { id: 'img9', x: 0.35859375, y: 0.60859375, width: 0.10859375, height: 0.32578125 },
      { id: 'img10', x: 0.5328125, y: 0.065625, width: 0.19305556, height: 0.86875 },
      { id: 'img11', x: 0.72586806, y: 0.065625, width: 0.09652777, height: 0.434375 },
      { id: 'img12', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img13', x: 0.72586806, y: 0.5, width: 0.09652777, height: 0.434375 },
      { id: 'img14', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '14-5',
    name: '14-5',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.3575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img9', x: 0.69625, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.80375, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img11', x: 0.535, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img12', x: 0.8575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img14', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '14-6',
    name: '14-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.1875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.3125, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.375, height: 0.75 },
      { id: 'img5', x: 0.375, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img12', x: 0.625, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img14', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '14-7',
    name: '14-7',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.535, y: 0.285, width: 0.215, height: 0.43 },
      { id: 'img10', x: 0.75, y: 0.285, width: 0.215, height: 0.43 },
      { id: 'img11', x: 0.535, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img12', x: 0.6425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img14', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '14-8',
    name: '14-8',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img6', x: 0.25, y: 0.285, width: 0.1075, height: 0.3225 },
      { id: 'img7', x: 0.3575, y: 0.285, width: 0.1075, height: 0.3225 },
      { id: 'img8', x: 0.25, y: 0.6075, width: 0.1075, height: 0.3225 },
      { id: 'img9', x: 0.3575, y: 0.6075, width: 0.1075, height: 0.3225 },
      { id: 'img10', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img11', x: 0.67833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img12', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img13', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img14', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '14-9',
    name: '14-9',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.17833333, y: 0.45222222, width: 0.14333334, height: 0.28666667 },
      { id: 'img4', x: 0.32166667, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.035, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img6', x: 0.17833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img7', x: 0.32166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img9', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img10', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img12', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img14', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '14-10',
    name: '14-10',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.22222222 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.16666666, height: 0.22222222 },
      { id: 'img10', x: 0.83333333, y: 0, width: 0.16666667, height: 0.22222222 },
      { id: 'img11', x: 0.5, y: 0.22222222, width: 0.16666667, height: 0.33333334 },
      { id: 'img12', x: 0.66666667, y: 0.22222222, width: 0.16666666, height: 0.33333334 },
      { id: 'img13', x: 0.83333333, y: 0.22222222, width: 0.16666667, height: 0.33333334 },
      { id: 'img14', x: 0.5, y: 0.55555556, width: 0.5, height: 0.44444444 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '14-12',
    name: '14-12',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img4', x: 0.25, y: 0.35666667, width: 0.1075, height: 0.14333333 },
      { id: 'img5', x: 0.3575, y: 0.35666667, width: 0.1075, height: 0.14333333 },
      { id: 'img6', x: 0.25, y: 0.5, width: 0.1075, height: 0.14333333 },
      { id: 'img7', x: 0.3575, y: 0.5, width: 0.1075, height: 0.14333333 },
      { id: 'img8', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img10', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img11', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img12', x: 0.535, y: 0.35666667, width: 0.28666667, height: 0.57333333 },
      { id: 'img13', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img14', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '14-153',
    name: '14-153',
    images: [
      { id: 'img1', x: 0.02199873, y: 0.044, width: 0.304, height: 0.912 },
      { id: 'img2', x: 0.32599873, y: 0.65199493, width: 0.15200254, height: 0.30400507 },
      { id: 'img3', x: 0.56333333, y: 0.08, width: 0.09333334, height: 0.28 },
      { id: 'img4', x: 0.65666667, y: 0.08, width: 0.09333333, height: 0.28 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.09333333, height: 0.28 },
      { id: 'img6', x: 0.84333333, y: 0.08, width: 0.09333334, height: 0.28 },
      { id: 'img7', x: 0.56333333, y: 0.36, width: 0.09333334, height: 0.28 },
      { id: 'img8', x: 0.65666667, y: 0.36, width: 0.09333333, height: 0.28 },
      { id: 'img9', x: 0.75, y: 0.36, width: 0.09333333, height: 0.28 },
      { id: 'img10', x: 0.84333333, y: 0.36, width: 0.09333334, height: 0.28 },
      { id: 'img11', x: 0.56333333, y: 0.64, width: 0.09333334, height: 0.28 },
      { id: 'img12', x: 0.65666667, y: 0.64, width: 0.09333333, height: 0.28 },
      { id: 'img13', x: 0.75, y: 0.64, width: 0.09333333, height: 0.28 },
      { id: 'img14', x: 0.84333333, y: 0.64, width: 0.09333334, height: 0.28 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '14-160',
    name: '14-160',
    images: [
      { id: 'img1', x: 0.0615, y: 0.123, width: 0.12566667, height: 0.377 },
      { id: 'img2', x: 0.18716667, y: 0.123, width: 0.25133333, height: 0.754 },
      { id: 'img3', x: 0.0615, y: 0.5, width: 0.12566667, height: 0.377 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.68, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img10', x: 0.82, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img11', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img12', x: 0.645, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img13', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img14', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  }
];
