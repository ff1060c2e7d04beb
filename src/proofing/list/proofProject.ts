import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import type { ProjectSession } from '../../project/projectSession';
import type { ProofSummary } from '../../types/proofs';
import { orProblem } from '../loadProofs';

type Session = Pick<ProjectSession, 'openProject'>;

/** The project that a proof was made from; where it isn't known, or has moved, the user finds it. Undefined when they don't. */
export async function findProofProject({ id, client_name }: ProofSummary): Promise<string | undefined> {
  const host = hostBridge();
  const { projectPath } = (await host.proofingGetMapping?.(id)) ?? {};
  if (projectPath && (await host.checkFileExists?.(projectPath))) return projectPath;
  const path = await chooseProject(`Locate project file for ${client_name}`);
  if (path) await host.proofingSetMapping?.(id, path);
  return path;
}

/** The proof belongs to another project file from now on. */
export async function relinkProof({ openProject }: Session, { id, client_name }: ProofSummary, onOpen: () => void): Promise<void> {
  const path = await chooseProject(`Select project file to link to "${client_name}"`);
  if (!path) return;
  const { error } = await orProblem(hostBridge().proofingSetMapping?.(id, path), 'Unknown error');
  if (error !== undefined) return notify('error', `Failed to relink proof: ${error}`, { durationMs: 5000 });
  notify('success', `Proof for "${client_name}" relinked successfully.`, { durationMs: 5000 });
  onOpen();
  await openProject(path, id);
}

async function chooseProject(title: string): Promise<string | undefined> {
  const answer = await hostBridge().showOpenDialog?.({ title, filters: [{ name: 'Kestrolia Project', extensions: ['ks'] }], properties: ['openFile'] });
  return answer?.filePaths[0];
}
