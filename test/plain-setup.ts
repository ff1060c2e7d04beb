import { afterAll, beforeEach, vi } from 'vitest';
import { hostAnswers } from './hostAnswers';

beforeEach(() => {
  hostAnswers();
});

// the next file runs in the same process
afterAll(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
