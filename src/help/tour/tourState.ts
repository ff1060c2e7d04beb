import { setUserSetting } from '../../settings/userSettings';

let isReplay = false;

/** The user has asked for the tour: Escape may end it. */
export function isTourReplay(): boolean {
  return isReplay;
}

/** Shows the tour again. */
export function replayTour(): void {
  isReplay = true;
  setUserSetting('hasCompletedOnboarding', false);
}

export function endTour(): void {
  isReplay = false;
  setUserSetting('hasCompletedOnboarding', true);
}
