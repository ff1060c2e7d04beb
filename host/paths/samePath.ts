import { comparableName } from '../../src/lib/comparableName';

/**
 * Windows and macOS find a file whatever the letter case and the form of the accents, so the path of one file comes in several ways:
 * from a picker, from the file manager, and before and after "smith" was renamed "Smith". All of them have the same key.
 */
export function pathKey(path: string, platform = process.platform): string {
  return platform === 'linux' ? path : comparableName(path);
}

export function isSamePath(a: string, b: string, platform = process.platform): boolean {
  return pathKey(a, platform) === pathKey(b, platform);
}
