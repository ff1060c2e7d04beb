/** Hands in what stands in the field in which one types. */
let waiting: (() => void) | undefined;

/** Something was typed that nobody has yet. Answers what is called when the field goes: it hands it in too. */
export function awaitHandIn(handIn: () => void): () => void {
  handInTyped();
  waiting = handIn;
  return () => {
    if (waiting === handIn) handInTyped();
  };
}

/**
 * Whoever needs what the user has typed calls this first: a field that is left, a press anywhere else, and all that reads the
 * project for good. Without it a field would keep its text to itself until it loses the focus.
 */
export function handInTyped(): void {
  const handIn = waiting;
  waiting = undefined;
  handIn?.();
}

/** Whether a field holds something that nobody has yet. */
export const isTypedAwaited = (): boolean => waiting !== undefined;
