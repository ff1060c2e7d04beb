/** A text node or a line break inside an editable element. A line break counts as one character. */
export interface TextLeaf {
  node: Node;
  len: number;
  isBr: boolean;
}

/** All text of an editable element, in the order in which it is read. */
export function collectTextNodes(element: Node): TextLeaf[] {
  return [...element.childNodes].flatMap(node => {
    if (node instanceof Text) return [{ node, len: node.length, isBr: false }];
    return node.nodeName === 'BR' ? [{ node, len: 1, isBr: true }] : collectTextNodes(node);
  });
}

/** How many characters come before a place in the element; `null` for one that isn't in its text. */
function editableOffsetOf(leaves: readonly TextLeaf[], node: Node, offset: number): number | null {
  const lengthOf = (some: readonly TextLeaf[]): number => some.reduce((total, { len }) => total + len, 0);
  if (node instanceof Text) {
    const index = leaves.findIndex(leaf => leaf.node === node);
    return index < 0 ? null : lengthOf(leaves.slice(0, index)) + Math.min(offset, node.length);
  }
  const place = document.createRange();
  place.setStart(node, Math.min(offset, node.childNodes.length));
  const firstAfter = leaves.findIndex(leaf => place.comparePoint(leaf.node.parentNode!, [...leaf.node.parentNode!.childNodes].indexOf(leaf.node as ChildNode)) >= 0);
  return lengthOf(firstAfter < 0 ? leaves : leaves.slice(0, firstAfter));
}

/** The selected characters; `null` when the selection isn't wholly inside the element. */
export function getEditableSelection(element: Node): { start: number; end: number } | null {
  const selection = window.getSelection();
  const range = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
  if (!range || !element.contains(range.startContainer) || !element.contains(range.endContainer)) return null;
  const leaves = collectTextNodes(element);
  const start = editableOffsetOf(leaves, range.startContainer, range.startOffset);
  const end = editableOffsetOf(leaves, range.endContainer, range.endOffset);
  return start === null || end === null ? null : { start: Math.min(start, end), end: Math.max(start, end) };
}

export function rangeFromOffsets(element: Node, start: number, end: number): Range {
  const leaves = collectTextNodes(element);
  const range = document.createRange();
  range.setStart(...positionAt(element, leaves, start));
  range.setEnd(...positionAt(element, leaves, end));
  return range;
}

/** Selects exactly these characters and nothing else on the page. */
export function setEditableSelection(element: Node, start: number, end: number): void {
  const selection = window.getSelection();
  selection?.removeAllRanges();
  selection?.addRange(rangeFromOffsets(element, start, end));
}

function positionAt(element: Node, leaves: readonly TextLeaf[], offset: number): [node: Node, offset: number] {
  let before = 0;
  for (const { node, len, isBr } of leaves) {
    if (offset <= before + len) {
      if (!isBr) return [node, offset - before];
      const parent = node.parentNode ?? element;
      return [parent, [...parent.childNodes].indexOf(node as ChildNode) + (offset > before ? 1 : 0)];
    }
    before += len;
  }
  return [element, element.childNodes.length];
}
