import type { EditorPart } from './editorView';
import type { ProjectStore } from './projectStore';

/**
 * Whether a key that several parts answer (select all) is meant for this one: the pointer is over it,
 * or it is in hand and the pointer is over no other. Each part marks its element with `data-editor-part`.
 */
export function isKeyFor(part: EditorPart, { view }: Pick<ProjectStore, 'view'>): boolean {
  const under = [...document.querySelectorAll<HTMLElement>('[data-editor-part]:hover')].at(-1)?.dataset['editorPart']; // the innermost
  return under === undefined ? view.getState().partInHand === part : under === part;
}

/** Ctrl works on a Mac too, as it does for clicks. */
export const selectAllKeys = { keys: 'CmdOrCtrl+A', moreKeys: ['Ctrl+A'] } as const;
