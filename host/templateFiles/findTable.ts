import { basename, dirname, join, relative, resolve, sep } from 'node:path';
import { errorCode } from '../../src/lib/errors';
import type { BookDimension, PageSide } from '../../src/types/templates';
import { realpath } from '../files/drives';

export interface TemplateTable {
  path: string;
  /** Set when it holds page templates: all of one book shape, side and number of photos. */
  pages: { dimension: BookDimension; side: PageSide; count: number } | undefined;
}

type PathCheck = { valid: true; absolutePath: string } | { valid: false; error: string };

/** Only by the letters of the path: a link inside the project may still lead out of it. */
export function validatePathWithinProject(relativePath: string, root: string): PathCheck {
  const absolutePath = resolve(root, relativePath);
  const isInside = absolutePath === resolve(root) || absolutePath.startsWith(resolve(root) + sep);
  return isInside ? { valid: true, absolutePath } : { valid: false, error: 'Path traversal attempt detected' };
}

/** The table of templates that this path really leads to. Anything else is refused. */
export async function findTable(root: string, relativePath: string): Promise<TemplateTable> {
  const check = validatePathWithinProject(String(relativePath), root);
  if (!check.valid) throw new Error(check.error);
  const [path, realRoot] = await Promise.all([follow(check.absolutePath), follow(resolve(root))]);
  const inside = validatePathWithinProject(path, realRoot);
  if (!inside.valid) throw new Error(inside.error);
  const name = relative(realRoot, path).replaceAll(sep, '/');
  const [, table, dimension, count, side] =
    /^src\/lib\/templates\/(layouts\/\d+-image|pages\/(horizontal|vertical|square)\/(\d+)-(left|right))\.ts$/.exec(name) ?? [];
  if (!table) throw new Error(`${name || 'This folder'} isn't a table of templates`);
  return { path, pages: dimension ? { dimension: dimension as BookDimension, side: side as PageSide, count: Number(count) } : undefined };
}

/** Resolves the links in a path, also in that of a file that is yet to be made. */
async function follow(path: string): Promise<string> {
  try {
    return await realpath(path);
  } catch (cause) {
    if (errorCode(cause) !== 'ENOENT' || dirname(path) === path) throw cause;
    return join(await follow(dirname(path)), basename(path));
  }
}
