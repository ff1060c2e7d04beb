import { ChevronRight } from 'lucide-react';
import type { TextFault } from './textChecks';

/** Texts that wouldn't print as they were typed, each with the way to it. */
export function TextFaults({ faults, onShowSpread }: { faults: readonly TextFault[]; onShowSpread: (spreadId: string) => void }) {
  return (
    <ul className="max-h-32 overflow-y-auto pl-6" aria-label="Texts">
      {faults.map(({ spreadId, spread, textId, words, faults: found }) => (
        <li key={textId}>
          <button
            type="button"
            className="focus-ring relative w-full rounded-sm py-1 pr-6 pl-1 text-left hover:bg-pressed"
            onClick={() => onShowSpread(spreadId)}
          >
            <ChevronRight className="absolute top-1.5 right-1 size-3.5 text-muted" />
            {spread}: “<bdi>{words}</bdi>”
            {found.map(fault => (
              <span key={fault} className="block text-sm text-muted">
                {fault}
              </span>
            ))}
          </button>
        </li>
      ))}
    </ul>
  );
}
