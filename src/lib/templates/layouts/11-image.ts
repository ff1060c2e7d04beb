import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '11-0',
    name: '11-0',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.425, height: 0.85 },
      { id: 'img2', x: 0.5375, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img3', x: 0.64375, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img4', x: 0.75, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img5', x: 0.85625, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img6', x: 0.5375, y: 0.2875, width: 0.2125, height: 0.425 },
      { id: 'img7', x: 0.75, y: 0.2875, width: 0.2125, height: 0.425 },
      { id: 'img8', x: 0.5375, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img9', x: 0.64375, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img10', x: 0.75, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img11', x: 0.85625, y: 0.7125, width: 0.10625, height: 0.2125 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-0-v',
    name: '11-0-v',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img2', x: 0.5475, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img3', x: 0.75, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img4', x: 0.5475, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img5', x: 0.75, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img6', x: 0.5475, y: 0.41, width: 0.2025, height: 0.18 },
      { id: 'img7', x: 0.75, y: 0.41, width: 0.2025, height: 0.18 },
      { id: 'img8', x: 0.5475, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img9', x: 0.75, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img10', x: 0.5475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img11', x: 0.75, y: 0.77, width: 0.2025, height: 0.18 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-0-v-reversed',
    name: '11-0-v-reversed',
    images: [
      { id: 'img1', x: 0.0475, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img3', x: 0.0475, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img4', x: 0.25, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img5', x: 0.0475, y: 0.41, width: 0.2025, height: 0.18 },
      { id: 'img6', x: 0.25, y: 0.41, width: 0.2025, height: 0.18 },
      { id: 'img7', x: 0.0475, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img8', x: 0.25, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img9', x: 0.0475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img10', x: 0.25, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img11', x: 0.525, y: 0.05, width: 0.45, height: 0.9 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-0-v2',
    name: '11-0-v2',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.675, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.825, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img6', x: 0.525, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img7', x: 0.675, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img8', x: 0.825, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img9', x: 0.525, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img10', x: 0.675, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img11', x: 0.825, y: 0.65, width: 0.15, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-0-v2-reversed',
    name: '11-0-v2-reversed',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img2', x: 0.175, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.325, y: 0.05, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.025, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.175, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img6', x: 0.325, y: 0.35, width: 0.15, height: 0.3 },
      { id: 'img7', x: 0.025, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img8', x: 0.175, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img9', x: 0.325, y: 0.65, width: 0.15, height: 0.3 },
      { id: 'img10', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img11', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-1',
    name: '11-1',
    images: [
      { id: 'img1', x: 0.0375, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img2', x: 0.14375, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img3', x: 0.25, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img4', x: 0.35625, y: 0.075, width: 0.10625, height: 0.2125 },
      { id: 'img5', x: 0.0375, y: 0.2875, width: 0.2125, height: 0.425 },
      { id: 'img6', x: 0.25, y: 0.2875, width: 0.2125, height: 0.425 },
      { id: 'img7', x: 0.0375, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img8', x: 0.14375, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img9', x: 0.25, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img10', x: 0.35625, y: 0.7125, width: 0.10625, height: 0.2125 },
      { id: 'img11', x: 0.5375, y: 0.075, width: 0.425, height: 0.85 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-6-v2',
    name: '11-6-v2',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img3', x: 0.25, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img4', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.525, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img7', x: 0.75, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img8', x: 0.525, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img9', x: 0.75, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img10', x: 0.525, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img11', x: 0.75, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-6-v2-reversed',
    name: '11-6-v2-reversed',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.3 },
      { id: 'img3', x: 0.025, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img4', x: 0.25, y: 0.35, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img7', x: 0.525, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img8', x: 0.525, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img9', x: 0.75, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img10', x: 0.525, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img11', x: 0.75, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-7',
    name: '11-7',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.75, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.875, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.625, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.625, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-8',
    name: '11-8',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.375, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-11',
    name: '11-11',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.2 },
      { id: 'img2', x: 0, y: 0.2, width: 0.25, height: 0.2 },
      { id: 'img3', x: 0, y: 0.4, width: 0.25, height: 0.2 },
      { id: 'img4', x: 0, y: 0.6, width: 0.25, height: 0.2 },
      { id: 'img5', x: 0, y: 0.8, width: 0.25, height: 0.2 },
      { id: 'img6', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.2 },
      { id: 'img8', x: 0.75, y: 0.2, width: 0.25, height: 0.2 },
      { id: 'img9', x: 0.75, y: 0.4, width: 0.25, height: 0.2 },
      { id: 'img10', x: 0.75, y: 0.6, width: 0.25, height: 0.2 },
      { id: 'img11', x: 0.75, y: 0.8, width: 0.25, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-35',
    name: '11-35',
    images: [
      { id: 'img1', x: 0.061835, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.061835, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.49867, y: 0, width: 0.16688, height: 0.34187 },
      { id: 'img4', x: 0.66555, y: 0, width: 0.16707, height: 0.34187 },
      { id: 'img5', x: 0.83262, y: 0, width: 0.16738, height: 0.34187 },
      { id: 'img6', x: 0.49867, y: 0.34187, width: 0.16688, height: 0.31625 },
      { id: 'img7', x: 0.66555, y: 0.34187, width: 0.16707, height: 0.31625 },
      { id: 'img8', x: 0.83262, y: 0.34187, width: 0.16738, height: 0.31625 },
      { id: 'img9', x: 0.49867, y: 0.65812, width: 0.16688, height: 0.34188 },
      { id: 'img10', x: 0.66555, y: 0.65812, width: 0.16707, height: 0.34188 },
      { id: 'img11', x: 0.83262, y: 0.65812, width: 0.16738, height: 0.34188 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-35-r',
    name: '11-35-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16738, height: 0.34187 },
      { id: 'img2', x: 0.16738, y: 0, width: 0.16707, height: 0.34187 },
      { id: 'img3', x: 0.33445, y: 0, width: 0.16688, height: 0.34187 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.16738, height: 0.31625 },
      { id: 'img5', x: 0.16738, y: 0.34187, width: 0.16707, height: 0.31625 },
      { id: 'img6', x: 0.33445, y: 0.34187, width: 0.16688, height: 0.31625 },
      { id: 'img7', x: 0, y: 0.65812, width: 0.16738, height: 0.34188 },
      { id: 'img8', x: 0.16738, y: 0.65812, width: 0.16707, height: 0.34188 },
      { id: 'img9', x: 0.33445, y: 0.65812, width: 0.16688, height: 0.34188 },
      { id: 'img10', x: 0.563165, y: 0, width: 0.375, height: 0.5 },
      { id: 'img11', x: 0.563165, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-36',
    name: '11-36',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.75, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-36-r',
    name: '11-36-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.25, y: 0.25, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.375, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-37',
    name: '11-37',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.535, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img3', x: 0.69625, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img4', x: 0.80375, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img5', x: 0.535, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.67833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img7', x: 0.82166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img8', x: 0.535, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.6425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-37-r',
    name: '11-37-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img2', x: 0.19625, y: 0.07, width: 0.1075, height: 0.215 },
      { id: 'img3', x: 0.30375, y: 0.07, width: 0.16125, height: 0.215 },
      { id: 'img4', x: 0.035, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img5', x: 0.17833333, y: 0.285, width: 0.14333334, height: 0.43 },
      { id: 'img6', x: 0.32166667, y: 0.285, width: 0.14333333, height: 0.43 },
      { id: 'img7', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.25, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.3575, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img11', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-38',
    name: '11-38',
    images: [
      { id: 'img1', x: 0.02, y: 0.19333333, width: 0.46, height: 0.61333334 },
      { id: 'img2', x: 0.52, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img3', x: 0.612, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img4', x: 0.704, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img5', x: 0.796, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img6', x: 0.888, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img7', x: 0.52, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img8', x: 0.612, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img9', x: 0.704, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img10', x: 0.796, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img11', x: 0.888, y: 0.5, width: 0.092, height: 0.276 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-38-r',
    name: '11-38-r',
    images: [
      { id: 'img1', x: 0.02, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img2', x: 0.112, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img3', x: 0.204, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img4', x: 0.296, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img5', x: 0.388, y: 0.224, width: 0.092, height: 0.276 },
      { id: 'img6', x: 0.02, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img7', x: 0.112, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img8', x: 0.204, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img9', x: 0.296, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img10', x: 0.388, y: 0.5, width: 0.092, height: 0.276 },
      { id: 'img11', x: 0.52, y: 0.19333333, width: 0.46, height: 0.61333334 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-39',
    name: '11-39',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.58125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img3', x: 0.58125, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img4', x: 0.69375, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img5', x: 0.80625, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img6', x: 0.58125, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img7', x: 0.69375, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img8', x: 0.80625, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img9', x: 0.58125, y: 0.8, width: 0.1125, height: 0.15 },
      { id: 'img10', x: 0.69375, y: 0.8, width: 0.1125, height: 0.15 },
      { id: 'img11', x: 0.80625, y: 0.8, width: 0.1125, height: 0.15 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-39-r',
    name: '11-39-r',
    images: [
      { id: 'img1', x: 0.08125, y: 0.05, width: 0.3375, height: 0.45 },
      { id: 'img2', x: 0.08125, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img3', x: 0.19375, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img4', x: 0.30625, y: 0.5, width: 0.1125, height: 0.15 },
      { id: 'img5', x: 0.08125, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img6', x: 0.19375, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img7', x: 0.30625, y: 0.65, width: 0.1125, height: 0.15 },
      { id: 'img8', x: 0.08125, y: 0.8, width: 0.1125, height: 0.15 },
      { id: 'img9', x: 0.19375, y: 0.8, width: 0.1125, height: 0.15 },
      { id: 'img10', x: 0.30625, y: 0.8, width: 0.1125, height: 0.15 },
      { id: 'img11', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-40',
    name: '11-40',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img5', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img11', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-40-r',
    name: '11-40-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img11', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-41',
    name: '11-41',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img6', x: 0.535, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.67833333, y: 0.35666667, width: 0.14333334, height: 0.28666666 },
      { id: 'img8', x: 0.82166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img9', x: 0.535, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img10', x: 0.67833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img11', x: 0.82166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-41-r',
    name: '11-41-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.28666667 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.28666667 },
      { id: 'img4', x: 0.035, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img5', x: 0.17833333, y: 0.35666667, width: 0.14333334, height: 0.28666666 },
      { id: 'img6', x: 0.32166667, y: 0.35666667, width: 0.14333333, height: 0.28666666 },
      { id: 'img7', x: 0.035, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img8', x: 0.17833333, y: 0.64333333, width: 0.14333334, height: 0.28666667 },
      { id: 'img9', x: 0.32166667, y: 0.64333333, width: 0.14333333, height: 0.28666667 },
      { id: 'img10', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img11', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-42',
    name: '11-42',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img3', x: 0.52, y: 0.155, width: 0.15333333, height: 0.23 },
      { id: 'img4', x: 0.67333333, y: 0.155, width: 0.15333334, height: 0.23 },
      { id: 'img5', x: 0.82666667, y: 0.155, width: 0.15333333, height: 0.23 },
      { id: 'img6', x: 0.52, y: 0.385, width: 0.15333333, height: 0.23 },
      { id: 'img7', x: 0.67333333, y: 0.385, width: 0.15333334, height: 0.23 },
      { id: 'img8', x: 0.82666667, y: 0.385, width: 0.15333333, height: 0.23 },
      { id: 'img9', x: 0.52, y: 0.615, width: 0.15333333, height: 0.23 },
      { id: 'img10', x: 0.67333333, y: 0.615, width: 0.15333334, height: 0.23 },
      { id: 'img11', x: 0.82666667, y: 0.615, width: 0.15333333, height: 0.23 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-42-r',
    name: '11-42-r',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.15333333, height: 0.23 },
      { id: 'img2', x: 0.17333333, y: 0.155, width: 0.15333334, height: 0.23 },
      { id: 'img3', x: 0.32666667, y: 0.155, width: 0.15333333, height: 0.23 },
      { id: 'img4', x: 0.02, y: 0.385, width: 0.15333333, height: 0.23 },
      { id: 'img5', x: 0.17333333, y: 0.385, width: 0.15333334, height: 0.23 },
      { id: 'img6', x: 0.32666667, y: 0.385, width: 0.15333333, height: 0.23 },
      { id: 'img7', x: 0.02, y: 0.615, width: 0.15333333, height: 0.23 },
      { id: 'img8', x: 0.17333333, y: 0.615, width: 0.15333334, height: 0.23 },
      { id: 'img9', x: 0.32666667, y: 0.615, width: 0.15333333, height: 0.23 },
      { id: 'img10', x: 0.52, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img11', x: 0.75, y: 0.155, width: 0.23, height: 0.69 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-43',
    name: '11-43',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.85, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.75, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img11', x: 0.85, y: 0.7, width: 0.1, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-43-r',
    name: '11-43-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img4', x: 0.15, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.05, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.15, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img9', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img10', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-44',
    name: '11-44',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img6', x: 0.7, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.8, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img8', x: 0.55, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img9', x: 0.85, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.85, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img11', x: 0.85, y: 0.7, width: 0.1, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-44-r',
    name: '11-44-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img2', x: 0.2, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.05, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.15, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img6', x: 0.05, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.05, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img9', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img10', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img11', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-45',
    name: '11-45',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.645, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.75, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.855, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.29, width: 0.21, height: 0.63 },
      { id: 'img8', x: 0.75, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img9', x: 0.855, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img10', x: 0.75, y: 0.605, width: 0.105, height: 0.315 },
      { id: 'img11', x: 0.855, y: 0.605, width: 0.105, height: 0.315 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-45-r',
    name: '11-45-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img2', x: 0.145, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.25, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.355, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.04, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img6', x: 0.145, y: 0.29, width: 0.105, height: 0.315 },
      { id: 'img7', x: 0.25, y: 0.29, width: 0.21, height: 0.63 },
      { id: 'img8', x: 0.04, y: 0.605, width: 0.105, height: 0.315 },
      { id: 'img9', x: 0.145, y: 0.605, width: 0.105, height: 0.315 },
      { id: 'img10', x: 0.61, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img11', x: 0.61, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-46',
    name: '11-46',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img5', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img8', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img9', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img10', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img11', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-46-r',
    name: '11-46-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img8', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img9', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img10', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img11', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-47',
    name: '11-47',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.25, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.0328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img4', x: 0.17760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img5', x: 0.32239583, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img6', x: 0.5328125, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img7', x: 0.67760417, y: 0.065625, width: 0.14479166, height: 0.434375 },
      { id: 'img8', x: 0.82239583, y: 0.065625, width: 0.14479167, height: 0.434375 },
      { id: 'img9', x: 0.5328125, y: 0.5, width: 0.14479167, height: 0.434375 },
      { id: 'img10', x: 0.67760417, y: 0.5, width: 0.14479166, height: 0.434375 },
      { id: 'img11', x: 0.82239583, y: 0.5, width: 0.14479167, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-48',
    name: '11-48',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img9', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-49',
    name: '11-49',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img11', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-50',
    name: '11-50',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.64140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img4', x: 0.75, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.85859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img6', x: 0.5328125, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.75, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img8', x: 0.5328125, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.64140625, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img10', x: 0.75, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.85859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-51',
    name: '11-51',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img2', x: 0.14140625, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img3', x: 0.25, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img4', x: 0.35859375, y: 0.065625, width: 0.10859375, height: 0.2171875 },
      { id: 'img5', x: 0.0328125, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img6', x: 0.25, y: 0.2828125, width: 0.2171875, height: 0.434375 },
      { id: 'img7', x: 0.0328125, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img8', x: 0.14140625, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img9', x: 0.25, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img10', x: 0.35859375, y: 0.7171875, width: 0.10859375, height: 0.2171875 },
      { id: 'img11', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-52',
    name: '11-52',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.875, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img11', x: 0.875, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-53',
    name: '11-53',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img3', x: 0.04, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img4', x: 0.145, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.25, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.355, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img7', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img8', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img9', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img10', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img11', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-54',
    name: '11-54',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img11', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-55',
    name: '11-55',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img2', x: 0.25, y: 0.07, width: 0.215, height: 0.43 },
      { id: 'img3', x: 0.035, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img5', x: 0.535, y: 0.07, width: 0.43, height: 0.38222222 },
      { id: 'img6', x: 0.535, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img7', x: 0.67833333, y: 0.45222222, width: 0.14333334, height: 0.28666667 },
      { id: 'img8', x: 0.82166667, y: 0.45222222, width: 0.14333333, height: 0.28666667 },
      { id: 'img9', x: 0.535, y: 0.73888889, width: 0.14333333, height: 0.19111111 },
      { id: 'img10', x: 0.67833333, y: 0.73888889, width: 0.14333334, height: 0.19111111 },
      { id: 'img11', x: 0.82166667, y: 0.73888889, width: 0.14333333, height: 0.19111111 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-110',
    name: '11-110',
    images: [
      { id: 'img1', x: 0.01625, y: 0.26625, width: 0.23375, height: 0.4675 },
      { id: 'img2', x: 0.25, y: 0.26625, width: 0.23375, height: 0.4675 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.68, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.82, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.68, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.54, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img10', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img11', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-115',
    name: '11-115',
    images: [
      { id: 'img1', x: 0, y: 0.19, width: 0.14285714, height: 0.62 },
      { id: 'img2', x: 0.14285714, y: 0.19, width: 0.21428572, height: 0.62 },
      { id: 'img3', x: 0.35714286, y: 0.19, width: 0.14285714, height: 0.62 },
      { id: 'img4', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.68, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img9', x: 0.855, y: 0.5, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.75, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img11', x: 0.855, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  }
];
