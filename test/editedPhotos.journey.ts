import { appendFileSync, chmodSync, existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { openBook, photo, spread } from './book';
import { writeProject } from './files';
import { type Program, startProgram } from './harness';

/** Takes as long as an editor does that saves in steps: half a file, the whole one, and the old one replaced by it. */
const editorScript = `#!/bin/sh
for photo; do
  echo "$photo" >> "$HOME/sent"
  sleep 1
  head -c 500 "$HOME/edited.jpg" > "$photo.part"
  sleep 1
  cp "$HOME/edited.jpg" "$photo.part"
  mv "$photo.part" "$photo"
done
`;

async function paint(path: string, background: string): Promise<string> {
  await sharp({ create: { width: 300, height: 200, channels: 3, background } })
    .jpeg()
    .toFile(path);
  return path;
}

/** A book with the photos "a" and "b" on its only spread; its files lie in the user's pictures. */
async function openBookWithPhotos(app: Program): Promise<{ folder: string; originals: string[] }> {
  const originals = await Promise.all(['a', 'b'].map(name => paint(join(app.home, 'Pictures', `${name}.jpg`), 'red')));
  const images = originals.map((originalPath, index) => ({ ...photo('ab'[index]!), originalPath, naturalWidth: 300, naturalHeight: 200 }));
  const folder = join(app.home, 'Documents', 'Smith');
  const { project } = openBook([spread('one', '2-0', ['a', 'b'])], { images });
  await app.startAgain(writeProject(join(folder, 'Smith.ks'), project));
  await app.page.getByRole('main', { name: 'Smith' }).waitFor();
  return { folder, originals };
}

/** The colour in the middle of a placed photo as it is on screen: 'r', 'g' or 'b'. */
function colourOf(page: Page, index: number): Promise<string | undefined> {
  return page
    .locator('[data-placeholder-id] img')
    .nth(index)
    .evaluate(async image => {
      const { naturalWidth, naturalHeight } = image as HTMLImageElement;
      if (!naturalWidth) return undefined;
      const context = new OffscreenCanvas(1, 1).getContext('2d')!;
      context.drawImage(image as HTMLImageElement, naturalWidth / 2, naturalHeight / 2, 1, 1, 0, 0, 1, 1);
      const [red = 0, green = 0, blue = 0] = context.getImageData(0, 0, 1, 1).data;
      return Math.max(red, green, blue) === red ? 'r' : green > blue ? 'g' : 'b';
    });
}

test('a photo goes to another program and comes back as a version; the original stays as it was, on disk and after undo', async () => {
  const app = await startProgram();
  const { page, home } = app;
  const { folder, originals } = await openBookWithPhotos(app);
  const before = originals.map(path => readFileSync(path));
  const editor = join(home, 'editor.exe');
  writeFileSync(editor, editorScript);
  chmodSync(editor, 0o755);
  await paint(join(home, 'edited.jpg'), 'blue');
  await page.evaluate(path => globalThis.kestroliaHost.setExternalEditor(1, path), editor);
  await page.evaluate(() => dispatchEvent(new Event('kestrolia:external-editors-changed')));

  await expect.poll(() => colourOf(page, 0)).toBe('r');
  await page.locator('[data-placeholder-id]').first().click({ button: 'right' });
  await page.getByRole('menuitem', { name: 'Edit in editor' }).click();
  await page.getByText('Sent a.jpg to editor as a new version (non-destructive). Your original is untouched.').waitFor();
  await expect.poll(() => colourOf(page, 0)).toBe('b');
  const version = join(folder, 'Edited Images', 'a (v2).jpg');
  expect(readFileSync(join(home, 'sent'), 'utf8')).toBe(`${version}\n`);
  expect(readFileSync(version)).toEqual(readFileSync(join(home, 'edited.jpg')));

  await page.keyboard.press('Control+z');
  await expect.poll(() => colourOf(page, 0)).toBe('r');
  await page.keyboard.press('Control+y');
  await expect.poll(() => colourOf(page, 0)).toBe('b');
  expect(originals.map(path => readFileSync(path))).toEqual(before);
});

test('exports of a Return Folder become versions and new photos; half a file waits until it is whole', async () => {
  const app = await startProgram();
  const { page, home } = app;
  const returns = join(home, 'Documents', 'Kestrolia Return Folder');
  await paint(join(returns, 'waiting.jpg'), 'lime');
  const { folder, originals } = await openBookWithPhotos(app);
  const before = originals.map(path => readFileSync(path));

  const question = page.getByRole('alertdialog', { name: 'Add photos from the Return Folder?' });
  await question.getByText("waiting.jpg is waiting in the Return Folder and doesn't match any photo in this project.").waitFor();
  expect(existsSync(join(returns, 'waiting.jpg'))).toBe(true);
  await question.getByRole('button', { name: 'Add to project' }).click();
  await page.getByRole('option', { name: 'waiting.jpg' }).waitFor();

  const edited = readFileSync(await paint(join(home, 'edited.jpg'), 'blue'));
  writeFileSync(join(returns, 'B.JPG'), edited.subarray(0, 400));
  await new Promise(resolve => setTimeout(resolve, 5000)); // longer than a file stands still that is taken for whole
  appendFileSync(join(returns, 'B.JPG'), edited.subarray(400));
  await page.getByText('Updated B.JPG from the Return Folder as a new version (non-destructive). The original file is unchanged.').waitFor();
  await expect.poll(() => colourOf(page, 1)).toBe('b');
  expect(readdirSync(join(folder, 'Edited Images')).toSorted()).toEqual(['B (v2).JPG', 'waiting.jpg']);
  expect([readdirSync(returns), originals.map(path => readFileSync(path))]).toEqual([[], before]);
});
