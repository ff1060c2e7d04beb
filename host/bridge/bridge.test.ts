import { EventEmitter } from 'node:events';
import { expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { createFakeHost } from '../../test/fakeHost';
import { createMessageReader, packMessage, type MessageToPage } from '../../src/lib/bridgeMessages';
import { createBridge } from './bridge';

test('an answer that can not be packed fails, so that the page does not wait for ever', async () => {
  const { log, windows } = createFakeHost();
  const bridge = createBridge(log);
  bridge.handle('dialog:loadProject', (_page, filePath) => {
    const data: unknown = JSON.parse('['.repeat(50_000) + ']'.repeat(50_000));
    return { success: true, data, filePath, projectDirectoryPath: '/' };
  });
  const answers: MessageToPage[] = [];
  const socket = Object.assign(new EventEmitter(), { readyState: 1, OPEN: 1, send: createMessageReader<MessageToPage>(answer => answers.push(answer)) });
  bridge.connect(windows.getMainWindow()!, socket as unknown as WebSocket, () => undefined);
  const [question] = packMessage({ kind: 'request', id: 5, channel: 'dialog:loadProject', args: { 0: '/deep.ks' } });
  socket.emit('message', Buffer.from(question), false);
  await vi.waitFor(() => expect(answers).toMatchObject([{ kind: 'failure', id: 5 }]));
});
