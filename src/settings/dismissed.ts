import { notify } from '../window/notify';
import { setUserSetting } from './userSettings';

/**
 * What users needn't see again, one a line, and under which names that is stored: until the window closes, or for good.
 * Users have these names, so they stay as they are. "*" stands for whose it is. Resetting the tips forgets all that have "tooltip" in them.
 */
const storedNames = {
  saveLocation: { forGood: 'kestrolia-folder-dialog-dismissed' },
  coverComp: { forGood: 'userSetting_coverProofingNoticeDismissed' },
  coverEditing: { forGood: 'userSetting_coverEditHelpNoticeDismissed' },
  overlaps: { forGood: 'overlapWarningDismissedPermanently' },
  detectionComplete: { forGood: 'userSetting_dontShowDetectionCompleteDialog' },
  copyOfClientMail: { forGood: 'proofingCcWarningDismissed_*' }, // the user's account

  importPhotosTip: { forNow: 'importImagesTooltipDismissedSession', forGood: 'importImagesTooltipDismissedPermanently' },
  swapTraysTip: { forNow: 'swapTrayTooltipDismissedSession', forGood: 'swapTrayTooltipDismissedPermanently' },
  photosTrayTip: { forNow: 'trayClosedTooltip_photos_DismissedSession', forGood: 'trayClosedTooltip_photos_DismissedPermanently' },
  spreadsTrayTip: { forNow: 'trayClosedTooltip_spreads_DismissedSession', forGood: 'trayClosedTooltip_spreads_DismissedPermanently' },
  templatesTrayTip: { forNow: 'trayClosedTooltip_templates_DismissedSession', forGood: 'trayClosedTooltip_templates_DismissedPermanently' },
  autoSwitchTip: { forNow: 'autoSwitchTooltipDismissedSession', forGood: 'autoSwitchTooltipDismissedPermanently' },
  photoTip: { forNow: 'onboardingTooltipDismissed_*', forGood: 'canvasPlaceholderTooltipDismissedPermanently' }, // the beginning of the spread's id
  layoutEditingTip: { forNow: 'templateEditorTooltipDismissed', forGood: 'templateEditorTooltipDismissedPermanently' },
  backgroundEditingTip: { forNow: 'backgroundEditTooltipDismissed', forGood: 'backgroundEditTooltipDismissedPermanently' },
} satisfies Record<string, { forNow?: string; forGood: string }>;

type StoredNames = typeof storedNames;
export type Dismissible = keyof StoredNames;
export type TipName = { [Name in Dismissible]: StoredNames[Name] extends { forNow: string } ? Name : never }[Dismissible];

export function isDismissed(what: Dismissible, whose = ''): boolean {
  const names: { forNow?: string; forGood: string } = storedNames[what];
  const isStored = (storage: Storage, name: string): boolean => storage.getItem(withOwner(name, whose)) === 'true';
  return isStored(localStorage, names.forGood) || (names.forNow !== undefined && isStored(sessionStorage, names.forNow));
}

/** Until the window closes. */
export function dismissForNow(tip: TipName, whose = ''): void {
  sessionStorage.setItem(withOwner(storedNames[tip].forNow, whose), 'true');
}

/** The user has ticked "Don't show this again". */
export function dismissForGood(what: Dismissible, whose = ''): void {
  localStorage.setItem(withOwner(storedNames[what].forGood, whose), 'true');
}

function withOwner(name: string, whose: string): string {
  return name.replace('*', () => whose);
}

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
