import { expect, test } from 'vitest';
import type { ProofComment } from '../../types/proofs';
import { unresolvedFrom } from './unresolved';

const comment = (spread_number: number, change: Partial<ProofComment> = {}) =>
  ({ spread_number, author_role: 'client', is_resolved: false, ...change }) as ProofComment;
const comments = [comment(9), comment(4), comment(4), comment(2, { is_resolved: true }), comment(6, { author_role: 'photographer' })];

test.each([
  { from: 4, previous: { spreadNumber: 9, isLoop: true }, next: { spreadNumber: 9, isLoop: false } },
  { from: 6, previous: { spreadNumber: 4, isLoop: false }, next: { spreadNumber: 9, isLoop: false } },
  { from: 12, previous: { spreadNumber: 9, isLoop: false }, next: { spreadNumber: 4, isLoop: true } },
])('from spread $from the waiting comments before and behind it are found, round the end of the book too', ({ from, ...neighbours }) => {
  expect(unresolvedFrom(comments, from)).toEqual({ open: 2, commented: 3, ...neighbours });
});

test('the only spread with a waiting comment leads nowhere else', () => {
  expect(unresolvedFrom([comment(4)], 4)).toMatchObject({ open: 1, previous: undefined, next: undefined });
});
