import type { RgbaColor } from './colors';

/** The colour copied last from any colour picker of the page: any other picker can paste it. */
let copiedColor: RgbaColor | undefined;
const copiedColorListeners = new Set<() => void>();

export function getCopiedColor(): RgbaColor | undefined {
  return copiedColor;
}

export function setCopiedColor(color: RgbaColor): void {
  copiedColor = color;
  copiedColorListeners.forEach(listener => listener());
}

/** Answers a function that takes the listener away again. */
export function subscribeCopiedColor(listener: () => void): () => void {
  copiedColorListeners.add(listener);
  return () => copiedColorListeners.delete(listener);
}
