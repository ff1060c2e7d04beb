import { createHash } from 'node:crypto';
import { fail } from '../../src/types/results';
import type { Host } from '../context';

interface DevToolsLock {
  /** Unlocked and switched on: the menu shows its developer entries, and their keys work. */
  readonly isOpen: boolean;
}

/**
 * Whether the browser's developer tools may be used. Development builds have them from the start. In a packaged build the page
 * sends the code that the user typed, once for all later starts; `unlockDigest` is its SHA-256 as lower-case hexadecimal, and
 * without one the lock stays closed.
 */
export function createDevToolsLock({ bridge, log, isPackaged, preferences }: Host, unlockDigest: string, onSwitched: () => void): DevToolsLock {
  let isUnlocked = !isPackaged || (unlockDigest !== '' && preferences.get('devToolsUnlockedBy') === unlockDigest);
  let isEnabled = !isPackaged;

  bridge.handle('devtools:unlock', async (page, code: unknown) => {
    if (code && createHash('sha256').update(String(code)).digest('hex') !== unlockDigest) {
      log.warn('[DevTools] Invalid unlock attempt');
      return fail('Invalid code');
    }
    if (!code && !isUnlocked) {
      log.warn('[DevTools] Unlock attempt without secret code');
      return fail('Secret required');
    }
    if (!isUnlocked) {
      isUnlocked = true;
      preferences.set('devToolsUnlockedBy', unlockDigest);
      log.info('[DevTools] DevTools unlocked');
      page.openDevTools().catch((cause: unknown) => log.warn('[DevTools] Not opened:', cause));
    }
    return { success: true };
  });

  bridge.handle('devtools:setEnabled', (_page, enabled: unknown) => {
    if (!isUnlocked) return fail('Dev tools not unlocked');
    isEnabled = enabled === true;
    onSwitched();
    return { success: true };
  });

  return {
    get isOpen() {
      return isUnlocked && isEnabled;
    },
  };
}
