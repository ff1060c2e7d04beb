/**
 * Horizontal Right Page Templates - 14 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides one fourteen-slot right page with 6 + 2 + 6 tiles, the same arrangement as the 25-8
 * left page but inset by 0.065625 on every side. Vertically the bands run 0.065625 + 0.2171875 =
 * 0.2828125, then + 0.434375 = 0.7171875, then + 0.2171875 = 0.934375, leaving the same margin at
 * the bottom. Each set of three narrow tiles spans 0.14479166 + 0.14479168 + 0.14479166 =
 * 0.434375, the width of the square it borders. The long decimals in x are floating-point residue,
 * so neighbouring edges may differ by a tiny amount when computed.
 */
export const horizontalRight14ImageTemplates: readonly PageTemplate[] = [
  {
    id: '23-7-right',
    name: '23-7 (Right)',
    imageCount: 14,
    images: [
      { id: 'img1', x: 0.06562500000000004, y: 0.065625, width: 0.14479166, height: 0.2171875 },
      { id: 'img2', x: 0.21041665999999992, y: 0.065625, width: 0.14479168, height: 0.2171875 },
      { id: 'img3', x: 0.3552083399999999, y: 0.065625, width: 0.14479166, height: 0.2171875 },
      { id: 'img4', x: 0.5, y: 0.065625, width: 0.14479166, height: 0.2171875 },
      { id: 'img5', x: 0.6447916600000001, y: 0.065625, width: 0.14479168, height: 0.2171875 },
      { id: 'img6', x: 0.7895833400000001, y: 0.065625, width: 0.14479166, height: 0.2171875 },
      { id: 'img7', x: 0.06562500000000004, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img8', x: 0.5, y: 0.2828125, width: 0.434375, height: 0.434375 },
      { id: 'img9', x: 0.06562500000000004, y: 0.7171875, width: 0.14479166, height: 0.2171875 },
      { id: 'img10', x: 0.21041665999999992, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img11', x: 0.3552083399999999, y: 0.7171875, width: 0.14479166, height: 0.2171875 },
      { id: 'img12', x: 0.5, y: 0.7171875, width: 0.14479166, height: 0.2171875 },
      { id: 'img13', x: 0.6447916600000001, y: 0.7171875, width: 0.14479168, height: 0.2171875 },
      { id: 'img14', x: 0.7895833400000001, y: 0.7171875, width: 0.14479166, height: 0.2171875 }
    ],
    classification: ['HORIZONTAL'],
    sourceSpreadId: '23-7'
  }
];
