import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { registerProjectLinks } from './projectLinks';

test.each([
  { file: 'Smith.ks', answer: { proofId: 7 } },
  { file: 'Smith.kestrolia', answer: { proofId: 7 } },
  { file: 'Smith.json', answer: { error: "This file isn't a Kestrolia project." } },
])('the proof of $file', async ({ file, answer }) => {
  const host = createFakeHost();
  registerProjectLinks(host);
  const path = join(host.folder, file);
  writeFileSync(path, JSON.stringify({ proofId: '7', spreads: [], images: [] }));
  expect(await host.request('proofing:readProjectProof', path)).toEqual(answer);
});
