import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { hostBridge } from '../window/hostBridge';
import { watchKeys } from '../window/keys';

const unlockedKey = 'kestrolia-dev-tools-unlocked';
const enabledKey = 'kestrolia-dev-tools-enabled';

/** The form of the unlock code. Only the host can tell whether a code is the right one. */
const codeForm = /[a-z]{2}\.\d{12}\.[a-z]{2}$/;
const codeLength = 18;

const state = createStore(readStorage);

function readStorage() {
  const isUnlocked = localStorage.getItem(unlockedKey) === 'true';
  return { isUnlocked, devToolsEnabled: isUnlocked && localStorage.getItem(enabledKey) === 'true' };
}

/** `devToolsEnabled` shows developer features, `isUnlocked` the switch for them. */
export function useDevTools(): ReturnType<typeof readStorage> {
  return useStore(state);
}

export function areDevToolsEnabled(): boolean {
  return state.getState().devToolsEnabled;
}

export function setDevToolsEnabled(enabled: boolean): void {
  if (!state.getState().isUnlocked) return;
  localStorage.setItem(enabledKey, String(enabled));
  state.setState({ devToolsEnabled: enabled });
  void hostBridge().setDevToolsEnabled(enabled);
}

/** Listens for the unlock code, typed anywhere but in a password field, and follows the other window. */
export function startDevTools(onUnlocked: () => void): void {
  let typed = '';
  addEventListener('storage', ({ key }) => {
    if (key === unlockedKey || key === enabledKey) state.setState(readStorage());
  });
  watchKeys(({ type, key, target }) => {
    if (type === 'keyup' || !/^[a-z\d.]$/i.test(key) || (target instanceof HTMLInputElement && target.type === 'password')) return;
    typed = (typed + key.toLowerCase()).slice(-codeLength);
    if (codeForm.test(typed) && !state.getState().isUnlocked) void unlock(typed);
  });
  void hostBridge()
    .setDevToolsEnabled(state.getState().devToolsEnabled)
    .then(answer => answer.success || lock());

  async function unlock(code: string): Promise<void> {
    const answer = await hostBridge().unlockDevTools(code);
    if (!answer.success) return;
    localStorage.setItem(unlockedKey, 'true');
    state.setState({ isUnlocked: true });
    setDevToolsEnabled(true);
    onUnlocked();
  }
}

/** The host, whose word counts, knows of no unlocking: this build has another code. */
function lock(): void {
  localStorage.removeItem(unlockedKey);
  localStorage.removeItem(enabledKey);
  state.setState(readStorage());
}
