/**
 * Horizontal Left Page Templates - 2 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Lists the two-slot left pages, where pictures mostly sit side by side, in equal halves or in
 * uneven splits such as 0.6 and 0.4. Templates 4-40-r, 3-16-r, 4-6 and 3-1H stack them instead,
 * and several others pair a large picture with a small one aligned to its top or bottom edge. The
 * two slots share an edge except in 4-21-bac, where img1 ends at 0.47222222 and img2 starts at
 * 0.52777778. Slot order is not always left to right: in 18-171, img1 is the large picture on the
 * right. Look entries up by id, not by position.
 */
export const horizontalLeft2ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-21-left',
    name: '4-21 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21'
  },
  {
    id: '4-21-bac-left',
    name: '4-21-bac (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.02777778, y: 0, width: 0.44444444, height: 1 },
      { id: 'img2', x: 0.52777778, y: 0, width: 0.44444444, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21-bac'
  },
  {
    id: '21-179-left',
    name: '21-179 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.06, width: 0.6, height: 0.88 },
      { id: 'img2', x: 0.6, y: 0.06, width: 0.4, height: 0.88 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '21-179'
  },
  {
    id: '9-89-left',
    name: '9-89 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.07, width: 0.4, height: 0.86 },
      { id: 'img2', x: 0.4, y: 0.07, width: 0.6, height: 0.86 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-89'
  },
  {
    id: '20-187-left',
    name: '20-187 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.10622222, y: 0.057, width: 0.39377778, height: 0.886 },
      { id: 'img2', x: 0.5, y: 0.057, width: 0.39377778, height: 0.886 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '20-187'
  },
  {
    id: '4-39-left',
    name: '4-39 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.5, height: 0.75 },
      { id: 'img2', x: 0.5, y: 0.125, width: 0.5, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-39'
  },
  {
    id: '5-18-left',
    name: '5-18 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.18125, width: 0.4, height: 0.6375 },
      { id: 'img2', x: 0.4, y: 0.18125, width: 0.6, height: 0.6375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-18'
  },
  {
    id: '14-153-left',
    name: '14-153 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.05499752, y: 0.055, width: 0.59333334, height: 0.89 },
      { id: 'img2', x: 0.64833086, y: 0.64832839, width: 0.29667162, height: 0.29667161 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '14-153'
  },
  {
    id: '18-171-left',
    name: '18-171 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.35166914, y: 0.055, width: 0.59333334, height: 0.89 },
      { id: 'img2', x: 0.05499752, y: 0.64832839, width: 0.29667162, height: 0.29667161 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '18-171'
  },
  {
    id: '6-01-H-sm-r-left',
    name: '6-01-H-sm-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.098125, y: 0.098125, width: 0.401875, height: 0.80375 },
      { id: 'img2', x: 0.5, y: 0.098125, width: 0.401875, height: 0.80375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-01-H-sm-r'
  },
  {
    id: '21-178-left',
    name: '21-178 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07777778, y: 0.12, width: 0.50666666, height: 0.76 },
      { id: 'img2', x: 0.58444444, y: 0.12, width: 0.33777778, height: 0.76 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '21-178'
  },
  {
    id: '3-02H-left',
    name: '3-02H (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.12666666, y: 0.08, width: 0.37333334, height: 0.84 },
      { id: 'img2', x: 0.5, y: 0.08, width: 0.37333334, height: 0.84 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-02H'
  },
  {
    id: '7-81-left',
    name: '7-81 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.08611112, y: 0.1275, width: 0.3311111, height: 0.745 },
      { id: 'img2', x: 0.41722222, y: 0.1275, width: 0.49666666, height: 0.745 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-81'
  },
  {
    id: '7-82-left',
    name: '7-82 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.1125, y: 0.1125, width: 0.3875, height: 0.775 },
      { id: 'img2', x: 0.5, y: 0.1125, width: 0.3875, height: 0.775 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-82'
  },
  {
    id: '13-137-left',
    name: '13-137 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.04, y: 0.18153846, width: 0.63692308, height: 0.63692308 },
      { id: 'img2', x: 0.67692308, y: 0.18153846, width: 0.28307692, height: 0.63692308 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '13-137'
  },
  {
    id: '4-21-b-left',
    name: '4-21-b (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.144375, y: 0.09992187, width: 0.355625, height: 0.80015626 },
      { id: 'img2', x: 0.5, y: 0.09992187, width: 0.355625, height: 0.80015626 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-21-b'
  },
  {
    id: '9-88-left',
    name: '9-88 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07399764, y: 0.074, width: 0.568, height: 0.852 },
      { id: 'img2', x: 0.64199764, y: 0.64199527, width: 0.28400472, height: 0.28400473 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-88'
  },
  {
    id: '17-141-left',
    name: '17-141 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.07399764, y: 0.074, width: 0.28400472, height: 0.28400473 },
      { id: 'img2', x: 0.35800236, y: 0.074, width: 0.568, height: 0.852 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-141'
  },
  {
    id: '5-41-h-sm-left',
    name: '5-41-h-sm (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.125625, y: 0.125625, width: 0.374375, height: 0.74875 },
      { id: 'img2', x: 0.5, y: 0.125625, width: 0.374375, height: 0.74875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-41-h-sm'
  },
  {
    id: '9-90-left',
    name: '9-90 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.08249768, y: 0.0825, width: 0.55666666, height: 0.835 },
      { id: 'img2', x: 0.63916434, y: 0.0825, width: 0.27833798, height: 0.27833797 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-90'
  },
  {
    id: '26-259-left',
    name: '26-259 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.15777778, y: 0.115, width: 0.34222222, height: 0.77 },
      { id: 'img2', x: 0.5, y: 0.115, width: 0.34222222, height: 0.77 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '26-259'
  },
  {
    id: '4-40-r-left',
    name: '4-40-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.245, y: 0, width: 0.51, height: 0.5 },
      { id: 'img2', x: 0.245, y: 0.5, width: 0.51, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-40-r'
  },
  {
    id: '12-124-left',
    name: '12-124 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.045, y: 0.227, width: 0.546, height: 0.546 },
      { id: 'img2', x: 0.591, y: 0.227, width: 0.364, height: 0.546 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-124'
  },
  {
    id: '3-2H-left',
    name: '3-2H (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.17111112, y: 0.13, width: 0.32888888, height: 0.74 },
      { id: 'img2', x: 0.5, y: 0.13, width: 0.32888888, height: 0.74 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-2H'
  },
  {
    id: '22-206-left',
    name: '22-206 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.152, y: 0.152, width: 0.348, height: 0.696 },
      { id: 'img2', x: 0.5, y: 0.152, width: 0.348, height: 0.696 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-206'
  },
  {
    id: '3-41B-r-left',
    name: '3-41B-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.09916666, y: 0.199375, width: 0.40083334, height: 0.60125 },
      { id: 'img2', x: 0.5, y: 0.199375, width: 0.40083334, height: 0.60125 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-41B-r'
  },
  {
    id: '4-0-left',
    name: '4-0 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0, y: 0.267, width: 0.5, height: 0.466 },
      { id: 'img2', x: 0.5, y: 0.267, width: 0.5, height: 0.466 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-0'
  },
  {
    id: '11-110-left',
    name: '11-110 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.05, y: 0.275, width: 0.45, height: 0.45 },
      { id: 'img2', x: 0.5, y: 0.275, width: 0.45, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '11-110'
  },
  {
    id: '3-16-r-left',
    name: '3-16-r (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.2828125, y: 0.065625, width: 0.434375, height: 0.434375 },
      { id: 'img2', x: 0.2828125, y: 0.5, width: 0.434375, height: 0.434375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-16-r'
  },
  {
    id: '4-6-left',
    name: '4-6 (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.26132596, y: 0.05, width: 0.47734808, height: 0.45 },
      { id: 'img2', x: 0.26132596, y: 0.5, width: 0.47734808, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-6'
  },
  {
    id: '3-1H-left',
    name: '3-1H (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.295, y: 0.09, width: 0.41, height: 0.41 },
      { id: 'img2', x: 0.295, y: 0.5, width: 0.41, height: 0.41 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-1H'
  },
  {
    id: '3-000-hr-left',
    name: '3-000-hr (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.16666666, y: 0.25, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.5, y: 0.25, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '3-000-hr'
  },
  {
    id: '10-21-h-sm-left',
    name: '10-21-h-sm (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.23333334, y: 0.2, width: 0.26666666, height: 0.6 },
      { id: 'img2', x: 0.5, y: 0.2, width: 0.26666666, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '10-21-h-sm'
  },
  {
    id: '5-35-h-left',
    name: '5-35-h (Left)',
    imageCount: 2,
    images: [
      { id: 'img1', x: 0.125, y: 0.3125, width: 0.375, height: 0.375 },
      { id: 'img2', x: 0.5, y: 0.3125, width: 0.375, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-35-h'
  }
];
