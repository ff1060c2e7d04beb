import { clsx } from 'clsx';
import { ChevronDown, ChevronRight, ChevronUp, CircleCheck, TriangleAlert } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { counted } from '../lib/counted';
import { needsFile, whereOutOfReach } from '../project/photoFiles/missingPhotos';
import { Button } from '../ui/Button';
import { FormRow } from '../ui/FormRow';
import { Popover } from '../ui/Popover';
import { Spinner } from '../ui/Spinner';
import type { BookChecks, Findings, SpreadQualityIssues } from './bookChecks';
import type { ExportForm } from './exportForm';
import { FaultList } from './FaultList';

interface ChecksProps {
  checks: BookChecks;
  form: ExportForm;
  onChange: (change: Partial<ExportForm>) => void;
  onLocateFiles: () => void;
  onDeleteEmptySpreads: () => void;
  onShowSpread: (spreadId: string, what: 'images' | 'frame' | 'text') => void;
}

/** A line of the list: what it looks at, what came of that, and how to mend it. */
interface Check {
  label: string;
  /** What the user ignores is fine too. */
  state: 'looking' | 'failed' | 'found' | 'fine';
  status: string;
  /** Of the sign, where something was found. */
  colour: string;
  remedies: ReactNode;
  /** What was found, one by one. */
  list?: ReactNode;
}

/** What to look at before the book is printed. */
export function Checks(props: ChecksProps) {
  const checks = listChecks(props);
  return (
    <FormRow label="Pre-export Checks">
      {checks.map(check => (
        <CheckLine key={check.label} {...check} />
      ))}
      {checks.every(({ state }) => state === 'fine') ? (
        <CheckLine label="All checks passed!" state="fine" />
      ) : (
        <div className="h-7" /> // else all below would move under a click when the last check ends
      )}
    </FormRow>
  );
}

function listChecks({ checks, form, onChange, onLocateFiles, onDeleteEmptySpreads, onShowSpread }: ChecksProps): Check[] {
  const { lowResolution, emptySpreads, squeezedPhotos, textFaults } = checks;
  const lowCount = lowResolution.reduce((sum, { issues }) => sum + issues.length, 0);
  const isLow = lowCount > 0 && !form.ignoresLowResolution;
  const isEmpty = emptySpreads > 0 && !form.ignoresEmptySpreads;
  const texts = stateOf(textFaults);
  return [
    checkOfFiles(checks, onLocateFiles),
    {
      label: 'Image Resolution Warnings',
      state: isLow ? 'found' : 'fine',
      status: lowCount === 0 ? 'OK!' : isLow ? `${lowCount} warning(s)` : `${lowCount} Ignored`,
      colour: 'text-warning',
      remedies: (
        <>
          {lowCount > 0 && <LowResolutionList spreads={lowResolution} onShowSpread={spreadId => onShowSpread(spreadId, 'images')} />}
          {isLow && <SmallButton label="Ignore" onClick={() => onChange({ ignoresLowResolution: true })} />}
        </>
      ),
    },
    {
      label: 'Empty Spreads',
      state: isEmpty ? 'found' : 'fine',
      status: emptySpreads === 0 ? 'OK!' : isEmpty ? `${emptySpreads} found` : `${emptySpreads} Export as is`,
      colour: 'text-caution',
      remedies: (
        <>
          {emptySpreads > 0 && <SmallButton label="Delete Spreads" onClick={onDeleteEmptySpreads} />}
          {isEmpty && <SmallButton label="Ignore" onClick={() => onChange({ ignoresEmptySpreads: true })} />}
        </>
      ),
    },
    ...(squeezedPhotos.length > 0
      ? [
          {
            label: 'Image Gap',
            state: 'found' as const,
            status: `no room for ${counted(squeezedPhotos.length, 'photo')}`,
            colour: 'text-warning',
            remedies: null,
            list: <FaultList label="Photos without room" faults={squeezedPhotos} onShowSpread={spreadId => onShowSpread(spreadId, 'frame')} />,
          },
        ]
      : []),
    {
      label: 'Texts',
      state: texts,
      status: statusOf(texts, counted(textFaults.length, 'warning')),
      colour: 'text-warning',
      remedies: null,
      list: typeof textFaults === 'object' && textFaults.length > 0 && (
        <FaultList label="Texts" faults={textFaults} onShowSpread={spreadId => onShowSpread(spreadId, 'text')} />
      ),
    },
  ];
}

