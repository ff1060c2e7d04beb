import { chmodSync, existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import type { ImageFile } from '../src/types/photos';
import type { ProjectData } from '../src/types/project';
import { openBook, spread } from './book';
import { dropFiles } from './dropFiles';
import { createPhotos, writeProject } from './files';
import { type Program, startProgram } from './harness';

let app: Program;
let images: ImageFile[];
const folderOf = (name: string): string => join(app.home, 'Documents', name);
const fileOf = (name: string): string => join(folderOf(name), `${name}.ks`);

/** How many photos the first spread has, by the project's file. It begins with four. */
function saved(name: string): number {
  const { spreads } = JSON.parse(readFileSync(fileOf(name), 'utf8')) as ProjectData;
  return spreads[0]!.images.filter(({ imageId }) => imageId).length;
}

const filesIn = (folder: string): string[] => (existsSync(folder) ? readdirSync(folder) : []);

/** As from the system's file manager. */
async function open(name: string): Promise<void> {
  expect(await app.startAgain(fileOf(name))).toBe(0);
}

const isShown = (name: string): Promise<void> => app.page.getByRole('main', { name, exact: true }).waitFor();
const press = (name: string): Promise<void> => app.page.getByRole('button', { name, exact: true }).click();

const frames = () => app.page.locator('[data-spread-canvas] [data-spread-id="one"] [data-placeholder-id]:has(img)');

async function removePhoto(): Promise<void> {
  const count = await frames().count();
  await frames().first().click();
  await app.page.keyboard.press('Delete');
  await expect.poll(() => frames().count()).toBe(count - 1);
}

beforeAll(async () => {
  app = await startProgram();
  app.page.setDefaultTimeout(8000);
  images = await createPhotos(join(app.home, 'Pictures'), ['a', 'b', 'c', 'd']);
  const editor = join(app.home, 'editor.exe');
  writeFileSync(editor, '#!/bin/sh\n');
  chmodSync(editor, 0o755);
  await app.page.evaluate(path => globalThis.kestroliaHost?.setExternalEditor?.(1, path), editor);
});

beforeEach(async () => {
  const spreads = ['one', 'two', 'three'].map(id => spread(id, '4-0', ['a', 'b', 'c', 'd']));
  for (const name of ['Anna', 'Ben']) writeProject(fileOf(name), openBook(spreads, { images }).project);
  await open('Anna');
  await isShown('Anna');
  await expect.poll(() => frames().count()).toBe(4);
});

test('a copy that takes long opens only when the book that is open by then may go', async () => {
  const { page } = app;
  await expect.poll(() => existsSync(join(folderOf('Anna'), 'preview_cache'))).toBe(true);
  app.holdDrive('cp ');
  await press('Menu');
  await page.getByText('File', { exact: true }).hover();
  await page.getByText('Duplicate for Different Size…').click();
  await page.getByText('Custom Format').click();
  await page.getByLabel('Width (in)').fill('6');
  await page.getByLabel('Height (in)').fill('9');
  await press('Duplicate');
  await press('Save Here');
  await page.getByText('Making the copy for another size').waitFor();
  await open('Ben');
  await isShown('Ben');
  await expect.poll(() => frames().count()).toBe(4);
  await removePhoto();
  app.holdDrive();
  await page.getByText('You have unsaved changes.').waitFor();
  await press('Save');
  await page.getByText('Please review every spread').waitFor();
  expect([saved('Anna'), saved('Ben')]).toEqual([4, 3]);
});

test('a save that waits ends when its book is given up, and what comes into the next book stays with that', async () => {
  const { page } = app;
  app.holdDrive('rename .*Anna.ks');
  for (let time = 0; time < 2; time++) {
    await removePhoto();
    await page.keyboard.press('Control+s');
  }
  await open('Ben');
  await press("Don't Save");
  await isShown('Ben');
  app.holdDrive();
  await expect.poll(() => saved('Anna')).toBe(3);
  const [late] = await createPhotos(join(app.home, 'Pictures', 'late'), ['late']);
  await dropFiles(page, [late!.originalPath], { x: 100, y: 500 });
  await page.locator('[data-photo-id^="img-drop"]').waitFor();
  await page.keyboard.press('Control+s');
  await page.getByText('Project saved.').waitFor();
  expect([saved('Anna'), saved('Ben'), readFileSync(fileOf('Ben'), 'utf8').includes('Ben/thumbnail_cache')]).toEqual([3, 4, true]);
});

test('what is changed while a book is saved to be left is saved too', async () => {
  app.holdDrive('rename .*Anna.ks');
  await removePhoto();
  await open('Ben');
  await press('Save');
  await removePhoto();
  app.holdDrive();
  await isShown('Ben');
  expect([saved('Anna'), saved('Ben')]).toEqual([2, 4]);
});

test('photos that are being copied for an editor stay with their book, or are not sent', async () => {
  const { page } = app;
  app.holdDrive('copyFile .*b.jpg');
  await frames().nth(0).click();
  await frames().nth(1).click({ modifiers: ['Shift'] });
  await frames().nth(1).click({ button: 'right' });
  await page.getByRole('menuitem', { name: 'Edit in editor' }).click();
  await expect.poll(() => filesIn(join(folderOf('Anna'), 'Edited Images'))).toEqual(['a (v2).jpg']);
  await open('Ben');
  await press('Leave Without Them');
  await isShown('Ben');
  app.holdDrive();
  await expect.poll(() => filesIn(join(folderOf('Anna'), 'Edited Images'))).toEqual([]);
  expect(existsSync(join(folderOf('Ben'), 'Edited Images'))).toBe(false);
});

test('an export asks before it is cut off, and says what is missing', async () => {
  const { page } = app;
  const folder = join(app.home, 'Lab');
  mkdirSync(folder);
  app.holdDrive('rename .*Lab.*0*3.jpg');
  await page.keyboard.press('Control+e');
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await dialog.getByText('JPEG', { exact: true }).click();
  await page.screenshot({ path: '/tmp/s-5.png' });
  await dialog.getByRole('button', { name: 'Ignore' }).first().click();
  await dialog.getByRole('button', { name: 'Proceed to Export' }).click();
  await page.getByText('Select Folder to Save').waitFor();
  await page.keyboard.press('Control+l');
  await page.keyboard.type(folder);
  await page.keyboard.press('Enter');
  await press('Select Folder');
  await expect.poll(() => filesIn(folder).filter(name => name.endsWith('.jpg')).length).toBe(2);
  await page.keyboard.press('Control+n');
  await page.getByText('Your Book Is Being Written').waitFor();
  await page.screenshot({ path: '/tmp/s-6.png' });
  await press('Leave Without It');
  await page.getByText('2 of 3 spreads are in the folder').waitFor();
  await page.screenshot({ path: '/tmp/s-7.png' });
  app.holdDrive();
});

test('an import that the user leaves ends, and nobody asks about it when the program quits', async () => {
  const { page } = app;
  const late = await createPhotos(join(app.home, 'Pictures', 'slow'), ['slow', 'slower']);
  app.holdDrive('stat .*slower.jpg');
  await dropFiles(
    page,
    late.map(({ originalPath }) => originalPath),
    { x: 100, y: 500 },
  );
  await page.getByText('Getting ready...').waitFor();
  await open('Ben');
  await press('Leave Without Them');
  await isShown('Ben');
  await app.closeWindow();
  await page.getByText('Are you sure you want to quit?').waitFor();
  await press('Quit');
  expect(await app.ended).toBe(0);
  expect([saved('Anna'), saved('Ben')]).toEqual([4, 4]);
});
