import { clsx } from 'clsx';
import { ChevronDown, ChevronRight, ChevronUp, CircleCheck, TriangleAlert } from 'lucide-react';
import { useState, type ReactNode } from 'react';
import { counted } from '../lib/counted';
import { Button } from '../ui/Button';
import { FormRow } from '../ui/FormRow';
import { Popover } from '../ui/Popover';
import type { BookChecks, SpreadQualityIssues } from './bookChecks';
import type { ExportForm } from './exportForm';
import { TextFaults } from './TextFaults';

interface ChecksProps {
  checks: BookChecks;
  form: ExportForm;
  onChange: (change: Partial<ExportForm>) => void;
  onLocateFiles: () => void;
  onDeleteEmptySpreads: () => void;
  onShowSpread: (spreadId: string) => void;
}

/** What to look at before the book is printed, with its remedies. */
export function Checks({ checks, form, onChange, onLocateFiles, onDeleteEmptySpreads, onShowSpread }: ChecksProps) {
  const { missingFiles, lowResolution, emptySpreads, textFaults } = checks;
  const { ignoresLowResolution, ignoresEmptySpreads } = form;
  const lowCount = lowResolution.reduce((sum, { issues }) => sum + issues.length, 0);
  const isLow = lowCount > 0 && !ignoresLowResolution;
  const isEmpty = emptySpreads > 0 && !ignoresEmptySpreads;
  return (
    <FormRow label="Pre-export Checks">
      <Check label="Missing Image Files" status={missingFiles > 0 ? `${missingFiles} issue(s)` : 'OK!'} colour={missingFiles > 0 && 'text-danger-text'}>
        {missingFiles > 0 && (
          <Button size="sm" onClick={onLocateFiles}>
            Locate Files
          </Button>
        )}
      </Check>
      <Check
        label="Image Resolution Warnings"
        status={lowCount === 0 ? 'OK!' : isLow ? `${lowCount} warning(s)` : `${lowCount} Ignored`}
        colour={isLow && 'text-warning'}
      >
        {lowCount > 0 && <LowResolutionList spreads={lowResolution} onShowSpread={onShowSpread} />}
        {isLow && (
          <Button size="sm" onClick={() => onChange({ ignoresLowResolution: true })}>
            Ignore
          </Button>
        )}
      </Check>
      <Check label="Empty Spreads" status={emptySpreads === 0 ? 'OK!' : isEmpty ? `${emptySpreads} found` : `${emptySpreads} Export as is`} colour={isEmpty && 'text-caution'}>
        {emptySpreads > 0 && (
          <Button size="sm" onClick={onDeleteEmptySpreads}>
            Delete Spreads
          </Button>
        )}
        {isEmpty && (
          <Button size="sm" onClick={() => onChange({ ignoresEmptySpreads: true })}>
            Ignore
          </Button>
        )}
      </Check>
      <TextFaults faults={textFaults} onShowSpread={onShowSpread} />
      {missingFiles === 0 && !isLow && !isEmpty && textFaults.length === 0 && <Check label="All checks passed!" />}
    </FormRow>
  );
}

interface CheckProps {
  label: string;
  status?: string;
  /** Of the warning sign; without one all is well. */
  colour?: string | false;
  children?: ReactNode;
}

/** Only the sign has a colour: three coloured lines would all shout. */
function Check({ label, status, colour, children }: CheckProps) {
  return (
    <div className="flex min-h-7 items-center gap-2">
      {colour ? <TriangleAlert className={clsx('size-4 shrink-0', colour)} /> : <CircleCheck className="size-4 shrink-0 text-success" />}
      <span className="flex-1">
        {label}
        {status && <span className={colour ? undefined : 'text-muted'}>: {status}</span>}
      </span>
      {children}
    </div>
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
      trigger={
        <Button size="sm">
          Review Images {isOpen ? <ChevronUp /> : <ChevronDown />}
        </Button>
      }
    >
      <div className="px-3 pt-3 pb-2">
        <h4 className="font-semibold">Image Resolution Warnings</h4>
        <p className="mt-1 text-sm text-pretty text-muted">
          The following spreads contain images that may print at lower quality than recommended. Adjust the slider in settings to see less warnings related
          to effective DPI.
        </p>
      </div>
      <ul className="max-h-60 overflow-y-auto border-t border-line p-1">
        {spreads.map(({ spreadId, displayIndex, issues }) => (
          <li key={spreadId}>
            <button type="button" className="focus-ring relative w-full rounded-sm px-2 py-1.5 text-left hover:bg-pressed" onClick={() => onShowSpread(spreadId)}>
              <ChevronRight className="absolute top-2 right-2 size-3.5 text-muted" />
              Spread {displayIndex} <span className="text-muted">{`(${counted(issues.length, 'image')})`}</span>
              {issues.map(({ placeholderId, actualDpi, thresholdDpi }) => (
                <span key={placeholderId} className="block text-sm text-muted tabular-nums">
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
