import { clsx } from 'clsx';
import { useEffect, useState } from 'react';
import { openAuthDialog } from '../../account/account';
import { signInAgainErrorPattern, useReloadAfterSignIn } from '../../account/useReloadAfterSignIn';
import { hostBridge } from '../../lib/hostBridge';
import type { ProofSummary } from '../../types/proofs';
import { Button } from '../../ui/Button';
import { EmptyState } from '../../ui/EmptyState';

interface ClientProofsProps {
  onOpenProject: (path: string, proofId: number) => void;
}

type Listing = { state: 'loading' } | { state: 'failed'; error: string } | { state: 'loaded'; proofs: readonly ProofSummary[] };

/** The proofs that the photographer sent to clients; each opens the project that it was made from. */
export function ClientProofs({ onOpenProject }: ClientProofsProps) {
  const [listing, setListing] = useState<Listing>({ state: 'loading' });

  useEffect(() => void listProofs().then(setListing), []);
  useReloadAfterSignIn(listing.state === 'failed' ? listing.error : null, reload);

  function reload() {
    setListing({ state: 'loading' });
    void listProofs().then(setListing);
  }

  async function open(proof: ProofSummary) {
    const path = (await linkedProject(proof.id)) ?? (await locateProject(proof));
    if (path) onOpenProject(path, proof.id);
  }

  if (listing.state === 'loading') {
    return (
      <div aria-busy="true" className="flex flex-col gap-1.5 p-1.5">
        {[1, 2, 3].map(row => (
          <div key={row} className="h-13 animate-pulse rounded-md bg-hover" />
        ))}
      </div>
    );
  }
  if (listing.state === 'failed') return <Failed error={listing.error} onRetry={reload} />;
  if (listing.proofs.length === 0) return <EmptyState title="No proofs yet">Create a proof from the editor.</EmptyState>;
  return (
    <div className="flex flex-col p-1.5">
      {listing.proofs.map(proof => (
        <ProofRow key={proof.id} proof={proof} onClick={() => void open(proof)} />
      ))}
      <Button variant="quiet" className="mt-1 self-center" onClick={reload}>
        Refresh
      </Button>
    </div>
  );
}

async function listProofs(): Promise<Listing> {
  try {
    const answer = await hostBridge().proofingListProofs?.();
    return answer?.error !== undefined ? { state: 'failed', error: answer.error } : { state: 'loaded', proofs: answer?.proofs ?? [] };
  } catch (cause) {
    return { state: 'failed', error: (cause instanceof Error && cause.message) || 'Failed to load proofs' };
  }
}

function Failed({ error, onRetry }: { error: string; onRetry: () => void }) {
  const needsSignIn = signInAgainErrorPattern.test(error);
  return (
    <div className="flex h-full flex-col items-center justify-center gap-3 p-4 text-center">
      <p className="text-danger-text">{error === 'not_authenticated' ? 'Sign in to see your client proofs.' : error}</p>
      {error !== 'Proofing is not enabled' && (
        <Button onClick={needsSignIn ? () => openAuthDialog() : onRetry}>{needsSignIn ? 'Sign In' : 'Retry'}</Button>
      )}
    </div>
  );
}

function ProofRow({ proof, onClick }: { proof: ProofSummary; onClick: () => void }) {
  const { client_name, version_number, pending_comments, modified_date } = proof;
  const status = proofStatus(proof);
  return (
    <button type="button" className="focus-ring rounded-md px-3 py-1.5 text-left hover:bg-hover active:bg-pressed" onClick={onClick}>
      <span className="flex items-center gap-2">
        <span className="min-w-0 flex-1 truncate font-medium">{client_name}</span>
        <span className={clsx('text-sm', status.colour)}>{status.label}</span>
        <span className="text-sm text-muted">v{version_number}</span>
      </span>
      <span className="flex gap-2 text-sm text-muted">
        {pending_comments > 0 && <span>{`${pending_comments} comment${pending_comments === 1 ? '' : 's'}`}</span>}
        {modified_date && <span>{new Date(modified_date).toLocaleDateString(undefined, { year: 'numeric', month: 'short', day: 'numeric' })}</span>}
      </span>
    </button>
  );
}

function proofStatus({ approval_status, pending_comments }: ProofSummary): { label: string; colour: string } {
  if (approval_status === 'approved') return { label: 'Approved', colour: 'text-success' };
  if (approval_status === 'changes_requested' || pending_comments > 0) return { label: 'Awaiting Your Feedback', colour: 'text-danger-text' };
  return { label: 'Awaiting Client Feedback', colour: 'text-warning' };
}

/** The project's path as it is known, if its file is still there. Links are never removed: they may belong to another account. */
async function linkedProject(proofId: number): Promise<string | undefined> {
  const { projectPath: path } = (await hostBridge().proofingGetMapping?.(proofId)) ?? {};
  if (!path) return undefined;
  const [exists] = (await hostBridge().checkFilesExist?.([path]).catch(() => [])) ?? [];
  return exists ? path : undefined;
}

async function locateProject(proof: ProofSummary): Promise<string | undefined> {
  const answer = await hostBridge().showOpenDialog?.({
    title: `Locate project file for ${proof.client_name}`,
    filters: [{ name: 'Kestrolia Project', extensions: ['ks'] }],
    properties: ['openFile'],
  });
  const path = answer?.filePaths[0];
  if (path) await hostBridge().proofingSetMapping?.(proof.id, path);
  return path;
}
