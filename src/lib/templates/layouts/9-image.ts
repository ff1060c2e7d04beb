import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '9-0-v',
    name: '9-0-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-0-v-r',
    name: '9-0-v-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img6', x: 0.5, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img7', x: 0.75, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-2-v',
    name: '9-2-v',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.275, y: 0.14, width: 0.405, height: 0.36 },
      { id: 'img3', x: 0.05, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.275, y: 0.5, width: 0.405, height: 0.36 },
      { id: 'img5', x: 0.05, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.68, y: 0.05, width: 0.27, height: 0.225 },
      { id: 'img7', x: 0.68, y: 0.275, width: 0.27, height: 0.225 },
      { id: 'img8', x: 0.68, y: 0.5, width: 0.27, height: 0.225 },
      { id: 'img9', x: 0.68, y: 0.725, width: 0.27, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-2-v-r',
    name: '9-2-v-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.27, height: 0.225 },
      { id: 'img2', x: 0.05, y: 0.275, width: 0.27, height: 0.225 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.27, height: 0.225 },
      { id: 'img4', x: 0.05, y: 0.725, width: 0.27, height: 0.225 },
      { id: 'img5', x: 0.725, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.32, y: 0.14, width: 0.405, height: 0.36 },
      { id: 'img7', x: 0.725, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img8', x: 0.32, y: 0.5, width: 0.405, height: 0.36 },
      { id: 'img9', x: 0.725, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-8-s',
    name: '9-8-s',
    images: [
      { id: 'img1', x: 0.04166667, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.04166667, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.04166667, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.375, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.70833333, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.375, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.70833333, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.375, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.70833333, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-10',
    name: '9-10',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.05, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.275, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img4', x: 0.725, y: 0.05, width: 0.1125, height: 0.3 },
      { id: 'img5', x: 0.8375, y: 0.05, width: 0.1125, height: 0.3 },
      { id: 'img6', x: 0.725, y: 0.35, width: 0.1125, height: 0.3 },
      { id: 'img7', x: 0.8375, y: 0.35, width: 0.1125, height: 0.3 },
      { id: 'img8', x: 0.725, y: 0.65, width: 0.1125, height: 0.3 },
      { id: 'img9', x: 0.8375, y: 0.65, width: 0.1125, height: 0.3 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-11',
    name: '9-11',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-12',
    name: '9-12',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '9-36',
    name: '9-36',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.25083334 },
      { id: 'img7', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.25083334 },
      { id: 'img8', x: 0.66666667, y: 0.75083334, width: 0.16666666, height: 0.24916666 },
      { id: 'img9', x: 0.83333333, y: 0.75083334, width: 0.16666667, height: 0.24916666 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-36-r',
    name: '9-36-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.25083334 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.25083334 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75083334, width: 0.16666667, height: 0.24916666 },
      { id: 'img8', x: 0.16666667, y: 0.75083334, width: 0.16666666, height: 0.24916666 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-37',
    name: '9-37',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img4', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.68, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.54, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-37-r',
    name: '9-37-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.18, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-38',
    name: '9-38',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img4', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-38-r',
    name: '9-38-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-39',
    name: '9-39',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.535, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.6425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.8575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.535, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img7', x: 0.8575, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-39-r',
    name: '9-39-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img2', x: 0.1425, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.25, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.3575, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.035, y: 0.285, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.1425, y: 0.285, width: 0.3225, height: 0.645 },
      { id: 'img7', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-40',
    name: '9-40',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.43, height: 0.57333334 },
      { id: 'img2', x: 0.535, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img3', x: 0.6425, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img4', x: 0.75, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img5', x: 0.8575, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img7', x: 0.6425, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img9', x: 0.8575, y: 0.5, width: 0.1075, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-40-r',
    name: '9-40-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img2', x: 0.1425, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img4', x: 0.3575, y: 0.21333333, width: 0.1075, height: 0.28666667 },
      { id: 'img5', x: 0.035, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img6', x: 0.1425, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img8', x: 0.3575, y: 0.5, width: 0.1075, height: 0.28666667 },
      { id: 'img9', x: 0.535, y: 0.21333333, width: 0.43, height: 0.57333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-41',
    name: '9-41',
    images: [
      { id: 'img1', x: 0, y: 0.1022153, width: 0.5, height: 0.7955694 },
      { id: 'img2', x: 0.81516247, y: 0.1022153, width: 0.18483753, height: 0.24479058 },
      { id: 'img3', x: 0.5, y: 0.1022153, width: 0.15758123, height: 0.47734164 },
      { id: 'img4', x: 0.65758123, y: 0.1022153, width: 0.15758124, height: 0.47734164 },
      { id: 'img5', x: 0.81516247, y: 0.34700588, width: 0.09241876, height: 0.18359294 },
      { id: 'img6', x: 0.90758123, y: 0.34700588, width: 0.09241877, height: 0.18359294 },
      { id: 'img7', x: 0.81516247, y: 0.53059882, width: 0.18483753, height: 0.36718588 },
      { id: 'img8', x: 0.5, y: 0.57955694, width: 0.15758123, height: 0.31822776 },
      { id: 'img9', x: 0.65758123, y: 0.57955694, width: 0.15758124, height: 0.31822776 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-41-r',
    name: '9-41-r',
    images: [
      { id: 'img1', x: 0, y: 0.1022153, width: 0.18483753, height: 0.24479058 },
      { id: 'img2', x: 0.18483753, y: 0.1022153, width: 0.15758124, height: 0.47734164 },
      { id: 'img3', x: 0.34241877, y: 0.1022153, width: 0.15758123, height: 0.47734164 },
      { id: 'img4', x: 0, y: 0.34700588, width: 0.09241877, height: 0.18359294 },
      { id: 'img5', x: 0.09241877, y: 0.34700588, width: 0.09241876, height: 0.18359294 },
      { id: 'img6', x: 0, y: 0.53059882, width: 0.18483753, height: 0.36718588 },
      { id: 'img7', x: 0.18483753, y: 0.57955694, width: 0.15758124, height: 0.31822776 },
      { id: 'img8', x: 0.34241877, y: 0.57955694, width: 0.15758123, height: 0.31822776 },
      { id: 'img9', x: 0.5, y: 0.1022153, width: 0.5, height: 0.7955694 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-42',
    name: '9-42',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.75, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-42-r',
    name: '9-42-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.1425, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img6', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img9', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-43',
    name: '9-43',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img2', x: 0.25, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img3', x: 0.535, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.535, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.6425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.75, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.8575, y: 0.6075, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-43-r',
    name: '9-43-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.1775, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.1775, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.1425, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img7', x: 0.3575, y: 0.6075, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.535, y: 0.1775, width: 0.215, height: 0.645 },
      { id: 'img9', x: 0.75, y: 0.1775, width: 0.215, height: 0.645 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-44',
    name: '9-44',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.6975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.8025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img6', x: 0.54, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img7', x: 0.855, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-44-r',
    name: '9-44-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img2', x: 0.1975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.3025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.04, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.145, y: 0.29, width: 0.315, height: 0.63 },
      { id: 'img6', x: 0.04, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.04, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.61, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img9', x: 0.61, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-45',
    name: '9-45',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img6', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img9', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-45-r',
    name: '9-45-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img8', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img9', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-46',
    name: '9-46',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img3', x: 0.578, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img4', x: 0.578, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img5', x: 0.75, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img6', x: 0.578, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.664, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.75, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img9', x: 0.836, y: 0.758, width: 0.086, height: 0.172 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-46-r',
    name: '9-46-r',
    images: [
      { id: 'img1', x: 0.078, y: 0.07, width: 0.344, height: 0.45866667 },
      { id: 'img2', x: 0.078, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img3', x: 0.25, y: 0.52866667, width: 0.172, height: 0.22933333 },
      { id: 'img4', x: 0.078, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img5', x: 0.164, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img6', x: 0.25, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img7', x: 0.336, y: 0.758, width: 0.086, height: 0.172 },
      { id: 'img8', x: 0.55, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img9', x: 0.75, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-48',
    name: '9-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-48-r',
    name: '9-48-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-49',
    name: '9-49',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-49-r',
    name: '9-49-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.16666667, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0.33333333, width: 0.5, height: 0.66666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-50',
    name: '9-50',
    images: [
      { id: 'img1', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.535, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img9', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-50-r',
    name: '9-50-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.28666667, height: 0.57333333 },
      { id: 'img3', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img4', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img5', x: 0.17833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img6', x: 0.32166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img9', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-51',
    name: '9-51',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img9', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-51-r',
    name: '9-51-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img9', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-52',
    name: '9-52',
    images: [
      { id: 'img1', x: 0.03360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img2', x: 0.25, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img3', x: 0.03360533, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img5', x: 0.53360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img6', x: 0.75, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img7', x: 0.53360533, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img8', x: 0.67786844, y: 0.5, width: 0.14426312, height: 0.43278934 },
      { id: 'img9', x: 0.82213156, y: 0.5, width: 0.14426311, height: 0.43278934 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-52-r',
    name: '9-52-r',
    images: [
      { id: 'img1', x: 0.03360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img2', x: 0.25, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img3', x: 0.03360533, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img4', x: 0.17786844, y: 0.5, width: 0.14426312, height: 0.43278934 },
      { id: 'img5', x: 0.32213156, y: 0.5, width: 0.14426311, height: 0.43278934 },
      { id: 'img6', x: 0.53360533, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img7', x: 0.75, y: 0.06721066, width: 0.21639467, height: 0.43278934 },
      { id: 'img8', x: 0.53360533, y: 0.5, width: 0.21639467, height: 0.43278934 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.21639467, height: 0.43278934 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-53',
    name: '9-53',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img9', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-53-r',
    name: '9-53-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.53333333 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img7', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img8', x: 0.55, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img9', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-54',
    name: '9-54',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img6', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.5328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img8', x: 0.67760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img9', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-55',
    name: '9-55',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-56',
    name: '9-56',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.32, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img6', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img7', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-57',
    name: '9-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img3', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img4', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img5', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img7', x: 0.85859375, y: 0.5, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-58',
    name: '9-58',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img4', x: 0.0328125, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.14140625, y: 0.2828125, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img8', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img9', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-59',
    name: '9-59',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img5', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img6', x: 0.75, y: 0, width: 0.125, height: 0.5 },
      { id: 'img7', x: 0.875, y: 0, width: 0.125, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img9', x: 0.875, y: 0.5, width: 0.125, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-60',
    name: '9-60',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.52, y: 0.04, width: 0.23, height: 0.46 },
      { id: 'img7', x: 0.75, y: 0.04, width: 0.23, height: 0.46 },
      { id: 'img8', x: 0.52, y: 0.5, width: 0.23, height: 0.46 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.23, height: 0.46 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-61',
    name: '9-61',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img6', x: 0.535, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img7', x: 0.75, y: 0.45222222, width: 0.215, height: 0.19111111 },
      { id: 'img8', x: 0.535, y: 0.64333333, width: 0.215, height: 0.28666667 },
      { id: 'img9', x: 0.75, y: 0.64333333, width: 0.215, height: 0.28666667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-62',
    name: '9-62',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-63',
    name: '9-63',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img2', x: 0.035, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img3', x: 0.25, y: 0.45222222, width: 0.215, height: 0.28666667 },
      { id: 'img4', x: 0.035, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img5', x: 0.17833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img6', x: 0.32166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img7', x: 0.535, y: 0.16555556, width: 0.43, height: 0.38222222 },
      { id: 'img8', x: 0.535, y: 0.54777778, width: 0.215, height: 0.28666666 },
      { id: 'img9', x: 0.75, y: 0.54777778, width: 0.215, height: 0.28666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-89',
    name: '9-89',
    images: [
      { id: 'img1', x: 0, y: 0.07, width: 0.2, height: 0.86 },
      { id: 'img2', x: 0.2, y: 0.07, width: 0.3, height: 0.86 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.75, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-88',
    name: '9-88',
    images: [
      { id: 'img1', x: 0.03699882, y: 0.074, width: 0.284, height: 0.852 },
      { id: 'img2', x: 0.32099882, y: 0.64199527, width: 0.14200236, height: 0.28400473 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.29, width: 0.14, height: 0.63 },
      { id: 'img8', x: 0.68, y: 0.29, width: 0.14, height: 0.63 },
      { id: 'img9', x: 0.82, y: 0.29, width: 0.14, height: 0.63 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-90',
    name: '9-90',
    images: [
      { id: 'img1', x: 0.04124884, y: 0.0825, width: 0.27833333, height: 0.835 },
      { id: 'img2', x: 0.31958217, y: 0.0825, width: 0.13916899, height: 0.27833797 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.645, y: 0.29, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.21, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-94',
    name: '9-94',
    images: [
      { id: 'img1', x: 0.03672222, y: 0.151, width: 0.07755556, height: 0.349 },
      { id: 'img2', x: 0.11427778, y: 0.151, width: 0.349, height: 0.698 },
      { id: 'img3', x: 0.03672222, y: 0.5, width: 0.07755556, height: 0.349 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.68, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-92',
    name: '9-92',
    images: [
      { id: 'img1', x: 0.06630556, y: 0.111, width: 0.1945, height: 0.389 },
      { id: 'img2', x: 0.26080556, y: 0.111, width: 0.17288888, height: 0.778 },
      { id: 'img3', x: 0.06630556, y: 0.5, width: 0.1945, height: 0.389 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img6', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.645, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-409-h',
    name: '9-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.53571429, y: 0, width: 0.21428571, height: 0.42857143 },
      { id: 'img6', x: 0.75, y: 0, width: 0.21428571, height: 0.42857143 },
      { id: 'img7', x: 0.53571429, y: 0.42857143, width: 0.14285714, height: 0.28571428 },
      { id: 'img8', x: 0.67857143, y: 0.42857143, width: 0.28571428, height: 0.57142857 },
      { id: 'img9', x: 0.53571429, y: 0.71428571, width: 0.14285714, height: 0.28571429 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-408-h',
    name: '9-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.15789474, height: 0.30519481 },
      { id: 'img6', x: 0.65789474, y: 0, width: 0.34210526, height: 0.66883117 },
      { id: 'img7', x: 0.5, y: 0.30519481, width: 0.15789474, height: 0.69480519 },
      { id: 'img8', x: 0.65789474, y: 0.66883117, width: 0.17105263, height: 0.33116883 },
      { id: 'img9', x: 0.82894737, y: 0.66883117, width: 0.17105263, height: 0.33116883 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-407-h',
    name: '9-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25757576, height: 0.5 },
      { id: 'img6', x: 0.75757576, y: 0, width: 0.24242424, height: 0.47014925 },
      { id: 'img7', x: 0.75757576, y: 0.47014925, width: 0.12121212, height: 0.52985075 },
      { id: 'img8', x: 0.87878788, y: 0.47014925, width: 0.12121212, height: 0.52985075 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25757576, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-406-h',
    name: '9-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15789474, height: 0.30263158 },
      { id: 'img2', x: 0.15789474, y: 0, width: 0.34210526, height: 0.67105263 },
      { id: 'img3', x: 0, y: 0.30263158, width: 0.15789474, height: 0.69736842 },
      { id: 'img4', x: 0.15789474, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img5', x: 0.32894737, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img6', x: 0.5, y: 0, width: 0.28661616, height: 0.59090909 },
      { id: 'img7', x: 0.78661616, y: 0, width: 0.21338384, height: 1 },
      { id: 'img8', x: 0.5, y: 0.59090909, width: 0.19570707, height: 0.40909091 },
      { id: 'img9', x: 0.69570707, y: 0.59090909, width: 0.09090909, height: 0.40909091 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-405-h',
    name: '9-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22807018, height: 1 },
      { id: 'img2', x: 0.22807018, y: 0, width: 0.15789473, height: 0.30519481 },
      { id: 'img3', x: 0.38596491, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img4', x: 0.22807018, y: 0.30519481, width: 0.15789473, height: 0.69480519 },
      { id: 'img5', x: 0.38596491, y: 0.5, width: 0.11403509, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-404-h',
    name: '9-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img5', x: 0.11764706, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img6', x: 0.38235294, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img8', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img9', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-403-h',
    name: '9-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.21328935, height: 1 },
      { id: 'img2', x: 0.21328935, y: 0, width: 0.08821866, height: 0.40909091 },
      { id: 'img3', x: 0.30150801, y: 0, width: 0.19849199, height: 0.40909091 },
      { id: 'img4', x: 0.21328935, y: 0.40909091, width: 0.28671065, height: 0.59090909 },
      { id: 'img5', x: 0.5, y: 0, width: 0.22921258, height: 1 },
      { id: 'img6', x: 0.72921258, y: 0, width: 0.15868564, height: 0.69230769 },
      { id: 'img7', x: 0.88789822, y: 0, width: 0.11210178, height: 0.5 },
      { id: 'img8', x: 0.88789822, y: 0.5, width: 0.11210178, height: 0.5 },
      { id: 'img9', x: 0.72921258, y: 0.69230769, width: 0.15868564, height: 0.30769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-402-h',
    name: '9-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14516129, height: 0.69230769 },
      { id: 'img2', x: 0.14516129, y: 0, width: 0.14516129, height: 0.69230769 },
      { id: 'img3', x: 0.29032258, y: 0, width: 0.20967742, height: 1 },
      { id: 'img4', x: 0, y: 0.69230769, width: 0.14516129, height: 0.30769231 },
      { id: 'img5', x: 0.14516129, y: 0.69230769, width: 0.14516129, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0, width: 0.2, height: 1 },
      { id: 'img7', x: 0.7, y: 0, width: 0.2, height: 1 },
      { id: 'img8', x: 0.9, y: 0, width: 0.1, height: 0.5 },
      { id: 'img9', x: 0.9, y: 0.5, width: 0.1, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-401-h',
    name: '9-401-h',
    images: [
      { id: 'img1', x: 0.04901961, y: 0, width: 0.22549019, height: 1 },
      { id: 'img2', x: 0.2745098, y: 0, width: 0.2254902, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.11596639, height: 0.52941176 },
      { id: 'img4', x: 0.61596639, y: 0, width: 0.11596638, height: 0.52941176 },
      { id: 'img5', x: 0.73193277, y: 0, width: 0.10952381, height: 0.5 },
      { id: 'img6', x: 0.84145658, y: 0, width: 0.10952381, height: 0.5 },
      { id: 'img7', x: 0.73193277, y: 0.5, width: 0.10952381, height: 0.5 },
      { id: 'img8', x: 0.84145658, y: 0.5, width: 0.10952381, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.52941176, width: 0.23193277, height: 0.47058824 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-400-h',
    name: '9-400-h',
    images: [
      { id: 'img1', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img2', x: 0.27777778, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.38888889, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.27777778, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.38888889, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.61111111, y: 0, width: 0.22222222, height: 1 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.11111111, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '9-409-s',
    name: '9-409-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-408-s',
    name: '9-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.59090909 },
      { id: 'img2', x: 0, y: 0.59090909, width: 0.15384616, height: 0.40909091 },
      { id: 'img3', x: 0.15384616, y: 0.59090909, width: 0.34615384, height: 0.40909091 },
      { id: 'img4', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img7', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img9', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-407-s',
    name: '9-407-s',
    images: [
      { id: 'img1', x: 0.05681818, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img2', x: 0.27840909, y: 0, width: 0.22159091, height: 0.29545455 },
      { id: 'img3', x: 0.05681818, y: 0.29545455, width: 0.22159091, height: 0.29545454 },
      { id: 'img4', x: 0.27840909, y: 0.29545455, width: 0.22159091, height: 0.29545454 },
      { id: 'img5', x: 0.05681818, y: 0.59090909, width: 0.13636364, height: 0.40909091 },
      { id: 'img6', x: 0.19318182, y: 0.59090909, width: 0.30681818, height: 0.40909091 },
      { id: 'img7', x: 0.5, y: 0, width: 0.44318182, height: 0.59090909 },
      { id: 'img8', x: 0.5, y: 0.59090909, width: 0.13636364, height: 0.40909091 },
      { id: 'img9', x: 0.63636364, y: 0.59090909, width: 0.30681818, height: 0.40909091 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-406-s',
    name: '9-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-405-s',
    name: '9-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11764706, height: 0.34313725 },
      { id: 'img2', x: 0.11764706, y: 0, width: 0.26470588, height: 0.34313725 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.34313725 },
      { id: 'img4', x: 0, y: 0.34313725, width: 0.5, height: 0.65686275 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img7', x: 0.5, y: 0.77142857, width: 0.16428571, height: 0.22857143 },
      { id: 'img8', x: 0.66428571, y: 0.77142857, width: 0.17142858, height: 0.22857143 },
      { id: 'img9', x: 0.83571429, y: 0.77142857, width: 0.16428571, height: 0.22857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-404-s',
    name: '9-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.17307692, height: 0.23420837 },
      { id: 'img2', x: 0.17307692, y: 0, width: 0.32692308, height: 1 },
      { id: 'img3', x: 0, y: 0.23420837, width: 0.17307692, height: 0.53158326 },
      { id: 'img4', x: 0, y: 0.76579163, width: 0.17307692, height: 0.23420837 },
      { id: 'img5', x: 0.5, y: 0, width: 0.11428571, height: 0.33264971 },
      { id: 'img6', x: 0.61428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.33264971, width: 0.11428571, height: 0.33470058 },
      { id: 'img8', x: 0.61428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.66735029, width: 0.11428571, height: 0.33264971 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-403-s',
    name: '9-403-s',
    images: [
      { id: 'img1', x: 0.04273504, y: 0, width: 0.22863248, height: 0.69230769 },
      { id: 'img2', x: 0.27136752, y: 0, width: 0.22863248, height: 0.69230769 },
      { id: 'img3', x: 0.04273504, y: 0.69230769, width: 0.22863248, height: 0.30769231 },
      { id: 'img4', x: 0.27136752, y: 0.69230769, width: 0.22863248, height: 0.30769231 },
      { id: 'img5', x: 0.5, y: 0, width: 0.11215933, height: 0.33333333 },
      { id: 'img6', x: 0.61215933, y: 0, width: 0.11215933, height: 0.33333333 },
      { id: 'img7', x: 0.72431866, y: 0, width: 0.2329463, height: 0.69230769 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.22431866, height: 0.66666667 },
      { id: 'img9', x: 0.72431866, y: 0.69230769, width: 0.2329463, height: 0.30769231 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-402-s',
    name: '9-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img2', x: 0.14772727, y: 0, width: 0.14772728, height: 0.5 },
      { id: 'img3', x: 0.29545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img4', x: 0, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img5', x: 0.14772727, y: 0.5, width: 0.14772728, height: 0.5 },
      { id: 'img6', x: 0.29545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 },
      { id: 'img7', x: 0.5, y: 0, width: 0.29545455, height: 1 },
      { id: 'img8', x: 0.79545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img9', x: 0.79545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-401-s',
    name: '9-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.29545455, height: 1 },
      { id: 'img8', x: 0.79545455, y: 0, width: 0.20454545, height: 0.6923077 },
      { id: 'img9', x: 0.79545455, y: 0.6923077, width: 0.20454545, height: 0.3076923 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-400-s',
    name: '9-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '9-409-v',
    name: '9-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16666667, height: 0.16666666 },
      { id: 'img4', x: 0.66666667, y: 0, width: 0.16666666, height: 0.16666666 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.16666666 },
      { id: 'img6', x: 0.5, y: 0.16666666, width: 0.33333333, height: 0.33333334 },
      { id: 'img7', x: 0.83333333, y: 0.16666666, width: 0.16666667, height: 0.16666667 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.16666667 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-408-v',
    name: '9-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.1969697, height: 0.2 },
      { id: 'img4', x: 0.6969697, y: 0, width: 0.3030303, height: 0.30769231 },
      { id: 'img5', x: 0.5, y: 0.2, width: 0.1969697, height: 0.2 },
      { id: 'img6', x: 0.6969697, y: 0.30769231, width: 0.3030303, height: 0.69230769 },
      { id: 'img7', x: 0.5, y: 0.4, width: 0.1969697, height: 0.2 },
      { id: 'img8', x: 0.5, y: 0.6, width: 0.1969697, height: 0.2 },
      { id: 'img9', x: 0.5, y: 0.8, width: 0.1969697, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-407-v',
    name: '9-407-v',
    images: [
      { id: 'img1', x: 0.0391129, y: 0, width: 0.14181142, height: 0.29032258 },
      { id: 'img2', x: 0.18092432, y: 0, width: 0.31907568, height: 0.29032258 },
      { id: 'img3', x: 0.0391129, y: 0.29032258, width: 0.14181142, height: 0.29032258 },
      { id: 'img4', x: 0.18092432, y: 0.29032258, width: 0.31907568, height: 0.29032258 },
      { id: 'img5', x: 0.0391129, y: 0.58064516, width: 0.4608871, height: 0.41935484 },
      { id: 'img6', x: 0.5, y: 0, width: 0.4608871, height: 0.4 },
      { id: 'img7', x: 0.5, y: 0.4, width: 0.4608871, height: 0.4 },
      { id: 'img8', x: 0.5, y: 0.8, width: 0.23044355, height: 0.2 },
      { id: 'img9', x: 0.73044355, y: 0.8, width: 0.23044355, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-406-v',
    name: '9-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.34615385, height: 0.3150654 },
      { id: 'img2', x: 0.34615385, y: 0, width: 0.15384615, height: 0.3150654 },
      { id: 'img3', x: 0, y: 0.3150654, width: 0.5, height: 0.45793329 },
      { id: 'img4', x: 0, y: 0.77299869, width: 0.25, height: 0.22700131 },
      { id: 'img5', x: 0.25, y: 0.77299869, width: 0.25, height: 0.22700131 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.42899027 },
      { id: 'img7', x: 0.5, y: 0.42899027, width: 0.20454545, height: 0.17630002 },
      { id: 'img8', x: 0.70454545, y: 0.42899027, width: 0.29545455, height: 0.57100973 },
      { id: 'img9', x: 0.5, y: 0.60529029, width: 0.20454545, height: 0.39470971 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-405-v',
    name: '9-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.52941177 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.52941177 },
      { id: 'img3', x: 0, y: 0.52941177, width: 0.25, height: 0.23529411 },
      { id: 'img4', x: 0.25, y: 0.52941177, width: 0.25, height: 0.23529411 },
      { id: 'img5', x: 0, y: 0.76470588, width: 0.25, height: 0.23529412 },
      { id: 'img6', x: 0.25, y: 0.76470588, width: 0.25, height: 0.23529412 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.47058823 },
      { id: 'img8', x: 0.5, y: 0.47058823, width: 0.25, height: 0.52941177 },
      { id: 'img9', x: 0.75, y: 0.47058823, width: 0.25, height: 0.52941177 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-404-v',
    name: '9-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24675325, height: 0.22807018 },
      { id: 'img2', x: 0.24675325, y: 0, width: 0.25324675, height: 0.22807018 },
      { id: 'img3', x: 0, y: 0.22807018, width: 0.5, height: 0.45614035 },
      { id: 'img4', x: 0, y: 0.68421053, width: 0.34415584, height: 0.31578947 },
      { id: 'img5', x: 0.34415584, y: 0.68421053, width: 0.15584416, height: 0.31578947 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25333333, height: 0.5 },
      { id: 'img7', x: 0.75333333, y: 0, width: 0.24666667, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25333333, height: 0.5 },
      { id: 'img9', x: 0.75333333, y: 0.5, width: 0.24666667, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-403-v',
    name: '9-403-v',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img2', x: 0.0625, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img3', x: 0.0625, y: 0.66666667, width: 0.375, height: 0.33333333 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-402-v',
    name: '9-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.24264706, height: 0.5 },
      { id: 'img6', x: 0.74264706, y: 0, width: 0.25735294, height: 0.23529412 },
      { id: 'img7', x: 0.74264706, y: 0.23529412, width: 0.25735294, height: 0.52941176 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.24264706, height: 0.5 },
      { id: 'img9', x: 0.74264706, y: 0.76470588, width: 0.25735294, height: 0.23529412 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-401-v',
    name: '9-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.52941176 },
      { id: 'img3', x: 0, y: 0.52941176, width: 0.5, height: 0.47058824 },
      { id: 'img4', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img9', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '9-400-v',
    name: '9-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.53571429, y: 0, width: 0.21428571, height: 0.42857143 },
      { id: 'img6', x: 0.75, y: 0, width: 0.21428571, height: 0.42857143 },
      { id: 'img7', x: 0.53571429, y: 0.42857143, width: 0.14285714, height: 0.28571428 },
      { id: 'img8', x: 0.67857143, y: 0.42857143, width: 0.28571428, height: 0.57142857 },
      { id: 'img9', x: 0.53571429, y: 0.71428571, width: 0.14285714, height: 0.28571429 }
    ],
    classification: ['VERTICAL']
  }
];
