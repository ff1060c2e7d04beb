/**
 * Page Template Library - Main Index
 *
 * Exports all curated page templates for page-level template swapping
 * Auto-generated from spread templates
 *
 * Extraction Settings:
 * - Similarity Threshold: 0.95 (Very Strict)
 * - Lower threshold = more templates filtered (catches more visual duplicates)
 */

import type { PageTemplate } from '../../../types/templates';

import { horizontalLeft1ImageTemplates } from './horizontal/1-left';
import { horizontalLeft2ImageTemplates } from './horizontal/2-left';
import { horizontalLeft3ImageTemplates } from './horizontal/3-left';
import { horizontalLeft4ImageTemplates } from './horizontal/4-left';
import { horizontalLeft5ImageTemplates } from './horizontal/5-left';
import { horizontalLeft6ImageTemplates } from './horizontal/6-left';
import { horizontalLeft7ImageTemplates } from './horizontal/7-left';
import { horizontalLeft8ImageTemplates } from './horizontal/8-left';
import { horizontalLeft9ImageTemplates } from './horizontal/9-left';
import { horizontalLeft10ImageTemplates } from './horizontal/10-left';
import { horizontalLeft11ImageTemplates } from './horizontal/11-left';
import { horizontalLeft12ImageTemplates } from './horizontal/12-left';
import { horizontalLeft13ImageTemplates } from './horizontal/13-left';
import { horizontalLeft14ImageTemplates } from './horizontal/14-left';
import { horizontalLeft15ImageTemplates } from './horizontal/15-left';
import { horizontalLeft16ImageTemplates } from './horizontal/16-left';
import { horizontalLeft17ImageTemplates } from './horizontal/17-left';
import { horizontalLeft18ImageTemplates } from './horizontal/18-left';
import { horizontalLeft19ImageTemplates } from './horizontal/19-left';
import { horizontalLeft20ImageTemplates } from './horizontal/20-left';
import { horizontalLeft21ImageTemplates } from './horizontal/21-left';
import { horizontalLeft22ImageTemplates } from './horizontal/22-left';
import { horizontalLeft23ImageTemplates } from './horizontal/23-left';
import { horizontalLeft24ImageTemplates } from './horizontal/24-left';
import { horizontalRight1ImageTemplates } from './horizontal/1-right';
import { horizontalRight2ImageTemplates } from './horizontal/2-right';
import { horizontalRight3ImageTemplates } from './horizontal/3-right';
import { horizontalRight4ImageTemplates } from './horizontal/4-right';
import { horizontalRight5ImageTemplates } from './horizontal/5-right';
import { horizontalRight6ImageTemplates } from './horizontal/6-right';
import { horizontalRight7ImageTemplates } from './horizontal/7-right';
import { horizontalRight8ImageTemplates } from './horizontal/8-right';
import { horizontalRight9ImageTemplates } from './horizontal/9-right';
import { horizontalRight10ImageTemplates } from './horizontal/10-right';
import { horizontalRight11ImageTemplates } from './horizontal/11-right';
import { horizontalRight12ImageTemplates } from './horizontal/12-right';
import { horizontalRight13ImageTemplates } from './horizontal/13-right';
import { horizontalRight14ImageTemplates } from './horizontal/14-right';
import { horizontalRight15ImageTemplates } from './horizontal/15-right';
import { horizontalRight16ImageTemplates } from './horizontal/16-right';
import { horizontalRight17ImageTemplates } from './horizontal/17-right';
import { horizontalRight18ImageTemplates } from './horizontal/18-right';
import { horizontalRight19ImageTemplates } from './horizontal/19-right';
import { horizontalRight20ImageTemplates } from './horizontal/20-right';
import { horizontalRight21ImageTemplates } from './horizontal/21-right';
import { horizontalRight22ImageTemplates } from './horizontal/22-right';
import { horizontalRight23ImageTemplates } from './horizontal/23-right';
import { horizontalRight24ImageTemplates } from './horizontal/24-right';
import { verticalLeft1ImageTemplates } from './vertical/1-left';
import { verticalLeft2ImageTemplates } from './vertical/2-left';
import { verticalLeft3ImageTemplates } from './vertical/3-left';
import { verticalLeft4ImageTemplates } from './vertical/4-left';
import { verticalLeft5ImageTemplates } from './vertical/5-left';
import { verticalLeft6ImageTemplates } from './vertical/6-left';
import { verticalLeft7ImageTemplates } from './vertical/7-left';
import { verticalLeft8ImageTemplates } from './vertical/8-left';
import { verticalLeft9ImageTemplates } from './vertical/9-left';
import { verticalLeft10ImageTemplates } from './vertical/10-left';
import { verticalLeft11ImageTemplates } from './vertical/11-left';
import { verticalLeft12ImageTemplates } from './vertical/12-left';
import { verticalLeft13ImageTemplates } from './vertical/13-left';
import { verticalLeft14ImageTemplates } from './vertical/14-left';
import { verticalLeft15ImageTemplates } from './vertical/15-left';
import { verticalRight1ImageTemplates } from './vertical/1-right';
import { verticalRight2ImageTemplates } from './vertical/2-right';
import { verticalRight3ImageTemplates } from './vertical/3-right';
import { verticalRight4ImageTemplates } from './vertical/4-right';
import { verticalRight5ImageTemplates } from './vertical/5-right';
import { verticalRight6ImageTemplates } from './vertical/6-right';
import { verticalRight7ImageTemplates } from './vertical/7-right';
import { verticalRight8ImageTemplates } from './vertical/8-right';
import { verticalRight9ImageTemplates } from './vertical/9-right';
import { verticalRight10ImageTemplates } from './vertical/10-right';
import { verticalRight11ImageTemplates } from './vertical/11-right';
import { verticalRight12ImageTemplates } from './vertical/12-right';
import { verticalRight13ImageTemplates } from './vertical/13-right';
import { verticalRight14ImageTemplates } from './vertical/14-right';
import { verticalRight15ImageTemplates } from './vertical/15-right';
import { squareLeft1ImageTemplates } from './square/1-left';
import { squareLeft2ImageTemplates } from './square/2-left';
import { squareLeft3ImageTemplates } from './square/3-left';
import { squareLeft4ImageTemplates } from './square/4-left';
import { squareLeft5ImageTemplates } from './square/5-left';
import { squareLeft6ImageTemplates } from './square/6-left';
import { squareLeft7ImageTemplates } from './square/7-left';
import { squareLeft8ImageTemplates } from './square/8-left';
import { squareLeft9ImageTemplates } from './square/9-left';
import { squareLeft10ImageTemplates } from './square/10-left';
import { squareLeft11ImageTemplates } from './square/11-left';
import { squareLeft12ImageTemplates } from './square/12-left';
import { squareLeft13ImageTemplates } from './square/13-left';
import { squareLeft14ImageTemplates } from './square/14-left';
import { squareLeft15ImageTemplates } from './square/15-left';
import { squareRight1ImageTemplates } from './square/1-right';
import { squareRight2ImageTemplates } from './square/2-right';
import { squareRight3ImageTemplates } from './square/3-right';
import { squareRight4ImageTemplates } from './square/4-right';
import { squareRight5ImageTemplates } from './square/5-right';
import { squareRight6ImageTemplates } from './square/6-right';
import { squareRight7ImageTemplates } from './square/7-right';
import { squareRight8ImageTemplates } from './square/8-right';
import { squareRight9ImageTemplates } from './square/9-right';
import { squareRight10ImageTemplates } from './square/10-right';
import { squareRight11ImageTemplates } from './square/11-right';
import { squareRight12ImageTemplates } from './square/12-right';
import { squareRight13ImageTemplates } from './square/13-right';
import { squareRight14ImageTemplates } from './square/14-right';
import { squareRight15ImageTemplates } from './square/15-right';

