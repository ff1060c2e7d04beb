/*
 * Supplies a constant table of ready-made page arrangements, each placing eleven picture frames on
 * one spread. Nothing is computed here: the imported type is erased at compile time and only
 * checks the shape of the literals, so loading the module just builds the array. A frame is a
 * rectangle with its top-left corner and size given as fractions from 0 to 1, x and width across
 * the spread, y and height down it. Each entry also carries one orientation tag, which is stored
 * rather than derived from the frames.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Ids must stay unique, and name repeats id. Neighbouring frames share edges, so moving one means
 * adjusting the next; eight-decimal thirds absorb rounding in one cell: in 11-40, 0.16666667 +
 * 0.16666666 + 0.16666667 = 0.5. Entries ending in -r or -reversed mirror their partner by x = 1 -
 * x - width, with frames renumbered: 11-35 img1 at 0.061835, width 0.375, becomes img10 at
 * 0.563165. Frames may cross the middle, as img6 does in 11-11 (0.25 to 0.75). Geometry doesn't
 * determine the tag: 11-411-h and 11-400-v have identical frames. The readonly modifier blocks
 * array changes at compile time only.
 */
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
      { id: 'img1', x: 0.025, y: 0.275, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.275, width: 0.225, height: 0.45 },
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
  },
  {
    id: '11-411-h',
    name: '11-411-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.875, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-410-h',
    name: '11-410-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33116883 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33116883 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33116883 },
      { id: 'img4', x: 0, y: 0.33116883, width: 0.33333333, height: 0.66883117 },
      { id: 'img5', x: 0.33333333, y: 0.33116883, width: 0.16666667, height: 0.33766234 },
      { id: 'img6', x: 0.33333333, y: 0.66883117, width: 0.16666667, height: 0.33116883 },
      { id: 'img7', x: 0.5, y: 0, width: 0.15789474, height: 0.30519481 },
      { id: 'img8', x: 0.65789474, y: 0, width: 0.17105263, height: 0.33116883 },
      { id: 'img9', x: 0.82894737, y: 0, width: 0.17105263, height: 0.33116883 },
      { id: 'img10', x: 0.5, y: 0.30519481, width: 0.15789474, height: 0.69480519 },
      { id: 'img11', x: 0.65789474, y: 0.33116883, width: 0.34210526, height: 0.66883117 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-409-h',
    name: '11-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15314835, height: 0.30769231 },
      { id: 'img2', x: 0.15314835, y: 0, width: 0.22198505, height: 1 },
      { id: 'img3', x: 0.3751334, y: 0, width: 0.1248666, height: 0.25 },
      { id: 'img4', x: 0.3751334, y: 0.25, width: 0.1248666, height: 0.25 },
      { id: 'img5', x: 0, y: 0.30769231, width: 0.15314835, height: 0.69230769 },
      { id: 'img6', x: 0.3751334, y: 0.5, width: 0.1248666, height: 0.25 },
      { id: 'img7', x: 0.3751334, y: 0.75, width: 0.1248666, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25026738, height: 0.5 },
      { id: 'img9', x: 0.75026738, y: 0, width: 0.24973262, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25026738, height: 0.5 },
      { id: 'img11', x: 0.75026738, y: 0.5, width: 0.24973262, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-408-h',
    name: '11-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.25, width: 0.16666667, height: 0.75 },
      { id: 'img9', x: 0.91666667, y: 0.25, width: 0.08333333, height: 0.375 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.91666667, y: 0.625, width: 0.08333333, height: 0.375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-407-h',
    name: '11-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.0754717, height: 0.33333333 },
      { id: 'img2', x: 0.0754717, y: 0, width: 0.16981132, height: 0.33333333 },
      { id: 'img3', x: 0.24528302, y: 0, width: 0.25471698, height: 0.5 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.0754717, height: 0.33333334 },
      { id: 'img5', x: 0.0754717, y: 0.33333333, width: 0.16981132, height: 0.33333334 },
      { id: 'img6', x: 0.24528302, y: 0.5, width: 0.25471698, height: 0.5 },
      { id: 'img7', x: 0, y: 0.66666667, width: 0.0754717, height: 0.33333333 },
      { id: 'img8', x: 0.0754717, y: 0.66666667, width: 0.16981132, height: 0.33333333 },
      { id: 'img9', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img10', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img11', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-406-h',
    name: '11-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22282609, height: 1 },
      { id: 'img2', x: 0.22282609, y: 0, width: 0.0923913, height: 0.41440217 },
      { id: 'img3', x: 0.31521739, y: 0, width: 0.09239131, height: 0.41440217 },
      { id: 'img4', x: 0.4076087, y: 0, width: 0.0923913, height: 0.41440217 },
      { id: 'img5', x: 0.22282609, y: 0.41440217, width: 0.13043478, height: 0.58559783 },
      { id: 'img6', x: 0.35326087, y: 0.41440217, width: 0.14673913, height: 0.29347826 },
      { id: 'img7', x: 0.35326087, y: 0.70788043, width: 0.14673913, height: 0.29211957 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-405-h',
    name: '11-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24273859, height: 0.5 },
      { id: 'img2', x: 0.24273859, y: 0, width: 0.1493776, height: 0.69230769 },
      { id: 'img3', x: 0.39211619, y: 0, width: 0.10788381, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.24273859, height: 0.5 },
      { id: 'img5', x: 0.39211619, y: 0.5, width: 0.10788381, height: 0.5 },
      { id: 'img6', x: 0.24273859, y: 0.69230769, width: 0.1493776, height: 0.30769231 },
      { id: 'img7', x: 0.5, y: 0, width: 0.1451613, height: 0.69230769 },
      { id: 'img8', x: 0.6451613, y: 0, width: 0.14516128, height: 0.69230769 },
      { id: 'img9', x: 0.79032258, y: 0, width: 0.20967742, height: 1 },
      { id: 'img10', x: 0.5, y: 0.69230769, width: 0.1451613, height: 0.30769231 },
      { id: 'img11', x: 0.6451613, y: 0.69230769, width: 0.14516128, height: 0.30769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-404-h',
    name: '11-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15714286, height: 0.69230769 },
      { id: 'img2', x: 0.15714286, y: 0, width: 0.22857143, height: 1 },
      { id: 'img3', x: 0.38571429, y: 0, width: 0.11428571, height: 0.5 },
      { id: 'img4', x: 0.38571429, y: 0.5, width: 0.11428571, height: 0.5 },
      { id: 'img5', x: 0, y: 0.69230769, width: 0.15714286, height: 0.30769231 },
      { id: 'img6', x: 0.5, y: 0, width: 0.14968815, height: 0.69230769 },
      { id: 'img7', x: 0.64968815, y: 0, width: 0.10810811, height: 0.5 },
      { id: 'img8', x: 0.75779626, y: 0, width: 0.24220374, height: 0.5 },
      { id: 'img9', x: 0.64968815, y: 0.5, width: 0.10810811, height: 0.5 },
      { id: 'img10', x: 0.75779626, y: 0.5, width: 0.24220374, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.69230769, width: 0.14968815, height: 0.30769231 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-403-h',
    name: '11-403-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img2', x: 0.26470588, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img3', x: 0.38235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img5', x: 0.26470588, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img6', x: 0.38235294, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img8', x: 0.61403509, y: 0, width: 0.15789474, height: 0.30769231 },
      { id: 'img9', x: 0.77192983, y: 0, width: 0.22807017, height: 1 },
      { id: 'img10', x: 0.61403509, y: 0.30769231, width: 0.15789474, height: 0.69230769 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.11403509, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-402-h',
    name: '11-402-h',
    images: [
      { id: 'img1', x: 0.05228758, y: 0, width: 0.22061192, height: 1 },
      { id: 'img2', x: 0.2728995, y: 0, width: 0.11030596, height: 0.5 },
      { id: 'img3', x: 0.38320546, y: 0, width: 0.11679454, height: 0.23529412 },
      { id: 'img4', x: 0.38320546, y: 0.23529412, width: 0.11679454, height: 0.52941176 },
      { id: 'img5', x: 0.2728995, y: 0.5, width: 0.11030596, height: 0.5 },
      { id: 'img6', x: 0.38320546, y: 0.76470588, width: 0.11679454, height: 0.23529412 },
      { id: 'img7', x: 0.5, y: 0, width: 0.22385621, height: 1 },
      { id: 'img8', x: 0.72385621, y: 0, width: 0.1119281, height: 0.5 },
      { id: 'img9', x: 0.83578431, y: 0, width: 0.11192811, height: 0.5 },
      { id: 'img10', x: 0.72385621, y: 0.5, width: 0.1119281, height: 0.5 },
      { id: 'img11', x: 0.83578431, y: 0.5, width: 0.11192811, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-401-h',
    name: '11-401-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.09375, height: 0.42834395 },
      { id: 'img2', x: 0.09375, y: 0, width: 0.09375, height: 0.42834395 },
      { id: 'img3', x: 0.1875, y: 0, width: 0.09375, height: 0.42834395 },
      { id: 'img4', x: 0.28125, y: 0, width: 0.21875, height: 1 },
      { id: 'img5', x: 0, y: 0.42834395, width: 0.28125, height: 0.57165605 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22727273, height: 1 },
      { id: 'img7', x: 0.72727273, y: 0, width: 0.13636363, height: 0.60031847 },
      { id: 'img8', x: 0.86363636, y: 0, width: 0.13636364, height: 0.60031847 },
      { id: 'img9', x: 0.72727273, y: 0.60031847, width: 0.09090909, height: 0.39968153 },
      { id: 'img10', x: 0.81818182, y: 0.60031847, width: 0.09090909, height: 0.39968153 },
      { id: 'img11', x: 0.90909091, y: 0.60031847, width: 0.09090909, height: 0.39968153 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-400-h',
    name: '11-400-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.21223022, height: 1 },
      { id: 'img2', x: 0.21223022, y: 0, width: 0.07194244, height: 0.33333333 },
      { id: 'img3', x: 0.28417266, y: 0, width: 0.21582734, height: 1 },
      { id: 'img4', x: 0.21223022, y: 0.33333333, width: 0.07194244, height: 0.33333334 },
      { id: 'img5', x: 0.21223022, y: 0.66666667, width: 0.07194244, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22900763, height: 1 },
      { id: 'img7', x: 0.72900763, y: 0, width: 0.09160306, height: 0.4 },
      { id: 'img8', x: 0.82061069, y: 0, width: 0.09160305, height: 0.4 },
      { id: 'img9', x: 0.91221374, y: 0, width: 0.08778626, height: 0.4 },
      { id: 'img10', x: 0.72900763, y: 0.4, width: 0.13740458, height: 0.6 },
      { id: 'img11', x: 0.86641221, y: 0.4, width: 0.13358779, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '11-411-s',
    name: '11-411-s',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0.16666667, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.33333333 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.375 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.375 },
      { id: 'img7', x: 0.5, y: 0.375, width: 0.16666667, height: 0.25 },
      { id: 'img8', x: 0.66666667, y: 0.375, width: 0.16666666, height: 0.25 },
      { id: 'img9', x: 0.83333333, y: 0.375, width: 0.16666667, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.625, width: 0.25, height: 0.375 },
      { id: 'img11', x: 0.75, y: 0.625, width: 0.25, height: 0.375 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-410-s',
    name: '11-410-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33006536 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33006536 },
      { id: 'img3', x: 0, y: 0.33006536, width: 0.25, height: 0.33986928 },
      { id: 'img4', x: 0.25, y: 0.33006536, width: 0.25, height: 0.33986928 },
      { id: 'img5', x: 0, y: 0.66993464, width: 0.25, height: 0.33006536 },
      { id: 'img6', x: 0.25, y: 0.66993464, width: 0.25, height: 0.33006536 },
      { id: 'img7', x: 0.5, y: 0, width: 0.26, height: 0.33006536 },
      { id: 'img8', x: 0.76, y: 0, width: 0.24, height: 0.69607843 },
      { id: 'img9', x: 0.5, y: 0.33006536, width: 0.26, height: 0.33986928 },
      { id: 'img10', x: 0.5, y: 0.66993464, width: 0.26, height: 0.33006536 },
      { id: 'img11', x: 0.76, y: 0.69607843, width: 0.24, height: 0.30392157 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-409-s',
    name: '11-409-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img3', x: 0, y: 0.77142857, width: 0.16428571, height: 0.22857143 },
      { id: 'img4', x: 0.16428571, y: 0.77142857, width: 0.17142858, height: 0.22857143 },
      { id: 'img5', x: 0.33571429, y: 0.77142857, width: 0.16428571, height: 0.22857143 },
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
    id: '11-408-s',
    name: '11-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img2', x: 0.38571429, y: 0, width: 0.11428571, height: 0.33098592 },
      { id: 'img3', x: 0.38571429, y: 0.33098592, width: 0.11428571, height: 0.33802816 },
      { id: 'img4', x: 0, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img5', x: 0.38571429, y: 0.66901408, width: 0.11428571, height: 0.33098592 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.33098592 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.33098592 },
      { id: 'img8', x: 0.5, y: 0.33098592, width: 0.25, height: 0.33802816 },
      { id: 'img9', x: 0.75, y: 0.33098592, width: 0.25, height: 0.33802816 },
      { id: 'img10', x: 0.5, y: 0.66901408, width: 0.25, height: 0.33098592 },
      { id: 'img11', x: 0.75, y: 0.66901408, width: 0.25, height: 0.33098592 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-407-s',
    name: '11-407-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.17307692, height: 0.25 },
      { id: 'img2', x: 0.17307692, y: 0, width: 0.15384616, height: 0.5 },
      { id: 'img3', x: 0.32692308, y: 0, width: 0.17307692, height: 0.25 },
      { id: 'img4', x: 0, y: 0.25, width: 0.17307692, height: 0.25 },
      { id: 'img5', x: 0.32692308, y: 0.25, width: 0.17307692, height: 0.25 },
      { id: 'img6', x: 0, y: 0.5, width: 0.15384615, height: 0.5 },
      { id: 'img7', x: 0.15384615, y: 0.5, width: 0.34615385, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0, width: 0.15384615, height: 0.5 },
      { id: 'img9', x: 0.65384615, y: 0, width: 0.34615385, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.15384615, height: 0.5 },
      { id: 'img11', x: 0.65384615, y: 0.5, width: 0.34615385, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-406-s',
    name: '11-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.23497268, height: 0.72131148 },
      { id: 'img2', x: 0.23497268, y: 0, width: 0.26502732, height: 0.36065574 },
      { id: 'img3', x: 0.23497268, y: 0.36065574, width: 0.26502732, height: 0.36065574 },
      { id: 'img4', x: 0, y: 0.72131148, width: 0.20355191, height: 0.27868852 },
      { id: 'img5', x: 0.20355191, y: 0.72131148, width: 0.09289618, height: 0.27868852 },
      { id: 'img6', x: 0.29644809, y: 0.72131148, width: 0.20355191, height: 0.27868852 },
      { id: 'img7', x: 0.5, y: 0, width: 0.09090909, height: 0.26923077 },
      { id: 'img8', x: 0.59090909, y: 0, width: 0.40909091, height: 0.54195804 },
      { id: 'img9', x: 0.5, y: 0.26923077, width: 0.09090909, height: 0.27272727 },
      { id: 'img10', x: 0.5, y: 0.54195804, width: 0.15384615, height: 0.45804196 },
      { id: 'img11', x: 0.65384615, y: 0.54195804, width: 0.34615385, height: 0.45804196 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-405-s',
    name: '11-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.18032787, height: 0.53005464 },
      { id: 'img2', x: 0.18032787, y: 0, width: 0.18032787, height: 0.53005464 },
      { id: 'img3', x: 0.36065574, y: 0, width: 0.13934426, height: 0.40710383 },
      { id: 'img4', x: 0.36065574, y: 0.40710383, width: 0.13934426, height: 0.18579234 },
      { id: 'img5', x: 0, y: 0.53005464, width: 0.36065574, height: 0.46994536 },
      { id: 'img6', x: 0.36065574, y: 0.59289617, width: 0.13934426, height: 0.40710383 },
      { id: 'img7', x: 0.5, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img8', x: 0.72902098, y: 0, width: 0.13636364, height: 0.18181818 },
      { id: 'img9', x: 0.86538462, y: 0, width: 0.13461538, height: 0.18181818 },
      { id: 'img10', x: 0.72902098, y: 0.18181818, width: 0.27097902, height: 0.81818182 },
      { id: 'img11', x: 0.5, y: 0.30769231, width: 0.22902098, height: 0.69230769 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-404-s',
    name: '11-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.30769231 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.30769231 },
      { id: 'img3', x: 0, y: 0.30769231, width: 0.25, height: 0.69230769 },
      { id: 'img4', x: 0.25, y: 0.30769231, width: 0.25, height: 0.69230769 },
      { id: 'img5', x: 0.5, y: 0, width: 0.12500001, height: 0.34615385 },
      { id: 'img6', x: 0.62500001, y: 0, width: 0.12499999, height: 0.34615385 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.69230769 },
      { id: 'img8', x: 0.5, y: 0.34615385, width: 0.25, height: 0.3076923 },
      { id: 'img9', x: 0.5, y: 0.65384615, width: 0.12500001, height: 0.34615385 },
      { id: 'img10', x: 0.62500001, y: 0.65384615, width: 0.12499999, height: 0.34615385 },
      { id: 'img11', x: 0.75, y: 0.69230769, width: 0.25, height: 0.30769231 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-403-s',
    name: '11-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11111111, height: 0.33333333 },
      { id: 'img2', x: 0.11111111, y: 0, width: 0.11111111, height: 0.33333333 },
      { id: 'img3', x: 0.22222222, y: 0, width: 0.11111111, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0, y: 0.33333333, width: 0.16666667, height: 0.22222223 },
      { id: 'img6', x: 0.16666667, y: 0.33333333, width: 0.16666666, height: 0.22222223 },
      { id: 'img7', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0, y: 0.55555556, width: 0.33333333, height: 0.44444444 },
      { id: 'img9', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img11', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-402-s',
    name: '11-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11428571, height: 0.32857143 },
      { id: 'img8', x: 0.61428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.32857143, width: 0.11428571, height: 0.34285714 },
      { id: 'img10', x: 0.61428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.67142857, width: 0.11428571, height: 0.32857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-401-s',
    name: '11-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15686275, height: 0.5 },
      { id: 'img2', x: 0.15686275, y: 0, width: 0.17647058, height: 0.52941176 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.52941176 },
      { id: 'img4', x: 0, y: 0.5, width: 0.15686275, height: 0.5 },
      { id: 'img5', x: 0.15686275, y: 0.52941176, width: 0.34313725, height: 0.47058824 },
      { id: 'img6', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img8', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img10', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img11', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-400-s',
    name: '11-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.11111111, height: 0.33333333 },
      { id: 'img5', x: 0.61111111, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.77777778, y: 0, width: 0.22222222, height: 0.66666667 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.11111111, height: 0.33333334 },
      { id: 'img8', x: 0.61111111, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img10', x: 0.77777778, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img11', x: 0.88888889, y: 0.66666667, width: 0.11111111, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '11-411-v',
    name: '11-411-v',
    images: [
      { id: 'img1', x: 0.0475, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.2025, height: 0.18 },
      { id: 'img3', x: 0.0475, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img4', x: 0.25, y: 0.23, width: 0.2025, height: 0.18 },
      { id: 'img5', x: 0.0475, y: 0.41, width: 0.405, height: 0.36 },
      { id: 'img6', x: 0.0475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img7', x: 0.25, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img8', x: 0.5475, y: 0.05, width: 0.405, height: 0.36 },
      { id: 'img9', x: 0.5475, y: 0.41, width: 0.405, height: 0.36 },
      { id: 'img10', x: 0.5475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img11', x: 0.75, y: 0.77, width: 0.2025, height: 0.18 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-410-v',
    name: '11-410-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.19015957, height: 0.38297872 },
      { id: 'img2', x: 0.19015957, y: 0, width: 0.30984043, height: 0.27659574 },
      { id: 'img3', x: 0.19015957, y: 0.27659574, width: 0.30984043, height: 0.27659575 },
      { id: 'img4', x: 0, y: 0.38297872, width: 0.19015957, height: 0.17021277 },
      { id: 'img5', x: 0, y: 0.55319149, width: 0.5, height: 0.44680851 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.45454545 },
      { id: 'img7', x: 0.5, y: 0.45454545, width: 0.30113636, height: 0.27272728 },
      { id: 'img8', x: 0.80113636, y: 0.45454545, width: 0.19886364, height: 0.18181819 },
      { id: 'img9', x: 0.80113636, y: 0.63636364, width: 0.19886364, height: 0.18181818 },
      { id: 'img10', x: 0.5, y: 0.72727273, width: 0.30113636, height: 0.27272727 },
      { id: 'img11', x: 0.80113636, y: 0.81818182, width: 0.19886364, height: 0.18181818 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-409-v',
    name: '11-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.23529412, height: 0.5 },
      { id: 'img2', x: 0.23529412, y: 0, width: 0.26470588, height: 0.25 },
      { id: 'img3', x: 0.23529412, y: 0.25, width: 0.26470588, height: 0.25 },
      { id: 'img4', x: 0, y: 0.5, width: 0.23529412, height: 0.5 },
      { id: 'img5', x: 0.23529412, y: 0.5, width: 0.26470588, height: 0.25 },
      { id: 'img6', x: 0.23529412, y: 0.75, width: 0.26470588, height: 0.25 },
      { id: 'img7', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img11', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-408-v',
    name: '11-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25000001 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25000001 },
      { id: 'img3', x: 0, y: 0.25000001, width: 0.5, height: 0.49999998 },
      { id: 'img4', x: 0, y: 0.74999999, width: 0.25, height: 0.25000001 },
      { id: 'img5', x: 0.25, y: 0.74999999, width: 0.25, height: 0.25000001 },
      { id: 'img6', x: 0.5, y: 0, width: 0.15384615, height: 0.33333333 },
      { id: 'img7', x: 0.65384615, y: 0, width: 0.34615385, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.15384615, height: 0.33333334 },
      { id: 'img9', x: 0.65384615, y: 0.33333333, width: 0.34615385, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.15384615, height: 0.33333333 },
      { id: 'img11', x: 0.65384615, y: 0.66666667, width: 0.34615385, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-407-v',
    name: '11-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44680851 },
      { id: 'img2', x: 0, y: 0.44680851, width: 0.19015957, height: 0.17021277 },
      { id: 'img3', x: 0.19015957, y: 0.44680851, width: 0.30984043, height: 0.27659575 },
      { id: 'img4', x: 0, y: 0.61702128, width: 0.19015957, height: 0.38297872 },
      { id: 'img5', x: 0.19015957, y: 0.72340426, width: 0.30984043, height: 0.27659574 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img7', x: 0.5, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img8', x: 0.75, y: 0.44444444, width: 0.25, height: 0.22222223 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img11', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-406-v',
    name: '11-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.24285714, height: 0.5 },
      { id: 'img2', x: 0.24285714, y: 0, width: 0.25714286, height: 0.23529412 },
      { id: 'img3', x: 0.24285714, y: 0.23529412, width: 0.25714286, height: 0.23529411 },
      { id: 'img4', x: 0.24285714, y: 0.47058823, width: 0.25714286, height: 0.52941177 },
      { id: 'img5', x: 0, y: 0.5, width: 0.24285714, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.23529412 },
      { id: 'img8', x: 0.5, y: 0.23529412, width: 0.25, height: 0.23529411 },
      { id: 'img9', x: 0.75, y: 0.23529412, width: 0.25, height: 0.23529411 },
      { id: 'img10', x: 0.5, y: 0.47058823, width: 0.25, height: 0.52941177 },
      { id: 'img11', x: 0.75, y: 0.47058823, width: 0.25, height: 0.52941177 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-405-v',
    name: '11-405-v',
    images: [
      { id: 'img1', x: 0.0475, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img2', x: 0.3175, y: 0.05, width: 0.135, height: 0.27 },
      { id: 'img3', x: 0.3175, y: 0.32, width: 0.135, height: 0.27 },
      { id: 'img4', x: 0.0475, y: 0.59, width: 0.405, height: 0.36 },
      { id: 'img5', x: 0.5475, y: 0.05, width: 0.27, height: 0.54 },
      { id: 'img6', x: 0.8175, y: 0.05, width: 0.135, height: 0.27 },
      { id: 'img7', x: 0.8175, y: 0.32, width: 0.135, height: 0.27 },
      { id: 'img8', x: 0.5475, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img9', x: 0.75, y: 0.59, width: 0.2025, height: 0.18 },
      { id: 'img10', x: 0.5475, y: 0.77, width: 0.2025, height: 0.18 },
      { id: 'img11', x: 0.75, y: 0.77, width: 0.2025, height: 0.18 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-404-v',
    name: '11-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44680851 },
      { id: 'img2', x: 0, y: 0.44680851, width: 0.19015957, height: 0.38297872 },
      { id: 'img3', x: 0.19015957, y: 0.44680851, width: 0.30984043, height: 0.27659575 },
      { id: 'img4', x: 0.19015957, y: 0.72340426, width: 0.30984043, height: 0.27659574 },
      { id: 'img5', x: 0, y: 0.82978723, width: 0.19015957, height: 0.17021277 },
      { id: 'img6', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img10', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img11', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-403-v',
    name: '11-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.125, y: 0.66666667, width: 0.375, height: 0.33333333 },
      { id: 'img7', x: 0, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-402-v',
    name: '11-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25735294, height: 0.23529412 },
      { id: 'img8', x: 0.75735294, y: 0, width: 0.24264706, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.23529412, width: 0.25735294, height: 0.52941176 },
      { id: 'img10', x: 0.75735294, y: 0.5, width: 0.24264706, height: 0.5 },
      { id: 'img11', x: 0.5, y: 0.76470588, width: 0.25735294, height: 0.23529412 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-401-v',
    name: '11-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.33974359, height: 0.69230769 },
      { id: 'img8', x: 0.83974359, y: 0, width: 0.16025641, height: 0.33333333 },
      { id: 'img9', x: 0.83974359, y: 0.33333333, width: 0.16025641, height: 0.33333334 },
      { id: 'img10', x: 0.83974359, y: 0.66666667, width: 0.16025641, height: 0.33333333 },
      { id: 'img11', x: 0.5, y: 0.69230769, width: 0.33974359, height: 0.30769231 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '11-400-v',
    name: '11-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.875, y: 0.25, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img11', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  }
];
