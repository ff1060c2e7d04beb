import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '8-0',
    name: '8-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-0-s',
    name: '8-0-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-1',
    name: '8-1',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-1-v',
    name: '8-1-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-4',
    name: '8-4',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.3125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.3125, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.1875, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.0625, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.0625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.625, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-4-r',
    name: '8-4-r',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.6875, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5625, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.5625, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.8125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.8125, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-5-a3',
    name: '8-5-a3',
    images: [
      { id: 'img1', x: 0.035, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img3', x: 0.17833333, y: 0.54777778, width: 0.14333334, height: 0.28666666 },
      { id: 'img4', x: 0.32166667, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img5', x: 0.535, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img6', x: 0.535, y: 0.54777778, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.67833333, y: 0.54777778, width: 0.14333334, height: 0.28666666 },
      { id: 'img8', x: 0.82166667, y: 0.54777778, width: 0.14333333, height: 0.28666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-5-a3-rv',
    name: '8-5-a3-rv',
    images: [
      { id: 'img1', x: 0.035, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img2', x: 0.17833333, y: 0.16555556, width: 0.14333334, height: 0.28666666 },
      { id: 'img3', x: 0.32166667, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.45222222, width: 0.43, height: 0.38222222 },
      { id: 'img5', x: 0.535, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img6', x: 0.67833333, y: 0.16555556, width: 0.14333334, height: 0.28666666 },
      { id: 'img7', x: 0.82166667, y: 0.16555556, width: 0.14333333, height: 0.28666666 },
      { id: 'img8', x: 0.535, y: 0.45222222, width: 0.43, height: 0.38222222 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-6',
    name: '8-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-7',
    name: '8-7',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.28, height: 0.33333333 },
      { id: 'img2', x: 0, y: 0.33333333, width: 0.28, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.66666667, width: 0.28, height: 0.33333333 },
      { id: 'img4', x: 0.28, y: 0, width: 0.47, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img8', x: 0.75, y: 0.625, width: 0.25, height: 0.375 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-8',
    name: '8-8',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.47, height: 1 },
      { id: 'img4', x: 0, y: 0.25, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0, y: 0.625, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.72, y: 0, width: 0.28, height: 0.33333333 },
      { id: 'img7', x: 0.72, y: 0.33333333, width: 0.28, height: 0.33333334 },
      { id: 'img8', x: 0.72, y: 0.66666667, width: 0.28, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-9',
    name: '8-9',
    images: [
      { id: 'img1', x: 0.1325, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.1325, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.1325, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.3425, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img5', x: 0.6575, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.6575, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img7', x: 0.3425, y: 0.5, width: 0.315, height: 0.42 },
      { id: 'img8', x: 0.6575, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-17',
    name: '8-17',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.125, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.375, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.625, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.625, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.375, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.625, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '8-22-v',
    name: '8-22-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.359375, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.359375, height: 0.5 },
      { id: 'img3', x: 0.359375, y: 0, width: 0.28125, height: 0.25 },
      { id: 'img4', x: 0.640625, y: 0, width: 0.359375, height: 0.5 },
      { id: 'img5', x: 0.359375, y: 0.25, width: 0.28125, height: 0.25 },
      { id: 'img6', x: 0.359375, y: 0.5, width: 0.28125, height: 0.25 },
      { id: 'img7', x: 0.640625, y: 0.5, width: 0.359375, height: 0.5 },
      { id: 'img8', x: 0.359375, y: 0.75, width: 0.28125, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-22-v2',
    name: '8-22-v2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.45, height: 0.5 },
      { id: 'img3', x: 0, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.45, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.7, y: 0, width: 0.3, height: 0.5 },
      { id: 'img8', x: 0.7, y: 0.5, width: 0.3, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-22-v3',
    name: '8-22-v3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.3, height: 0.5 },
      { id: 'img3', x: 0.3, y: 0, width: 0.45, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.3, y: 0.5, width: 0.45, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '8-24',
    name: '8-24',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-25',
    name: '8-25',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-38',
    name: '8-38',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.54, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img8', x: 0.75, y: 0.185, width: 0.21, height: 0.63 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-38-r',
    name: '8-38-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img2', x: 0.25, y: 0.185, width: 0.21, height: 0.63 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img6', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img7', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img8', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-39',
    name: '8-39',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-39-r',
    name: '8-39-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-40',
    name: '8-40',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img3', x: 0.6975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.8025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img5', x: 0.54, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-40-r',
    name: '8-40-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img2', x: 0.1975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.3025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.04, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.145, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.04, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.04, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-41',
    name: '8-41',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.535, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img3', x: 0.67833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img4', x: 0.82166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.6425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.75, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.6075, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-41-r',
    name: '8-41-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.1425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-42',
    name: '8-42',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-42-r',
    name: '8-42-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.43 },
      { id: 'img6', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img8', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-43',
    name: '8-43',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img6', x: 0.75, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img7', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-43-r',
    name: '8-43-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img4', x: 0.25, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img5', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img8', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-44',
    name: '8-44',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.578, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img3', x: 0.578, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.75, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img5', x: 0.578, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.664, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.75, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.836, y: 0.758, width: 0.086, height: 0.172 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-44-r',
    name: '8-44-r',
    images: [
      { id: 'img1', x: 0.078, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img2', x: 0.078, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img3', x: 0.25, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.078, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img5', x: 0.164, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.25, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.336, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-45',
    name: '8-45',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.43, height: 0.57333334 },
      { id: 'img2', x: 0.535, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.6425, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.75, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.8575, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.535, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.3925, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.3925, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-45-r',
    name: '8-45-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.1775, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.17833333, y: 0.3925, width: 0.14333334, height: 0.43 },
      { id: 'img7', x: 0.32166667, y: 0.3925, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.535, y: 0.21333333, width: 0.43, height: 0.57333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-46',
    name: '8-46',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img4', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-46-r',
    name: '8-46-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img8', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-47',
    name: '8-47',
    images: [
      { id: 'img1', x: 0.121, y: 0.07, width: 0.258, height: 0.516 },
      { id: 'img2', x: 0.121, y: 0.586, width: 0.258, height: 0.344 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.535, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img8', x: 0.75, y: 0.285, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-47-r',
    name: '8-47-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img6', x: 0.25, y: 0.285, width: 0.215, height: 0.645 },
      { id: 'img7', x: 0.621, y: 0.07, width: 0.258, height: 0.516 },
      { id: 'img8', x: 0.621, y: 0.586, width: 0.258, height: 0.344 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-48',
    name: '8-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-48-r',
    name: '8-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-49',
    name: '8-49',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-49-r',
    name: '8-49-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.17833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.32166667, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img8', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-50',
    name: '8-50',
    images: [
      { id: 'img1', x: 0.1425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.1425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img3', x: 0.1425, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img5', x: 0.83269231, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img6', x: 0.83269231, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img8', x: 0.83269231, y: 0.63230769, width: 0.13230769, height: 0.26461539 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-50-r',
    name: '8-50-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.10307692, width: 0.13230769, height: 0.26461539 },
      { id: 'img2', x: 0.16730769, y: 0.10307692, width: 0.29769231, height: 0.39692308 },
      { id: 'img3', x: 0.035, y: 0.36769231, width: 0.13230769, height: 0.26461538 },
      { id: 'img4', x: 0.16730769, y: 0.5, width: 0.29769231, height: 0.39692308 },
      { id: 'img5', x: 0.035, y: 0.63230769, width: 0.13230769, height: 0.26461539 },
      { id: 'img6', x: 0.6425, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.6425, y: 0.35666667, width: 0.215, height: 0.28666666 },
      { id: 'img8', x: 0.6425, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-51',
    name: '8-51',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-51-r',
    name: '8-51-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img7', x: 0.55, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img8', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-52',
    name: '8-52',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img6', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-52-r',
    name: '8-52-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img6', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img8', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-53',
    name: '8-53',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.535, y: 0.26545455, width: 0.11727273, height: 0.23454545 },
      { id: 'img6', x: 0.65227273, y: 0.26545455, width: 0.15636363, height: 0.4690909 },
      { id: 'img7', x: 0.80863636, y: 0.26545455, width: 0.15636364, height: 0.4690909 },
      { id: 'img8', x: 0.535, y: 0.5, width: 0.11727273, height: 0.23454545 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-53-r',
    name: '8-53-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.26545455, width: 0.15636364, height: 0.4690909 },
      { id: 'img2', x: 0.19136364, y: 0.26545455, width: 0.15636363, height: 0.4690909 },
      { id: 'img3', x: 0.34772727, y: 0.26545455, width: 0.11727273, height: 0.23454545 },
      { id: 'img4', x: 0.34772727, y: 0.5, width: 0.11727273, height: 0.23454545 },
      { id: 'img5', x: 0.535, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.75, y: 0.21333333, width: 0.215, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.5, width: 0.215, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.215, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-54',
    name: '8-54',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.535, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.67833333, y: 0.21333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.21333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.67833333, y: 0.5, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.82166667, y: 0.5, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '8-55',
    name: '8-55',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img6', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img7', x: 0.82239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img8', x: 0.82239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-56',
    name: '8-56',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-57',
    name: '8-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-58',
    name: '8-58',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-59',
    name: '8-59',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.14140625, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img8', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-60',
    name: '8-60',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img5', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img6', x: 0.5328125, y: 0.065625, width: 0.28958333, height: 0.86875 },
      { id: 'img7', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img8', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-61',
    name: '8-61',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.52, y: 0.155, width: 0.15333333, height: 0.69 },
      { id: 'img7', x: 0.67333333, y: 0.155, width: 0.15333334, height: 0.69 },
      { id: 'img8', x: 0.82666667, y: 0.155, width: 0.15333333, height: 0.69 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-62',
    name: '8-62',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.125, height: 0.5 },
      { id: 'img6', x: 0.875, y: 0, width: 0.125, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img8', x: 0.875, y: 0.5, width: 0.125, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-97',
    name: '8-97',
    images: [
      { id: 'img1', x: 0.03580556, y: 0.1495, width: 0.3505, height: 0.701 },
      { id: 'img2', x: 0.38630556, y: 0.1495, width: 0.07788888, height: 0.3505 },
      { id: 'img3', x: 0.38630556, y: 0.5, width: 0.07788888, height: 0.3505 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '8-98',
    name: '8-98',
    images: [
      { id: 'img1', x: 0.11014286, y: 0.0105, width: 0.13985714, height: 0.41957143 },
      { id: 'img2', x: 0.25, y: 0.0105, width: 0.13985714, height: 0.41957143 },
      { id: 'img3', x: 0.11014286, y: 0.43007143, width: 0.27971428, height: 0.55942857 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img5', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  }
];
