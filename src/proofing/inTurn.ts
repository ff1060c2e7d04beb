let last: Promise<unknown> = Promise.resolve();

/**
 * Whatever clients get goes to the service one after the other. It takes a comment's spread number for that of the version which the
 * client has by then, so no comment may cross a revision on its way. The same goes for two revisions: who leaves a project while the
 * service is at work may be back with a changed book before it has answered.
 */
export function inTurn<Answer>(work: () => Promise<Answer>): Promise<Answer> {
  const done = last.then(work);
  last = done.catch(() => undefined);
  return done;
}
