import { createMessageReader, packMessage, type MessageToHost, type MessageToPage } from '../lib/bridgeMessages';
import { bridgeEvents, bridgeRequests, bridgeSends, type HostBridge } from '../types/bridge';

type Listener = (...payload: unknown[]) => void;
type Pending = { resolve: (value: unknown) => void; reject: (cause: Error) => void };

interface Watcher {
  onOpen(): void;
  onClose(): void;
}

const reconnectMs = 250;
const interrupted = 'The connection was interrupted.';

/**
 * A line to the host. What is asked before it stands is sent as soon as it does. A page, which watches its line, gets a new one
 * when it breaks; a worker's work has failed then.
 */
export function connectToHost(who: 'window=project' | 'window=library' | 'worker', watcher?: Watcher): HostBridge {
  const listeners = new Map<string, Set<{ call: Listener }>>();
  const pending = new Map<number, Pending>();
  const waiting = new Set<() => void>();
  let lastId = 0;
  let socket = connect();
  return createHostBridge();

  /** The browser's own network process may die and start again. The first attempts after that are refused until the host has let this page in anew. */
  function connect(): WebSocket {
    const opening = new WebSocket(`ws://${location.host}/bridge?${who}`);
    opening.binaryType = 'arraybuffer';
    const read = createMessageReader<MessageToPage>(receive);
    opening.addEventListener('message', ({ data }: MessageEvent<string | ArrayBuffer>) => read(typeof data === 'string' ? data : new Uint8Array(data)));
    opening.addEventListener('open', () => {
      watcher?.onOpen();
      for (const [channel, { size }] of listeners) if (size > 0) post({ kind: 'listen', channel });
      for (const send of waiting) send();
      waiting.clear();
    });
    opening.addEventListener('close', () => {
      if (!watcher) for (const send of waiting) send(); // to fail with the others
      for (const { reject } of pending.values()) reject(new Error(interrupted));
      pending.clear();
      if (!watcher) return;
      watcher.onClose();
      setTimeout(() => (socket = connect()), reconnectMs);
    });
    return opening;
  }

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
      if (!watcher && socket.readyState > WebSocket.OPEN) return reject(new Error(interrupted));
      const id = ++lastId;
      post({ kind: 'request', id, channel, args: { ...args } }, () => pending.set(id, { resolve, reject }));
    });
  }

  function subscribe(channel: string, call: Listener): () => void {
    const own = { call };
    const all = listeners.get(channel) ?? new Set();
    listeners.set(channel, all.add(own));
    if (all.size === 1 && socket.readyState === WebSocket.OPEN) post({ kind: 'listen', channel });
    return () => all.delete(own);
  }

  /** Packs at once, so that the host gets the values as they were at the call. */
  function post(message: MessageToHost, onSend?: () => void): void {
    const isOpen = socket.readyState === WebSocket.OPEN;
    const frames = packMessage(message).map(frame => (isOpen || typeof frame === 'string' ? frame : frame.slice()));
    const send = (): void => {
      onSend?.();
      for (const frame of frames) socket.send(frame);
    };
    if (isOpen) send();
    else waiting.add(send);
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
}
