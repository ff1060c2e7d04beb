import { expect, test } from 'vitest';
import { fillingCandidates } from './fillingCandidates';
import type { LayoutCandidate } from './layoutCandidate';

const layout = (worstCrop: number, meanCrop: number): LayoutCandidate => ({
  kind: 'template',
  template: { id: '16-5', name: '', images: [], classification: ['SQUARE'] },
  placements: new Map(),
  metrics: { worstCrop, meanCrop, coverage: 0.8, foldCrossings: 0 },
});

test('a layout that spoils no photo is chosen, or, where all spoil one, that which spares the others', () => {
  const [unspoilt, spoilsOne, spoilsMany] = [layout(0.28, 0.2), layout(0.55, 0.04), layout(0.52, 0.24)];
  expect(fillingCandidates([spoilsMany, unspoilt, spoilsOne])).toEqual([unspoilt]);
  expect(fillingCandidates([spoilsMany, spoilsOne])).toEqual([spoilsOne]);
});
