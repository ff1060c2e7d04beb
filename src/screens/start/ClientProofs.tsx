import { useEffect, useRef, useState } from 'react';
import { useReloadAfterSignIn } from '../../account/useReloadAfterSignIn';
import { counted } from '../../lib/counted';
import { dateText } from '../../lib/dateText';
import { findProofProject } from '../../proofing/list/proofProject';
import { ListPlaceholder, ListProblem } from '../../proofing/ListProblem';
import { listProofs } from '../../proofing/loadProofs';
import { ProofStatus } from '../../proofing/ProofStatus';
import type { ProofList, ProofSummary } from '../../types/proofs';
import { Button } from '../../ui/Button';
import { EmptyState } from '../../ui/EmptyState';

/** The proofs that the photographer sent to clients; each opens the project that it was made from. */
export function ClientProofs({ onOpenProject }: { onOpenProject: (path: string, proofId: number) => void }) {
  const [list, setList] = useState<ProofList>();
  const rows = useRef<HTMLDivElement>(null);
  useEffect(() => void listProofs().then(setList), []);
  useReloadAfterSignIn(list, reload);

  function reload() {
    setList(undefined);
    void listProofs().then(setList);
  }

  async function open(proof: ProofSummary) {
    const path = await findProofProject(proof, () => rows.current !== null);
    if (path) onOpenProject(path, proof.id);
  }

  if (!list) return <ListPlaceholder rows={3} />;
  if (list.error !== undefined) return <ListProblem problem={list} onRetry={reload} signInText="Please sign in to see your client proofs." />;
  if (list.proofs.length === 0) return <EmptyState title="No proofs yet">Create a proof from the editor.</EmptyState>;
  return (
    <div ref={rows} className="flex flex-col p-1.5">
      {list.proofs.map(proof => (
        <ProofRow key={proof.id} proof={proof} onClick={() => void open(proof)} />
      ))}
      <Button variant="quiet" className="mt-1 self-center" onClick={reload}>
        Refresh
      </Button>
    </div>
  );
}

function ProofRow({ proof, onClick }: { proof: ProofSummary; onClick: () => void }) {
  const { client_name, version_number, pending_comments, modified_date } = proof;
  return (
    <button type="button" className="focus-ring rounded-md px-3 py-1.5 text-left hover:bg-hover active:bg-pressed" onClick={onClick}>
      <span className="flex items-center gap-2">
        <span className="min-w-0 flex-1 truncate font-medium">{client_name}</span>
        <span className="text-sm">
          <ProofStatus proof={proof} />
        </span>
        <span className="text-sm text-muted">v{version_number}</span>
      </span>
      <span className="flex gap-2 text-sm text-muted">
        {pending_comments > 0 && <span>{counted(pending_comments, 'comment')}</span>}
        <span>{dateText(modified_date)}</span>
      </span>
    </button>
  );
}
