import { readingPlace } from '../../lib/layoutEdit/boxes';
import { oppositePage } from '../../lib/spreads/pageMode';
import { dimensionToClassification } from '../../lib/templates/classification';
import { layoutPages, spreadSlotToPage } from '../../lib/templates/fold';
import { numbered, slotId } from '../../lib/templates/numberedSlots';
import { findOverlappingPlaceholders } from '../../lib/templates/overlaps';
import type { Result } from '../../types/results';
import type { Spread } from '../../types/spreads';
import type { PageSide, PlaceholderRect } from '../../types/templates';
import { notify } from '../../window/notify';
import { customTemplateNames, saveCustomTemplate } from '../customTemplates';
import { bookShape } from '../derived';
import type { ProjectStore } from '../projectStore';
import { ask, cancelButton, isDialogOpen, okButton } from '../questions';
import { layoutToEdit } from './editLayout';
import { currentSpread, findSpread, putSpread } from './spreadRecords';

type Layout = readonly PlaceholderRect[];

/** Tells the user when placeholders overlap: no spread is left so, and no template keeps it. */
export function isFreeOfOverlaps(store: ProjectStore, layout: Layout): boolean {
  if (findOverlappingPlaceholders(layout).length === 0) return true;
  const question = {
    title: 'Cannot Continue with Overlapping Placeholders',
    text: "Your template has placeholders that overlap with each other. Please adjust the placeholders so they don't overlap before exiting the template editor or saving the template.",
    buttons: [{ ...okButton, label: 'Fix Layout' }],
  };
  if (!isDialogOpen(store.view.getState())) void ask(store, question); // a turning wheel asks many times
  return false;
}

/** Why a part of the current layout can't be saved. */
export function whyNotSaved(layout: Layout, part: 'spread' | PageSide): string | undefined {
  const pages = layoutPages(layout);
  if (part === 'spread') return layout.length === 0 ? 'No layout to save' : undefined;
  if (pages.crossesFold) return 'A placeholder crosses the gutter';
  return pages[part].length === 0 ? `No placeholders on the ${part} page` : undefined;
}

/** Keeps the layout of the current spread, or of one of its pages, for other spreads and books. Answers whether it was saved. */
export async function saveAsTemplate(store: ProjectStore, part: 'spread' | PageSide): Promise<boolean> {
  const spread = currentSpread(store);
  if (!spread) return false;
  const layout = layoutToEdit(store.project, spread);
  const saved = part === 'spread' ? layout : layoutPages(layout)[part];
  if (whyNotSaved(layout, part) || !isFreeOfOverlaps(store, saved) || !(await isWanted(store, spread, saved.length, part))) return false;
  return part === 'spread' ? saveSpreadLayout(store, spread, layout) : savePageLayout(store, saved, part);
}

async function isWanted(store: ProjectStore, { layout }: Spread, count: number, part: 'spread' | PageSide): Promise<boolean> {
  const title = 'Save to Template Library';
  const [what, kind] =
    part === 'spread' ? [`this ${count}-placeholder layout`, 'template'] : [`the ${part} page's ${count}-placeholder layout`, 'page template'];
  if (!layout) {
    const text = `This ${kind} cannot be saved as there are no customizations. Use the Template Editor to modify placeholder sizes or positions first.`;
    await ask(store, { title, text, buttons: [okButton] });
    return false;
  }
  const text = `Your layout changes are already saved to this project.\n\nWould you also like to save ${what} as a reusable ${kind}? This will make it available in the Templates panel under custom for use in other projects or to use again on a different spread in this project.`;
  return (await ask(store, { title, text, buttons: [cancelButton, { label: 'Save Template', answer: 'yes', isDefault: true }] })) === 'yes';
}

async function saveSpreadLayout(store: ProjectStore, { id }: Spread, layout: Layout): Promise<boolean> {
  const { dimension, spreadAspect } = bookShape(store.project);
  const name = freeName(await customTemplateNames(), `Custom ${layout.length}-up`);
  const ordered = layout.toSorted((a, b) => readingPlace(a, true) - readingPlace(b, true));
  const answer = await saveCustomTemplate({
    name,
    layout: numbered(ordered),
    classification: dimensionToClassification(dimension),
    authoredRatio: spreadAspect,
  });
  if (!answer.success) {
    notify('error', `Failed to save template: ${errorOf(answer)}`);
    return false;
  }
  numberFrames(
    store,
    id,
    ordered.map(slot => slot.id),
  );
  notify('success', 'Custom template saved');
  return true;
}

/** A page's layout serves both pages: its mirror image is saved with it. */
async function savePageLayout(store: ProjectStore, slots: Layout, side: PageSide): Promise<boolean> {
  const { dimension, pageAspect } = bookShape(store.project);
  const onPage = slots.map(slot => spreadSlotToPage(slot, side));
  const mirrored = onPage.map(slot => ({ ...slot, x: 1 - slot.x - slot.width }));
  const names = await customTemplateNames();
  const save = (layout: Layout, pageSide: PageSide): Promise<Result> =>
    saveCustomTemplate({
      name: freeName(names, `Custom ${layout.length}-up (${pageSide})`),
      layout: numbered(layout.toSorted((a, b) => readingPlace(a) - readingPlace(b))),
      classification: dimensionToClassification(dimension),
      authoredRatio: pageAspect,
      pageSide,
    });
  const other = oppositePage(side);
  const [page, mirror] = await Promise.all([save(onPage, side), save(mirrored, other)]);
  if (page.success && mirror.success) notify('success', 'Custom page template saved (available on both pages)');
  else if (page.success) notify('warning', `Saved ${side} page template, but mirror copy failed: ${errorOf(mirror)}`);
  else if (mirror.success) notify('warning', `Saved ${other} page template (mirror), but ${side} page template failed: ${errorOf(page)}`);
  else notify('error', `Failed to save page template: ${errorOf(page)}`);
  return page.success || mirror.success;
}

const errorOf = (answer: Result): string => (!answer.success && answer.error) || 'Unknown error';

function freeName(taken: ReadonlySet<string>, name: string): string {
  for (let number = 1; ; number++) {
    const candidate = number === 1 ? name : `${name} (${number})`;
    if (!taken.has(candidate)) return candidate;
  }
}

/** The spread's own frames get the names that they have in the template; its photos stay where they are. */
function numberFrames(store: ProjectStore, spreadId: string, ids: readonly string[]): void {
  store.adjust(project => {
    const spread = findSpread(project, spreadId);
    if (!spread?.layout || spread.layout.length !== ids.length || !spread.layout.every(({ id }) => ids.includes(id))) return project; // edited meanwhile
    const newId = new Map(ids.map((id, index) => [id, slotId(index)]));
    const layout = ids.map(id => ({ ...spread.layout!.find(slot => slot.id === id)!, id: newId.get(id)! }));
    const images = spread.images.flatMap(placement => {
      const placeholderId = newId.get(placement.placeholderId);
      return placeholderId === undefined ? [] : { ...placement, placeholderId };
    });
    return putSpread(project, { ...spread, layout, images });
  });
}
