import type { SpreadTemplate } from '../../../types/templates';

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
      { id: 'img1', x: 0.09, y: 0.02, width: 0.16, height: 0.32 },
      { id: 'img2', x: 0.25, y: 0.02, width: 0.16, height: 0.32 },
      { id: 'img3', x: 0.09, y: 0.34, width: 0.32, height: 0.64 },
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
  }
];
