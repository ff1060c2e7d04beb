const reservedNames = /^(?:CON|PRN|AUX|NUL|COM[1-9]|LPT[1-9])$/i;

/** Why a project can't have this name, which becomes a folder and a file; empty when it can. */
export function validateProjectName(name: string): string {
  if (name.trim() === '') return 'Project name is required';
  if (/[/\\:<>|"*?]/.test(name)) return 'Project name cannot contain: / \\ : < > | " * ?';
  if (reservedNames.test(name)) return 'This name is reserved by the system';
  return name.length > 255 ? 'Project name is too long (max 255 characters)' : '';
}

/** The text without what file systems can't hold in a name. */
export function sanitizeProjectFileName(text: string): string {
  return text.replace(/[\\/:*?"<>|″]/g, '').replace(/\s+/g, ' ').trim();
}
