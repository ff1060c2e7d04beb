import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { PDFDocument } from '@cantoo/pdf-lib';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { defaultCoverSpread } from '../src/lib/cover/coverGeometry';
import { newProject } from '../src/lib/projectFile/projectData';
import { exported } from './exported';
import { writeProject } from './files';
import { startProgram } from './harness';

/** A leather cover with round corners, a photo sunk into it and a coloured panel. Its boards are 8 inches wide, with 75 pixels to the inch. */
function createBook(folder: string): string {
  const photo = join(folder, 'coffee.jpg');
  copyFileSync(resolve('test/photos/coffee.jpg'), photo);
  const bookSize = {
    id: 'custom-8x6d75',
    title: '8 × 6',
    ratio: '4:3',
    dimensions: '8" × 6"',
    widthPt: 576,
    heightPt: 432,
    bleed: '0.125',
    safetyMargin: '0.5',
    dpi: 75,
    vendor: '',
  };
  const cover = {
    ...defaultCoverSpread({ outerCornerRadiusPt: 24, imageCornerRadiusPt: 10, imageCutoutDepth: 1 }),
    templateId: '1-0',
    layout: [
      { id: 'photo', x: 0.6, y: 0.2, width: 0.3, height: 0.5 },
      { id: 'panel', x: 0.6, y: 0.8, width: 0.3, height: 0.1 },
    ],
    images: [
      { placeholderId: 'photo', imageId: 'coffee' },
      { placeholderId: 'panel', colorFill: { type: 'solid' as const, color: '#c9a24a' } },
    ],
  };
  const page = { id: 'one', templateId: '1-0', images: [{ placeholderId: 'img1', imageId: 'coffee' }] };
  const images = [{ id: 'coffee', name: 'coffee.jpg', originalPath: photo, naturalWidth: 600, naturalHeight: 400 }];
  return writeProject(join(folder, 'Bound.ks'), { ...newProject(bookSize), spreads: [cover, page], images });
}

/** How far two pictures are apart on average, from 0 to 255, seen from so far away that no single pixel counts; what lies over the lower left corner aside. */
async function difference(one: Buffer, other: Buffer): Promise<number> {
  const fromAfar = (picture: Buffer) =>
    sharp(picture).removeAlpha().resize(400, 150, { fit: 'fill' }).blur(2).extract({ left: 100, top: 8, width: 292, height: 134 }).raw().toBuffer();
  const [first, second] = await Promise.all([fromAfar(one), fromAfar(other)]);
  return first.reduce((sum, value, index) => sum + Math.abs(value - second[index]!), 0) / first.length;
}

test('a cover looks the same on the design surface, in the tray and in print', async () => {
  const folder = resolve('out/cover-journey');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'prints'), { recursive: true });
  const { page } = await startProgram({ file: createBook(folder) });
  const print = (name: string): Buffer => readFileSync(join(folder, 'prints', name));
  const surface = page.locator('[data-spread-canvas] [data-spread-id="cover"]');
  await expect.poll(() => surface.locator('canvas').count()).toBe(3); // material, recess and spine
  await page.getByText('Generating Previews').waitFor({ state: 'detached' });
  const onSurface = await surface.screenshot();
  const inTray = page.getByRole('option', { name: 'Cover' }).locator('canvas').first();
  await expect.poll(async () => difference(await inTray.screenshot(), onSurface)).toBeLessThan(5); // it is drawn a little later

  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await page.keyboard.press('Control+e');
  await dialog.getByText('PDF', { exact: true }).click();
  await dialog.getByText('Export cover as a separate PDF file').click();
  await dialog.getByRole('button', { name: 'Proceed to Export' }).click();
  for (const [title, name] of [
    ['Choose Location for Cover PDF', 'Cover.pdf'],
    ['Choose Location for Book PDF', 'Book.pdf'],
  ] as const) {
    await page
      .getByRole('dialog', { name: title })
      .getByLabel('Name')
      .fill(join(folder, 'prints', name));
    await page.keyboard.press('Enter');
  }
  await exported(page, join(folder, 'prints'), 'Book.pdf', 'Cover.pdf');
  expect(readdirSync(join(folder, 'prints')).sort()).toEqual(['Book.pdf', 'Cover.pdf']);
  const [wrap, ...more] = (await PDFDocument.load(print('Cover.pdf'))).getPages();
  expect([wrap!.getSize(), more.length]).toEqual([{ width: 1152, height: 432 }, 0]);

  execFileSync('pdftoppm', ['-r', '75', '-png', 'Cover.pdf', 'cover'], { cwd: join(folder, 'prints') });
  const printed = print(readdirSync(join(folder, 'prints')).find(name => name.endsWith('.png'))!);
  expect(await difference(printed, onSurface)).toBeLessThan(2);
  const corner = await sharp(printed).extract({ left: 1, top: 1, width: 1, height: 1 }).raw().toBuffer();
  expect(Math.min(...corner)).toBeGreaterThan(250); // paper
});
