import { execFileSync } from 'node:child_process';
import { closeSync, constants, mkdirSync, mkdtempSync, openSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { isKeptWaiting, untilThere } from './untilThere';

test.skipIf(process.platform === 'win32')('photos wait for others of their folder that do not come, and those from elsewhere are there at once', async () => {
  const home = mkdtempSync(join(tmpdir(), 'kestrolia-'));
  onTestFinished(() => rmSync(home, { recursive: true }));
  const [cloud, disk] = [join(home, 'Cloud'), join(home, 'Pictures')];
  for (const folder of [cloud, disk]) mkdirSync(folder);
  const slow = ['1.jpg', '2.jpg'].map(name => join(cloud, name));
  execFileSync('mkfifo', slow); // whoever reads such a file waits until another program writes into it
  const [beside, elsewhere] = [join(cloud, '3.jpg'), join(disk, '1.jpg')];
  for (const path of [beside, elsewhere]) writeFileSync(path, 'a photo');

  const came: string[] = [];
  const coming = [...slow, beside].map(path => untilThere(path).then(() => came.push(path)));
  await untilThere(elsewhere);
  expect([came, [beside, elsewhere].map(path => isKeptWaiting(path, 0))]).toEqual([[], [true, false]]);
  closeSync(openSync(slow[0]!, constants.O_RDWR | constants.O_NONBLOCK));
  await expect.poll(() => came).toEqual([slow[0], beside]);
  closeSync(openSync(slow[1]!, constants.O_RDWR | constants.O_NONBLOCK));
  await Promise.all(coming);
});
