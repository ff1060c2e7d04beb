import { describe, expect, test, vi } from 'vitest';
import type { Spread } from '../../types/spreads';
import type { LayoutClass, PageTemplate, PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { allSpreadTemplates } from './catalogue';
import { isPlaceholderOnLeftPage, isPlaceholderOnRightPage, placeholderSpansGutter } from './fold';
import { getTemplateMetadata } from './metadata';
import { combinePageTemplates, convertPageTemplateToSpread, cyclePageTemplate, getMaxPageTemplateSize, getPageTemplatesByCount } from './pageTemplates';

const { table } = vi.hoisted(() => ({ table: [] as PageTemplate[] }));
vi.mock('./pages/allPageTemplates', () => ({ allPageTemplates: table }));

function page(id: string, shape: LayoutClass, ...widths: number[]): PageTemplate {
  const images = widths.map((width, index): PlaceholderRect => ({ id: `img${index + 1}`, x: 0.1, y: index / 10, width, height: 0.1 }));
  return { id, name: id, imageCount: images.length, images, classification: [shape], sourceSpreadId: id.replace(/-(left|right)$/, '') };
}

table.push(
  page('1-1-left', 'HORIZONTAL', 0.8),
  page('1-19-left', 'HORIZONTAL', 0.6),
  page('1-23-left', 'HORIZONTAL', 0.4),
  page('4-21-left', 'HORIZONTAL', 0.3, 0.7),
  page('1-2-right', 'HORIZONTAL', 0.9),
  page('1-7-left', 'SQUARE', 0.5),
);

const templatesById = new Map(allSpreadTemplates.map(template => [template.id, template]));
const spread = (templateId: string, more: Partial<Spread> = {}): Spread => ({ id: 's', templateId, images: [], ...more });
const slot = (id: string, x: number, width: number): PlaceholderRect => ({ id, x, y: 0.25, width, height: 0.5 });

test('page templates are found by book, side and number of photos', () => {
  expect(getPageTemplatesByCount('horizontal', 'left', 1).map(template => template.id)).toEqual(['1-1-left', '1-19-left', '1-23-left']);
  expect([getMaxPageTemplateSize('horizontal', 'left'), getMaxPageTemplateSize('horizontal', 'right'), getMaxPageTemplateSize('vertical', 'left')]).toEqual([
    2, 1, 0,
  ]);
});

test.each([
  { x: 0.46, width: 0.07, pages: 'left right', spans: false },
  { x: 0.48, width: 0.06, pages: 'left right', spans: false },
  { x: 0.3, width: 0.4, pages: 'right', spans: true },
  { x: 0.45, width: 0.1, pages: 'left right', spans: false },
  { x: 0.2, width: 0.3, pages: 'left', spans: false },
  { x: 0.5, width: 0.3, pages: 'right', spans: false },
])('a slot from $x, $width wide, lies on: $pages', ({ x, width, pages, spans }) => {
  const rect = slot('a', x, width);
  const found = [isPlaceholderOnLeftPage(rect) && 'left', isPlaceholderOnRightPage(rect) && 'right'].filter(Boolean).join(' ');
  expect([found, placeholderSpansGutter(rect)]).toEqual([pages, spans]);
});

test('metadata tells which templates can be laid out page by page', () => {
  expect(getTemplateMetadata('1-0')).toEqual({ templateId: '1-0', hasGutterCrossing: true, leftImageCount: 0, rightImageCount: 0, pageCompatible: false });
  expect(getTemplateMetadata('2-0')).toEqual({ templateId: '2-0', hasGutterCrossing: false, leftImageCount: 1, rightImageCount: 1, pageCompatible: true });
  expect(getTemplateMetadata('__blank__')?.pageCompatible).toBe(true);
  expect(getTemplateMetadata('custom-7')).toBeUndefined();
});

describe('a spread from two pages', () => {
  const base = { images: [slot('img1', 0, 0.5), slot('left-img1', 0.5, 0.2), slot('img3', 0.7, 0.3)], classification: ['SQUARE'] as const };
  const newLeft = { images: [slot('img1', 0.05, 0.4), slot('img2', 0.1, 0.3)] };
  const newRight = { images: [slot('img1', 0.6, 0.3)] };

  test.each([
    { name: 'a new left page', left: newLeft, right: null, expected: ['left-img1-2 0.05', 'left-img2 0.1', 'left-img1 0.5', 'img3 0.7'] },
    { name: 'a new right page', left: null, right: newRight, expected: ['img1 0', 'right-img1 0.6'] },
    { name: 'both new', left: newLeft, right: newRight, expected: ['img1 0.05', 'img2 0.1', 'img3 0.6'] },
    { name: 'an emptied left page', left: { images: [] }, right: null, expected: ['left-img1 0.5', 'img3 0.7'] },
  ])('$name keeps the ids of the page that stays', ({ left, right, expected }) => {
    const combined = combinePageTemplates(left, right, base);
    expect(combined.images.map(({ id, x }) => `${id} ${x}`)).toEqual(expected);
    expect(combined).toMatchObject({ id: expect.stringMatching(/^combined-\d+$/) as string, name: 'Combined Page Templates', classification: ['SQUARE'] });
  });

  test('two made at once have different ids', () => {
    expect(combinePageTemplates(newLeft, null, base).id).not.toBe(combinePageTemplates(newLeft, null, base).id);
  });
});

describe('cycling the left page', () => {
  const cycle = (from: Spread, direction: 'next' | 'previous', customLayout?: PlaceholderRect[]) => {
    const result = cyclePageTemplate(from, 'left', direction, templatesById as ReadonlyMap<string, SpreadTemplate>, 'horizontal', customLayout);
    return result.success ? result.newTemplate.id : result.message;
  };

  test.each([
    ['2-0', '1-19-left', 'next', '1-23-left'],
    ['2-0', '1-23-left', 'next', '1-1-left'],
    ['2-0', '1-1-left', 'previous', '1-23-left'],
    ['2-0', 'fit-page-left-rows', 'previous', '1-1-left'],
    ['1-1', undefined, 'next', '1-19-left'],
    ['1-0', undefined, 'next', 'This template has images spanning both pages and cannot be cycled by page'],
    ['1-2', undefined, 'next', 'No compatible left page templates found with 0 images'],
    ['gone', undefined, 'next', 'Current template not found'],
  ] as const)('%s with %s: %s is %s', (templateId, leftPageTemplateId, direction, expected) => {
    expect(cycle(spread(templateId, leftPageTemplateId && { leftPageTemplateId }), direction)).toBe(expected);
  });

  test("a spread's own layout counts, whatever its template", () => {
    expect(cycle(spread('1-0'), 'next', [slot('a', 0, 0.2), slot('b', 0.2, 0.2), slot('c', 0.6, 0.4)])).toBe('4-21-left');
  });

  test('gives the page in its half of the spread', () => {
    expect(convertPageTemplateToSpread(table[4]!, 'right').images).toEqual([{ id: 'img1', x: 0.55, y: 0, width: 0.45, height: 0.1 }]);
  });
});
