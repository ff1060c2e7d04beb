import { useStore } from 'zustand';
import { createSettingsStore } from './settingsStore';
import type { SettingName, UserSettings } from './settingsTable';

/** The one store of this window. (Tests and benchmarks of plain code run where there is no page.) */
const settings = createSettingsStore(globalThis.localStorage);
globalThis.addEventListener?.('storage', settings.follow);

export const setUserSetting = settings.set;
export const coverUserSettings = settings.cover;

/** For code outside components; components use `useUserSetting`. */
export function userSetting<Name extends SettingName>(name: Name): UserSettings[Name] {
  return settings.state.getState()[name];
}

export function useUserSetting<Name extends SettingName>(name: Name): UserSettings[Name] {
  return useStore(settings.state, state => state[name]);
}

/** Calls the listener with every new value; the answer stops it. */
export function onUserSettingChange<Name extends SettingName>(name: Name, listener: (value: UserSettings[Name]) => void): () => void {
  return settings.state.subscribe((now, before) => {
    if (now[name] !== before[name]) listener(now[name]);
  });
}
