import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { PDFDocument } from '@cantoo/pdf-lib';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { defaultCoverSpread } from '../src/lib/cover/coverGeometry';
import { newProject } from '../src/lib/projectFile/projectData';
import { finishPresets } from '../src/lib/text/printFinishes';
import { normalizeTextOverlay } from '../src/lib/text/textOverlays';
import type { ImageTransform, Placement, Spread } from '../src/types/spreads';
import type { TextOverlay, TextStyle } from '../src/types/text';
import { exported } from './exported';
import { createPhotos, writeProject } from './files';
import { chooseExportFolder } from './goTo';
import { startProgram } from './harness';
import { settled } from './settled';

const photos = { astronaut: [512, 512], coffee: [600, 400], chelsea: [451, 300] } as const;

/** A photo of 16 bits a channel, of which only an ellipse is there. */
async function createCutOut(path: string): Promise<void> {
  const ellipse = Buffer.from('<svg width="600" height="400"><ellipse cx="300" cy="200" rx="290" ry="190"/></svg>');
  const cut = await sharp('test/photos/coffee.jpg')
    .ensureAlpha()
    .composite([{ input: ellipse, blend: 'dest-in' }])
    .png()
    .toBuffer();
  await sharp(cut).toColourspace('rgb16').png().toFile(path);
}

