import { fileNameProblem, withoutLeadingDots } from '../fileName';

/** Why a project can't have this name, which becomes a folder and a file; empty when it can. */
export function validateProjectName(name: string): string {
  if (name.trim() === '') return 'Project name is required';
  return fileNameProblem(name, 'Project') || (name.length > 255 ? 'Project name is too long (max 255 characters)' : '');
}

/** The text without what file systems can't hold in a name, or would hide. */
export function sanitizeProjectFileName(text: string): string {
  const plain = text.replace(/[\\/:*?"<>|″]|(?!\s)\p{Cc}/gu, '').replace(/\s+/g, ' ');
  return withoutLeadingDots(plain).trimEnd();
}
