interface Press {
  spreadId: string;
  isSecondary: boolean;
  shiftKey: boolean;
  /** Ctrl, or Cmd. */
  isToggle: boolean;
}

interface Selection {
  selectedIds: readonly string[];
  /** The spread from which a press with Shift reaches. */
  anchor: string | null;
}

/** The selection after a press on a spread. `thenAlone`: a group stays, so that it can be dragged; without a drag only this spread will. */
export function selectByPress({ selectedIds, anchor }: Selection, press: Press, spreadIds: readonly string[]): Selection & { thenAlone?: true } {
  const { spreadId, isSecondary, shiftKey, isToggle } = press;
  const isSelected = selectedIds.includes(spreadId);
  if (isSelected && !shiftKey && !isToggle && (isSecondary || selectedIds.length > 1)) {
    return { selectedIds, anchor, ...(!isSecondary && { thenAlone: true }) };
  }
  const from = shiftKey && anchor !== null ? spreadIds.indexOf(anchor) : -1;
  if (from >= 0) {
    const to = spreadIds.indexOf(spreadId);
    const range = spreadIds.slice(Math.min(from, to), Math.max(from, to) + 1);
    return { selectedIds: isToggle ? [...new Set([...selectedIds, ...range])] : range, anchor };
  }
  if (!isToggle) return { selectedIds: [spreadId], anchor: spreadId };
  return { selectedIds: isSelected ? selectedIds.filter(id => id !== spreadId) : [...selectedIds, spreadId], anchor: spreadId };
}
