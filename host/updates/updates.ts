import { createHash } from 'node:crypto';
import { arch, release } from 'node:os';
import { messageOf } from '../../src/lib/errors';
import { isRecord, textOr } from '../../src/lib/records';
import type { UpdateCheckResult } from '../../src/types/updates';
import type { Dispose, Host } from '../context';
import { compareVersions } from './compareVersions';

interface Needs {
  /** Of the version service. Without one nothing is ever asked. */
  address: string;
  intervalHours: number;
  /** Names this installation. The service sees only a digest of it. */
  getDeviceId(): string;
}

type Reason = 'launch' | 'periodic' | 'manual';

const afterStartMs = 5000;
const answerWithinMs = 10_000;
const hourMs = 60 * 60 * 1000;

/** Asks the maker's version service for a newer version: soon after the start, then every day, and when a page wants to know. */
export function registerUpdates({ app, bridge, log, platform, windows }: Host, { address, intervalHours, getDeviceId }: Needs): Dispose {
  /** The project window's page can be told. Until then a notice waits for it. */
  let isHeard = false;
  let notice: UpdateCheckResult | null = null;

  async function check(reason: Reason): Promise<UpdateCheckResult> {
    const failed = { updateAvailable: false as const, currentVersion: app.version, error: 'Failed to check for updates' };
    if (!address) return failed;
    const answer = await ask(reason);
    const latestVersion = answer && textOr(answer['latestVersion'], textOr(answer['version'], undefined));
    if (!latestVersion) return failed;
    const updateAvailable = compareVersions(app.version, latestVersion) < 0;
    log.info(updateAvailable ? `[Update] Update available: ${app.version} -> ${latestVersion}` : '[Update] App is up to date');
    const message = typeof answer['message'] === 'object' ? answer['message'] : null;
    return { updateAvailable, currentVersion: app.version, latestVersion, releaseNotes: textOr(answer['releaseNotes'], ''), message };
  }

  async function ask(reason: Reason): Promise<Record<string, unknown> | undefined> {
    try {
      const response = await fetch(`${address}?platform=${platform === 'darwin' ? 'mac' : 'win'}`, {
        headers: { Accept: 'application/json', ...describe(reason) },
        signal: AbortSignal.timeout(answerWithinMs),
      });
      if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`);
      const answer: unknown = await response.json();
      return isRecord(answer) ? answer : undefined;
    } catch (cause) {
      log.error('[Update] Failed to fetch version info:', messageOf(cause));
      return undefined;
    }
  }

  function describe(reason: Reason): Record<string, string> {
    return {
      'X-Kestrolia-Version': app.version,
      ...installation(),
      'X-Kestrolia-Reason': reason,
      'X-Kestrolia-OS': [platform, release(), arch()].join('/'),
    };
  }

  function installation(): Record<string, string> {
    try {
      return { 'X-Kestrolia-Install': createHash('sha256').update(getDeviceId()).digest('hex').slice(0, 16) };
    } catch {
      return {}; // the service then counts one less
    }
  }

  async function lookOut(reason: Reason): Promise<void> {
    const result = await check(reason);
    if (!result.updateAvailable) return;
    const page = windows.getMainWindow();
    if (isHeard && page?.isOpen) page.send('updates:available', result);
    else notice = result;
  }

  bridge.handle('updates:check', () => check('manual'));
  bridge.handle('updates:take-notice', page => {
    if (page.kind !== 'project') return null;
    const waiting = notice;
    [isHeard, notice] = [true, null];
    return waiting;
  });

  if (!address) return () => undefined;
  const first = setTimeout(() => void lookOut('launch'), afterStartMs);
  const daily = setInterval(() => void lookOut('periodic'), intervalHours * hourMs);
  log.info(`[Update] Periodic update checks started (every ${intervalHours} hours)`);
  return () => {
    clearTimeout(first);
    clearInterval(daily);
  };
}
