import type { ReactNode } from 'react';
import { counted } from '../lib/counted';
import { defaultTargetDpi } from '../lib/printQuality';
import { useProject } from '../project/useProject';
import { useDevTools } from '../settings/devTools';
import { FormRow } from '../ui/FormRow';
import { RadioList, type RadioListProps } from '../ui/RadioList';
import { Segmented, type SegmentedProps } from '../ui/Segmented';
import { Switch } from '../ui/Switch';
import { TextField } from '../ui/TextField';
import { coverOptionOf, type ExportedBook, type ExportForm, offersBleedFill, rangeOf, shownBleedFill, unitsOf } from './exportForm';
import { type ExportFormat, type ExportFormatId, exportFormats } from './exportFormats';
import { InnerBleedFill } from './InnerBleedFill';
import { SizeAdvice } from './SizeAdvice';

interface ExportFieldsProps {
  form: ExportForm;
  onChange: (part: Partial<ExportForm>) => void;
  book: ExportedBook;
  projectName: string;
}

/** What the user can choose about an export. */
export function ExportFields({ form, onChange, book, projectName }: ExportFieldsProps) {
  const { devToolsEnabled } = useDevTools();
  const dpi = useProject(project => project.bookSize.dpi || defaultTargetDpi);
  return (
    <>
      {book.hasCover && (
        <FormRow label="Cover Export">
          <RadioList
            label="Cover Export"
            value={coverOptionOf(form)}
            onValueChange={coverExportOption => onChange({ coverExportOption })}
            options={coverOptions(exportFormats[form.format])}
          />
        </FormRow>
      )}

      <FormRow label="Export Settings">
        <div className="flex flex-wrap gap-x-2 gap-y-3 pt-1">
          <Choice label="Format" value={form.format} onValueChange={format => onChange({ format })} options={formatOptions} />
          <Choice
            label="Page Layout"
            value={form.pdfLayout}
            onValueChange={pdfLayout => onChange({ pdfLayout, from: '1', to: String(unitsOf({ pdfLayout }, book.spreadCount).count) })}
            options={[
              { value: 'spreads', label: 'Spreads' },
              { value: 'pages', label: 'Single Pages' },
            ]}
          />
          <Choice
            label="Color Space"
            value={form.colorSpace}
            onValueChange={colorSpace => onChange({ colorSpace })}
            options={[
              { value: 'srgb', label: 'sRGB' },
              { value: 'adobergb', label: 'Adobe RGB (1998)' },
            ]}
          />
        </div>
        <div className="mt-3 empty:hidden">
          <SizeAdvice form={form} book={book} />
        </div>
      </FormRow>

      {offersBleedFill(form, book) && (
        <InnerBleedFill
          value={shownBleedFill(form, book)}
          onChange={bleedFill => onChange({ bleedFill })}
          book={book}
          hasCover={book.hasCover && coverOptionOf(form) !== 'none'}
        />
      )}

      <FormRow label="Proofing Options">
        <Switch checked={form.includeProofingNumbers} onCheckedChange={includeProofingNumbers => onChange({ includeProofingNumbers })} className="min-h-7">
          Include Image Numbers
        </Switch>
        <p className="text-sm text-muted">Add reference numbers to the bottom-left corner of each image for client review</p>
      </FormRow>

      <Range form={form} onChange={onChange} spreadCount={book.spreadCount} />

      <FormRow label="Export Filename">
        <TextField
          aria-label="Export Filename"
          placeholder={projectName || 'Use project name'}
          value={form.fileName}
          onValueChange={fileName => onChange({ fileName })}
          hint={`Leave blank to use the project filename (${projectName || 'untitled'}). File extension is added automatically.`}
        />
      </FormRow>

      {devToolsEnabled && <FormRow label="[DEV]">Export DPI: {dpi}</FormRow>}
    </>
  );
}

const formatOptions = Object.entries(exportFormats).map(([value, { label }]) => ({ value: value as ExportFormatId, label }));

function coverOptions({ name, isOneFile }: ExportFormat): RadioListProps<ExportForm['coverExportOption']>['options'] {
  const noCover = { value: 'none', label: 'Do not export cover', note: 'Only the internal spreads of the book will be exported.' } as const;
  if (!isOneFile) return [{ value: 'include', label: 'Export cover', note: 'The cover will be exported as well as the internal spreads.' }, noCover];
  return [
    { value: 'include', label: `Include cover at the beginning of the main book ${name}`, note: 'The cover will be the first page(s) of your book file.' },
    { value: 'separate', label: `Export cover as a separate ${name} file`, note: `A second ${name} file will be generated for the cover.` },
    noCover,
  ];
}

function Range({ form, onChange, spreadCount }: Pick<ExportFieldsProps, 'form' | 'onChange'> & { spreadCount: number }) {
  const { word, count } = unitsOf(form, spreadCount);
  const capital = word === 'page' ? 'Page' : 'Spread';
  const isValid = rangeOf(form, spreadCount) !== undefined;
  return (
    <FormRow label="Export Range">
      <RadioList
        label="Export Range"
        value={form.hasRange ? 'custom' : 'all'}
        onValueChange={value => onChange({ hasRange: value === 'custom', from: '1', to: String(count) })}
        options={[
          { value: 'all', label: `All ${capital}s`, note: `Export all ${counted(spreadCount, 'spread')} (${2 * spreadCount} pages)` },
          {
            value: 'custom',
            label: `${capital} Range`,
            fields: form.hasRange && (
              <div className="flex items-center gap-2">
                <TextField
                  aria-label="From"
                  placeholder="From"
                  inputMode="numeric"
                  className="w-14"
                  value={form.from}
                  onValueChange={from => onChange({ from })}
                  aria-invalid={!isValid}
                />
                to
                <TextField
                  aria-label="To"
                  placeholder="To"
                  inputMode="numeric"
                  className="w-14"
                  value={form.to}
                  onValueChange={to => onChange({ to })}
                  aria-invalid={!isValid}
                />
                <span className="text-muted">
                  of {count} {count === 1 ? word : `${word}s`}
                </span>
              </div>
            ),
          },
        ]}
      />
      {!isValid && (
        <p role="alert" className="mt-1 pl-5.5 text-sm text-danger-text">
          Please enter a valid range (1–{count}).
        </p>
      )}
    </FormRow>
  );
}

/** A choice with its name above it. */
function Choice<Value extends string>(props: SegmentedProps<Value> & { children?: ReactNode }) {
  return (
    <div className="flex flex-col gap-1">
      <span className="text-sm text-muted">{props.label}</span>
      <Segmented {...props} />
    </div>
  );
}
