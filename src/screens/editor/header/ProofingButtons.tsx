import { clsx } from 'clsx';
import { ListChecks, MessageSquareText, Send } from 'lucide-react';
import { useProject } from '../../../project/useProject';
import { useProofingState } from '../../../proofing/proofing';
import { linkedProofStatus } from '../../../proofing/ProofStatus';
import { linkedProofOf } from '../../../proofing/linkedProof';
import { Button } from '../../../ui/Button';
import { IconButton } from '../../../ui/IconButton';
import { Spinner } from '../../../ui/Spinner';
import { type StatusColour, statusDots } from '../../../ui/StatusText';
import { Tooltip } from '../../../ui/Tooltip';
import { useBusy } from '../../../ui/useBusy';
import { commands, type Editor } from '../commands';

const meanings: Record<StatusColour, string> = { red: 'Client waiting on you', yellow: 'Waiting on client', green: 'Client approved' };

/** Nothing where this build has no client proofs. */
export function ProofingButtons({ editor }: { editor: Editor }) {
  const isEnabled = useProofingState(state => state.isEnabled);
  const areCommentsShown = useProofingState(state => state.areCommentsShown);
  const proofId = useProject(linkedProofOf);
  const status = useProofingState(state => linkedProofStatus(state, proofId));
  const [isStarting, run] = useBusy();
  if (!isEnabled) return null;

  const { showProofs, startProofing, toggleComments } = commands;
  return (
    <div className="ml-2 flex items-center gap-0.5 border-l border-line pl-2.5">
      {proofId !== null && (
        <IconButton label={areCommentsShown ? 'Hide comments' : 'Show comments'} pressed={areCommentsShown} onClick={() => toggleComments.run(editor)}>
          <MessageSquareText />
        </IconButton>
      )}
      <IconButton
        label={showProofs.label}
        tooltip={status ? `${showProofs.label} — ${meanings[status]}` : showProofs.label}
        className="relative"
        onClick={() => showProofs.run(editor)}
      >
        <ListChecks />
        {status && <span data-proof-status={status} className={clsx('absolute top-0.5 right-0.5 size-2 rounded-full ring-2 ring-panel', statusDots[status])} />}
      </IconButton>
      <Tooltip text={startProofing.label}>
        <Button className="ml-1" disabled={isStarting} onClick={() => void run(() => startProofing.run(editor))}>
          {isStarting ? <Spinner /> : <Send />} Proof
        </Button>
      </Tooltip>
    </div>
  );
}
