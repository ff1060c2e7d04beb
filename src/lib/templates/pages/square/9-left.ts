/**
 * Square Left Page Templates - 9 Images
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

/**
 * Provides four nine-image layouts for a left-hand square page: two even three-by-three grids and
 * two that set one large picture among smaller ones. Rounded thirds put the odd last digit in
 * different places per axis. In '18-1-left' the widths are 0.28958334, 0.28958332, 0.28958334
 * while the heights are 0.28958333, 0.28958334, 0.28958333, and both add to 0.065625 to end at
 * 0.934375. Copying a width into a height would therefore break the shared edges slightly. In
 * '11-45-r-left' the large tile spans two rows, since 0.315 + 0.315 = 0.63, so all three must
 * change together.
 */
export const squareLeft9ImageTemplates: readonly PageTemplate[] = [
  {
    id: '18-1-left',
    name: '18-1 (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.065625, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img2', x: 0.35520834, y: 0.065625, width: 0.28958332, height: 0.28958333 },
      { id: 'img3', x: 0.64479166, y: 0.065625, width: 0.28958334, height: 0.28958333 },
      { id: 'img4', x: 0.065625, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img5', x: 0.35520834, y: 0.35520833, width: 0.28958332, height: 0.28958334 },
      { id: 'img6', x: 0.64479166, y: 0.35520833, width: 0.28958334, height: 0.28958334 },
      { id: 'img7', x: 0.065625, y: 0.64479167, width: 0.28958334, height: 0.28958333 },
      { id: 'img8', x: 0.35520834, y: 0.64479167, width: 0.28958332, height: 0.28958333 },
      { id: 'img9', x: 0.64479166, y: 0.64479167, width: 0.28958334, height: 0.28958333 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '18-1'
  },
  {
    id: '11-45-r-left',
    name: '11-45-r (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.08, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img2', x: 0.29, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img3', x: 0.5, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img4', x: 0.71, y: 0.08, width: 0.21, height: 0.21 },
      { id: 'img5', x: 0.08, y: 0.29, width: 0.21, height: 0.315 },
      { id: 'img6', x: 0.29, y: 0.29, width: 0.21, height: 0.315 },
      { id: 'img7', x: 0.5, y: 0.29, width: 0.42, height: 0.63 },
      { id: 'img8', x: 0.08, y: 0.605, width: 0.21, height: 0.315 },
      { id: 'img9', x: 0.29, y: 0.605, width: 0.21, height: 0.315 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-45-r'
  },
  {
    id: '10-42-r-left',
    name: '10-42-r (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.11428572, y: 0.05, width: 0.77142856, height: 0.51428571 },
      { id: 'img2', x: 0.11428572, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img3', x: 0.30714286, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img4', x: 0.5, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img5', x: 0.69285714, y: 0.56428571, width: 0.19285714, height: 0.19285715 },
      { id: 'img6', x: 0.11428572, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img7', x: 0.30714286, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img8', x: 0.5, y: 0.75714286, width: 0.19285714, height: 0.19285714 },
      { id: 'img9', x: 0.69285714, y: 0.75714286, width: 0.19285714, height: 0.19285714 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '10-42-r'
  },
  {
    id: '11-42-r-left',
    name: '11-42-r (Left)',
    imageCount: 9,
    images: [
      { id: 'img1', x: 0.04, y: 0.155, width: 0.30666666, height: 0.23 },
      { id: 'img2', x: 0.34666666, y: 0.155, width: 0.30666668, height: 0.23 },
      { id: 'img3', x: 0.65333334, y: 0.155, width: 0.30666666, height: 0.23 },
      { id: 'img4', x: 0.04, y: 0.385, width: 0.30666666, height: 0.23 },
      { id: 'img5', x: 0.34666666, y: 0.385, width: 0.30666668, height: 0.23 },
      { id: 'img6', x: 0.65333334, y: 0.385, width: 0.30666666, height: 0.23 },
      { id: 'img7', x: 0.04, y: 0.615, width: 0.30666666, height: 0.23 },
      { id: 'img8', x: 0.34666666, y: 0.615, width: 0.30666668, height: 0.23 },
      { id: 'img9', x: 0.65333334, y: 0.615, width: 0.30666666, height: 0.23 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '11-42-r'
  }
];