/** Two spreads with all that a print can get wrong, and an empty one. Their pages are 8 inches wide, with 50 pixels to the inch. */
async function createBook(folder: string): Promise<string> {
  const frame = (id: string, x: number, y: number, width: number, height: number) => ({ id, x, y, width, height });
  const crop = (change: Partial<ImageTransform>): ImageTransform => ({ scale: 1, focalX: 0.5, focalY: 0.5, fit: 'cover', rotation: 0, ...change });
  const place = (placeholderId: string, imageId: string | undefined, rest: Partial<Placement>): Placement => ({ placeholderId, imageId, ...rest });
  const text = (content: string, style: Partial<TextStyle>): TextOverlay => {
    const { spreadId: _spread, ...overlay } = normalizeTextOverlay({ content, style: { fontFamily: 'Playfair Display', color: '#ffffff', ...style } });
    return overlay;
  };
  const spread: Spread = {
    id: 'spread-1',
    templateId: '__blank__',
    gutterGapRemoved: true,
    backgroundColor: 'rgba(120, 90, 40, 0.25)',
    layout: [
      frame('a', 0, 0, 0.22, 0.45),
      frame('b', 0.22, 0, 0.18, 0.45),
      frame('c', 0.42, 0.04, 0.2, 0.4),
      frame('d', 0.66, 0.04, 0.3, 0.4),
      frame('e', 0.04, 0.52, 0.16, 0.4),
      frame('f', 0.3, 0.5, 0.2, 0.4),
      frame('g', 0.5, 0.5, 0.2, 0.4),
      frame('h', 0.74, 0.55, 0.26, 0.45),
    ],
    images: [
      place('a', 'astronaut', { transform: crop({ scale: 1.3, focalX: 0.1, rotation: 8 }) }), // in the bleed, its focal point further out than the photo can go
      place('b', 'coffee', {
        transform: crop({ fit: 'contain', rotation: -12, flipH: true }),
        colorFill: { type: 'linear', color: '#ffe08a', color2: '#b03060', angle: 35 },
      }),
      place('c', 'chelsea', {
        transform: crop({ focalX: 0.2, flipH: true }),
        exposure: 0.8,
        individualBorder: { enabled: true, size: 8, color: '#c01818', anchor: 'image' },
      }), // over the fold
      place('d', 'coffee', { transform: crop({ fit: 'contain' }), grayscale: true, colorFill: { type: 'solid', color: '#204060' } }),
      place('e', undefined, { colorFill: { type: 'linear', color: '#2a7f62', color2: '#f0f0d0', angle: 120 } }),
      place('f', 'astronaut', { transform: crop({}), colorFill: { type: 'solid', color: '#ff0000' } }), // the red must not show
      place('g', 'coffee', { transform: crop({ scale: 1.5 }), cornerRadiusPt: 30 }), // from the fold on
      place('h', 'chelsea', { transform: crop({ scale: 1.6, rotation: 170 }), exposure: -0.7 }),
    ],
    texts: [
      text('Emma & Łukasz\nAVATAR To. fjord', { x: 48, y: 48, fontSize: 9, rotation: -14 }),
      text('Für immer', { x: 75, y: 25, fontSize: 12, effect: finishPresets[3]!.make() }),
    ],
  };
  const background = join(folder, 'astronaut.jpg');
  const overBackground: Spread = {
    id: 'spread-2',
    templateId: '__blank__',
    layout: [frame('turned', 0.05, 0.1, 0.4, 0.5), frame('cutOut', 0.55, 0.2, 0.4, 0.55)],
    images: [
      place('turned', 'coffee', { transform: crop({ rotation: 4 }), colorFill: { type: 'solid', color: '#00ff00' } }), // an older version left its corners bare
      place('cutOut', 'cutOut', { transform: crop({}), grayscale: true }),
    ],
    spreadBackgroundData: {
      imagePath: background,
      originalPath: background,
      naturalWidth: 512,
      naturalHeight: 512,
      opacity: 0.8,
      transform: crop({ scale: 1.5, focalY: 0.4, rotation: -10 }),
    },
  };
  const bookSize = {
    id: 'custom-8x8d50',
    title: '8 × 8',
    ratio: '1:1',
    dimensions: '8" × 8"',
    widthPt: 576,
    heightPt: 576,
    bleed: '0.125',
    safetyMargin: '0.5',
    dpi: 50,
    vendor: '',
  };
  const pathOf = (name: string): string => {
    const path = join(folder, `${name}.jpg`);
    copyFileSync(resolve(`test/photos/${name}.jpg`), path);
    return path;
  };
  const cutOut = join(folder, 'cutOut.png');
  await createCutOut(cutOut);
  const project = {
    ...newProject(bookSize),
    spreads: [spread, overBackground, { id: 'spread-3', templateId: '__blank__', images: [] }],
    images: [
      ...Object.entries(photos).map(([id, [naturalWidth, naturalHeight]]) => ({
        id,
        name: `${id}.jpg`,
        originalPath: pathOf(id),
        naturalWidth,
        naturalHeight,
      })),
      { id: 'cutOut', name: 'cutOut.png', originalPath: cutOut, naturalWidth: 600, naturalHeight: 400 },
    ],
    imageGap: 5,
    imageBorderSize: 3,
    imageBorderColor: '#202020',
    imageCornerRadius: 16,
  };
  return writeProject(join(folder, 'Nasty.ks'), project);
}

/** How far two pictures are apart on average, from 0 to 255, within the bleed, and seen from so far away that no single pixel counts. */
async function difference(one: Buffer, other: Buffer): Promise<number> {
  const fromAfar = (picture: Buffer) =>
    sharp(picture).removeAlpha().resize(800, 400, { fit: 'fill' }).blur(3).extract({ left: 12, top: 12, width: 776, height: 376 }).raw().toBuffer();
  const [first, second] = await Promise.all([fromAfar(one), fromAfar(other)]);
  return first.reduce((sum, value, index) => sum + Math.abs(value - second[index]!), 0) / first.length;
}

/** By how much green outshines red and blue where it does so most. */
async function greenest(picture: Buffer): Promise<number> {
  const data = await sharp(picture).removeAlpha().resize(800, 400, { fit: 'fill' }).raw().toBuffer();
  let most = 0;
  for (let at = 0; at < data.length; at += 3) most = Math.max(most, data[at + 1]! - Math.max(data[at]!, data[at + 2]!));
  return most;
}

