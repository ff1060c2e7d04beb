import type { BookDimension, PlaceholderRect } from '../../../types/templates';

/**
 * What was decided by hand about the page library. Books name its pages and users know their order, so a page keeps its place
 * when its design is mended, and the pages that it would now push out or let in stay as they are.
 */
interface PageDecisions {
  /** Each in the list of this book shape, behind that page, however good it is and whatever it looks like. */
  placed: readonly (readonly [id: string, shape: BookDimension, follows: string])[];
  /** A page that is deleted from the library belongs here too, or it would come back. */
  leftOut: readonly string[];
  /** Pages that differ from those of their spreads. */
  slots: Readonly<Record<string, readonly PlaceholderRect[]>>;
}

export const pageDecisions: PageDecisions = {
  placed: [
    ['25-235-left', 'horizontal', '1-35-left'],
    ['20-187-left', 'horizontal', '9-89-left'],
    ['14-153-left', 'horizontal', '5-18-left'],
    ['18-171-left', 'horizontal', '14-153-left'],
    ['11-110-left', 'horizontal', '4-0-left'],
    ['3-16-r-left', 'horizontal', '11-110-left'],
    ['25-235-r-right', 'horizontal', '4-00-r-right'],
    ['18-171-r-right', 'horizontal', '5-17-right'],
    ['3-16-right', 'horizontal', '4-0-right'],
    ['4-23-right', 'horizontal', '4-37-right'],
    ['9-60-right', 'square', '5-42-right'],
    // a single photo may fill a page of every book
    ['3-7-left', 'vertical', '2-46-r-left'],
    ['3-8-right', 'vertical', '2-46-right'],
    ['4-44-left', 'square', '1-31-000-left'],
    ['4-45-right', 'square', '1-47-s-r-right'],
  ],
  leftOut: ['4-23-left', '6-65-left', '6-65-r-right', '6-44-right'],
  slots: {
    '5-37-h-reversed-left': [
      { id: 'img1', x: 0, y: 0.33271, width: 0.3325, height: 0.33312667 },
      { id: 'img2', x: 0.33374, y: 0.33271, width: 0.33376, height: 0.33312667 },
      { id: 'img3', x: 0.6675, y: 0.33271, width: 0.3325, height: 0.33312667 },
    ],
  },
};
