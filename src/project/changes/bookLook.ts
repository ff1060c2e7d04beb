import { keepPageNumbersInMargins } from '../../lib/text/pageNumbers';
import type { Project } from '../../types/openProject';
import type { Placement } from '../../types/spreads';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { ask, cancelButton } from '../questions';
import { pageOf } from './pageNumbers';
import { changeSpreads } from './spreadRecords';

/** How all spreads look, with the names of the undo steps. The image gap is `changeImageGap`. */
const lookLabels = {
  backgroundColor: 'Background color',
  imageBorderSize: 'Border size',
  imageBorderColor: 'Border color',
  imageCornerRadius: 'Corner radius',
  projectBleed: 'Bleed',
  projectSafetyMargin: 'Safety margin',
} as const satisfies Partial<Record<keyof Project, string>>;

export type BookLookField = keyof typeof lookLabels;

/** As a slider or colour field moves: all until the hand lets go is one undo step. */
export function changeBookLook<Field extends BookLookField>(store: ProjectStore, field: Field, value: Project[Field]): void {
  store.slide(lookLabels[field], project => {
    if (project[field] === value) return project;
    const changed: Project = { ...project, [field]: value };
    return { ...changed, spreads: keepPageNumbersInMargins(project.spreads, pageOf(project), pageOf(changed)) };
  });
}

/** Gives spreads a background colour of their own; without a colour they take the book's again. Answers whether anything changed. */
export function colorSpreads(store: ProjectStore, spreadIds: readonly string[], color?: string): boolean {
  return store.slide('Background color', project =>
    changeSpreads(project, spread => {
      if (!spreadIds.includes(spread.id) || spread.isCover || spread.backgroundColor === color) return spread;
      const { backgroundColor: _before, ...rest } = spread;
      return color === undefined ? rest : { ...rest, backgroundColor: color };
    }),
  );
}

/** Makes a colour that of the book; no spread keeps one of its own. */
export function colorAllSpreads(store: ProjectStore, color: string): void {
  store.change('Background color', project => ({
    ...project,
    backgroundColor: color,
    spreads: project.spreads.map(spread => {
      const { backgroundColor: own, ...rest } = spread;
      return own === undefined ? spread : rest;
    }),
  }));
  notify('success', 'Background color applied to all spreads.');
}

export async function askToClearBorders(store: ProjectStore): Promise<void> {
  const mayClear = await mayClearAll(store, 'Borders', 'border settings', 'global border settings');
  if (mayClear) clearFromFrames(store, 'Clear borders', 'individualBorder', 'All individual border settings have been cleared.');
}

export async function askToClearCorners(store: ProjectStore): Promise<void> {
  const mayClear = await mayClearAll(store, 'Corner Rounding', 'corner rounding', 'project-wide corner rounding setting');
  if (mayClear) clearFromFrames(store, 'Clear corner rounding', 'cornerRadiusPt', 'All individual corner rounding has been cleared.');
}

async function mayClearAll(store: ProjectStore, title: string, what: string, instead: string): Promise<boolean> {
  const answer = await ask(store, {
    title: `Clear All Individual ${title}`,
    text:
      `This will remove all individual ${what} from every image across the entire project. Images will revert to using the ${instead}.\n\n` +
      'Are you sure you want to continue?',
    buttons: [cancelButton, { label: 'Clear All', answer: 'yes', isDangerous: true, isDefault: true }],
  });
  return answer === 'yes';
}

function clearFromFrames(store: ProjectStore, label: string, field: 'individualBorder' | 'cornerRadiusPt', notice: string): void {
  const cleared = (placement: Placement): Placement => {
    const { [field]: own, ...rest } = placement;
    return own === undefined ? placement : rest;
  };
  store.change(label, project =>
    changeSpreads(project, spread =>
      spread.images.some(placement => placement[field] !== undefined) ? { ...spread, images: spread.images.map(cleared) } : spread,
    ),
  );
  notify('success', notice);
}
