import type { SpreadTemplate } from '../../../types/templates';

export const layouts: readonly SpreadTemplate[] = [
  {
    id: '10-21',
    name: '10-21',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16643728, height: 0.34187 },
      { id: 'img3', x: 0.66643728, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img4', x: 0.83306405, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img5', x: 0.5, y: 0.34187, width: 0.16643728, height: 0.31625 },
      { id: 'img6', x: 0.66643728, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img7', x: 0.83306405, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img8', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img10', x: 0.83306405, y: 0.65812, width: 0.16693595, height: 0.34188 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '10-21-r',
    name: '10-21-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img2', x: 0.16693595, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img3', x: 0.33356272, y: 0, width: 0.16643728, height: 0.34187 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img5', x: 0.16693595, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img6', x: 0.33356272, y: 0.34187, width: 0.16643728, height: 0.31625 },
      { id: 'img7', x: 0, y: 0.65812, width: 0.16693595, height: 0.34188 },
      { id: 'img8', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img9', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img10', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '10-021-h',
    name: '10-021-h',
    images: [
      { id: 'img1', x: 0.07441834, y: 0.14883168, width: 0.35116332, height: 0.70232664 },
      { id: 'img2', x: 0.5, y: 0, width: 0.16643728, height: 0.34187 },
      { id: 'img3', x: 0.66643728, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img4', x: 0.83306405, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img5', x: 0.5, y: 0.34187, width: 0.16643728, height: 0.31625 },
      { id: 'img6', x: 0.66643728, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img7', x: 0.83306405, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img8', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img10', x: 0.83306405, y: 0.65812, width: 0.16693595, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-021-h-reversed',
    name: '10-021-h-reversed',
    images: [
      { id: 'img1', x: 0.57441834, y: 0.14883168, width: 0.35116332, height: 0.70232664 },
      { id: 'img2', x: 0.33356272, y: 0, width: 0.16643728, height: 0.34187 },
      { id: 'img3', x: 0.16693595, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img4', x: 0, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img5', x: 0.33356272, y: 0.34187, width: 0.16643728, height: 0.31625 },
      { id: 'img6', x: 0.16693595, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img7', x: 0, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img8', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img10', x: 0, y: 0.65812, width: 0.16693595, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-24',
    name: '10-24',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.49898437, height: 1 },
      { id: 'img2', x: 0.5625, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.6875, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.8125, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.5625, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.6875, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.8125, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.5625, y: 0.625, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.8125, y: 0.625, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.6875, y: 0.625, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '10-23',
    name: '10-23',
    images: [
      { id: 'img1', x: 0.0625, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.1875, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.3125, y: 0.125, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.0625, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.1875, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.3125, y: 0.375, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.0625, y: 0.625, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.1875, y: 0.625, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.3125, y: 0.625, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.50050781, y: 0, width: 0.49949219, height: 1 }
    ],
    classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE']
  },
  {
    id: '10-24-h',
    name: '10-24-h',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.434375, height: 0.86875 },
      { id: 'img2', x: 0.55, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.26666667 },
      { id: 'img4', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img6', x: 0.68333333, y: 0.36666667, width: 0.13333334, height: 0.26666666 },
      { id: 'img7', x: 0.81666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img8', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img9', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img10', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-24-h-reversed',
    name: '10-24-h-reversed',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.26666667 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.26666667 },
      { id: 'img4', x: 0.05, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img5', x: 0.18333333, y: 0.36666667, width: 0.13333334, height: 0.26666666 },
      { id: 'img6', x: 0.31666667, y: 0.36666667, width: 0.13333333, height: 0.26666666 },
      { id: 'img7', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img8', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img9', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img10', x: 0.5328125, y: 0.065625, width: 0.434375, height: 0.86875 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h',
    name: '10-21-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img4', x: 0.66643728, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img5', x: 0.83306405, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img6', x: 0.66643728, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img7', x: 0.83306405, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img8', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img10', x: 0.83306405, y: 0.65812, width: 0.16693595, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h-r',
    name: '10-21-h-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img2', x: 0.16693595, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img3', x: 0.33356272, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img5', x: 0.16693595, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img6', x: 0, y: 0.65812, width: 0.16693595, height: 0.34188 },
      { id: 'img7', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img8', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.5, y: 0, width: 0.25, height: 1 },
      { id: 'img10', x: 0.75, y: 0, width: 0.25, height: 1 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h-sm',
    name: '10-21-h-sm',
    images: [
      { id: 'img1', x: 0.11666667, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img2', x: 0.25, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img3', x: 0.6, y: 0.2, width: 0.1, height: 0.4 },
      { id: 'img4', x: 0.7, y: 0.2, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.8, y: 0.2, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.7, y: 0.4, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.8, y: 0.4, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.6, y: 0.6, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.7, y: 0.6, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.8, y: 0.6, width: 0.1, height: 0.2 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h-sm-r',
    name: '10-21-h-sm-r',
    images: [
      { id: 'img1', x: 0.1, y: 0.2, width: 0.1, height: 0.2 },
      { id: 'img2', x: 0.2, y: 0.2, width: 0.1, height: 0.2 },
      { id: 'img3', x: 0.3, y: 0.2, width: 0.1, height: 0.4 },
      { id: 'img4', x: 0.1, y: 0.4, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.2, y: 0.4, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.1, y: 0.6, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.2, y: 0.6, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.3, y: 0.6, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.61666667, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img10', x: 0.75, y: 0.2, width: 0.13333333, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2',
    name: '10-21-h2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 1 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img5', x: 0.66643728, y: 0, width: 0.16662677, height: 0.341873 },
      { id: 'img6', x: 0.83306405, y: 0, width: 0.16693595, height: 0.341873 },
      { id: 'img7', x: 0.66643728, y: 0.341873, width: 0.16662677, height: 0.316247 },
      { id: 'img8', x: 0.83306405, y: 0.341873, width: 0.16693595, height: 0.658127 },
      { id: 'img9', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img10', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2-r',
    name: '10-21-h2-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16693595, height: 0.341873 },
      { id: 'img2', x: 0.16693595, y: 0, width: 0.16662677, height: 0.341873 },
      { id: 'img3', x: 0.33356272, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img4', x: 0, y: 0.341873, width: 0.16693595, height: 0.658127 },
      { id: 'img5', x: 0.16693595, y: 0.341873, width: 0.16662677, height: 0.316247 },
      { id: 'img6', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img7', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img8', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.75, y: 0, width: 0.25, height: 1 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2-5',
    name: '10-21-h2-5',
    images: [
      { id: 'img1', x: 0.05, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img2', x: 0.18333333, y: 0.2, width: 0.13333334, height: 0.6 },
      { id: 'img3', x: 0.31666667, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img5', x: 0.66643728, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img6', x: 0.83306405, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img7', x: 0.66643728, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img8', x: 0.83306405, y: 0.34187, width: 0.16693595, height: 0.65813 },
      { id: 'img9', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img10', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2-5-r',
    name: '10-21-h2-5-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img2', x: 0.16693595, y: 0, width: 0.16662677, height: 0.34187 },
      { id: 'img3', x: 0.33356272, y: 0, width: 0.16643728, height: 0.65812 },
      { id: 'img4', x: 0, y: 0.34187, width: 0.16693595, height: 0.65813 },
      { id: 'img5', x: 0.16693595, y: 0.34187, width: 0.16662677, height: 0.31625 },
      { id: 'img6', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img7', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img8', x: 0.55, y: 0.2, width: 0.13333333, height: 0.6 },
      { id: 'img9', x: 0.68333333, y: 0.2, width: 0.13333334, height: 0.6 },
      { id: 'img10', x: 0.81666667, y: 0.2, width: 0.13333333, height: 0.6 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2-56',
    name: '10-21-h2-56',
    images: [
      { id: 'img1', x: 0.0628125, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img2', x: 0.25, y: 0.125625, width: 0.1871875, height: 0.374375 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.1871875, height: 0.374375 },
      { id: 'img4', x: 0.5628125, y: 0.125625, width: 0.12479167, height: 0.49916667 },
      { id: 'img5', x: 0.68760417, y: 0.125625, width: 0.12479166, height: 0.24958333 },
      { id: 'img6', x: 0.81239583, y: 0.125625, width: 0.12479167, height: 0.24958333 },
      { id: 'img7', x: 0.68760417, y: 0.37520833, width: 0.12479166, height: 0.24958334 },
      { id: 'img8', x: 0.81239583, y: 0.37520833, width: 0.12479167, height: 0.49916667 },
      { id: 'img9', x: 0.5628125, y: 0.62479167, width: 0.12479167, height: 0.24958333 },
      { id: 'img10', x: 0.68760417, y: 0.62479167, width: 0.12479166, height: 0.24958333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h2-56-reversed',
    name: '10-21-h2-56-reversed',
    images: [
      { id: 'img1', x: 0.0628125, y: 0.125625, width: 0.12479167, height: 0.24958333 },
      { id: 'img2', x: 0.18760417, y: 0.125625, width: 0.12479166, height: 0.24958333 },
      { id: 'img3', x: 0.31239583, y: 0.125625, width: 0.12479167, height: 0.49916667 },
      { id: 'img4', x: 0.0628125, y: 0.37520833, width: 0.12479167, height: 0.49916667 },
      { id: 'img5', x: 0.18760417, y: 0.37520833, width: 0.12479166, height: 0.24958334 },
      { id: 'img6', x: 0.18760417, y: 0.62479167, width: 0.12479166, height: 0.24958333 },
      { id: 'img7', x: 0.31239583, y: 0.62479167, width: 0.12479167, height: 0.24958333 },
      { id: 'img8', x: 0.5628125, y: 0.125625, width: 0.1871875, height: 0.374375 },
      { id: 'img9', x: 0.75, y: 0.125625, width: 0.1871875, height: 0.74875 },
      { id: 'img10', x: 0.5628125, y: 0.5, width: 0.1871875, height: 0.374375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h3',
    name: '10-21-h3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.33306405, height: 0.65812 },
      { id: 'img6', x: 0.83306405, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img7', x: 0.83306405, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img8', x: 0.5, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img9', x: 0.66643728, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img10', x: 0.83306405, y: 0.65812, width: 0.16693595, height: 0.34188 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-21-h3-r',
    name: '10-21-h3-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16693595, height: 0.34187 },
      { id: 'img2', x: 0.16693595, y: 0, width: 0.33306405, height: 0.65812 },
      { id: 'img3', x: 0, y: 0.34187, width: 0.16693595, height: 0.31625 },
      { id: 'img4', x: 0, y: 0.65812, width: 0.16693595, height: 0.34188 },
      { id: 'img5', x: 0.16693595, y: 0.65812, width: 0.16662677, height: 0.34188 },
      { id: 'img6', x: 0.33356272, y: 0.65812, width: 0.16643728, height: 0.34188 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-0',
    name: '10-0',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.2, height: 0.5 },
      { id: 'img2', x: 0.2, y: 0, width: 0.2, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.2, height: 0.5 },
      { id: 'img4', x: 0.2, y: 0.5, width: 0.2, height: 0.5 },
      { id: 'img5', x: 0.4, y: 0, width: 0.2, height: 0.5 },
      { id: 'img6', x: 0.6, y: 0, width: 0.2, height: 0.5 },
      { id: 'img7', x: 0.8, y: 0, width: 0.2, height: 0.5 },
      { id: 'img8', x: 0.4, y: 0.5, width: 0.2, height: 0.5 },
      { id: 'img9', x: 0.6, y: 0.5, width: 0.2, height: 0.5 },
      { id: 'img10', x: 0.8, y: 0.5, width: 0.2, height: 0.5 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '10-0-sm',
    name: '10-0-sm',
    images: [
      { id: 'img1', x: 0.114375, y: 0.114375, width: 0.15425, height: 0.385625 },
      { id: 'img2', x: 0.268625, y: 0.114375, width: 0.15425, height: 0.385625 },
      { id: 'img3', x: 0.114375, y: 0.5, width: 0.15425, height: 0.385625 },
      { id: 'img4', x: 0.268625, y: 0.5, width: 0.15425, height: 0.385625 },
      { id: 'img5', x: 0.422875, y: 0.114375, width: 0.15425, height: 0.385625 },
      { id: 'img6', x: 0.577125, y: 0.114375, width: 0.15425, height: 0.385625 },
      { id: 'img7', x: 0.731375, y: 0.114375, width: 0.15425, height: 0.385625 },
      { id: 'img8', x: 0.422875, y: 0.5, width: 0.15425, height: 0.385625 },
      { id: 'img9', x: 0.577125, y: 0.5, width: 0.15425, height: 0.385625 },
      { id: 'img10', x: 0.731375, y: 0.5, width: 0.15425, height: 0.385625 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '10-2',
    name: '10-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img2', x: 0, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img3', x: 0.11111111, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img4', x: 0.22222222, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img5', x: 0.33333333, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img7', x: 0.33333333, y: 0.5, width: 0.33333334, height: 0.5 },
      { id: 'img8', x: 0.66666667, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img9', x: 0.77777778, y: 0.66666667, width: 0.11111111, height: 0.33333333 },
      { id: 'img10', x: 0.88888889, y: 0.66666667, width: 0.11111111, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-3',
    name: '10-3',
    images: [
      { id: 'img1', x: 0.026, y: 0.20133333, width: 0.224, height: 0.29866667 },
      { id: 'img2', x: 0.25, y: 0.20133333, width: 0.224, height: 0.29866667 },
      { id: 'img3', x: 0.026, y: 0.5, width: 0.14933333, height: 0.29866667 },
      { id: 'img4', x: 0.17533333, y: 0.5, width: 0.14933334, height: 0.29866667 },
      { id: 'img5', x: 0.32466667, y: 0.5, width: 0.14933333, height: 0.29866667 },
      { id: 'img6', x: 0.526, y: 0.20133333, width: 0.224, height: 0.29866667 },
      { id: 'img7', x: 0.75, y: 0.20133333, width: 0.224, height: 0.29866667 },
      { id: 'img8', x: 0.526, y: 0.5, width: 0.14933333, height: 0.29866667 },
      { id: 'img9', x: 0.67533333, y: 0.5, width: 0.14933334, height: 0.29866667 },
      { id: 'img10', x: 0.82466667, y: 0.5, width: 0.14933333, height: 0.29866667 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '10-4',
    name: '10-4',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img2', x: 0.32, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.04, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img5', x: 0.25, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img7', x: 0.75, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img8', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.68, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img10', x: 0.54, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '10-5',
    name: '10-5',
    images: [
      { id: 'img1', x: 0.026, y: 0.12666667, width: 0.448, height: 0.59733333 },
      { id: 'img2', x: 0.026, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img3', x: 0.138, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img4', x: 0.25, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img5', x: 0.362, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img6', x: 0.526, y: 0.12666667, width: 0.448, height: 0.59733333 },
      { id: 'img7', x: 0.526, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img8', x: 0.638, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img9', x: 0.75, y: 0.724, width: 0.112, height: 0.14933333 },
      { id: 'img10', x: 0.862, y: 0.724, width: 0.112, height: 0.14933333 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '10-6',
    name: '10-6',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.28 },
      { id: 'img3', x: 0.04, y: 0.36, width: 0.28, height: 0.56 },
      { id: 'img4', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.68, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img8', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.54, y: 0.64, width: 0.21, height: 0.28 },
      { id: 'img10', x: 0.75, y: 0.64, width: 0.21, height: 0.28 }
    ],
    classification: ['VERTICAL', 'SQUARE']
  },
  {
    id: '10-7',
    name: '10-7',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.22666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img3', x: 0.22666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img4', x: 0.32, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.32, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img7', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.68, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img9', x: 0.68, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img10', x: 0.77333333, y: 0.08, width: 0.18666667, height: 0.84 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-8',
    name: '10-8',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.52, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img7', x: 0.75, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img8', x: 0.865, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img10', x: 0.865, y: 0.5, width: 0.115, height: 0.345 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-9',
    name: '10-9',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.18, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.32, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img7', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img10', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-10',
    name: '10-10',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.28, height: 0.56 },
      { id: 'img7', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.54, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img10', x: 0.68, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-11',
    name: '10-11',
    images: [
      { id: 'img1', x: 0.0875, y: 0.05, width: 0.15, height: 0.45 },
      { id: 'img2', x: 0.2375, y: 0.05, width: 0.15, height: 0.45 },
      { id: 'img3', x: 0.0875, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img4', x: 0.2375, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img5', x: 0.3875, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img6', x: 0.6125, y: 0.05, width: 0.15, height: 0.45 },
      { id: 'img7', x: 0.7625, y: 0.05, width: 0.15, height: 0.45 },
      { id: 'img8', x: 0.3875, y: 0.5, width: 0.225, height: 0.45 },
      { id: 'img9', x: 0.6125, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img10', x: 0.7625, y: 0.5, width: 0.15, height: 0.45 }
    ],
    classification: ['HORIZONTAL', 'SQUARE']
  },
  {
    id: '10-11-v',
    name: '10-11-v',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.25, height: 0.225 },
      { id: 'img2', x: 0.025, y: 0.275, width: 0.25, height: 0.225 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.25, height: 0.225 },
      { id: 'img4', x: 0.025, y: 0.725, width: 0.25, height: 0.225 },
      { id: 'img5', x: 0.275, y: 0.05, width: 0.45, height: 0.45 },
      { id: 'img6', x: 0.725, y: 0.05, width: 0.25, height: 0.225 },
      { id: 'img7', x: 0.725, y: 0.275, width: 0.25, height: 0.225 },
      { id: 'img8', x: 0.275, y: 0.5, width: 0.45, height: 0.45 },
      { id: 'img9', x: 0.725, y: 0.5, width: 0.25, height: 0.225 },
      { id: 'img10', x: 0.725, y: 0.725, width: 0.25, height: 0.225 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-14-v',
    name: '10-14-v',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img3', x: 0.25, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img4', x: 0.025, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img5', x: 0.25, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img6', x: 0.525, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img7', x: 0.525, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img8', x: 0.75, y: 0.45, width: 0.225, height: 0.2 },
      { id: 'img9', x: 0.525, y: 0.65, width: 0.225, height: 0.3 },
      { id: 'img10', x: 0.75, y: 0.65, width: 0.225, height: 0.3 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-15-v',
    name: '10-15-v',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.5, width: 0.45, height: 0.4 },
      { id: 'img3', x: 0.525, y: 0.1, width: 0.225, height: 0.2 },
      { id: 'img4', x: 0.75, y: 0.1, width: 0.225, height: 0.2 },
      { id: 'img5', x: 0.525, y: 0.3, width: 0.225, height: 0.2 },
      { id: 'img6', x: 0.75, y: 0.3, width: 0.225, height: 0.2 },
      { id: 'img7', x: 0.525, y: 0.5, width: 0.225, height: 0.2 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.225, height: 0.2 },
      { id: 'img9', x: 0.525, y: 0.7, width: 0.225, height: 0.2 },
      { id: 'img10', x: 0.75, y: 0.7, width: 0.225, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-15-v-reversed',
    name: '10-15-v-reversed',
    images: [
      { id: 'img1', x: 0.025, y: 0.1, width: 0.225, height: 0.2 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.225, height: 0.2 },
      { id: 'img3', x: 0.025, y: 0.3, width: 0.225, height: 0.2 },
      { id: 'img4', x: 0.25, y: 0.3, width: 0.225, height: 0.2 },
      { id: 'img5', x: 0.025, y: 0.5, width: 0.225, height: 0.2 },
      { id: 'img6', x: 0.25, y: 0.5, width: 0.225, height: 0.2 },
      { id: 'img7', x: 0.025, y: 0.7, width: 0.225, height: 0.2 },
      { id: 'img8', x: 0.25, y: 0.7, width: 0.225, height: 0.2 },
      { id: 'img9', x: 0.525, y: 0.1, width: 0.45, height: 0.4 },
      { id: 'img10', x: 0.525, y: 0.5, width: 0.45, height: 0.4 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-15-v2',
    name: '10-15-v2',
    images: [
      { id: 'img1', x: 0.025, y: 0.075, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.25, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img4', x: 0.525, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img5', x: 0.525, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img6', x: 0.675, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img7', x: 0.825, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img8', x: 0.525, y: 0.75, width: 0.15, height: 0.2 },
      { id: 'img9', x: 0.675, y: 0.75, width: 0.15, height: 0.2 },
      { id: 'img10', x: 0.825, y: 0.75, width: 0.15, height: 0.2 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-15-v2-reversed',
    name: '10-15-v2-reversed',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.45, height: 0.4 },
      { id: 'img2', x: 0.025, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img3', x: 0.175, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img4', x: 0.325, y: 0.45, width: 0.15, height: 0.3 },
      { id: 'img5', x: 0.025, y: 0.75, width: 0.15, height: 0.2 },
      { id: 'img6', x: 0.175, y: 0.75, width: 0.15, height: 0.2 },
      { id: 'img7', x: 0.325, y: 0.75, width: 0.15, height: 0.2 },
      { id: 'img8', x: 0.525, y: 0.075, width: 0.45, height: 0.4 },
      { id: 'img9', x: 0.525, y: 0.475, width: 0.225, height: 0.45 },
      { id: 'img10', x: 0.75, y: 0.475, width: 0.225, height: 0.45 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-25',
    name: '10-25',
    images: [
      { id: 'img1', x: 0.06333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img3', x: 0.34333333, y: 0.08, width: 0.09333334, height: 0.42 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img5', x: 0.34333333, y: 0.5, width: 0.09333334, height: 0.42 },
      { id: 'img6', x: 0.56333333, y: 0.08, width: 0.09333334, height: 0.42 },
      { id: 'img7', x: 0.65666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img8', x: 0.75, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img9', x: 0.56333333, y: 0.5, width: 0.09333334, height: 0.42 },
      { id: 'img10', x: 0.65666667, y: 0.5, width: 0.09333333, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-26',
    name: '10-26',
    images: [
      { id: 'img1', x: 0.082, y: 0.08, width: 0.336, height: 0.672 },
      { id: 'img2', x: 0.082, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img3', x: 0.166, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img4', x: 0.25, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img5', x: 0.334, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img6', x: 0.582, y: 0.08, width: 0.336, height: 0.672 },
      { id: 'img7', x: 0.582, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img8', x: 0.666, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img9', x: 0.75, y: 0.752, width: 0.084, height: 0.168 },
      { id: 'img10', x: 0.834, y: 0.752, width: 0.084, height: 0.168 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-27',
    name: '10-27',
    images: [
      { id: 'img1', x: 0.08636364, y: 0.05, width: 0.32727272, height: 0.65454545 },
      { id: 'img2', x: 0.08636364, y: 0.70454545, width: 0.08181818, height: 0.24545455 },
      { id: 'img3', x: 0.16818182, y: 0.70454545, width: 0.08181818, height: 0.24545455 },
      { id: 'img4', x: 0.25, y: 0.70454545, width: 0.08181818, height: 0.24545455 },
      { id: 'img5', x: 0.33181818, y: 0.70454545, width: 0.08181818, height: 0.24545455 },
      { id: 'img6', x: 0.58636364, y: 0.05, width: 0.08181818, height: 0.24545455 },
      { id: 'img7', x: 0.66818182, y: 0.05, width: 0.08181818, height: 0.24545455 },
      { id: 'img8', x: 0.75, y: 0.05, width: 0.08181818, height: 0.24545455 },
      { id: 'img9', x: 0.83181818, y: 0.05, width: 0.08181818, height: 0.24545455 },
      { id: 'img10', x: 0.58636364, y: 0.29545455, width: 0.32727272, height: 0.65454545 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-32-h',
    name: '10-32-h',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img3', x: 0.32, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img4', x: 0.04, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img7', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.54, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.68, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img10', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-34-h',
    name: '10-34-h',
    images: [
      { id: 'img1', x: 0.02, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img2', x: 0.112, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img3', x: 0.204, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img4', x: 0.296, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img5', x: 0.388, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img6', x: 0.52, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img7', x: 0.612, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img8', x: 0.704, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img9', x: 0.796, y: 0.293, width: 0.092, height: 0.414 },
      { id: 'img10', x: 0.888, y: 0.293, width: 0.092, height: 0.414 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-36-h',
    name: '10-36-h',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img2', x: 0.25, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img3', x: 0.04, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img4', x: 0.25, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.355, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img7', x: 0.72666667, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img8', x: 0.82, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img9', x: 0.72666667, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img10', x: 0.82, y: 0.5, width: 0.14, height: 0.42 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-36-h-r',
    name: '10-36-h-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.42 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.09333333, height: 0.42 },
      { id: 'img3', x: 0.27333333, y: 0.08, width: 0.18666667, height: 0.84 },
      { id: 'img4', x: 0.04, y: 0.5, width: 0.14, height: 0.42 },
      { id: 'img5', x: 0.18, y: 0.5, width: 0.09333333, height: 0.42 },
      { id: 'img6', x: 0.54, y: 0.08, width: 0.21, height: 0.63 },
      { id: 'img7', x: 0.75, y: 0.08, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.21, height: 0.42 },
      { id: 'img9', x: 0.54, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.645, y: 0.71, width: 0.105, height: 0.21 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-37-h',
    name: '10-37-h',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.375, y: 0, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0.625, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.625, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.75, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-37-h-reversed',
    name: '10-37-h-reversed',
    images: [
      { id: 'img1', x: 0.125, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.125, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.125, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.375, y: 0, width: 0.25, height: 0.5 },
      { id: 'img7', x: 0.625, y: 0, width: 0.25, height: 0.75 },
      { id: 'img8', x: 0.375, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.625, y: 0.75, width: 0.125, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.125, height: 0.25 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-38-h',
    name: '10-38-h',
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img2', x: 0.25, y: 0.125, width: 0.125, height: 0.375 },
      { id: 'img3', x: 0.375, y: 0.125, width: 0.125, height: 0.375 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.125, height: 0.375 },
      { id: 'img5', x: 0.375, y: 0.5, width: 0.125, height: 0.375 },
      { id: 'img6', x: 0.5, y: 0.125, width: 0.125, height: 0.375 },
      { id: 'img7', x: 0.625, y: 0.125, width: 0.125, height: 0.375 },
      { id: 'img8', x: 0.75, y: 0.125, width: 0.25, height: 0.75 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.125, height: 0.375 },
      { id: 'img10', x: 0.625, y: 0.5, width: 0.125, height: 0.375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-39-h',
    name: '10-39-h',
    images: [
      { id: 'img1', x: 0.025, y: 0.095, width: 0.18, height: 0.81 },
      { id: 'img2', x: 0.205, y: 0.095, width: 0.135, height: 0.405 },
      { id: 'img3', x: 0.34, y: 0.095, width: 0.135, height: 0.405 },
      { id: 'img4', x: 0.205, y: 0.5, width: 0.135, height: 0.405 },
      { id: 'img5', x: 0.34, y: 0.5, width: 0.135, height: 0.405 },
      { id: 'img6', x: 0.525, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img7', x: 0.75, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img8', x: 0.525, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img9', x: 0.675, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img10', x: 0.825, y: 0.5, width: 0.15, height: 0.45 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-39-h-reversed',
    name: '10-39-h-reversed',
    images: [
      { id: 'img1', x: 0.025, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img2', x: 0.25, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.025, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img4', x: 0.175, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img5', x: 0.325, y: 0.5, width: 0.15, height: 0.45 },
      { id: 'img6', x: 0.525, y: 0.095, width: 0.135, height: 0.405 },
      { id: 'img7', x: 0.66, y: 0.095, width: 0.135, height: 0.405 },
      { id: 'img8', x: 0.795, y: 0.095, width: 0.18, height: 0.81 },
      { id: 'img9', x: 0.525, y: 0.5, width: 0.135, height: 0.405 },
      { id: 'img10', x: 0.66, y: 0.5, width: 0.135, height: 0.405 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-41',
    name: '10-41',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.42, height: 0.84 },
      { id: 'img2', x: 0.54, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.68, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.82, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.54, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.68, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.82, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.54, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.68, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img10', x: 0.82, y: 0.64, width: 0.14, height: 0.28 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-41-r',
    name: '10-41-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img2', x: 0.18, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img3', x: 0.32, y: 0.08, width: 0.14, height: 0.28 },
      { id: 'img4', x: 0.04, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img5', x: 0.18, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img6', x: 0.32, y: 0.36, width: 0.14, height: 0.28 },
      { id: 'img7', x: 0.04, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img8', x: 0.18, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img9', x: 0.32, y: 0.64, width: 0.14, height: 0.28 },
      { id: 'img10', x: 0.54, y: 0.08, width: 0.42, height: 0.84 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-42',
    name: '10-42',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.55714286, y: 0.05, width: 0.38571428, height: 0.51428571 },
      { id: 'img3', x: 0.55714286, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img4', x: 0.65357143, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img5', x: 0.75, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img6', x: 0.84642857, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img7', x: 0.55714286, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img8', x: 0.65357143, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img9', x: 0.75, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img10', x: 0.84642857, y: 0.75714286, width: 0.09642857, height: 0.19285714 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-42-r',
    name: '10-42-r',
    images: [
      { id: 'img1', x: 0.05714286, y: 0.05, width: 0.38571428, height: 0.51428571 },
      { id: 'img2', x: 0.05714286, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img3', x: 0.15357143, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img4', x: 0.25, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img5', x: 0.34642857, y: 0.56428571, width: 0.09642857, height: 0.19285715 },
      { id: 'img6', x: 0.05714286, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img7', x: 0.15357143, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img8', x: 0.25, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img9', x: 0.34642857, y: 0.75714286, width: 0.09642857, height: 0.19285714 },
      { id: 'img10', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-43',
    name: '10-43',
    images: [
      { id: 'img1', x: 0.08875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img2', x: 0.08875, y: 0.5, width: 0.3225, height: 0.43 },
      { id: 'img3', x: 0.535, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.67833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img5', x: 0.82166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img6', x: 0.535, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.8575, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.75, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img10', x: 0.8575, y: 0.715, width: 0.1075, height: 0.215 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-43-r',
    name: '10-43-r',
    images: [
      { id: 'img1', x: 0.035, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img2', x: 0.17833333, y: 0.07, width: 0.14333334, height: 0.43 },
      { id: 'img3', x: 0.32166667, y: 0.07, width: 0.14333333, height: 0.43 },
      { id: 'img4', x: 0.035, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img5', x: 0.1425, y: 0.5, width: 0.1075, height: 0.215 },
      { id: 'img6', x: 0.25, y: 0.5, width: 0.215, height: 0.43 },
      { id: 'img7', x: 0.035, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img8', x: 0.1425, y: 0.715, width: 0.1075, height: 0.215 },
      { id: 'img9', x: 0.58875, y: 0.07, width: 0.3225, height: 0.43 },
      { id: 'img10', x: 0.58875, y: 0.5, width: 0.3225, height: 0.43 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-44',
    name: '10-44',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img2', x: 0.25, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img3', x: 0.52, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.635, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.75, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.865, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img7', x: 0.52, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img8', x: 0.635, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img9', x: 0.75, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img10', x: 0.865, y: 0.5, width: 0.115, height: 0.345 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-44-r',
    name: '10-44-r',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img2', x: 0.135, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img3', x: 0.25, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img4', x: 0.365, y: 0.155, width: 0.115, height: 0.345 },
      { id: 'img5', x: 0.02, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img6', x: 0.135, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img7', x: 0.25, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img8', x: 0.365, y: 0.5, width: 0.115, height: 0.345 },
      { id: 'img9', x: 0.52, y: 0.155, width: 0.23, height: 0.69 },
      { id: 'img10', x: 0.75, y: 0.155, width: 0.23, height: 0.69 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-45',
    name: '10-45',
    images: [
      { id: 'img1', x: 0.0625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img2', x: 0.0625, y: 0.5, width: 0.375, height: 0.5 },
      { id: 'img3', x: 0.55, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img4', x: 0.65, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.75, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.85, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.55, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img8', x: 0.85, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.85, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.85, y: 0.7, width: 0.1, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-45-r',
    name: '10-45-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img2', x: 0.15, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img3', x: 0.25, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img4', x: 0.35, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.05, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.15, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img7', x: 0.05, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.05, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.5625, y: 0, width: 0.375, height: 0.5 },
      { id: 'img10', x: 0.5625, y: 0.5, width: 0.375, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-46',
    name: '10-46',
    images: [
      { id: 'img1', x: 0.11, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.11, y: 0.5, width: 0.28, height: 0.42 },
      { id: 'img3', x: 0.54, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.6975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img5', x: 0.8025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img6', x: 0.54, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img7', x: 0.75, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img8', x: 0.54, y: 0.71, width: 0.1575, height: 0.21 },
      { id: 'img9', x: 0.6975, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img10', x: 0.8025, y: 0.71, width: 0.1575, height: 0.21 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-46-r',
    name: '10-46-r',
    images: [
      { id: 'img1', x: 0.04, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img2', x: 0.1975, y: 0.08, width: 0.105, height: 0.21 },
      { id: 'img3', x: 0.3025, y: 0.08, width: 0.1575, height: 0.21 },
      { id: 'img4', x: 0.04, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img5', x: 0.25, y: 0.29, width: 0.21, height: 0.42 },
      { id: 'img6', x: 0.04, y: 0.71, width: 0.1575, height: 0.21 },
      { id: 'img7', x: 0.1975, y: 0.71, width: 0.105, height: 0.21 },
      { id: 'img8', x: 0.3025, y: 0.71, width: 0.1575, height: 0.21 },
      { id: 'img9', x: 0.61, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img10', x: 0.61, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-47',
    name: '10-47',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img7', x: 0.75, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.85, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.75, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.85, y: 0.7, width: 0.1, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-47-r',
    name: '10-47-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img4', x: 0.15, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img6', x: 0.05, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.15, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img9', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img10', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-48',
    name: '10-48',
    images: [
      { id: 'img1', x: 0.02, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img2', x: 0.17333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img3', x: 0.32666667, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img4', x: 0.52, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img5', x: 0.635, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img6', x: 0.75, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img7', x: 0.865, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img8', x: 0.52, y: 0.385, width: 0.15333333, height: 0.46 },
      { id: 'img9', x: 0.67333333, y: 0.385, width: 0.15333334, height: 0.46 },
      { id: 'img10', x: 0.82666667, y: 0.385, width: 0.15333333, height: 0.46 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-48-r',
    name: '10-48-r',
    images: [
      { id: 'img1', x: 0.02, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img2', x: 0.135, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img3', x: 0.25, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img4', x: 0.365, y: 0.155, width: 0.115, height: 0.23 },
      { id: 'img5', x: 0.02, y: 0.385, width: 0.15333333, height: 0.46 },
      { id: 'img6', x: 0.17333333, y: 0.385, width: 0.15333334, height: 0.46 },
      { id: 'img7', x: 0.32666667, y: 0.385, width: 0.15333333, height: 0.46 },
      { id: 'img8', x: 0.52, y: 0.27, width: 0.15333333, height: 0.46 },
      { id: 'img9', x: 0.67333333, y: 0.27, width: 0.15333334, height: 0.46 },
      { id: 'img10', x: 0.82666667, y: 0.27, width: 0.15333333, height: 0.46 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-49',
    name: '10-49',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img2', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.55, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img5', x: 0.7, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img6', x: 0.8, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img7', x: 0.55, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img8', x: 0.85, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img9', x: 0.85, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img10', x: 0.85, y: 0.7, width: 0.1, height: 0.2 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-49-r',
    name: '10-49-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img2', x: 0.2, y: 0.1, width: 0.1, height: 0.2 },
      { id: 'img3', x: 0.3, y: 0.1, width: 0.15, height: 0.2 },
      { id: 'img4', x: 0.05, y: 0.3, width: 0.1, height: 0.2 },
      { id: 'img5', x: 0.15, y: 0.3, width: 0.3, height: 0.6 },
      { id: 'img6', x: 0.05, y: 0.5, width: 0.1, height: 0.2 },
      { id: 'img7', x: 0.05, y: 0.7, width: 0.1, height: 0.2 },
      { id: 'img8', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img9', x: 0.68333333, y: 0.1, width: 0.26666667, height: 0.8 },
      { id: 'img10', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-50',
    name: '10-50',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img3', x: 0.05, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img6', x: 0.68333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img7', x: 0.81666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img8', x: 0.55, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img9', x: 0.68333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img10', x: 0.81666667, y: 0.5, width: 0.13333333, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-50-r',
    name: '10-50-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img2', x: 0.18333333, y: 0.1, width: 0.13333334, height: 0.4 },
      { id: 'img3', x: 0.31666667, y: 0.1, width: 0.13333333, height: 0.4 },
      { id: 'img4', x: 0.05, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img5', x: 0.18333333, y: 0.5, width: 0.13333334, height: 0.4 },
      { id: 'img6', x: 0.31666667, y: 0.5, width: 0.13333333, height: 0.4 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img8', x: 0.75, y: 0.1, width: 0.2, height: 0.4 },
      { id: 'img9', x: 0.55, y: 0.5, width: 0.2, height: 0.4 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.2, height: 0.4 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-51',
    name: '10-51',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img9', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img10', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-51-r',
    name: '10-51-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-52',
    name: '10-52',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.5, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-52-r',
    name: '10-52-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img5', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.66666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img9', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-53',
    name: '10-53',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img2', x: 0.05, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img3', x: 0.18333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img4', x: 0.31666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img5', x: 0.55, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.75, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.55, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img8', x: 0.75, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img9', x: 0.55, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img10', x: 0.75, y: 0.63333333, width: 0.2, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-53-r',
    name: '10-53-r',
    images: [
      { id: 'img1', x: 0.05, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img2', x: 0.25, y: 0.1, width: 0.2, height: 0.26666667 },
      { id: 'img3', x: 0.05, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img4', x: 0.25, y: 0.36666667, width: 0.2, height: 0.26666666 },
      { id: 'img5', x: 0.05, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img6', x: 0.25, y: 0.63333333, width: 0.2, height: 0.26666667 },
      { id: 'img7', x: 0.55, y: 0.1, width: 0.4, height: 0.53333333 },
      { id: 'img8', x: 0.55, y: 0.63333333, width: 0.13333333, height: 0.26666667 },
      { id: 'img9', x: 0.68333333, y: 0.63333333, width: 0.13333334, height: 0.26666667 },
      { id: 'img10', x: 0.81666667, y: 0.63333333, width: 0.13333333, height: 0.26666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-54',
    name: '10-54',
    images: [
      { id: 'img1', x: 0.02, y: 0.19333333, width: 0.23, height: 0.30666667 },
      { id: 'img2', x: 0.25, y: 0.19333333, width: 0.23, height: 0.30666667 },
      { id: 'img3', x: 0.02, y: 0.5, width: 0.23, height: 0.30666667 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.23, height: 0.30666667 },
      { id: 'img5', x: 0.52, y: 0.19333333, width: 0.15333333, height: 0.30666667 },
      { id: 'img6', x: 0.67333333, y: 0.19333333, width: 0.15333334, height: 0.30666667 },
      { id: 'img7', x: 0.82666667, y: 0.19333333, width: 0.15333333, height: 0.30666667 },
      { id: 'img8', x: 0.52, y: 0.5, width: 0.15333333, height: 0.30666667 },
      { id: 'img9', x: 0.67333333, y: 0.5, width: 0.15333334, height: 0.30666667 },
      { id: 'img10', x: 0.82666667, y: 0.5, width: 0.15333333, height: 0.30666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-54-r',
    name: '10-54-r',
    images: [
      { id: 'img1', x: 0.02, y: 0.19333333, width: 0.15333333, height: 0.30666667 },
      { id: 'img2', x: 0.17333333, y: 0.19333333, width: 0.15333334, height: 0.30666667 },
      { id: 'img3', x: 0.32666667, y: 0.19333333, width: 0.15333333, height: 0.30666667 },
      { id: 'img4', x: 0.02, y: 0.5, width: 0.15333333, height: 0.30666667 },
      { id: 'img5', x: 0.17333333, y: 0.5, width: 0.15333334, height: 0.30666667 },
      { id: 'img6', x: 0.32666667, y: 0.5, width: 0.15333333, height: 0.30666667 },
      { id: 'img7', x: 0.52, y: 0.19333333, width: 0.23, height: 0.30666667 },
      { id: 'img8', x: 0.75, y: 0.19333333, width: 0.23, height: 0.30666667 },
      { id: 'img9', x: 0.52, y: 0.5, width: 0.23, height: 0.30666667 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.23, height: 0.30666667 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-55',
    name: '10-55',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.125, height: 0.25 },
      { id: 'img6', x: 0.625, y: 0, width: 0.125, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0, width: 0.125, height: 0.25 },
      { id: 'img8', x: 0.875, y: 0, width: 0.125, height: 0.25 },
      { id: 'img9', x: 0.5, y: 0.25, width: 0.25, height: 0.75 },
      { id: 'img10', x: 0.75, y: 0.25, width: 0.25, height: 0.75 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-55-r',
    name: '10-55-r',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.125, height: 0.25 },
      { id: 'img2', x: 0.125, y: 0, width: 0.125, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0, width: 0.125, height: 0.25 },
      { id: 'img4', x: 0.375, y: 0, width: 0.125, height: 0.25 },
      { id: 'img5', x: 0, y: 0.25, width: 0.25, height: 0.75 },
      { id: 'img6', x: 0.25, y: 0.25, width: 0.25, height: 0.75 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-56',
    name: '10-56',
    images: [
      { id: 'img1', x: 0.0328125, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img2', x: 0.17760417, y: 0.065625, width: 0.14479166, height: 0.28958333 },
      { id: 'img3', x: 0.32239583, y: 0.065625, width: 0.14479167, height: 0.28958333 },
      { id: 'img4', x: 0.0328125, y: 0.35520833, width: 0.28958333, height: 0.57916667 },
      { id: 'img5', x: 0.32239583, y: 0.35520833, width: 0.14479167, height: 0.28958334 },
      { id: 'img6', x: 0.32239583, y: 0.64479167, width: 0.14479167, height: 0.28958333 },
      { id: 'img7', x: 0.5328125, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img8', x: 0.75, y: 0.065625, width: 0.2171875, height: 0.434375 },
      { id: 'img9', x: 0.5328125, y: 0.5, width: 0.2171875, height: 0.434375 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.2171875, height: 0.434375 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-57',
    name: '10-57',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44444444 },
      { id: 'img2', x: 0, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0.25, y: 0.44444444, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0, y: 0.77777778, width: 0.16666667, height: 0.22222222 },
      { id: 'img5', x: 0.16666667, y: 0.77777778, width: 0.16666666, height: 0.22222222 },
      { id: 'img6', x: 0.33333333, y: 0.77777778, width: 0.16666667, height: 0.22222222 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-410-h',
    name: '10-410-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.33333333, height: 0.66666667 },
      { id: 'img5', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-409-h',
    name: '10-409-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.125, height: 0.25714286 },
      { id: 'img4', x: 0.125, y: 0.5, width: 0.125, height: 0.25714286 },
      { id: 'img5', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img6', x: 0, y: 0.75714286, width: 0.125, height: 0.24285714 },
      { id: 'img7', x: 0.125, y: 0.75714286, width: 0.125, height: 0.24285714 },
      { id: 'img8', x: 0.5, y: 0, width: 0.23529412, height: 1 },
      { id: 'img9', x: 0.73529412, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img10', x: 0.73529412, y: 0.5, width: 0.26470588, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-408-h',
    name: '10-408-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15789474, height: 0.30263158 },
      { id: 'img2', x: 0.15789474, y: 0, width: 0.34210526, height: 0.67105263 },
      { id: 'img3', x: 0, y: 0.30263158, width: 0.15789474, height: 0.69736842 },
      { id: 'img4', x: 0.15789474, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img5', x: 0.32894737, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img6', x: 0.5, y: 0, width: 0.34210526, height: 0.67105263 },
      { id: 'img7', x: 0.84210526, y: 0, width: 0.15789474, height: 0.30263158 },
      { id: 'img8', x: 0.84210526, y: 0.30263158, width: 0.15789474, height: 0.69736842 },
      { id: 'img9', x: 0.5, y: 0.67105263, width: 0.17105263, height: 0.32894737 },
      { id: 'img10', x: 0.67105263, y: 0.67105263, width: 0.17105263, height: 0.32894737 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-407-h',
    name: '10-407-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.27777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img4', x: 0, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-406-h',
    name: '10-406-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.26470588, height: 0.5 },
      { id: 'img6', x: 0.76470588, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img7', x: 0.88235294, y: 0, width: 0.11764706, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.26470588, height: 0.5 },
      { id: 'img9', x: 0.76470588, y: 0.5, width: 0.11764706, height: 0.5 },
      { id: 'img10', x: 0.88235294, y: 0.5, width: 0.11764706, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-405-h',
    name: '10-405-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.22222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img4', x: 0.33333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img5', x: 0.22222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.28661616, height: 0.59090909 },
      { id: 'img8', x: 0.78661616, y: 0, width: 0.21338384, height: 1 },
      { id: 'img9', x: 0.5, y: 0.59090909, width: 0.19570707, height: 0.40909091 },
      { id: 'img10', x: 0.69570707, y: 0.59090909, width: 0.09090909, height: 0.40909091 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-404-h',
    name: '10-404-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.1451613, height: 0.30769231 },
      { id: 'img2', x: 0.1451613, y: 0, width: 0.2096774, height: 1 },
      { id: 'img3', x: 0.3548387, y: 0, width: 0.1451613, height: 0.30769231 },
      { id: 'img4', x: 0, y: 0.30769231, width: 0.1451613, height: 0.69230769 },
      { id: 'img5', x: 0.3548387, y: 0.30769231, width: 0.1451613, height: 0.69230769 },
      { id: 'img6', x: 0.5, y: 0, width: 0.1451613, height: 0.30769231 },
      { id: 'img7', x: 0.6451613, y: 0, width: 0.14516128, height: 0.30769231 },
      { id: 'img8', x: 0.79032258, y: 0, width: 0.20967742, height: 1 },
      { id: 'img9', x: 0.5, y: 0.30769231, width: 0.1451613, height: 0.69230769 },
      { id: 'img10', x: 0.6451613, y: 0.30769231, width: 0.14516128, height: 0.69230769 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-403-h',
    name: '10-403-h',
    images: [
      { id: 'img1', x: 0.05555556, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img3', x: 0.05555556, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.16666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img5', x: 0.33333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.61111111, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.72222222, y: 0, width: 0.22222222, height: 1 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img10', x: 0.61111111, y: 0.5, width: 0.11111111, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-402-h',
    name: '10-402-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img2', x: 0.11403509, y: 0, width: 0.22807017, height: 1 },
      { id: 'img3', x: 0.34210526, y: 0, width: 0.15789474, height: 0.30263158 },
      { id: 'img4', x: 0.34210526, y: 0.30263158, width: 0.15789474, height: 0.69736842 },
      { id: 'img5', x: 0, y: 0.5, width: 0.11403509, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img7', x: 0.61403509, y: 0, width: 0.15789473, height: 0.30263158 },
      { id: 'img8', x: 0.77192982, y: 0, width: 0.22807018, height: 1 },
      { id: 'img9', x: 0.61403509, y: 0.30263158, width: 0.15789473, height: 0.69736842 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.11403509, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-401-h',
    name: '10-401-h',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.12500001, height: 0.5 },
      { id: 'img2', x: 0.12500001, y: 0, width: 0.24999999, height: 1 },
      { id: 'img3', x: 0.375, y: 0, width: 0.125, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.12500001, height: 0.5 },
      { id: 'img5', x: 0.375, y: 0.5, width: 0.125, height: 0.5 },
      { id: 'img6', x: 0.5, y: 0, width: 0.22807017, height: 1 },
      { id: 'img7', x: 0.72807017, y: 0, width: 0.11403509, height: 0.5 },
      { id: 'img8', x: 0.84210526, y: 0, width: 0.15789474, height: 0.30769231 },
      { id: 'img9', x: 0.84210526, y: 0.30769231, width: 0.15789474, height: 0.69230769 },
      { id: 'img10', x: 0.72807017, y: 0.5, width: 0.11403509, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-400-h',
    name: '10-400-h',
    images: [
      { id: 'img1', x: 0.05555556, y: 0, width: 0.22222222, height: 1 },
      { id: 'img2', x: 0.27777778, y: 0, width: 0.22222222, height: 1 },
      { id: 'img3', x: 0.5, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img4', x: 0.61111111, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img5', x: 0.72222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img6', x: 0.83333333, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img8', x: 0.61111111, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img9', x: 0.72222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img10', x: 0.83333333, y: 0.5, width: 0.11111111, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-410-s',
    name: '10-410-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0, y: 0.75, width: 0.16666667, height: 0.25 },
      { id: 'img3', x: 0.16666667, y: 0.75, width: 0.16666666, height: 0.25 },
      { id: 'img4', x: 0.33333333, y: 0.75, width: 0.16666667, height: 0.25 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-409-s',
    name: '10-409-s',
    images: [
      { id: 'img1', x: 0, y: 0.1025641, width: 0.25, height: 0.33333334 },
      { id: 'img2', x: 0.25, y: 0.1025641, width: 0.25, height: 0.33333334 },
      { id: 'img3', x: 0, y: 0.43589744, width: 0.34615385, height: 0.46153846 },
      { id: 'img4', x: 0.34615385, y: 0.43589744, width: 0.15384615, height: 0.46153846 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-408-s',
    name: '10-408-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.32524272, height: 1 },
      { id: 'img2', x: 0.32524272, y: 0, width: 0.17475728, height: 0.52941176 },
      { id: 'img3', x: 0.32524272, y: 0.52941176, width: 0.17475728, height: 0.23529412 },
      { id: 'img4', x: 0.32524272, y: 0.76470588, width: 0.17475728, height: 0.23529412 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25247525, height: 0.33333333 },
      { id: 'img6', x: 0.75247525, y: 0, width: 0.24752475, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25247525, height: 0.33333334 },
      { id: 'img8', x: 0.75247525, y: 0.33333333, width: 0.24752475, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.25247525, height: 0.33333333 },
      { id: 'img10', x: 0.75247525, y: 0.66666667, width: 0.24752475, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-407-s',
    name: '10-407-s',
    images: [
      { id: 'img1', x: 0.06785715, y: 0.075, width: 0.12142857, height: 0.36428572 },
      { id: 'img2', x: 0.18928572, y: 0.075, width: 0.12142856, height: 0.36428572 },
      { id: 'img3', x: 0.31071428, y: 0.075, width: 0.12142857, height: 0.36428572 },
      { id: 'img4', x: 0.06785715, y: 0.43928572, width: 0.3642857, height: 0.48571428 },
      { id: 'img5', x: 0.5, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.75, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img8', x: 0.75, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img10', x: 0.75, y: 0.66666667, width: 0.25, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-406-s',
    name: '10-406-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img2', x: 0.22902098, y: 0, width: 0.13636364, height: 0.18181818 },
      { id: 'img3', x: 0.36538462, y: 0, width: 0.13461538, height: 0.18181818 },
      { id: 'img4', x: 0.22902098, y: 0.18181818, width: 0.27097902, height: 0.81818182 },
      { id: 'img5', x: 0, y: 0.30769231, width: 0.22902098, height: 0.69230769 },
      { id: 'img6', x: 0.5, y: 0, width: 0.13461538, height: 0.18181818 },
      { id: 'img7', x: 0.63461538, y: 0, width: 0.13636364, height: 0.18181818 },
      { id: 'img8', x: 0.77097902, y: 0, width: 0.22902098, height: 0.30769231 },
      { id: 'img9', x: 0.5, y: 0.18181818, width: 0.27097902, height: 0.81818182 },
      { id: 'img10', x: 0.77097902, y: 0.30769231, width: 0.22902098, height: 0.69230769 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-405-s',
    name: '10-405-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.5, height: 0.66666667 },
      { id: 'img4', x: 0.5, y: 0, width: 0.16176471, height: 0.5 },
      { id: 'img5', x: 0.66176471, y: 0, width: 0.17647058, height: 0.23529412 },
      { id: 'img6', x: 0.83823529, y: 0, width: 0.16176471, height: 0.5 },
      { id: 'img7', x: 0.66176471, y: 0.23529412, width: 0.17647058, height: 0.52941176 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.16176471, height: 0.5 },
      { id: 'img9', x: 0.83823529, y: 0.5, width: 0.16176471, height: 0.5 },
      { id: 'img10', x: 0.66176471, y: 0.76470588, width: 0.17647058, height: 0.23529412 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-404-s',
    name: '10-404-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11428571, height: 0.32857143 },
      { id: 'img2', x: 0.11428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img3', x: 0, y: 0.32857143, width: 0.11428571, height: 0.34285714 },
      { id: 'img4', x: 0.11428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img5', x: 0, y: 0.67142857, width: 0.11428571, height: 0.32857143 },
      { id: 'img6', x: 0.5, y: 0, width: 0.11428571, height: 0.32857143 },
      { id: 'img7', x: 0.61428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.32857143, width: 0.11428571, height: 0.34285714 },
      { id: 'img9', x: 0.61428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.67142857, width: 0.11428571, height: 0.32857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-403-s',
    name: '10-403-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.14772727, height: 0.5 },
      { id: 'img2', x: 0.14772727, y: 0, width: 0.14772728, height: 0.5 },
      { id: 'img3', x: 0.29545455, y: 0, width: 0.20454545, height: 0.69230769 },
      { id: 'img4', x: 0, y: 0.5, width: 0.14772727, height: 0.5 },
      { id: 'img5', x: 0.14772727, y: 0.5, width: 0.14772728, height: 0.5 },
      { id: 'img6', x: 0.29545455, y: 0.69230769, width: 0.20454545, height: 0.30769231 },
      { id: 'img7', x: 0.5, y: 0, width: 0.34615385, height: 0.5 },
      { id: 'img8', x: 0.84615385, y: 0, width: 0.15384615, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.34615385, height: 0.5 },
      { id: 'img10', x: 0.84615385, y: 0.5, width: 0.15384615, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-402-s',
    name: '10-402-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0, width: 0.15384615, height: 0.5 },
      { id: 'img8', x: 0.65384615, y: 0, width: 0.34615385, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.15384615, height: 0.5 },
      { id: 'img10', x: 0.65384615, y: 0.5, width: 0.34615385, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-401-s',
    name: '10-401-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img5', x: 0.16666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img6', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img7', x: 0.56785715, y: 0.075, width: 0.3642857, height: 0.48571428 },
      { id: 'img8', x: 0.56785715, y: 0.56071428, width: 0.12142857, height: 0.36428572 },
      { id: 'img9', x: 0.68928572, y: 0.56071428, width: 0.12142856, height: 0.36428572 },
      { id: 'img10', x: 0.81071428, y: 0.56071428, width: 0.12142857, height: 0.36428572 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-400-s',
    name: '10-400-s',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.33333333, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.5, y: 0, width: 0.12500001, height: 0.33333333 },
      { id: 'img5', x: 0.62500001, y: 0, width: 0.18749999, height: 0.5 },
      { id: 'img6', x: 0.8125, y: 0, width: 0.1875, height: 0.5 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.12500001, height: 0.33333334 },
      { id: 'img8', x: 0.62500001, y: 0.5, width: 0.18749999, height: 0.5 },
      { id: 'img9', x: 0.8125, y: 0.5, width: 0.1875, height: 0.5 },
      { id: 'img10', x: 0.5, y: 0.66666667, width: 0.12500001, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-410-v',
    name: '10-410-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.25 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img4', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.25, width: 0.5, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-409-v',
    name: '10-409-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.31578947 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.31578947 },
      { id: 'img3', x: 0, y: 0.31578947, width: 0.5, height: 0.45614035 },
      { id: 'img4', x: 0, y: 0.77192982, width: 0.25, height: 0.22807018 },
      { id: 'img5', x: 0.25, y: 0.77192982, width: 0.25, height: 0.22807018 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.25 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.25 },
      { id: 'img8', x: 0.5, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img9', x: 0.75, y: 0.25, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-408-v',
    name: '10-408-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.44680851 },
      { id: 'img2', x: 0, y: 0.44680851, width: 0.30984043, height: 0.27659575 },
      { id: 'img3', x: 0.30984043, y: 0.44680851, width: 0.19015957, height: 0.17021277 },
      { id: 'img4', x: 0.30984043, y: 0.61702128, width: 0.19015957, height: 0.38297872 },
      { id: 'img5', x: 0, y: 0.72340426, width: 0.30984043, height: 0.27659574 },
      { id: 'img6', x: 0.5, y: 0, width: 0.5, height: 0.44680851 },
      { id: 'img7', x: 0.5, y: 0.44680851, width: 0.19015957, height: 0.17021277 },
      { id: 'img8', x: 0.69015957, y: 0.44680851, width: 0.30984043, height: 0.27659575 },
      { id: 'img9', x: 0.5, y: 0.61702128, width: 0.19015957, height: 0.38297872 },
      { id: 'img10', x: 0.69015957, y: 0.72340426, width: 0.30984043, height: 0.27659574 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-407-v',
    name: '10-407-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img3', x: 0.25, y: 0.5, width: 0.25, height: 0.25 },
      { id: 'img4', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0, width: 0.33333333, height: 0.75 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.375 },
      { id: 'img8', x: 0.83333333, y: 0.375, width: 0.16666667, height: 0.375 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-406-v',
    name: '10-406-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.29032258 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.29032258 },
      { id: 'img3', x: 0, y: 0.29032258, width: 0.15384615, height: 0.29032258 },
      { id: 'img4', x: 0.15384615, y: 0.29032258, width: 0.34615385, height: 0.29032258 },
      { id: 'img5', x: 0, y: 0.58064516, width: 0.5, height: 0.41935484 },
      { id: 'img6', x: 0.5, y: 0, width: 0.34615385, height: 0.29032258 },
      { id: 'img7', x: 0.84615385, y: 0, width: 0.15384615, height: 0.29032258 },
      { id: 'img8', x: 0.5, y: 0.29032258, width: 0.15384615, height: 0.29032258 },
      { id: 'img9', x: 0.65384615, y: 0.29032258, width: 0.34615385, height: 0.29032258 },
      { id: 'img10', x: 0.5, y: 0.58064516, width: 0.5, height: 0.41935484 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-405-v',
    name: '10-405-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15384615, height: 0.31578947 },
      { id: 'img2', x: 0.15384615, y: 0, width: 0.34615385, height: 0.31578947 },
      { id: 'img3', x: 0, y: 0.31578947, width: 0.33333333, height: 0.68421053 },
      { id: 'img4', x: 0.33333333, y: 0.31578947, width: 0.16666667, height: 0.34210527 },
      { id: 'img5', x: 0.33333333, y: 0.65789474, width: 0.16666667, height: 0.34210526 },
      { id: 'img6', x: 0.5, y: 0, width: 0.34615385, height: 0.31578947 },
      { id: 'img7', x: 0.84615385, y: 0, width: 0.15384615, height: 0.31578947 },
      { id: 'img8', x: 0.5, y: 0.31578947, width: 0.25, height: 0.22807018 },
      { id: 'img9', x: 0.75, y: 0.31578947, width: 0.25, height: 0.22807018 },
      { id: 'img10', x: 0.5, y: 0.54385965, width: 0.5, height: 0.45614035 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-404-v',
    name: '10-404-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 0.75 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.375 },
      { id: 'img3', x: 0.33333333, y: 0.375, width: 0.16666667, height: 0.375 },
      { id: 'img4', x: 0, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img5', x: 0.25, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img6', x: 0.5, y: 0, width: 0.16666667, height: 0.375 },
      { id: 'img7', x: 0.66666667, y: 0, width: 0.33333333, height: 0.75 },
      { id: 'img8', x: 0.5, y: 0.375, width: 0.16666667, height: 0.375 },
      { id: 'img9', x: 0.5, y: 0.75, width: 0.25, height: 0.25 },
      { id: 'img10', x: 0.75, y: 0.75, width: 0.25, height: 0.25 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-403-v',
    name: '10-403-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.34615385, height: 0.33333334 },
      { id: 'img6', x: 0.84615385, y: 0, width: 0.15384615, height: 0.33333334 },
      { id: 'img7', x: 0.5, y: 0.33333334, width: 0.34615385, height: 0.33333332 },
      { id: 'img8', x: 0.84615385, y: 0.33333334, width: 0.15384615, height: 0.33333332 },
      { id: 'img9', x: 0.5, y: 0.66666666, width: 0.34615385, height: 0.33333334 },
      { id: 'img10', x: 0.84615385, y: 0.66666666, width: 0.15384615, height: 0.33333334 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-402-v',
    name: '10-402-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.15131579, height: 0.31578947 },
      { id: 'img2', x: 0.15131579, y: 0, width: 0.34868421, height: 0.31578947 },
      { id: 'img3', x: 0, y: 0.31578947, width: 0.33552632, height: 0.68421053 },
      { id: 'img4', x: 0.33552632, y: 0.31578947, width: 0.16447368, height: 0.34210527 },
      { id: 'img5', x: 0.33552632, y: 0.65789474, width: 0.16447368, height: 0.34210526 },
      { id: 'img6', x: 0.5, y: 0, width: 0.34868421, height: 0.31578947 },
      { id: 'img7', x: 0.84868421, y: 0, width: 0.15131579, height: 0.31578947 },
      { id: 'img8', x: 0.5, y: 0.31578947, width: 0.16447368, height: 0.34210527 },
      { id: 'img9', x: 0.66447368, y: 0.31578947, width: 0.33552632, height: 0.68421053 },
      { id: 'img10', x: 0.5, y: 0.65789474, width: 0.16447368, height: 0.34210526 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-401-v',
    name: '10-401-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.24642857, height: 0.5 },
      { id: 'img6', x: 0.74642857, y: 0, width: 0.25357143, height: 0.22857143 },
      { id: 'img7', x: 0.74642857, y: 0.22857143, width: 0.25357143, height: 0.51428571 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.24642857, height: 0.5 },
      { id: 'img9', x: 0.74642857, y: 0.74285714, width: 0.12857143, height: 0.25714286 },
      { id: 'img10', x: 0.875, y: 0.74285714, width: 0.125, height: 0.25714286 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-400-v',
    name: '10-400-v',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.33333333, height: 0.66666667 },
      { id: 'img7', x: 0.5, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img8', x: 0.5, y: 0.66666667, width: 0.16666667, height: 0.33333333 },
      { id: 'img9', x: 0.66666667, y: 0.66666667, width: 0.16666666, height: 0.33333333 },
      { id: 'img10', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-409-h-2',
    name: '10-409-h-2',
    images: [
      { id: 'img1', x: 0.02166667, y: 0.089, width: 0.137, height: 0.274 },
      { id: 'img2', x: 0.15866667, y: 0.089, width: 0.18266666, height: 0.822 },
      { id: 'img3', x: 0.34133333, y: 0.089, width: 0.137, height: 0.274 },
      { id: 'img4', x: 0.02166667, y: 0.363, width: 0.137, height: 0.274 },
      { id: 'img5', x: 0.34133333, y: 0.363, width: 0.137, height: 0.274 },
      { id: 'img6', x: 0.02166667, y: 0.637, width: 0.137, height: 0.274 },
      { id: 'img7', x: 0.34133333, y: 0.637, width: 0.137, height: 0.274 },
      { id: 'img8', x: 0.613, y: 0.089, width: 0.274, height: 0.548 },
      { id: 'img9', x: 0.613, y: 0.637, width: 0.137, height: 0.274 },
      { id: 'img10', x: 0.75, y: 0.637, width: 0.137, height: 0.274 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-408-h-2',
    name: '10-408-h-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.53488889, y: 0.148, width: 0.176, height: 0.352 },
      { id: 'img6', x: 0.71088889, y: 0.148, width: 0.07822222, height: 0.352 },
      { id: 'img7', x: 0.78911111, y: 0.148, width: 0.176, height: 0.352 },
      { id: 'img8', x: 0.53488889, y: 0.5, width: 0.176, height: 0.352 },
      { id: 'img9', x: 0.71088889, y: 0.5, width: 0.07822222, height: 0.352 },
      { id: 'img10', x: 0.78911111, y: 0.5, width: 0.176, height: 0.352 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-408-h-3',
    name: '10-408-h-3',
    images: [
      { id: 'img1', x: 0.03488889, y: 0.148, width: 0.176, height: 0.352 },
      { id: 'img2', x: 0.21088889, y: 0.148, width: 0.07822222, height: 0.352 },
      { id: 'img3', x: 0.28911111, y: 0.148, width: 0.176, height: 0.352 },
      { id: 'img4', x: 0.03488889, y: 0.5, width: 0.176, height: 0.352 },
      { id: 'img5', x: 0.21088889, y: 0.5, width: 0.07822222, height: 0.352 },
      { id: 'img6', x: 0.28911111, y: 0.5, width: 0.176, height: 0.352 },
      { id: 'img7', x: 0.5, y: 0, width: 0.25, height: 0.5 },
      { id: 'img8', x: 0.75, y: 0, width: 0.25, height: 0.5 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img10', x: 0.75, y: 0.5, width: 0.25, height: 0.5 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-407-h-2',
    name: '10-407-h-2',
    images: [
      { id: 'img1', x: 0.02173611, y: 0.0675, width: 0.09611111, height: 0.4325 },
      { id: 'img2', x: 0.11784722, y: 0.0675, width: 0.21625, height: 0.4325 },
      { id: 'img3', x: 0.33409722, y: 0.0675, width: 0.14416667, height: 0.28833333 },
      { id: 'img4', x: 0.33409722, y: 0.35583333, width: 0.14416667, height: 0.28833334 },
      { id: 'img5', x: 0.02173611, y: 0.5, width: 0.09611111, height: 0.4325 },
      { id: 'img6', x: 0.11784722, y: 0.5, width: 0.21625, height: 0.4325 },
      { id: 'img7', x: 0.33409722, y: 0.64416667, width: 0.14416667, height: 0.28833333 },
      { id: 'img8', x: 0.54576389, y: 0.0675, width: 0.19222222, height: 0.865 },
      { id: 'img9', x: 0.73798611, y: 0.0675, width: 0.21625, height: 0.4325 },
      { id: 'img10', x: 0.73798611, y: 0.5, width: 0.21625, height: 0.4325 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-407-h-3',
    name: '10-407-h-3',
    images: [
      { id: 'img1', x: 0.0275, y: 0.0995, width: 0.178, height: 0.801 },
      { id: 'img2', x: 0.2055, y: 0.0995, width: 0.267, height: 0.534 },
      { id: 'img3', x: 0.2055, y: 0.6335, width: 0.1335, height: 0.267 },
      { id: 'img4', x: 0.339, y: 0.6335, width: 0.1335, height: 0.267 },
      { id: 'img5', x: 0.5219375, y: 0.0995, width: 0.178, height: 0.801 },
      { id: 'img6', x: 0.6999375, y: 0.0995, width: 0.100125, height: 0.20025 },
      { id: 'img7', x: 0.8000625, y: 0.0995, width: 0.178, height: 0.801 },
      { id: 'img8', x: 0.6999375, y: 0.29975, width: 0.100125, height: 0.20025 },
      { id: 'img9', x: 0.6999375, y: 0.5, width: 0.100125, height: 0.20025 },
      { id: 'img10', x: 0.6999375, y: 0.70025, width: 0.100125, height: 0.20025 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-407-h-4',
    name: '10-407-h-4',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.22222222, height: 1 },
      { id: 'img6', x: 0.72222222, y: 0, width: 0.11111111, height: 0.5 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.83333333, y: 0.33333333, width: 0.16666667, height: 0.33333334 },
      { id: 'img9', x: 0.72222222, y: 0.5, width: 0.11111111, height: 0.5 },
      { id: 'img10', x: 0.83333333, y: 0.66666667, width: 0.16666667, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-406-h-2',
    name: '10-406-h-2',
    images: [
      { id: 'img1', x: 0.02175, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img2', x: 0.18775, y: 0.1265, width: 0.1245, height: 0.249 },
      { id: 'img3', x: 0.31225, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img4', x: 0.18775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img5', x: 0.18775, y: 0.6245, width: 0.1245, height: 0.249 },
      { id: 'img6', x: 0.52175, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img7', x: 0.68775, y: 0.1265, width: 0.1245, height: 0.249 },
      { id: 'img8', x: 0.81225, y: 0.1265, width: 0.166, height: 0.747 },
      { id: 'img9', x: 0.68775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img10', x: 0.68775, y: 0.6245, width: 0.1245, height: 0.249 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-406-h-3',
    name: '10-406-h-3',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img2', x: 0.26208333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img3', x: 0.04458333, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img4', x: 0.55098039, y: 0.065, width: 0.10235294, height: 0.20470588 },
      { id: 'img5', x: 0.65333333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img6', x: 0.84666667, y: 0.065, width: 0.10235294, height: 0.20470588 },
      { id: 'img7', x: 0.55098039, y: 0.26970588, width: 0.10235294, height: 0.46058824 },
      { id: 'img8', x: 0.84666667, y: 0.26970588, width: 0.10235294, height: 0.46058824 },
      { id: 'img9', x: 0.55098039, y: 0.73029412, width: 0.10235294, height: 0.20470588 },
      { id: 'img10', x: 0.84666667, y: 0.73029412, width: 0.10235294, height: 0.20470588 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-406-h-4',
    name: '10-406-h-4',
    images: [
      { id: 'img1', x: 0.084, y: 0.085, width: 0.11066667, height: 0.498 },
      { id: 'img2', x: 0.19466667, y: 0.085, width: 0.11066666, height: 0.498 },
      { id: 'img3', x: 0.30533333, y: 0.085, width: 0.11066667, height: 0.498 },
      { id: 'img4', x: 0.084, y: 0.583, width: 0.166, height: 0.332 },
      { id: 'img5', x: 0.25, y: 0.583, width: 0.166, height: 0.332 },
      { id: 'img6', x: 0.52175, y: 0.085, width: 0.22825, height: 0.4565 },
      { id: 'img7', x: 0.75, y: 0.085, width: 0.22825, height: 0.4565 },
      { id: 'img8', x: 0.52175, y: 0.5415, width: 0.18675, height: 0.3735 },
      { id: 'img9', x: 0.7085, y: 0.5415, width: 0.083, height: 0.3735 },
      { id: 'img10', x: 0.7915, y: 0.5415, width: 0.18675, height: 0.3735 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-405-h-2',
    name: '10-405-h-2',
    images: [
      { id: 'img1', x: 0.04458333, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img2', x: 0.14125, y: 0.065, width: 0.2175, height: 0.435 },
      { id: 'img3', x: 0.35875, y: 0.065, width: 0.09666667, height: 0.435 },
      { id: 'img4', x: 0.04458333, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img5', x: 0.14125, y: 0.5, width: 0.2175, height: 0.435 },
      { id: 'img6', x: 0.35875, y: 0.5, width: 0.09666667, height: 0.435 },
      { id: 'img7', x: 0.58083333, y: 0.065, width: 0.19333334, height: 0.87 },
      { id: 'img8', x: 0.77416667, y: 0.065, width: 0.145, height: 0.29 },
      { id: 'img9', x: 0.77416667, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img10', x: 0.77416667, y: 0.645, width: 0.145, height: 0.29 }
    ],
    classification: ['HORIZONTAL']
  },
  {
    id: '10-409-s-2',
    name: '10-409-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img2', x: 0.25, y: 0.065, width: 0.2175, height: 0.29 },
      { id: 'img3', x: 0.0325, y: 0.355, width: 0.435, height: 0.58 },
      { id: 'img4', x: 0.5325, y: 0.09136364, width: 0.2175, height: 0.29 },
      { id: 'img5', x: 0.75, y: 0.09136364, width: 0.2175, height: 0.29 },
      { id: 'img6', x: 0.5325, y: 0.38136364, width: 0.17795455, height: 0.23727272 },
      { id: 'img7', x: 0.71045455, y: 0.38136364, width: 0.0790909, height: 0.23727272 },
      { id: 'img8', x: 0.78954545, y: 0.38136364, width: 0.17795455, height: 0.23727272 },
      { id: 'img9', x: 0.5325, y: 0.61863636, width: 0.2175, height: 0.29 },
      { id: 'img10', x: 0.75, y: 0.61863636, width: 0.2175, height: 0.29 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-408-s-2',
    name: '10-408-s-2',
    images: [
      { id: 'img1', x: 0.03255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img2', x: 0.31088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img3', x: 0.31088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img4', x: 0.31088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img5', x: 0.31088542, y: 0.70875, width: 0.1565625, height: 0.20875 },
      { id: 'img6', x: 0.53255208, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img7', x: 0.81088542, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img8', x: 0.81088542, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img9', x: 0.81088542, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img10', x: 0.81088542, y: 0.70875, width: 0.1565625, height: 0.20875 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-408-s-3',
    name: '10-408-s-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.33333333 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img4', x: 0.25, y: 0.33333333, width: 0.25, height: 0.33333334 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img6', x: 0.25, y: 0.66666667, width: 0.25, height: 0.33333333 },
      { id: 'img7', x: 0.5, y: 0, width: 0.11764706, height: 0.34615385 },
      { id: 'img8', x: 0.61764706, y: 0, width: 0.26470588, height: 0.34615385 },
      { id: 'img9', x: 0.88235294, y: 0, width: 0.11764706, height: 0.34615385 },
      { id: 'img10', x: 0.5, y: 0.34615385, width: 0.5, height: 0.65384615 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-407-s-2',
    name: '10-407-s-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.065, width: 0.435, height: 0.58 },
      { id: 'img2', x: 0.0325, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img3', x: 0.25, y: 0.645, width: 0.2175, height: 0.29 },
      { id: 'img4', x: 0.56357143, y: 0.065, width: 0.18642857, height: 0.24857143 },
      { id: 'img5', x: 0.75, y: 0.065, width: 0.18642857, height: 0.24857143 },
      { id: 'img6', x: 0.56357143, y: 0.31357143, width: 0.12428571, height: 0.37285714 },
      { id: 'img7', x: 0.68785714, y: 0.31357143, width: 0.12428572, height: 0.37285714 },
      { id: 'img8', x: 0.81214286, y: 0.31357143, width: 0.12428571, height: 0.37285714 },
      { id: 'img9', x: 0.56357143, y: 0.68642857, width: 0.18642857, height: 0.24857143 },
      { id: 'img10', x: 0.75, y: 0.68642857, width: 0.18642857, height: 0.24857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-407-s-3',
    name: '10-407-s-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img2', x: 0.16666667, y: 0, width: 0.16666666, height: 0.22857143 },
      { id: 'img3', x: 0.33333333, y: 0, width: 0.16666667, height: 0.22857143 },
      { id: 'img4', x: 0, y: 0.22857143, width: 0.25, height: 0.77142857 },
      { id: 'img5', x: 0.25, y: 0.22857143, width: 0.25, height: 0.77142857 },
      { id: 'img6', x: 0.55208333, y: 0.12, width: 0.1425, height: 0.19 },
      { id: 'img7', x: 0.69458333, y: 0.12, width: 0.25333334, height: 0.76 },
      { id: 'img8', x: 0.55208333, y: 0.31, width: 0.1425, height: 0.19 },
      { id: 'img9', x: 0.55208333, y: 0.5, width: 0.1425, height: 0.19 },
      { id: 'img10', x: 0.55208333, y: 0.69, width: 0.1425, height: 0.19 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-407-s-4',
    name: '10-407-s-4',
    images: [
      { id: 'img1', x: 0.03255208, y: 0.0825, width: 0.1565625, height: 0.20875 },
      { id: 'img2', x: 0.18911458, y: 0.0825, width: 0.27833334, height: 0.835 },
      { id: 'img3', x: 0.03255208, y: 0.29125, width: 0.1565625, height: 0.20875 },
      { id: 'img4', x: 0.03255208, y: 0.5, width: 0.1565625, height: 0.20875 },
      { id: 'img5', x: 0.03255208, y: 0.70875, width: 0.1565625, height: 0.20875 },
      { id: 'img6', x: 0.57604167, y: 0.0825, width: 0.13916666, height: 0.4175 },
      { id: 'img7', x: 0.71520833, y: 0.0825, width: 0.20875, height: 0.27833333 },
      { id: 'img8', x: 0.71520833, y: 0.36083333, width: 0.20875, height: 0.27833334 },
      { id: 'img9', x: 0.57604167, y: 0.5, width: 0.13916666, height: 0.4175 },
      { id: 'img10', x: 0.71520833, y: 0.63916667, width: 0.20875, height: 0.27833333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-405-s-2',
    name: '10-405-s-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.11428571, height: 0.33333333 },
      { id: 'img2', x: 0.11428571, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img3', x: 0, y: 0.33333333, width: 0.11428571, height: 0.33333334 },
      { id: 'img4', x: 0.11428571, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img5', x: 0, y: 0.66666667, width: 0.11428571, height: 0.33333333 },
      { id: 'img6', x: 0.5, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img7', x: 0.75, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img8', x: 0.5, y: 0.77142857, width: 0.16666667, height: 0.22857143 },
      { id: 'img9', x: 0.66666667, y: 0.77142857, width: 0.16666666, height: 0.22857143 },
      { id: 'img10', x: 0.83333333, y: 0.77142857, width: 0.16666667, height: 0.22857143 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-405-s-3',
    name: '10-405-s-3',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.77142857 },
      { id: 'img3', x: 0, y: 0.77142857, width: 0.16666667, height: 0.22857143 },
      { id: 'img4', x: 0.16666667, y: 0.77142857, width: 0.16666666, height: 0.22857143 },
      { id: 'img5', x: 0.33333333, y: 0.77142857, width: 0.16666667, height: 0.22857143 },
      { id: 'img6', x: 0.5, y: 0, width: 0.38571429, height: 0.5 },
      { id: 'img7', x: 0.88571429, y: 0, width: 0.11428571, height: 0.33333333 },
      { id: 'img8', x: 0.88571429, y: 0.33333333, width: 0.11428571, height: 0.33333334 },
      { id: 'img9', x: 0.5, y: 0.5, width: 0.38571429, height: 0.5 },
      { id: 'img10', x: 0.88571429, y: 0.66666667, width: 0.11428571, height: 0.33333333 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-403-s-2',
    name: '10-403-s-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333333, height: 1 },
      { id: 'img2', x: 0.33333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img3', x: 0.33333333, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img4', x: 0.55225, y: 0.161, width: 0.113, height: 0.339 },
      { id: 'img5', x: 0.66525, y: 0.161, width: 0.1695, height: 0.226 },
      { id: 'img6', x: 0.83475, y: 0.161, width: 0.113, height: 0.339 },
      { id: 'img7', x: 0.66525, y: 0.387, width: 0.1695, height: 0.226 },
      { id: 'img8', x: 0.55225, y: 0.5, width: 0.113, height: 0.339 },
      { id: 'img9', x: 0.83475, y: 0.5, width: 0.113, height: 0.339 },
      { id: 'img10', x: 0.66525, y: 0.613, width: 0.1695, height: 0.226 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-402-s-2',
    name: '10-402-s-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.65384615 },
      { id: 'img2', x: 0, y: 0.65384615, width: 0.11764706, height: 0.34615385 },
      { id: 'img3', x: 0.11764706, y: 0.65384615, width: 0.26470588, height: 0.34615385 },
      { id: 'img4', x: 0.38235294, y: 0.65384615, width: 0.11764706, height: 0.34615385 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.5 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.5 },
      { id: 'img8', x: 0.5, y: 0.5, width: 0.16666667, height: 0.5 },
      { id: 'img9', x: 0.66666667, y: 0.5, width: 0.16666666, height: 0.5 },
      { id: 'img10', x: 0.83333333, y: 0.5, width: 0.16666667, height: 0.5 }
    ],
    classification: ['SQUARE']
  },
  {
    id: '10-409-v-2',
    name: '10-409-v-2',
    images: [
      { id: 'img1', x: 0.0788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img2', x: 0.0788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img3', x: 0.0788125, y: 0.65216667, width: 0.342375, height: 0.30433333 },
      { id: 'img4', x: 0.61305, y: 0.0435, width: 0.2739, height: 0.5478 },
      { id: 'img5', x: 0.61305, y: 0.5913, width: 0.13695, height: 0.12173333 },
      { id: 'img6', x: 0.75, y: 0.5913, width: 0.13695, height: 0.12173333 },
      { id: 'img7', x: 0.61305, y: 0.71303333, width: 0.13695, height: 0.12173334 },
      { id: 'img8', x: 0.75, y: 0.71303333, width: 0.13695, height: 0.12173334 },
      { id: 'img9', x: 0.61305, y: 0.83476667, width: 0.13695, height: 0.12173333 },
      { id: 'img10', x: 0.75, y: 0.83476667, width: 0.13695, height: 0.12173333 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-408-v-2',
    name: '10-408-v-2',
    images: [
      { id: 'img1', x: 0.0445, y: 0.04333333, width: 0.411, height: 0.36533334 },
      { id: 'img2', x: 0.0445, y: 0.40866667, width: 0.2055, height: 0.18266666 },
      { id: 'img3', x: 0.25, y: 0.40866667, width: 0.2055, height: 0.18266666 },
      { id: 'img4', x: 0.0445, y: 0.59133333, width: 0.411, height: 0.36533334 },
      { id: 'img5', x: 0.5445, y: 0.11183333, width: 0.2055, height: 0.18266667 },
      { id: 'img6', x: 0.75, y: 0.11183333, width: 0.2055, height: 0.18266667 },
      { id: 'img7', x: 0.5445, y: 0.2945, width: 0.2055, height: 0.411 },
      { id: 'img8', x: 0.75, y: 0.2945, width: 0.2055, height: 0.411 },
      { id: 'img9', x: 0.5445, y: 0.7055, width: 0.2055, height: 0.18266667 },
      { id: 'img10', x: 0.75, y: 0.7055, width: 0.2055, height: 0.18266667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-408-v-3',
    name: '10-408-v-3',
    images: [
      { id: 'img1', x: 0.0445, y: 0.11183333, width: 0.2055, height: 0.18266667 },
      { id: 'img2', x: 0.25, y: 0.11183333, width: 0.2055, height: 0.18266667 },
      { id: 'img3', x: 0.0445, y: 0.2945, width: 0.2055, height: 0.411 },
      { id: 'img4', x: 0.25, y: 0.2945, width: 0.2055, height: 0.411 },
      { id: 'img5', x: 0.0445, y: 0.7055, width: 0.2055, height: 0.18266667 },
      { id: 'img6', x: 0.25, y: 0.7055, width: 0.2055, height: 0.18266667 },
      { id: 'img7', x: 0.5445, y: 0.04333333, width: 0.411, height: 0.36533334 },
      { id: 'img8', x: 0.5445, y: 0.40866667, width: 0.411, height: 0.36533333 },
      { id: 'img9', x: 0.5445, y: 0.774, width: 0.2055, height: 0.18266667 },
      { id: 'img10', x: 0.75, y: 0.774, width: 0.2055, height: 0.18266667 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-407-v-2',
    name: '10-407-v-2',
    images: [
      { id: 'img1', x: 0.0788125, y: 0.0435, width: 0.342375, height: 0.30433333 },
      { id: 'img2', x: 0.0788125, y: 0.34783333, width: 0.342375, height: 0.30433334 },
      { id: 'img3', x: 0.0788125, y: 0.65216667, width: 0.342375, height: 0.30433333 },
      { id: 'img4', x: 0.544575, y: 0.0435, width: 0.205425, height: 0.1826 },
      { id: 'img5', x: 0.75, y: 0.0435, width: 0.205425, height: 0.1826 },
      { id: 'img6', x: 0.544575, y: 0.2261, width: 0.2739, height: 0.5478 },
      { id: 'img7', x: 0.818475, y: 0.2261, width: 0.13695, height: 0.2739 },
      { id: 'img8', x: 0.818475, y: 0.5, width: 0.13695, height: 0.2739 },
      { id: 'img9', x: 0.544575, y: 0.7739, width: 0.205425, height: 0.1826 },
      { id: 'img10', x: 0.75, y: 0.7739, width: 0.205425, height: 0.1826 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-407-v-3',
    name: '10-407-v-3',
    images: [
      { id: 'img1', x: 0.12916176, y: 0.0435, width: 0.24167648, height: 0.21482353 },
      { id: 'img2', x: 0.12916176, y: 0.25832353, width: 0.24167648, height: 0.48335294 },
      { id: 'img3', x: 0.12916176, y: 0.74167647, width: 0.24167648, height: 0.21482353 },
      { id: 'img4', x: 0.5331625, y: 0.0435, width: 0.22825, height: 0.4565 },
      { id: 'img5', x: 0.7614125, y: 0.0435, width: 0.205425, height: 0.1826 },
      { id: 'img6', x: 0.7614125, y: 0.2261, width: 0.205425, height: 0.1826 },
      { id: 'img7', x: 0.7614125, y: 0.4087, width: 0.205425, height: 0.1826 },
      { id: 'img8', x: 0.5331625, y: 0.5, width: 0.22825, height: 0.4565 },
      { id: 'img9', x: 0.7614125, y: 0.5913, width: 0.205425, height: 0.1826 },
      { id: 'img10', x: 0.7614125, y: 0.7739, width: 0.205425, height: 0.1826 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-406-v-2',
    name: '10-406-v-2',
    images: [
      { id: 'img1', x: 0.09198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img2', x: 0.09198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img3', x: 0.25, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img4', x: 0.09198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img5', x: 0.25, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img6', x: 0.56325, y: 0.0435, width: 0.1245, height: 0.249 },
      { id: 'img7', x: 0.68775, y: 0.0435, width: 0.1245, height: 0.249 },
      { id: 'img8', x: 0.81225, y: 0.0435, width: 0.1245, height: 0.249 },
      { id: 'img9', x: 0.56325, y: 0.2925, width: 0.3735, height: 0.332 },
      { id: 'img10', x: 0.56325, y: 0.6245, width: 0.3735, height: 0.332 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-406-v-3',
    name: '10-406-v-3',
    images: [
      { id: 'img1', x: 0.06325, y: 0.0435, width: 0.3735, height: 0.332 },
      { id: 'img2', x: 0.06325, y: 0.3755, width: 0.3735, height: 0.332 },
      { id: 'img3', x: 0.06325, y: 0.7075, width: 0.1245, height: 0.249 },
      { id: 'img4', x: 0.18775, y: 0.7075, width: 0.1245, height: 0.249 },
      { id: 'img5', x: 0.31225, y: 0.7075, width: 0.1245, height: 0.249 },
      { id: 'img6', x: 0.59198077, y: 0.0435, width: 0.31603846, height: 0.63207692 },
      { id: 'img7', x: 0.59198077, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img8', x: 0.75, y: 0.67557692, width: 0.15801923, height: 0.14046154 },
      { id: 'img9', x: 0.59198077, y: 0.81603846, width: 0.15801923, height: 0.14046154 },
      { id: 'img10', x: 0.75, y: 0.81603846, width: 0.15801923, height: 0.14046154 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-405-v-2',
    name: '10-405-v-2',
    images: [
      { id: 'img1', x: 0.0325, y: 0.16166667, width: 0.2175, height: 0.19333333 },
      { id: 'img2', x: 0.25, y: 0.16166667, width: 0.2175, height: 0.19333333 },
      { id: 'img3', x: 0.0325, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img4', x: 0.1775, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img5', x: 0.3225, y: 0.355, width: 0.145, height: 0.29 },
      { id: 'img6', x: 0.0325, y: 0.645, width: 0.2175, height: 0.19333333 },
      { id: 'img7', x: 0.25, y: 0.645, width: 0.2175, height: 0.19333333 },
      { id: 'img8', x: 0.5325, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img9', x: 0.75, y: 0.08916667, width: 0.2175, height: 0.435 },
      { id: 'img10', x: 0.5325, y: 0.52416667, width: 0.435, height: 0.38666666 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-404-v-2',
    name: '10-404-v-2',
    images: [
      { id: 'img1', x: 0.06325, y: 0.0435, width: 0.3735, height: 0.332 },
      { id: 'img2', x: 0.06325, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img3', x: 0.18775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img4', x: 0.31225, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img5', x: 0.06325, y: 0.6245, width: 0.3735, height: 0.332 },
      { id: 'img6', x: 0.56325, y: 0.0435, width: 0.3735, height: 0.332 },
      { id: 'img7', x: 0.56325, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img8', x: 0.68775, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img9', x: 0.81225, y: 0.3755, width: 0.1245, height: 0.249 },
      { id: 'img10', x: 0.56325, y: 0.6245, width: 0.3735, height: 0.332 }
    ],
    classification: ['VERTICAL']
  },
  {
    id: '10-403-v-2',
    name: '10-403-v-2',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.25, height: 0.5 },
      { id: 'img2', x: 0.25, y: 0, width: 0.25, height: 0.5 },
      { id: 'img3', x: 0, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img4', x: 0.25, y: 0.5, width: 0.25, height: 0.5 },
      { id: 'img5', x: 0.5, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img6', x: 0.66666667, y: 0, width: 0.16666666, height: 0.33333333 },
      { id: 'img7', x: 0.83333333, y: 0, width: 0.16666667, height: 0.33333333 },
      { id: 'img8', x: 0.5, y: 0.33333333, width: 0.5, height: 0.44444445 },
      { id: 'img9', x: 0.5, y: 0.77777778, width: 0.25, height: 0.22222222 },
      { id: 'img10', x: 0.75, y: 0.77777778, width: 0.25, height: 0.22222222 }
    ],
    classification: ['VERTICAL']
  }
];
