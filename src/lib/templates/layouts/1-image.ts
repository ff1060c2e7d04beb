import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '1-0',
    name: '1-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-H1',
    name: '1-H1',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H2',
    name: '1-H2',
    images: [
      { id: 'img1', x: 0.5625, y: 0.1375, width: 0.375, height: 0.725 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H3',
    name: '1-H3',
    images: [
      { id: 'img1', x: 0.0625, y: 0.1375, width: 0.375, height: 0.725 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-1',
    name: '1-1',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-2',
    name: '1-2',
    images: [
      { id: 'img1', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-3',
    name: '1-3',
    images: [
      { id: 'img1', x: 0.1, y: 0, width: 0.8, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-4',
    name: '1-4',
    images: [
      { id: 'img1', x: 0.05, y: 0.05, width: 0.9, height: 0.9 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-5',
    name: '1-5',
    images: [
      { id: 'img1', x: 0.1625, y: 0.05, width: 0.675, height: 0.9 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-6',
    name: '1-6',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.75, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-7',
    name: '1-7',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.75, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-8',
    name: '1-8',
    images: [
      { id: 'img1', x: 0.16666667, y: 0.16666667, width: 0.66666666, height: 0.66666666 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-9',
    name: '1-9',
    images: [
      { id: 'img1', x: 0, y: 0.1, width: 0.8, height: 0.8 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-10',
    name: '1-10',
    images: [
      { id: 'img1', x: 0.2, y: 0.1, width: 0.8, height: 0.8 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-11',
    name: '1-11',
    images: [
      { id: 'img1', x: 0.275, y: 0.05, width: 0.45, height: 0.9 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-12',
    name: '1-12',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-13',
    name: '1-13',
    images: [
      { id: 'img1', x: 0.33333333, y: 0, width: 0.66666667, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-H5',
    name: '1-H5',
    images: [
      { id: 'img1', x: 0.63888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H6',
    name: '1-H6',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H7',
    name: '1-H7',
    images: [
      { id: 'img1', x: 0.2, y: 0.05, width: 0.6, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H72',
    name: '1-H72',
    images: [
      { id: 'img1', x: 0.26296296, y: 0.1, width: 0.47407408, height: 0.8 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H73',
    name: '1-H73',
    images: [
      { id: 'img1', x: 0.6075, y: 0.215, width: 0.285, height: 0.57 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H74',
    name: '1-H74',
    images: [
      { id: 'img1', x: 0.1075, y: 0.215, width: 0.285, height: 0.57 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H8',
    name: '1-H8',
    images: [
      { id: 'img1', x: 0.65, y: 0.05, width: 0.2, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H9',
    name: '1-H9',
    images: [
      { id: 'img1', x: 0.15, y: 0.05, width: 0.2, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H10',
    name: '1-H10',
    images: [
      { id: 'img1', x: 0.18, y: 0.29, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-H11',
    name: '1-H11',
    images: [
      { id: 'img1', x: 0.68, y: 0.29, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-16',
    name: '1-16',
    images: [
      { id: 'img1', x: 0.325, y: 0.15, width: 0.35, height: 0.7 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-18',
    name: '1-18',
    images: [
      { id: 'img1', x: 0.1, y: 0.1, width: 0.8, height: 0.8 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '1-18-v',
    name: '1-18-v',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.9, height: 0.8 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-19',
    name: '1-19',
    images: [
      { id: 'img1', x: 0, y: 0.13, width: 0.5, height: 0.74 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-20',
    name: '1-20',
    images: [
      { id: 'img1', x: 0.5, y: 0.13, width: 0.5, height: 0.74 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-21',
    name: '1-21',
    images: [
      { id: 'img1', x: 0.36666667, y: 0.1, width: 0.26666666, height: 0.8 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-22',
    name: '1-22',
    images: [
      { id: 'img1', x: 0.35, y: 0.2, width: 0.3, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-25',
    name: '1-25',
    images: [
      { id: 'img1', x: 0.1, y: 0.25, width: 0.3, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-26-000',
    name: '1-26-000',
    images: [
      { id: 'img1', x: 0.1, y: 0.25, width: 0.3, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-26',
    name: '1-26',
    images: [
      { id: 'img1', x: 0.6, y: 0.25, width: 0.3, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-27',
    name: '1-27',
    images: [
      { id: 'img1', x: 0.125, y: 0.1, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-28',
    name: '1-28',
    images: [
      { id: 'img1', x: 0.125, y: 0.4, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-29',
    name: '1-29',
    images: [
      { id: 'img1', x: 0.625, y: 0.1, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-30',
    name: '1-30',
    images: [
      { id: 'img1', x: 0.625, y: 0.4, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-31-000',
    name: '1-31-000',
    images: [
      { id: 'img1', x: 0.14, y: 0.17, width: 0.22, height: 0.66 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-31',
    name: '1-31',
    images: [
      { id: 'img1', x: 0.64, y: 0.17, width: 0.22, height: 0.66 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-32',
    name: '1-32',
    images: [
      { id: 'img1', x: 0.1, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-32-r',
    name: '1-32-r',
    images: [
      { id: 'img1', x: 0.5, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-33',
    name: '1-33',
    images: [
      { id: 'img1', x: 0.33333333, y: 0, width: 0.33333334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-34',
    name: '1-34',
    images: [
      { id: 'img1', x: 0.5, y: 0.05, width: 0.4, height: 0.9 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-35',
    name: '1-35',
    images: [
      { id: 'img1', x: 0.09875, y: 0.09875, width: 0.40125, height: 0.8025 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-36',
    name: '1-36',
    images: [
      { id: 'img1', x: 0.25, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '1-37',
    name: '1-37',
    images: [
      { id: 'img1', x: 0.625, y: 0.125, width: 0.375, height: 0.75 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-38',
    name: '1-38',
    images: [
      { id: 'img1', x: 0.10833333, y: 0.075, width: 0.28333334, height: 0.85 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-39',
    name: '1-39',
    images: [
      { id: 'img1', x: 0.33333333, y: 0.125, width: 0.33333334, height: 0.75 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-40',
    name: '1-40',
    images: [
      { id: 'img1', x: 0.05955556, y: 0.0715, width: 0.38088888, height: 0.857 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-41',
    name: '1-41',
    images: [
      { id: 'img1', x: 0.55955556, y: 0.0715, width: 0.38088888, height: 0.857 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '1-44',
    name: '1-44',
    images: [
      { id: 'img1', x: 0.04, y: 0.22, width: 0.42, height: 0.56 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-44-r',
    name: '1-44-r',
    images: [
      { id: 'img1', x: 0.54, y: 0.22, width: 0.42, height: 0.56 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-45-s',
    name: '1-45-s',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-46-s',
    name: '1-46-s',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-46-s-r',
    name: '1-46-s-r',
    images: [
      { id: 'img1', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-47-s',
    name: '1-47-s',
    images: [
      { id: 'img1', x: 0.1, y: 0.2, width: 0.3, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-47-s-r',
    name: '1-47-s-r',
    images: [
      { id: 'img1', x: 0.6, y: 0.2, width: 0.3, height: 0.6 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-48-s',
    name: '1-48-s',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-48-s-r',
    name: '1-48-s-r',
    images: [
      { id: 'img1', x: 0.5375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-48-s-r-m',
    name: '1-48-s-r-m',
    images: [
      { id: 'img1', x: 0.2875, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-49-s',
    name: '1-49-s',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '1-52',
    name: '1-52',
    images: [
      { id: 'img1', x: 0, y: 0.05555556, width: 1, height: 0.88888888 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-53',
    name: '1-53',
    images: [
      { id: 'img1', x: 0.125, y: 0.16666667, width: 0.75, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-54',
    name: '1-54',
    images: [
      { id: 'img1', x: 0.2, y: 0.1, width: 0.6, height: 0.8 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-55',
    name: '1-55',
    images: [
      { id: 'img1', x: 0.275, y: 0.2, width: 0.45, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-56',
    name: '1-56',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.9, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-57',
    name: '1-57',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 1, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-59',
    name: '1-59',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.75, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-60',
    name: '1-60',
    images: [
      { id: 'img1', x: 0.25, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-61',
    name: '1-61',
    images: [
      { id: 'img1', x: 0.21875, y: 0.25, width: 0.5625, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-62',
    name: '1-62',
    images: [
      { id: 'img1', x: 0.06, y: 0.12, width: 0.38, height: 0.76 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-62-r',
    name: '1-62-r',
    images: [
      { id: 'img1', x: 0.56, y: 0.12, width: 0.38, height: 0.76 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-64',
    name: '1-64',
    images: [
      { id: 'img1', x: 0.03, y: 0.30444444, width: 0.44, height: 0.39111112 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-64-r',
    name: '1-64-r',
    images: [
      { id: 'img1', x: 0.53, y: 0.30444444, width: 0.44, height: 0.39111112 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-66',
    name: '1-66',
    images: [
      { id: 'img1', x: 0.0375, y: 0.21666667, width: 0.425, height: 0.56666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-67-r',
    name: '1-67-r',
    images: [
      { id: 'img1', x: 0.5375, y: 0.21666667, width: 0.425, height: 0.56666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-69',
    name: '1-69',
    images: [
      { id: 'img1', x: 0.025, y: 0.03333333, width: 0.45, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-69-2',
    name: '1-69-2',
    images: [
      { id: 'img1', x: 0.025, y: 0.36666667, width: 0.45, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-69-2-r',
    name: '1-69-2-r',
    images: [
      { id: 'img1', x: 0.525, y: 0.36666667, width: 0.45, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-70',
    name: '1-70',
    images: [
      { id: 'img1', x: 0.525, y: 0.03333333, width: 0.45, height: 0.6 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-71',
    name: '1-71',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '1-71-r',
    name: '1-71-r',
    images: [
      { id: 'img1', x: 0.5, y: 0.16666667, width: 0.5, height: 0.66666666 }
    ],
    classification: ['VERTICAL']
  }
];
