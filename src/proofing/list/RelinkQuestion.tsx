import { TriangleAlert } from 'lucide-react';
import type { ProjectSession } from '../../project/projectSession';
import type { ProofSummary } from '../../types/proofs';
import { AlertDialog } from '../../ui/AlertDialog';
import { Notice } from '../../ui/Notice';
import { relinkProof } from './proofProject';

interface RelinkQuestionProps {
  proof: ProofSummary;
  session: Pick<ProjectSession, 'openProject'>;
  /** The other project opens. */
  onOpen: () => void;
  onClose: () => void;
}

/** Asked before a proof is tied to another project file. */
export function RelinkQuestion({ proof, session, onOpen, onClose }: RelinkQuestionProps) {
  return (
    <AlertDialog
      open
      onClose={onClose}
      className="w-120"
      icon={<TriangleAlert className="text-caution" />}
      title="Relink Proof to Project"
      buttons={[{ label: 'Cancel' }, { label: 'I Understand, Proceed', isDefault: true, onClick: () => void relinkProof(session, proof, onOpen) }]}
    >
      <p className="mb-3">
        You are about to relink the online proof for <b>{proof.client_name}</b> to a different project file.
      </p>
      <Notice kind="warning" title="Important:">
        <ul className="list-disc space-y-1 pl-4 whitespace-normal">
          <li>
            The selected project file must have the <b>same number of spreads</b> and layout as the online proof.
          </li>
          <li>
            If the project file does not match, <b>client comments will not be placed correctly</b> on the spreads when you work through feedback.
          </li>
          <li>For best results, select the exact project file (or an autosave backup of it) that was used to create the online proof.</li>
        </ul>
      </Notice>
    </AlertDialog>
  );
}
