import { expect, test } from 'vitest';
import { allSpreadTemplates } from '../templates/catalogue';
import { findOverlappingPlaceholders } from '../templates/overlaps';
import { cleanUpLayoutEdges } from './cleanUpLayoutEdges';

const across = (...edges: [left: number, right: number][]) => {
  const layout = edges.map(([left, right], index) => ({ id: `${index}`, x: left, y: 0.2, width: right - left, height: 0.3 }));
  return cleanUpLayoutEdges(layout).map(({ x, width }) => [x, Math.round((x + width) * 1e6) / 1e6]);
};

// oxfmt-ignore
test.each<[string, [number, number][], [number, number][]]>([
  ['three near edges meet in their middle', [[0.1, 0.3], [0.305, 0.4], [0.309, 0.45]], [[0.1, 0.304667], [0.304667, 0.4], [0.304667, 0.45]]],
  ['a row of near edges is measured from its first', [[0.1, 0.3], [0.305, 0.4], [0.311, 0.45]], [[0.1, 0.3025], [0.3025, 0.4], [0.311, 0.45]]],
  ['an edge on the fold stays there and draws others to it', [[0.1, 0.5], [0.506, 0.8]], [[0.1, 0.5], [0.5, 0.8]]],
  ['edges on both sides of the fold meet on it', [[0.1, 0.497], [0.505, 0.8]], [[0.1, 0.5], [0.5, 0.8]]],
  ["at the spread's sides only the outer edge moves", [[0.005, 0.3], [0.6, 0.995]], [[0, 0.3], [0.6, 1]]],
  ['a narrow placeholder keeps its two edges', [[0.2, 0.207], [0.207, 0.4]], [[0.2, 0.207], [0.207, 0.4]]],
])('%s', (_name, edges, expected) => {
  expect(across(...edges).map(pair => pair.map(edge => Math.round(edge! * 1e6) / 1e6))).toEqual(expected);
});

test('no built-in layout gets overlaps or loses a placeholder', () => {
  for (const { id, images } of allSpreadTemplates) {
    const cleaned = cleanUpLayoutEdges(images);
    expect(findOverlappingPlaceholders(cleaned), id).toEqual([]);
    expect(Math.min(1, ...cleaned.flatMap(({ width, height }) => [width, height])), id).toBeGreaterThan(0.02);
  }
});
