import { createStore } from 'zustand/vanilla';
import { messageOf } from '../../lib/errors';
import { isTemplateForDimension } from '../../lib/templates/classification';
import { buildPageTemplateModuleSource } from '../../lib/templates/extraction/pageTemplateSources';
import { getPageTemplateById } from '../../lib/templates/pageTemplates';
import { showWrittenTemplates } from '../../settings/writtenTemplates';
import type { BookDimension, PageSide, PageTemplate } from '../../types/templates';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';

interface DeletionQueue {
  ids: ReadonlySet<string>;
  isDeleting: boolean;
}

const reloadMs = 1500;

/** Built-in page templates that a developer wants to delete together. It lives as long as the tray. */
export const deletionQueue = createStore<DeletionQueue>(() => ({ ids: new Set(), isDeleting: false }));

export function toggleQueued({ id, name }: Pick<PageTemplate, 'id' | 'name'>): void {
  const ids = new Set(deletionQueue.getState().ids);
  const wasQueued = ids.delete(id);
  if (!wasQueued) ids.add(id);
  deletionQueue.setState({ ids });
  notify('info', wasQueued ? `Removed from deletion queue: ${name}` : `Added to deletion queue: ${name}`);
}

export function emptyQueue(): void {
  deletionQueue.setState({ ids: new Set() });
}

export function clearQueue(): void {
  emptyQueue();
  notify('info', 'Deletion queue cleared');
}

/** Writes the tables anew without the queued templates. The page then loads anew with what is left. */
export async function deleteQueued(dimension: BookDimension): Promise<void> {
  const { ids } = deletionQueue.getState();
  const { readPageTemplates, writeFile } = hostBridge();
  if (ids.size === 0) return notify('error', 'No templates queued for deletion');
  deletionQueue.setState({ isDeleting: true });
  try {
    let [deleted, failed] = [0, 0];
    for (const { path, side, imageCount, queued } of tablesWith(ids, dimension)) {
      // this page may have loaded before the table was last written
      const table = await readPageTemplates(path);
      const kept = table.success ? table.templates.filter(({ id }) => !queued.has(id)) : [];
      const answer = table.success ? await writeFile(path, buildPageTemplateModuleSource(kept, dimension, side, imageCount)) : table;
      if (answer.success) deleted += queued.size;
      else {
        failed += queued.size;
        console.error(`Failed to write ${path}:`, answer.error);
      }
    }
    if (deleted > 0) {
      notify('success', `Deleted ${deleted} page template(s)`);
      notify('info', 'Reloading to apply changes...', { durationMs: reloadMs });
      setTimeout(showWrittenTemplates, reloadMs);
    }
    if (failed > 0) notify('error', `Failed to delete ${failed} template(s)`);
  } catch (cause) {
    console.error('Error processing deletion queue:', cause);
    notify('error', `Error: ${messageOf(cause) || 'Unknown error'}`);
  }
  deletionQueue.setState({ isDeleting: false });
}

interface QueuedTable {
  path: string;
  side: PageSide;
  imageCount: number;
  queued: Set<string>;
}

/** Each table that holds queued templates, with their ids. */
function tablesWith(ids: ReadonlySet<string>, dimension: BookDimension): Iterable<QueuedTable> {
  const tables = new Map<string, QueuedTable>();
  for (const template of [...ids].flatMap(id => getPageTemplateById(id) ?? [])) {
    if (!isTemplateForDimension(template, dimension)) continue;
    const { id, imageCount } = template;
    const side = id.endsWith('-left') ? 'left' : 'right';
    const path = `src/lib/templates/pages/${dimension}/${imageCount}-${side}.ts`;
    const table = tables.get(path) ?? { path, side, imageCount, queued: new Set() };
    tables.set(path, table);
    table.queued.add(id);
  }
  return tables.values();
}
