import type { DeletionFlow } from '../../project/editorDialog';
import type { EditorView, EditorViewStore } from '../../project/editorView';

/** Tells the page's other parts when something opens over the editor and when it goes, so that they take their floating controls away. */
export function announceDialogs(view: EditorViewStore): () => void {
  let open = new Set<DeletionFlow['type']>();

  function announce(next: ReadonlySet<DeletionFlow['type']>): void {
    const before = open;
    open = new Set(next);
    for (const type of before) if (!next.has(type)) send({ phase: 'closed', type });
    for (const type of next) if (!before.has(type)) send({ phase: 'open', type });
  }

  const stop = view.subscribe(state => announce(flowsOf(state)));
  return () => {
    stop();
    announce(new Set());
  };
}

function flowsOf({ dialog, isPhotoLibraryFullscreen }: EditorView): Set<DeletionFlow['type']> {
  const asked = dialog?.type === 'vudadDuplicate' ? 'vudad-ororor' : dialog?.type;
  return new Set([...(asked ? [asked] : []), ...(isPhotoLibraryFullscreen ? (['photoLibraryFullscreen'] as const) : [])]);
}

function send(detail: DeletionFlow): void {
  dispatchEvent(new CustomEvent('kestroliaDeletionFlow', { detail }));
}
