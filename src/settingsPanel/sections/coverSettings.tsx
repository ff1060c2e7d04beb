import { Book, BookOpen } from 'lucide-react';
import { findCover } from '../../lib/spreads/coverAndInside';
import { toggleCover } from '../../project/changes/cover';
import { navigateToCover } from '../../project/changes/spreadList';
import { isCoverShown } from '../../project/derived';
import { useProject, useProjectState, useProjectStore } from '../../project/useProject';
import { Button } from '../../ui/Button';
import { Block } from '../../ui/SettingRows';
import type { SettingsSection } from '../sections';

export const coverSettings: SettingsSection = {
  key: 'cover',
  title: 'Book Cover',
  words: 'cover, hardcover, spine, wrap, enable cover, front, back',
  rows: [
    {
      kind: 'switch',
      label: 'Use Book Cover (C)',
      icon: <Book />,
      name: 'Toggle book cover',
      value: { useValue: () => useProject(project => findCover(project) !== undefined), set: (_isOn, store) => toggleCover(store) },
      hint: 'Design a full cover wrap (back, spine, front) for client proofing.',
      rows: [{ kind: 'own', content: <ViewCover /> }],
    },
  ],
};

function ViewCover() {
  const store = useProjectStore();
  const isShown = useProjectState(isCoverShown);
  return (
    <Block hint="Spine, material, and image style options live on the cover toolbar, shown below the cover in cover view.">
      {!isShown && (
        <Button size="sm" className="w-full" onClick={() => navigateToCover(store)}>
          <BookOpen /> View Cover
        </Button>
      )}
    </Block>
  );
}
