import { expect, test } from 'vitest';
import { createMessageReader, packMessage, type MessageToHost } from './bridgeMessages';

function carry(message: MessageToHost): unknown {
  const received: unknown[] = [];
  const read = createMessageReader(value => received.push(value));
  for (const frame of packMessage(message)) read(frame);
  expect(received).toHaveLength(1);
  return received[0];
}

test('byte arrays arrive as bytes, each in its place', () => {
  const pixels = new Uint8ClampedArray([1, 2, 3]);
  const args = { 0: 'book.pdf', 1: { pages: [{ data: new Uint8Array([4, 5]) }, { data: pixels }], title: 'Anna & Ben' } };
  const received = carry({ kind: 'request', id: 7, channel: 'file:savePdf', args });
  expect(received).toEqual({
    kind: 'request',
    id: 7,
    channel: 'file:savePdf',
    args: { 0: 'book.pdf', 1: { pages: [{ data: new Uint8Array([4, 5]) }, { data: new Uint8Array([1, 2, 3]) }], title: 'Anna & Ben' } },
  });
  expect(args[1].pages[1]?.data).toBe(pixels); // the sender's own value stays as it was
});

test('an argument that was left out stays missing, null stays null', () => {
  const { args } = carry({ kind: 'request', id: 1, channel: 'c', args: { 0: undefined, 1: null } }) as { args: object };
  expect(args).toStrictEqual({ 1: null });
});

test('an error keeps its message', () => {
  const { payload } = carry({ kind: 'send', channel: 'c', payload: { cause: new RangeError('too far') } }) as { payload: { cause: object } };
  expect(payload.cause).toMatchObject({ name: 'RangeError', message: 'too far' });
});
