import type { SpreadTemplate } from '../../../types/templates';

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
  }
];
