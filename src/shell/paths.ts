import { comparableName } from '../lib/comparableName';
import { isWindowsPath } from '../lib/fileName';
import { isLinuxPlatform } from '../window/platform';

/** Paths as the host writes them: with backslashes on Windows, with slashes elsewhere. */
export function separatorOf(path: string): '/' | '\\' {
  return isWindowsPath(path) ? '\\' : '/';
}

export function isWholePath(path: string): boolean {
  return /^(\/|[A-Za-z]:|\\\\)/.test(path);
}

/** What a user types for a place, as the host writes it: on Windows one may type slashes too, and "D:" for the drive's topmost folder. */
export function asHostWrites(path: string): string {
  return separatorOf(path) === '/' ? path : path.replaceAll('/', '\\').replace(/^[A-Za-z]:$/, '$&\\');
}

export function joinPath(folder: string, name: string): string {
  const separator = separatorOf(folder);
  return folder.endsWith(separator) ? folder + name : folder + separator + name;
}

/** "/", "D:\\" or "\\\\studio\\photos": nothing lies above it. */
const top = /^(\/|[A-Za-z]:\\?|\\\\[^\\]+\\[^\\]+)/;

/** The top is its own folder and has no name; a bare name has no folder. */
export function splitPath(path: string): { folder: string; name: string } {
  const [root = ''] = top.exec(path) ?? [];
  const separator = separatorOf(path);
  const names = path.slice(root.length).split(separator).filter(Boolean);
  const name = names.pop() ?? '';
  return { folder: names.length > 0 && root ? joinPath(root, names.join(separator)) : root || names.join(separator), name };
}

/** Each folder on the way down to the path, the topmost first. */
export function pathSteps(path: string): { name: string; path: string }[] {
  const steps = [];
  for (let rest = path; rest;) {
    const { folder, name } = splitPath(rest);
    steps.unshift({ name: name || rest, path: rest });
    if (folder === rest) break;
    rest = folder;
  }
  return steps;
}

/** Windows and macOS take "book.pdf" and "Book.pdf" for the same file. */
export function isSameName(a: string, b: string): boolean {
  return a === b || (!isLinuxPlatform() && comparableName(a) === comparableName(b));
}
