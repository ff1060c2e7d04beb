/*
 * Supplies a constant table of spread layouts, each placing twelve images by x, y, width and
 * height given as fractions of the spread from 0 to 1. The left page covers x from 0 to 0.5 and
 * the right page 0.5 to 1, and no image crosses that midline. Within a template the entries run
 * through the left page and then the right, ordered by y and then by x, but the split varies:
 * 12-124 puts two images on the left and ten on the right. Each template also carries one
 * orientation tag in its classification array. The type is a compile-time import, so nothing here
 * runs beyond building the array.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Keep touching edges equal when editing: an image's x plus width should land on its neighbour's
 * x. Last digits differ for that reason: in 12-2, 0.16666667 + 0.16666666 = 0.33333333, then
 * 0.33333333 + 0.16666667 = 0.5. Inset layouts mirror their margin: in 12-1 the left page ends at
 * 0.32239583 + 0.14479167 = 0.4671875, which is 0.5 - 0.0328125. Image ids repeat across
 * templates, so they identify a slot only together with the template id. The -h, -s and -v
 * suffixes keep ids such as 12-412 distinct and match the classification. Geometry alone is not
 * unique: 12-412-h and 12-400-v share it. The readonly modifier is not enforced at run time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '12-1',
    name: '12-1',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img2', x: 0.17760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img3', x: 0.32239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img6', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img8', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.28958333 },
      { id: 'img9', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img10', x: 0.5328125, y: 0.35520833, width: 0.28958333, height: 0.57916667 },
      { id: 'img11', x: 0.82239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img12', x: 0.82239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-2',
    name: '12-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.75 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.75 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img12', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-3',
    name: '12-3',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img6', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img7', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img8', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img10', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img12', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-4',
    name: '12-4',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img4', x: 0.35859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.0328125, y: 0.2828125, width: 0.14479167, height: 0.6515625 },
      { id: 'img6', x: 0.17760417, y: 0.2828125, width: 0.14479166, height: 0.6515625 },
      { id: 'img7', x: 0.32239583, y: 0.2828125, width: 0.14479167, height: 0.6515625 },
      { id: 'img8', x: 0.5328125, y: 0.065625, width: 0.19305556, height: 0.86875 },
      { id: 'img9', x: 0.72586806, y: 0.065625, width: 0.09652777, height: 0.434375 },
      { id: 'img10', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img11', x: 0.72586806, y: 0.5, width: 0.09652777, height: 0.434375 },
      { id: 'img12', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-5',
    name: '12-5',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img6', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img10', x: 0.75, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img11', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img12', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-6',
    name: '12-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-7',
    name: '12-7',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img7', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img12', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-8',
    name: '12-8',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img2', x: 0.19625, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.30375, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img4', x: 0.035, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img5', x: 0.3575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.3575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img9', x: 0.67833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img10', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img11', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img12', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-9',
    name: '12-9',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img4', x: 0.25, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img5', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img8', x: 0.535, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.75, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img10', x: 0.535, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img11', x: 0.67833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img12', x: 0.82166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-10',
    name: '12-10',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.77777778, width: 0.16666667, height: 0.22222222 },
      { id: 'img5', x: 0.16666667, y: 0.77777778, width: 0.16666666, height: 0.22222222 },
      { id: 'img6', x: 0.33333333, y: 0.77777778, width: 0.16666667, height: 0.22222222 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img11', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-11',
    name: '12-11',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img7', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img9', x: 0.75, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img10', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img11', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img12', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-12',
    name: '12-12',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.3575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img10', x: 0.535, y: 0.35666667, width: 0.28666667, height: 0.57333333 },
      { id: 'img11', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img12', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-124',
    name: '12-124',
    images: [
      { id: 'img1', x: 0.0225, y: 0.227, width: 0.273, height: 0.546 },
      { id: 'img2', x: 0.2955, y: 0.227, width: 0.182, height: 0.546 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.75, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img9', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.645, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img11', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img12', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-132',
    name: '12-132',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.16666667, height: 0.75 },
      { id: 'img2', x: 0.16666667, y: 0.125, width: 0.16666666, height: 0.75 },
      { id: 'img3', x: 0.33333333, y: 0.125, width: 0.16666667, height: 0.75 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.29, width: 0.21, height: 0.63 },
      { id: 'img9', x: 0.75, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img10', x: 0.855, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img11', x: 0.75, y: 0.605, width: 0.105, height: 0.315 },
      { id: 'img12', x: 0.855, y: 0.605, width: 0.105, height: 0.315 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-412-h',
    name: '12-412-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-411-h',
    name: '12-411-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img3', x: 0, y: 0.49285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img4', x: 0.12857143, y: 0.49285714, width: 0.25714286, height: 0.50714286 },
      { id: 'img5', x: 0.38571429, y: 0.49285714, width: 0.11428571, height: 0.50714286 },
      { id: 'img6', x: 0, y: 0.75, width: 0.12857143, height: 0.25 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-410-h',
    name: '12-410-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22131147, height: 0.40909091 },
      { id: 'img2', x: 0.22131147, y: 0, width: 0.09836066, height: 0.40909091 },
      { id: 'img3', x: 0.31967213, y: 0, width: 0.18032787, height: 0.33333333 },
      { id: 'img4', x: 0.31967213, y: 0.33333333, width: 0.18032787, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.40909091, width: 0.31967213, height: 0.59090909 },
      { id: 'img6', x: 0.31967213, y: 0.66666667, width: 0.18032787, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.31967214, height: 0.59090909 },
      { id: 'img8', x: 0.81967214, y: 0, width: 0.18032786, height: 0.33333333 },
      { id: 'img9', x: 0.81967214, y: 0.33333333, width: 0.18032786, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.59090909, width: 0.22131147, height: 0.40909091 },
      { id: 'img11', x: 0.72131147, y: 0.59090909, width: 0.09836067, height: 0.40909091 },
      { id: 'img12', x: 0.81967214, y: 0.66666667, width: 0.18032786, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-409-h',
    name: '12-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.22222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.22222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-408-h',
    name: '12-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.13793103, height: 0.69230769 },
      { id: 'img2', x: 0.13793103, y: 0, width: 0.22413794, height: 0.5 },
      { id: 'img3', x: 0.36206897, y: 0, width: 0.13793103, height: 0.69230769 },
      { id: 'img4', x: 0.13793103, y: 0.5, width: 0.22413794, height: 0.5 },
      { id: 'img5', x: 0, y: 0.69230769, width: 0.13793103, height: 0.30769231 },
      { id: 'img6', x: 0.36206897, y: 0.69230769, width: 0.13793103, height: 0.30769231 },
      { id: 'img7', x: 0.5, y: 0, width: 0.13793103, height: 0.69230769 },
      { id: 'img8', x: 0.63793103, y: 0, width: 0.22413794, height: 0.5 },
      { id: 'img9', x: 0.86206897, y: 0, width: 0.13793103, height: 0.69230769 },
      { id: 'img10', x: 0.63793103, y: 0.5, width: 0.22413794, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.69230769, width: 0.13793103, height: 0.30769231 },
      { id: 'img12', x: 0.86206897, y: 0.69230769, width: 0.13793103, height: 0.30769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-407-h',
    name: '12-407-h',
    images: [
      { id: 'img1', x: 0.05630952, y: 0.075, width: 0.18815647, height: 0.85 },
      { id: 'img2', x: 0.24446599, y: 0.075, width: 0.09961224, height: 0.2 },
      { id: 'img3', x: 0.34407823, y: 0.075, width: 0.09961225, height: 0.2 },
      { id: 'img4', x: 0.24446599, y: 0.275, width: 0.09961224, height: 0.2 },
      { id: 'img5', x: 0.34407823, y: 0.275, width: 0.09961225, height: 0.2 },
      { id: 'img6', x: 0.24446599, y: 0.475, width: 0.09961224, height: 0.45 },
      { id: 'img7', x: 0.34407823, y: 0.475, width: 0.09961225, height: 0.45 },
      { id: 'img8', x: 0.55630952, y: 0.075, width: 0.26818682, height: 0.53428572 },
      { id: 'img9', x: 0.82449634, y: 0.075, width: 0.11919414, height: 0.53428572 },
      { id: 'img10', x: 0.55630952, y: 0.60928572, width: 0.07043291, height: 0.31571428 },
      { id: 'img11', x: 0.62674243, y: 0.60928572, width: 0.15847402, height: 0.31571428 },
      { id: 'img12', x: 0.78521645, y: 0.60928572, width: 0.15847403, height: 0.31571428 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-406-h',
    name: '12-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img2', x: 0.11111111, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.27777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0.11111111, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.11111111, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.22222222, height: 1 },
      { id: 'img9', x: 0.88888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.88888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img12', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-405-h',
    name: '12-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14636752, height: 0.30769231 },
      { id: 'img2', x: 0.14636752, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.25747863, y: 0, width: 0.24252137, height: 0.5 },
      { id: 'img4', x: 0, y: 0.30769231, width: 0.14636752, height: 0.69230769 },
      { id: 'img5', x: 0.14636752, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.25747863, y: 0.5, width: 0.24252137, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img8', x: 0.61764706, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img9', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img11', x: 0.61764706, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img12', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-404-h',
    name: '12-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img5', x: 0.11764706, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img6', x: 0.38235294, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img8', x: 0.76470588, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img9', x: 0.88235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img11', x: 0.76470588, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img12', x: 0.88235294, y: 0.5, width: 0.11764706, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-403-h',
    name: '12-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22340426, height: 1 },
      { id: 'img2', x: 0.22340426, y: 0, width: 0.08510638, height: 0.38031915 },
      { id: 'img3', x: 0.30851064, y: 0, width: 0.19148936, height: 0.38031915 },
      { id: 'img4', x: 0.22340426, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img5', x: 0.36170213, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22282609, height: 1 },
      { id: 'img7', x: 0.72282609, y: 0, width: 0.0923913, height: 0.41440217 },
      { id: 'img8', x: 0.81521739, y: 0, width: 0.09239131, height: 0.41440217 },
      { id: 'img9', x: 0.9076087, y: 0, width: 0.0923913, height: 0.41440217 },
      { id: 'img10', x: 0.72282609, y: 0.41440217, width: 0.13043478, height: 0.58559783 },
      { id: 'img11', x: 0.85326087, y: 0.41440217, width: 0.14673913, height: 0.29347826 },
      { id: 'img12', x: 0.85326087, y: 0.70788043, width: 0.14673913, height: 0.29211957 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-402-h',
    name: '12-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1, height: 0.5 },
      { id: 'img2', x: 0.1, y: 0, width: 0.2, height: 1 },
      { id: 'img3', x: 0.3, y: 0, width: 0.2, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.1, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.14516129, height: 0.30769231 },
      { id: 'img6', x: 0.64516129, y: 0, width: 0.14516129, height: 0.30769231 },
      { id: 'img7', x: 0.79032258, y: 0, width: 0.10483871, height: 0.5 },
      { id: 'img8', x: 0.89516129, y: 0, width: 0.10483871, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.30769231, width: 0.14516129, height: 0.69230769 },
      { id: 'img10', x: 0.64516129, y: 0.30769231, width: 0.14516129, height: 0.69230769 },
      { id: 'img11', x: 0.79032258, y: 0.5, width: 0.10483871, height: 0.5 },
      { id: 'img12', x: 0.89516129, y: 0.5, width: 0.10483871, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-401-h',
    name: '12-401-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1, height: 0.5 },
      { id: 'img2', x: 0.1, y: 0, width: 0.2, height: 1 },
      { id: 'img3', x: 0.3, y: 0, width: 0.2, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.1, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.09099617, height: 0.4137931 },
      { id: 'img6', x: 0.59099617, y: 0, width: 0.20689655, height: 0.4137931 },
      { id: 'img7', x: 0.79789272, y: 0, width: 0.09195402, height: 0.4137931 },
      { id: 'img8', x: 0.88984674, y: 0, width: 0.11015326, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.4137931, width: 0.12931034, height: 0.5862069 },
      { id: 'img10', x: 0.62931034, y: 0.4137931, width: 0.1302682, height: 0.5862069 },
      { id: 'img11', x: 0.75957854, y: 0.4137931, width: 0.1302682, height: 0.5862069 },
      { id: 'img12', x: 0.88984674, y: 0.5, width: 0.11015326, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-400-h',
    name: '12-400-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22727273, height: 1 },
      { id: 'img2', x: 0.22727273, y: 0, width: 0.13636363, height: 0.60227273 },
      { id: 'img3', x: 0.36363636, y: 0, width: 0.13636364, height: 0.60227273 },
      { id: 'img4', x: 0.22727273, y: 0.60227273, width: 0.09090909, height: 0.39772727 },
      { id: 'img5', x: 0.31818182, y: 0.60227273, width: 0.09090909, height: 0.39772727 },
      { id: 'img6', x: 0.40909091, y: 0.60227273, width: 0.09090909, height: 0.39772727 },
      { id: 'img7', x: 0.5, y: 0, width: 0.13636364, height: 0.60227273 },
      { id: 'img8', x: 0.63636364, y: 0, width: 0.13636363, height: 0.60227273 },
      { id: 'img9', x: 0.77272727, y: 0, width: 0.22727273, height: 1 },
      { id: 'img10', x: 0.5, y: 0.60227273, width: 0.09090909, height: 0.39772727 },
      { id: 'img11', x: 0.59090909, y: 0.60227273, width: 0.09090909, height: 0.39772727 },
      { id: 'img12', x: 0.68181818, y: 0.60227273, width: 0.09090909, height: 0.39772727 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '12-412-s',
    name: '12-412-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img10', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img12', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-411-s',
    name: '12-411-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24545455, height: 0.33333333 },
      { id: 'img2', x: 0.24545455, y: 0, width: 0.25454545, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.24545455, height: 0.33333334 },
      { id: 'img4', x: 0.24545455, y: 0.33333333, width: 0.25454545, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.24545455, height: 0.33333333 },
      { id: 'img6', x: 0.24545455, y: 0.66666667, width: 0.25454545, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.14035088, height: 0.19047619 },
      { id: 'img8', x: 0.64035088, y: 0, width: 0.35964912, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.19047619, width: 0.14035088, height: 0.19047619 },
      { id: 'img10', x: 0.5, y: 0.38095238, width: 0.14035088, height: 0.42857143 },
      { id: 'img11', x: 0.64035088, y: 0.5, width: 0.35964912, height: 0.5 },
      { id: 'img12', x: 0.5, y: 0.80952381, width: 0.14035088, height: 0.19047619 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-410-s',
    name: '12-410-s',
    images: [
      { id: 'img1', x: 0.05681818, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img2', x: 0.27840909, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img3', x: 0.05681818, y: 0.29545455, width: 0.13636364, height: 0.4090909 },
      { id: 'img4', x: 0.19318182, y: 0.29545455, width: 0.30681818, height: 0.4090909 },
      { id: 'img5', x: 0.05681818, y: 0.70454545, width: 0.22159091, height: 0.29545455 },
      { id: 'img6', x: 0.27840909, y: 0.70454545, width: 0.22159091, height: 0.29545455 },
      { id: 'img7', x: 0.5, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img8', x: 0.72159091, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img9', x: 0.5, y: 0.29545455, width: 0.30681818, height: 0.4090909 },
      { id: 'img10', x: 0.80681818, y: 0.29545455, width: 0.13636364, height: 0.4090909 },
      { id: 'img11', x: 0.5, y: 0.70454545, width: 0.22159091, height: 0.29545455 },
      { id: 'img12', x: 0.72159091, y: 0.70454545, width: 0.22159091, height: 0.29545455 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-409-s',
    name: '12-409-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.32857143 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.11764706, height: 0.32857143 },
      { id: 'img3', x: 0.23529412, y: 0, width: 0.26470588, height: 0.32857143 },
      { id: 'img4', x: 0, y: 0.32857143, width: 0.26470588, height: 0.34285714 },
      { id: 'img5', x: 0.26470588, y: 0.32857143, width: 0.23529412, height: 0.67142857 },
      { id: 'img6', x: 0, y: 0.67142857, width: 0.26470588, height: 0.32857143 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.32857143 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.32857143 },
      { id: 'img9', x: 0.5, y: 0.32857143, width: 0.25, height: 0.34285714 },
      { id: 'img10', x: 0.75, y: 0.32857143, width: 0.25, height: 0.34285714 },
      { id: 'img11', x: 0.5, y: 0.67142857, width: 0.25, height: 0.32857143 },
      { id: 'img12', x: 0.75, y: 0.67142857, width: 0.25, height: 0.32857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-408-s',
    name: '12-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1377551, height: 0.17857143 },
      { id: 'img2', x: 0.1377551, y: 0, width: 0.1377551, height: 0.17857143 },
      { id: 'img3', x: 0.2755102, y: 0, width: 0.2244898, height: 0.66836735 },
      { id: 'img4', x: 0, y: 0.17857143, width: 0.2755102, height: 0.82142857 },
      { id: 'img5', x: 0.2755102, y: 0.66836735, width: 0.1122449, height: 0.33163265 },
      { id: 'img6', x: 0.3877551, y: 0.66836735, width: 0.1122449, height: 0.33163265 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img10', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img12', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-407-s',
    name: '12-407-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1711039, height: 0.51428571 },
      { id: 'img2', x: 0.1711039, y: 0, width: 0.19285714, height: 0.25714286 },
      { id: 'img3', x: 0.36396104, y: 0, width: 0.13603896, height: 0.40909091 },
      { id: 'img4', x: 0.1711039, y: 0.25714286, width: 0.19285714, height: 0.25714285 },
      { id: 'img5', x: 0.36396104, y: 0.40909091, width: 0.13603896, height: 0.40909091 },
      { id: 'img6', x: 0, y: 0.51428571, width: 0.36396104, height: 0.48571429 },
      { id: 'img7', x: 0.36396104, y: 0.81818182, width: 0.13603896, height: 0.18181818 },
      { id: 'img8', x: 0.5, y: 0, width: 0.22902098, height: 0.69230769 },
      { id: 'img9', x: 0.72902098, y: 0, width: 0.27097902, height: 0.81818182 },
      { id: 'img10', x: 0.5, y: 0.69230769, width: 0.22902098, height: 0.30769231 },
      { id: 'img11', x: 0.72902098, y: 0.81818182, width: 0.13636364, height: 0.18181818 },
      { id: 'img12', x: 0.86538462, y: 0.81818182, width: 0.13461538, height: 0.18181818 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-406-s',
    name: '12-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16, height: 0.5 },
      { id: 'img2', x: 0.16, y: 0, width: 0.16, height: 0.5 },
      { id: 'img3', x: 0.32, y: 0, width: 0.18, height: 0.25000001 },
      { id: 'img4', x: 0.32, y: 0.25000001, width: 0.18, height: 0.24999999 },
      { id: 'img5', x: 0, y: 0.5, width: 0.16, height: 0.5 },
      { id: 'img6', x: 0.16, y: 0.5, width: 0.16, height: 0.5 },
      { id: 'img7', x: 0.32, y: 0.5, width: 0.18, height: 0.24999999 },
      { id: 'img8', x: 0.32, y: 0.74999999, width: 0.18, height: 0.25000001 },
      { id: 'img9', x: 0.5, y: 0, width: 0.34615384, height: 0.5 },
      { id: 'img10', x: 0.84615384, y: 0, width: 0.15384616, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.34615384, height: 0.5 },
      { id: 'img12', x: 0.84615384, y: 0.5, width: 0.15384616, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-405-s',
    name: '12-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24285714, height: 0.72792208 },
      { id: 'img2', x: 0.24285714, y: 0, width: 0.12857143, height: 0.38506494 },
      { id: 'img3', x: 0.37142857, y: 0, width: 0.12857143, height: 0.38506494 },
      { id: 'img4', x: 0.24285714, y: 0.38506494, width: 0.25714286, height: 0.34285714 },
      { id: 'img5', x: 0, y: 0.72792208, width: 0.09090909, height: 0.27207792 },
      { id: 'img6', x: 0.09090909, y: 0.72792208, width: 0.20454546, height: 0.27207792 },
      { id: 'img7', x: 0.29545455, y: 0.72792208, width: 0.20454545, height: 0.27207792 },
      { id: 'img8', x: 0.5, y: 0, width: 0.40909091, height: 0.54195804 },
      { id: 'img9', x: 0.90909091, y: 0, width: 0.09090909, height: 0.26923077 },
      { id: 'img10', x: 0.90909091, y: 0.26923077, width: 0.09090909, height: 0.27272727 },
      { id: 'img11', x: 0.5, y: 0.54195804, width: 0.34615385, height: 0.45804196 },
      { id: 'img12', x: 0.84615385, y: 0.54195804, width: 0.15384615, height: 0.45804196 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-404-s',
    name: '12-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.49509804 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.49509804 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.49509804 },
      { id: 'img4', x: 0, y: 0.49509804, width: 0.11764706, height: 0.15686274 },
      { id: 'img5', x: 0.11764706, y: 0.49509804, width: 0.38235294, height: 0.50490196 },
      { id: 'img6', x: 0, y: 0.65196078, width: 0.11764706, height: 0.34803922 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.49509804 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.16666666, height: 0.49509804 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.49509804 },
      { id: 'img10', x: 0.5, y: 0.49509804, width: 0.38235294, height: 0.50490196 },
      { id: 'img11', x: 0.88235294, y: 0.49509804, width: 0.11764706, height: 0.15686274 },
      { id: 'img12', x: 0.88235294, y: 0.65196078, width: 0.11764706, height: 0.34803922 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-403-s',
    name: '12-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.20454545, height: 0.3076923 },
      { id: 'img2', x: 0.20454545, y: 0, width: 0.14772728, height: 0.5 },
      { id: 'img3', x: 0.35227273, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img4', x: 0, y: 0.3076923, width: 0.20454545, height: 0.6923077 },
      { id: 'img5', x: 0.20454545, y: 0.5, width: 0.14772728, height: 0.5 },
      { id: 'img6', x: 0.35227273, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.10204082, width: 0.13265306, height: 0.39795918 },
      { id: 'img8', x: 0.63265306, y: 0.10204082, width: 0.18367347, height: 0.5510204 },
      { id: 'img9', x: 0.81632653, y: 0.10204082, width: 0.18367347, height: 0.5510204 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.13265306, height: 0.39795918 },
      { id: 'img11', x: 0.63265306, y: 0.65306122, width: 0.18367347, height: 0.24489796 },
      { id: 'img12', x: 0.81632653, y: 0.65306122, width: 0.18367347, height: 0.24489796 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-402-s',
    name: '12-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img2', x: 0.14772727, y: 0, width: 0.20454546, height: 0.6923077 },
      { id: 'img3', x: 0.35227273, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img5', x: 0.35227273, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img6', x: 0.14772727, y: 0.6923077, width: 0.20454546, height: 0.3076923 },
      { id: 'img7', x: 0.5, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img8', x: 0.64772727, y: 0, width: 0.20454546, height: 0.6923077 },
      { id: 'img9', x: 0.85227273, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img11', x: 0.85227273, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img12', x: 0.64772727, y: 0.6923077, width: 0.20454546, height: 0.3076923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-401-s',
    name: '12-401-s',
    images: [
      { id: 'img1', x: 0.0375, y: 0.1375, width: 0.14166667, height: 0.425 },
      { id: 'img2', x: 0.17916667, y: 0.1375, width: 0.14166666, height: 0.425 },
      { id: 'img3', x: 0.32083333, y: 0.1375, width: 0.14166667, height: 0.425 },
      { id: 'img4', x: 0.0375, y: 0.5625, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.2625, y: 0.5625, width: 0.1, height: 0.3 },
      { id: 'img6', x: 0.3625, y: 0.5625, width: 0.1, height: 0.3 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img11', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img12', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-400-s',
    name: '12-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img11', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img12', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '12-412-v',
    name: '12-412-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.45454545 },
      { id: 'img2', x: 0, y: 0.45454545, width: 0.30113636, height: 0.27272728 },
      { id: 'img3', x: 0.30113636, y: 0.45454545, width: 0.19886364, height: 0.18181819 },
      { id: 'img4', x: 0.30113636, y: 0.63636364, width: 0.19886364, height: 0.18181818 },
      { id: 'img5', x: 0, y: 0.72727273, width: 0.30113636, height: 0.27272727 },
      { id: 'img6', x: 0.30113636, y: 0.81818182, width: 0.19886364, height: 0.18181818 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.45454545 },
      { id: 'img8', x: 0.5, y: 0.45454545, width: 0.19886364, height: 0.18181819 },
      { id: 'img9', x: 0.69886364, y: 0.45454545, width: 0.30113636, height: 0.27272728 },
      { id: 'img10', x: 0.5, y: 0.63636364, width: 0.19886364, height: 0.18181818 },
      { id: 'img11', x: 0.69886364, y: 0.72727273, width: 0.30113636, height: 0.27272727 },
      { id: 'img12', x: 0.5, y: 0.81818182, width: 0.19886364, height: 0.18181818 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-411-v',
    name: '12-411-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.27027027, height: 0.23529412 },
      { id: 'img2', x: 0.27027027, y: 0, width: 0.22972973, height: 0.2 },
      { id: 'img3', x: 0.27027027, y: 0.2, width: 0.22972973, height: 0.2 },
      { id: 'img4', x: 0, y: 0.23529412, width: 0.27027027, height: 0.52941176 },
      { id: 'img5', x: 0.27027027, y: 0.4, width: 0.22972973, height: 0.2 },
      { id: 'img6', x: 0.27027027, y: 0.6, width: 0.22972973, height: 0.2 },
      { id: 'img7', x: 0, y: 0.76470588, width: 0.27027027, height: 0.23529412 },
      { id: 'img8', x: 0.27027027, y: 0.8, width: 0.22972973, height: 0.2 },
      { id: 'img9', x: 0.5, y: 0, width: 0.25, height: 0.2 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 0.2 },
      { id: 'img11', x: 0.5, y: 0.2, width: 0.5, height: 0.4 },
      { id: 'img12', x: 0.5, y: 0.6, width: 0.5, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-410-v',
    name: '12-410-v',
    images: [
      { id: 'img1', x: 0, y: 0.10153257, width: 0.27586207, height: 0.55172413 },
      { id: 'img2', x: 0.27586207, y: 0.10153257, width: 0.22413793, height: 0.19923371 },
      { id: 'img3', x: 0.27586207, y: 0.30076628, width: 0.22413793, height: 0.19923372 },
      { id: 'img4', x: 0.27586207, y: 0.5, width: 0.22413793, height: 0.19923372 },
      { id: 'img5', x: 0, y: 0.6532567, width: 0.27586207, height: 0.24521073 },
      { id: 'img6', x: 0.27586207, y: 0.69923372, width: 0.22413793, height: 0.19923371 },
      { id: 'img7', x: 0.5, y: 0.10153257, width: 0.27586207, height: 0.55172413 },
      { id: 'img8', x: 0.77586207, y: 0.10153257, width: 0.22413793, height: 0.19923371 },
      { id: 'img9', x: 0.77586207, y: 0.30076628, width: 0.22413793, height: 0.19923372 },
      { id: 'img10', x: 0.77586207, y: 0.5, width: 0.22413793, height: 0.19923372 },
      { id: 'img11', x: 0.5, y: 0.6532567, width: 0.27586207, height: 0.24521073 },
      { id: 'img12', x: 0.77586207, y: 0.69923372, width: 0.22413793, height: 0.19923371 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-409-v',
    name: '12-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.19015957, height: 0.38297872 },
      { id: 'img2', x: 0.19015957, y: 0, width: 0.30984043, height: 0.27659574 },
      { id: 'img3', x: 0.19015957, y: 0.27659574, width: 0.30984043, height: 0.27659575 },
      { id: 'img4', x: 0, y: 0.38297872, width: 0.19015957, height: 0.17021277 },
      { id: 'img5', x: 0, y: 0.55319149, width: 0.5, height: 0.44680851 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.44565217 },
      { id: 'img7', x: 0.5, y: 0.44565217, width: 0.29279891, height: 0.26086957 },
      { id: 'img8', x: 0.79279891, y: 0.44565217, width: 0.20720109, height: 0.18478261 },
      { id: 'img9', x: 0.79279891, y: 0.63043478, width: 0.20720109, height: 0.18478261 },
      { id: 'img10', x: 0.5, y: 0.70652174, width: 0.14605978, height: 0.29347826 },
      { id: 'img11', x: 0.64605978, y: 0.70652174, width: 0.14673913, height: 0.29347826 },
      { id: 'img12', x: 0.79279891, y: 0.81521739, width: 0.20720109, height: 0.18478261 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-408-v',
    name: '12-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img3', x: 0, y: 0.23529412, width: 0.25, height: 0.52941176 },
      { id: 'img4', x: 0.25, y: 0.23529412, width: 0.25, height: 0.23529412 },
      { id: 'img5', x: 0.25, y: 0.47058824, width: 0.25, height: 0.52941176 },
      { id: 'img6', x: 0, y: 0.76470588, width: 0.25, height: 0.23529412 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img9', x: 0.5, y: 0.23529412, width: 0.25, height: 0.23529412 },
      { id: 'img10', x: 0.75, y: 0.23529412, width: 0.25, height: 0.23529412 },
      { id: 'img11', x: 0.5, y: 0.47058824, width: 0.25, height: 0.52941176 },
      { id: 'img12', x: 0.75, y: 0.47058824, width: 0.25, height: 0.52941176 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-407-v',
    name: '12-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25714286, height: 0.23361522 },
      { id: 'img2', x: 0.25714286, y: 0, width: 0.24285714, height: 0.5 },
      { id: 'img3', x: 0, y: 0.23361522, width: 0.25714286, height: 0.53276956 },
      { id: 'img4', x: 0.25714286, y: 0.5, width: 0.24285714, height: 0.5 },
      { id: 'img5', x: 0, y: 0.76638478, width: 0.25714286, height: 0.23361522 },
      { id: 'img6', x: 0.5, y: 0, width: 0.27631579, height: 0.23361522 },
      { id: 'img7', x: 0.77631579, y: 0, width: 0.22368421, height: 0.42811839 },
      { id: 'img8', x: 0.5, y: 0.23361522, width: 0.27631579, height: 0.53276956 },
      { id: 'img9', x: 0.77631579, y: 0.42811839, width: 0.22368421, height: 0.19168429 },
      { id: 'img10', x: 0.77631579, y: 0.61980268, width: 0.22368421, height: 0.19168428 },
      { id: 'img11', x: 0.5, y: 0.76638478, width: 0.27631579, height: 0.23361522 },
      { id: 'img12', x: 0.77631579, y: 0.81148696, width: 0.22368421, height: 0.18851304 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-406-v',
    name: '12-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.33333334 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.33333334, width: 0.15384615, height: 0.33333332 },
      { id: 'img4', x: 0.15384615, y: 0.33333334, width: 0.34615385, height: 0.33333332 },
      { id: 'img5', x: 0, y: 0.66666666, width: 0.15384615, height: 0.33333334 },
      { id: 'img6', x: 0.15384615, y: 0.66666666, width: 0.34615385, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0, width: 0.34615385, height: 0.33333334 },
      { id: 'img8', x: 0.84615385, y: 0, width: 0.15384615, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.33333334, width: 0.34615385, height: 0.33333332 },
      { id: 'img10', x: 0.84615385, y: 0.33333334, width: 0.15384615, height: 0.33333332 },
      { id: 'img11', x: 0.5, y: 0.66666666, width: 0.34615385, height: 0.33333334 },
      { id: 'img12', x: 0.84615385, y: 0.66666666, width: 0.15384615, height: 0.33333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-405-v',
    name: '12-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.45581395 },
      { id: 'img2', x: 0, y: 0.45581395, width: 0.18197674, height: 0.37674419 },
      { id: 'img3', x: 0.18197674, y: 0.45581395, width: 0.13604652, height: 0.27209303 },
      { id: 'img4', x: 0.31802326, y: 0.45581395, width: 0.18197674, height: 0.37674419 },
      { id: 'img5', x: 0.18197674, y: 0.72790698, width: 0.13604652, height: 0.27209302 },
      { id: 'img6', x: 0, y: 0.83255814, width: 0.18197674, height: 0.16744186 },
      { id: 'img7', x: 0.31802326, y: 0.83255814, width: 0.18197674, height: 0.16744186 },
      { id: 'img8', x: 0.5, y: 0, width: 0.24264706, height: 0.5 },
      { id: 'img9', x: 0.74264706, y: 0, width: 0.25735294, height: 0.23529412 },
      { id: 'img10', x: 0.74264706, y: 0.23529412, width: 0.25735294, height: 0.52941176 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.24264706, height: 0.5 },
      { id: 'img12', x: 0.74264706, y: 0.76470588, width: 0.25735294, height: 0.23529412 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-404-v',
    name: '12-404-v',
    images: [
      { id: 'img1', x: 0.04827586, y: 0.05, width: 0.27931035, height: 0.24827586 },
      { id: 'img2', x: 0.32758621, y: 0.05, width: 0.12413793, height: 0.24827586 },
      { id: 'img3', x: 0.04827586, y: 0.29827586, width: 0.20172414, height: 0.40344828 },
      { id: 'img4', x: 0.25, y: 0.29827586, width: 0.20172414, height: 0.40344828 },
      { id: 'img5', x: 0.04827586, y: 0.70172414, width: 0.27931035, height: 0.24827586 },
      { id: 'img6', x: 0.32758621, y: 0.70172414, width: 0.12413793, height: 0.24827586 },
      { id: 'img7', x: 0.54827586, y: 0.05, width: 0.12413793, height: 0.24827586 },
      { id: 'img8', x: 0.67241379, y: 0.05, width: 0.27931035, height: 0.24827586 },
      { id: 'img9', x: 0.54827586, y: 0.29827586, width: 0.20172414, height: 0.40344828 },
      { id: 'img10', x: 0.75, y: 0.29827586, width: 0.20172414, height: 0.40344828 },
      { id: 'img11', x: 0.54827586, y: 0.70172414, width: 0.27931035, height: 0.24827586 },
      { id: 'img12', x: 0.82758621, y: 0.70172414, width: 0.12413793, height: 0.24827586 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-403-v',
    name: '12-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img8', x: 0.5, y: 0.44444444, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.66666667, y: 0.44444444, width: 0.16666666, height: 0.33333334 },
      { id: 'img10', x: 0.83333333, y: 0.44444444, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.77777778, width: 0.25, height: 0.22222222 },
      { id: 'img12', x: 0.75, y: 0.77777778, width: 0.25, height: 0.22222222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-402-v',
    name: '12-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24642857, height: 0.5 },
      { id: 'img2', x: 0.24642857, y: 0, width: 0.25357143, height: 0.22857143 },
      { id: 'img3', x: 0.24642857, y: 0.22857143, width: 0.25357143, height: 0.51428571 },
      { id: 'img4', x: 0, y: 0.5, width: 0.24642857, height: 0.5 },
      { id: 'img5', x: 0.24642857, y: 0.74285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img6', x: 0.375, y: 0.74285714, width: 0.125, height: 0.25714286 },
      { id: 'img7', x: 0.5, y: 0, width: 0.24642857, height: 0.5 },
      { id: 'img8', x: 0.74642857, y: 0, width: 0.25357143, height: 0.22857143 },
      { id: 'img9', x: 0.74642857, y: 0.22857143, width: 0.25357143, height: 0.51428571 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.24642857, height: 0.5 },
      { id: 'img11', x: 0.74642857, y: 0.74285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img12', x: 0.875, y: 0.74285714, width: 0.125, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-401-v',
    name: '12-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.24642857, height: 0.5 },
      { id: 'img8', x: 0.74642857, y: 0, width: 0.25357143, height: 0.22857143 },
      { id: 'img9', x: 0.74642857, y: 0.22857143, width: 0.25357143, height: 0.51428571 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.24642857, height: 0.5 },
      { id: 'img11', x: 0.74642857, y: 0.74285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img12', x: 0.875, y: 0.74285714, width: 0.125, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '12-400-v',
    name: '12-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img12', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  }
];