/** All page templates organized by dimension, page, and image count */
export const allPageTemplates: readonly PageTemplate[] = [
  ...horizontalLeft1ImageTemplates,
  ...horizontalLeft2ImageTemplates,
  ...horizontalLeft3ImageTemplates,
  ...horizontalLeft4ImageTemplates,
  ...horizontalLeft5ImageTemplates,
  ...horizontalLeft6ImageTemplates,
  ...horizontalLeft7ImageTemplates,
  ...horizontalLeft8ImageTemplates,
  ...horizontalLeft9ImageTemplates,
  ...horizontalLeft10ImageTemplates,
  ...horizontalLeft11ImageTemplates,
  ...horizontalLeft12ImageTemplates,
  ...horizontalLeft13ImageTemplates,
  ...horizontalLeft14ImageTemplates,
  ...horizontalLeft15ImageTemplates,
  ...horizontalLeft16ImageTemplates,
  ...horizontalLeft17ImageTemplates,
  ...horizontalLeft18ImageTemplates,
  ...horizontalLeft19ImageTemplates,
  ...horizontalLeft20ImageTemplates,
  ...horizontalLeft21ImageTemplates,
  ...horizontalLeft22ImageTemplates,
  ...horizontalLeft23ImageTemplates,
  ...horizontalLeft24ImageTemplates,
  ...horizontalRight1ImageTemplates,
  ...horizontalRight2ImageTemplates,
  ...horizontalRight3ImageTemplates,
  ...horizontalRight4ImageTemplates,
  ...horizontalRight5ImageTemplates,
  ...horizontalRight6ImageTemplates,
  ...horizontalRight7ImageTemplates,
  ...horizontalRight8ImageTemplates,
  ...horizontalRight9ImageTemplates,
  ...horizontalRight10ImageTemplates,
  ...horizontalRight11ImageTemplates,
  ...horizontalRight12ImageTemplates,
  ...horizontalRight13ImageTemplates,
  ...horizontalRight14ImageTemplates,
  ...horizontalRight15ImageTemplates,
  ...horizontalRight16ImageTemplates,
  ...horizontalRight17ImageTemplates,
  ...horizontalRight18ImageTemplates,
  ...horizontalRight19ImageTemplates,
  ...horizontalRight20ImageTemplates,
  ...horizontalRight21ImageTemplates,
  ...horizontalRight22ImageTemplates,
  ...horizontalRight23ImageTemplates,
  ...horizontalRight24ImageTemplates,
  ...verticalLeft1ImageTemplates,
  ...verticalLeft2ImageTemplates,
  ...verticalLeft3ImageTemplates,
  ...verticalLeft4ImageTemplates,
  ...verticalLeft5ImageTemplates,
  ...verticalLeft6ImageTemplates,
  ...verticalLeft7ImageTemplates,
  ...verticalLeft8ImageTemplates,
  ...verticalLeft9ImageTemplates,
  ...verticalLeft10ImageTemplates,
  ...verticalLeft11ImageTemplates,
  ...verticalLeft12ImageTemplates,
  ...verticalLeft13ImageTemplates,
  ...verticalLeft14ImageTemplates,
  ...verticalLeft15ImageTemplates,
  ...verticalRight1ImageTemplates,
  ...verticalRight2ImageTemplates,
  ...verticalRight3ImageTemplates,
  ...verticalRight4ImageTemplates,
  ...verticalRight5ImageTemplates,
  ...verticalRight6ImageTemplates,
  ...verticalRight7ImageTemplates,
  ...verticalRight8ImageTemplates,
  ...verticalRight9ImageTemplates,
  ...verticalRight10ImageTemplates,
  ...verticalRight11ImageTemplates,
  ...verticalRight12ImageTemplates,
  ...verticalRight13ImageTemplates,
  ...verticalRight14ImageTemplates,
  ...verticalRight15ImageTemplates,
  ...squareLeft1ImageTemplates,
  ...squareLeft2ImageTemplates,
  ...squareLeft3ImageTemplates,
  ...squareLeft4ImageTemplates,
  ...squareLeft5ImageTemplates,
  ...squareLeft6ImageTemplates,
  ...squareLeft7ImageTemplates,
  ...squareLeft8ImageTemplates,
  ...squareLeft9ImageTemplates,
  ...squareLeft10ImageTemplates,
  ...squareLeft11ImageTemplates,
  ...squareLeft12ImageTemplates,
  ...squareLeft13ImageTemplates,
  ...squareLeft14ImageTemplates,
  ...squareLeft15ImageTemplates,
  ...squareRight1ImageTemplates,
  ...squareRight2ImageTemplates,
  ...squareRight3ImageTemplates,
  ...squareRight4ImageTemplates,
  ...squareRight5ImageTemplates,
  ...squareRight6ImageTemplates,
  ...squareRight7ImageTemplates,
  ...squareRight8ImageTemplates,
  ...squareRight9ImageTemplates,
  ...squareRight10ImageTemplates,
  ...squareRight11ImageTemplates,
  ...squareRight12ImageTemplates,
  ...squareRight13ImageTemplates,
  ...squareRight14ImageTemplates,
  ...squareRight15ImageTemplates,
];
