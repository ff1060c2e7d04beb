// Checks that imports go one way through the source tree, never in a circle, and mean the same file on every disk;
// that one place hears the keyboard for all; and that what `docs/` names is there.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const root = resolve(import.meta.dirname, '..');

/** Rows from the ground up: a folder imports from rows below its own. Every other folder of `src/` is a part of the program. */
const rows = { types: 0, lib: 1, window: 2, settings: 3, ui: 3, project: 4, account: 5, help: 5, imagePreview: 5, spread: 5, parts: 6, screens: 7 };
const hostMayImport = ['types', 'lib'];

const files = ['src', 'host'].flatMap(folder => sourceFiles(join(root, folder)));
const imports = new Map(files.map(file => [file, importsOf(file)]));
const complaints = [...wrongDirections(), ...circles(), ...lookalikes(), ...strayKeyListeners(), ...goneFromDocs()];
for (const complaint of complaints) console.error(complaint);
if (complaints.length > 0) process.exit(1);
console.log(`Imports: ${files.length} files, one way, no circles.`);

function sourceFiles(folder) {
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile() && /\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name))
    .map(entry => join(entry.parentPath, entry.name));
}

function importsOf(file) {
  const text = readFileSync(file, 'utf8');
  const found = [];
  for (const [, , typeOnly, path] of text.matchAll(/^\s*(import|export)\s+(type\s+)?(?:[^'";]*?\sfrom\s+)?'(\.[^']+)'/gm)) {
    found.push({ target: fileAt(resolve(dirname(file), path.replace(/\?.*$/, ''))), typeOnly: Boolean(typeOnly) });
  }
  for (const [, path] of text.matchAll(/import\('(\.[^']+)'\)/g)) found.push({ target: fileAt(resolve(dirname(file), path)), typeOnly: true });
  return found.filter(({ target }) => target);
}

function fileAt(path) {
  return [path, `${path}.ts`, `${path}.tsx`].find(candidate => files.includes(candidate));
}

function placeOf(file) {
  const [side, folder, ...rest] = relative(root, file).split(sep);
  if (side === 'host') return { side, folder: 'host', row: 0 };
  // the files directly in src/ start the pages and may import everything
  if (rest.length === 0) return { side, folder: '', row: 8 };
  return { side, folder, row: rows[folder] ?? rows.parts };
}

function* wrongDirections() {
  for (const [file, found] of imports) {
    const from = placeOf(file);
    for (const { target } of found) {
      const to = placeOf(target);
      const allowed =
        from.side === 'host' ? to.side === 'host' || hostMayImport.includes(to.folder) : to.side === 'src' && (to.folder === from.folder || to.row < from.row);
      if (!allowed) yield `${relative(root, file)} must not import ${relative(root, target)}`;
    }
  }
}

/** Who gets a key is decided in one place. Only gestures may listen beside it, while they last: until their `signal` ends them. */
function* strayKeyListeners() {
  for (const file of files) {
    const isDecider = relative(root, file) === join('src', 'window', 'keys.ts');
    const listeners = readFileSync(file, 'utf8').match(/(?<!\w\.|\w)((window|document)\.)?addEventListener\(\s*'key(down|up|press)'.*/g) ?? [];
    if (!isDecider && !listeners.every(listener => listener.includes('signal')))
      yield `${relative(root, file)} must not listen for keys itself: src/window/keys.ts asks for its table`;
  }
}

/** The pages of `docs/` name files and folders, by which newcomers find their way. */
function* goneFromDocs() {
  for (const page of readdirSync(join(root, 'docs'))) {
    const named = readFileSync(join(root, 'docs', page), 'utf8').matchAll(/`((?:src|host|test|scripts|bench|public)\/[^`*]*)`/g);
    for (const [, path] of named) if (!existsSync(join(root, path))) yield `docs/${page} names ${path}, which isn't there`;
  }
}

/** Circles of imports that remain when the program runs; type imports vanish. */
function* circles() {
  const done = new Set();
  const path = [];
  yield* files.flatMap(file => visit(file));

  function visit(file) {
    if (path.includes(file)) {
      return [`Circle: ${[...path.slice(path.indexOf(file)), file].map(step => relative(root, step)).join(' -> ')}`];
    }
    if (done.has(file)) return [];
    path.push(file);
    const found = imports
      .get(file)
      .filter(({ typeOnly }) => !typeOnly)
      .flatMap(({ target }) => visit(target));
    path.pop();
    done.add(file);
    return found;
  }
}

/** Most disks of Windows and macOS take `DropZone.tsx` for `dropZone.ts` when an import leaves out the ending. */
function* lookalikes() {
  const seen = new Map();
  for (const file of files) {
    const name = relative(root, file)
      .replace(/\.tsx?$/, '')
      .toLowerCase();
    if (seen.has(name)) yield `${relative(root, file)} and ${relative(root, seen.get(name))} are one name where letter case doesn't count`;
    seen.set(name, file);
  }
}
