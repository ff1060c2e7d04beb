import { join } from 'node:path';
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openBook, spread } from './book';
import { createPhotos, writeProject } from './files';
import { startProgram } from './harness';
import { settled } from './settled';

const frames = (page: Page) => page.locator('[data-placeholder-id]');

/** Where the frames of the current spread lie, in parts of it, from left to right; only once they rest. */
const look = (page: Page) =>
  settled(() =>
    frames(page).evaluateAll(elements =>
      elements
        .map(element => {
          const sheet = element.closest('[data-spread-id]')!.getBoundingClientRect();
          const { left, top, width, height } = element.getBoundingClientRect();
          return [(left - sheet.left) / sheet.width, (top - sheet.top) / sheet.height, width / sheet.width, height / sheet.height].map(part =>
            Math.round(200 * part),
          );
        })
        .toSorted((a, b) => a[0]! - b[0]! || a[1]! - b[1]!)
        .map(place => place.join(' ')),
    ),
  );

/** Drags the middle of an element, by fractions of the spread. */
async function drag(page: Page, element: Locator, across: number, down: number, grip = 0.5): Promise<void> {
  const sheet = (await page.locator('[data-spread-id]').first().boundingBox())!;
  const { x, y, width, height } = (await element.boundingBox())!;
  const [startX, startY] = [x + width / 2, y + grip * height];
  await page.mouse.move(startX, startY);
  await page.mouse.down();
  await page.mouse.move(startX + (across * sheet.width) / 2, startY + (down * sheet.height) / 2);
  await page.mouse.move(startX + across * sheet.width, startY + down * sheet.height);
  await page.mouse.up();
}

/** Two photos of the right page change their widths at their seam and move down; above them comes a new placeholder, level with the first. */
async function shapeLayout(page: Page): Promise<void> {
  const tool = (name: string) => page.getByRole('toolbar', { name: 'Template editor' }).getByRole('button', { name });
  const [, first, second] = await frames(page).all();
  await first!.click({ position: { x: 20, y: 5 } });
  await second!.click({ position: { x: 20, y: 5 }, modifiers: ['Control'] });
  await drag(page, page.locator('[data-seam]'), -0.05, 0);
  await drag(page, second!, 0, 0.24, 0.4);
  await page.keyboard.press('Escape');
  await tool('Add placeholder').click();
  await drag(page, frames(page).last(), 0.2, -0.24);
  await first!.click({ position: { x: 20, y: 20 }, modifiers: ['Control'] });
  await tool('Align left edges').click();
  await tool('Clean up edges').click();
}

test("a built-in layout becomes the user's own, is undone, made again, saved as a template and used on another spread", async () => {
  const app = await startProgram();
  const { page } = app;
  const images = await createPhotos(join(app.home, 'Pictures'), ['a', 'b', 'c', 'd']);
  const { project } = openBook([spread('one', '3-000-h', ['a', 'b', 'c']), spread('two', '1-1', ['d'])], { images });
  await app.startAgain(writeProject(join(app.home, 'Documents', 'Layouts.ks'), project));
  await frames(page).nth(2).waitFor();
  const builtIn = await look(page);

  await page.keyboard.press('e');
  const toolbar = page.getByRole('toolbar', { name: 'Template editor' });
  await toolbar.waitFor();
  await look(page);
  await shapeLayout(page);
  const own = await look(page);
  await toolbar.getByRole('button', { name: 'Done' }).click();
  await toolbar.waitFor({ state: 'detached' });
  await expect.poll(() => look(page)).toEqual(own);

  for (const _step of ['seam', 'move', 'add', 'move', 'align', 'clean up']) await page.keyboard.press('Control+z');
  await expect.poll(() => look(page)).toEqual(builtIn);
  await page.keyboard.press('e');
  await toolbar.waitFor();
  await look(page);
  await shapeLayout(page);
  await expect.poll(() => look(page)).toEqual(own);

  await toolbar.getByRole('button', { name: 'Save as template' }).click();
  await page.getByRole('menuitem', { name: 'Save spread as template' }).click();
  await page.getByRole('button', { name: 'Save Template' }).click();
  await toolbar.waitFor({ state: 'detached' });
  await expect.poll(() => look(page)).toEqual(own);

  await page.keyboard.press('ArrowRight');
  await page.getByText('Spread 2 of 2').waitFor();
  await page.getByRole('button', { name: 'Custom (1)' }).click();
  await page.getByRole('radiogroup', { name: 'Images' }).getByText('All').click();
  await page.getByRole('gridcell', { name: 'Custom 4-up' }).click();
  await expect.poll(() => frames(page).count()).toBe(4);
  await expect.poll(() => look(page)).toEqual(own);
});
