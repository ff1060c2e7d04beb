import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { createPhotos } from './files';
import { startProgram } from './harness';

test('a copy for another size opens with its photos, and asks for a review until that is confirmed', async () => {
  const app = await startProgram();
  const folder = join(app.home, 'Pictures', 'Wedding');
  await createPhotos(folder, ['a', 'b']);
  await createProject(app.page, 'Wedding');
  await dropFiles(app.page, [folder], { x: 100, y: 500 });
  await app.page.getByText('Added 2 images to your library').waitFor();
  const cells = app.page.locator('[data-photo-id]');
  const placed = app.page.locator('[data-placeholder-id] img');
  await cells.nth(0).click();
  await cells.nth(1).click({ modifiers: ['Shift'] });
  await cells.nth(0).dragTo(app.page.locator('[data-spread-canvas]'));
  await expect.poll(() => placed.count()).toBe(2);

  await app.page.getByRole('button', { name: 'Menu', exact: true }).click();
  await app.page.getByText('File', { exact: true }).hover();
  await app.page.getByText('Duplicate for Different Size…').click();
  await app.page.getByText('Custom Format').click();
  await app.page.getByLabel('Width (in)').fill('6');
  await app.page.getByLabel('Height (in)').fill('9');
  await app.page.getByRole('button', { name: 'Duplicate', exact: true }).click();
  await app.page.getByRole('button', { name: 'Save Here' }).click();
  const name = 'Wedding - Custom 6 × 9';
  await app.page.getByText('Please review every spread').waitFor();
  await expect.poll(() => placed.count()).toBe(2);

  const read = (project: string) => JSON.parse(readFileSync(join(app.home, 'Documents/Kestrolia', project, `${project}.ks`), 'utf8')) as Record<string, object>;
  expect(read('Wedding').aspectRatio).toMatchObject({ widthPt: 720, heightPt: 576 });
  expect(read('Wedding')).not.toHaveProperty('conversionReview');

  await app.restart();
  await app.page.getByRole('button', { name }).click();
  await app.page.getByRole('button', { name: 'I Understand' }).click();
  await app.page.keyboard.press('Control+s');
  await app.page.getByText('Project saved.').waitFor();
  expect(read(name).conversionReview).toMatchObject({ acknowledged: true, totalSpreads: 1 });
});
