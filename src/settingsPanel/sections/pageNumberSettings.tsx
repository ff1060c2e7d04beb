import { FileDigit } from 'lucide-react';
import type { KeyboardEvent } from 'react';
import { clamp } from '../../lib/records';
import { fontCatalog } from '../../lib/text/fontCatalog';
import { formatPageNumber } from '../../lib/text/pageNumbers';
import { formatLengthWithUnit } from '../../lib/units';
import { changePageNumbering, togglePageNumbering } from '../../project/changes/pageNumbers';
import { useProject, useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import type { PageNumberingSettings } from '../../types/text';
import { NumberField } from '../../ui/NumberField';
import { Segmented, type SegmentedOption } from '../../ui/Segmented';
import { Select } from '../../ui/Select';
import { keyNames } from '../../ui/shortcutText';
import { TextField } from '../../ui/TextField';
import { useTyped } from '../../ui/useTyped';
import { handInTyped } from '../../window/handIn';
import type { Bound } from '../bound';
import type { SettingsSection } from '../sections';

/** Numbers at the foot of every page. */
export const pageNumberSettings: SettingsSection = {
  key: 'pageNumbers',
  title: 'Page Numbers',
  words: 'page numbers, numbering style, font, size, color, prefix, start at, corner distance, folio',
  rows: [
    {
      kind: 'switch',
      label: 'Automatic Page Numbers',
      icon: <FileDigit />,
      name: 'Toggle automatic page numbers',
      value: { useValue: () => useProject(project => project.pageNumbering.enabled), set: (_isOn, store) => togglePageNumbering(store) },
      hint: 'Number each page inside the safe zone. Numbers stay correct as spreads are added, removed, or reordered. Just drag to reposition, or restyle like any text.',
      rows: [
        { kind: 'own', content: <NumberingStyle /> },
        { kind: 'own', content: <FontAndSize /> },
        { kind: 'color', label: 'Color', name: 'Open page number color picker', value: ofNumbering('color') },
        { kind: 'own', content: <Labels /> },
        {
          kind: 'slider',
          label: 'Corner distance',
          name: 'Page number corner distance',
          value: ofNumbering('cornerOffsetIn'),
          min: -0.75,
          max: 1.5,
          step: 0.01,
          readout: inches => <Offset inches={inches} />,
          hint: `Slides every number diagonally in or out from its corner. 0 sits on the safe zone corner. Dragging a number on the canvas moves just that one along the same diagonal (hold ${keyNames.alt} to move it freely).`,
        },
      ],
    },
  ],
};

function ofNumbering<Field extends Exclude<keyof PageNumberingSettings, 'enabled'>>(field: Field): Bound<PageNumberingSettings[Field]> {
  return {
    useValue: () => useProject(project => project.pageNumbering[field]),
    set: (value, store) => changePageNumbering(store, { [field]: value }),
  };
}

const styles: readonly SegmentedOption<PageNumberingSettings['format']>[] = [
  { value: 'numbers', label: '1, 2', hint: 'Numbers (1, 2, 3)' },
  { value: 'upper-alpha', label: 'A, B', hint: 'Uppercase letters (A, B, C)' },
  { value: 'lower-alpha', label: 'a, b', hint: 'Lowercase letters (a, b, c)' },
  { value: 'upper-roman', label: 'I, II', hint: 'Roman numerals (I, II, III)' },
  { value: 'lower-roman', label: 'i, ii', hint: 'Lowercase Roman numerals (i, ii, iii)' },
];

function NumberingStyle() {
  const store = useProjectStore();
  const format = useProject(project => project.pageNumbering.format);
  return (
    <div className="flex flex-col gap-1 text-sm">
      <span className="text-muted">Numbering style</span>
      <Segmented isWide label="Page number style" value={format} options={styles} onValueChange={next => changePageNumbering(store, { format: next })} />
    </div>
  );
}

const fonts = fontCatalog.map(({ family }) => ({ value: family, label: family }));

/** Points. */
const sizeLimits = { min: 4, max: 400 };

function FontAndSize() {
  const store = useProjectStore();
  const { fontFamily, fontSizePct } = useProject(project => project.pageNumbering);
  const pageHeightPt = useProject(project => project.bookSize.heightPt) || 594;
  return (
    <div className="grid grid-cols-[1fr_5rem] gap-2">
      <Select label="Font" value={fontFamily} options={fonts} onValueChange={next => changePageNumbering(store, { fontFamily: next })} />
      <NumberField
        label="Size (pt)"
        value={(fontSizePct / 100) * pageHeightPt}
        min={sizeLimits.min}
        max={Math.min(sizeLimits.max, pageHeightPt)}
        step={0.5}
        onValueChange={sizePt => changePageNumbering(store, { fontSizePct: (sizePt / pageHeightPt) * 100 })}
      />
    </div>
  );
}

/** Prefix and first number, with what they make of the first pages as they are typed. */
function Labels() {
  const store = useProjectStore();
  const stored = useProject(project => project.pageNumbering);
  const typedPrefix = useTyped(text => text !== stored.prefix && changePageNumbering(store, { prefix: text }));
  const typedStart = useTyped(text => {
    const number = Number.parseInt(text, 10);
    const next = clamp(Number.isNaN(number) ? stored.startAt : number, 1, 9999);
    if (next !== stored.startAt) changePageNumbering(store, { startAt: next });
  });
  const { text: prefix = stored.prefix } = typedPrefix;
  const { text: startAt = String(stored.startAt) } = typedStart;
  const firstNumber = Number.parseInt(startAt, 10);
  const preview = { ...stored, prefix, startAt: firstNumber >= 1 ? Math.min(firstNumber, 9999) : stored.startAt };
  return (
    <div className="flex flex-col gap-2">
      <div className="grid grid-cols-[1fr_5rem] gap-2">
        <TextField label="Prefix" placeholder="None" maxLength={20} value={prefix} onValueChange={typedPrefix.type} {...ending} data-allow-tab-navigation />
        <TextField label="Start at" inputMode="numeric" value={startAt} onValueChange={typedStart.type} {...ending} />
      </div>
      <p className="text-sm text-muted">Pages will read: {[1, 2, 3].map(page => `"${formatPageNumber(page, preview)}", `)}...</p>
    </div>
  );
}

const ending = {
  onBlur: handInTyped,
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => key === 'Enter' && currentTarget.blur(),
};

function Offset({ inches }: { inches: number }) {
  return (inches >= 0 ? '+' : '') + formatLengthWithUnit(inches, useUserSetting('units'));
}
