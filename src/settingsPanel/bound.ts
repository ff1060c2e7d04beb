import { type BookLookField, changeBookLook } from '../project/changes/bookLook';
import type { ProjectStore } from '../project/projectStore';
import { useProject } from '../project/useProject';
import type { SettingName, UserSettings } from '../settings/settingsTable';
import { setUserSetting, useUserSetting } from '../settings/userSettings';
import type { Project } from '../types/openProject';

/** Where the value of a setting is kept. */
export interface Bound<Value> {
  useValue(): Value;
  set(value: Value, store: ProjectStore): unknown;
}

/** Kept for all projects. */
export function ofUser<Name extends SettingName>(name: Name): Bound<UserSettings[Name]> {
  return { useValue: () => useUserSetting(name), set: value => setUserSetting(name, value) };
}

/** A choice of two as a switch. */
export function isUserChoice<Name extends SettingName>(name: Name, on: UserSettings[Name], off: UserSettings[Name]): Bound<boolean> {
  return { useValue: () => useUserSetting(name) === on, set: isOn => setUserSetting(name, isOn ? on : off) };
}

/** Kept in the project. */
export function ofBook<Field extends BookLookField>(field: Field): Bound<Project[Field]> {
  return { useValue: () => useProject(project => project[field]), set: (value, store) => changeBookLook(store, field, value) };
}
