/** The last part of a path, whichever system it comes from. */
export function nameInPath(path: string): string {
  return path.split(/[\\/]/).at(-1) ?? '';
}

/** Whether a whole path comes from Windows. */
export function isWindowsPath(path: string): boolean {
  return /^([a-z]:|\\\\)/i.test(path);
}

/** What the user calls a project. Files of older versions have a longer ending. */
export function projectNameOf(filePath: string): string {
  return nameInPath(filePath).replace(/\.(?:ks|kestrolia)$/i, '');
}

/** A path without its last part. */
export function folderOfPath(path: string): string {
  return path.replace(/[\\/][^\\/]*$/, '');
}

/** Why no file, folder or project can have this name; empty when it can. One that a single system refuses is refused on all: projects travel. */
export function fileNameProblem(name: string, what: 'Project' | 'Folder' | 'File'): string {
  if (/[/\\:<>|"*?]/.test(name)) return `${what} name cannot contain: / \\ : < > | " * ?`;
  if (/\p{Cc}/u.test(name)) return `${what} name cannot contain tabs or other invisible characters`;
  if (isDeviceName(name)) return 'This name is reserved by the system';
  if (name.trimStart().startsWith('.')) return `${what} name cannot begin with a dot`; // no file manager would show it
  return name.endsWith('.') ? `${what} name cannot end with a dot` : ''; // Windows would drop it, and then not find the file
}

/** For a name that the program makes of another one: file managers and pickers don't show what begins with a dot. */
export function withoutLeadingDots(name: string): string {
  return name.replace(/^[\s.]+/, '');
}

/** Windows keeps these names for its devices, with any ending. */
export function isDeviceName(name: string): boolean {
  return /^(?:CON|PRN|AUX|NUL|(?:COM|LPT)[1-9¹²³])\s*(?:\.|$)/i.test(name);
}