function checkOfFiles({ missingFiles, slowFiles, lookForFiles }: BookChecks, onLocateFiles: () => void): Check {
  const check = { label: 'Missing Image Files', colour: 'text-danger-text' };
  const lookAgain = <SmallButton label="Look Again" onClick={() => void lookForFiles()} />;
  const note = (text: string) => <p className="pb-1 pl-6 text-sm text-muted">{text}</p>;
  if (missingFiles === 'looking') return { ...check, state: 'looking', status: 'Looking...', remedies: null };
  if (missingFiles === 'failed') {
    const list = note('You can export all the same. What is missing then will be named at the end.');
    return { ...check, state: 'failed', status: "Couldn't look", remedies: lookAgain, list };
  }
  if (missingFiles.some(needsFile)) {
    return { ...check, state: 'found', status: `${missingFiles.length} issue(s)`, remedies: <SmallButton label="Locate Files" onClick={onLocateFiles} /> };
  }
  if (missingFiles.length > 0) {
    return { ...check, state: 'found', status: `${missingFiles.length} can't be read right now`, remedies: lookAgain, list: note(whereOutOfReach) };
  }
  if (slowFiles > 0) {
    const list = note('They may have to come from a cloud folder first. The export waits for them.');
    return { ...check, state: 'looking', status: `${slowFiles} on the way`, remedies: null, list };
  }
  return { ...check, state: 'fine', status: 'OK!', remedies: null };
}

function stateOf(findings: Findings<unknown>): Check['state'] {
  if (typeof findings === 'string') return findings;
  return findings.length > 0 ? 'found' : 'fine';
}

function statusOf(state: Check['state'], found: string): string {
  return { looking: 'Looking...', failed: "Couldn't look", found, fine: 'OK!' }[state];
}

/** Only the sign has a colour: coloured lines would all shout. */
function CheckLine({ label, state, status, colour, remedies, list }: Pick<Check, 'label' | 'state'> & Partial<Check>) {
  return (
    <>
      <div className="flex min-h-7 items-center gap-2">
        {state === 'looking' && <Spinner className="shrink-0 text-muted" />}
        {state === 'fine' && <CircleCheck className="size-4 shrink-0 text-success" />}
        {(state === 'found' || state === 'failed') && <TriangleAlert className={clsx('size-4 shrink-0', state === 'found' ? colour : 'text-warning')} />}
        <span className="flex-1">
          {label}
          {status && <span className={state === 'found' || state === 'failed' ? undefined : 'text-muted'}>: {status}</span>}
        </span>
        {remedies}
      </div>
      {list}
    </>
  );
}

function SmallButton({ label, onClick }: { label: string; onClick: () => void }) {
  return (
    <Button size="sm" onClick={onClick}>
      {label}
    </Button>
  );
}

function LowResolutionList({ spreads, onShowSpread }: { spreads: readonly SpreadQualityIssues[]; onShowSpread: (spreadId: string) => void }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Popover
      open={isOpen}
      onOpenChange={setOpen}
      align="end"
      className="w-88 p-0!"
      data-allow-tab-navigation
      trigger={<Button size="sm">Review Images {isOpen ? <ChevronUp /> : <ChevronDown />}</Button>}
    >
      <div className="px-3 pt-3 pb-2">
        <h4 className="font-semibold">Image Resolution Warnings</h4>
        <p className="mt-1 text-sm text-pretty text-muted">
          The following spreads contain images that may print at lower quality than recommended. Adjust the slider in settings to see less warnings related to
          effective DPI.
        </p>
      </div>
      <ul className="max-h-60 overflow-y-auto border-t border-line p-1">
        {spreads.map(({ spreadId, spread, issues }) => (
          <li key={spreadId}>
            <button
              type="button"
              className="focus-ring relative w-full rounded-sm px-2 py-1.5 text-left hover:bg-pressed"
              onClick={() => onShowSpread(spreadId)}
            >
              <ChevronRight className="absolute top-2 right-2 size-3.5 text-muted" />
              {spread} <span className="text-muted">{`(${counted(issues.length, 'image')})`}</span>
              {issues.map(({ actualDpi, thresholdDpi }, index) => (
                <span key={index} className="block text-sm text-muted tabular-nums">
                  {Math.round(actualDpi)} Effective DPI (below threshold {Math.round(thresholdDpi)} DPI)
                </span>
              ))}
            </button>
          </li>
        ))}
      </ul>
    </Popover>
  );
}
