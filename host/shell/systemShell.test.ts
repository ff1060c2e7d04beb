import { dirname, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { createSystemShell } from './systemShell';

const file = resolve('/a/b, c & d.pdf');

test.each([
  { platform: 'darwin', open: `open ${file}`, reveal: `open -R ${file}` },
  { platform: 'win32', open: `explorer.exe "${file}"`, reveal: `explorer.exe /select,"${file}"` },
  { platform: 'linux', open: `xdg-open ${file}`, reveal: `xdg-open ${dirname(file)}` },
] as const)('on $platform a file opens in its program, or is shown in its folder', async ({ platform, open, reveal }) => {
  const commands: string[] = [];
  const shell = createSystemShell(platform, async command => {
    if (command[0] === 'gdbus') throw new Error('no file manager');
    commands.push(command.join(' '));
  });
  await shell.openPath(file);
  await shell.showItemInFolder(file);
  expect(commands).toEqual([open, reveal]);
});

test('on macOS a link goes to the browser as its user has it, not to the one that shows our windows', async () => {
  const commands: string[][] = [];
  const shell = createSystemShell('darwin', async command => void commands.push(command));
  await shell.openInOwnBrowser('/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', 'https://example.com/a');
  expect(commands).toEqual([['open', '-na', '/Applications/Google Chrome.app', '--args', 'https://example.com/a']]);
});
