import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { createProject } from '../../test/createProject';
import { dropFiles } from '../../test/dropFiles';
import { startProgram } from '../../test/harness';
import { drawLandscapes } from './landscapes';
import { openStage } from './stage';

/** What a drop leads to has come to rest. */
const settleMs = 900;

test('the pictures of the tour', async () => {
  const app = await startProgram();
  const { page } = app;
  await page.setViewportSize({ width: 1280, height: 800 });
  const folder = join(app.home, 'Pictures/Mountains');
  const landscapes = await drawLandscapes(folder, 26);
  const others = await Promise.all(['coffee.jpg', 'chelsea.jpg'].map(name => copyLarge(name, folder)));
  await createProject(page, 'Mountains');
  await set(page, 'showOnboardingTooltips', false);
  await dropFiles(page, [...landscapes, ...others], { x: 100, y: 500 });
  await page.getByText(/Added \d+ images/).waitFor();

  const stage = await openStage(page);
  const library = page.getByRole('region', { name: 'Photo Library' });
  const photos = page.locator('[data-photo-id]');
  const surface = page.locator('[data-spread-canvas]');
  const frames = page.locator('[data-placeholder-id]');
  const thumbnails = page.locator('[role=option][data-spread-id]');
  const addSpread = page.getByRole('button', { name: 'Add spread' });
  const rest = (ms = settleMs): Promise<void> => page.waitForTimeout(ms);

  async function dragPhotos(count: number, from = 0): Promise<void> {
    await photos.nth(from).click();
    if (count > 1) await photos.nth(from + count - 1).click({ modifiers: ['Shift'] });
    await stage.grab([photos.nth(from)], { shows: photos.nth(from).locator('img'), count });
  }
  /** Lets go where nothing comes of it: where the drag began. */
  async function takeBack(to = photos.first()): Promise<void> {
    await stage.moveTo([to]);
    await stage.letGo();
    await rest();
    await page.keyboard.press('Escape'); // it has selected something
  }

  // four photos that nobody mixes up, on the spread that all lessons show
  for (const [index, name] of ['chelsea.jpg', 'coffee.jpg', 'IMG_1003.jpg', 'IMG_1007.jpg'].entries()) {
    await photos.filter({ hasText: name }).click({ modifiers: index > 0 ? ['Control'] : [] });
  }
  await stage.grab([photos.first()]);
  await stage.moveTo([surface]);
  await stage.letGo();
  await expect.poll(() => frames.locator('img').count()).toBe(4);
  await page.getByRole('gridcell').first().click(); // any of those that fit may have been chosen
  await rest();
  const isPortrait = await frames.evaluateAll(all => all.map(({ clientWidth, clientHeight }) => clientHeight > clientWidth));
  const portrait = frames.nth(isPortrait.indexOf(true));

  await photos.first().click();
  await page.keyboard.press('Control+a');
  await stage.grab([photos.first()], { shows: photos.first().locator('img'), count: 24 });
  await stage.moveTo([addSpread, 0.8, 0.8]);
  await rest();
  await stage.take('vudad-ororor', await stage.across({ from: [library, 0.5], to: [surface, 0.75], middle: [addSpread] }));
  await stage.letGo();
  await page.getByText(/Generating Previews/).waitFor();
  await page.getByText(/Generating Previews/).waitFor({ state: 'detached', timeout: 120_000 });
  await library.getByText('All', { exact: true }).first().click();
  await thumbnails.first().click();
  await rest();
  await stage.take('editor', { x: 0, y: 0, width: 1280, height: 800 });

  for (const handle of ['first', 'last'] as const) await page.locator('[data-tray-handle]')[handle]().dblclick();
  await stage.moveTo([surface, 0.5, 0.95]);
  await rest();
  await stage.take('tray-collapse', { x: 0, y: 0, width: 1280, height: 720 });
  await page.getByRole('button', { name: 'Reset all trays to default positions' }).click();

  // a smaller window, so that its words can be read in the lessons
  await page.setViewportSize({ width: 1140, height: 720 });
  await rest();
  const spread = await stage.across({ from: [surface, 0], to: [surface, 1] });
  const spreadAndPhotos = await stage.across({ from: [library, 0.5], to: [surface, 1], middle: [surface] });

  await page.keyboard.press('e');
  await portrait.click();
  await stage.moveTo([portrait, 0.6, 0.6]);
  await rest();
  await stage.take('template-editor', await stage.across({ from: [surface, 0], to: [surface, 1], middle: [surface, 0.5, 0.62] }));
  await page.keyboard.press('e');

  await page.getByRole('tab', { name: 'Settings' }).click();
  const vendor = page.getByRole('button', { name: 'Print Vendor Info' });
  await vendor.click();
  await stage.moveTo([vendor, 0.6]);
  await rest();
  const { y } = (await vendor.boundingBox())!;
  await stage.take('vendor-specs', { x: 571, y: Math.min(400, y - 40), width: 569, height: 320 });
  await page.getByRole('tab', { name: 'Templates' }).click();

  await dragPhotos(1, 5);
  await stage.moveTo([frames.first(), 0.86, 0.12]);
  await stage.take('single-image-drop', spreadAndPhotos);
  await takeBack();

  await dragPhotos(3, 3);
  await stage.moveTo([surface, 0.56, 0.6]);
  await stage.take('multi-image-canvas', spreadAndPhotos);
  await takeBack();

  await dragPhotos(2, 3);
  await stage.moveTo([thumbnails.nth(1), 0.55, 0.85]);
  await stage.take('spreadtray', await stage.across({ from: [library, 0.5], to: [surface, 1], middle: [addSpread] }));
  await takeBack();

  await stage.grab([portrait, 0.5, 0.1], { shows: portrait.locator('img') });
  await stage.moveTo([surface, 0.97, 0.5]);
  await page.locator('[data-neighbour-panel]').last().waitFor();
  await stage.moveTo([surface, 0.98, 0.42]);
  await stage.take('next-previous', await stage.across({ from: [surface, 0.06], to: [surface, 1.06], middle: [surface] }));
  await takeBack(portrait);

  await stage.moveTo([surface, 0.72, 0.76]);
  await stage.film('single-image-swap', spread, async frame => {
    await stage.moveTo([portrait, 0.5, 0.1], { steps: 14, onStep: frame });
    await frame(200);
    await stage.grab([portrait, 0.5, 0.1], { shows: portrait.locator('img') });
    await stage.moveTo([frames.first(), 0.8, 0.2], { steps: 28, onStep: frame });
    await frame(300);
    await stage.letGo();
    await rest();
    await frame(500);
    await stage.moveTo([surface, 0.72, 0.76], { steps: 14, onStep: frame });
    await frame(400);
  });
  await page.keyboard.press('Control+z');
  await page.keyboard.press('Escape');
  await rest();

  await stage.moveTo([frames.first(), -0.05, -0.15]);
  await stage.film('marquee-select', spread, async frame => {
    await frame(200);
    await page.mouse.down();
    await stage.moveTo([surface, 0.66, 0.6], { steps: 28, onStep: frame });
    await frame(200);
    await page.mouse.up();
    await frame(500);
    await stage.moveTo([surface, 0.8, 0.76], { steps: 12, onStep: frame });
    await frame(400);
  });
  await page.keyboard.press('Escape');

  for (const [name, isOn] of [
    ['autoswitch-on', true],
    ['autoswitch-off', false],
  ] as const) {
    await set(page, 'autoSwitchTemplateOnRemove', isOn);
    await stage.moveTo([surface, 0.6, 0.76]);
    await stage.film(name, await stage.across({ from: [surface, 0.02], to: [surface, 0.98], middle: [surface], aspect: 16 / 10 }), async frame => {
      await frame(150);
      await stage.moveTo([portrait, 0.55, 0.6], { steps: 20, onStep: frame });
      await frame(250);
      const remove = async (): Promise<void> => {
        await page.keyboard.press('Delete');
        await expect.poll(() => frames.locator('img').count()).toBe(3);
      };
      if (isOn) await stage.glide(remove, frame);
      else await remove().then(() => frame(400));
      await stage.moveTo([surface, 0.6, 0.76], { steps: 20, onStep: frame });
      await frame(500);
    });
    await page.keyboard.press('Control+z');
    await rest();
  }
});

/** A photo of the tests, large enough to be printed without a warning. */
async function copyLarge(name: string, folder: string): Promise<string> {
  const file = join(folder, name);
  await sharp(join(import.meta.dirname, '../../test/photos', name))
    .resize(3000)
    .toFile(file);
  return file;
}

async function set(page: Page, name: string, value: boolean): Promise<void> {
  await page.evaluate(
    ([key, newValue]) => {
      localStorage.setItem(key, newValue);
      dispatchEvent(new StorageEvent('storage', { key, newValue }));
    },
    [`userSetting_${name}`, String(value)] as const,
  );
}
