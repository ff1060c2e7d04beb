import type { HostBridge } from '../types/bridge';

declare global {
  /** Installed before the page's own code runs; missing in component tests. */
  var kestroliaHost: Partial<HostBridge> | undefined;
}

/** The page's way to the host. A method that is missing means that the feature isn't there. */
export function hostBridge(): Partial<HostBridge> {
  return globalThis.kestroliaHost ?? {};
}
