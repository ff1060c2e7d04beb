import { spawn } from 'node:child_process';
import { once } from 'node:events';

export interface Keyring {
  /** What a program needs in its environment to find it. */
  env: Record<string, string>;
  close(): void;
}

/** A keeper of secrets as desktops have one, unlocked, on a message bus of its own. It keeps its files in the given home folder. */
export async function openKeyring(home: string): Promise<Keyring> {
  const open = 'printf secret | gnome-keyring-daemon --unlock --components=secrets >/dev/null && echo "$DBUS_SESSION_BUS_ADDRESS" && exec cat';
  const session = spawn('dbus-run-session', ['--', 'sh', '-c', open], { env: { ...process.env, HOME: home, XDG_DATA_HOME: home, XDG_RUNTIME_DIR: home }, stdio: ['pipe', 'pipe', 'ignore'] });
  const [address] = (await once(session.stdout, 'data')) as [Buffer];
  return { env: { DBUS_SESSION_BUS_ADDRESS: address.toString().trim() }, close: () => session.stdin.end() };
}
