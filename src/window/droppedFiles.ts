import { hostBridge } from './hostBridge';

declare global {
  /** Dropped files while the host looks up their paths. */
  var kestroliaDrops: Map<number, File[]> | undefined;
}

let lastDrop = 0;

/**
 * The absolute paths of files and folders that the user dropped. Take the `File` objects from the drop event first:
 * the event's own list is empty as soon as its handler returns.
 */
export async function pathsOfDroppedFiles(files: File[]): Promise<string[]> {
  const drops = (globalThis.kestroliaDrops ??= new Map());
  const id = ++lastDrop;
  drops.set(id, files);
  try {
    return await hostBridge().getDroppedPaths(id);
  } finally {
    drops.delete(id);
  }
}
