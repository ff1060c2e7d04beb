import { Type } from 'lucide-react';
import { loadFontFamily } from '../../lib/text/fontFaces';
import { type TextPreset, textPresets } from '../../lib/text/textPresets';
import { addText } from '../../project/changes/texts';
import { useProjectStore } from '../../project/useProject';
import { IconButton } from '../../ui/IconButton';
import { Menu } from '../../ui/Menu';
import { readableColor } from './readableColor';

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
      items={kinds.map(kind => ({
        label: <span style={{ fontFamily: `"${textPresets[kind].fontFamily}"` }}>{labels[kind]}</span>,
        onSelect: () => void addText(store, kind, (text, spreadId) => readableColor(store.project, spreadId, text)),
      }))}
    />
  );
}
