import type { ProofSpreadMapping } from '../../types/project';
import type { PageJob } from './pageJob';
import type { ProofTarget } from './stages';

/** What belongs to the present sending and isn't shown. */
export interface Work {
  id: number;
  /** Whose pages and proofs these are. */
  user: string | undefined;
  /** The project that they were made from; Save As gives the open one another file. */
  filePath: string | null;
  target: ProofTarget | null;
  job: PageJob;
  /** Which number each spread has in this proof. */
  mapping: ProofSpreadMapping;
  arePagesReady: boolean;
  folder: string | null;
  /** The service has been asked to make the proof, which nobody can take back. */
  isAsked: boolean;
  end: AbortController;
}
