import { execFileSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { ProjectData } from '../src/types/project';
import { openBook } from './book';
import { writeProject } from './files';
import { startProgram } from './harness';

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
  await bar.getByRole('button', { name: 'Font', exact: true }).click();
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
  expect(await linesIn(again, 'spreads')).toEqual(lines);

  await again.keyboard.press('Control+e');
  const dialog = again.getByRole('dialog', { name: 'Export Project' });
  await dialog.getByText('PDF', { exact: true }).click();
  await dialog.getByRole('button', { name: 'Ignore' }).click();
  await dialog.getByRole('button', { name: 'Proceed to Export' }).click();
  await again.getByRole('dialog', { name: 'Choose Location for Book PDF' }).getByLabel('Name').fill(join(folder, 'Book.pdf'));
  await again.keyboard.press('Enter');
  await again.getByText('Book PDF exported to').waitFor();
  const read = (program: string, ...args: string[]): string[] => execFileSync(program, args, { cwd: folder, encoding: 'utf8' }).split('\n').map(line => line.trim());
  expect(read('pdftotext', '-layout', 'Book.pdf', '-').filter(Boolean)).toEqual([...lines, expect.stringMatching(/^1\s+2$/), expect.stringMatching(/^3\s+4$/)]);
  expect(read('pdffonts', 'Book.pdf').filter(line => / yes yes yes /.test(line)).map(line => line.split(' ')[0])).toEqual(
    expect.arrayContaining([expect.stringContaining('+Montserrat-Regular'), expect.stringContaining('+Lora-Bold'), expect.stringContaining('+Inter-Regular')]),
  );
});
