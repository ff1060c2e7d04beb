import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { createProject } from '../../test/createProject';
import { dropFiles } from '../../test/dropFiles';
import { startProgram } from '../../test/harness';
import { drawLandscapes } from './landscapes';
import { openStage } from './stage';

const fixtures = join(import.meta.dirname, '../../test/photos');

/** What a drop leads to has come to rest. */
const settleMs = 900;
const readMs = 1100;

test('the pictures of the tour', async () => {
  const app = await startProgram();
  const { page } = app;
  await page.setViewportSize({ width: 1280, height: 800 });
  const landscapes = await drawLandscapes(join(app.home, 'Pictures/Mountains'), 26);
  await createProject(page, 'Mountains');
  await set(page, 'showOnboardingTooltips', false);
  await dropFiles(page, [...landscapes, join(fixtures, 'coffee.jpg'), join(fixtures, 'chelsea.jpg')], { x: 100, y: 500 });
  await page.getByText(/Added \d+ images/).waitFor();

  const stage = await openStage(page);
  const library = page.getByRole('region', { name: 'Photo Library' });
  const photos = page.locator('[data-photo-id]');
  const surface = page.locator('[data-spread-canvas]');
  const frames = page.locator('[data-placeholder-id]');
  const thumbnails = page.locator('[role=option][data-spread-id]');
  const addSpread = page.getByRole('button', { name: 'Add spread' });
  const rest = (ms = settleMs): Promise<void> => page.waitForTimeout(ms);
  const showAll = (): Promise<void> => library.getByText('All', { exact: true }).first().click();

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
  }

  await showAll();
  const spread = await stage.across({ from: surface });
  const spreadAndPhotos = await stage.across({ from: library, to: surface, middle: surface });

  await photos.first().click();
  await page.keyboard.press('Control+a');
  await stage.grab([photos.first()], { shows: photos.first().locator('img'), count: 28 });
  await stage.moveTo([addSpread, 0.8, 0.8]);
  await rest();
  await stage.take('vudad-ororor', await stage.across({ from: library, to: surface, middle: addSpread }));
  await stage.letGo();
  await page.getByText(/Generating Previews/).waitFor();
  await page.getByText(/Generating Previews/).waitFor({ state: 'detached', timeout: 120_000 });
  await rest();
  await stage.take('editor', { x: 0, y: 0, width: 1280, height: 800 });

  for (const handle of ['first', 'last'] as const) await page.locator('[data-tray-handle]')[handle]().dblclick();
  await stage.moveTo([surface, 0.5, 0.95]);
  await rest();
  await stage.take('tray-collapse', { x: 0, y: 0, width: 1280, height: 720 });
  await page.getByRole('button', { name: 'Reset all trays to default positions' }).click();
  await rest();

  await page.keyboard.press('e');
  await frames.nth(3).click();
  await stage.moveTo([frames.nth(3), 0.6, 0.6]);
  await rest();
  await stage.take('template-editor', spread);
  await page.keyboard.press('e');

  await page.getByRole('tab', { name: 'Settings' }).click();
  const vendor = page.getByRole('button', { name: 'Print Vendor Info' });
  await vendor.click();
  await stage.moveTo([vendor, 0.6]);
  await rest();
  const { y } = (await vendor.boundingBox())!;
  await stage.take('vendor-specs', { x: 640, y: Math.min(440, y - 40), width: 640, height: 360 });
  await page.getByRole('tab', { name: 'Templates' }).click();

  await dragPhotos(1, 4);
  await stage.moveTo([frames.nth(0), 0.3, 0.36]);
  await stage.take('single-image-drop', spreadAndPhotos);
  await takeBack();

  await dragPhotos(3, 3);
  await stage.moveTo([surface, 0.5, 0.58]);
  await stage.take('multi-image-canvas', spreadAndPhotos);
  await takeBack();

  await dragPhotos(2, 3);
  await stage.moveTo([thumbnails.nth(2), 0.55, 0.85]);
  await stage.take('spreadtray', await stage.across({ from: library, to: surface, middle: addSpread }));
  await takeBack();

  await stage.grab([frames.nth(1), 0.5, 0.1], { shows: frames.nth(1).locator('img') });
  await stage.moveTo([surface, 0.97, 0.5]);
  await rest();
  await stage.take('next-previous', spreadAndPhotos);
  await takeBack(frames.nth(1));

  await stage.film('single-image-swap', spread, async frame => {
    await stage.moveTo([frames.nth(1), 0.5, 0.1]);
    await frame(600);
    await stage.grab([frames.nth(1), 0.5, 0.1], { shows: frames.nth(1).locator('img') });
    await stage.moveTo([frames.nth(3), 0.2, 0.2], { steps: 10, onStep: frame });
    await frame(readMs);
    await stage.letGo();
    await rest();
    await frame(1800);
  });
  await page.keyboard.press('Control+z');
  await rest();

  await stage.moveTo([surface, 0.08, 0.2]);
  await stage.film('marquee-select', spread, async frame => {
    await frame(500);
    await page.mouse.down();
    await stage.moveTo([surface, 0.62, 0.6], { steps: 10, onStep: frame });
    await frame(readMs);
    await page.mouse.up();
    await frame(1500);
  });
  await page.keyboard.press('Escape');

  for (const [name, isOn] of [['autoswitch-on', true], ['autoswitch-off', false]] as const) {
    await set(page, 'autoSwitchTemplateOnRemove', isOn);
    await stage.moveTo([surface, 0.5, 0.9]);
    await stage.film(name, await stage.across({ from: surface, aspect: 16 / 10 }), async frame => {
      await frame(500);
      await stage.moveTo([frames.nth(1), 0.5, 0.55], { steps: 6, onStep: frame });
      await frame(300);
      await stage.moveTo([frames.nth(1), 0.55, 0.6], { steps: 3 }); // taking pictures makes the program forget what the pointer is over
      await rest();
      await page.keyboard.press('Delete');
      await expect.poll(() => frames.locator('img').count()).toBe(4);
      await rest();
      await frame(2000);
    });
    await page.keyboard.press('Control+z');
    await rest();
  }
});

async function set(page: Page, name: string, value: boolean): Promise<void> {
  await page.evaluate(
    ([key, newValue]) => {
      localStorage.setItem(key, newValue);
      dispatchEvent(new StorageEvent('storage', { key, newValue }));
    },
    [`userSetting_${name}`, String(value)] as const,
  );
}
