import type { Host } from '../context';

/** Warnings and errors of the pages go into the same file. */
export function registerPageLog({ bridge, log }: Host): void {
  bridge.handle('log:warn', (_page, ...values) => log.warn('[Renderer]', ...values));
  bridge.handle('log:error', (_page, ...values) => log.error('[Renderer]', ...values));
}
