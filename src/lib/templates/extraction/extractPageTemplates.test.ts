import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { LayoutClass, SpreadTemplate } from '../../../types/templates';
import { allSpreadTemplates } from '../catalogue';
import { extractPageLibrary } from './extractPageLibrary';
import { extractPageTemplates } from './extractPageTemplates';
import { formatExtractionReport } from './formatExtractionReport';
import { buildPageTemplateFiles } from './pageTemplateSources';

const spread = (id: string, shape: LayoutClass, ...boxes: [x: number, y: number, width: number, height: number][]): SpreadTemplate => ({
  id,
  name: id,
  images: boxes.map(([x, y, width, height], index) => ({ id: `img${index + 1}`, x, y, width, height })),
  classification: [shape],
});

const templates = [
  spread('__blank__', 'ALL'),
  spread('1-a', 'VERTICAL', [0.1, 0.2, 0.3, 0.6]),
  spread('1-over', 'HORIZONTAL', [0.25, 0, 0.5, 1]),
  spread('2-b', 'SQUARE', [0.1, 0.195, 0.3, 0.61], [0.5, 0, 0.25, 1]),
];

test('cuts pages out of spreads and keeps the better of two that look alike, in the shape of the first', () => {
  const result = extractPageTemplates(templates);
  expect(result.statistics).toEqual({
    totalSpreadTemplates: 4,
    pageCompatibleTemplates: 3,
    uniqueLeftPages: 1,
    uniqueRightPages: 1,
    duplicatesFound: 1,
  });
  expect(result.vertical.left).toEqual([
    {
      id: '2-b-left',
      name: '2-b (Left)',
      imageCount: 1,
      images: [{ id: 'img1', x: 0.2, y: 0.195, width: 0.6, height: 0.61 }],
      classification: ['VERTICAL'],
      sourceSpreadId: '2-b',
    },
  ]);
  expect(result.square.right[0]?.images).toEqual([{ id: 'img1', x: 0, y: 0, width: 0.5, height: 1 }]);
  expect(formatExtractionReport(result)).toContain('--- VERTICAL ---\n  Left Pages: 1\n  Right Pages: 0\n    1 image: 1 left, 0 right\n\n---');
});

test('exports every page when the similarity check is skipped', () => {
  const result = extractPageTemplates(templates, 0.95, true);
  expect(result.statistics.duplicatesFound).toBe(0);
  expect(result.square.left[0]?.classification).toEqual(['SQUARE']);
  expect([...buildPageTemplateFiles(result, 0.95, true).keys()]).toEqual(['allPageTemplates', 'vertical/1-left', 'square/1-left', 'square/1-right']);
});

test('a library file holds its records in the form that can be replaced one by one', () => {
  const files = buildPageTemplateFiles(extractPageTemplates(templates), 0.95, false);
  expect(files.get('square/1-right')).toBe(`/**
 * Square Right Page Templates - 1 Image
 *
 * Auto-generated from spread templates
 * These templates are used for page-level template swapping
 */

import type { PageTemplate } from '../../../../types/templates';

export const squareRight1ImageTemplates: readonly PageTemplate[] = [
  {
    id: '2-b-right',
    name: '2-b (Right)',
    imageCount: 1,
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 }
    ],
    classification: ['SQUARE'],
    sourceSpreadId: '2-b'
  }
];
`);
  expect(files.get('allPageTemplates')).toContain(' * - Similarity Threshold: 0.95 (Very Strict)\n');
});

test('brings forth the tables that the program has, file by file', () => {
  const folder = join(import.meta.dirname, '../pages');
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(name => /(?<!\.test)\.ts$/.test(name));
  const tables = new Map(
    names.map(name => [name.replaceAll('\\', '/').replace(/\.ts$/, ''), readFileSync(join(folder, name), 'utf8').replaceAll('\r\n', '\n')]),
  );
  const files = buildPageTemplateFiles(extractPageLibrary(allSpreadTemplates), 0.95, false);
  expect([...files.keys()].toSorted()).toEqual([...tables.keys()].toSorted());
  const changed = [...files].filter(([name, text]) => text !== tables.get(name)).map(([name]) => name);
  expect(changed, 'what was changed by hand belongs in pageDecisions.ts').toEqual([]);
});
