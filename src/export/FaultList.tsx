import { ChevronRight } from 'lucide-react';

/** Something on a spread that wouldn't print as it was meant. */
export interface Fault {
  /** Of the text or frame. */
  id: string;
  spreadId: string;
  /** "Spread 3" */
  spread: string;
  /** By which the user knows it: its first words, or its name. */
  words: string;
  faults: readonly string[];
}

interface FaultListProps {
  label: string;
  faults: readonly Fault[];
  onShowSpread: (spreadId: string) => void;
}

/** Each with the way to it. Its words stand below those of the check. */
export function FaultList({ label, faults, onShowSpread }: FaultListProps) {
  return (
    <ul className="max-h-32 overflow-y-auto pl-5" aria-label={label}>
      {faults.map(({ spreadId, spread, id, words, faults: found }) => (
        <li key={`${spreadId} ${id}`}>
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
