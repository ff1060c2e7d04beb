import type { Readable, Writable } from 'node:stream';

export interface BrowserEvent {
  method: string;
  params: Record<string, unknown>;
  /** The window that it comes from; absent when it concerns the browser. */
  sessionId?: string;
}

/** Speaks the browser's debugging protocol over the pipe that it was started with. */
export interface DebuggingPipe {
  send<Answer = unknown>(method: string, params?: object, sessionId?: string): Promise<Answer>;
}

export function createDebuggingPipe(to: Writable, from: Readable, onEvent: (event: BrowserEvent) => void): DebuggingPipe {
  const pending = new Map<number, { resolve: (answer: never) => void; reject: (cause: Error) => void }>();
  let lastId = 0;
  let rest: Buffer[] = [];

  function receive(text: string): void {
    const message = JSON.parse(text) as Partial<BrowserEvent> & { id?: number; result?: unknown; error?: { message: string } };
    if (message.id === undefined) {
      onEvent(message as BrowserEvent);
      return;
    }
    const asked = pending.get(message.id);
    pending.delete(message.id);
    if (message.error) asked?.reject(new Error(message.error.message));
    else asked?.resolve(message.result as never);
  }

  // each message ends in a zero byte
  from.on('data', (chunk: Buffer) => {
    let start = 0;
    for (let end = chunk.indexOf(0); end >= 0; end = chunk.indexOf(0, start)) {
      const text = Buffer.concat([...rest, chunk.subarray(start, end)]).toString('utf8');
      rest = [];
      start = end + 1;
      receive(text);
    }
    if (start < chunk.length) rest.push(chunk.subarray(start));
  });
  from.on('close', () => {
    for (const { reject } of pending.values()) reject(new Error('The browser has closed.'));
    pending.clear();
  });
  for (const stream of [to, from]) stream.on('error', () => undefined); // the browser has gone: "close" follows

  return {
    send: (method, params = {}, sessionId) =>
      new Promise((resolve, reject) => {
        if (from.destroyed || !to.writable) {
          reject(new Error('The browser has closed.'));
          return;
        }
        const id = ++lastId;
        pending.set(id, { resolve, reject });
        to.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
      }),
  };
}