async function startExport(page: Page, ...choices: string[]): Promise<void> {
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await page.keyboard.press('Control+e');
  for (const choice of choices) await dialog.getByRole('radio', { name: choice, exact: choice.length < 20 }).click();
  await dialog.getByText('Missing Image Files: OK!').waitFor();
  const ignore = dialog.getByRole('button', { name: 'Ignore' });
  while ((await ignore.count()) > 0) await ignore.first().click(); // photos of few pixels, an empty spread
  await dialog.getByRole('button', { name: 'Proceed to Export' }).click();
}

test('PDF and JPEG show what the design surface shows', async () => {
  const folder = resolve('out/export-journey');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'prints'), { recursive: true });
  const { page } = await startProgram({ file: await createBook(folder) });
  const prints = async (): Promise<string[]> => readdirSync(join(folder, 'prints')).sort();
  const print = (name: string): Buffer => readFileSync(join(folder, 'prints', name));
  await expect.poll(() => page.locator('[data-placeholder-id] img').count()).toBe(7);
  await page.getByText('Generating Previews').waitFor({ state: 'detached' });

  await page.keyboard.press('Control+f'); // the spread alone, and larger
  const seen = (spreadId: string): Promise<Buffer[]> =>
    settled(async () => [await page.locator(`[data-spread-canvas] [data-spread-id="${spreadId}"]`).screenshot()]);
  const surfaces = await seen('spread-1');
  await page.keyboard.press('ArrowRight');
  await seen('spread-2'); // a drag that begins while the spread slides in takes hold of nothing
  await page.locator('[data-placeholder-id="turned"]').hover(); // once the spread has slid to its place
  const turned = (await page.locator('[data-placeholder-id="turned"]').boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(turned.x + turned.width / 2 + 90, turned.y + turned.height / 2 + 60, { steps: 5 }); // further than it can go
  await page.mouse.up();
  await page.mouse.move(2, 2);
  surfaces.push(...(await seen('spread-2')));

  await startExport(page);
  await chooseExportFolder(page, join(folder, 'prints'));
  const jpegs = ['Nasty-spread-001.jpg', 'Nasty-spread-002.jpg', 'Nasty-spread-003.jpg'];
  await exported(page, join(folder, 'prints'), ...jpegs);
  expect(await prints()).toEqual(jpegs);

  await startExport(page, 'PDF', 'Single Pages');
  await page.getByRole('dialog', { name: 'Choose Location for Book PDF' }).getByLabel('Name').fill(join(folder, 'prints/Book.pdf'));
  await page.keyboard.press('Enter');
  await exported(page, join(folder, 'prints'), 'Book.pdf');
  const book = await PDFDocument.load(print('Book.pdf'));
  expect(book.getPages().map(sheet => sheet.getSize())).toEqual(Array(6).fill({ width: 576, height: 576 }));

  execFileSync('pdftoppm', ['-r', '150', '-png', '-l', '4', 'Book.pdf', 'page'], { cwd: join(folder, 'prints') });
  for (const [index, surface] of surfaces.entries()) {
    const jpeg = print(`Nasty-spread-00${index + 1}.jpg`);
    const pages = [1, 2].map(page => ({ input: print(`page-${2 * index + page}.png`), left: 1200 * (page - 1), top: 0 }));
    const pdf = await sharp({ create: { width: 2400, height: 1200, channels: 3, background: 'white' } })
      .composite(pages)
      .png()
      .toBuffer();
    expect(await sharp(jpeg).metadata()).toMatchObject({ width: 800, height: 400, density: 50 });
    expect(await difference(jpeg, pdf)).toBeLessThan(2);
    expect(await difference(jpeg, surface)).toBeLessThan(3); // in other pixels than the print
    if (index === 1) expect(await greenest(pdf)).toBeLessThan(60); // nothing of the fill behind the photo that fills its frame
  }

  await startExport(page, 'PDF');
  rmSync(join(folder, 'chelsea.jpg')); // after the dialog has looked for it
  await page.getByRole('dialog', { name: 'Choose Location for Book PDF' }).getByLabel('Name').fill(join(folder, 'prints/Lacking.pdf'));
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await dialog.getByText(/missing on spread.*: chelsea\.jpg\./).waitFor();
  await dialog.getByText('Missing Image Files: 1 issue(s)').waitFor();
  expect(await prints()).toContain('Lacking.pdf');
});

