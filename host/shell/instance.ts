import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { errorCode } from '../../src/lib/errors';
import { isRecord } from '../../src/lib/records';

const answer = 'taken over';
const endingAnswer = 'ending';
const attempts = 10;
const patienceMs = 3000;
const settleMs = 100;
const tooBusy = 'no answer in time';

/** What a second start tells the first. */
export interface SecondStart {
  /** The project file that it was to open. */
  file: string | undefined;
}

/**
 * Makes this process the only one that works with the user data folder, and answers a function that gives the place up.
 * Undefined means that the program runs already: it has been told, and this process can end.
 * `onSecondStart` answers false when this program is about to end; the other then waits for that and takes its place.
 */
export async function becomeOnlyInstance(
  userData: string,
  start: SecondStart,
  onSecondStart: (start: SecondStart) => boolean,
): Promise<(() => void) | undefined> {
  const noteFile = join(userData, 'running.json');
  const key = randomBytes(16).toString('hex');
  const ending = new AbortController();
  const server = createServer(socket => hear(socket, key, ending.signal, onSecondStart));
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;

  for (let attempt = 0; ; attempt++) {
    try {
      writeFileSync(noteFile, JSON.stringify({ port, key, pid: process.pid }), { flag: 'wx', mode: 0o600 });
      if (attempt > 0) await wait(settleMs); // another start may have taken our note for the old one and removed it
      if (readNote(noteFile)?.key === key) {
        return () => {
          server.close();
          rmSync(noteFile, { force: true });
          ending.abort();
        };
      }
    } catch (cause) {
      if (errorCode(cause) !== 'EEXIST' || attempt === attempts) throw cause;
    }
    if (await tellFirst(noteFile, start)) {
      server.close();
      return undefined;
    }
    rmSync(noteFile, { force: true }); // left behind by a process that was killed
  }
}

function hear(socket: Socket, key: string, ending: AbortSignal, onSecondStart: (start: SecondStart) => boolean): void {
  socket.on('error', () => undefined); // whoever it was has gone
  socket.once('data', data => {
    const message = parse(data.toString('utf8'));
    if (message?.key !== key) {
      socket.destroy();
      return;
    }
    if (onSecondStart({ file: typeof message.file === 'string' ? message.file : undefined })) {
      socket.end(answer);
    } else {
      socket.write(endingAnswer);
      ending.addEventListener('abort', () => socket.destroy());
    }
  });
}

async function tellFirst(noteFile: string, start: SecondStart): Promise<boolean> {
  const note = readNote(noteFile) ?? (await wait(100).then(() => readNote(noteFile))); // it may be in the middle of writing it
  if (!note || typeof note.port !== 'number') return false;
  const socket = connect(note.port, '127.0.0.1');
  socket.setTimeout(patienceMs, () => socket.destroy(new Error(tooBusy)));
  try {
    socket.write(JSON.stringify({ key: note.key, ...start }));
    const [data] = (await once(socket, 'data')) as [Buffer];
    if (data.toString('utf8') === endingAnswer) {
      socket.setTimeout(0);
      await once(socket, 'close'); // its place is free
    }
    return data.toString('utf8') === answer;
  } catch (cause) {
    // nobody there; or somebody silent, who is the first start if its process still lives
    return cause instanceof Error && cause.message === tooBusy && isAlive(Number(note.pid));
  } finally {
    socket.destroy();
  }
}

function isAlive(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

function readNote(file: string): Record<string, unknown> | undefined {
  try {
    return parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

function parse(text: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
