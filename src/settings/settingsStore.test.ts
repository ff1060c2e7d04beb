import { expect, test } from 'vitest';
import { createSettingsStore } from './settingsStore';
import { settingsTable } from './settingsTable';

function storageWith(values: Record<string, string>) {
  const items = new Map(Object.entries(values).map(([name, text]) => [`userSetting_${name}`, text]));
  return {
    items,
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, text: string) => void items.set(key, text),
    removeItem: (key: string) => void items.delete(key),
  } as unknown as Storage & { items: Map<string, string> };
}

test.each([
  { name: 'dpiWarningThresholdPercent', text: '90', value: 70, normalised: '70' },
  { name: 'dpiWarningThresholdPercent', text: '55', value: 55, normalised: '55' },
  { name: 'projectBackgroundImageOpacity', text: '-0.2', value: 0, normalised: '0' },
  { name: 'favoriteTemplates', text: '[1, 2]', value: [], normalised: '[]' },
  { name: 'headerTitleDisplay', text: 'project', value: 'vendor', normalised: '"vendor"' },
  { name: 'layoutFitPolicy', text: '"perfect"', value: 'best', normalised: '"best"' },
  { name: 'theme', text: 'dark', value: 'dark', normalised: 'dark' },
] as const)('$name stored as $text reads as $value', ({ name, text, value, normalised }) => {
  const storage = storageWith({ [name]: text });
  expect(createSettingsStore(storage).state.getState()[name]).toEqual(value);
  expect(storage.getItem(`userSetting_${name}`)).toBe(normalised);
});

test('a change is stored at once and read again at the next start', () => {
  const storage = storageWith({ imagePlacementMode: '"fast"' });
  createSettingsStore(storage).set('pageRemovalBehavior', 'preserve-opposite');
  expect([...storage.items]).toEqual([['userSetting_pageRemovalBehavior', '"preserve-opposite"']]);
  expect(createSettingsStore(storage).state.getState().pageRemovalBehavior).toBe('preserve-opposite');
});

test('the tray layout of an earlier version holds until it is changed', () => {
  const storage = storageWith({ imageTrayPosition: 'bottom' });
  const settings = createSettingsStore(storage);
  expect(settings.state.getState().trayLayout).toBe('swapped');
  settings.set('trayLayout', 'default');
  expect([...storage.items]).toEqual([['userSetting_trayLayout', 'default']]);
});

test('other windows are followed, but not to values that mean nothing', () => {
  const settings = createSettingsStore(storageWith({ units: '"mm"' }));
  settings.follow({ key: 'userSetting_units', newValue: 'cm' });
  settings.follow({ key: 'userSetting_theme', newValue: 'blue' });
  settings.follow({ key: 'userSetting_showFilenames', newValue: 'false' });
  expect(settings.state.getState()).toMatchObject({ units: 'mm', theme: 'light', showFilenames: false });
  settings.follow({ key: 'userSetting_units', newValue: '"cm"' });
  settings.follow({ key: 'userSetting_units', newValue: null });
  expect(settings.state.getState().units).toBe('cm');
});

test('values that hold for a while are not stored, and what was changed in them ends with them', () => {
  const storage = storageWith({ showSafetyMargin: 'true' });
  const settings = createSettingsStore(storage);
  const uncover = settings.cover({ showBleedLines: true, bleedAreaMode: 'ignore' });
  settings.set('showBleedLines', false);
  settings.follow({ key: 'userSetting_bleedAreaMode', newValue: 'indicate' });
  expect(settings.state.getState()).toMatchObject({ showBleedLines: false, bleedAreaMode: 'ignore' });
  uncover();
  expect(settings.state.getState()).toMatchObject({ showBleedLines: settingsTable.showBleedLines.initial, bleedAreaMode: 'indicate' });
  expect([...storage.items.keys()]).toEqual(['userSetting_showSafetyMargin']);
});
