import type { WebSocket } from 'ws';
import { createMessageReader, packMessage, type MessageToHost, type MessageToPage } from '../../src/lib/bridgeMessages';
import { messageOf } from '../../src/lib/errors';
import { bridgeRequests } from '../../src/types/bridge';
import type { Bridge, Log, PageWindow } from '../context';

type AnyHandler = (page: PageWindow, ...args: unknown[]) => unknown;
type AnyListener = (page: PageWindow, payload: unknown) => void;

export interface ConnectableBridge extends Bridge {
  /** Serves one page until its socket closes. */
  connect(page: PageWindow, socket: WebSocket, onListen: (channel: string) => void): void;
  /** Serves a worker of the page, which has a line of its own: what is large doesn't pass through the page. It hears no events. */
  connectWorker(page: PageWindow, socket: WebSocket): void;
  /** Channels of the table that nobody answers. */
  missingHandlers(): string[];
}

export function createBridge(log: Log): ConnectableBridge {
  const handlers = new Map<string, AnyHandler>();
  const listeners = new Map<string, Set<AnyListener>>();

  async function answer(page: PageWindow, { id, channel, args }: MessageToHost & { kind: 'request' }): Promise<MessageToPage & { id: number }> {
    const handler = handlers.get(channel);
    if (!handler) return { kind: 'failure', id, message: `This version of Kestrolia Designer can't do that (${channel}).` };
    try {
      return { kind: 'answer', id, value: await handler(page, ...(Object.assign([], args) as unknown[])) };
    } catch (cause) {
      log.error('[Main Process]', channel, 'failed:', cause);
      return { kind: 'failure', id, message: messageOf(cause) };
    }
  }

  /** What can't be packed (nested thousands of levels deep, going round in a circle) must not leave the page waiting. */
  function sendAnswer(socket: WebSocket, reply: MessageToPage & { id: number }): void {
    try {
      sendMessage(socket, reply);
    } catch (cause) {
      log.error('[Main Process] An answer can not be sent:', cause);
      sendMessage(socket, { kind: 'failure', id: reply.id, message: "The file can't be read. It may be damaged." });
    }
  }

  function connect(page: PageWindow, socket: WebSocket, onListen: (channel: string) => void): void {
    const read = createMessageReader<MessageToHost>(message => {
      if (message.kind === 'request') void answer(page, message).then(reply => sendAnswer(socket, reply));
      else if (message.kind === 'listen') onListen(message.channel);
      else for (const listener of listeners.get(message.channel) ?? []) listener(page, message.payload);
    });
    socket.on('message', (data: Buffer, isBinary) => read(isBinary ? data : data.toString('utf8')));
    socket.on('error', cause => log.warn('[Main Process] A page lost its connection:', cause));
  }

  return {
    connect,
    connectWorker(page, socket) {
      const end = new AbortController();
      socket.on('close', () => end.abort());
      connect(Object.create(page, { ended: { value: end.signal } }) as PageWindow, socket, () => undefined);
    },
    handle(channel, handler) {
      if (handlers.has(channel)) throw new Error(`Two handlers for ${channel}`);
      handlers.set(channel, handler as unknown as AnyHandler);
    },
    listen(channel, listener) {
      const all = listeners.get(channel) ?? new Set();
      listeners.set(channel, all.add(listener as unknown as AnyListener));
      return () => all.delete(listener as unknown as AnyListener);
    },
    missingHandlers: () =>
      Object.values(bridgeRequests)
        .map(({ channel }) => channel)
        .filter(channel => !handlers.has(channel)),
  };
}

export function sendMessage(socket: WebSocket, message: MessageToPage): void {
  if (socket.readyState !== socket.OPEN) return; // the page is gone, and so is whoever asked
  for (const frame of packMessage(message)) socket.send(frame);
}
