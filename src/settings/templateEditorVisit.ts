import { createStore } from 'zustand/vanilla';
import type { PageTemplateInfo } from '../types/templates';
import { areDevToolsEnabled } from './devTools';

interface TemplateEditorVisit {
  isOpen: boolean;
  /** Set when one page template is to be edited in place of the spread templates. */
  pageTemplateInfo: PageTemplateInfo | null;
}

/** The developers' template editor lies over whatever the project window shows. */
export const templateEditorVisit = createStore<TemplateEditorVisit>(() => ({ isOpen: false, pageTemplateInfo: null }));

export function openTemplateEditor({ pageTemplateInfo = null }: Partial<Pick<TemplateEditorVisit, 'pageTemplateInfo'>> = {}): void {
  if (areDevToolsEnabled()) templateEditorVisit.setState({ isOpen: true, pageTemplateInfo });
}

export function closeTemplateEditor(): void {
  templateEditorVisit.setState({ isOpen: false, pageTemplateInfo: null });
}
