import type { MissingPhoto } from '../../spread/photoSource';
import type { Problem } from '../../types/results';

/** A proof on its way to the client, as the dialog shows it. */
export interface Sending {
  /** Higher than that of any sending before. */
  id: number;
  /** The proof that gets a new version; null: a new one is made. */
  target: ProofTarget | null;
  /** What the client will not see. */
  missing: readonly MissingPhoto[];
  stage: Stage;
}

export interface ProofTarget {
  proofId: number;
  clientName: string;
  clientEmail: string;
}

/** How far it has come. */
export type Stage =
  | { status: 'exporting' | 'uploading'; current: number; total: number }
  | { status: 'ready' }
  | { status: 'creating' }
  /** `canRetry`: the pages are with the service, and only the last step has to be done again. */
  | (Problem & { status: 'error'; canRetry: boolean })
  | Complete;

interface Complete {
  status: 'complete';
  versionNumber?: number | undefined;
  /** The browser shows the proof. */
  isShown: boolean;
  /** The proof is there, but not all went as wished: what the photographer has to do for the client. */
  mailProblem?: string | undefined;
}
