import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { startProgram } from './harness';

test('a new project lies in its folder, is there after a reload, and among the recent ones after a restart', async () => {
  const app = await startProgram();
  const { page } = app;
  await page.getByRole('button', { name: 'New Project' }).click();
  await page.getByLabel('Project Name').fill('Emma & Lucas');
  await page.getByText('Custom Format').click();
  await page.getByLabel('Width (in)').fill('12');
  await page.getByLabel('Height (in)').fill('8');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Save Here' }).click();
  await page.getByText('Project saved.').waitFor();

  const recent = await page.evaluate(() => kestroliaHost?.getRecentProjects?.());
  expect(recent).toMatchObject([{ path: expect.stringMatching(/Emma & Lucas.Emma & Lucas\.ks$/) }]);
  expect(JSON.parse(readFileSync(recent?.[0]?.path ?? '', 'utf8'))).toMatchObject({ version: 6, aspectRatio: { id: 'custom-12x8b0s0.6d300', widthPt: 864 } });
  await page.reload();
  await page.getByRole('main', { name: 'Emma & Lucas' }).waitFor();

  await app.restart();
  await app.page.getByRole('button', { name: /Emma & Lucas/ }).click();
  await app.page.getByRole('main', { name: 'Emma & Lucas' }).waitFor();
});
