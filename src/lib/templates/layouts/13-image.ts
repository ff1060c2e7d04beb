/*
 * Supplies a fixed table of spread layouts, each placing exactly thirteen image slots. It holds
 * plain data with no functions, so a consumer imports the array and reads the entries. Each slot
 * is a rectangle given by its top-left corner and its size, as fractions from 0 to 1 of the spread
 * rather than pixels, so one entry scales to different output sizes. The spread divides at x =
 * 0.5, and slots stay on one side of that line except img7 of 13-13, which runs from 0.275 to
 * 0.725. The classification list tags the formats an entry is meant for, and 13-7 carries two.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Slot ids img1 to img13 repeat in every entry, so a slot is identified only together with its
 * template id; template ids are unique but neither sorted nor consecutive. Adjoining slots share
 * an edge, which is why some sizes differ in the last digit: in 13-1, img2 starts at 0.17760417
 * and its width 0.14479166 ends exactly at 0.32239583, where img3 starts. Rounding one value alone
 * opens a sliver or an overlap. Margins mirror too: 13-1 starts at 0.0328125 and ends at 0.75 +
 * 0.2171875 = 0.9671875. The readonly modifier blocks changes to the array at compile time, not at
 * run time.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '13-1',
    name: '13-1',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img2', x: 0.17760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img3', x: 0.32239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img6', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img8', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img9', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img12', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img13', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-2',
    name: '13-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img6', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.75 },
      { id: 'img7', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img12', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-3',
    name: '13-3',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img6', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.28958333 },
      { id: 'img7', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img8', x: 0.5328125, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img9', x: 0.67760417, y: 0.35520833, width: 0.14479166, height: 0.28958334 },
      { id: 'img10', x: 0.82239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img11', x: 0.5328125, y: 0.64479167, width: 0.14479167, height: 0.28958333 },
      { id: 'img12', x: 0.67760417, y: 0.64479167, width: 0.14479166, height: 0.28958333 },
      { id: 'img13', x: 0.82239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-4',
    name: '13-4',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.19305556, height: 0.86875 },
      { id: 'img2', x: 0.22586806, y: 0.065625, width: 0.09652777, height: 0.434375 },
      { id: 'img3', x: 0.32239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.22586806, y: 0.5, width: 0.09652777, height: 0.434375 },
      { id: 'img5', x: 0.32239583, y: 0.5, width: 0.07239584, height: 0.2171875 },
      { id: 'img6', x: 0.39479167, y: 0.5, width: 0.07239583, height: 0.2171875 },
      { id: 'img7', x: 0.32239583, y: 0.7171875, width: 0.07239584, height: 0.2171875 },
      { id: 'img8', x: 0.39479167, y: 0.7171875, width: 0.07239583, height: 0.2171875 },
      { id: 'img9', x: 0.5328125, y: 0.065625, width: 0.19305556, height: 0.86875 },
      { id: 'img10', x: 0.72586806, y: 0.065625, width: 0.09652777, height: 0.434375 },
      { id: 'img11', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img12', x: 0.72586806, y: 0.5, width: 0.09652777, height: 0.434375 },
      { id: 'img13', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-5',
    name: '13-5',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img6', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img8', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img9', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img12', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img13', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-6',
    name: '13-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.1875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.3125, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.375, height: 0.75 },
      { id: 'img5', x: 0.375, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img12', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img13', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-7',
    name: '13-7',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img7', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.535, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img9', x: 0.67833333, y: 0.35666667, width: 0.14333334, height: 0.28666666 },
      { id: 'img10', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img11', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img12', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img13', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '13-8',
    name: '13-8',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.17833333, y: 0.35666667, width: 0.14333334, height: 0.28666666 },
      { id: 'img5', x: 0.32166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img6', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.17833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.32166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img9', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img10', x: 0.67833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img11', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img12', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img13', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-9',
    name: '13-9',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img4', x: 0.25, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img5', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img8', x: 0.535, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img9', x: 0.67833333, y: 0.45222222, width: 0.14333334, height: 0.28666667 },
      { id: 'img10', x: 0.82166667, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img11', x: 0.535, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img12', x: 0.67833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img13', x: 0.82166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-10',
    name: '13-10',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img9', x: 0.5, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img10', x: 0.75, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.77777778, width: 0.16666667, height: 0.22222222 },
      { id: 'img12', x: 0.66666667, y: 0.77777778, width: 0.16666666, height: 0.22222222 },
      { id: 'img13', x: 0.83333333, y: 0.77777778, width: 0.16666667, height: 0.22222222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-12',
    name: '13-12',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img3', x: 0.25, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img4', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.25, y: 0.64333333, width: 0.1075, height: 0.14333334 },
      { id: 'img6', x: 0.3575, y: 0.64333333, width: 0.1075, height: 0.14333334 },
      { id: 'img7', x: 0.25, y: 0.78666667, width: 0.1075, height: 0.14333333 },
      { id: 'img8', x: 0.3575, y: 0.78666667, width: 0.1075, height: 0.14333333 },
      { id: 'img9', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img10', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img11', x: 0.535, y: 0.35666667, width: 0.28666667, height: 0.57333333 },
      { id: 'img12', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img13', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-13',
    name: '13-13',
    images: [
      { id: 'img1', x: 0.075, y: 0.05, width: 0.1, height: 0.3 },
      { id: 'img2', x: 0.175, y: 0.05, width: 0.1, height: 0.3 },
      { id: 'img3', x: 0.075, y: 0.35, width: 0.1, height: 0.3 },
      { id: 'img4', x: 0.175, y: 0.35, width: 0.1, height: 0.3 },
      { id: 'img5', x: 0.075, y: 0.65, width: 0.1, height: 0.3 },
      { id: 'img6', x: 0.175, y: 0.65, width: 0.1, height: 0.3 },
      { id: 'img7', x: 0.275, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img8', x: 0.725, y: 0.05, width: 0.1, height: 0.3 },
      { id: 'img9', x: 0.825, y: 0.05, width: 0.1, height: 0.3 },
      { id: 'img10', x: 0.725, y: 0.35, width: 0.1, height: 0.3 },
      { id: 'img11', x: 0.825, y: 0.35, width: 0.1, height: 0.3 },
      { id: 'img12', x: 0.725, y: 0.65, width: 0.1, height: 0.3 },
      { id: 'img13', x: 0.825, y: 0.65, width: 0.1, height: 0.3 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-75',
    name: '13-75',
    images: [
      { id: 'img1', x: 0.0475, y: 0.095, width: 0.405, height: 0.81 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.07, height: 0.21 },
      { id: 'img8', x: 0.61, y: 0.5, width: 0.07, height: 0.21 },
      { id: 'img9', x: 0.68, y: 0.5, width: 0.07, height: 0.21 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img11', x: 0.54, y: 0.71, width: 0.07, height: 0.21 },
      { id: 'img12', x: 0.61, y: 0.71, width: 0.07, height: 0.21 },
      { id: 'img13', x: 0.68, y: 0.71, width: 0.07, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-137',
    name: '13-137',
    images: [
      { id: 'img1', x: 0.02, y: 0.18153846, width: 0.31846154, height: 0.63692308 },
      { id: 'img2', x: 0.33846154, y: 0.18153846, width: 0.14153846, height: 0.63692308 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.68, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.29, width: 0.14, height: 0.42 },
      { id: 'img10', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img11', x: 0.645, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img12', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img13', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-140',
    name: '13-140',
    images: [
      { id: 'img1', x: 0.05875, y: 0.095, width: 0.2025, height: 0.405 },
      { id: 'img2', x: 0.26125, y: 0.095, width: 0.18, height: 0.81 },
      { id: 'img3', x: 0.05875, y: 0.5, width: 0.2025, height: 0.405 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.75, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.54, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.645, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img12', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img13', x: 0.645, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-413-h',
    name: '13-413-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img10', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img12', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-412-h',
    name: '13-412-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img10', x: 0.5, y: 0.49285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img11', x: 0.62857143, y: 0.49285714, width: 0.25714286, height: 0.50714286 },
      { id: 'img12', x: 0.88571429, y: 0.49285714, width: 0.11428571, height: 0.50714286 },
      { id: 'img13', x: 0.5, y: 0.75, width: 0.12857143, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-411-h',
    name: '13-411-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.21895425, height: 1 },
      { id: 'img2', x: 0.21895425, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.38562092, y: 0, width: 0.11437908, height: 0.52941176 },
      { id: 'img4', x: 0.21895425, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.38562092, y: 0.52941176, width: 0.11437908, height: 0.23529412 },
      { id: 'img6', x: 0.21895425, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.38562092, y: 0.76470588, width: 0.11437908, height: 0.23529412 },
      { id: 'img8', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img12', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-410-h',
    name: '13-410-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.75 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.75 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.75 },
      { id: 'img4', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img12', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-409-h',
    name: '13-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22790698, height: 1 },
      { id: 'img2', x: 0.22790698, y: 0, width: 0.13604651, height: 0.25930233 },
      { id: 'img3', x: 0.36395349, y: 0, width: 0.13604651, height: 0.25930233 },
      { id: 'img4', x: 0.22790698, y: 0.25930233, width: 0.08372093, height: 0.37674418 },
      { id: 'img5', x: 0.31162791, y: 0.25930233, width: 0.18837209, height: 0.37674418 },
      { id: 'img6', x: 0.22790698, y: 0.63604651, width: 0.08372093, height: 0.36395349 },
      { id: 'img7', x: 0.31162791, y: 0.63604651, width: 0.18837209, height: 0.36395349 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.49285714 },
      { id: 'img10', x: 0.5, y: 0.49285714, width: 0.11428571, height: 0.50714286 },
      { id: 'img11', x: 0.61428571, y: 0.49285714, width: 0.25714286, height: 0.50714286 },
      { id: 'img12', x: 0.87142857, y: 0.49285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img13', x: 0.87142857, y: 0.75, width: 0.12857143, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-408-h',
    name: '13-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22168803, height: 1 },
      { id: 'img2', x: 0.22168803, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.34668803, y: 0, width: 0.15331197, height: 0.69230769 },
      { id: 'img4', x: 0.22168803, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.22168803, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.34668803, y: 0.69230769, width: 0.15331197, height: 0.30769231 },
      { id: 'img7', x: 0.22168803, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.22222222, height: 1 },
      { id: 'img10', x: 0.88888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img12', x: 0.88888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img13', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-407-h',
    name: '13-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img3', x: 0.23529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img5', x: 0.11764706, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img6', x: 0.23529412, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.15331197, height: 0.30769231 },
      { id: 'img8', x: 0.65331197, y: 0, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.77831197, y: 0, width: 0.22168803, height: 1 },
      { id: 'img10', x: 0.65331197, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0.30769231, width: 0.15331197, height: 0.69230769 },
      { id: 'img12', x: 0.65331197, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img13', x: 0.65331197, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-406-h',
    name: '13-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.07506053, height: 0.3311138 },
      { id: 'img2', x: 0.07506053, y: 0, width: 0.29418886, height: 0.58171913 },
      { id: 'img3', x: 0.36924939, y: 0, width: 0.13075061, height: 0.58171913 },
      { id: 'img4', x: 0, y: 0.3311138, width: 0.07506053, height: 0.3377724 },
      { id: 'img5', x: 0.07506053, y: 0.58171913, width: 0.21246974, height: 0.41828087 },
      { id: 'img6', x: 0.28753027, y: 0.58171913, width: 0.21246973, height: 0.41828087 },
      { id: 'img7', x: 0, y: 0.6688862, width: 0.07506053, height: 0.3311138 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.22222222, height: 1 },
      { id: 'img10', x: 0.88888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img12', x: 0.88888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img13', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-405-h',
    name: '13-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.09701493, height: 0.5 },
      { id: 'img2', x: 0.09701493, y: 0, width: 0.13432835, height: 0.6923077 },
      { id: 'img3', x: 0.23134328, y: 0, width: 0.13432836, height: 0.6923077 },
      { id: 'img4', x: 0.36567164, y: 0, width: 0.13432836, height: 0.6923077 },
      { id: 'img5', x: 0, y: 0.5, width: 0.09701493, height: 0.5 },
      { id: 'img6', x: 0.09701493, y: 0.6923077, width: 0.13432835, height: 0.3076923 },
      { id: 'img7', x: 0.23134328, y: 0.6923077, width: 0.13432836, height: 0.3076923 },
      { id: 'img8', x: 0.36567164, y: 0.6923077, width: 0.13432836, height: 0.3076923 },
      { id: 'img9', x: 0.5, y: 0, width: 0.0952381, height: 0.5 },
      { id: 'img10', x: 0.5952381, y: 0, width: 0.21428571, height: 0.5 },
      { id: 'img11', x: 0.80952381, y: 0, width: 0.19047619, height: 1 },
      { id: 'img12', x: 0.5, y: 0.5, width: 0.0952381, height: 0.5 },
      { id: 'img13', x: 0.5952381, y: 0.5, width: 0.21428571, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-404-h',
    name: '13-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11170213, height: 0.5 },
      { id: 'img2', x: 0.11170213, y: 0, width: 0.11170213, height: 0.5 },
      { id: 'img3', x: 0.22340426, y: 0, width: 0.13829787, height: 0.61968085 },
      { id: 'img4', x: 0.36170213, y: 0, width: 0.13829787, height: 0.61968085 },
      { id: 'img5', x: 0, y: 0.5, width: 0.11170213, height: 0.5 },
      { id: 'img6', x: 0.11170213, y: 0.5, width: 0.11170213, height: 0.5 },
      { id: 'img7', x: 0.22340426, y: 0.61968085, width: 0.19148936, height: 0.38031915 },
      { id: 'img8', x: 0.41489362, y: 0.61968085, width: 0.08510638, height: 0.38031915 },
      { id: 'img9', x: 0.5, y: 0, width: 0.24242424, height: 0.46969697 },
      { id: 'img10', x: 0.74242424, y: 0, width: 0.25757576, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.46969697, width: 0.12121212, height: 0.53030303 },
      { id: 'img12', x: 0.62121212, y: 0.46969697, width: 0.12121212, height: 0.53030303 },
      { id: 'img13', x: 0.74242424, y: 0.5, width: 0.25757576, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-403-h',
    name: '13-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.125, height: 0.5 },
      { id: 'img4', x: 0.375, y: 0, width: 0.125, height: 0.5 },
      { id: 'img5', x: 0, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img6', x: 0.125, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img8', x: 0.375, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0, width: 0.0909091, height: 0.37142857 },
      { id: 'img10', x: 0.5909091, y: 0, width: 0.20454544, height: 0.37142857 },
      { id: 'img11', x: 0.79545454, y: 0, width: 0.20454546, height: 0.37142857 },
      { id: 'img12', x: 0.5, y: 0.37142857, width: 0.34615385, height: 0.62857143 },
      { id: 'img13', x: 0.84615385, y: 0.37142857, width: 0.15384615, height: 0.62857143 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-402-h',
    name: '13-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.19148936, height: 0.38031915 },
      { id: 'img2', x: 0.19148936, y: 0, width: 0.08510638, height: 0.38031915 },
      { id: 'img3', x: 0.27659574, y: 0, width: 0.22340426, height: 1 },
      { id: 'img4', x: 0, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img5', x: 0.13829787, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img6', x: 0.5, y: 0, width: 0.11170213, height: 0.5 },
      { id: 'img7', x: 0.61170213, y: 0, width: 0.11170213, height: 0.5 },
      { id: 'img8', x: 0.72340426, y: 0, width: 0.19148936, height: 0.38031915 },
      { id: 'img9', x: 0.91489362, y: 0, width: 0.08510638, height: 0.38031915 },
      { id: 'img10', x: 0.72340426, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img11', x: 0.86170213, y: 0.38031915, width: 0.13829787, height: 0.61968085 },
      { id: 'img12', x: 0.5, y: 0.5, width: 0.11170213, height: 0.5 },
      { id: 'img13', x: 0.61170213, y: 0.5, width: 0.11170213, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-401-h',
    name: '13-401-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.09770115, height: 0.5 },
      { id: 'img2', x: 0.09770115, y: 0, width: 0.09770115, height: 0.5 },
      { id: 'img3', x: 0.1954023, y: 0, width: 0.20689655, height: 0.47058824 },
      { id: 'img4', x: 0.40229885, y: 0, width: 0.09770115, height: 0.5 },
      { id: 'img5', x: 0.1954023, y: 0.47058824, width: 0.10344827, height: 0.52941176 },
      { id: 'img6', x: 0.29885057, y: 0.47058824, width: 0.10344828, height: 0.52941176 },
      { id: 'img7', x: 0, y: 0.5, width: 0.09770115, height: 0.5 },
      { id: 'img8', x: 0.09770115, y: 0.5, width: 0.09770115, height: 0.5 },
      { id: 'img9', x: 0.40229885, y: 0.5, width: 0.09770115, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0, width: 0.2, height: 1 },
      { id: 'img11', x: 0.7, y: 0, width: 0.2, height: 1 },
      { id: 'img12', x: 0.9, y: 0, width: 0.1, height: 0.5 },
      { id: 'img13', x: 0.9, y: 0.5, width: 0.1, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-400-h',
    name: '13-400-h',
    images: [
      { id: 'img1', x: 0.05555556, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.27777778, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.38888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.05555556, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.27777778, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.38888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img10', x: 0.61111111, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img11', x: 0.72222222, y: 0, width: 0.22222222, height: 1 },
      { id: 'img12', x: 0.5, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img13', x: 0.61111111, y: 0.5, width: 0.11111111, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '13-413-s',
    name: '13-413-s',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.3125, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img4', x: 0.3125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.5, width: 0.1875, height: 0.25 },
      { id: 'img6', x: 0.3125, y: 0.5, width: 0.1875, height: 0.25 },
      { id: 'img7', x: 0.125, y: 0.75, width: 0.1875, height: 0.25 },
      { id: 'img8', x: 0.3125, y: 0.75, width: 0.1875, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img10', x: 0.6875, y: 0, width: 0.1875, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img12', x: 0.6875, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-412-s',
    name: '13-412-s',
    images: [
      { id: 'img1', x: 0.05782086, y: 0, width: 0.22108957, height: 0.29545455 },
      { id: 'img2', x: 0.27891043, y: 0, width: 0.22108957, height: 0.29545455 },
      { id: 'img3', x: 0.05782086, y: 0.29545455, width: 0.22108957, height: 0.29545454 },
      { id: 'img4', x: 0.27891043, y: 0.29545455, width: 0.22108957, height: 0.29545454 },
      { id: 'img5', x: 0.05782086, y: 0.59090909, width: 0.30612402, height: 0.40909091 },
      { id: 'img6', x: 0.36394488, y: 0.59090909, width: 0.13605512, height: 0.40909091 },
      { id: 'img7', x: 0.5, y: 0, width: 0.26530749, height: 0.35294118 },
      { id: 'img8', x: 0.76530749, y: 0, width: 0.17687165, height: 0.23529412 },
      { id: 'img9', x: 0.76530749, y: 0.23529412, width: 0.17687165, height: 0.23529412 },
      { id: 'img10', x: 0.5, y: 0.35294118, width: 0.26530749, height: 0.35294117 },
      { id: 'img11', x: 0.76530749, y: 0.47058824, width: 0.17687165, height: 0.23529411 },
      { id: 'img12', x: 0.5, y: 0.70588235, width: 0.22108957, height: 0.29411765 },
      { id: 'img13', x: 0.72108957, y: 0.70588235, width: 0.22108957, height: 0.29411765 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-411-s',
    name: '13-411-s',
    images: [
      { id: 'img1', x: 0.05629808, y: 0.075, width: 0.19370192, height: 0.26153846 },
      { id: 'img2', x: 0.25, y: 0.075, width: 0.19370192, height: 0.26153846 },
      { id: 'img3', x: 0.05629808, y: 0.33653846, width: 0.19370192, height: 0.58846154 },
      { id: 'img4', x: 0.25, y: 0.33653846, width: 0.19370192, height: 0.58846154 },
      { id: 'img5', x: 0.55629808, y: 0.075, width: 0.12913462, height: 0.17 },
      { id: 'img6', x: 0.6854327, y: 0.075, width: 0.25826922, height: 0.34 },
      { id: 'img7', x: 0.55629808, y: 0.245, width: 0.12913462, height: 0.17 },
      { id: 'img8', x: 0.55629808, y: 0.415, width: 0.12913462, height: 0.17 },
      { id: 'img9', x: 0.6854327, y: 0.415, width: 0.25826922, height: 0.34 },
      { id: 'img10', x: 0.55629808, y: 0.585, width: 0.12913462, height: 0.17 },
      { id: 'img11', x: 0.55629808, y: 0.755, width: 0.12913462, height: 0.17 },
      { id: 'img12', x: 0.6854327, y: 0.755, width: 0.1291346, height: 0.17 },
      { id: 'img13', x: 0.8145673, y: 0.755, width: 0.12913462, height: 0.17 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-410-s',
    name: '13-410-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.13603896, height: 0.40909091 },
      { id: 'img2', x: 0.13603896, y: 0, width: 0.17142857, height: 0.51428571 },
      { id: 'img3', x: 0.30746753, y: 0, width: 0.19253247, height: 0.25714286 },
      { id: 'img4', x: 0.30746753, y: 0.25714286, width: 0.19253247, height: 0.25714285 },
      { id: 'img5', x: 0, y: 0.40909091, width: 0.13603896, height: 0.40909091 },
      { id: 'img6', x: 0.13603896, y: 0.51428571, width: 0.36396104, height: 0.48571429 },
      { id: 'img7', x: 0, y: 0.81818182, width: 0.13603896, height: 0.18181818 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img12', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img13', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-409-s',
    name: '13-409-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.2218254, height: 0.66666667 },
      { id: 'img8', x: 0.7218254, y: 0, width: 0.2781746, height: 0.37142857 },
      { id: 'img9', x: 0.7218254, y: 0.37142857, width: 0.08571428, height: 0.25714286 },
      { id: 'img10', x: 0.80753968, y: 0.37142857, width: 0.19246032, height: 0.25714286 },
      { id: 'img11', x: 0.7218254, y: 0.62857143, width: 0.2781746, height: 0.37142857 },
      { id: 'img12', x: 0.5, y: 0.66666667, width: 0.11071429, height: 0.33333333 },
      { id: 'img13', x: 0.61071429, y: 0.66666667, width: 0.11111111, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-408-s',
    name: '13-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.27097902, height: 0.81818182 },
      { id: 'img2', x: 0.27097902, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img3', x: 0.27097902, y: 0.30769231, width: 0.22902098, height: 0.69230769 },
      { id: 'img4', x: 0, y: 0.81818182, width: 0.13461538, height: 0.18181818 },
      { id: 'img5', x: 0.13461538, y: 0.81818182, width: 0.13636364, height: 0.18181818 },
      { id: 'img6', x: 0.5, y: 0, width: 0.15384615, height: 0.45804196 },
      { id: 'img7', x: 0.65384615, y: 0, width: 0.34615385, height: 0.45804196 },
      { id: 'img8', x: 0.5, y: 0.45804196, width: 0.09090909, height: 0.27272727 },
      { id: 'img9', x: 0.59090909, y: 0.45804196, width: 0.20454546, height: 0.27272727 },
      { id: 'img10', x: 0.79545455, y: 0.45804196, width: 0.20454545, height: 0.27272727 },
      { id: 'img11', x: 0.5, y: 0.73076923, width: 0.09090909, height: 0.26923077 },
      { id: 'img12', x: 0.59090909, y: 0.73076923, width: 0.20454546, height: 0.26923077 },
      { id: 'img13', x: 0.79545455, y: 0.73076923, width: 0.20454545, height: 0.26923077 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-407-s',
    name: '13-407-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.10683761, height: 0.33333333 },
      { id: 'img2', x: 0.10683761, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.27350427, y: 0, width: 0.22649573, height: 0.69230769 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.10683761, height: 0.33333334 },
      { id: 'img5', x: 0.10683761, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.10683761, height: 0.33333333 },
      { id: 'img7', x: 0.27350427, y: 0.69230769, width: 0.22649573, height: 0.30769231 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img11', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img12', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img13', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-406-s',
    name: '13-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22902098, height: 0.69230769 },
      { id: 'img2', x: 0.22902098, y: 0, width: 0.27097902, height: 0.81818182 },
      { id: 'img3', x: 0, y: 0.69230769, width: 0.22902098, height: 0.30769231 },
      { id: 'img4', x: 0.22902098, y: 0.81818182, width: 0.13636364, height: 0.18181818 },
      { id: 'img5', x: 0.36538462, y: 0.81818182, width: 0.13461538, height: 0.18181818 },
      { id: 'img6', x: 0.5, y: 0, width: 0.13461538, height: 0.18181818 },
      { id: 'img7', x: 0.63461538, y: 0, width: 0.13636364, height: 0.40909091 },
      { id: 'img8', x: 0.77097902, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img9', x: 0.5, y: 0.18181818, width: 0.13461538, height: 0.40909091 },
      { id: 'img10', x: 0.77097902, y: 0.30769231, width: 0.22902098, height: 0.69230769 },
      { id: 'img11', x: 0.63461538, y: 0.40909091, width: 0.13636364, height: 0.40909091 },
      { id: 'img12', x: 0.5, y: 0.59090909, width: 0.13461538, height: 0.40909091 },
      { id: 'img13', x: 0.63461538, y: 0.81818182, width: 0.13636364, height: 0.18181818 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-405-s',
    name: '13-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.45804196 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.45804196 },
      { id: 'img3', x: 0, y: 0.45804196, width: 0.09090909, height: 0.27272727 },
      { id: 'img4', x: 0.09090909, y: 0.45804196, width: 0.40909091, height: 0.54195804 },
      { id: 'img5', x: 0, y: 0.73076923, width: 0.09090909, height: 0.26923077 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img7', x: 0.72902098, y: 0, width: 0.13636364, height: 0.18181818 },
      { id: 'img8', x: 0.86538462, y: 0, width: 0.13461538, height: 0.18181818 },
      { id: 'img9', x: 0.72902098, y: 0.18181818, width: 0.13636364, height: 0.40909091 },
      { id: 'img10', x: 0.86538462, y: 0.18181818, width: 0.13461538, height: 0.40909091 },
      { id: 'img11', x: 0.5, y: 0.30769231, width: 0.22902098, height: 0.69230769 },
      { id: 'img12', x: 0.72902098, y: 0.59090909, width: 0.13636364, height: 0.40909091 },
      { id: 'img13', x: 0.86538462, y: 0.59090909, width: 0.13461538, height: 0.40909091 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-404-s',
    name: '13-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.32297064, height: 0.42904433 },
      { id: 'img8', x: 0.82297064, y: 0, width: 0.17702936, height: 0.23445596 },
      { id: 'img9', x: 0.82297064, y: 0.23445596, width: 0.17702936, height: 0.53108808 },
      { id: 'img10', x: 0.5, y: 0.42904433, width: 0.13212435, height: 0.39637306 },
      { id: 'img11', x: 0.63212435, y: 0.42904433, width: 0.19084629, height: 0.57095567 },
      { id: 'img12', x: 0.82297064, y: 0.76554404, width: 0.17702936, height: 0.23445596 },
      { id: 'img13', x: 0.5, y: 0.82541739, width: 0.13212435, height: 0.17458261 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-403-s',
    name: '13-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.24285714, height: 0.72792208 },
      { id: 'img8', x: 0.74285714, y: 0, width: 0.25714286, height: 0.34220779 },
      { id: 'img9', x: 0.74285714, y: 0.34220779, width: 0.12857143, height: 0.38571429 },
      { id: 'img10', x: 0.87142857, y: 0.34220779, width: 0.12857143, height: 0.38571429 },
      { id: 'img11', x: 0.5, y: 0.72792208, width: 0.20454545, height: 0.27207792 },
      { id: 'img12', x: 0.70454545, y: 0.72792208, width: 0.20454546, height: 0.27207792 },
      { id: 'img13', x: 0.90909091, y: 0.72792208, width: 0.09090909, height: 0.27207792 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-402-s',
    name: '13-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.17156863, height: 0.23529412 },
      { id: 'img8', x: 0.67156863, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83823529, y: 0, width: 0.16176471, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.23529412, width: 0.17156863, height: 0.52941176 },
      { id: 'img11', x: 0.67156863, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img12', x: 0.83823529, y: 0.5, width: 0.16176471, height: 0.5 },
      { id: 'img13', x: 0.5, y: 0.76470588, width: 0.17156863, height: 0.23529412 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-401-s',
    name: '13-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.22649573, height: 0.30769231 },
      { id: 'img8', x: 0.72649573, y: 0, width: 0.11111111, height: 0.33333333 },
      { id: 'img9', x: 0.83760684, y: 0, width: 0.16239316, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.30769231, width: 0.22649573, height: 0.69230769 },
      { id: 'img11', x: 0.72649573, y: 0.33333333, width: 0.11111111, height: 0.33333334 },
      { id: 'img12', x: 0.83760684, y: 0.5, width: 0.16239316, height: 0.5 },
      { id: 'img13', x: 0.72649573, y: 0.66666667, width: 0.11111111, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-400-s',
    name: '13-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.57142857 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.57142857 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.57142857 },
      { id: 'img4', x: 0, y: 0.57142857, width: 0.125, height: 0.42857143 },
      { id: 'img5', x: 0.125, y: 0.57142857, width: 0.125, height: 0.42857143 },
      { id: 'img6', x: 0.25, y: 0.57142857, width: 0.125, height: 0.42857143 },
      { id: 'img7', x: 0.375, y: 0.57142857, width: 0.125, height: 0.42857143 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img10', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img12', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img13', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '13-413-v',
    name: '13-413-v',
    images: [
      { id: 'img1', x: 0.05, y: 0.23333333, width: 0.2, height: 0.17777778 },
      { id: 'img2', x: 0.25, y: 0.23333333, width: 0.2, height: 0.17777778 },
      { id: 'img3', x: 0.05, y: 0.41111111, width: 0.2, height: 0.17777778 },
      { id: 'img4', x: 0.25, y: 0.41111111, width: 0.2, height: 0.17777778 },
      { id: 'img5', x: 0.05, y: 0.58888889, width: 0.2, height: 0.17777778 },
      { id: 'img6', x: 0.25, y: 0.58888889, width: 0.2, height: 0.17777778 },
      { id: 'img7', x: 0.55, y: 0.05555556, width: 0.4, height: 0.35555555 },
      { id: 'img8', x: 0.55, y: 0.41111111, width: 0.2, height: 0.17777778 },
      { id: 'img9', x: 0.75, y: 0.41111111, width: 0.2, height: 0.17777778 },
      { id: 'img10', x: 0.55, y: 0.58888889, width: 0.2, height: 0.17777778 },
      { id: 'img11', x: 0.75, y: 0.58888889, width: 0.2, height: 0.17777778 },
      { id: 'img12', x: 0.55, y: 0.76666667, width: 0.2, height: 0.17777777 },
      { id: 'img13', x: 0.75, y: 0.76666667, width: 0.2, height: 0.17777777 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-412-v',
    name: '13-412-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.31578947 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.31578947 },
      { id: 'img3', x: 0, y: 0.31578947, width: 0.25, height: 0.22807018 },
      { id: 'img4', x: 0.25, y: 0.31578947, width: 0.25, height: 0.22807018 },
      { id: 'img5', x: 0, y: 0.54385965, width: 0.25, height: 0.22807017 },
      { id: 'img6', x: 0.25, y: 0.54385965, width: 0.25, height: 0.22807017 },
      { id: 'img7', x: 0, y: 0.77192982, width: 0.25, height: 0.22807018 },
      { id: 'img8', x: 0.25, y: 0.77192982, width: 0.25, height: 0.22807018 },
      { id: 'img9', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img12', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-411-v',
    name: '13-411-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.18882979, height: 0.17021277 },
      { id: 'img2', x: 0.18882979, y: 0, width: 0.31117021, height: 0.27659574 },
      { id: 'img3', x: 0, y: 0.17021277, width: 0.18882979, height: 0.38297872 },
      { id: 'img4', x: 0.18882979, y: 0.27659574, width: 0.31117021, height: 0.27659575 },
      { id: 'img5', x: 0, y: 0.55319149, width: 0.24867021, height: 0.22340425 },
      { id: 'img6', x: 0.24867021, y: 0.55319149, width: 0.25132979, height: 0.22340425 },
      { id: 'img7', x: 0, y: 0.77659574, width: 0.24867021, height: 0.22340426 },
      { id: 'img8', x: 0.24867021, y: 0.77659574, width: 0.25132979, height: 0.22340426 },
      { id: 'img9', x: 0.5, y: 0, width: 0.19148936, height: 0.38297872 },
      { id: 'img10', x: 0.69148936, y: 0, width: 0.30851064, height: 0.27659574 },
      { id: 'img11', x: 0.69148936, y: 0.27659574, width: 0.30851064, height: 0.27659575 },
      { id: 'img12', x: 0.5, y: 0.38297872, width: 0.19148936, height: 0.17021277 },
      { id: 'img13', x: 0.5, y: 0.55319149, width: 0.5, height: 0.44680851 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-410-v',
    name: '13-410-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.31428571, height: 0.30769231 },
      { id: 'img2', x: 0.31428571, y: 0, width: 0.18571429, height: 0.40909091 },
      { id: 'img3', x: 0, y: 0.30769231, width: 0.31428571, height: 0.69230769 },
      { id: 'img4', x: 0.31428571, y: 0.40909091, width: 0.18571429, height: 0.40909091 },
      { id: 'img5', x: 0.31428571, y: 0.81818182, width: 0.18571429, height: 0.18181818 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.25000001 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.25000001 },
      { id: 'img8', x: 0.5, y: 0.25000001, width: 0.25, height: 0.24999999 },
      { id: 'img9', x: 0.75, y: 0.25000001, width: 0.25, height: 0.24999999 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.24999999 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.24999999 },
      { id: 'img12', x: 0.5, y: 0.74999999, width: 0.25, height: 0.25000001 },
      { id: 'img13', x: 0.75, y: 0.74999999, width: 0.25, height: 0.25000001 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-409-v',
    name: '13-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24842767, height: 0.5 },
      { id: 'img2', x: 0.24842767, y: 0, width: 0.25157233, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.24842767, height: 0.5 },
      { id: 'img4', x: 0.24842767, y: 0.5, width: 0.25157233, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.22360248, height: 0.2 },
      { id: 'img6', x: 0.72360248, y: 0, width: 0.27639752, height: 0.25 },
      { id: 'img7', x: 0.5, y: 0.2, width: 0.22360248, height: 0.2 },
      { id: 'img8', x: 0.72360248, y: 0.25, width: 0.27639752, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0.4, width: 0.22360248, height: 0.2 },
      { id: 'img10', x: 0.72360248, y: 0.5, width: 0.27639752, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0.6, width: 0.22360248, height: 0.2 },
      { id: 'img12', x: 0.72360248, y: 0.75, width: 0.27639752, height: 0.25 },
      { id: 'img13', x: 0.5, y: 0.8, width: 0.22360248, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-408-v',
    name: '13-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15997646, height: 0.32008368 },
      { id: 'img2', x: 0.15997646, y: 0, width: 0.16004185, height: 0.32008368 },
      { id: 'img3', x: 0.32001831, y: 0, width: 0.17998169, height: 0.16004184 },
      { id: 'img4', x: 0.32001831, y: 0.16004184, width: 0.17998169, height: 0.16004184 },
      { id: 'img5', x: 0, y: 0.32008368, width: 0.11761245, height: 0.23535565 },
      { id: 'img6', x: 0.11761245, y: 0.32008368, width: 0.2647751, height: 0.23535565 },
      { id: 'img7', x: 0.38238755, y: 0.32008368, width: 0.11761245, height: 0.23535565 },
      { id: 'img8', x: 0, y: 0.55543933, width: 0.5, height: 0.44456067 },
      { id: 'img9', x: 0.5, y: 0, width: 0.19015957, height: 0.38297872 },
      { id: 'img10', x: 0.69015957, y: 0, width: 0.30984043, height: 0.27659574 },
      { id: 'img11', x: 0.69015957, y: 0.27659574, width: 0.30984043, height: 0.27659575 },
      { id: 'img12', x: 0.5, y: 0.38297872, width: 0.19015957, height: 0.17021277 },
      { id: 'img13', x: 0.5, y: 0.55319149, width: 0.5, height: 0.44680851 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-407-v',
    name: '13-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.50943396 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.50943396 },
      { id: 'img3', x: 0, y: 0.50943396, width: 0.16509434, height: 0.33962264 },
      { id: 'img4', x: 0.16509434, y: 0.50943396, width: 0.16981132, height: 0.1509434 },
      { id: 'img5', x: 0.33490566, y: 0.50943396, width: 0.16509434, height: 0.33962264 },
      { id: 'img6', x: 0.16509434, y: 0.66037736, width: 0.16981132, height: 0.33962264 },
      { id: 'img7', x: 0, y: 0.8490566, width: 0.16509434, height: 0.1509434 },
      { id: 'img8', x: 0.33490566, y: 0.8490566, width: 0.16509434, height: 0.1509434 },
      { id: 'img9', x: 0.5, y: 0, width: 0.19015957, height: 0.17021277 },
      { id: 'img10', x: 0.69015957, y: 0, width: 0.30984043, height: 0.27659574 },
      { id: 'img11', x: 0.5, y: 0.17021277, width: 0.19015957, height: 0.38297872 },
      { id: 'img12', x: 0.69015957, y: 0.27659574, width: 0.30984043, height: 0.27659575 },
      { id: 'img13', x: 0.5, y: 0.55319149, width: 0.5, height: 0.44680851 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-406-v',
    name: '13-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.12965116, height: 0.27209302 },
      { id: 'img2', x: 0.12965116, y: 0, width: 0.1883721, height: 0.16744186 },
      { id: 'img3', x: 0.31802326, y: 0, width: 0.18197674, height: 0.16744186 },
      { id: 'img4', x: 0.12965116, y: 0.16744186, width: 0.1883721, height: 0.37674419 },
      { id: 'img5', x: 0.31802326, y: 0.16744186, width: 0.18197674, height: 0.37674419 },
      { id: 'img6', x: 0, y: 0.27209302, width: 0.12965116, height: 0.27209303 },
      { id: 'img7', x: 0, y: 0.54418605, width: 0.5, height: 0.45581395 },
      { id: 'img8', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img11', x: 0.5, y: 0.33333333, width: 0.5, height: 0.44444445 },
      { id: 'img12', x: 0.5, y: 0.77777778, width: 0.25, height: 0.22222222 },
      { id: 'img13', x: 0.75, y: 0.77777778, width: 0.25, height: 0.22222222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-405-v',
    name: '13-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.45614035 },
      { id: 'img2', x: 0, y: 0.45614035, width: 0.25, height: 0.22807018 },
      { id: 'img3', x: 0.25, y: 0.45614035, width: 0.25, height: 0.22807018 },
      { id: 'img4', x: 0, y: 0.68421053, width: 0.34868421, height: 0.31578947 },
      { id: 'img5', x: 0.34868421, y: 0.68421053, width: 0.15131579, height: 0.31578947 },
      { id: 'img6', x: 0.5, y: 0, width: 0.16447368, height: 0.34210526 },
      { id: 'img7', x: 0.66447368, y: 0, width: 0.17105264, height: 0.34210526 },
      { id: 'img8', x: 0.83552632, y: 0, width: 0.16447368, height: 0.34210526 },
      { id: 'img9', x: 0.5, y: 0.34210526, width: 0.16447368, height: 0.34210527 },
      { id: 'img10', x: 0.66447368, y: 0.34210526, width: 0.17105264, height: 0.34210527 },
      { id: 'img11', x: 0.83552632, y: 0.34210526, width: 0.16447368, height: 0.34210527 },
      { id: 'img12', x: 0.5, y: 0.68421053, width: 0.34868421, height: 0.31578947 },
      { id: 'img13', x: 0.84868421, y: 0.68421053, width: 0.15131579, height: 0.31578947 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-404-v',
    name: '13-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11338496, height: 0.2300885 },
      { id: 'img2', x: 0.11338496, y: 0, width: 0.38661504, height: 0.34513274 },
      { id: 'img3', x: 0, y: 0.2300885, width: 0.11338496, height: 0.23008849 },
      { id: 'img4', x: 0.11338496, y: 0.34513274, width: 0.38661504, height: 0.34513275 },
      { id: 'img5', x: 0, y: 0.46017699, width: 0.11338496, height: 0.2300885 },
      { id: 'img6', x: 0, y: 0.69026549, width: 0.15320796, height: 0.30973451 },
      { id: 'img7', x: 0.15320796, y: 0.69026549, width: 0.34679204, height: 0.30973451 },
      { id: 'img8', x: 0.5, y: 0, width: 0.24642857, height: 0.5 },
      { id: 'img9', x: 0.74642857, y: 0, width: 0.25357143, height: 0.22857143 },
      { id: 'img10', x: 0.74642857, y: 0.22857143, width: 0.25357143, height: 0.51428571 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.24642857, height: 0.5 },
      { id: 'img12', x: 0.74642857, y: 0.74285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img13', x: 0.875, y: 0.74285714, width: 0.125, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-403-v',
    name: '13-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.45581395 },
      { id: 'img8', x: 0.5, y: 0.45581395, width: 0.18197674, height: 0.37674419 },
      { id: 'img9', x: 0.68197674, y: 0.45581395, width: 0.13604652, height: 0.27209303 },
      { id: 'img10', x: 0.81802326, y: 0.45581395, width: 0.18197674, height: 0.37674419 },
      { id: 'img11', x: 0.68197674, y: 0.72790698, width: 0.13604652, height: 0.27209302 },
      { id: 'img12', x: 0.5, y: 0.83255814, width: 0.18197674, height: 0.16744186 },
      { id: 'img13', x: 0.81802326, y: 0.83255814, width: 0.18197674, height: 0.16744186 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-402-v',
    name: '13-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.42676768 },
      { id: 'img2', x: 0, y: 0.42676768, width: 0.29545455, height: 0.57323232 },
      { id: 'img3', x: 0.29545455, y: 0.42676768, width: 0.20454545, height: 0.18181818 },
      { id: 'img4', x: 0.29545455, y: 0.60858586, width: 0.20454545, height: 0.39141414 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img10', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img12', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-401-v',
    name: '13-401-v',
    images: [
      { id: 'img1', x: 0.0375, y: 0.15673077, width: 0.2125, height: 0.425 },
      { id: 'img2', x: 0.25, y: 0.15673077, width: 0.2125, height: 0.425 },
      { id: 'img3', x: 0.0375, y: 0.58173077, width: 0.29423077, height: 0.26153846 },
      { id: 'img4', x: 0.33173077, y: 0.58173077, width: 0.13076923, height: 0.26153846 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img10', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img11', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img12', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img13', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '13-400-v',
    name: '13-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img6', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img12', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img13', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  }
];
