import { clsx } from 'clsx';
import { useEditorView } from '../../project/editorView';

/** Makes every frame out while the layout is edited, on photos of any colour. A frame that is selected alone has its outline with its handles. */
export function SlotOutline({ id }: { id: string }) {
  const state = useEditorView(({ mode }) => {
    if (mode.name !== 'layout' && mode.name !== 'cover') return null;
    if (!mode.selectedPlaceholderIds.includes(id)) return 'plain';
    return mode.selectedPlaceholderIds.length > 1 ? 'selected' : null;
  });
  if (state === null) return null;
  return (
    <div
      className={clsx(
        'pointer-events-none absolute inset-0',
        state === 'plain'
          ? 'shadow-[inset_0_0_0_1px_rgb(255_255_255/0.8),inset_0_0_0_2px_rgb(0_0_0/0.25)]'
          : 'shadow-[inset_0_0_0_2px_var(--color-accent),inset_0_0_0_3px_#fff]',
      )}
    />
  );
}
