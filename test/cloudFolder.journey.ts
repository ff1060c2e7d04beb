import { execFileSync } from 'node:child_process';
import { closeSync, constants, lstatSync, mkdirSync, openSync, readFileSync, renameSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { newProject } from '../src/lib/projectFile/projectData';
import { spread } from './book';
import { dropFiles } from './dropFiles';
import { createPhotos, writeProject } from './files';
import { startProgram } from './harness';

/** A folder whose photos lie in the store until they are fetched. */
function createCloudFolder(folder: string, store: string, names: readonly string[]) {
  mkdirSync(folder, { recursive: true });
  function showAll(show: (path: string, name: string) => void): void {
    for (const name of names) {
      const [path, old] = [join(folder, name), join(store, 'old')];
      const isAwaited = lstatSync(path, { throwIfNoEntry: false })?.isFIFO();
      if (isAwaited) renameSync(path, old);
      else rmSync(path, { force: true });
      show(path, name);
      if (isAwaited) closeSync(openSync(old, constants.O_RDWR | constants.O_NONBLOCK)); // whoever waits for it goes on
    }
  }
  return {
    /** Whoever reads a photo waits. */
    beSlow: () => showAll(path => execFileSync('mkfifo', [path])),
    /** Reading a photo fails, whoever one is. */
    goOffline: () => showAll(path => symlinkSync('/proc/self/mem', path)),
    bring: () => showAll((path, name) => symlinkSync(join(store, name), path)),
  };
}

test.runIf(process.platform === 'linux')(
  'photos in a cloud folder hold up nothing else; the program says why they can not be read, and shows them once they can',
  { timeout: 120_000 },
  async () => {
    const app = await startProgram();
    const [store, folder] = [join(app.home, 'store'), join(app.home, 'Cloud')];
    const ids = Array.from({ length: 16 }, (_, index) => `c${index}`);
    const images = (await createPhotos(store, ids)).map(photo => ({ ...photo, originalPath: join(folder, photo.name) }));
    const cloud = createCloudFolder(
      folder,
      store,
      images.map(({ name }) => name),
    );
    cloud.beSlow();
    const bookSize = {
      id: 'custom-2x2',
      title: '',
      ratio: '1:1',
      dimensions: '2" × 2"',
      widthPt: 144,
      heightPt: 144,
      bleed: '0',
      safetyMargin: '0',
      vendor: '',
      dpi: 50,
    };
    const spreads = ids.map(id => spread(`with ${id}`, '1-0', [id]));
    const file = writeProject(join(app.home, 'Documents', 'Smith', 'Smith.ks'), { ...newProject(bookSize), spreads, images });
    expect(await app.startAgain(file)).toBe(0);
    const { page } = app;
    await page.getByRole('main', { name: 'Smith' }).waitFor();

    for (let look = 0; look < 3; look++) {
      await page.waitForTimeout(5200); // the program looks at its photos when its window comes to the front, but not all the time
      await page.evaluate(() => dispatchEvent(new Event('focus')));
    }
    const [local] = await createPhotos(join(app.home, 'Pictures'), ['local']);
    await dropFiles(page, [local!.originalPath], { x: 120, y: 600 });
    await page.getByText('local.jpg').waitFor({ timeout: 5000 });
    await page.keyboard.press('Control+s');
    await expect.poll(() => readFileSync(file, 'utf8')).toContain('local.jpg');

    await page.getByRole('button', { name: 'Export' }).click();
    await page.getByText('Missing Image Files: 16 on the way').waitFor();
    expect(await page.getByRole('button', { name: 'Proceed to Export' }).isEnabled()).toBe(true);
    cloud.goOffline();
    const lookAgain = () => page.evaluate(() => dispatchEvent(new Event('focus')));
    await expect.poll(async () => (await lookAgain(), page.getByText("Missing Image Files: 16 can't be read right now").count())).toBe(1);
    expect(await page.getByText('All checks passed!').count()).toBe(0);
    cloud.bring();
    await expect.poll(async () => (await lookAgain(), page.getByText('All checks passed!').count())).toBe(1);
    await page.keyboard.press('Escape');
    const shown = page.locator('[data-placeholder-id] img');
    await expect
      .poll(() => shown.evaluateAll(pictures => pictures.map(picture => (picture as HTMLImageElement).naturalWidth > 0)), { timeout: 30_000 })
      .toEqual([true]);
  },
);
