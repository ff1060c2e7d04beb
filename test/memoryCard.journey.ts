import { mkdirSync, renameSync, rmSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { cacheFolders } from '../src/lib/photoCaches';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { goTo } from './goTo';
import { startProgram } from './harness';

async function fillCard(folder: string, background: string, hour: number): Promise<string> {
  mkdirSync(folder, { recursive: true });
  const image = sharp({ create: { width: 300, height: 200, channels: 3, background } });
  const photo = join(folder, 'IMG_0001.JPG');
  await image
    .withExif({ IFD2: { DateTimeOriginal: `2026:05:03 ${hour}:00:00` } })
    .jpeg()
    .toFile(photo);
  utimesSync(photo, hour * 3600, hour * 3600); // plain colours make files of one size, and written at one time they would pass for the same
  return folder;
}

/** What is seen of each photo on the page: 'red', 'blue', or nothing while it loads. */
function coloursOf(page: Page, selector: string): Promise<(string | undefined)[]> {
  return page.locator(selector).evaluateAll(images =>
    images.map(image => {
      const { naturalWidth, naturalHeight } = image as HTMLImageElement;
      if (!naturalWidth) return undefined;
      const context = new OffscreenCanvas(1, 1).getContext('2d')!;
      context.drawImage(image as HTMLImageElement, naturalWidth / 2, naturalHeight / 2, 1, 1, 0, 0, 1, 1);
      const [red = 0, , blue = 0] = context.getImageData(0, 0, 1, 1).data;
      return red > blue ? 'red' : 'blue';
    }),
  );
}

test(
  'the next memory card has the same names: its photos come beside those of the book, which are found when their card is back',
  { timeout: 120_000 },
  async () => {
    const app = await startProgram();
    const card = join(app.home, 'media', 'CARD');
    const [first, second] = [await fillCard(`${card} 1`, 'red', 10), await fillCard(`${card} 2`, 'blue', 11)];
    const placed = () => coloursOf(app.page, '[data-placeholder-id] img');
    const library = () => coloursOf(app.page, '[data-photo-id] img');
    const comeBackToWindow = () => app.page.evaluate(() => dispatchEvent(new Event('focus')));

    renameSync(first, card);
    await createProject(app.page, 'Smith');
    await dropFiles(app.page, [card], { x: 800, y: 400 });
    await expect.poll(placed).toEqual(['red']);
    await app.page.getByRole('button', { name: 'Show all images' }).click();

    renameSync(card, first);
    renameSync(second, card);
    const notice = app.page.getByText('1 photo is missing now');
    await expect.poll(async () => (await comeBackToWindow(), notice.count()), { timeout: 20_000 }).toBe(1);
    await dropFiles(app.page, [card], { x: 120, y: 600 });
    await expect.poll(library).toEqual(['red', 'blue']);
    expect(await placed()).toEqual(['red']);
    await app.page.keyboard.press('Control+s');
    await app.page.getByText('Project saved.').waitFor();

    renameSync(card, second);
    renameSync(first, card);
    await app.restart();
    expect(await app.startAgain(join(app.home, 'Documents/Kestrolia/Smith/Smith.ks'))).toBe(0);
    const missing = app.page.getByRole('dialog', { name: "Some Images Can't Be Found" });
    await missing.getByText('1 of 2 images').waitFor(); // the other card's photo
    await expect.poll(placed).toEqual(['red']);
  },
);

test('the photos of a party are found without its caches, though those of the ceremony have the same names', { timeout: 120_000 }, async () => {
  const app = await startProgram();
  const [photos, project] = [join(app.home, 'Pictures/Wedding'), join(app.home, 'Documents/Kestrolia/Smith')];
  await fillCard(join(photos, '1 ceremony'), 'red', 14);
  const party = await fillCard(join(photos, '2 party'), 'blue', 21);
  await createProject(app.page, 'Smith');
  await dropFiles(app.page, [party], { x: 800, y: 400 });
  const placed = () => coloursOf(app.page, '[data-placeholder-id] img');
  await expect.poll(placed).toEqual(['blue']);
  await app.page.keyboard.press('Control+s');
  await app.page.getByText('Project saved.').waitFor();

  await app.restart();
  renameSync(photos, join(app.home, 'Pictures/From a friend'));
  for (const cache of cacheFolders) rmSync(join(project, cache), { recursive: true, force: true });
  expect(await app.startAgain(join(project, 'Smith.ks'))).toBe(0);
  await app.page.getByRole('button', { name: 'Choose New Folder' }).click();
  await goTo(app.page, '/Pictures/From a friend');
  await app.page.getByRole('button', { name: 'Select Folder', exact: true }).click();
  await app.page.getByText('All your images are now available').waitFor();
  await expect.poll(placed).toEqual(['blue']);
});
