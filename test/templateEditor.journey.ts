import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { build, preview } from 'vite';
import { expect, onTestFinished, test, vi } from 'vitest';
import { projectToData } from '../src/lib/projectFile/projectData';
import { openBook, spread } from './book';
import { startProgram } from './harness';

const root = resolve(import.meta.dirname, '..');
const table = 'src/lib/templates/layouts/3-image.ts';

/** Builds the pages with this table in place of the program's own, and answers where they are served. */
async function servePagesWith(writtenTable: string, outDir: string): Promise<string> {
  vi.stubEnv('NODE_ENV', 'production');
  const load = (id: string) => (id === join(root, table) ? readFileSync(writtenTable, 'utf8') : undefined);
  await build({ root, publicDir: false, plugins: [{ name: 'written-table', enforce: 'pre', load }], build: { outDir, minify: false }, logLevel: 'error' });
  const server = await preview({ root, configFile: false, build: { outDir }, preview: { host: '127.0.0.1', port: 0 } });
  onTestFinished(() => server.close());
  return server.resolvedUrls!.local[0]!.replace(/\/$/, '');
}

const selectedLayout = (page: Page) => page.getByRole('gridcell', { selected: true });
const drawing = (page: Page) => selectedLayout(page).locator('path').first().getAttribute('d');

test('a template changed in the editor is written as one record and then seen in the tray; the open book stays as it is', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-sources-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const [copy, file] = [join(folder, table), join(folder, 'Book.ks')];
  cpSync(join(root, table), copy);
  writeFileSync(file, JSON.stringify(projectToData(openBook([spread('one', '3-0H')]).project, { includeProofing: false })));
  const app = await startProgram({ file, env: { KESTROLIA_SOURCES: folder } });
  let { page } = app;

  await selectedLayout(page).waitFor();
  await page.evaluate(() => {
    for (const key of ['kestrolia-dev-tools-unlocked', 'kestrolia-dev-tools-enabled']) {
      localStorage.setItem(key, 'true');
      dispatchEvent(new StorageEvent('storage', { key }));
    }
  });
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => selectedLayout(page).getAttribute('aria-label')).toBe('3-1H');
  const before = await drawing(page);
  await page.keyboard.press('Shift+E');
  const { x, y, width, height } = (await page.getByLabel('Template', { exact: true }).boundingBox())!;
  const photo = { x: x + 0.25 * width, y: y + height / 2 - 0.06 * width };
  await page.mouse.move(photo.x, photo.y);
  await page.mouse.down();
  await page.mouse.move(photo.x + 0.1 * width, photo.y, { steps: 3 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'Overwrite to Disk' }).click();
  await page.getByText('Template "3-1H" overwritten successfully!').waitFor();
  await page.keyboard.press('Control+z'); // in the editor, not in the book
  await page.getByRole('button', { name: 'Back' }).click();
  expect(await selectedLayout(page).getAttribute('aria-label')).toBe('3-1H');
  await page.keyboard.press('Control+s');
  await page.getByText('Project saved.').waitFor();

  const [old, written] = [join(root, table), copy].map(path => readFileSync(path, 'utf8').split('\n')) as [string[], string[]];
  expect(written).toHaveLength(old.length);
  const changed = old.flatMap((line, index) => (line === written[index] ? [] : index));
  expect(changed).toEqual([old.indexOf("    id: '3-1H',") + 3]); // the first photo

  await app.quit();
  const env = { KESTROLIA_DEV_SERVER: await servePagesWith(copy, join(folder, 'pages')) };
  ({ page } = await startProgram({ home: app.home, file, env }));
  await selectedLayout(page).waitFor();
  expect(await drawing(page)).not.toBe(before);
});
