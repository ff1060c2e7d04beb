import { setDevToolsEnabled, useDevTools } from '../../settings/devTools';
import { PageTemplateExtractionTool } from '../developer/PageTemplateExtractionTool';
import type { SettingsSection } from '../sections';

export const developerSettings: SettingsSection = {
  key: 'developer',
  title: 'Developer Tools',
  words: '',
  isSearched: false,
  useIsShown: () => useDevTools().isUnlocked,
  rows: [
    {
      kind: 'switch',
      label: 'Enable Dev Tools',
      hint: 'Show developer tools throughout the app',
      value: { useValue: () => useDevTools().devToolsEnabled, set: setDevToolsEnabled },
    },
    { kind: 'own', content: <EnabledTools /> },
  ],
};

function EnabledTools() {
  return useDevTools().devToolsEnabled && <PageTemplateExtractionTool />;
}
