import { createStore } from 'zustand/vanilla';
import { settingsTable, type SettingName, type UserSettings } from './settingsTable';

const keyPrefix = 'userSetting_';
const names = Object.keys(settingsTable) as SettingName[];

/** Settings that earlier versions had. */
const retired = ['aspectAwarePlacement', 'imagePlacementMode', 'imagePlacementOnRemove', 'useTemplateContainModeByDefault'];

/**
 * The values of one window, read at once from the storage that all windows share. A change is stored as it is made. Without
 * storage they last as long as the program.
 */
export function createSettingsStore(storage: Storage | undefined) {
  for (const name of retired) storage?.removeItem(keyPrefix + name);
  /** What lies beneath the values that hold for a while. */
  let covered: Partial<UserSettings> = {};
  const state = createStore<UserSettings>(() => Object.fromEntries(names.map(name => [name, load(name)])) as unknown as UserSettings);

  function load(name: SettingName): unknown {
    const text = storage?.getItem(keyPrefix + name) ?? null;
    if (text === null) return name === 'trayLayout' ? earlierTrayLayout() : settingsTable[name].initial;
    const value = settingsTable[name].read(text) ?? settingsTable[name].initial;
    if (textOf(name, value) !== text) store(name, value);
    return value;
  }

  /** Earlier versions stored the photo tray's edge alone. */
  function earlierTrayLayout(): UserSettings['trayLayout'] {
    return storage?.getItem(`${keyPrefix}imageTrayPosition`) === 'bottom' ? 'swapped' : 'default';
  }

  function set<Name extends SettingName>(name: Name, value: UserSettings[Name]): void {
    if (state.getState()[name] === value) return;
    state.setState({ [name]: value } as Partial<UserSettings>);
    if (name in covered) return;
    store(name, value);
    if (name === 'trayLayout') storage?.removeItem(`${keyPrefix}imageTrayPosition`);
  }

  /** Other values for a while. What the user changes in them meanwhile ends with them; the answer ends it. */
  function cover(values: Partial<UserSettings>): () => void {
    covered = Object.fromEntries(Object.keys(values).map(name => [name, state.getState()[name as SettingName]]));
    state.setState(values);
    return () => {
      const before = covered;
      covered = {};
      state.setState(before);
    };
  }

  function store(name: SettingName, value: unknown): void {
    try {
      storage?.setItem(keyPrefix + name, textOf(name, value));
    } catch (cause) {
      console.warn(`[Settings] ${name} could not be stored:`, cause); // it holds until the program ends
    }
  }

  /** Another window stored a value. One that can't be used changes nothing here. */
  function follow({ key, newValue }: Pick<StorageEvent, 'key' | 'newValue'>): void {
    const name = names.find(candidate => keyPrefix + candidate === key);
    const value = name && newValue !== null ? settingsTable[name].read(newValue) : undefined;
    if (name === undefined || value === undefined) return;
    if (name in covered) covered = { ...covered, [name]: value };
    else state.setState({ [name]: value } as Partial<UserSettings>);
  }

  return { state, set, cover, follow };
}

function textOf(name: SettingName, value: unknown): string {
  return (settingsTable[name].write as (value: unknown) => string)(value);
}
