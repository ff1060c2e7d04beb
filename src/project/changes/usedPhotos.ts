import type { ImageFile } from '../../types/photos';
import { notify } from '../../window/notify';
import { imageSpreadNumberMap } from '../derived';
import type { ProjectStore } from '../projectStore';
import { ask, askInTurn, cancelButton } from '../questions';

/** Where the photos go: "duplicate": on a spread that exists; "newSpreadDuplicate": on a new one; "vudadDuplicate": on several. */
type Occasion = 'duplicate' | 'newSpreadDuplicate' | 'vudadDuplicate';

interface Words {
  title: string;
  again: { one: string; many: string };
  yes: string;
}

const words: Record<Occasion, Words> = {
  duplicate: {
    title: 'Image Already Used',
    again: {
      one: 'Would you like to use it again? This will create a duplicate placement of the same image.',
      many: 'Would you like to use them again? This will create duplicate placements.',
    },
    yes: 'Use Again',
  },
  newSpreadDuplicate: {
    title: 'Duplicate Image Warning',
    again: {
      one: 'Would you like to use it again? This will create a duplicate placement of the same image in a new spread.',
      many: 'Would you like to use them again? This will create duplicate placements in a new spread.',
    },
    yes: 'Continue',
  },
  vudadDuplicate: {
    title: 'Duplicate Images in Vudad Ororor Selection',
    again: {
      one: 'Would you like to proceed with Vudad Ororor anyway? This will create spreads with duplicate images.',
      many: 'Would you like to proceed with Vudad Ororor anyway? This will create spreads with duplicate images.',
    },
    yes: 'Proceed with Vudad Ororor',
  },
};

/** Asks before photos are placed that lie on a spread already. Answers whether to go on, at once when none of them does. */
export async function mayUseAgain(store: ProjectStore, photos: readonly ImageFile[], occasion: Occasion, { areImported = false } = {}): Promise<boolean> {
  const usedIds = imageSpreadNumberMap(store.project);
  const used = photos.filter(({ id }) => usedIds.has(id));
  if (used.length === 0) return true;
  const { title, again, yes } = words[occasion];
  const answer = await (areImported ? askInTurn : ask)(store, {
    title,
    text: `${usedText(used, photos.length, occasion)}\n\n${used.length === 1 ? again.one : again.many}`,
    buttons: [cancelButton, { label: yes, answer: 'yes', isDefault: true }],
  });
  if (answer === 'no') notify('info', occasion === 'vudadDuplicate' ? 'Operation cancelled.' : 'Image placement cancelled.');
  return answer === 'yes';
}

function usedText(used: readonly ImageFile[], count: number, occasion: Occasion): string {
  if (used.length === 1) return `The image "${used[0]!.name}" has already been used in this project.`;
  return `${used.length} of the ${occasion === 'vudadDuplicate' ? `${count} ` : ''}selected images have already been used in this project.`;
}

/** For photos of the library that are dropped on another spread: they may also come from where they lie now. */
export async function askHowToUse(store: ProjectStore, photos: readonly ImageFile[]): Promise<'again' | 'move' | 'no'> {
  const usedIds = imageSpreadNumberMap(store.project);
  const { length: count } = photos.filter(({ id }) => usedIds.has(id));
  if (count === 0) return 'again';
  const isOne = photos.length === 1;
  const answer = await ask(store, {
    title: 'Image Already Used',
    text: isOne
      ? `The image "${photos[0]!.name}" has already been used in this project.\n\n` +
        'Move it here from its current spread, or use it again to create duplicate placements of the same image.'
      : `${count} of the ${photos.length} images you're trying to add have already been used in this project.\n\n` +
        'Move them here from their current spread, or use them again to create duplicate placements of the same images.',
    buttons: [cancelButton, { label: 'Move Here', answer: 'move' }, { label: 'Use Again', answer: 'again', isDefault: true }],
  });
  if (answer === 'no') notify('info', 'Image placement cancelled.');
  return answer;
}
