import { expect, test } from 'vitest';
import { shortenPath } from './shortenPath';

test('a long path keeps both ends, and an emoji at a cut is whole', () => {
  const family = '👨‍👩‍👧‍👦';
  expect(shortenPath(`/home/emma/Pictures${family}/Weddings/2026/${family}Anna and Ben, Rome.ks`)).toBe(
    `/home/emma/Pictures${family}...${family}Anna and Ben, Rome.ks`,
  );
  expect(shortenPath(`/home/emma/${family.repeat(30)}.ks`)).toBe(`/home/emma/${family.repeat(30)}.ks`);
});
