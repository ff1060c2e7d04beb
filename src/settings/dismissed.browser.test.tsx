import { beforeEach, expect, test } from 'vitest';
import { type Dismissible, dismissForGood, dismissForNow, isDismissed, resetTips, type TipName } from './dismissed';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test.each<[Dismissible, string, string]>([
  ['saveLocation', '', 'kestrolia-folder-dialog-dismissed'],
  ['coverComp', '', 'userSetting_coverProofingNoticeDismissed'],
  ['coverEditing', '', 'userSetting_coverEditHelpNoticeDismissed'],
  ['overlaps', '', 'overlapWarningDismissedPermanently'],
  ['detectionComplete', '', 'userSetting_dontShowDetectionCompleteDialog'],
  ['copyOfClientMail', 'anna', 'proofingCcWarningDismissed_anna'],
])('the notice %s of %s stays hidden by the name %s, whatever becomes of the tips', (notice, whose, name) => {
  dismissForGood(notice, whose);
  expect({ ...localStorage }).toEqual({ [name]: 'true' });
  resetTips();
  expect([isDismissed(notice, whose), localStorage.getItem(name)]).toEqual([true, 'true']);
});

test.each<[TipName, string, string, string]>([
  ['importPhotosTip', '', 'importImagesTooltipDismissedSession', 'importImagesTooltipDismissedPermanently'],
  ['swapTraysTip', '', 'swapTrayTooltipDismissedSession', 'swapTrayTooltipDismissedPermanently'],
  ['photosTrayTip', '', 'trayClosedTooltip_photos_DismissedSession', 'trayClosedTooltip_photos_DismissedPermanently'],
  ['spreadsTrayTip', '', 'trayClosedTooltip_spreads_DismissedSession', 'trayClosedTooltip_spreads_DismissedPermanently'],
  ['templatesTrayTip', '', 'trayClosedTooltip_templates_DismissedSession', 'trayClosedTooltip_templates_DismissedPermanently'],
  ['autoSwitchTip', '', 'autoSwitchTooltipDismissedSession', 'autoSwitchTooltipDismissedPermanently'],
  ['photoTip', 'cover', 'onboardingTooltipDismissed_cover', 'canvasPlaceholderTooltipDismissedPermanently'],
  ['layoutEditingTip', '', 'templateEditorTooltipDismissed', 'templateEditorTooltipDismissedPermanently'],
  ['backgroundEditingTip', '', 'backgroundEditTooltipDismissed', 'backgroundEditTooltipDismissedPermanently'],
])('%s of %s is hidden by the names %s and %s until the tips are reset', (tip, whose, forNow, forGood) => {
  for (const [dismiss, storage, name] of [
    [dismissForNow, sessionStorage, forNow],
    [dismissForGood, localStorage, forGood],
  ] as const) {
    dismiss(tip, whose);
    expect([{ ...storage }, isDismissed(tip, whose)]).toEqual([{ [name]: 'true' }, true]);
    resetTips();
    expect(isDismissed(tip, whose)).toBe(false);
  }
});
