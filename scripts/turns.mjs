import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

const longWaitMs = 3000;
const name = `kestrolia-designer-${createHash('sha256')
  .update(import.meta.dirname)
  .digest('hex')
  .slice(0, 16)}`;
/** Linux and Windows take such a name back when its process ends, however that happens. macOS leaves a file. */
const address = { linux: `\0${name}`, win32: `\\\\.\\pipe\\${name}` }[process.platform];
const file = address ? undefined : join(tmpdir(), name);

let hasTold = false;

/** Does what changes the program's packages or its build, while no other start, test or build does so in the same folder. */
export async function inTurn(work) {
  const telling = setTimeout(tellOfWait, longWaitMs);
  let endTurn = await takeTurn();
  while (!endTurn) {
    await pause(200 * Math.random()); // who finds the file of a killed process removes it, but not that of the next in turn
    if ((await endOfOther()) === 'ECONNREFUSED' && file) rmSync(file, { force: true });
    endTurn = await takeTurn();
  }
  clearTimeout(telling);
  try {
    return await work();
  } finally {
    endTurn();
  }
}

function tellOfWait() {
  if (!hasTold) console.log('Another start is installing or building Kestrolia Designer. This one goes on after that …');
  hasTold = true;
}

/** Undefined while it is another's turn. */
function takeTurn() {
  return new Promise(resolve => {
    const waiting = new Set();
    const server = createServer(socket => void waiting.add(socket.on('error', () => undefined)));
    server.on('error', ({ code }) => resolve(code === 'EADDRINUSE' ? undefined : () => undefined)); // where there are no such names, nobody waits
    server.listen(address ?? file, () => {
      resolve(() => {
        server.close();
        for (const socket of waiting) socket.destroy();
      });
    });
  });
}

/** Whoever has the turn says nothing: the connection lasts as long as the turn. */
function endOfOther() {
  return new Promise(resolve => {
    const socket = connect(address ?? file);
    socket.on('error', ({ code }) => resolve(code));
    socket.on('close', () => resolve(undefined));
  });
}
