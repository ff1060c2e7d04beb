/**
 * On a laptop's battery the browser freezes windows that have been minimised for some minutes. An export would stand still, and neither the
 * host nor our other window would get an answer. It leaves pages alone that hold a lock.
 */
export function stayAwake(): void {
  void navigator.locks.request('awake', { mode: 'shared' }, () => new Promise(() => undefined));
}
