import { spawn } from 'node:child_process';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { messageOf } from '../../src/lib/errors';
import type { SystemShell } from '../context';

type Command = [program: string, ...args: string[]];
type Run = (command: Command) => Promise<void>;

/** Has the operating system open things in its own programs. Nothing goes through a shell, so no name can be taken for a command. */
export function createSystemShell(platform: NodeJS.Platform, run: Run = runProgram): SystemShell {
  const open = (path: string): Promise<void> => run(platform === 'win32' ? [explorer, quoted(path)] : openCommand(platform, path));
  return {
    openPath: path => open(resolve(path)),
    async openExternal(address) {
      const [, recipient] = /^mailto:([^?]+)/.exec(address) ?? [];
      await run(openCommand(platform, address)).catch((cause: unknown) => {
        throw recipient ? new Error(`${messageOf(cause)} You can write to ${recipient} from any email account.`) : cause;
      });
    },
    openInOwnBrowser(program, url) {
      const [app] = /^.*?\.app(?=\/)/.exec(program) ?? [];
      return run(app ? ['open', '-na', app, '--args', url] : [program, url]);
    },
    async showItemInFolder(path) {
      const item = resolve(path);
      try {
        await run(revealCommand(platform, item));
      } catch (cause) {
        if (platform !== 'linux') throw cause;
        await open(dirname(item)); // no file manager that can mark a file
      }
    },
  };
}

/** Opens files in their programs too. It reads its command line itself, in which a comma outside of quotes ends a path. */
const explorer = 'explorer.exe';

function quoted(path: string): string {
  return `"${path.replaceAll('"', '')}"`;
}

function openCommand(platform: NodeJS.Platform, what: string): Command {
  if (platform === 'darwin') return ['open', what];
  if (platform === 'win32') return ['rundll32.exe', 'url.dll,FileProtocolHandler', what];
  return ['xdg-open', what];
}

function revealCommand(platform: NodeJS.Platform, item: string): Command {
  if (platform === 'darwin') return ['open', '-R', item];
  if (platform === 'win32') return [explorer, `/select,${quoted(item)}`];
  return [
    'gdbus',
    'call',
    '--session',
    '--dest',
    'org.freedesktop.FileManager1',
    '--object-path',
    '/org/freedesktop/FileManager1',
    '--method',
    'org.freedesktop.FileManager1.ShowItems',
    JSON.stringify([pathToFileURL(item).href]),
    '""',
  ];
}

/** Some of these programs stay until the user closes what they opened. One that still runs after a moment has succeeded. */
function runProgram([program, ...args]: Command): Promise<void> {
  return new Promise((done, failed) => {
    const child = spawn(program, args, { detached: true, stdio: 'ignore', windowsVerbatimArguments: program === explorer });
    child.unref();
    const patience = setTimeout(done, 3000);
    child.on('error', () => {
      clearTimeout(patience);
      failed(new Error(`This needs the program "${program}", which isn't installed.`));
    });
    child.on('exit', code => {
      clearTimeout(patience);
      if (code === 0 || program === explorer) done(); // Explorer answers 1 even when all went well
      else failed(new Error('The system found no program to open it with.'));
    });
  });
}
