/*
 * Supplies a fixed table of three-picture spread arrangements as plain data, with no logic or
 * computed values. Each entry pairs an id with three boxes and a list of classification tags. Box
 * positions and sizes are fractions of the spread from 0 to 1, with x and y marking the top-left
 * corner, so x 0.5 is the centre line between the left and right halves. One broad arrangement can
 * recur with different box sizes under different tags: the stacked pair beside a full-height half
 * is 0.25 wide in 3-0, 0.375 in 3-0-s and 0.436875 in 3-0-v.
 */
import type { SpreadTemplate } from '../../../types/templates';

/**
 * Edit a box together with its neighbours, since edges are typed in by hand. In 3-2, 0.3333 +
 * 0.3333 gives the third x of 0.6666, and its width is 0.3334 so the row ends exactly at 1;
 * rounding it to 0.3333 would leave a sliver. Centred boxes need both values changed: 3-0H has x
 * 0.6475 because 0.5 + (0.5 - 0.205) / 2 = 0.6475. Image ids restart at img1 in each entry, so
 * they identify a box only within its template, and they needn't follow position: in 3-3-v, img1
 * sits below img2.
 */
export const layouts: readonly SpreadTemplate[] = [
  {
    id: '3-0-s',
    name: '3-0-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '3-0-v',
    name: '3-0-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5315625, y: 0.11166667, width: 0.436875, height: 0.38833333 },
      { id: 'img3', x: 0.5315625, y: 0.5, width: 0.436875, height: 0.38833333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-0H',
    name: '3-0H',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.6475, y: 0.09, width: 0.205, height: 0.41 },
      { id: 'img3', x: 0.6475, y: 0.5, width: 0.205, height: 0.41 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-1H',
    name: '3-1H',
    images: [
      { id: 'img1', x: 0.1475, y: 0.09, width: 0.205, height: 0.41 },
      { id: 'img2', x: 0.1475, y: 0.5, width: 0.205, height: 0.41 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-2H',
    name: '3-2H',
    images: [
      { id: 'img1', x: 0.08555556, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img2', x: 0.25, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img3', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-2H-r',
    name: '3-2H-r',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.58555556, y: 0.13, width: 0.16444444, height: 0.74 },
      { id: 'img3', x: 0.75, y: 0.13, width: 0.16444444, height: 0.74 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-02H',
    name: '3-02H',
    images: [
      { id: 'img1', x: 0.06333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.63888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-02H-r',
    name: '3-02H-r',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.56333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.18666667, height: 0.84 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-1-s',
    name: '3-1-s',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '3-1-v',
    name: '3-1-v',
    images: [
      { id: 'img1', x: 0.0315625, y: 0.11166667, width: 0.436875, height: 0.38833333 },
      { id: 'img2', x: 0.0315625, y: 0.5, width: 0.436875, height: 0.38833333 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-0',
    name: '3-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.625, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '3-1',
    name: '3-1',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '3-000-h',
    name: '3-000-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.58333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0.25, width: 0.16666667, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-000-hr',
    name: '3-000-hr',
    images: [
      { id: 'img1', x: 0.08333333, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0.25, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-2',
    name: '3-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.3333, height: 1 },
      { id: 'img2', x: 0.3333, y: 0, width: 0.3333, height: 1 },
      { id: 'img3', x: 0.6666, y: 0, width: 0.3334, height: 1 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-2-v',
    name: '3-2-v',
    images: [
      { id: 'img1', x: 0, y: 0.1667, width: 0.3333, height: 0.6666 },
      { id: 'img2', x: 0.3333, y: 0.1667, width: 0.3333, height: 0.6666 },
      { id: 'img3', x: 0.6666, y: 0.1667, width: 0.3334, height: 0.6666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-H4',
    name: '3-H4',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666667, height: 1 },
      { id: 'img2', x: 0.73333333, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.73333333, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-H5',
    name: '3-H5',
    images: [
      { id: 'img1', x: 0.05553889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.32125, y: 0.1425, width: 0.3575, height: 0.715 },
      { id: 'img3', x: 0.72223889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-H6',
    name: '3-H6',
    images: [
      { id: 'img1', x: 0.16152778, y: 0.1425, width: 0.15972222, height: 0.715 },
      { id: 'img2', x: 0.32125, y: 0.1425, width: 0.3575, height: 0.715 },
      { id: 'img3', x: 0.67875, y: 0.1425, width: 0.15972222, height: 0.715 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-H7',
    name: '3-H7',
    images: [
      { id: 'img1', x: 0.07083333, y: 0.2, width: 0.13333334, height: 0.6 },
      { id: 'img2', x: 0.275, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img3', x: 0.79583333, y: 0.2, width: 0.13333334, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-H8',
    name: '3-H8',
    images: [
      { id: 'img1', x: 0, y: 0.09538899, width: 0.17982712, height: 0.80922202 },
      { id: 'img2', x: 0.17982712, y: 0.09538899, width: 0.40461101, height: 0.80922202 },
      { id: 'img3', x: 0.58443813, y: 0.09538899, width: 0.41556187, height: 0.80922202 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-H8-r',
    name: '3-H8-r',
    images: [
      { id: 'img1', x: 0, y: 0.09538899, width: 0.41556187, height: 0.80922202 },
      { id: 'img2', x: 0.41556187, y: 0.09538899, width: 0.40461101, height: 0.80922202 },
      { id: 'img3', x: 0.82017288, y: 0.09538899, width: 0.17982712, height: 0.80922202 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-2-v2',
    name: '3-2-v2',
    images: [
      { id: 'img1', x: 0, y: 0.35186667, width: 0.3333, height: 0.29626666 },
      { id: 'img2', x: 0.3333, y: 0.35186667, width: 0.3333, height: 0.29626666 },
      { id: 'img3', x: 0.6666, y: 0.35186667, width: 0.3334, height: 0.29626666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-4',
    name: '3-4',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.75, height: 1 },
      { id: 'img2', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '3-5',
    name: '3-5',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0, width: 0.75, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '3-7',
    name: '3-7',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-8',
    name: '3-8',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-07-h',
    name: '3-07-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.56333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.75, y: 0.08, width: 0.18666667, height: 0.84 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-07-hr',
    name: '3-07-hr',
    images: [
      { id: 'img1', x: 0.06333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-9-v',
    name: '3-9-v',
    images: [
      { id: 'img1', x: 0.3125, y: 0, width: 0.375, height: 0.33333333 },
      { id: 'img2', x: 0.3125, y: 0.33333333, width: 0.375, height: 0.33333334 },
      { id: 'img3', x: 0.3125, y: 0.66666667, width: 0.375, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-10',
    name: '3-10',
    images: [
      { id: 'img1', x: 0, y: 0.19617178, width: 0.33379992, height: 0.60765644 },
      { id: 'img2', x: 0.37730312, y: 0, width: 0.24414376, height: 1 },
      { id: 'img3', x: 0.66620008, y: 0.19617178, width: 0.33379992, height: 0.60765644 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-11',
    name: '3-11',
    images: [
      { id: 'img1', x: 0, y: 0.16666667, width: 0.33333333, height: 0.66666666 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.33320001, height: 1 },
      { id: 'img3', x: 0.66653334, y: 0.16666667, width: 0.33346666, height: 0.66666666 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-11-v',
    name: '3-11-v',
    images: [
      { id: 'img1', x: 0, y: 0.25586, width: 0.3773, height: 0.48829 },
      { id: 'img2', x: 0.3773, y: 0.25586, width: 0.244145, height: 0.48829 },
      { id: 'img3', x: 0.621445, y: 0.25586, width: 0.378555, height: 0.48829 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-14',
    name: '3-14',
    images: [
      { id: 'img1', x: 0, y: 0.25, width: 0.33333333, height: 0.5 },
      { id: 'img2', x: 0.33333333, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img3', x: 0.66666667, y: 0.25, width: 0.33333333, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '3-15',
    name: '3-15',
    images: [
      { id: 'img1', x: 0.06689219, y: 0, width: 0.24414375, height: 1 },
      { id: 'img2', x: 0.37792812, y: 0, width: 0.24414376, height: 1 },
      { id: 'img3', x: 0.689, y: 0, width: 0.24414375, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-15-s',
    name: '3-15-s',
    images: [
      { id: 'img1', x: 0.06689219, y: 0.13378437, width: 0.24414375, height: 0.73243126 },
      { id: 'img2', x: 0.37792812, y: 0.13378437, width: 0.24414376, height: 0.73243126 },
      { id: 'img3', x: 0.689, y: 0.13378437, width: 0.24414375, height: 0.73243126 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-15-v',
    name: '3-15-v',
    images: [
      { id: 'img1', x: 0.06689219, y: 0.25585625, width: 0.24414375, height: 0.4882875 },
      { id: 'img2', x: 0.37792812, y: 0.25585625, width: 0.24414376, height: 0.4882875 },
      { id: 'img3', x: 0.689, y: 0.25585625, width: 0.24414375, height: 0.4882875 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-16',
    name: '3-16',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.64140625, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.64140625, y: 0.5, width: 0.2171875, height: 0.434375 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-16-r',
    name: '3-16-r',
    images: [
      { id: 'img1', x: 0.14140625, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.14140625, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-20',
    name: '3-20',
    images: [
      { id: 'img1', x: 0, y: 0.10751862, width: 0.285, height: 0.78496276 },
      { id: 'img2', x: 0.285, y: 0.10751862, width: 0.43, height: 0.78496276 },
      { id: 'img3', x: 0.715, y: 0.10751862, width: 0.285, height: 0.78496276 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-21',
    name: '3-21',
    images: [
      { id: 'img1', x: 0, y: 0.10751862, width: 0.285, height: 0.78496276 },
      { id: 'img2', x: 0.285, y: 0.10751862, width: 0.285, height: 0.78496276 },
      { id: 'img3', x: 0.57, y: 0.10751862, width: 0.43, height: 0.78496276 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-22',
    name: '3-22',
    images: [
      { id: 'img1', x: 0, y: 0.10751862, width: 0.43, height: 0.78496276 },
      { id: 'img2', x: 0.43, y: 0.10751862, width: 0.285, height: 0.78496276 },
      { id: 'img3', x: 0.715, y: 0.10751862, width: 0.285, height: 0.78496276 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-23',
    name: '3-23',
    images: [
      { id: 'img1', x: 0.025, y: 0.3, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0, width: 0.5, height: 1 },
      { id: 'img3', x: 0.775, y: 0.3, width: 0.2, height: 0.4 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-24',
    name: '3-24',
    images: [
      { id: 'img1', x: 0, y: 0.2, width: 0.3, height: 0.6 },
      { id: 'img2', x: 0.3, y: 0.1, width: 0.4, height: 0.8 },
      { id: 'img3', x: 0.7, y: 0.2, width: 0.3, height: 0.6 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-3-v',
    name: '3-3-v',
    images: [
      { id: 'img1', x: 0.125, y: 0.66666667, width: 0.3745, height: 0.33333333 },
      { id: 'img2', x: 0.125, y: 0, width: 0.75, height: 0.66666667 },
      { id: 'img3', x: 0.4995, y: 0.66666667, width: 0.3755, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-6-v',
    name: '3-6-v',
    images: [
      { id: 'img1', x: 0.16672, y: 0.05626, width: 0.33281, height: 0.29583 },
      { id: 'img2', x: 0.49953, y: 0.05626, width: 0.3334, height: 0.29583 },
      { id: 'img3', x: 0.16672, y: 0.35209, width: 0.66621, height: 0.59167 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-30',
    name: '3-30',
    images: [
      { id: 'img1', x: 0.03317656, y: 0.07509237, width: 0.31121563, height: 0.84981526 },
      { id: 'img2', x: 0.34439219, y: 0.07509237, width: 0.31121562, height: 0.84981526 },
      { id: 'img3', x: 0.65560781, y: 0.07509237, width: 0.31121563, height: 0.84981526 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-31',
    name: '3-31',
    images: [
      { id: 'img1', x: 0.08692656, y: 0.12401619, width: 0.2753823, height: 0.75196762 },
      { id: 'img2', x: 0.36230886, y: 0.12401619, width: 0.27538228, height: 0.75196762 },
      { id: 'img3', x: 0.63769114, y: 0.12401619, width: 0.2753823, height: 0.75196762 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '3-32',
    name: '3-32',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.84 },
      { id: 'img2', x: 0.5925, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img3', x: 0.5925, y: 0.5, width: 0.315, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-32-r',
    name: '3-32-r',
    images: [
      { id: 'img1', x: 0.0925, y: 0.08, width: 0.315, height: 0.42 },
      { id: 'img2', x: 0.0925, y: 0.5, width: 0.315, height: 0.42 },
      { id: 'img3', x: 0.61, y: 0.08, width: 0.28, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-33',
    name: '3-33',
    images: [
      { id: 'img1', x: 0, y: 0.21428571, width: 0.28571429, height: 0.57142858 },
      { id: 'img2', x: 0.28571429, y: 0.21428571, width: 0.28571428, height: 0.57142858 },
      { id: 'img3', x: 0.57142857, y: 0.21428571, width: 0.42857143, height: 0.57142858 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '3-33-r',
    name: '3-33-r',
    images: [
      { id: 'img1', x: 0, y: 0.21428571, width: 0.42857143, height: 0.57142858 },
      { id: 'img2', x: 0.42857143, y: 0.21428571, width: 0.28571428, height: 0.57142858 },
      { id: 'img3', x: 0.71428571, y: 0.21428571, width: 0.28571429, height: 0.57142858 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '3-41',
    name: '3-41',
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 0.29994241, height: 0.59907894 },
      { id: 'img2', x: 0.29994241, y: 0.20046053, width: 0.20005759, height: 0.59907894 },
      { id: 'img3', x: 0.5, y: 0.20046053, width: 0.5, height: 0.59907894 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-41-r',
    name: '3-41-r',
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 0.5, height: 0.59907894 },
      { id: 'img2', x: 0.5, y: 0.20046053, width: 0.20005759, height: 0.59907894 },
      { id: 'img3', x: 0.70005759, y: 0.20046053, width: 0.29994241, height: 0.59907894 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-35',
    name: '3-35',
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 0.20005759, height: 0.60074561 },
      { id: 'img2', x: 0.20005759, y: 0.20046053, width: 0.29994241, height: 0.60074561 },
      { id: 'img3', x: 0.5, y: 0.20046053, width: 0.5, height: 0.60074561 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-35-r',
    name: '3-35-r',
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 0.5, height: 0.60074561 },
      { id: 'img2', x: 0.5, y: 0.20046053, width: 0.29994241, height: 0.60074561 },
      { id: 'img3', x: 0.79994241, y: 0.20046053, width: 0.20005759, height: 0.60074561 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-36',
    name: '3-36',
    images: [
      { id: 'img1', x: 0.13888889, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.64140625, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.64140625, y: 0.5, width: 0.2171875, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-36-r',
    name: '3-36-r',
    images: [
      { id: 'img1', x: 0.14140625, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img2', x: 0.14140625, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img3', x: 0.63888889, y: 0, width: 0.22222222, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-37',
    name: '3-37',
    images: [
      { id: 'img1', x: 0, y: 0.15053982, width: 0.38351327, height: 0.69892036 },
      { id: 'img2', x: 0.38351327, y: 0.15053982, width: 0.23297346, height: 0.69892036 },
      { id: 'img3', x: 0.61648673, y: 0.15053982, width: 0.38351327, height: 0.69892036 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-38',
    name: '3-38',
    images: [
      { id: 'img1', x: 0, y: 0.25095238, width: 0.25000001, height: 0.49809524 },
      { id: 'img2', x: 0.25000001, y: 0.25095238, width: 0.24999999, height: 0.49809524 },
      { id: 'img3', x: 0.5, y: 0.25095238, width: 0.5, height: 0.49809524 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-38-r',
    name: '3-38-r',
    images: [
      { id: 'img1', x: 0, y: 0.25095238, width: 0.5, height: 0.49809524 },
      { id: 'img2', x: 0.5, y: 0.25095238, width: 0.24999999, height: 0.49809524 },
      { id: 'img3', x: 0.74999999, y: 0.25095238, width: 0.25000001, height: 0.49809524 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-39',
    name: '3-39',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55, y: 0.14444444, width: 0.4, height: 0.35555556 },
      { id: 'img3', x: 0.55, y: 0.5, width: 0.4, height: 0.35555556 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-39-r',
    name: '3-39-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.14444444, width: 0.4, height: 0.35555556 },
      { id: 'img2', x: 0.05, y: 0.5, width: 0.4, height: 0.35555556 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-40',
    name: '3-40',
    images: [
      { id: 'img1', x: 0.06, y: 0.12, width: 0.38, height: 0.76 },
      { id: 'img2', x: 0.6075, y: 0.12, width: 0.285, height: 0.38 },
      { id: 'img3', x: 0.6075, y: 0.5, width: 0.285, height: 0.38 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-40-r',
    name: '3-40-r',
    images: [
      { id: 'img1', x: 0.1075, y: 0.12, width: 0.285, height: 0.38 },
      { id: 'img2', x: 0.1075, y: 0.5, width: 0.285, height: 0.38 },
      { id: 'img3', x: 0.56, y: 0.12, width: 0.38, height: 0.76 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-41B',
    name: '3-41B',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.54958333, y: 0.199375, width: 0.20041667, height: 0.60125 },
      { id: 'img3', x: 0.75, y: 0.199375, width: 0.20041667, height: 0.60125 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-41B-r',
    name: '3-41B-r',
    images: [
      { id: 'img1', x: 0.04958333, y: 0.199375, width: 0.20041667, height: 0.60125 },
      { id: 'img2', x: 0.25, y: 0.199375, width: 0.20041667, height: 0.60125 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-43',
    name: '3-43',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.230865, height: 0.69474303 },
      { id: 'img2', x: 0.230865, y: 0, width: 0.769135, height: 1 },
      { id: 'img3', x: 0, y: 0.69474303, width: 0.230865, height: 0.30525697 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-43-r',
    name: '3-43-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.769135, height: 1 },
      { id: 'img2', x: 0.769135, y: 0, width: 0.230865, height: 0.69474303 },
      { id: 'img3', x: 0.769135, y: 0.69474303, width: 0.230865, height: 0.30525697 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-402-h',
    name: '3-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.53477778, y: 0.202, width: 0.13244444, height: 0.596 },
      { id: 'img3', x: 0.66722222, y: 0.202, width: 0.298, height: 0.596 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '3-403-s',
    name: '3-403-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.586875, y: 0.065, width: 0.32625, height: 0.435 },
      { id: 'img3', x: 0.586875, y: 0.5, width: 0.32625, height: 0.435 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-401-s',
    name: '3-401-s',
    images: [
      { id: 'img1', x: 0.0325, y: 0.21, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.5325, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img3', x: 0.75, y: 0.17375, width: 0.2175, height: 0.6525 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-401-s-2',
    name: '3-401-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img2', x: 0.25, y: 0.17375, width: 0.2175, height: 0.6525 },
      { id: 'img3', x: 0.5325, y: 0.21, width: 0.435, height: 0.58 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '3-401-v',
    name: '3-401-v',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.87 },
      { id: 'img2', x: 0.59942308, y: 0.065, width: 0.30115384, height: 0.60230769 },
      { id: 'img3', x: 0.59942308, y: 0.66730769, width: 0.30115384, height: 0.26769231 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '3-401-v-2',
    name: '3-401-v-2',
    images: [
      { id: 'img1', x: 0.09942308, y: 0.065, width: 0.30115384, height: 0.26769231 },
      { id: 'img2', x: 0.09942308, y: 0.33269231, width: 0.30115384, height: 0.60230769 },
      { id: 'img3', x: 0.5325, y: 0.065, width: 0.435, height: 0.87 }
    ],
    classification: ['VERTICAL']
  }
];
