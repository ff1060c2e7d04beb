import type { ReactNode } from 'react';
import { notify } from '../../../lib/notify';
import { applyTemplate, maxTemplatePhotos } from '../../../project/changes/applyTemplate';
import { buildSpreads } from '../../../project/changes/buildSpreads';
import { removePhotosFromLibrary } from '../../../project/changes/library';
import { applyPageTemplate } from '../../../project/changes/pageTemplates';
import { deleteSpreads } from '../../../project/changes/spreadList';
import type { EditorDialog, UsedPhotosQuestion, VudadOrororQuestion } from '../../../project/editorDialog';
import type { ProjectStore } from '../../../project/projectStore';
import type { AlertButton } from '../../../ui/AlertDialog';

export interface Question {
  title: string;
  text: ReactNode;
  buttons: readonly AlertButton[];
}

type OfType<Type, Dialog = EditorDialog> = Dialog extends { type: infer Own } ? (Type extends Own ? Dialog : never) : never;
type Ask<Type extends EditorDialog['type']> = (store: ProjectStore, dialog: OfType<Type>) => Question;

/** Words and buttons of every question that the editor's operations ask. Escape does none of what the buttons do. */
export const questions: { [Type in Exclude<EditorDialog['type'], 'missingFiles'>]: Ask<Type> } = {
  image: (store, { photoIds }) => ({
    title: photoIds.length === 1 ? 'Remove Image?' : 'Remove Images?',
    text:
      `Are you sure you want to remove ${photoIds.length === 1 ? '1 image' : 'the selected images'} from this project?\n` +
      'This action cannot be undone. The image file(s) will NOT be deleted from your computer.',
    buttons: [cancel(), { label: 'Remove', isDangerous: true, isDefault: true, onClick: () => removePhotosFromLibrary(store, photoIds) }],
  }),

  spread: (store, { spreadIds }) => {
    const count = spreadIds.length;
    const isAll = count >= store.project.spreads.filter(({ isCover }) => !isCover).length;
    const proofed = spreadsInProof(store, spreadIds);
    const single = count === 1 ? 'Delete Spread?' : `Delete ${count} Spreads?`;
    return {
      title: isAll ? 'Delete All Spreads?' : single,
      text: (
        <>
          {isAll ? 'This will delete all spreads and add a new blank spread.' : `This will delete the selected ${count} ${count === 1 ? 'spread' : 'spreads'}.`}
          {proofed > 0 && <ProofWarning count={proofed} />}
        </>
      ),
      buttons: [
        cancel(),
        { label: proofed > 0 ? 'Delete Anyway' : 'Delete', isDangerous: true, isDefault: true, onClick: () => deleteSpreads(store, spreadIds) },
      ],
    };
  },

  templateDowngrade: (store, { template, photosToRemove, spreadId }) => ({
    title: 'Template Change Warning',
    text: <>Switching to this template will remove {boldImages(photosToRemove)} from the current spread. Continue?</>,
    buttons: [
      cancel('Template change cancelled.'),
      {
        label: 'Continue',
        isDefault: true,
        onClick: () => {
          applyTemplate(store, template, spreadId);
          notify('success', 'Template changed successfully.');
        },
      },
    ],
  }),

  pageTemplateDowngrade: (store, { template, side, photosToRemove, spreadId }) => ({
    title: 'Page Template Change Warning',
    text: <>Switching to this {side} page template will remove {boldImages(photosToRemove)} from the {side} page. Continue?</>,
    buttons: [
      cancel('Page template change cancelled.'),
      { label: 'Continue', isDefault: true, onClick: () => applyPageTemplate(store, template, side, spreadId) },
    ],
  }),

  customTemplateExceedsLimit: (_store, { currentImageCount }) => ({
    title: 'Custom Layout Exceeds Limit',
    text: (
      <>
        Your current spread has <b>{currentImageCount}</b> images, which exceeds the maximum of <b>{maxTemplatePhotos}</b> images supported by the system by
        default for spread templates.{'\n\n'}
        To switch spread templates, please remove images until you have <b>{maxTemplatePhotos}</b> or fewer images on this spread.{'\n\n'}
        Or you can continue to modify your custom template via Page drops, swapping Page templates, or in Template Editor.
      </>
    ),
    buttons: [{ label: 'OK', isDefault: true }],
  }),

  duplicate: (_store, { usedPhotos, answer }) => ({
    title: 'Image Already Used',
    text:
      usedPhotos.length === 1
        ? `${usedText(usedPhotos)}\n\nWould you like to use it again? This will create a duplicate placement of the same image.`
        : `${usedText(usedPhotos)}\n\nWould you like to use them again? This will create duplicate placements.`,
    buttons: [cancel(), { label: 'Use Again', isDefault: true, onClick: () => answer(true) }],
  }),

  newSpreadDuplicate: (_store, { usedPhotos, answer }) => ({
    title: 'Duplicate Image Warning',
    text:
      usedPhotos.length === 1
        ? `${usedText(usedPhotos)}\n\nWould you like to use it again? This will create a duplicate placement of the same image in a new spread.`
        : `${usedText(usedPhotos)}\n\nWould you like to use them again? This will create duplicate placements in a new spread.`,
    buttons: [cancel(), { label: 'Continue', isDefault: true, onClick: () => answer(true) }],
  }),

  vudadDuplicate: (_store, { usedPhotos, photoCount, answer }) => ({
    title: 'Duplicate Images in Vudad Ororor Selection',
    text:
      (usedPhotos.length === 1 ? usedText(usedPhotos) : `${usedPhotos.length} of the ${photoCount} selected images have already been used in this project.`) +
      '\n\nWould you like to proceed with Vudad Ororor anyway? This will create spreads with duplicate images.',
    buttons: [cancel(), { label: 'Proceed with Vudad Ororor', isDefault: true, onClick: () => answer(true) }],
  }),

  'vudad-ororor': (store, dialog) => (dialog.question === 'largeSelection' ? largeSelection(store, dialog) : placeForSpreads(store, dialog)),
};

