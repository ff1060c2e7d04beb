import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { errorCode } from '../../src/lib/errors';
import { isFiniteNumber, isRecord } from '../../src/lib/records';
import type { Log, Preferences, UserPreferences } from '../context';
import { setAside } from '../files/setAside';
import { writeFileSafelySync } from '../files/writeFileSafely';
import { StartProblem } from '../shell/startProblem';

const defaults: UserPreferences = {
  lastProjectParentPath: null,
  hasInitializedDefaultFolder: false,
  hasInitializedReturnFolder: false,
  recentProjects: [],
  photoshopPath: null,
  externalEditors: [null, null, null],
  returnFolderPath: null,
  nonDestructiveEditing: true,
  proofToProjectMapping: {},
  unansweredProofs: {},
  libraryWindowState: { bounds: null, wasOpen: false },
  nativeThemeSource: undefined,
  devToolsUnlockedBy: null,
};

const isTextOrNull = (value: unknown): boolean => value === null || typeof value === 'string';
const isFlag = (value: unknown): boolean => typeof value === 'boolean';
const isPlace = (value: unknown): boolean => isRecord(value) && [value.x, value.y, value.width, value.height].every(isFiniteNumber);

/** Whether a stored value can be worked with. One that can't takes its default. */
const isSound: { readonly [Key in keyof UserPreferences]: (value: unknown) => boolean } = {
  lastProjectParentPath: isTextOrNull,
  hasInitializedDefaultFolder: isFlag,
  hasInitializedReturnFolder: isFlag,
  recentProjects: projects =>
    Array.isArray(projects) && projects.every(project => isRecord(project) && [project.name, project.path].every(text => typeof text === 'string')),
  photoshopPath: isTextOrNull,
  externalEditors: Array.isArray,
  returnFolderPath: isTextOrNull,
  nonDestructiveEditing: isFlag,
  proofToProjectMapping: isRecord,
  unansweredProofs: isRecord,
  libraryWindowState: state => isRecord(state) && (state.bounds === null || isPlace(state.bounds)),
  nativeThemeSource: theme => theme === 'dark' || theme === 'light',
  devToolsUnlockedBy: isTextOrNull,
};

/**
 * Opens "user-preferences.json" in the user data folder. Fails when the folder can't be written, since then nothing of the
 * program works; a later write that fails (a full disk) is logged, and the value holds until the program ends.
 */
export function createPreferences(userDataFolder: string, log: Log): Preferences {
  mkdirSync(userDataFolder, { recursive: true });
  const file = join(userDataFolder, 'user-preferences.json');
  const stored = readStored(file, log);
  let values = { ...defaults, ...soundPartOf(stored) };
  const save = (): void => writeFileSafelySync(file, `${JSON.stringify(values, null, 2)}\n`);
  if (JSON.stringify(values) !== JSON.stringify(stored)) save();

  const preferences: Preferences = {
    get: key => values[key],
    set(key, value) {
      values = { ...values, [key]: value };
      try {
        save();
      } catch (cause) {
        log.error('[Main Process] Preferences not written:', cause);
      }
    },
  };
  moveLegacyEditor(preferences, log);
  return preferences;
}

/** Without the values that are damaged; with those that this version doesn't know. */
function soundPartOf(stored: object): Partial<UserPreferences> {
  return Object.fromEntries(Object.entries(stored).filter(([key, value]) => !Object.hasOwn(isSound, key) || isSound[key as keyof UserPreferences](value)));
}

/** A file that isn't a JSON object is set aside. */
function readStored(file: string, log: Log): object {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (cause) {
    if (errorCode(cause) === 'ENOENT') return {};
    throw new StartProblem(`Kestrolia Designer can't read its settings in ${file}. Please check the file's permissions.`);
  }
  try {
    const parsed: unknown = JSON.parse(text);
    if (isRecord(parsed)) return parsed;
  } catch {
    // set aside below
  }
  log.warn('[Main Process] The preferences were damaged and start anew. The old file is now', setAside(file));
  return {};
}

/** Older versions knew a single external editor. It becomes the first of the three, unless one of them is set. */
function moveLegacyEditor(preferences: Preferences, log: Log): void {
  const legacy = preferences.get('photoshopPath');
  const editors: unknown = preferences.get('externalEditors');
  if (!legacy || (Array.isArray(editors) && editors.some(Boolean))) return;
  preferences.set('externalEditors', [legacy, null, null]);
  preferences.set('photoshopPath', null);
  log.info('[Main Process] Migrated legacy Photoshop path to external editor slot 1.');
}
