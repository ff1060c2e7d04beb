import type { DraggedTemplate } from '../../window/dragData';
import type { ProjectStore } from '../projectStore';
import { chooseSpreadTemplate, findTemplate } from './applyTemplate';
import { choosePage, findPageTemplate } from './pageTemplates';

/** A layout was dropped on a spread, wherever that is shown. One of a page changes that page. */
export function applyDroppedTemplate(store: ProjectStore, { templateId, page }: DraggedTemplate, spreadId = store.currentSpreadId): void {
  const template = page ? undefined : findTemplate(templateId);
  const pageTemplate = page && findPageTemplate(templateId);
  if (template) void chooseSpreadTemplate(store, template, spreadId);
  if (pageTemplate) void choosePage(store, pageTemplate, page, spreadId);
}
