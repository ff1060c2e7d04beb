import { execFileSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { ProjectData } from '../src/types/project';
import { openBook } from './book';
import { exported } from './exported';
import { writeProject } from './files';
import { chooseExportFolder } from './goTo';
import { startProgram } from './harness';
import { settled } from './settled';

const folder = resolve('out/text-journey');
const file = join(folder, 'Words.ks');

/** Two empty spreads. */
function createBook(): void {
  rmSync(folder, { recursive: true, force: true });
  const { project } = openBook(['spread-1', 'spread-2'].map(id => ({ id, templateId: '__blank__', images: [] })));
  writeProject(file, project);
}

/** The text that was added, as the file has it. */
const saved = () => (JSON.parse(readFileSync(file, 'utf8')) as ProjectData).textOverlays?.find(({ id }) => id.startsWith('text-'));

/** Its lines, as they stand in a part of the editor. */
function linesIn(page: Page, part: 'canvas' | 'spreads'): Promise<string[]> {
  return page.locator(`[data-editor-part="${part}"] [data-text-picture^="text-"] text`).evaluateAll(words => {
    const lines = new Map<string, string>();
    for (const word of words) {
      const y = String(word.getAttribute('y'));
      lines.set(y, (lines.get(y) ?? '') + word.textContent);
    }
    return [...lines.values()];
  });
}

const read = (program: string, ...args: string[]): string[] =>
  execFileSync(program, args, { cwd: folder, encoding: 'utf8' })
    .split('\n')
    .map(line => line.trim());

async function startExport(page: Page, format: string): Promise<void> {
  await page.keyboard.press('Control+e');
  const dialog = page.getByRole('dialog', { name: 'Export Project' });
  await dialog.getByText(format, { exact: true }).click();
  await dialog.getByRole('button', { name: 'Ignore' }).click();
  await dialog.getByRole('button', { name: 'Proceed to Export' }).click();
}

async function exportPdf(page: Page): Promise<void> {
  await startExport(page, 'PDF');
  await page.getByRole('dialog', { name: 'Choose Location for Book PDF' }).getByLabel('Name').fill(join(folder, 'Book.pdf'));
  await page.keyboard.press('Enter');
  await exported(page, folder, 'Book.pdf');
}

/** Where the lines of a text begin and end in a picture of its spread, in percent of its width. */
async function endsOfLines(picture: Buffer): Promise<number[]> {
  const [width, height] = [2000, 1000];
  const pixels = await sharp(picture).removeAlpha().greyscale().resize(width, height, { fit: 'fill' }).raw().toBuffer();
  const ends: number[] = [];
  let isInLine = false;
  for (let y = 0.04 * height; y < 0.96 * height; y++) {
    const row = pixels.subarray(y * width + 0.03 * width, y * width + 0.97 * width);
    const [first, last] = [row.findIndex(isInk), row.findLastIndex(isInk)].map(x => 3 + (100 * x) / width) as [number, number];
    const hasInk = row.filter(isInk).length > 30; // between lines only a few letters reach down
    if (hasInk && !isInLine) ends.push(first, last);
    else if (hasInk) ends.splice(-2, 2, Math.min(first, ends.at(-2)!), Math.max(last, ends.at(-1)!));
    isInLine = hasInk;
  }
  return ends;
}

const isInk = (tone: number): boolean => tone < 140;

test('a long dedication with names in other scripts, a heart and a replaced word has the same lines wherever it is seen', async () => {
  createBook();
  const { page } = await startProgram({ file });
  await page.getByRole('button', { name: 'Add Text' }).click();
  await page.getByText('Add a subheading').click();
  const bar = page.getByRole('toolbar', { name: 'Text' });
  await bar.waitFor();
  await page.keyboard.press('Enter');
  const dedication = 'For Emma and Jonathan, and for שרה and ליאת and ليلى, who danced with all of us ♥ until the sun came up over the lake, and sang in the ';
  await page.keyboard.type(`${dedication}morning`);
  for (let i = 0; i < 'morning'.length; i++) await page.keyboard.press('Shift+ArrowLeft');
  await bar.getByRole('button', { name: 'Bold' }).click();
  await expect.poll(() => page.locator('[data-editor-part="canvas"] text').last().getAttribute('style')).toContain('Montserrat__bold');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('evening');
  await page.keyboard.press('Control+s');
  await expect.poll(saved).toMatchObject({ runs: [{ text: dedication }, { text: 'evening', bold: true }], style: { autoWidth: false } });

  const typed = await linesIn(page, 'canvas');
  expect(typed).toHaveLength(2);
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  expect(await linesIn(page, 'canvas')).toEqual(typed);
  await expect.poll(() => linesIn(page, 'spreads')).toEqual(typed);

  await page.getByRole('button', { name: 'Dismiss tip' }).click();
  await page.keyboard.press('Control+f'); // the spread alone, and larger
  const onSurface = page.locator('[data-spread-canvas] [data-spread-id="spread-1"]');
  const [surface] = await settled(async () => [await onSurface.screenshot()]);
  const ends = (await endsOfLines(surface!)).map(end => expect.closeTo(end, 0));
  expect(ends).toHaveLength(4);

  await startExport(page, 'JPEG Images');
  await chooseExportFolder(page, folder);
  await exported(page, folder, 'Words-spread-001.jpg', 'Words-spread-002.jpg');
  expect(await endsOfLines(readFileSync(join(folder, 'Words-spread-001.jpg')))).toEqual(ends);

  await exportPdf(page);
  read('pdftoppm', '-r', '100', '-png', '-l', '1', '-singlefile', 'Book.pdf', 'page');
  expect(await endsOfLines(readFileSync(join(folder, 'page.png')))).toEqual(ends);
  expect(read('pdftotext', 'Book.pdf', '-').join(' ')).toMatch(/שרה.*ליאת.*ليلى.*♥.*evening/);
});

test('the Edit menu copies a text as its keys do, and Ctrl counts as let go afterwards', async () => {
  createBook();
  const { page } = await startProgram({ file });
  await page.getByRole('button', { name: 'Add Text' }).click();
  await page.getByText('Add a subheading').click();
  await page.getByRole('toolbar', { name: 'Text' }).waitFor();
  for (const name of ['Copy', 'Paste']) {
    await page.getByRole('button', { name: 'Menu', exact: true }).click();
    await page.getByRole('menuitem', { name: 'Edit' }).click();
    await page.getByRole('menuitem', { name, exact: true }).click();
  }
  await expect.poll(() => page.locator('[data-editor-part="canvas"] [data-text-id]').count()).toBe(2);
  await page.getByText('Multi-select mode active').waitFor({ state: 'hidden' });
});

test('a text with one word in its own style is saved while it is typed, is there again, and is printed as text, as are page numbers', async () => {
  createBook();
  const app = await startProgram({ file });
  const { page } = app;
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('switch', { name: 'Toggle automatic page numbers' }).click();

  await page.getByRole('button', { name: 'Add Text' }).click();
  await page.getByText('Add a subheading').click();
  const bar = page.getByRole('toolbar', { name: 'Text' });
  await bar.waitFor();
  await page.keyboard.press('Enter');
  await page.keyboard.type('For Anna-Maria and Jean-Luc, who danced until morning');
  for (let i = 0; i < 'morning'.length; i++) await page.keyboard.press('Shift+ArrowLeft');
  await bar.getByRole('button', { name: /^Font:/ }).click();
  await page.getByPlaceholder('Search fonts…').fill('lora');
  await page.getByRole('button', { name: 'Lora' }).click();
  await bar.getByRole('button', { name: 'Bold' }).click();
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  await page.keyboard.press('Control+s');
  await expect.poll(saved).toMatchObject({
    content: 'For Anna-Maria and Jean-Luc, who danced until morning!',
    runs: [{ text: 'For Anna-Maria and Jean-Luc, who danced until ' }, { text: 'morning!', fontFamily: 'Lora', bold: true }],
  });

  await page.keyboard.press('Escape');
  const handle = (await page.locator('[data-handle="resize-e"]').boundingBox())!;
  await page.mouse.move(handle.x + 4, handle.y + 7);
  await page.mouse.down();
  await page.mouse.move(handle.x - 120, handle.y + 7, { steps: 6 });
  await page.mouse.up();
  await page.keyboard.press('Control+s');
  await expect.poll(() => saved()?.style.autoWidth).toBe(false);

  await app.restart();
  const again = app.page;
  await again.getByRole('button', { name: /Words/ }).click();
  await expect.poll(() => linesIn(again, 'canvas')).toHaveLength(3);
  const lines = await linesIn(again, 'canvas');
  await expect.poll(() => linesIn(again, 'spreads')).toEqual(lines);

  await exportPdf(again);
  expect(read('pdftotext', '-layout', 'Book.pdf', '-').filter(Boolean)).toEqual([...lines, expect.stringMatching(/^1\s+2$/), expect.stringMatching(/^3\s+4$/)]);
  expect(
    read('pdffonts', 'Book.pdf')
      .filter(line => / yes yes yes /.test(line))
      .map(line => line.split(' ')[0]),
  ).toEqual(
    expect.arrayContaining([expect.stringContaining('+Montserrat-Regular'), expect.stringContaining('+Lora-Bold'), expect.stringContaining('+Inter-Regular')]),
  );
});
