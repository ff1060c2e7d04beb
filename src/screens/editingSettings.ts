import type { EditingSettings } from '../project/editingSettings';
import { userSetting } from '../settings/userSettings';

/** What the user has set, for the changes that follow it. */
export function editingSettings(): EditingSettings {
  return {
    addSpreadOnArrow: userSetting('addSpreadOnArrow'),
    autosaveOnSpreadTurn: userSetting('autosaveOnSpreadTurn'),
    autoSwitchTemplateOnRemove: userSetting('autoSwitchTemplateOnRemove'),
    pageRemovalBehavior: userSetting('pageRemovalBehavior'),
    resetImageTransformsOnTemplateSwitch: userSetting('resetImageTransformsOnTemplateSwitch'),
    resetToCoverOnTemplateSwitch: userSetting('resetToCoverOnTemplateSwitch'),
    resetTransformsOnImageSwap: userSetting('resetTransformsOnImageSwap'),
    layoutFitPolicy: userSetting('layoutFitPolicy'),
    navigateAfterDrop: userSetting('navigateAfterDrop'),
  };
}
