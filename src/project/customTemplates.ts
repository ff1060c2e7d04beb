import { useEffect } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { messageOf } from '../lib/errors';
import { hostBridge } from '../lib/hostBridge';
import { isFiniteNumber, isRecord, textOr } from '../lib/records';
import type { HostBridge } from '../types/bridge';
import { fail, type Result } from '../types/results';
import type { CustomTemplate, LayoutClass, PageSide, PlaceholderRect, SpreadTemplate } from '../types/templates';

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

const templates = createStore<CustomTemplates>(() => ({ spreadLayouts: [], pageLayouts: [] }));

/** The layouts that the user saved, in the order of saving. They are the same in every project, and read again for whoever begins to show them. */
export function useCustomTemplates(): CustomTemplates {
  useEffect(() => void loadCustomTemplates(), []);
  return useStore(templates);
}

/** The same for code outside components. */
export const customTemplates = templates.getState;

export function findCustomTemplate(id: string): SpreadTemplate | undefined {
  return templates.getState().spreadLayouts.find(template => template.id === id);
}

export function findCustomPageTemplate(id: string): CustomPageLayout | undefined {
  return templates.getState().pageLayouts.find(template => template.id === id);
}

/** Of spread and page layouts alike. */
export async function customTemplateNames(): Promise<ReadonlySet<string>> {
  await loadCustomTemplates();
  const { spreadLayouts, pageLayouts } = templates.getState();
  return new Set([...spreadLayouts, ...pageLayouts].map(({ name }) => name));
}

let lastLoad = 0;

export async function loadCustomTemplates(): Promise<void> {
  const host = hostBridge();
  if (!host.loadCustomTemplates) return console.warn('[useCustomTemplates] loadCustomTemplates is missing.');
  const load = ++lastLoad;
  const stored = await host.loadCustomTemplates().catch((cause: unknown) => console.error('[useCustomTemplates] Error loading templates:', cause));
  if (load !== lastLoad) return; // a later answer holds the later changes
  templates.setState({
    spreadLayouts: listOf(stored?.templates).flatMap(raw => readLayout(raw, spreadPrefix) ?? []),
    pageLayouts: listOf(stored?.pageTemplates).flatMap(raw => {
      const layout = readLayout(raw, pagePrefix);
      const side = isRecord(raw) && raw.pageSide;
      return layout && (side === 'left' || side === 'right') ? { ...layout, side } : [];
    }),
  });
}

function listOf(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

/** Nothing for a record that can't be laid out; it stays in the user's file. */
function readLayout(raw: unknown, prefix: string): SpreadTemplate | undefined {
  if (!isRecord(raw) || !textOr(raw.id, null)) return undefined;
  const images = listOf(raw.layout);
  if (images.length === 0 || !images.every(isSlot) || new Set(images.map(({ id }) => id)).size < images.length) return undefined;
  return {
    id: `${prefix}${raw.id}`,
    name: textOr(raw.name, ''),
    images: images.map(({ id, x, y, width, height }) => ({ id, x, y, width, height })),
    classification: [classes.includes(raw.classification) ? (raw.classification as LayoutClass) : 'ALL'],
  };
}

/** A slot must show something of its photo. */
function isSlot(raw: unknown): raw is PlaceholderRect {
  if (!isRecord(raw) || !textOr(raw.id, null)) return false;
  const { x, y, width, height } = raw;
  if (!isFiniteNumber(x) || !isFiniteNumber(y) || !isFiniteNumber(width) || !isFiniteNumber(height)) return false;
  return width > 0 && height > 0 && x < 1 && y < 1 && x + width > 0 && y + height > 0;
}

interface NewTemplate extends Pick<CustomTemplate, 'name' | 'layout' | 'classification' | 'authoredRatio'> {
  /** For a layout of one page; its slots are in fractions of that page. */
  pageSide?: PageSide;
}

export function saveCustomTemplate({ name, layout, classification, authoredRatio, pageSide }: NewTemplate): Promise<Result> {
  const ratio = authoredRatio && Number.isFinite(authoredRatio) ? { authoredRatio } : {};
  const template: CustomTemplate = { id: crypto.randomUUID(), name, layout, classification, ...ratio };
  return change('saving', host =>
    pageSide ? host.saveCustomPageTemplate?.({ ...template, imageCount: layout.length, pageSide }) : host.saveCustomTemplate?.(template),
  );
}

/** Takes the id under which the layout is listed. */
export function renameCustomTemplate(id: string, name: string): Promise<Result> {
  return change('renaming', host =>
    isPageId(id) ? host.renameCustomPageTemplate?.(storedId(id), name) : host.renameCustomTemplate?.(storedId(id), name),
  );
}

/** Takes the id under which the layout is listed. Spreads that use the layout keep it. */
export function deleteCustomTemplate(id: string): Promise<Result> {
  return change('deleting', host => (isPageId(id) ? host.deleteCustomPageTemplate?.(storedId(id)) : host.deleteCustomTemplate?.(storedId(id))));
}

async function change(doing: string, call: (host: Partial<HostBridge>) => Promise<Result> | undefined): Promise<Result> {
  try {
    const answer = await call(hostBridge());
    if (!answer) return fail('The host bridge is not available. Please restart Kestrolia and try again.');
    if (answer.success) await loadCustomTemplates();
    return answer;
  } catch (cause) {
    console.error(`[useCustomTemplates] Error ${doing} template:`, cause);
    return fail(messageOf(cause));
  }
}

function isPageId(id: string): boolean {
  return id.startsWith(pagePrefix);
}

function storedId(id: string): string {
  return id.slice((isPageId(id) ? pagePrefix : spreadPrefix).length);
}
