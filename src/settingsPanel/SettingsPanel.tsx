import { useEffect, useRef, type RefObject } from 'react';
import { useEditorView, useEditorViewStore } from '../project/editorView';
import { Section } from '../ui/SettingRows';
import { pointOut } from './pointOut';
import { Rows } from './rows';
import { type SettingsSection, sections } from './sections';
import { SettingsSearch } from './SettingsSearch';

/** All that can be set for this project and for all, in one list with a search. */
export function SettingsPanel() {
  const list = useRef<HTMLDivElement>(null);
  usePointedOut(list);
  return (
    <div className="flex h-full flex-col">
      <SettingsSearch list={list} />
      <div ref={list} className="min-h-0 flex-1 overflow-y-auto [scrollbar-gutter:stable]">
        {/* the area in which a switch can be pressed reaches over its edge: clipped, so that nothing scrolls sideways */}
        <div className="overflow-x-clip pr-0.5 pl-3">
          {sections.map(section => (
            <SectionView key={section.key} section={section} />
          ))}
        </div>
      </div>
    </div>
  );
}

function SectionView({ section: { key, title, partOf, help, hint, rows, useIsShown = always } }: { section: SettingsSection }) {
  if (!useIsShown()) return null;
  return (
    <Section title={title} help={help} hint={hint} isPart={partOf !== undefined} data-settings-section={key}>
      <Rows rows={rows} />
    </Section>
  );
}

const always = (): boolean => true;

/** Shows the user the setting to which another part of the program has sent him. */
function usePointedOut(list: RefObject<HTMLElement | null>): void {
  const view = useEditorViewStore();
  const place = useEditorView(({ pointedOut }) => pointedOut);
  useEffect(() => {
    const setting = place && list.current?.querySelector<HTMLElement>(`[data-setting="${place}"]`);
    if (!setting) return; // the tab itself
    pointOut(list.current!, setting, 'middle');
    view.setState({ pointedOut: null });
  }, [list, view, place]);
}
