import { basename } from 'node:path';

/** What file managers don't show. Windows keeps deleted files in a folder of each disk. */
export function isHidden(name: string): boolean {
  return name.startsWith('.') || name.toUpperCase() === '$RECYCLE.BIN';
}

/** macOS writes what it knows of "IMG_1.jpg" into "._IMG_1.jpg" on cards, sticks and network drives. */
export function isMacNote(path: string): boolean {
  return basename(path).startsWith('._');
}
