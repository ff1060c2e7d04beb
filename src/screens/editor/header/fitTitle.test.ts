import { expect, test } from 'vitest';
import { fitTitle } from './fitTitle';

test.each([
  [318, 'full'],
  [317, 'name'],
  [228, 'name'],
  [227, 'short'],
  [88, 'short'],
  [87, 'icon'],
  [24, 'icon'],
  [23, 'none'],
] as const)('%i pixels: %s', (available, fit) => {
  expect(fitTitle({ available, icon: 20, name: 200, position: 90 })).toBe(fit);
});
