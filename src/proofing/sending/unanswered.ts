import { signedInUser } from '../../account/account';
import type { ProjectSession } from '../../project/projectSession';
import type { ProjectStore } from '../../project/projectStore';
import type { ProofSummary, UnansweredProof } from '../../types/proofs';
import { hostBridge } from '../../window/hostBridge';
import { linkProof } from '../linkedProof';

interface Needs {
  store: ProjectStore;
  session: Pick<ProjectSession, 'save' | 'filePath'>;
}

interface List {
  proofs: readonly ProofSummary[];
  isIncomplete?: true;
}

/** By then the service has made what it was asked for, or never will. */
const lastChanceMs = 5 * 60_000;

export type Unanswered = ReturnType<typeof createUnanswered>;

/**
 * What the service was asked to make of this project and hasn't answered. It may have been made all the same, which the list of
 * proofs shows. The host keeps the note, so that it outlives the program.
 */
export function createUnanswered({ store, session }: Needs) {
  async function read(): Promise<UnansweredProof | null> {
    const { filePath } = session;
    const asked =
      filePath &&
      (await hostBridge().proofingGetUnanswered(
        filePath,
        store.project.spreads.map(({ id }) => id),
      ));
    return asked && asked.user === signedInUser() ? asked : null;
  }

  async function note(filePath: string | null, asked: UnansweredProof | null): Promise<void> {
    if (filePath) await hostBridge().proofingSetUnanswered(filePath, asked);
  }

  /** What came of it, so far as the list shows it. */
  async function findMade({ proofId, clientEmail, versionsBefore }: UnansweredProof, proofs: readonly ProofSummary[]): Promise<ProofSummary | undefined> {
    if (proofId !== null) return proofs.find(({ id, version_number }) => id === proofId && version_number > (versionsBefore[id] ?? Infinity));
    const { mappings } = await hostBridge().proofingGetAllMappings();
    const isOthers = (id: number): boolean => (mappings[id] ?? session.filePath) !== session.filePath; // the same client may get several books
    return proofs
      .filter(({ id, client_email }) => !Object.hasOwn(versionsBefore, id) && client_email?.toLowerCase() === clientEmail && !isOthers(id))
      .toSorted((a, b) => a.id - b.id)[0];
  }

  /** It is known how it ended: the project is linked to the proof, and the note goes as soon as the file says so too. Answers whether the link is new. */
  async function settle({ mapping, versionsBefore }: UnansweredProof, proofId: number): Promise<boolean> {
    const { isNew, isSaved } = await linkProof({ store, session }, { proofId, mapping, earlierVersion: versionsBefore[proofId] });
    if (isSaved) await note(session.filePath, null);
    return isNew;
  }

  /** Looks into the list for what was left open. Answers the proof to which the project has been linked. */
  async function takeUp({ proofs, isIncomplete }: List): Promise<ProofSummary | undefined> {
    const asked = await read();
    if (!asked) return undefined;
    const made = await findMade(asked, proofs);
    if (made) return (await settle(asked, made.id)) ? made : undefined;
    if (!isIncomplete && Date.now() - asked.askedAt > lastChanceMs) await note(session.filePath, null);
    return undefined;
  }

  return { read, note, findMade, settle, takeUp };
}
