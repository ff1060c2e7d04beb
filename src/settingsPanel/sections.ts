import type { ReactNode } from 'react';
import type { Row } from './rows';
import { canvasSettings, helpSettings, librarySettings, navigationSettings, qualitySettings, userSettings } from './sections/userSettings';
import { coverSettings } from './sections/coverSettings';
import { developerSettings } from './sections/developerSettings';
import { externalSettings } from './sections/externalSettings';
import { pageNumberSettings } from './sections/pageNumberSettings';
import { projectSettings } from './sections/projectSettings';
import { proofingSettings } from './sections/proofingSettings';
import { subjectDetectionSettings } from './sections/subjectDetectionSettings';
import { placementSettings } from './sections/placementSettings';

export interface SettingsSection {
  key: string;
  title: string;
  /** The section that it is a part of, by its title. */
  partOf?: string;
  /** A help button beside the title. */
  help?: ReactNode;
  hint?: ReactNode;
  /** What users may call the settings in it, for the search. */
  words: string;
  /** False keeps it out of the search, its texts included. */
  isSearched?: false;
  rows: readonly Row[];
  /** Seen from when the panel opens; without it always. */
  useIsShown?(): boolean;
}

/** The whole panel, from top to bottom. */
export const sections: readonly SettingsSection[] = [
  projectSettings,
  proofingSettings,
  coverSettings,
  pageNumberSettings,
  userSettings,
  placementSettings,
  subjectDetectionSettings,
  librarySettings,
  qualitySettings,
  canvasSettings,
  navigationSettings,
  helpSettings,
  externalSettings,
  developerSettings,
];
