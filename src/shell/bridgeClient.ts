import { createMessageReader, packMessage, type MessageToHost, type MessageToPage } from '../lib/bridgeMessages';
import { bridgeEvents, bridgeRequests, bridgeSends, type HostBridge } from '../types/bridge';
import './browserHabits';

/**
 * The page's end of the bridge. Importing this module installs `kestroliaHost`, so it has to be the first import of a page.
 * Requests made before the connection stands are sent as soon as it does.
 */

type Listener = (...payload: unknown[]) => void;
type Pending = { resolve: (value: unknown) => void; reject: (cause: Error) => void };

const listeners = new Map<string, Set<{ call: Listener }>>();
const pending = new Map<number, Pending>();
let lastId = 0;

const socket = new WebSocket(`ws://${location.host}/bridge?window=${location.hash.startsWith('#/library') ? 'library' : 'project'}`);
socket.binaryType = 'arraybuffer';
const opened = new Promise<void>(resolve => socket.addEventListener('open', () => resolve(), { once: true }));
const read = createMessageReader<MessageToPage>(receive);
socket.addEventListener('message', ({ data }: MessageEvent<string | ArrayBuffer>) => read(typeof data === 'string' ? data : new Uint8Array(data)));
socket.addEventListener('close', () => {
  for (const { reject } of pending.values()) reject(new Error('Kestrolia Designer has stopped.'));
  pending.clear();
});

globalThis.kestroliaHost = createHostBridge();

function createHostBridge(): HostBridge {
  const bridge: Record<string, unknown> = {};
  for (const [name, { channel, parameters }] of Object.entries(bridgeRequests)) {
    put(name, (...args: unknown[]) => request(channel, args.slice(0, parameters)));
  }
  for (const [name, { channel }] of Object.entries(bridgeEvents)) put(name, (call: Listener) => subscribe(channel, call));
  for (const [name, { channel }] of Object.entries(bridgeSends)) {
    put(name, (payload?: unknown) => post({ kind: 'send', channel, payload }));
  }
  return bridge as HostBridge;

  /** "log.warn" becomes the member `warn` of the group `log`. */
  function put(name: string, method: unknown): void {
    const [first = name, second] = name.split('.');
    if (second === undefined) bridge[first] = method;
    else bridge[first] = { ...(bridge[first] as object), [second]: method };
  }
}

function request(channel: string, args: unknown[]): Promise<unknown> {
  return new Promise((resolve, reject) => {
    if (socket.readyState > WebSocket.OPEN) {
      reject(new Error('Kestrolia Designer has stopped.'));
      return;
    }
    const id = ++lastId;
    pending.set(id, { resolve, reject });
    post({ kind: 'request', id, channel, args: { ...args } });
  });
}

function subscribe(channel: string, call: Listener): () => void {
  const own = { call };
  const all = listeners.get(channel) ?? new Set();
  listeners.set(channel, all.add(own));
  if (all.size === 1) post({ kind: 'listen', channel });
  return () => all.delete(own);
}

/** Packs at once, so that the host gets the values as they were at the call. */
function post(message: MessageToHost): void {
  const frames = packMessage(message);
  const send = (): void => frames.forEach(frame => socket.send(frame));
  if (socket.readyState === WebSocket.CONNECTING) void opened.then(send);
  else send();
}

function receive(message: MessageToPage): void {
  if (message.kind === 'event') {
    const payload = 'payload' in message ? [message.payload] : [];
    const current = [...(listeners.get(message.channel) ?? [])]; // one that a listener adds hears the next event
    for (const { call } of current) {
      try {
        call(...payload);
      } catch (cause) {
        reportError(cause); // the other listeners still hear of it
      }
    }
    return;
  }
  const asked = pending.get(message.id);
  pending.delete(message.id);
  if (message.kind === 'answer') asked?.resolve(message.value);
  else asked?.reject(new Error(message.message));
}
