import { renameSync } from 'node:fs';

/** Keeps a damaged file of the program's own under another name, for whoever wants to look at it. Answers its new path. */
export function setAside(file: string): string {
  const aside = file.replace(/\.json$/, `.damaged-${Date.now()}.json`);
  renameSync(file, aside);
  return aside;
}
