/** For `useSyncExternalStore`, where something follows from the size of the window. */
export function onWindowResize(listener: () => void): () => void {
  addEventListener('resize', listener);
  return () => removeEventListener('resize', listener);
}
