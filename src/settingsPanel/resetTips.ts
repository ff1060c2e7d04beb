import { notify } from '../lib/notify';
import { setUserSetting } from '../settings/userSettings';

const toldByName = ['onboarding_completed', 'hasCompletedOnboarding', 'showOnboardingTooltips'];

/** Tips that were dismissed, for now or for good, are shown again. */
export function resetTips(): void {
  for (const storage of [localStorage, sessionStorage]) {
    const keys = Object.keys(storage).filter(key => /tooltip.*dismissed/i.test(key) || toldByName.some(name => key.includes(name)));
    for (const key of keys) storage.removeItem(key);
  }
  setUserSetting('showOnboardingTooltips', true);
  notify('success', 'Onboarding tooltips have been reset.');
}
