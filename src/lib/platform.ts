export function isMacPlatform(): boolean {
  return typeof navigator !== 'undefined' && navigator.platform.toUpperCase().includes('MAC');
}

/** The menu entry that shows a photo's file in the system's file browser. */
export const revealInFolderLabel = isMacPlatform() ? 'Reveal in Finder' : 'Show in Explorer';
