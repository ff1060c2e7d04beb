import { expect, test } from 'vitest';
import { createSystemShell } from './systemShell';

test.each([
  { platform: 'darwin', open: 'open /a/b & c.pdf', reveal: 'open -R /a/b & c.pdf' },
  { platform: 'win32', open: 'rundll32.exe url.dll,FileProtocolHandler /a/b & c.pdf', reveal: 'explorer.exe /select, /a/b & c.pdf' },
  { platform: 'linux', open: 'xdg-open /a/b & c.pdf', reveal: 'xdg-open /a' },
] as const)('on $platform a file opens in its program, or is shown in its folder', async ({ platform, open, reveal }) => {
  const commands: string[] = [];
  const shell = createSystemShell(platform, async command => {
    if (command[0] === 'gdbus') throw new Error('no file manager');
    commands.push(command.join(' '));
  });
  await shell.openPath('/a/b & c.pdf');
  await shell.showItemInFolder('/a/b & c.pdf');
  expect(commands).toEqual([open, reveal]);
});

test('on macOS a link goes to the browser as its user has it, not to the one that shows our windows', async () => {
  const commands: string[][] = [];
  const shell = createSystemShell('darwin', async command => void commands.push(command));
  await shell.openInOwnBrowser('/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', 'https://example.com/a');
  expect(commands).toEqual([['open', '-na', '/Applications/Google Chrome.app', '--args', 'https://example.com/a']]);
});
