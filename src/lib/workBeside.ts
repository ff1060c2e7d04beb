/**
 * Lets work go on beside its giver, who waits when together it would weigh more than `limit`; a single piece may weigh more. After
 * a failure nothing begins any more.
 */
export function createWorkBeside(limit: number) {
  const running = new Map<Promise<void>, number>();
  let failure: { cause: unknown } | undefined;
  const weight = (): number => [...running.values()].reduce((sum, one) => sum + one, 0);

  return {
    /** Answers when the work has begun. */
    async begin(weighs: number, work: () => Promise<void>): Promise<void> {
      while (running.size > 0 && weight() + weighs > limit) await Promise.race(running.keys());
      if (failure) throw failure.cause;
      const ending = work()
        .catch((cause: unknown) => void (failure ??= { cause }))
        .finally(() => running.delete(ending));
      running.set(ending, weighs);
    },
    /** Answers when all of it has ended. */
    async end(): Promise<void> {
      await Promise.all(running.keys());
      if (failure) throw failure.cause;
    },
  };
}
