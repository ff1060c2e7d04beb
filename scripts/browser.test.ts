import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished, test, expect } from 'vitest';
import { findBrowser } from './browser.mjs';

test.skipIf(process.platform === 'win32')("Ubuntu's confined Chromium is taken only where there is no other browser", () => {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-browsers-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const [bin, links, scripts] = ['bin', 'links', 'scripts'].map(name => join(folder, name)) as [string, string, string];
  for (const path of [bin, links, scripts]) mkdirSync(path);
  const install = (path: string, content = ''): void => writeFileSync(path, content, { mode: 0o755 });
  install(join(bin, 'snap'));
  symlinkSync(join(bin, 'snap'), join(links, 'chromium'));
  install(join(scripts, 'chromium-browser'), '#!/bin/sh\nexec /snap/bin/chromium "$@"\n');

  const found = (): string | undefined => findBrowser({ PATH: `${links}:${scripts}:${bin}` }, 'linux');
  expect(found()).toBe(join(links, 'chromium'));
  install(join(bin, 'google-chrome'));
  expect(found()).toBe(join(bin, 'google-chrome'));
});
