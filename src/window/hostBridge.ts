import type { HostBridge } from '../types/bridge';

declare global {
  /** Installed before the page's own code runs. */
  var kestroliaHost: HostBridge;
}

/** The page's way to the host. */
export function hostBridge(): HostBridge {
  return globalThis.kestroliaHost;
}
