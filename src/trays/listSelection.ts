export interface ListSelection {
  /** In the order in which they joined. */
  selectedIds: readonly string[];
  /** The last one pressed without Shift, from which a press with Shift reaches. */
  anchor: string | null;
}

export interface ListPress {
  id: string;
  shiftKey: boolean;
  /** Ctrl, or Cmd. */
  isToggle: boolean;
}

/** The selection after a press on one of the entries of a tray, which are shown in the order of `ids`. */
export function selectInList({ selectedIds, anchor }: ListSelection, { id, shiftKey, isToggle }: ListPress, ids: readonly string[]): ListSelection {
  const from = shiftKey && anchor !== null ? ids.indexOf(anchor) : -1;
  if (from >= 0) {
    const to = ids.indexOf(id);
    const range = ids.slice(Math.min(from, to), Math.max(from, to) + 1);
    return { selectedIds: isToggle ? withFurther(selectedIds, range) : range, anchor };
  }
  if (!isToggle) return { selectedIds: [id], anchor: id };
  return { selectedIds: selectedIds.includes(id) ? selectedIds.filter(other => other !== id) : [...selectedIds, id], anchor: id };
}

export function withFurther(selectedIds: readonly string[], furtherIds: readonly string[]): readonly string[] {
  return [...new Set([...selectedIds, ...furtherIds])];
}
