import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { openBook, spread } from './book';
import { dropFiles } from './dropFiles';
import { createPhotos, writeProject } from './files';
import { type Program, startProgram } from './harness';

async function createBook({ home }: Program): Promise<string> {
  const images = await createPhotos(join(home, 'Pictures'), ['a', 'b', 'c', 'd', 'e', 'f']);
  return writeProject(join(home, 'Documents/Smith/Smith.ks'), openBook([spread('one', '2-0', ['a', 'b'])], { images }).project);
}

function libraryWindow({ page }: Program): Promise<Page> {
  return vi.waitUntil(
    () =>
      page
        .context()
        .pages()
        .find(candidate => candidate.url().endsWith('#/library')),
    { timeout: 20_000 },
  );
}

/** The library shows those that aren't on a spread yet. */
const photosIn = (page: Page) => page.getByRole('listbox', { name: 'Photos' }).getByRole('option');

test('the photo library works in a window of its own, and comes back there with the next start', async () => {
  const app = await startProgram();
  const file = await createBook(app);
  await app.startAgain(file);
  const { page } = app;
  await page.getByRole('button', { name: 'Open Photo Library in a separate window' }).click();
  const library = await libraryWindow(app);
  await expect.poll(() => photosIn(library).count()).toBe(4);
  const bringBack = page.getByRole('button', { name: 'Photo Library is open in a separate window - click to bring it back' });
  await bringBack.waitFor();
  expect(await photosIn(page).count()).toBe(0);
  expect((await page.evaluate(() => navigator.locks.query())).held).toHaveLength(2); // so the browser freezes neither window

  // dragged from one window into the other, where the drag itself may carry nothing
  await photosIn(library).first().hover();
  await library.mouse.down();
  await library.mouse.move(700, 300, { steps: 5 });
  const surface = (await page.locator('[data-spread-canvas]').boundingBox())!;
  await dropFiles(page, [], { x: surface.x + surface.width / 2, y: surface.y + surface.height / 2 });
  await library.mouse.up();
  await expect.poll(() => page.locator('[data-placeholder-id] img').count()).toBe(3);
  await expect.poll(() => photosIn(library).count()).toBe(3);

  // the book doesn't change behind a dialog
  await photosIn(library).first().click();
  await page.keyboard.press('Control+e');
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await dialog.waitFor();
  await library.keyboard.press('Enter');
  await dialog.getByRole('button', { name: 'Close' }).click();
  expect(await page.getByRole('listbox', { name: 'Spreads' }).getByRole('option').count()).toBe(1);

  // the question is asked where the project is
  await photosIn(library).first().click({ button: 'right' });
  await library.getByRole('menuitem', { name: 'Remove', exact: true }).click();
  await page.getByRole('alertdialog', { name: 'Remove Image?' }).getByRole('button', { name: 'Remove' }).click();
  await expect.poll(() => photosIn(library).count()).toBe(2);
  await page.keyboard.press('Control+s');
  await page.getByText('Project saved.').waitFor();

  await app.restart();
  await app.startAgain(file);
  const restored = await libraryWindow(app);
  await expect.poll(() => photosIn(restored).count()).toBe(2);
  await photosIn(restored).first().click();
  await restored.getByText('1 selected').waitFor();
  const session = await restored.context().newCDPSession(restored);
  await session.send('Page.close'); // its close button
  await expect.poll(() => photosIn(app.page).count()).toBe(2);
  await expect.poll(() => app.page.getByRole('option', { selected: true, name: /jpg/ }).count()).toBe(0); // Delete would mean it, in sight or not
});
