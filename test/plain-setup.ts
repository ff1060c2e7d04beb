import { afterAll, vi } from 'vitest';

// the next file runs in the same process
afterAll(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
