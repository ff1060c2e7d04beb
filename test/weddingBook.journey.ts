import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { createPhotos } from './files';
import { startProgram } from './harness';
import { settled } from './settled';

const photoCount = 40;
const spreadCount = 10;

const surface = (page: Page) => page.locator('[data-spread-canvas]');
const placed = (page: Page) => page.locator('[data-placeholder-id] img');

/** What is to be seen on the current spread: each photo, by the name of its thumbnail and preview files, and where it lies. */
async function look(page: Page): Promise<string[]> {
  return placed(page).evaluateAll(images =>
    images.map(image => {
      const { left, top, width, height } = image.getBoundingClientRect();
      return [
        decodeURIComponent(new URL((image as HTMLImageElement).src).pathname)
          .split('/')
          .at(-1),
        ...[left, top, width, height].map(Math.round),
      ].join(' ');
    }),
  );
}

const settledLook = (page: Page) => settled(() => look(page));

/** All spreads one after the other, from the last to the first. */
async function lookBack(page: Page): Promise<string[][]> {
  const book: string[][] = [];
  for (let number = spreadCount; number >= 1; number--) {
    await page.getByText(`Spread ${number} of ${spreadCount}`).waitFor();
    book.unshift(await settledLook(page));
    await page.keyboard.press('ArrowLeft');
  }
  return book;
}

async function zoomFirstPhoto(page: Page, { undo }: { undo: boolean }): Promise<void> {
  const before = await settledLook(page);
  const frame = (await page.locator('[data-placeholder-id]').first().boundingBox())!;
  await page.mouse.move(frame.x + frame.width / 2, frame.y + frame.height / 2);
  await page.keyboard.down('Control');
  await page.mouse.wheel(0, -300);
  await page.keyboard.up('Control');
  await expect.poll(() => settledLook(page)).not.toEqual(before); // on a busy machine it begins to move late
  if (!undo) return;
  await page.keyboard.press('Control+z');
  await expect.poll(() => settledLook(page)).toEqual(before);
}

/** Drags the next unused photos of the library, the first four of those it shows, onto the middle of the spread. */
async function dropNextPhotos(page: Page): Promise<void> {
  const cells = page.locator('[data-photo-id]');
  await cells.nth(0).click();
  await cells.nth(3).click({ modifiers: ['Shift'] });
  const { width, height } = (await surface(page).boundingBox())!;
  await cells.nth(1).dragTo(surface(page), { targetPosition: { x: width / 2, y: height / 2 } });
  await expect.poll(() => placed(page).count()).toBe(4);
}

test('a book of ten spreads, with crops and undone steps, is the same after quitting and opening it again', async () => {
  const app = await startProgram();
  const folder = join(app.home, 'Pictures', 'Wedding');
  await createPhotos(
    folder,
    Array.from({ length: photoCount }, (_, index) => `${'lpo'[index % 3]}${100 + index}`),
  );
  await createProject(app.page, 'Wedding');
  await dropFiles(app.page, [folder], { x: 100, y: 500 });
  await app.page.getByText(`Added ${photoCount} images to your library`).waitFor();

  const { page } = app;
  for (let number = 1; number <= spreadCount; number++) {
    if (number > 1) await page.keyboard.press('ArrowRight'); // past the last spread: a new one
    await page.getByText(`Spread ${number} of ${number}`).waitFor();
    await dropNextPhotos(page);
    if (number % 3 === 1) await zoomFirstPhoto(page, { undo: number === 4 });
  }
  const book = await lookBack(page);
  expect(new Set(book.flat()).size).toBe(photoCount);

  await page.keyboard.press('Control+s');
  await page.getByText('Project saved.').waitFor();
  await app.closeWindow();
  await page
    .getByRole('button', { name: 'Quit', exact: true })
    .click()
    .catch(() => undefined); // the window may be gone before the click returns
  expect(await app.ended).toBe(0);

  const again = await startProgram({ home: app.home });
  await again.page.getByRole('button', { name: /Wedding/ }).click();
  await placed(again.page).first().waitFor();
  for (let number = 1; number < spreadCount; number++) await again.page.keyboard.press('ArrowRight');
  expect(await lookBack(again.page)).toEqual(book);
});
