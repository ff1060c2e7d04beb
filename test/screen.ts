import { spawn } from 'node:child_process';
import { once } from 'node:events';

export interface Screen {
  /** As programs find it in DISPLAY. */
  display: string;
  close(): void;
}

/** The screen that the machine has, or else one in memory. */
export async function openScreen(): Promise<Screen> {
  const { DISPLAY = '' } = process.env;
  if (DISPLAY || process.platform !== 'linux') return { display: DISPLAY, close: () => undefined };
  const server = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1600x1000x24', '-nolisten', 'tcp'], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [number] = (await once(server.stdout, 'data')) as [Buffer]; // it looks for a free number and says which
  return { display: `:${number.toString().trim()}`, close: () => void server.kill() };
}
