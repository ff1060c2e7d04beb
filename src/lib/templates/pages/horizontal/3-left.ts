/**
 * Horizontal Left Page Templates - 3 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Holds fixed left-page layouts that each place three pictures, as rectangles in fractions of the
 * page. Most entries pair one large image with two smaller ones that together match its height or
 * width; the rest line up three images in a row or, in 4-9, a column. It is plain data with no
 * logic, so a consumer picks an entry and scales its rectangles to the page. The sourceSpreadId
 * can also occur among the right-page layouts: 6-16 has its tall image on the right here and on
 * the left in horizontalRight3ImageTemplates, so the two pages mirror each other.
 */
export const horizontalLeft3ImageTemplates: readonly PageTemplate[] = [
  {
    id: '4-48-r-left',
    name: '4-48-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 0, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.5, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-48-r'
  },
  {
    id: '6-16-left',
    name: '6-16 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 0.5 },
      { id: 'img2', x: 0, y: 0.5, width: 0.5, height: 0.5 },
      { id: 'img3', x: 0.5, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-16'
  },
  {
    id: '6-28-left',
    name: '6-28 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.66666666, height: 1 },
      { id: 'img2', x: 0.66666666, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img3', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-28'
  },
  {
    id: '23-208-left',
    name: '23-208 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.33333334, height: 0.5 },
      { id: 'img2', x: 0.33333334, y: 0, width: 0.66666666, height: 1 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.5 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '23-208'
  },
  {
    id: '6-2-left',
    name: '6-2 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0, width: 0.8, height: 0.6 },
      { id: 'img2', x: 0.1, y: 0.6, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.5, y: 0.6, width: 0.4, height: 0.4 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-2'
  },
  {
    id: '6-2-r-left',
    name: '6-2-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0, width: 0.4, height: 0.4 },
      { id: 'img2', x: 0.5, y: 0, width: 0.4, height: 0.4 },
      { id: 'img3', x: 0.1, y: 0.4, width: 0.8, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-2-r'
  },
  {
    id: '6-39-h-r-left',
    name: '6-39-h-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.06, y: 0.06, width: 0.58666666, height: 0.88 },
      { id: 'img2', x: 0.64666666, y: 0.06, width: 0.29333334, height: 0.44 },
      { id: 'img3', x: 0.64666666, y: 0.5, width: 0.29333334, height: 0.44 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-39-h-r'
  },
  {
    id: '12-132-left',
    name: '12-132 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.33333334, height: 0.75 },
      { id: 'img2', x: 0.33333334, y: 0.125, width: 0.33333332, height: 0.75 },
      { id: 'img3', x: 0.66666666, y: 0.125, width: 0.33333334, height: 0.75 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '12-132'
  },
  {
    id: '20-193-left',
    name: '20-193 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.125, width: 0.75, height: 0.75 },
      { id: 'img2', x: 0.75, y: 0.125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.75, y: 0.5, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '20-193'
  },
  {
    id: '17-144-left',
    name: '17-144 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.16, width: 0.33333334, height: 0.34 },
      { id: 'img2', x: 0.33333334, y: 0.16, width: 0.66666666, height: 0.68 },
      { id: 'img3', x: 0, y: 0.5, width: 0.33333334, height: 0.34 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-144'
  },
  {
    id: '19-188-left',
    name: '19-188 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.16, width: 0.66666666, height: 0.68 },
      { id: 'img2', x: 0.66666666, y: 0.16, width: 0.33333334, height: 0.34 },
      { id: 'img3', x: 0.66666666, y: 0.5, width: 0.33333334, height: 0.34 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-188'
  },
  {
    id: '6-39-h-left',
    name: '6-39-h (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.16666666, y: 0, width: 0.66666668, height: 0.66666667 },
      { id: 'img2', x: 0.16666666, y: 0.66666667, width: 0.33333334, height: 0.33333333 },
      { id: 'img3', x: 0.5, y: 0.66666667, width: 0.33333334, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-39-h'
  },
  {
    id: '11-115-left',
    name: '11-115 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.19, width: 0.28571428, height: 0.62 },
      { id: 'img2', x: 0.28571428, y: 0.19, width: 0.42857144, height: 0.62 },
      { id: 'img3', x: 0.71428572, y: 0.19, width: 0.28571428, height: 0.62 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '11-115'
  },
  {
    id: '13-140-left',
    name: '13-140 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1175, y: 0.095, width: 0.405, height: 0.405 },
      { id: 'img2', x: 0.5225, y: 0.095, width: 0.36, height: 0.81 },
      { id: 'img3', x: 0.1175, y: 0.5, width: 0.405, height: 0.405 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '13-140'
  },
  {
    id: '17-146-left',
    name: '17-146 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1625, y: 0.05, width: 0.45, height: 0.9 },
      { id: 'img2', x: 0.6125, y: 0.05, width: 0.225, height: 0.45 },
      { id: 'img3', x: 0.6125, y: 0.5, width: 0.225, height: 0.45 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '17-146'
  },
  {
    id: '21-183-left',
    name: '21-183 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.16325, y: 0.051, width: 0.2245, height: 0.449 },
      { id: 'img2', x: 0.38775, y: 0.051, width: 0.449, height: 0.898 },
      { id: 'img3', x: 0.16325, y: 0.5, width: 0.2245, height: 0.449 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '21-183'
  },
  {
    id: '8-97-left',
    name: '8-97 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07161112, y: 0.1495, width: 0.701, height: 0.701 },
      { id: 'img2', x: 0.77261112, y: 0.1495, width: 0.15577776, height: 0.3505 },
      { id: 'img3', x: 0.77261112, y: 0.5, width: 0.15577776, height: 0.3505 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-97'
  },
  {
    id: '9-94-left',
    name: '9-94 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.07344444, y: 0.151, width: 0.15511112, height: 0.349 },
      { id: 'img2', x: 0.22855556, y: 0.151, width: 0.698, height: 0.698 },
      { id: 'img3', x: 0.07344444, y: 0.5, width: 0.15511112, height: 0.349 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-94'
  },
  {
    id: '19-186-left',
    name: '19-186 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13777778, y: 0.0925, width: 0.1811111, height: 0.4075 },
      { id: 'img2', x: 0.31888888, y: 0.0925, width: 0.54333334, height: 0.815 },
      { id: 'img3', x: 0.13777778, y: 0.5, width: 0.1811111, height: 0.4075 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '19-186'
  },
  {
    id: '22-209-left',
    name: '22-209 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13955556, y: 0.0945, width: 0.54066666, height: 0.811 },
      { id: 'img2', x: 0.68022222, y: 0.0945, width: 0.18022222, height: 0.4055 },
      { id: 'img3', x: 0.68022222, y: 0.5, width: 0.18022222, height: 0.4055 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '22-209'
  },
  {
    id: '25-247-left',
    name: '25-247 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.119, y: 0.119, width: 0.508, height: 0.762 },
      { id: 'img2', x: 0.627, y: 0.119, width: 0.254, height: 0.381 },
      { id: 'img3', x: 0.627, y: 0.5, width: 0.254, height: 0.381 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '25-247'
  },
  {
    id: '7-87-left',
    name: '7-87 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13119444, y: 0.1095, width: 0.34711112, height: 0.781 },
      { id: 'img2', x: 0.47830556, y: 0.1095, width: 0.3905, height: 0.3905 },
      { id: 'img3', x: 0.47830556, y: 0.5, width: 0.3905, height: 0.3905 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-87'
  },
  {
    id: '9-92-left',
    name: '9-92 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.13261112, y: 0.111, width: 0.389, height: 0.389 },
      { id: 'img2', x: 0.52161112, y: 0.111, width: 0.34577776, height: 0.778 },
      { id: 'img3', x: 0.13261112, y: 0.5, width: 0.389, height: 0.389 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '9-92'
  },
  {
    id: '14-160-left',
    name: '14-160 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.123, y: 0.123, width: 0.25133334, height: 0.377 },
      { id: 'img2', x: 0.37433334, y: 0.123, width: 0.50266666, height: 0.754 },
      { id: 'img3', x: 0.123, y: 0.5, width: 0.25133334, height: 0.377 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '14-160'
  },
  {
    id: '16-166-left',
    name: '16-166 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.06666666, y: 0.175, width: 0.65, height: 0.65 },
      { id: 'img2', x: 0.71666666, y: 0.175, width: 0.21666668, height: 0.325 },
      { id: 'img3', x: 0.71666666, y: 0.5, width: 0.21666668, height: 0.325 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-166'
  },
  {
    id: '5-41-h-sm-r-left',
    name: '5-41-h-sm-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125625, y: 0.125625, width: 0.374375, height: 0.74875 },
      { id: 'img2', x: 0.5, y: 0.125625, width: 0.374375, height: 0.374375 },
      { id: 'img3', x: 0.5, y: 0.5, width: 0.374375, height: 0.374375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-41-h-sm-r'
  },
  {
    id: '23-205-left',
    name: '23-205 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.06933334, y: 0.177, width: 0.21533332, height: 0.323 },
      { id: 'img2', x: 0.28466666, y: 0.177, width: 0.646, height: 0.646 },
      { id: 'img3', x: 0.06933334, y: 0.5, width: 0.21533332, height: 0.323 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '23-205'
  },
  {
    id: '16-164-left',
    name: '16-164 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.19097222, y: 0.055, width: 0.39555556, height: 0.89 },
      { id: 'img2', x: 0.58652778, y: 0.055, width: 0.2225, height: 0.445 },
      { id: 'img3', x: 0.58652778, y: 0.5, width: 0.2225, height: 0.445 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '16-164'
  },
  {
    id: '8-98-left',
    name: '8-98 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.17333334, y: 0.08, width: 0.28, height: 0.42 },
      { id: 'img2', x: 0.45333334, y: 0.08, width: 0.37333332, height: 0.84 },
      { id: 'img3', x: 0.17333334, y: 0.5, width: 0.28, height: 0.42 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '8-98'
  },
  {
    id: '24-222-left',
    name: '24-222 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1745, y: 0.0815, width: 0.372, height: 0.837 },
      { id: 'img2', x: 0.5465, y: 0.0815, width: 0.279, height: 0.4185 },
      { id: 'img3', x: 0.5465, y: 0.5, width: 0.279, height: 0.4185 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '24-222'
  },
  {
    id: '4-53-r-left',
    name: '4-53-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.075, y: 0.18125, width: 0.28333334, height: 0.6375 },
      { id: 'img2', x: 0.35833334, y: 0.18125, width: 0.28333332, height: 0.6375 },
      { id: 'img3', x: 0.64166666, y: 0.18125, width: 0.28333334, height: 0.6375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-53-r'
  },
  {
    id: '5-24-h-left',
    name: '5-24-h (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.055, y: 0.20333333, width: 0.59333334, height: 0.59333334 },
      { id: 'img2', x: 0.64833334, y: 0.20333333, width: 0.29666666, height: 0.29666667 },
      { id: 'img3', x: 0.64833334, y: 0.5, width: 0.29666666, height: 0.29666667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-24-h'
  },
  {
    id: '4-17-left',
    name: '4-17 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20666666, y: 0.06, width: 0.58666668, height: 0.58666667 },
      { id: 'img2', x: 0.20666666, y: 0.64666667, width: 0.29333334, height: 0.29333333 },
      { id: 'img3', x: 0.5, y: 0.64666667, width: 0.29333334, height: 0.29333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-17'
  },
  {
    id: '4-19-left',
    name: '4-19 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.20733334, y: 0.061, width: 0.29266666, height: 0.29266667 },
      { id: 'img2', x: 0.5, y: 0.061, width: 0.29266666, height: 0.29266667 },
      { id: 'img3', x: 0.20733334, y: 0.35366667, width: 0.58533332, height: 0.58533333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-19'
  },
  {
    id: '4-00-r-left',
    name: '4-00-r (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.24803956, y: 0.10414796, width: 0.35290172, height: 0.79170408 },
      { id: 'img2', x: 0.60094128, y: 0.10414796, width: 0.39905872, height: 0.39585204 },
      { id: 'img3', x: 0.60094128, y: 0.5, width: 0.39905872, height: 0.39585204 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-00-r'
  },
  {
    id: '7-86-left',
    name: '7-86 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.1, y: 0.2, width: 0.26666666, height: 0.6 },
      { id: 'img2', x: 0.36666666, y: 0.2, width: 0.26666668, height: 0.6 },
      { id: 'img3', x: 0.63333334, y: 0.2, width: 0.26666666, height: 0.6 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '7-86'
  },
  {
    id: '6-10-left',
    name: '6-10 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.04, y: 0.27, width: 0.30666666, height: 0.46 },
      { id: 'img2', x: 0.34666666, y: 0.27, width: 0.30666668, height: 0.46 },
      { id: 'img3', x: 0.65333334, y: 0.27, width: 0.30666666, height: 0.46 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-10'
  },
  {
    id: '4-9-left',
    name: '4-9 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.33051086, y: 0, width: 0.33897828, height: 0.33333333 },
      { id: 'img2', x: 0.33051086, y: 0.33333333, width: 0.33897828, height: 0.33333334 },
      { id: 'img3', x: 0.33051086, y: 0.66666667, width: 0.33897828, height: 0.33333333 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '4-9'
  },
  {
    id: '5-38-h-reversed-left',
    name: '5-38-h-reversed (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.26, y: 0.14, width: 0.48, height: 0.48 },
      { id: 'img2', x: 0.26, y: 0.62, width: 0.24, height: 0.24 },
      { id: 'img3', x: 0.5, y: 0.62, width: 0.24, height: 0.24 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-38-h-reversed'
  },
  {
    id: '5-37-h-reversed-left',
    name: '5-37-h-reversed (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.33271, width: 0.3325, height: 0.33312667 },
      { id: 'img2', x: 0.33374, y: 0.33271, width: 0.33376, height: 0.33312667 },
      { id: 'img3', x: 0.6675, y: 0.33271, width: 0.3325, height: 0.33312667 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-37-h-reversed'
  },
  {
    id: '6-11-left',
    name: '6-11 (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0, y: 0.34986219, width: 0.33333334, height: 0.30027562 },
      { id: 'img2', x: 0.33333334, y: 0.34986219, width: 0.33333332, height: 0.30027562 },
      { id: 'img3', x: 0.66666666, y: 0.34986219, width: 0.33333334, height: 0.30027562 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '6-11'
  },
  {
    id: '5-35-h-reversed-left',
    name: '5-35-h-reversed (Left)',
    imageCount: 3,
    images: [
      { id: 'img1', x: 0.125, y: 0.3125, width: 0.25, height: 0.375 },
      { id: 'img2', x: 0.375, y: 0.3125, width: 0.25, height: 0.375 },
      { id: 'img3', x: 0.625, y: 0.3125, width: 0.25, height: 0.375 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '5-35-h-reversed'
  }
];
