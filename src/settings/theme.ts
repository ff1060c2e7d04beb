import { hostBridge } from '../window/hostBridge';
import { onUserSettingChange, setUserSetting, userSetting } from './userSettings';

/** Keeps page and system frame in the theme of the settings. Called once a window. */
export function startTheme(): void {
  showTheme(userSetting('theme'));
  onUserSettingChange('theme', showTheme);
}

export function toggleTheme(): void {
  setUserSetting('theme', userSetting('theme') === 'dark' ? 'light' : 'dark');
}

function showTheme(theme: 'light' | 'dark'): void {
  document.documentElement.classList.toggle('dark', theme === 'dark');
  hostBridge()
    .setTitleBarTheme(theme)
    .catch((cause: unknown) => console.warn('Failed to set title bar theme:', cause)); // the page has its theme all the same
}
