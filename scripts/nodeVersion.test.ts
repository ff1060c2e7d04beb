import { expect, test } from 'vitest';
import { satisfies } from './nodeVersion.mjs';

test.each([
  { version: '18.20.8', isEnough: false },
  { version: '20.18.3', isEnough: false },
  { version: '20.19.0', isEnough: true },
  { version: '21.30.0', isEnough: false },
  { version: '22.11.9', isEnough: false },
  { version: '22.12.0', isEnough: true },
  { version: '24.0.1', isEnough: true },
])('Node $version runs the program: $isEnough', ({ version, isEnough }) => {
  expect(satisfies(version, '^20.19.0 || >=22.12.0')).toBe(isEnough);
});
