/**
 * Square Left Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Offers the single-picture layouts for a left page in the square format, ranging from a full-page
 * picture to a small one with wide margins. Each entry is one rectangle in page fractions, and the
 * space around it is simply what the rectangle leaves free.
 */
export const squareLeft1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '1-48-s-left',
    name: '1-48-s (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.075, y: 0.075, width: 0.85, height: 0.85 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-48-s'
  },
  {
    id: '3-35-r-left',
    name: '3-35-r (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0.20046053, width: 1, height: 0.60074561 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '3-35-r'
  },
  {
    id: '11-38-left',
    name: '11-38 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.04, y: 0.19333333, width: 0.92, height: 0.61333334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-38'
  },
  {
    id: '8-45-left',
    name: '8-45 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.07, y: 0.21333333, width: 0.86, height: 0.57333334 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '8-45'
  },
  {
    id: '1-47-s-left',
    name: '1-47-s (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.2, y: 0.2, width: 0.6, height: 0.6 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-47-s'
  },
  {
    id: '1-31-000-left',
    name: '1-31-000 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0.28, y: 0.17, width: 0.44, height: 0.66 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '1-31-000'
  },
  {
    id: '4-44-left',
    name: '4-44 (Left)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 1, height: 1 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '4-44'
  }
];
