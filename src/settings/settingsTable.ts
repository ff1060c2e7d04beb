import { clamp } from '../lib/records';
import { lengthUnits } from '../lib/units';

/** One setting: its value at first, and its text in the page's storage. `read` answers undefined for a text that it can't use. */
interface Setting<Value> {
  initial: Value;
  read(text: string): Value | undefined;
  write(value: Value): string;
}

/** Every user setting, one a line. Each is kept under `userSetting_<name>`; stored forms and names stay as they are. */
export const settingsTable = {
  // the whole program
  theme: bareChoice('light', ['light', 'dark']),
  units: choice('in', lengthUnits),
  headerTitleDisplay: choice('vendor', ['vendor', 'project']),
  trayLayout: bareChoice('default', ['default', 'swapped']), // which edges of the editor hold photo tray and spreads tray
  hasCompletedOnboarding: flag(false),
  showOnboardingTooltips: flag(true),

  // photo library
  showFilenames: flag(true),
  showEndOfFilename: flag(true), // shortened names show their end
  showRatingFilter: flag(true),
  showColorLabelsFilter: flag(true),
  showFolderNames: flag(false),
  photoLibraryGroupByFolder: flag(false),
  photoLibraryDisplayMode: bareChoice('unused', ['unused', 'all']),
  photoLibrarySortBy: bareChoice('name', ['modified', 'name', 'timeTaken']),
  photoLibrarySortDirection: bareChoice('asc', ['asc', 'desc']),

  // spreads and templates
  addSpreadOnArrow: flag(true), // moving right from the last spread adds one
  autosaveOnSpreadTurn: flag(true),
  autoSwitchTemplateOnRemove: flag(true),
  pageRemovalBehavior: choice('replace-spread', ['replace-spread', 'preserve-opposite']),
  resetImageTransformsOnTemplateSwitch: flag(true),
  resetToCoverOnTemplateSwitch: flag(true),
  resetTransformsOnImageSwap: flag(true),
  templatePreviewOnHover: flag(true),
  layoutFitPolicy: choice('best', ['off', 'best']),
  favoriteTemplates: textList(),
  navigateAfterDrop: flag(true),

  // photos on the canvas
  keepFramesFilledOnRotate: flag(true),
  autoCoverNearEdges: flag(true),
  cornerRoundingEnabled: flag(true),
  showFitModeToggle: flag(false),
  showImageNameOnHover: flag(false),
  showEndOfImageName: flag(false),
  showQualityIndicators: flag(true),
  dpiWarningThresholdPercent: wholeNumber(70, 50, 70),
  projectBackgroundImageOpacity: decimal(1, 0, 1),
  subjectDetectionEnabled: flag(false),

  // guides and helpers of the canvas
  showBookGutter: flag(true),
  showCoverSpineGuides: flag(false),
  showBleedArea: flag(false),
  bleedAreaMode: bareChoice('hide', ['hide', 'indicate', 'ignore']),
  showSafetyMargin: flag(false),
  showBleedLines: flag(false),
  showOnScreenTemplateControls: flag(true),
  showAdjacentSpreadDropZones: flag(true),
  showVisualDropChoice: flag(true),
  showDragIcon: flag(true),
  snapGuideMasterEnabled: flag(true),
  snapGuideGutterEdge: flag(true),
  snapGuideCenter: flag(true),
  snapGuideGutterSymmetry: flag(true),
  snapGuideCanvasEdge: flag(true),
  snapGuidePlaceholder: flag(true),
  snapGuideEqualSpacing: flag(true),
  snapGuideEqualMargin: flag(true),
  templateEditorForceBleedSettings: flag(true),
};

type SettingsTable = typeof settingsTable;
export type SettingName = keyof SettingsTable;
export type UserSettings = { [Name in SettingName]: SettingsTable[Name]['initial'] };

function flag(initial: boolean): Setting<boolean> {
  return stored(initial, value => (typeof value === 'boolean' ? value : undefined));
}

function choice<const Value extends string>(initial: NoInfer<Value>, choices: readonly Value[]): Setting<Value> {
  return stored(initial, value => choices.find(choice => choice === value));
}

/** A choice that is stored without quotes. */
function bareChoice<const Value extends string>(initial: NoInfer<Value>, choices: readonly Value[]): Setting<Value> {
  return { initial, read: text => choices.find(choice => choice === text), write: value => value };
}

function textList(): Setting<readonly string[]> {
  return stored<readonly string[]>([], value => (Array.isArray(value) && value.every(item => typeof item === 'string') ? value : undefined));
}

function wholeNumber(initial: number, min: number, max: number): Setting<number> {
  return numberBetween(initial, min, max, text => Number.parseInt(text, 10));
}

function decimal(initial: number, min: number, max: number): Setting<number> {
  return numberBetween(initial, min, max, Number.parseFloat);
}

function numberBetween(initial: number, min: number, max: number, parse: (text: string) => number): Setting<number> {
  return {
    initial,
    read: text => {
      const value = parse(text);
      return Number.isNaN(value) ? undefined : clamp(value, min, max);
    },
    write: String,
  };
}

/** Kept as JSON. */
function stored<Value>(initial: Value, check: (value: unknown) => Value | undefined): Setting<Value> {
  return {
    initial,
    read: text => {
      try {
        return check(JSON.parse(text));
      } catch {
        return undefined; // not JSON: as good as absent
      }
    },
    write: value => JSON.stringify(value),
  };
}
