import type { Page } from 'playwright-core';

/** From the start screen to the editor: a book with pages of 10 × 8 inches, saved where the program proposes. */
export async function createProject(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name: 'New Project' }).click();
  await page.getByLabel('Project Name').fill(name);
  await page.getByText('Custom Format').click();
  await page.getByLabel('Width (in)').fill('10');
  await page.getByLabel('Height (in)').fill('8');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Save Here' }).click();
  await page.getByRole('main', { name }).waitFor();
}
