import { expect, test } from 'vitest';
import type { SpreadTemplate } from '../../types/templates';
import { adjustLayoutForGap } from './adjustLayoutForGap';
import { looksLike, offeredTemplates } from './offeredTemplates';

const pages = { horizontal: [864, 576], square: [864, 864], vertical: [576, 864] } as const;
const dimensions = Object.keys(pages) as (keyof typeof pages)[];

test('no layout is offered twice', () => {
  for (const dimension of dimensions) {
    const templates = offeredTemplates(dimension);
    const twins = templates.flatMap((template, index) =>
      templates
        .slice(0, index)
        .filter(earlier => looksLike(earlier.images, template.images))
        .map(earlier => `${earlier.id} ${template.id}`),
    );
    expect(twins, dimension).toEqual([]);
  }
  const square = offeredTemplates('square').map(template => template.id);
  expect([square.includes('7-4-s'), square.includes('7-17')]).toEqual([true, false]);
  expect(offeredTemplates('vertical').map(template => template.id)).toContain('7-17');
});

test('a layout with a small photo at the corner of a large one comes after the others for as many photos', () => {
  const ids = offeredTemplates('horizontal')
    .filter(({ images }) => images.length === 9 || images.length === 10)
    .map(({ id }) => id);
  const firstForTen = ids.findIndex(id => id.startsWith('10-'));
  expect(ids.slice(firstForTen - 2, firstForTen)).toEqual(['9-88', '9-90']);
});

/** Width / height of the template's frames as printed with a usual gap, narrowest first. */
function frameShapes(template: SpreadTemplate, [width, height]: readonly [number, number]): number[] {
  return adjustLayoutForGap(template, 6, 2 * width, height)
    .map(box => box.adjustedWidth_pt / box.adjustedHeight_pt)
    .sort((a, b) => a - b);
}

test.each(dimensions)('%s books have a layout that hardly crops for every mix of portrait and landscape photos', dimension => {
  const unserved: string[] = [];
  const layouts = offeredTemplates(dimension).map(template => frameShapes(template, pages[dimension]));
  for (let count = 1; count <= 26; count += 1) {
    for (let portraits = 0; portraits <= count; portraits += 1) {
      const cropped = (shapes: readonly number[]) =>
        shapes.filter((shape, index) => Math.abs(Math.log(shape / (index < portraits ? 2 / 3 : 3 / 2))) > -Math.log(0.92)).length;
      const isServed = layouts.some(shapes => shapes.length === count && cropped(shapes) <= count / 10);
      if (!isServed) unserved.push(`${portraits} of ${count}`);
    }
  }
  expect(unserved).toEqual([]);
});
