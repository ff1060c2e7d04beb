/*
 * Tells the user of newer versions along two paths that meet in announce: results that come from
 * the host unasked, and a check that the user starts. Only the second also reports failure or that
 * nothing is new. All the notices share one id.
 */
import type { UpdateCheckResult } from '../types/updates';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';

const noticeMs = 10_000;
const id = 'update';

/** Tells of a newer version when the host has found one. Called once a window. */
export function startUpdateNotices(): void {
  // The listener is set before the waiting notice is fetched, so a result that arrives in between
  // is not missed.
  const host = hostBridge();
  host.onUpdateAvailable(result => void announce(result));
  void host.takeUpdateNotice().then(result => result && announce(result));
}

/** For a user who asks, and so hears of it too when there is none. */
export async function checkForUpdates(): Promise<void> {
  notify('loading', 'Checking for updates...', { id, durationMs: noticeMs });
  try {
    // Failure comes in two forms: a result with an "error", whose text is shown, or a call that
    // throws or rejects, which ends in the catch.
    const result = await hostBridge().checkForUpdates!();
    if ('error' in result) notify('error', 'Update check failed', { id, detail: result.error, durationMs: noticeMs });
    else if (result.updateAvailable) await announce(result);
    else notify('success', "You're up to date", { id, detail: `Kestrolia ${result.currentVersion} is the latest version.`, durationMs: 3500 });
  } catch {
    // Since announce is awaited above, a failure to get the app info is reported here too.
    notify('error', 'Update check failed', { id, detail: 'Could not connect to update server.', durationMs: noticeMs });
  }
}

async function announce(result: UpdateCheckResult): Promise<void> {
  // Results from the listener arrive unsorted, so errors and "nothing new" end here in silence.
  if ('error' in result || !result.updateAvailable) return;
  const info = await hostBridge().getAppInfo();
  // Without a download link the notice appears with no button.
  const download = info.links.download;
  notify('info', `Version ${result.latestVersion} available`, {
    id,
    detail: 'A new version of Kestrolia is ready to download.',
    durationMs: noticeMs,
    unasked: 'inTurn',
    ...(download && { action: { label: 'Download', run: () => void hostBridge().openExternalUrl(download) } }),
  });
}
