import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { startProgram } from './harness';

test('a new user is led through the program once, in the theme of their choice, and finds the tour again in the help', async () => {
  const app = await startProgram({ hasTour: true });
  const { page } = app;
  const tour = page.getByRole('dialog', { name: 'Welcome to Kestrolia' });
  await tour.waitFor();
  await page.keyboard.press('Escape'); // the first time, it wants to be seen
  await page.getByRole('radio', { name: 'Dark Mode' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => page.evaluate(() => document.documentElement.classList.contains('dark'))).toBe(true);
  for (let number = 2; number < 12; number++) {
    await page.getByText(`${number} of 13`).waitFor();
    await page.keyboard.press('Enter');
  }
  await page.getByRole('radio', { name: 'OFF' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Get Started' }).click();

  await app.restart();
  await createProject(app.page, 'First Book');
  await app.page.keyboard.press('?');
  await app.page.getByRole('dialog', { name: 'Keyboard Shortcuts' }).getByRole('button', { name: 'Feature Tour' }).click();
  await app.page.getByText('1 of 13').waitFor();
  expect(await app.page.evaluate(() => localStorage.getItem('userSetting_autoSwitchTemplateOnRemove'))).toBe('false');
  await app.page.keyboard.press('Escape');
  await expect.poll(() => app.page.getByRole('dialog').count()).toBe(0);
});