test('the folder holds what the user was told, also after a shorter book and an export that was stopped', async () => {
  const folder = resolve('out/export-folder-journey');
  rmSync(folder, { recursive: true, force: true });
  const prints = join(folder, 'prints');
  const jpegs = ['Album-Cover.jpg', 'Album-spread-001.jpg', 'Album-spread-002.jpg', 'Album-spread-003.jpg'];
  mkdirSync(prints, { recursive: true });
  const images = await createPhotos(join(folder, 'photos'), ['a', 'b', 'c']);
  const bookSize = {
    id: 'custom-4x4',
    title: '4 × 4',
    ratio: '1:1',
    dimensions: '4" × 4"',
    widthPt: 288,
    heightPt: 288,
    bleed: '0.125',
    safetyMargin: '0.5',
    dpi: 50,
    vendor: '',
  };
  const inside = images.map(({ id }): Spread => ({ id, templateId: '1-0', images: [{ placeholderId: 'img1', imageId: id }] }));
  const project = { ...newProject(bookSize), images, spreads: [defaultCoverSpread(), ...inside] };
  const app = await startProgram({ file: writeProject(join(folder, 'Album.ks'), project) });
  const { page } = app;
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  const third = page.getByLabel('Spreads').getByLabel('Spread 3');
  await third.waitFor();
  await startExport(page);
  await chooseExportFolder(page, prints);
  await exported(page, prints, ...jpegs);
  await third.click();
  await page.keyboard.press('Delete');
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await third.waitFor({ state: 'detached' });
  await startExport(page);
  await chooseExportFolder(page, prints);
  await page.getByText(/earlier export and will stay beside the new ones:\s+Album-spread-003\.jpg/).waitFor();
  await page.getByRole('button', { name: 'Overwrite' }).click();
  await dialog.getByText('The folder also holds Album-spread-003.jpg of an earlier export.').waitFor();
  expect(readdirSync(prints).sort()).toEqual(jpegs);
  await dialog.getByRole('button', { name: 'Close' }).last().click();

  const writtenAt = (name: string): number => statSync(join(prints, name)).mtimeMs;
  const before = jpegs.map(writtenAt);
  await startExport(page);
  app.holdDrive('rename .*spread-002.jpg');
  await chooseExportFolder(page, prints);
  await page.getByRole('button', { name: 'Overwrite' }).click();
  await dialog.getByText('2 of 3').waitFor();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByText('2 of 3 spreads in the folder are new, the others are old or missing.').waitFor();
  expect(jpegs.map((name, index) => writtenAt(name) > before[index]!)).toEqual([true, true, false, false]);
  app.holdDrive();

  await startExport(page, 'PDF', 'Export cover as a separate PDF file');
  await page.getByRole('dialog', { name: 'Choose Location for Cover PDF' }).getByLabel('Name').fill(join(prints, 'Cover.pdf'));
  await page.keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Choose Location for Book PDF' }).getByLabel('Name').fill(join(prints, 'Book.pdf'));
  const photo = join(folder, 'photos/b.jpg');
  rmSync(photo);
  execFileSync('mkfifo', [photo]); // whoever reads it waits: the cover is drawn, the second spread isn't
  await page.keyboard.press('Enter');
  await dialog.getByText('spread 2/2: Rendering...').waitFor();
  await app.killBrowser();
  await app.page.getByText('The export that was running is incomplete.').waitFor();
  await expect.poll(() => readdirSync(prints).sort()).toEqual(jpegs);
});
