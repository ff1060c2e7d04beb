/** Calls `act` while the user is in this window: at once, or when he is back from another program. The function that comes back gives that up. */
export function whenWindowHasFocus(act: () => void): () => void {
  if (document.hasFocus()) {
    act();
    return () => undefined;
  }
  addEventListener('focus', act, { once: true });
  return () => removeEventListener('focus', act);
}
