import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import type { BrowserEvent, DebuggingPipe } from './debuggingPipe';

export interface DevTools {
  /** Opens the browser's developer tools for a page, and answers the target that they are. */
  openDevTools(page: string): Promise<string>;
}

interface Opened {
  /** The tools' own window. */
  target: string;
  /** What they say to the page, and hear from it, belongs to this session. */
  session: string;
  server: WebSocketServer;
}

/**
 * A browser that was started for one program alone refuses to open its developer tools. But they are a page, which can be
 * opened like another one and then speaks with what it inspects through a socket. That socket is here, at an address that
 * nobody else knows, and leads on into the pipe.
 */
export function createDevTools(pipe: DebuggingPipe): DevTools & { handle(event: BrowserEvent): void } {
  const opened = new Set<Opened>();

  async function openDevTools(page: string): Promise<string> {
    const path = `/${randomUUID()}`;
    const server = new WebSocketServer({ host: '127.0.0.1', port: 0, path });
    await once(server, 'listening');
    const { sessionId: session } = await pipe.send<{ sessionId: string }>('Target.attachToTarget', { targetId: page, flatten: false });
    server.on('connection', socket =>
      socket.on('message', message => {
        pipe.send('Target.sendMessageToTarget', { sessionId: session, message: String(message) }).catch(() => socket.close()); // the page has gone
      }),
    );
    const url = `devtools://devtools/bundled/devtools_app.html?ws=127.0.0.1:${(server.address() as AddressInfo).port}${path}`;
    const { targetId: target } = await pipe.send<{ targetId: string }>('Target.createTarget', { url, newWindow: true });
    opened.add({ target, session, server });
    return target;
  }

  return {
    openDevTools,
    handle({ method, params }) {
      for (const tools of opened) {
        const { target, session, server } = tools;
        if (method === 'Target.receivedMessageFromTarget' && params.sessionId === session) {
          for (const socket of server.clients) socket.send(String(params.message));
        } else if (method === 'Target.detachedFromTarget' && params.sessionId === session) {
          pipe.send('Target.closeTarget', { targetId: target }).catch(() => undefined); // they go with their page
        } else if (method === 'Target.targetDestroyed' && params.targetId === target) {
          opened.delete(tools);
          server.close();
          pipe.send('Target.detachFromTarget', { sessionId: session }).catch(() => undefined);
        }
      }
    },
  };
}
