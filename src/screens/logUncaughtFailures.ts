import { messageOf } from '../lib/errors';
import { hostBridge } from '../window/hostBridge';

/** Writes what nobody caught to the program's log file. The page goes on, and its console reports as usual. */
export function logUncaughtFailures(): void {
  addEventListener('error', ({ message, filename, lineno, colno, error }) => {
    log('Uncaught error:', message, `\nSource: ${filename}:${lineno}:${colno}`, stackOf(error));
  });
  addEventListener('unhandledrejection', ({ reason }: { reason: unknown }) => {
    log('Unhandled promise rejection:', messageOf(reason), stackOf(reason));
  });
}

function log(...lines: string[]): void {
  hostBridge()
    .log.error(...lines)
    .catch(() => undefined); // the host has gone, and the log with it
}

function stackOf(cause: unknown): string {
  return cause instanceof Error && cause.stack ? `\nStack: ${cause.stack}` : '';
}
