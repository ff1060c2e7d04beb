import type { LayoutFitPolicy } from '../lib/justified/fitPolicy';

/** The user's settings that changes to a project follow. */
export interface EditingSettings {
  /** Going on from the last spread adds one. */
  addSpreadOnArrow: boolean;
  autosaveOnSpreadTurn: boolean;
  autoSwitchTemplateOnRemove: boolean;
  pageRemovalBehavior: 'replace-spread' | 'preserve-opposite';
  resetImageTransformsOnTemplateSwitch: boolean;
  resetToCoverOnTemplateSwitch: boolean;
  resetTransformsOnImageSwap: boolean;
  layoutFitPolicy: LayoutFitPolicy;
  /** Show the spread on which photos were dropped. */
  navigateAfterDrop: boolean;
}

/** As every user starts. */
export const usualEditingSettings: EditingSettings = {
  addSpreadOnArrow: true,
  autosaveOnSpreadTurn: true,
  autoSwitchTemplateOnRemove: true,
  pageRemovalBehavior: 'replace-spread',
  resetImageTransformsOnTemplateSwitch: true,
  resetToCoverOnTemplateSwitch: true,
  resetTransformsOnImageSwap: true,
  layoutFitPolicy: 'best',
  navigateAfterDrop: true,
};
