import { readSlots } from '../lib/readSlots';
import { isRecord, textOr } from '../lib/records';
import type { Result } from '../types/results';
import type { CustomTemplate, LayoutClass, PageSide, SpreadTemplate } from '../types/templates';
import { createUserCollection } from './userCollection';

/** A page layout of the user's own, its slots in fractions of the page. */
export interface CustomPageLayout extends SpreadTemplate {
  side: PageSide;
}

export interface CustomTemplates {
  spreadLayouts: readonly SpreadTemplate[];
  pageLayouts: readonly CustomPageLayout[];
}

const spreadPrefix = 'custom-';
const pagePrefix = 'custom-page-';
const classes: readonly unknown[] = ['HORIZONTAL', 'VERTICAL', 'SQUARE'] satisfies LayoutClass[];

/** The layouts that the user saved. */
const templates = createUserCollection<CustomTemplates>({
  name: 'useCustomTemplates',
  thing: 'template',
  empty: { spreadLayouts: [], pageLayouts: [] },
  read: host =>
    host.loadCustomTemplates().then(stored => ({
      spreadLayouts: listOf(stored.templates).flatMap(raw => readLayout(raw, spreadPrefix) ?? []),
      pageLayouts: listOf(stored.pageTemplates).flatMap(raw => {
        const layout = readLayout(raw, pagePrefix);
        const side = isRecord(raw) && raw.pageSide;
        return layout && (side === 'left' || side === 'right') ? { ...layout, side } : [];
      }),
    })),
});

export const { useContent: useCustomTemplates, load: loadCustomTemplates } = templates;

/** The same for code outside components. */
export const customTemplates = templates.state.getState;

export function findCustomTemplate(id: string): SpreadTemplate | undefined {
  return customTemplates().spreadLayouts.find(template => template.id === id);
}

export function findCustomPageTemplate(id: string): CustomPageLayout | undefined {
  return customTemplates().pageLayouts.find(template => template.id === id);
}

/** Of spread and page layouts alike. */
export async function customTemplateNames(): Promise<ReadonlySet<string>> {
  await loadCustomTemplates();
  const { spreadLayouts, pageLayouts } = customTemplates();
  return new Set([...spreadLayouts, ...pageLayouts].map(({ name }) => name));
}

function listOf(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

/** Nothing for a record that can't be laid out; it stays in the user's file. */
function readLayout(raw: unknown, prefix: string): SpreadTemplate | undefined {
  if (!isRecord(raw) || !textOr(raw.id, null)) return undefined;
  const images = readSlots(raw.layout);
  if (images.length === 0 || images.length < listOf(raw.layout).length || new Set(images.map(({ id }) => id)).size < images.length) return undefined;
  return {
    id: `${prefix}${raw.id}`,
    name: textOr(raw.name, ''),
    images,
    classification: [classes.includes(raw.classification) ? (raw.classification as LayoutClass) : 'ALL'],
  };
}

interface NewTemplate extends Pick<CustomTemplate, 'name' | 'layout' | 'classification' | 'authoredRatio'> {
  /** For a layout of one page; its slots are in fractions of that page. */
  pageSide?: PageSide;
}

export function saveCustomTemplate({ name, layout, classification, authoredRatio, pageSide }: NewTemplate): Promise<Result> {
  const ratio = authoredRatio && Number.isFinite(authoredRatio) ? { authoredRatio } : {};
  const template: CustomTemplate = { id: crypto.randomUUID(), name, layout, classification, ...ratio };
  return templates.change('saving', host =>
    pageSide ? host.saveCustomPageTemplate({ ...template, imageCount: layout.length, pageSide }) : host.saveCustomTemplate(template),
  );
}

/** Takes the id under which the layout is listed. */
export function renameCustomTemplate(id: string, name: string): Promise<Result> {
  return templates.change('renaming', host =>
    isPageId(id) ? host.renameCustomPageTemplate(storedId(id), name) : host.renameCustomTemplate(storedId(id), name),
  );
}

/** Takes the id under which the layout is listed. Spreads that use the layout keep it. */
export function deleteCustomTemplate(id: string): Promise<Result> {
  return templates.change('deleting', host => (isPageId(id) ? host.deleteCustomPageTemplate(storedId(id)) : host.deleteCustomTemplate(storedId(id))));
}

function isPageId(id: string): boolean {
  return id.startsWith(pagePrefix);
}

function storedId(id: string): string {
  return id.slice((isPageId(id) ? pagePrefix : spreadPrefix).length);
}
