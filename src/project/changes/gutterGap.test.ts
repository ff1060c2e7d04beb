import { expect, test } from 'vitest';
import { openBook } from '../../../test/book';
import { blankSpread } from '../../lib/spreads/spreads';
import type { ProjectStore } from '../projectStore';
import { framePlaces } from '../spreadLayouts';
import { applyTemplate } from './applyTemplate';
import { buildSpreads } from './buildSpreads';
import { changeImageGap, refitLayouts } from './imageGap';
import { justifiedTemplates } from './suggestLayouts';

/** The distances to the fold that show as a strip of paper at the edge of a slide. */
function strips({ project }: ProjectStore): number[] {
  const { widthPt } = project.bookSize;
  const distances = project.spreads.flatMap(spread =>
    framePlaces(project, spread).flatMap(({ xPt, ...frame }) => [widthPt - xPt - frame.widthPt, xPt - widthPt]),
  );
  return distances.filter(distance => distance > 0.01 && distance < project.imageGap / 2 + 1);
}

test('the slides of a carousel have no white strip at the fold, whichever layout was made for their photos', async () => {
  const photoIds = Array.from({ length: 24 }, (_, index) => (index % 3 ? 'l' : 'p') + index);
  const { bookSize } = openBook([]).project;
  const store = openBook([blankSpread({ isSocialCarousel: true })], {
    library: photoIds.join(' '),
    bookSize: { ...bookSize, widthPt: 720, heightPt: 720, isSocialCarousel: true },
  });
  await buildSpreads(store, photoIds);
  expect(strips(store)).toEqual([]);
  for (const spread of store.project.spreads) {
    for (const template of justifiedTemplates(store, spread)) {
      applyTemplate(store, template, spread.id);
      expect(strips(store)).toEqual([]);
    }
  }
  changeImageGap(store, 46);
  await refitLayouts(store);
  expect(strips(store)).toEqual([]);
});
