import { createStore } from 'zustand/vanilla';

/** Set when a developer has changed the built-in templates: this page still has those with which it was loaded. */
export const writtenTemplates = createStore(() => ({ areNewer: false }));

export function showWrittenTemplates(): void {
  writtenTemplates.setState({ areNewer: true });
}
