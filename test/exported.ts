import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';

/** Waits until an export has written these files and closed its dialog. The notice of it goes by itself: on a busy machine nobody may have seen it. */
export async function exported(page: Page, folder: string, ...names: string[]): Promise<void> {
  await expect.poll(() => names.filter(name => !existsSync(join(folder, name))), { timeout: 120_000 }).toEqual([]); // each gets its name when it is whole
  await page.getByRole('dialog', { name: 'Export Project' }).waitFor({ state: 'hidden' });
}
