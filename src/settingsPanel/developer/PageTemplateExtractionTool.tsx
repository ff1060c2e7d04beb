import { Copy, Download } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { messageOf } from '../../lib/errors';
import { allSpreadTemplates } from '../../lib/templates/catalogue';
import { extractPageLibrary } from '../../lib/templates/extraction/extractPageLibrary';
import { formatExtractionReport } from '../../lib/templates/extraction/formatExtractionReport';
import { buildPageTemplateFiles, pageTemplateIndex } from '../../lib/templates/extraction/pageTemplateSources';
import { Button } from '../../ui/Button';
import { Checkbox } from '../../ui/Checkbox';
import { fieldBox } from '../../ui/Field';
import { IconButton } from '../../ui/IconButton';
import { Block, Hint } from '../../ui/SettingRows';
import { Slider } from '../../ui/Slider';
import { offerDownloads } from './offerDownloads';

const indexFile = `${pageTemplateIndex}.ts`;

/** Cuts the page templates out of the built-in spreads anew, as source files for the developer to look at and take. */
export function PageTemplateExtractionTool() {
  const [threshold, setThreshold] = useState(0.95);
  const [skipsSimilarity, setSkipsSimilarity] = useState(false);
  const [isRunning, setRunning] = useState(false);
  const [report, setReport] = useState('');
  const [files, setFiles] = useState<ReadonlyMap<string, string>>(new Map());
  const [selected, setSelected] = useState(indexFile);
  const text = files.get(selected) ?? '';

  async function run(): Promise<void> {
    setRunning(true);
    await new Promise(resolve => setTimeout(resolve, 50)); // the button says first what goes on
    try {
      const result = extractPageLibrary(allSpreadTemplates, threshold, skipsSimilarity);
      const sources = buildPageTemplateFiles(result, threshold, skipsSimilarity);
      setReport(formatExtractionReport(result));
      setFiles(new Map([...sources].map(([name, source]) => [`${name}.ts`, source])));
      setSelected(indexFile);
    } catch (cause) {
      console.error('Extraction failed:', cause);
      setReport(`Error during extraction: ${messageOf(cause)}`);
    }
    setRunning(false);
  }

  return (
    <section aria-label="Page Template Extraction Tool" className="flex flex-col gap-4 rounded-md border border-line p-3">
      <div>
        <h3 className="font-semibold">Page Template Extraction Tool</h3>
        <Hint>Extracts unique page templates from the spread templates and generates the library’s source files.</Hint>
      </div>
      <div className="flex flex-col gap-1">
        <Slider label="Similarity Threshold" readout={threshold.toFixed(2)} value={threshold} onValueChange={setThreshold} min={0.7} max={0.99} step={0.01} />
        <Hint>Higher = stricter matching, only near-identical filtered → more templates remain</Hint>
        <Hint>Lower = looser matching, more duplicates caught → fewer templates remain</Hint>
        <Hint>
          <b>Recommended: 0.90-0.95</b> for removing visual duplicates
        </Hint>
      </div>
      <div className="flex flex-col gap-1">
        <Checkbox checked={skipsSimilarity} onCheckedChange={setSkipsSimilarity}>
          Skip similarity check (export ALL page templates)
        </Checkbox>
        {skipsSimilarity && (
          <p className="text-sm text-warning">
            Warning: This will export all page templates without deduplication, which may result in many similar templates.
          </p>
        )}
      </div>
      <div className="flex flex-wrap gap-2">
        <Button size="sm" disabled={isRunning} onClick={() => void run()}>
          {isRunning ? 'Extracting...' : 'Extract Page Templates'}
        </Button>
        {files.size > 0 && (
          <Button size="sm" onClick={() => void offerDownloads(files)}>
            Download All Files
          </Button>
        )}
      </div>
      {!report && (
        <Hint>Press “Extract Page Templates” to analyse all spread templates and generate the source files of the curated page template library.</Hint>
      )}
      {report && (
        <Block
          title={
            <Heading text="Extraction Report">
              <CopyButton text={report} />
            </Heading>
          }
        >
          <SourceText label="Extraction Report" rows={12} text={report} />
        </Block>
      )}
      {files.size > 0 && (
        <Block title="Generated Files">
          <div className="flex max-h-40 flex-wrap gap-1 overflow-y-auto">
            {[...files.keys()].map(name => (
              <Button key={name} variant="quiet" size="sm" pressed={name === selected} className="px-1.5! font-normal!" onClick={() => setSelected(name)}>
                {name}
              </Button>
            ))}
          </div>
          <Heading text={selected}>
            <CopyButton text={text} />
            <IconButton size="sm" label="Download" onClick={() => void offerDownloads([[selected, text]])}>
              <Download />
            </IconButton>
          </Heading>
          <SourceText label={selected} rows={20} text={text} />
        </Block>
      )}
    </section>
  );
}

function Heading({ text, children }: { text: string; children: ReactNode }) {
  return (
    <span className="flex w-full items-center gap-1">
      <span className="mr-auto truncate">{text}</span>
      {children}
    </span>
  );
}

function CopyButton({ text }: { text: string }) {
  return (
    <IconButton size="sm" label="Copy" onClick={() => void navigator.clipboard.writeText(text).catch(() => undefined)}>
      <Copy />
    </IconButton>
  );
}

function SourceText({ label, rows, text }: { label: string; rows: number; text: string }) {
  return (
    <textarea
      readOnly
      aria-label={label}
      rows={rows}
      value={text}
      wrap="off"
      spellCheck={false}
      className={`${fieldBox} h-auto! w-full resize-y bg-field py-1 font-mono text-xs select-text`}
    />
  );
}
