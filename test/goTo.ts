import type { Page } from 'playwright-core';

/** Goes to a folder of the home folder, written from "/" on, in the picker that is open. */
export async function goTo(page: Page, path: string): Promise<void> {
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('~');
  await page.keyboard.type(path);
  await page.keyboard.press('Enter');
}
