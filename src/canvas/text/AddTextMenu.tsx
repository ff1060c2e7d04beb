import { Type } from 'lucide-react';
import { loadFontFamily } from '../../lib/text/fontFaces';
import { type TextPreset, textPresets } from '../../lib/text/textPresets';
import { addText } from '../../project/changes/texts';
import type { ProjectStore } from '../../project/projectStore';
import { useProjectStore } from '../../project/useProject';
import { IconButton } from '../../ui/IconButton';
import { Menu, type MenuCommand } from '../../ui/Menu';
import { readableColor } from './readableColor';
import { startTypeAhead } from './typeAhead';

const labels: Readonly<Record<TextPreset, string>> = { heading: 'Add a heading', subheading: 'Add a subheading', body: 'Add body text' };

/** The button that puts a text on the current spread. */
export function AddTextMenu() {
  const store = useProjectStore();
  const kinds = Object.keys(labels) as TextPreset[];
  return (
    <Menu
      trigger={
        <IconButton label="Add Text" tabIndex={-1}>
          <Type />
        </IconButton>
      }
      onOpenChange={isOpen => isOpen && kinds.forEach(kind => void loadFontFamily(textPresets[kind].fontFamily))}
      items={kinds.map(kind => commandFor(store, kind))}
    />
  );
}

function commandFor(store: ProjectStore, kind: TextPreset): MenuCommand {
  let typeInto: ReturnType<typeof startTypeAhead> | undefined;
  return {
    label: <span style={{ fontFamily: `"${textPresets[kind].fontFamily}"` }}>{labels[kind]}</span>,
    onPress() {
      typeInto = startTypeAhead(store);
    },
    onSelect: () => void typeInto?.(addText(store, kind, (text, spreadId) => readableColor(store.project, spreadId, text))),
  };
}
