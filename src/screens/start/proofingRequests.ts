import { hostBridge } from '../../lib/hostBridge';
import type { ProofSummary } from '../../types/proofs';

/** What the list of client proofs asks the host. Part of the bridge once the host has a proofing service. */
export interface ProofingRequests {
  proofingListProofs(): Promise<{ proofs?: ProofSummary[]; error?: string }>;
  /** Proof id to the path of its project file. */
  proofingGetAllMappings(): Promise<{ mappings?: Record<string, string> }>;
  proofingSetMapping(proofId: number, path: string): Promise<{ error?: string }>;
}

/** Undefined while the host has no proofing service. */
export function proofingRequests(): ProofingRequests | undefined {
  const host = hostBridge() as Partial<ProofingRequests>;
  return host.proofingListProofs && (host as ProofingRequests);
}
