/*
 * Supplies the static table of two-picture spread arrangements, using fractions of the full spread
 * for position and size. Unlike a strict one-picture-per-half scheme, some entries let a slot
 * cross the middle at x 0.5 (2-1, 2-49), and others put both pictures in the same half (2-48,
 * 2-50). Classification is a list here because one geometry may serve several values: 2-0 carries
 * all three, while 2-58 carries only SQUARE. Ids are labels rather than positions, since they have
 * gaps and 2-H5 comes before 2-H4, so look an entry up by id and not by index.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Entries ending in -r or -reversed mirror their base: slots swap places and each new x is 1 - x -
 * width, so edit both together. For 2-40, 1 - 0.6 - 0.3 gives the 0.1 in 2-40-r. 2-24-v, 2-25-v
 * and 2-26-v keep their base's x and width but change y and height. Many small slots are centred
 * in their half: in 2-20, 0.5 + (0.5 - 0.25) / 2 = 0.625. Others centre in the space left over: in
 * 2-18, 0.05033828 + 0.35 + 0.05033828 = 0.45067656, where img2 begins. The readonly type stops
 * callers reordering the array at compile time, not at runtime.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '2-0',
    name: '2-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-1',
    name: '2-1',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.6667, height: 1 },
      { id: 'img2', x: 0.6667, y: 0, width: 0.3333, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-2',
    name: '2-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3333, height: 1 },
      { id: 'img2', x: 0.3333, y: 0, width: 0.6667, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-3',
    name: '2-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 },
      { id: 'img2', x: 0.73333333, y: 0.3, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-4',
    name: '2-4',
    images: [
      { id: 'img1', x: 0.06666667, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-H5',
    name: '2-H5',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.65, y: 0.2, width: 0.2, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H4',
    name: '2-H4',
    images: [
      { id: 'img1', x: 0.15, y: 0.2, width: 0.2, height: 0.6 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H6',
    name: '2-H6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.63888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H7',
    name: '2-H7',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H9',
    name: '2-H9',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.67222222, y: 0.15, width: 0.15555556, height: 0.7 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H8',
    name: '2-H8',
    images: [
      { id: 'img1', x: 0.17222222, y: 0.15, width: 0.15555556, height: 0.7 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H10',
    name: '2-H10',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H11',
    name: '2-H11',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H13',
    name: '2-H13',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.6675, y: 0.335, width: 0.165, height: 0.33 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H12',
    name: '2-H12',
    images: [
      { id: 'img1', x: 0.1675, y: 0.335, width: 0.165, height: 0.33 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H14',
    name: '2-H14',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.701875, height: 1 },
      { id: 'img2', x: 0.77357639, y: 0.14625, width: 0.15472222, height: 0.69625 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-H14-reversed',
    name: '2-H14-reversed',
    images: [
      { id: 'img1', x: 0.07170139, y: 0.14625, width: 0.15472222, height: 0.69625 },
      { id: 'img2', x: 0.298125, y: 0, width: 0.701875, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-11',
    name: '2-11',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.58333333, y: 0, width: 0.33333334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-12',
    name: '2-12',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-14',
    name: '2-14',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.4, height: 0.9 },
      { id: 'img2', x: 0.57, y: 0.14, width: 0.36, height: 0.72 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-16',
    name: '2-16',
    images: [
      { id: 'img1', x: 0.04, y: 0.22, width: 0.42, height: 0.56 },
      { id: 'img2', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '2-17',
    name: '2-17',
    images: [
      { id: 'img1', x: 0.07, y: 0.14, width: 0.36, height: 0.72 },
      { id: 'img2', x: 0.55, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-18',
    name: '2-18',
    images: [
      { id: 'img1', x: 0.05033828, y: 0.15, width: 0.35, height: 0.7 },
      { id: 'img2', x: 0.45067656, y: 0, width: 0.54932344, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-19',
    name: '2-19',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.54932344, height: 1 },
      { id: 'img2', x: 0.59966172, y: 0.15, width: 0.35, height: 0.7 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-20',
    name: '2-20',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.625, y: 0.25, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-21',
    name: '2-21',
    images: [
      { id: 'img1', x: 0.125, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-22',
    name: '2-22',
    images: [
      { id: 'img1', x: 0.0875, y: 0.175, width: 0.325, height: 0.65 },
      { id: 'img2', x: 0.5875, y: 0.175, width: 0.325, height: 0.65 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-23',
    name: '2-23',
    images: [
      { id: 'img1', x: 0, y: 0.06, width: 0.44, height: 0.88 },
      { id: 'img2', x: 0.56, y: 0.06, width: 0.44, height: 0.88 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-24',
    name: '2-24',
    images: [
      { id: 'img1', x: 0, y: 0.1, width: 0.5, height: 0.8 },
      { id: 'img2', x: 0.5, y: 0.1, width: 0.5, height: 0.8 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '2-24-v',
    name: '2-24-v',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-25',
    name: '2-25',
    images: [
      { id: 'img1', x: 0.05850247, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.45033828, y: 0, width: 0.54966172, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-25-v',
    name: '2-25-v',
    images: [
      { id: 'img1', x: 0.05850247, y: 0.15, width: 0.33333334, height: 0.7 },
      { id: 'img2', x: 0.45033828, y: 0, width: 0.54966172, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-26',
    name: '2-26',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.54932344, height: 1 },
      { id: 'img2', x: 0.60799505, y: 0, width: 0.33333334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-26-v',
    name: '2-26-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.54932344, height: 1 },
      { id: 'img2', x: 0.60799505, y: 0.15, width: 0.33333334, height: 0.7 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-27-v',
    name: '2-27-v',
    images: [
      { id: 'img1', x: 0.21875, y: 0, width: 0.5625, height: 0.5 },
      { id: 'img2', x: 0.21875, y: 0.5, width: 0.5625, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-31',
    name: '2-31',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.63888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '2-32',
    name: '2-32',
    images: [
      { id: 'img1', x: 0.08333333, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.5875, y: 0.175, width: 0.325, height: 0.65 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-32-r',
    name: '2-32-r',
    images: [
      { id: 'img1', x: 0.0875, y: 0.175, width: 0.325, height: 0.65 },
      { id: 'img2', x: 0.58333333, y: 0, width: 0.33333334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-33',
    name: '2-33',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.625, y: 0.25, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-33-r',
    name: '2-33-r',
    images: [
      { id: 'img1', x: 0.125, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-34',
    name: '2-34',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.65833333, y: 0.225, width: 0.18333334, height: 0.55 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-34-r',
    name: '2-34-r',
    images: [
      { id: 'img1', x: 0.15833333, y: 0.225, width: 0.18333334, height: 0.55 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-35',
    name: '2-35',
    images: [
      { id: 'img1', x: 0, y: 0.13, width: 0.5, height: 0.74 },
      { id: 'img2', x: 0.5875, y: 0.175, width: 0.325, height: 0.65 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-35-r',
    name: '2-35-r',
    images: [
      { id: 'img1', x: 0.0875, y: 0.175, width: 0.325, height: 0.65 },
      { id: 'img2', x: 0.5, y: 0.13, width: 0.5, height: 0.74 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-36',
    name: '2-36',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666666, height: 1 },
      { id: 'img2', x: 0.66666666, y: 0, width: 0.33333334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-36-r',
    name: '2-36-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 1 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.66666666, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-37',
    name: '2-37',
    images: [
      { id: 'img1', x: 0, y: 0.09416667, width: 0.60875, height: 0.81166666 },
      { id: 'img2', x: 0.60875, y: 0.09416667, width: 0.39125, height: 0.81166666 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-37-r',
    name: '2-37-r',
    images: [
      { id: 'img1', x: 0, y: 0.09416667, width: 0.39125, height: 0.81166666 },
      { id: 'img2', x: 0.39125, y: 0.09416667, width: 0.60875, height: 0.81166666 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '2-38',
    name: '2-38',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0.27777778, width: 0.5, height: 0.44444444 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-38-r',
    name: '2-38-r',
    images: [
      { id: 'img1', x: 0, y: 0.27777778, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-39',
    name: '2-39',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.23333333, width: 0.4, height: 0.53333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-39-r',
    name: '2-39-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.23333333, width: 0.4, height: 0.53333334 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-40',
    name: '2-40',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.6, y: 0.2, width: 0.3, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-40-r',
    name: '2-40-r',
    images: [
      { id: 'img1', x: 0.1, y: 0.2, width: 0.3, height: 0.6 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-41',
    name: '2-41',
    images: [
      { id: 'img1', x: 0.06, y: 0.12, width: 0.38, height: 0.76 },
      { id: 'img2', x: 0.53, y: 0.30444444, width: 0.44, height: 0.39111112 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-41-r',
    name: '2-41-r',
    images: [
      { id: 'img1', x: 0.03, y: 0.30444444, width: 0.44, height: 0.39111112 },
      { id: 'img2', x: 0.56, y: 0.12, width: 0.38, height: 0.76 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-42',
    name: '2-42',
    images: [
      { id: 'img1', x: 0, y: 0.27777778, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0.5, y: 0.27777778, width: 0.5, height: 0.44444444 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-43',
    name: '2-43',
    images: [
      { id: 'img1', x: 0.05625, y: 0.1125, width: 0.3875, height: 0.775 },
      { id: 'img2', x: 0.55625, y: 0.1125, width: 0.3875, height: 0.775 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-44',
    name: '2-44',
    images: [
      { id: 'img1', x: 0.03, y: 0.30444444, width: 0.44, height: 0.39111112 },
      { id: 'img2', x: 0.53, y: 0.30444444, width: 0.44, height: 0.39111112 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-45',
    name: '2-45',
    images: [
      { id: 'img1', x: 0.0375, y: 0.21666667, width: 0.425, height: 0.56666666 },
      { id: 'img2', x: 0.5375, y: 0.21666667, width: 0.425, height: 0.56666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-46',
    name: '2-46',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 },
      { id: 'img2', x: 0.56, y: 0.33111111, width: 0.38, height: 0.33777778 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-46-r',
    name: '2-46-r',
    images: [
      { id: 'img1', x: 0.06, y: 0.33111111, width: 0.38, height: 0.33777778 },
      { id: 'img2', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-47',
    name: '2-47',
    images: [
      { id: 'img1', x: 0.11, y: 0.22, width: 0.28, height: 0.56 },
      { id: 'img2', x: 0.61, y: 0.22, width: 0.28, height: 0.56 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-48',
    name: '2-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-49',
    name: '2-49',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-50',
    name: '2-50',
    images: [
      { id: 'img1', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-51',
    name: '2-51',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-52',
    name: '2-52',
    images: [
      { id: 'img1', x: 0.3125, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.3125, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-53',
    name: '2-53',
    images: [
      { id: 'img1', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-54',
    name: '2-54',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-55',
    name: '2-55',
    images: [
      { id: 'img1', x: 0.375, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.375, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-56',
    name: '2-56',
    images: [
      { id: 'img1', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '2-58',
    name: '2-58',
    images: [
      { id: 'img1', x: 0, y: 0.13, width: 0.5, height: 0.74 },
      { id: 'img2', x: 0.5, y: 0.13, width: 0.5, height: 0.74 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '2-402-s',
    name: '2-402-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.21, width: 0.435, height: 0.58 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '2-401-s',
    name: '2-401-s',
    images: [
      { id: 'img1', x: 0.105, y: 0.065, width: 0.29, height: 0.87 },
      { id: 'img2', x: 0.5325, y: 0.21, width: 0.435, height: 0.58 }
    ],
    classification: ['SQUARE']
  }
];
