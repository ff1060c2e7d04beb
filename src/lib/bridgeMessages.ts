/**
 * What travels between a page and the host: one text frame for each message, then one binary frame for each
 * byte array in it. Bytes as text would cost seconds where this takes milliseconds.
 */
export type MessageToHost =
  | { kind: 'request'; id: number; channel: string; args: Record<number, unknown> }
  | { kind: 'send'; channel: string; payload?: unknown }
  /** The page now has a listener for this event. */
  | { kind: 'listen'; channel: string };

export type MessageToPage =
  | { kind: 'answer'; id: number; value?: unknown }
  | { kind: 'failure'; id: number; message: string }
  | { kind: 'event'; channel: string; payload?: unknown };

type Path = (string | number)[];

interface Envelope {
  message: unknown;
  /** Where the byte arrays that follow belong, in their order. */
  bytes: Path[];
}

export function packMessage(message: MessageToHost | MessageToPage): [text: string, ...bytes: Uint8Array<ArrayBuffer>[]] {
  const frames: Uint8Array<ArrayBuffer>[] = [];
  const bytes: Path[] = [];
  const withoutBytes = takeBytes(message, [], (path, frame) => {
    bytes.push(path);
    frames.push(frame);
  });
  return [JSON.stringify({ message: withoutBytes, bytes } satisfies Envelope), ...frames];
}

/** Takes frames as they arrive and hands on each message once it is whole. */
export function createMessageReader<Message>(onMessage: (message: Message) => void): (frame: string | Uint8Array) => void {
  let open: Envelope | undefined;
  return frame => {
    if (typeof frame === 'string') open = JSON.parse(frame) as Envelope;
    else if (open) put(open.message, open.bytes.shift() ?? [], frame);
    if (open?.bytes.length !== 0) return;
    const { message } = open;
    open = undefined;
    onMessage(message as Message);
  };
}

/** The value with null in place of each byte array. What holds none is not copied. */
function takeBytes(value: unknown, path: Path, take: (path: Path, frame: Uint8Array<ArrayBuffer>) => void): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (ArrayBuffer.isView(value)) {
    take(path, new Uint8Array(value.buffer as ArrayBuffer, value.byteOffset, value.byteLength));
    return null;
  }
  if (value instanceof ArrayBuffer) {
    take(path, new Uint8Array(value));
    return null;
  }
  if (value instanceof Error) return { name: value.name, message: value.message, stack: value.stack };

  let copy: Record<string | number, unknown> | undefined;
  for (const [key, item] of Object.entries(value)) {
    if (typeof item !== 'object' || item === null) continue;
    const plain = takeBytes(item, [...path, key], take);
    if (plain === item) continue;
    copy ??= (Array.isArray(value) ? [...(value as unknown[])] : { ...value }) as Record<string, unknown>;
    copy[key] = plain;
  }
  return copy ?? value;
}

/** Only places that the message itself has can be filled. */
function put(target: unknown, path: Path, frame: Uint8Array): void {
  let holder = target as Record<string | number, unknown>;
  for (const [depth, key] of path.entries()) {
    if (!Object.hasOwn(holder, key)) return;
    if (depth === path.length - 1) holder[key] = frame;
    else holder = holder[key] as Record<string | number, unknown>;
  }
}
