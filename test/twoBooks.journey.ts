import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { ProjectData } from '../src/types/project';
import { openBook, spread } from './book';
import { dropFiles } from './dropFiles';
import { createPhotos, writeProject } from './files';
import { type Program, startProgram } from './harness';

let app: Program;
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

const books = new Map<string, string>();

/** Both books as they are after their first day, with thumbnails of all photos. */
beforeAll(async () => {
  app = await startProgram();
  const { page, home } = app;
  const images = await createPhotos(join(home, 'Pictures'), ['a', 'b', 'c', 'd']);
  const bookSize = { ...openBook([]).project.bookSize, dpi: 30 }; // exports take no time
  const spreads = ['one', 'two', 'three'].map(id => spread(id, '4-0', ['a', 'b', 'c', 'd']));
  for (const name of ['Ben', 'Anna']) {
    writeProject(fileOf(name), openBook(spreads, { images, bookSize }).project);
    await open(name);
    await isShown(name);
    const text = await vi.waitFor(
      async () => {
        await page.keyboard.press('Control+s');
        const saved = readFileSync(fileOf(name), 'utf8');
        expect(saved.split('"thumbnailUrl"')).toHaveLength(5);
        return saved;
      },
      { interval: 500, timeout: 30_000 },
    );
    books.set(name, text);
  }
  const editor = join(home, 'editor.exe');
  writeFileSync(editor, '#!/bin/sh\n', { mode: 0o755 });
  await page.evaluate(path => globalThis.kestroliaHost.setExternalEditor(1, path), editor);
}, 60_000);

beforeEach(async () => {
  app.holdDrive();
  for (const [name, text] of books) writeFileSync(fileOf(name), text);
  await open('Anna');
  await isShown('Anna');
  await expect.poll(() => frames().count()).toBe(4);
});

test('a copy that takes long leaves the book open to which the user has gone on, and opens when he wants it', async () => {
  const { page } = app;
  await expect.poll(() => existsSync(join(folderOf('Anna'), 'preview_cache'))).toBe(true);
  app.holdDrive('open .*_cache.* wx');
  await press('Menu');
  await page.getByText('File', { exact: true }).hover();
  await page.getByText('Duplicate for Different Size…').click();
  await page.getByText('Custom Format').click();
  await page.getByLabel('Width (in)').fill('6');
  await page.getByLabel('Height (in)').fill('9');
  await press('Duplicate');
  await press('Save Here');
  await page.getByText('Making a copy of the project').waitFor();
  await open('Ben');
  await isShown('Ben');
  await expect.poll(() => frames().count()).toBe(4);
  await removePhoto();
  app.holdDrive();
  await page.getByText('is ready.').waitFor();
  await press('Open');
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
  app.holdDrive('open .*b .*jpg wx');
  await frames().nth(0).click();
  await frames()
    .nth(1)
    .click({ modifiers: ['Shift'] });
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

/** Two of three spreads are there when this is done; the third one waits. */
async function exportHalf(folder: string): Promise<void> {
  const { page } = app;
  mkdirSync(folder);
  app.holdDrive(`rename .*${folder}/.*3.jpg`);
  await page.keyboard.press('Control+e');
  await press('Proceed to Export');
  await page.getByText('Select Folder to Save').waitFor();
  await page.keyboard.press('Control+l');
  await page.keyboard.type(folder);
  await page.keyboard.press('Enter');
  await press('Select Folder');
  await expect.poll(() => filesIn(folder).filter(name => name.endsWith('.jpg')).length).toBe(2);
  await page.getByText('2 of 3', { exact: true }).waitFor();
}
const isMissing = 'The export was stopped. 2 of 3 spreads are in the folder, the others are missing.';

test('an export is cut off only after a question, and what is missing is said', async () => {
  await exportHalf(join(app.home, 'Lab'));
  await app.page.keyboard.press('Control+n');
  await press('Leave Without It');
  await app.page.getByText(isMissing).waitFor();
  await app.page.getByRole('button', { name: 'New Project' }).waitFor();
});

test('who gives up an export to quit, and then stays, is told that it was stopped', async () => {
  await removePhoto();
  await exportHalf(join(app.home, 'Other Lab'));
  await app.closeWindow();
  await press('Quit Without It');
  await app.page.getByText('You have unsaved changes!').waitFor();
  await press('Cancel');
  await app.page.getByText(isMissing).waitFor();
  await app.page.keyboard.press('Escape');
  await app.page.keyboard.press('Control+s');
  await app.page.getByText('Project saved.').waitFor(); // until then the host takes whatever lies there for its own
  expect(saved('Anna')).toBe(3);
});

test('a book opened from the file manager waits until nobody types', async () => {
  const { page } = app;
  await page.getByRole('tab', { name: 'Settings' }).click();
  const field = page.getByPlaceholder('Search settings...');
  await field.click();
  const opening = open('Ben');
  const words = 'the gap between the photos on each spread';
  await page.keyboard.type(words, { delay: 100 });
  expect(await field.inputValue({ timeout: 1000 })).toBe(words);
  await opening;
  await isShown('Ben');
});

test('an import that the user leaves ends, and nobody asks about it when the program quits', async () => {
  const { page } = app;
  const late = await createPhotos(join(app.home, 'Pictures', 'slow'), ['slow', 'slower']);
  app.holdDrive('rename .*thumbnail_cache');
  await dropFiles(
    page,
    late.map(({ originalPath }) => originalPath),
    { x: 100, y: 500 },
  );
  await page.getByText('Adding your images (0 of 2)...').waitFor();
  await open('Ben');
  await press('Leave Without Them');
  await isShown('Ben');
  await page.getByText('Anna: The import was stopped.').waitFor();
  await app.closeWindow();
  await page.getByText('Are you sure you want to quit?').waitFor();
  await press('Quit').catch(() => undefined); // the window may close first
  expect(await app.ended).toBe(0);
  expect([saved('Anna'), saved('Ben')]).toEqual([4, 4]);
});
