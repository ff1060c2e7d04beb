import { execFileSync } from 'node:child_process';
import { copyFileSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createProject } from './createProject';
import { dropFiles } from './dropFiles';
import { startProgram } from './harness';

/** The browser keeps its connections in a process of their own, which it starts again when that has died. */
function killNetworkProcess(home: string): void {
  const processes = execFileSync('ps', ['-eo', 'pid,args'], { encoding: 'utf8' }).split('\n');
  const found = processes.find(line => line.includes('--utility-sub-type=network') && line.includes(home));
  process.kill(Number.parseInt(found ?? '', 10), 'SIGKILL');
}

test('work survives the death of the connection, two files opened at once, the end of the system and a power cut', async () => {
  const app = await startProgram();
  const { page } = app;
  await createProject(page, 'Smith');
  const folder = join(app.home, 'Documents/Kestrolia/Smith');
  const saved = () => readFileSync(join(folder, 'Smith.ks'), 'utf8');
  await expect.poll(saved).toContain('aspectRatio');
  const photo = join(app.home, 'Pictures/coffee.jpg');
  copyFileSync(join(import.meta.dirname, 'photos/coffee.jpg'), photo);
  await dropFiles(page, [photo], { x: 800, y: 400 });
  await page.locator('[data-spread-canvas] img').first().waitFor();

  killNetworkProcess(app.home);
  await expect
    .poll(() =>
      page.evaluate(() =>
        fetch('/').then(
          ({ ok }) => ok,
          () => false,
        ),
      ),
    )
    .toBe(true);
  await page.keyboard.press('Control+s');
  await expect.poll(saved).toContain('coffee.jpg');

  await page.keyboard.press('Control+z');
  const others = ['A.ks', 'B.ks'].map(name => join(app.home, 'Documents', name));
  for (const other of others) copyFileSync(join(folder, 'Smith.ks'), other);
  await app.closeWindow();
  await page.getByText('You have unsaved changes!').waitFor();
  for (const other of others) expect(await app.startAgain(other)).toBe(0);
  expect(await page.getByText('You have unsaved changes').count()).toBe(1);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByText('You have unsaved changes.').waitFor();
  expect(await app.startAgain(others[0])).toBe(0);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect.poll(() => page.getByText('You have unsaved changes.').count()).toBe(0);

  const openAgain = async () => {
    expect(await app.startAgain(join(folder, 'Smith.ks'))).toBe(0);
    await app.page.getByRole('button', { name: 'Open With My Changes' }).click();
    await app.page.getByText('Your changes are back').waitFor();
  };
  await app.restart();
  await openAgain();
  await app.crash();
  await openAgain();
  await app.page.keyboard.press('Control+s');
  await expect.poll(() => (JSON.parse(saved()) as { spreads: { images: unknown[] }[] }).spreads[0]?.images).toEqual([]); // as after the undo
});
