import { readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { createPhotos } from './files';
import { goTo } from './goTo';
import { startProgram } from './harness';

const library = (page: Page) => page.getByRole('region', { name: 'Photo Library' });
const namesIn = (page: Page) => library(page).locator('[data-photo-id]').allInnerTexts();

test('a new project lies in its folder; photos picked and dropped are there again after quitting, and are found again after they moved', async () => {
  const app = await startProgram();
  const { page } = app;
  const wedding = join(app.home, 'Pictures/Wedding');
  await createPhotos(wedding, ['a', 'b', 'c']);
  await createPhotos(join(wedding, 'Party'), ['d', 'e']);
  await createProject(page, 'First Book');
  const file = join(app.home, 'Documents/Kestrolia/First Book/First Book.ks');
  await expect
    .poll(() => JSON.parse(readFileSync(file, 'utf8')) as unknown)
    .toMatchObject({ version: 6, aspectRatio: { id: 'custom-10x8b0s0.6d300', widthPt: 720 } });
  await page.reload();
  await page.getByRole('main', { name: 'First Book' }).waitFor();

  await page.keyboard.press('Control+i');
  await goTo(page, '/Pictures/Wedding');
  await page.getByText('a.jpg').click();
  await page.getByText('b.jpg').click({ modifiers: ['Control'] });
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await page.getByText('Added 2 images to your library.').waitFor();
  await dropFiles(page, [wedding], { x: 100, y: 500 });
  await page.getByText('Added 3 images to your library. 2 duplicates were skipped').waitFor();
  await expect.poll(() => namesIn(page)).toEqual(['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg', 'e.jpg']);

  await app.closeWindow();
  await page.getByRole('button', { name: 'Save & Quit' }).click();
  expect(await app.ended).toBe(0);
  renameSync(wedding, join(app.home, 'Pictures/Emma & Lucas'));

  const again = await startProgram({ home: app.home });
  await again.page.getByRole('button', { name: /First Book/ }).click();
  await again.page.getByText("5 of 5 images aren't where Kestrolia expected them to be.").waitFor();
  await again.page.getByRole('button', { name: 'Choose New Folder' }).click();
  await goTo(again.page, '/Pictures/Emma & Lucas');
  await again.page.getByRole('button', { name: 'Select Folder', exact: true }).click();
  await again.page.getByText('Found 5 images! All your images are now available.').waitFor();
  await expect.poll(() => namesIn(again.page)).toEqual(['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg', 'e.jpg']);
});
