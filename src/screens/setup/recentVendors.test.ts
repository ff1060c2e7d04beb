import { expect, test } from 'vitest';
import { recentVendors, rememberRecentVendor } from './recentVendors';

function storageWith(text: string) {
  const values = new Map([['kestrolia-recent-vendors', text]]);
  return { getItem: key => values.get(key) ?? null, setItem: (key, value) => void values.set(key, value) } as Storage;
}

test.each([
  ['["A lab that closed", "Instagram", 7, "Zno", "WHCC", "Blurb", "Koy Lab"]', ['Zno', 'WHCC', 'Blurb']],
  ['{"Zno": 1}', []],
  ['Zno', []],
])('%s gives %o', (text, vendors) => expect(recentVendors(storageWith(text))).toEqual(vendors));

test('the vendor used now comes first, and the fourth is forgotten', () => {
  const storage = storageWith('["Zno", "WHCC", "Blurb"]');
  for (const vendor of ['WHCC', 'Koy Lab', 'Instagram']) rememberRecentVendor(vendor, storage);
  expect(recentVendors(storage)).toEqual(['Koy Lab', 'WHCC', 'Zno']);
});
