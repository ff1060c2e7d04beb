import { signedInUser } from '../account/account';
import { isSame } from '../lib/records';
import type { ProjectSession } from '../project/projectSession';
import type { ProjectStore } from '../project/projectStore';
import type { Project } from '../types/openProject';
import type { ProofSpreadMapping } from '../types/project';
import { hostBridge } from '../window/hostBridge';
import { rememberOwner } from './proofOwner';

export function linkedProofOf({ linkedProofId }: Pick<Project, 'linkedProofId'>): number | null {
  const id = Number(linkedProofId);
  return id > 0 ? id : null;
}

interface SentProof {
  proofId: number;
  mapping: ProofSpreadMapping;
  /** The version that the client had before, if this is a revision. */
  earlierVersion: number | undefined;
}

/** Links the project to a proof that is with the client. Written at once: without it the comments would find no spreads. */
export async function linkProof(
  { store, session }: { store: ProjectStore; session: Pick<ProjectSession, 'save' | 'filePath'> },
  proof: SentProof,
): Promise<{ isNew: boolean; isSaved: boolean }> {
  rememberOwner(proof.proofId, signedInUser());
  const link = linkTo(store.project, proof);
  const isNew = !isSame({ ...store.project, ...link }, store.project);
  if (isNew) store.adjust(project => ({ ...project, ...link }), { unsaved: true });
  const isSaved = isNew ? await session.save({ isUnasked: true }) : !store.isUnsaved;
  if (session.filePath)
    await hostBridge()
      .proofingSetMapping(proof.proofId, session.filePath)
      .catch(() => undefined); // the project itself knows its proof
  return { isNew, isSaved };
}

/** Comments on earlier versions keep the numbers that the spreads had then. The same when it is done twice. */
function linkTo(
  project: Project,
  { proofId, mapping, earlierVersion }: SentProof,
): Pick<Project, 'linkedProofId' | 'proofSpreadMapping' | 'earlierProofMappings'> {
  const { earlierProofMappings: earlier, proofSpreadMapping: last } = project;
  const isRevised = linkedProofOf(project) === proofId && earlierVersion && last;
  return { linkedProofId: proofId, proofSpreadMapping: mapping, earlierProofMappings: isRevised ? { [earlierVersion]: last, ...earlier } : null };
}
