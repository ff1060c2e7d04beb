import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export interface Keyring {
  /** What a program needs in its environment to find it. */
  env: Record<string, string>;
  close(): Promise<void>;
}

/** Starts nothing by itself: a desktop's services would mount file systems in the keeper's folder. */
const plainBus = `<busconfig>
  <type>session</type>
  <listen>unix:tmpdir=/tmp</listen>
  <policy context="default"><allow send_destination="*" eavesdrop="true"/><allow eavesdrop="true"/><allow own="*"/></policy>
</busconfig>`;

/** A keeper of secrets as desktops have one, unlocked, on a message bus of its own. */
export async function openKeyring(): Promise<Keyring> {
  const home = mkdtempSync(join(tmpdir(), 'kestrolia-keyring-'));
  const open = 'printf secret | gnome-keyring-daemon --unlock --components=secrets >/dev/null && echo "$DBUS_SESSION_BUS_ADDRESS" && exec cat';
  const config = join(home, 'bus.conf');
  writeFileSync(config, plainBus);
  const session = spawn('dbus-run-session', [`--config-file=${config}`, '--', 'sh', '-c', open], {
    env: { ...process.env, HOME: home, XDG_DATA_HOME: home, XDG_RUNTIME_DIR: home },
    stdio: ['pipe', 'pipe', 'ignore'],
  });
  const [address] = (await once(session.stdout, 'data')) as [Buffer];
  return {
    env: { DBUS_SESSION_BUS_ADDRESS: address.toString().trim() },
    async close() {
      session.stdin.end();
      await once(session, 'exit');
      rmSync(home, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 }); // the keeper goes a moment after its bus
    },
  };
}
