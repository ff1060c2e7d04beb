import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export interface Screen {
  /** What a program needs in its environment to open its windows there, whatever desktop the tests were started from. */
  env: Record<string, string>;
  close(): void;
}

/** A screen in memory, where no other windows take the focus; only Linux has them, elsewhere it is the user's. */
export async function openScreen(): Promise<Screen> {
  return process.platform === 'linux' ? startServer() : { env: {}, close: () => undefined };
}

/** All that was to be seen on a screen; its pixels by red, green and blue. */
export interface Look {
  width: number;
  height: number;
  pixels: Buffer;
}

/** A screen in memory to look at as a whole: also at what the browser puts over its pages, which their own pictures don't show. */
export async function openVisibleScreen(): Promise<Screen & { look(): Look }> {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-screen-'));
  const server = await startServer('-fbdir', folder, '-nocursor');
  return {
    env: server.env,
    close() {
      server.close();
      rmSync(folder, { recursive: true, force: true });
    },
    look() {
      const dump = readFileSync(join(folder, 'Xvfb_screen0'));
      const [headerSize, width, height, rowSize, colours] = [0, 16, 20, 48, 76].map(at => dump.readUInt32BE(at)) as [number, number, number, number, number];
      const pixels = Buffer.alloc(width * height * 3);
      for (let y = 0, to = 0; y < height; y++) {
        let from = headerSize + colours * 12 + y * rowSize;
        for (let x = 0; x < width; x++, from += 4, to += 3) pixels.writeUIntBE(dump.readUIntLE(from, 3), to, 3);
      }
      return { width, height, pixels };
    },
  };
}

async function startServer(...options: string[]): Promise<Screen> {
  const server = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1600x1000x24', '-nolisten', 'tcp', ...options], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [number] = (await once(server.stdout, 'data')) as [Buffer]; // it looks for a free number and says which
  return { env: { DISPLAY: `:${number.toString().trim()}`, WAYLAND_DISPLAY: '', XDG_SESSION_TYPE: 'x11' }, close: () => void server.kill() };
}
