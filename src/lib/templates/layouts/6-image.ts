import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '6-14',
    name: '6-14',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-r',
    name: '6-14-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-sm',
    name: '6-14-sm',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.68333334, y: 0.5, width: 0.13333332, height: 0.4 },
      { id: 'img6', x: 0.81666666, y: 0.5, width: 0.13333334, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-14-sm-r',
    name: '6-14-sm-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img4', x: 0.18333334, y: 0.5, width: 0.13333332, height: 0.4 },
      { id: 'img5', x: 0.31666666, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.4, height: 0.8 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H',
    name: '6-02-H',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.22222222, height: 1 },
      { id: 'img3', x: 0.72222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.72222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-reversed',
    name: '6-02-H-reversed',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.27777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-sm',
    name: '6-02-H-sm',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.3875, height: 0.775 },
      { id: 'img2', x: 0.55625, y: 0.1125, width: 0.17222222, height: 0.775 },
      { id: 'img3', x: 0.72847222, y: 0.1125, width: 0.08611111, height: 0.3875 },
      { id: 'img4', x: 0.81458333, y: 0.1125, width: 0.12916667, height: 0.3875 },
      { id: 'img5', x: 0.72847222, y: 0.5, width: 0.08611111, height: 0.3875 },
      { id: 'img6', x: 0.81458333, y: 0.5, width: 0.12916667, height: 0.3875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-02-H-sm-r',
    name: '6-02-H-sm-r',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.12916667, height: 0.3875 },
      { id: 'img2', x: 0.18541667, y: 0.1125, width: 0.08611111, height: 0.3875 },
      { id: 'img3', x: 0.27152778, y: 0.1125, width: 0.17222222, height: 0.775 },
      { id: 'img4', x: 0.05625, y: 0.5, width: 0.12916667, height: 0.3875 },
      { id: 'img5', x: 0.18541667, y: 0.5, width: 0.08611111, height: 0.3875 },
      { id: 'img6', x: 0.55625, y: 0.1125, width: 0.3875, height: 0.775 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-03-H',
    name: '6-03-H',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.25, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.25, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H',
    name: '6-01-H',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-reversed',
    name: '6-01-H-reversed',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img5', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-sm',
    name: '6-01-H-sm',
    images: [
      { id: 'img1', x: 0.0490625, y: 0.098125, width: 0.26791666, height: 0.80375 },
      { id: 'img2', x: 0.31697916, y: 0.098125, width: 0.13395834, height: 0.26791666 },
      { id: 'img3', x: 0.31697916, y: 0.36604166, width: 0.13395834, height: 0.26791668 },
      { id: 'img4', x: 0.31697916, y: 0.63395834, width: 0.13395834, height: 0.26791666 },
      { id: 'img5', x: 0.5490625, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img6', x: 0.75, y: 0.098125, width: 0.2009375, height: 0.80375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-01-H-sm-r',
    name: '6-01-H-sm-r',
    images: [
      { id: 'img1', x: 0.0490625, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img2', x: 0.25, y: 0.098125, width: 0.2009375, height: 0.80375 },
      { id: 'img3', x: 0.5490625, y: 0.098125, width: 0.13395834, height: 0.26791666 },
      { id: 'img4', x: 0.68302084, y: 0.098125, width: 0.26791666, height: 0.80375 },
      { id: 'img5', x: 0.5490625, y: 0.36604166, width: 0.13395834, height: 0.26791668 },
      { id: 'img6', x: 0.5490625, y: 0.63395834, width: 0.13395834, height: 0.26791666 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-0-v',
    name: '6-0-v',
    images: [
      { id: 'img1', x: 0, y: 0.05, width: 0.25, height: 0.45 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.45 },
      { id: 'img3', x: 0.25, y: 0.05, width: 0.5, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.25, height: 0.45 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.5, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v',
    name: '6-2-v',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.56 },
      { id: 'img2', x: 0.04, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.25, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.42, height: 0.56 },
      { id: 'img5', x: 0.54, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v-2',
    name: '6-2-v-2',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img2', x: 0.08125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img3', x: 0.08125, y: 0.65, width: 0.3375, height: 0.3 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img5', x: 0.58125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.3375, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2-v-3',
    name: '6-2-v-3',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.42, height: 0.56 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.36, width: 0.42, height: 0.56 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-2',
    name: '6-2',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.4, height: 0.6 },
      { id: 'img2', x: 0.05, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.25, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0, width: 0.4, height: 0.6 },
      { id: 'img5', x: 0.55, y: 0.6, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.6, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '6-2-r',
    name: '6-2-r',
    images: [
      { id: 'img1', x: 0.05, y: 0, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.4, width: 0.4, height: 0.6 },
      { id: 'img4', x: 0.55, y: 0, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.75, y: 0, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.4, width: 0.4, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '6-10',
    name: '6-10',
    images: [
      { id: 'img1', x: 0.02, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img2', x: 0.17333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img3', x: 0.32666667, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img4', x: 0.52, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img5', x: 0.67333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img6', x: 0.82666667, y: 0.27, width: 0.15333333, height: 0.46 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-10-s',
    name: '6-10-s',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img5', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.36666667, width: 0.4, height: 0.53333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-10-v',
    name: '6-10-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.09388889, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.25, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.09388889, width: 0.43, height: 0.38222222 },
      { id: 'img5', x: 0.535, y: 0.47611111, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.47611111, width: 0.215, height: 0.43 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-11',
    name: '6-11',
    images: [
      { id: 'img1', x: 0, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img2', x: 0.16666667, y: 0.34986219, width: 0.16666666, height: 0.30027562 },
      { id: 'img3', x: 0.33333333, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img4', x: 0.5, y: 0.34986219, width: 0.16666667, height: 0.30027562 },
      { id: 'img5', x: 0.66666667, y: 0.34986219, width: 0.16666666, height: 0.30027562 },
      { id: 'img6', x: 0.83333333, y: 0.34986219, width: 0.16666667, height: 0.30027562 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-11-v',
    name: '6-11-v',
    images: [
      { id: 'img1', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img2', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.66666667, y: 0.33333333, width: 0.16666666, height: 0.33333334 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-11-s',
    name: '6-11-s',
    images: [
      { id: 'img1', x: 0.15, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.15, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.35, y: 0.1, width: 0.3, height: 0.4 },
      { id: 'img4', x: 0.65, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.35, y: 0.5, width: 0.3, height: 0.4 },
      { id: 'img6', x: 0.65, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '6-16',
    name: '6-16',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-16-v',
    name: '6-16-v',
    images: [
      { id: 'img1', x: 0.03125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img2', x: 0.03125, y: 0.5, width: 0.1875, height: 0.25 },
      { id: 'img3', x: 0.21875, y: 0, width: 0.5625, height: 0.5 },
      { id: 'img4', x: 0.21875, y: 0.5, width: 0.5625, height: 0.5 },
      { id: 'img5', x: 0.78125, y: 0.25, width: 0.1875, height: 0.25 },
      { id: 'img6', x: 0.78125, y: 0.5, width: 0.1875, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-17',
    name: '6-17',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img2', x: 0.08125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img3', x: 0.08125, y: 0.65, width: 0.3375, height: 0.3 },
      { id: 'img4', x: 0.51176471, y: 0.05, width: 0.47647058, height: 0.42352941 },
      { id: 'img5', x: 0.51176471, y: 0.47352941, width: 0.23823529, height: 0.47647059 },
      { id: 'img6', x: 0.75, y: 0.47352941, width: 0.23823529, height: 0.47647059 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-18',
    name: '6-18',
    images: [
      { id: 'img1', x: 0.01176471, y: 0.05, width: 0.47647058, height: 0.42352941 },
      { id: 'img2', x: 0.01176471, y: 0.47352941, width: 0.23823529, height: 0.47647059 },
      { id: 'img3', x: 0.25, y: 0.47352941, width: 0.23823529, height: 0.47647059 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img5', x: 0.58125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.3375, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-19',
    name: '6-19',
    images: [
      { id: 'img1', x: 0.10333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img2', x: 0.10333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img3', x: 0.25, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img4', x: 0.60333333, y: 0.06, width: 0.29333334, height: 0.58666667 },
      { id: 'img5', x: 0.60333333, y: 0.64666667, width: 0.14666667, height: 0.29333333 },
      { id: 'img6', x: 0.75, y: 0.64666667, width: 0.14666667, height: 0.29333333 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20',
    name: '6-20',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-21',
    name: '6-21',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20-sm',
    name: '6-20-sm',
    images: [
      { id: 'img1', x: 0.105, y: 0.105, width: 0.395, height: 0.79 },
      { id: 'img2', x: 0.5, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img3', x: 0.63166667, y: 0.105, width: 0.13166666, height: 0.395 },
      { id: 'img4', x: 0.76333333, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img6', x: 0.6975, y: 0.5, width: 0.1975, height: 0.395 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-20-sm-r',
    name: '6-20-sm-r',
    images: [
      { id: 'img1', x: 0.105, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img2', x: 0.23666667, y: 0.105, width: 0.13166666, height: 0.395 },
      { id: 'img3', x: 0.36833333, y: 0.105, width: 0.13166667, height: 0.395 },
      { id: 'img4', x: 0.105, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img5', x: 0.3025, y: 0.5, width: 0.1975, height: 0.395 },
      { id: 'img6', x: 0.5, y: 0.105, width: 0.395, height: 0.79 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-22',
    name: '6-22',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.25, height: 0.75 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-23',
    name: '6-23',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-25-h',
    name: '6-25-h',
    images: [
      { id: 'img1', x: 0, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img2', x: 0.1666, y: 0.12515, width: 0.1667, height: 0.7497 },
      { id: 'img3', x: 0.3333, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img4', x: 0.4999, y: 0.12515, width: 0.1668, height: 0.7497 },
      { id: 'img5', x: 0.6667, y: 0.12515, width: 0.1666, height: 0.7497 },
      { id: 'img6', x: 0.8333, y: 0.12515, width: 0.1667, height: 0.7497 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-26',
    name: '6-26',
    images: [
      { id: 'img1', x: 0, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img2', x: 0.16666667, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.325 },
      { id: 'img4', x: 0.5, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img5', x: 0.66666667, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.16666667, height: 0.325 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-26-r',
    name: '6-26-r',
    images: [
      { id: 'img1', x: 0, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img2', x: 0.33333333, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.325 },
      { id: 'img4', x: 0.5, y: 0.175, width: 0.33333333, height: 0.65 },
      { id: 'img5', x: 0.83333333, y: 0.175, width: 0.16666667, height: 0.325 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.325 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '6-28',
    name: '6-28',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-28-v',
    name: '6-28-v',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img2', x: 0.035, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img5', x: 0.75, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.35666667, width: 0.43, height: 0.57333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-28-v2',
    name: '6-28-v2',
    images: [
      { id: 'img1', x: 0.05714286, y: 0.05, width: 0.38571428, height: 0.51428571 },
      { id: 'img2', x: 0.05714286, y: 0.56428571, width: 0.19285714, height: 0.38571429 },
      { id: 'img3', x: 0.25, y: 0.56428571, width: 0.19285714, height: 0.38571429 },
      { id: 'img4', x: 0.55714286, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img5', x: 0.75, y: 0.05, width: 0.19285714, height: 0.38571429 },
      { id: 'img6', x: 0.55714286, y: 0.43571429, width: 0.38571428, height: 0.51428571 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-28-v3',
    name: '6-28-v3',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.43, height: 0.57333333 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.43, height: 0.57333333 },
      { id: 'img5', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img6', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-29',
    name: '6-29',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 1 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-39-h',
    name: '6-39-h',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 0.66666667 },
      { id: 'img2', x: 0.08333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.53, y: 0.06, width: 0.14666667, height: 0.44 },
      { id: 'img5', x: 0.53, y: 0.5, width: 0.14666667, height: 0.44 },
      { id: 'img6', x: 0.67666667, y: 0.06, width: 0.29333333, height: 0.88 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-39-h-r',
    name: '6-39-h-r',
    images: [
      { id: 'img1', x: 0.03, y: 0.06, width: 0.29333333, height: 0.88 },
      { id: 'img2', x: 0.32333333, y: 0.06, width: 0.14666667, height: 0.44 },
      { id: 'img3', x: 0.32333333, y: 0.5, width: 0.14666667, height: 0.44 },
      { id: 'img4', x: 0.58333333, y: 0, width: 0.33333334, height: 0.66666667 },
      { id: 'img5', x: 0.58333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '6-40',
    name: '6-40',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.425, height: 0.85 },
      { id: 'img2', x: 0.5375, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img3', x: 0.75, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img4', x: 0.5375, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img5', x: 0.67916667, y: 0.5, width: 0.14166666, height: 0.425 },
      { id: 'img6', x: 0.82083333, y: 0.5, width: 0.14166667, height: 0.425 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-40-r',
    name: '6-40-r',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img2', x: 0.25, y: 0.075, width: 0.2125, height: 0.425 },
      { id: 'img3', x: 0.0375, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img4', x: 0.17916667, y: 0.5, width: 0.14166666, height: 0.425 },
      { id: 'img5', x: 0.32083333, y: 0.5, width: 0.14166667, height: 0.425 },
      { id: 'img6', x: 0.5375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-41',
    name: '6-41',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.68, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-41-r',
    name: '6-41-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img2', x: 0.32, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.32, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-42',
    name: '6-42',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.75, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-42-r',
    name: '6-42-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.04, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-43',
    name: '6-43',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.36666667, width: 0.26666667, height: 0.53333333 },
      { id: 'img5', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img6', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-43-r',
    name: '6-43-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.18333333, y: 0.36666667, width: 0.26666667, height: 0.53333333 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-44',
    name: '6-44',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img2', x: 0.08125, y: 0.5, width: 0.3375, height: 0.45 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-44-r',
    name: '6-44-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.58125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img6', x: 0.58125, y: 0.5, width: 0.3375, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-45',
    name: '6-45',
    images: [
      { id: 'img1', x: 0.025, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img2', x: 0.25, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img3', x: 0.525, y: 0.1, width: 0.45, height: 0.6 },
      { id: 'img4', x: 0.525, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img5', x: 0.675, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img6', x: 0.825, y: 0.7, width: 0.15, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-45-r',
    name: '6-45-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img3', x: 0.175, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.325, y: 0.7, width: 0.15, height: 0.2 },
      { id: 'img5', x: 0.525, y: 0.1625, width: 0.225, height: 0.675 },
      { id: 'img6', x: 0.75, y: 0.1625, width: 0.225, height: 0.675 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-46',
    name: '6-46',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img4', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img6', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-46-r',
    name: '6-46-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.28666667, height: 0.86 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img6', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-47',
    name: '6-47',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img3', x: 0.5, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.75, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-47-r',
    name: '6-47-r',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.375 },
      { id: 'img5', x: 0.5, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img6', x: 0.75, y: 0.125, width: 0.25, height: 0.75 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-48',
    name: '6-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 },
      { id: 'img2', x: 0.66666667, y: 0, width: 0.33333333, height: 0.44444444 },
      { id: 'img3', x: 0.66666667, y: 0.44444444, width: 0.16666666, height: 0.22222223 },
      { id: 'img4', x: 0.83333333, y: 0.44444444, width: 0.16666667, height: 0.22222223 },
      { id: 'img5', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-48-r',
    name: '6-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.16666667, height: 0.22222223 },
      { id: 'img3', x: 0.16666667, y: 0.44444444, width: 0.16666666, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-49',
    name: '6-49',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.61, y: 0.08, width: 0.28, height: 0.37333333 },
      { id: 'img3', x: 0.61, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img4', x: 0.75, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img5', x: 0.61, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.75, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-49-r',
    name: '6-49-r',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.37333333 },
      { id: 'img2', x: 0.11, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img3', x: 0.25, y: 0.45333333, width: 0.14, height: 0.18666667 },
      { id: 'img4', x: 0.11, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.25, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-51',
    name: '6-51',
    images: [
      { id: 'img1', x: 0.025, y: 0.275, width: 0.15, height: 0.45 },
      { id: 'img2', x: 0.175, y: 0.275, width: 0.15, height: 0.45 },
      { id: 'img3', x: 0.325, y: 0.275, width: 0.15, height: 0.45 },
      { id: 'img4', x: 0.525, y: 0.275, width: 0.15, height: 0.45 },
      { id: 'img5', x: 0.675, y: 0.275, width: 0.15, height: 0.45 },
      { id: 'img6', x: 0.825, y: 0.275, width: 0.15, height: 0.45 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-52',
    name: '6-52',
    images: [
      { id: 'img1', x: 0, y: 0.2502, width: 0.1666, height: 0.4996 },
      { id: 'img2', x: 0.1666, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img3', x: 0.3333, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img4', x: 0.5, y: 0.2502, width: 0.1667, height: 0.4996 },
      { id: 'img5', x: 0.6667, y: 0.2502, width: 0.1666, height: 0.4996 },
      { id: 'img6', x: 0.8333, y: 0.2502, width: 0.1667, height: 0.4996 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-53',
    name: '6-53',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img6', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-53-alt',
    name: '6-53-alt',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img5', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-54',
    name: '6-54',
    images: [
      { id: 'img1', x: 0.115, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img2', x: 0.115, y: 0.59, width: 0.27, height: 0.36 },
      { id: 'img3', x: 0.525, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.75, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-54-r',
    name: '6-54-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.615, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img6', x: 0.615, y: 0.59, width: 0.27, height: 0.36 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-55',
    name: '6-55',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-55-r',
    name: '6-55-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-56',
    name: '6-56',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.35666667, width: 0.43, height: 0.57333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-56-r',
    name: '6-56-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.035, y: 0.35666667, width: 0.43, height: 0.57333333 },
      { id: 'img5', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img6', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-57',
    name: '6-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66667 },
      { id: 'img2', x: 0, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img3', x: 0.25, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.5, height: 0.66667 },
      { id: 'img5', x: 0.5, y: 0.66667, width: 0.25, height: 0.33333 },
      { id: 'img6', x: 0.75, y: 0.66667, width: 0.25, height: 0.33333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-57-rv',
    name: '6-57-rv',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img3', x: 0, y: 0.33333, width: 0.5, height: 0.66667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333 },
      { id: 'img6', x: 0.5, y: 0.33333, width: 0.5, height: 0.66667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '6-58',
    name: '6-58',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.58125, y: 0.05, width: 0.3375, height: 0.3 },
      { id: 'img5', x: 0.58125, y: 0.35, width: 0.3375, height: 0.3 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.3375, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-59',
    name: '6-59',
    images: [
      { id: 'img1', x: 0.025, y: 0.15, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.55, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.25, y: 0.55, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.525, y: 0.15, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.75, y: 0.15, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.525, y: 0.45, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-60',
    name: '6-60',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img3', x: 0.5, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0.75, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img5', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-60-r',
    name: '6-60-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-61',
    name: '6-61',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-61-r',
    name: '6-61-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.18, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img5', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-62',
    name: '6-62',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-62-r',
    name: '6-62-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.4, height: 0.8 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-63',
    name: '6-63',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.75, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-63-r',
    name: '6-63-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img5', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img6', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-64',
    name: '6-64',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-64-r',
    name: '6-64-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-65',
    name: '6-65',
    images: [
      { id: 'img1', x: 0.025, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img4', x: 0.525, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.675, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img6', x: 0.825, y: 0.65, width: 0.15, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-65-r',
    name: '6-65-r',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.6 },
      { id: 'img2', x: 0.025, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.175, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.325, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.525, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.75, y: 0.275, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-66',
    name: '6-66',
    images: [
      { id: 'img1', x: 0.052, y: 0.06, width: 0.396, height: 0.528 },
      { id: 'img2', x: 0.052, y: 0.588, width: 0.396, height: 0.352 },
      { id: 'img3', x: 0.57, y: 0.06, width: 0.36, height: 0.32 },
      { id: 'img4', x: 0.57, y: 0.38, width: 0.36, height: 0.32 },
      { id: 'img5', x: 0.57, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img6', x: 0.75, y: 0.7, width: 0.18, height: 0.24 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '6-66-r',
    name: '6-66-r',
    images: [
      { id: 'img1', x: 0.07, y: 0.06, width: 0.36, height: 0.32 },
      { id: 'img2', x: 0.07, y: 0.38, width: 0.36, height: 0.32 },
      { id: 'img3', x: 0.07, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img4', x: 0.25, y: 0.7, width: 0.18, height: 0.24 },
      { id: 'img5', x: 0.552, y: 0.06, width: 0.396, height: 0.528 },
      { id: 'img6', x: 0.552, y: 0.588, width: 0.396, height: 0.352 }
    ],
    classification: ['VERTICAL']
  }
];
