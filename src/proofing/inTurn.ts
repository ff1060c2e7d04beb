/** What is on its way to one client. */
interface Turns {
  /** Ends when all comments have. */
  comments: Promise<unknown>;
  /** Ends when the next comment may go. */
  nextComment: Promise<unknown>;
}

/** By proof id. */
const clients = new Map<number, Turns>();
let lastProof: Promise<unknown> = Promise.resolve();

/** The client gets comments in the order in which they were written. One that gets no answer holds up the next only so long. */
const commentMs = 2000;

/**
 * Proofs go to the service one after the other: who leaves a project while the service is at work may be back with a changed book before
 * it has answered. It takes a comment's spread number for that of the version which the client has by then, so no comment may cross a
 * revision of its proof on the way. A new proof, which has no id yet, waits for no comment.
 */
export function proofInTurn<Answer>(proofId: number | undefined, work: () => Promise<Answer>): Promise<Answer> {
  const turns = proofId === undefined ? undefined : turnsOf(proofId);
  const done = Promise.all([lastProof, turns?.comments]).then(work);
  lastProof = done.catch(() => undefined);
  if (turns) turns.nextComment = lastProof;
  return done;
}

export function commentInTurn<Answer>(proofId: number, work: () => Promise<Answer>): Promise<Answer> {
  const turns = turnsOf(proofId);
  const begun = turns.nextComment;
  const done = begun.then(work);
  const ended = done.catch(() => undefined);
  turns.nextComment = begun.then(() => Promise.race([ended, new Promise(resolve => setTimeout(resolve, commentMs))]));
  turns.comments = Promise.all([turns.comments, ended]);
  return done;
}

function turnsOf(proofId: number): Turns {
  const turns = clients.get(proofId) ?? { comments: Promise.resolve(), nextComment: Promise.resolve() };
  clients.set(proofId, turns);
  return turns;
}
