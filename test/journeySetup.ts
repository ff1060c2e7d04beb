import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

/** Before the first journey: the program is built, and there is a screen for its windows. */
export default async function setUp(): Promise<(() => void) | undefined> {
  execFileSync(process.execPath, [join(import.meta.dirname, '../scripts/build.mjs')], { stdio: 'inherit' });
  if (process.env.DISPLAY || process.platform !== 'linux') return undefined;

  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1600x1000x24', '-nolisten', 'tcp'], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [display] = (await once(screen.stdout, 'data')) as [Buffer]; // Xvfb looks for a free number and says which
  process.env.DISPLAY = `:${display.toString().trim()}`;
  return () => {
    screen.kill();
    delete process.env.DISPLAY;
  };
}