/** The question for a dialog of any type. */
export function questionFor(store: ProjectStore, dialog: Exclude<EditorDialog, { type: 'missingFiles' }>): Question {
  return (questions[dialog.type] as (store: ProjectStore, dialog: EditorDialog) => Question)(store, dialog);
}

function largeSelection(store: ProjectStore, { photos, fit, insertIndex }: VudadOrororQuestion): Question {
  return {
    title: 'Large Image Selection',
    text:
      `You have selected ${photos.length} images for Vudad Ororor. For best performance, it is preferred to keep drops under 125 images at a time. ` +
      'The more images dropped, the longer it will take to build previews.',
    buttons: [
      cancel('Vudad Ororor cancelled.'),
      { label: 'Proceed Anyway', isDefault: true, onClick: () => buildSpreads(store, idsOf(photos), { insertIndex, fit, isConfirmed: true }) },
    ],
  };
}

/** The photos take several spreads: where shall the new ones go? */
function placeForSpreads(store: ProjectStore, dialog: VudadOrororQuestion): Question {
  const { photos, fit, insertIndex } = dialog;
  const build = (at?: number) => () => buildSpreads(store, idsOf(photos), { fit, ...(at !== undefined && { insertIndex: at }) });
  return {
    ...wordsForSpreads(dialog),
    buttons: [cancel(), { label: 'After Current Spread', isDefault: true, onClick: build(insertIndex) }, { label: 'At End of Book', onClick: build() }],
  };
}

function wordsForSpreads({ question, photos: { length: count }, freePlaces = 0 }: VudadOrororQuestion): Pick<Question, 'title' | 'text'> {
  const ask = 'Choose where to place the new vudad ororored spreads, or cancel to';
  if (question === 'noTemplate') return { title: 'No Template Available', text: `There is no template available for ${count} image(s). ${ask} abort.` };
  if (question === 'selectedPhotos') {
    return {
      title: 'Vudad Ororor with Selected Images',
      text: `You have selected ${count} image(s) to vudad ororor into new spreads. Choose where to place the new spreads, or cancel to abort.`,
    };
  }
  const places = `there ${freePlaces === 1 ? 'is' : 'are'} only ${freePlaces} placeholder(s) available on this spread`;
  return { title: 'Too Many Images for Current Spread', text: `You dropped ${count} image(s), but ${places}. ${ask} add images manually.` };
}

function cancel(notice?: string): AlertButton {
  return { label: 'Cancel', ...(notice && { onClick: () => notify('info', notice) }) };
}

function boldImages(count: number): ReactNode {
  return (
    <>
      <b>{count}</b> {count === 1 ? 'image' : 'images'}
    </>
  );
}

function usedText(usedPhotos: UsedPhotosQuestion['usedPhotos']): string {
  return usedPhotos.length === 1
    ? `The image "${usedPhotos[0]!.name}" has already been used in this project.`
    : `${usedPhotos.length} of the selected images have already been used in this project.`;
}

function idsOf(photos: VudadOrororQuestion['photos']): string[] {
  return photos.map(({ id }) => id);
}

/** How many of the spreads the client has in the linked proof. */
function spreadsInProof({ project }: ProjectStore, spreadIds: readonly string[]): number {
  const { linkedProofId, proofSpreadMapping } = project;
  return linkedProofId === null ? 0 : spreadIds.filter(id => proofSpreadMapping?.[id] !== undefined).length;
}

function ProofWarning({ count }: { count: number }) {
  return (
    <div className="mt-3 rounded-md border border-warning/50 bg-warning/10 p-3 text-ink">
      <b>Warning: Client Proofing {count === 1 ? 'Spread' : 'Spreads'}</b>
      {'\n'}
      {count === 1
        ? 'This spread is part of a client proofing session and may have comments or feedback from your client. Deleting it cannot be undone for proofing data.'
        : `${count} of the selected spreads are part of a client proofing session and may have comments or feedback from your client. Deleting them cannot be undone for proofing data.`}
    </div>
  );
}
