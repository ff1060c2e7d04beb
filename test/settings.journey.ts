import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { createPhotos } from './files';
import { startProgram } from './harness';
import { settled } from './settled';

/** Drags a slider of the settings panel some pixels to the right. */
async function slide(page: Page, name: string, byPx: number): Promise<void> {
  const { x, y, height } = (await page.getByRole('slider', { name }).boundingBox())!;
  await page.mouse.move(x + 6, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 6 + byPx, y + height / 2, { steps: 8 });
  await page.mouse.up();
}

/** The narrowest distance between two photos, in pixels, once they rest. */
async function distance(page: Page): Promise<number> {
  const [narrowest] = await settled(() =>
    page.locator('[data-placeholder-id]').evaluateAll(frames => {
      const rects = frames.map(frame => frame.getBoundingClientRect());
      const distances = rects.flatMap(a => rects.flatMap(b => [b.left - a.right, b.top - a.bottom]));
      return [Math.round(Math.min(...distances.filter(px => px > 0)))];
    }),
  );
  return narrowest!;
}

const sliders = ['Image Gap', 'Set image border size', 'Set image corner radius'];

test('gap, border and corners change under the slider, and each is taken back by one undo', async () => {
  const app = await startProgram();
  const { page } = app;
  await createProject(page, 'Settings');
  const photos = await createPhotos(join(app.home, 'Pictures'), ['a', 'b', 'c']);
  const { x, y, width, height } = (await page.locator('[data-spread-canvas]').boundingBox())!;
  await dropFiles(
    page,
    photos.map(({ originalPath }) => originalPath),
    { x: x + width / 2, y: y + height / 2 },
  );
  await expect.poll(() => page.locator('[data-placeholder-id] img').count()).toBe(3);
  const before = await distance(page);

  await page.keyboard.press('Control+,');
  const values = async () => (await Promise.all(sliders.map(name => page.getByRole('slider', { name }).getAttribute('aria-valuenow')))).join(' ');
  const steps = [await values()];
  for (const name of sliders) {
    await slide(page, name, 60);
    steps.push(await values());
  }
  expect(new Set(steps).size).toBe(4);
  expect(await distance(page)).toBeGreaterThan(before + 4);
  for (const earlier of steps.slice(0, -1).reverse()) {
    await page.keyboard.press('Control+z');
    await expect.poll(values).toBe(earlier);
  }
  expect(await distance(page)).toBe(before);
});
