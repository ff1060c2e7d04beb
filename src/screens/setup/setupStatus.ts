export interface SetupProgress {
  hasName: boolean;
  hasNameError: boolean;
  hasSize: boolean;
  /** The size is being typed and not taken from a vendor. */
  isCustom: boolean;
}

/** What is still missing for a new project. */
export function setupStatus({ hasName, hasNameError, hasSize, isCustom }: SetupProgress): string {
  if (hasNameError) return 'Fix project name to continue.';
  if (hasSize) return hasName ? 'Ready to create your project.' : 'Enter a project name to continue.';
  if (isCustom) return hasName ? 'Enter custom dimensions to continue.' : 'Enter custom dimensions and project name to continue.';
  return hasName ? 'Select a format to continue.' : 'Select a book format and enter a project name to continue.';
}
