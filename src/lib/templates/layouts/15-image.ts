/*
 * Supplies a static table of page-spread arrangements that each place fifteen pictures, written as
 * plain data with no logic. A slot's x, y, width and height are fractions of the whole spread
 * measured from its top-left corner, so x 0.5 is the middle and a slot's right edge is x plus
 * width. No slot crosses x 0.5, so the left and right halves can be edited independently. Each
 * entry carries a single classification value, and four entries exist for each of HORIZONTAL,
 * SQUARE and VERTICAL. The import is type-only, so it is erased and adds no runtime dependency.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Slots are numbered through the left half first, then the right, by row and then by x, so
 * reordering them changes which number sits where. Slot ids restart at img1 in each entry and are
 * unique only together with the template id. Neighbours share exact edges, which is why one third
 * may end in a different last digit: in 15-1, 0.5328125 + 0.14479167 = 0.67760417, + 0.14479166 =
 * 0.82239583, + 0.14479167 = 0.9671875, leaving the same 0.0328125 margin as on the left. Changing
 * one width means shifting every slot beside it. 15-2, 15-6 and 15-10 fill the spread to its
 * edges.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '15-1',
    name: '15-1',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.35859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.25, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.35859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img9', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img10', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img11', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img12', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img13', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img14', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img15', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '15-2',
    name: '15-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.22222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.22222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.08333334, height: 0.25 },
      { id: 'img6', x: 0.41666667, y: 0.5, width: 0.08333333, height: 0.25 },
      { id: 'img7', x: 0.33333333, y: 0.75, width: 0.08333334, height: 0.25 },
      { id: 'img8', x: 0.41666667, y: 0.75, width: 0.08333333, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img12', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img14', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.75 },
      { id: 'img15', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.75 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '15-3',
    name: '15-3',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.64140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.75, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.85859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.5328125, y: 0.2828125, width: 0.14479167, height: 0.434375 },
      { id: 'img10', x: 0.67760417, y: 0.2828125, width: 0.14479166, height: 0.434375 },
      { id: 'img11', x: 0.82239583, y: 0.2828125, width: 0.14479167, height: 0.434375 },
      { id: 'img12', x: 0.5328125, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img13', x: 0.64140625, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img14', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img15', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '15-4',
    name: '15-4',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.35859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img4', x: 0.25, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.35859375, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.0328125, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.14140625, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img9', x: 0.0328125, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img10', x: 0.14140625, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.5328125, y: 0.065625, width: 0.19305556, height: 0.86875 },
      { id: 'img12', x: 0.72586806, y: 0.065625, width: 0.09652777, height: 0.434375 },
      { id: 'img13', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img14', x: 0.72586806, y: 0.5, width: 0.09652777, height: 0.434375 },
      { id: 'img15', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '15-5',
    name: '15-5',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.3575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img9', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img10', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img11', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img12', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img14', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img15', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '15-6',
    name: '15-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img5', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img8', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img10', x: 0.6875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.8125, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img12', x: 0.5, y: 0.25, width: 0.375, height: 0.75 },
      { id: 'img13', x: 0.875, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img14', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img15', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '15-7',
    name: '15-7',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img10', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img11', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img12', x: 0.535, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.6425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img14', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img15', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '15-8',
    name: '15-8',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.25, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.3575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.1425, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img9', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img12', x: 0.67833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img13', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img14', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img15', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '15-9',
    name: '15-9',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img3', x: 0.17833333, y: 0.45222222, width: 0.14333334, height: 0.28666667 },
      { id: 'img4', x: 0.32166667, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.035, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img6', x: 0.17833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img7', x: 0.32166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img9', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img10', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img11', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img12', x: 0.75, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img13', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img14', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img15', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '15-10',
    name: '15-10',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.125, height: 0.16666666 },
      { id: 'img6', x: 0.375, y: 0.66666667, width: 0.125, height: 0.16666666 },
      { id: 'img7', x: 0.25, y: 0.83333333, width: 0.125, height: 0.16666667 },
      { id: 'img8', x: 0.375, y: 0.83333333, width: 0.125, height: 0.16666667 },
      { id: 'img9', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img12', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img13', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img14', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img15', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '15-11',
    name: '15-11',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img7', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img9', x: 0.75, y: 0.35666667, width: 0.1075, height: 0.14333333 },
      { id: 'img10', x: 0.8575, y: 0.35666667, width: 0.1075, height: 0.14333333 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.1075, height: 0.14333333 },
      { id: 'img12', x: 0.8575, y: 0.5, width: 0.1075, height: 0.14333333 },
      { id: 'img13', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img14', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img15', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '15-12',
    name: '15-12',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.25, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.3575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.1425, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img9', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img12', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img13', x: 0.535, y: 0.35666667, width: 0.28666667, height: 0.57333333 },
      { id: 'img14', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img15', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  }
];
