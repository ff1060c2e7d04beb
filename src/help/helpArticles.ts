import { hostBridge } from '../window/hostBridge';

/** Articles of the help centre. It knows them by these names, so they never change. */
export const helpTopics = {
  exporting: 'export-a-book',
  templateEditor: 'template-editor-basics',
  coverEditor: 'cover-editor',
  missingFiles: 'missing-image-files',
  newProject: 'start-a-new-project',
  editInLightroom: 'edit-in-lightroom',
  nonDestructiveEditing: 'non-destructive-editing',
  returnFolder: 'return-folder',
  returnFolderImport: 'return-folder-import',
  cornerRounding: 'project-corner-rounding',
  sendProof: 'send-a-proof',
  duplicateForSize: 'duplicate-for-different-size',
};

export interface HelpRequest {
  /** Without one, the help centre's home opens. */
  slug?: string;
  /** The help centre searches for this text. */
  query?: string;
  /** The place in the program that asked. */
  medium?: string;
}

export function openHelpArticle(centre: string, request: HelpRequest): void {
  void hostBridge().openExternalUrl(helpArticleUrl(centre, request));
}

export function helpArticleUrl(centre: string, { slug, query, medium = 'in_app' }: HelpRequest): string {
  const keys = new URLSearchParams({ utm_source: 'app', utm_medium: medium, ...(query && { q: query }) });
  return `${centre}${slug ? `/${encodeURIComponent(slug)}` : ''}?${keys}`;
}
