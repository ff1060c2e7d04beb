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

/** Whether a step of text editing changed anything that undo should bring back. */
export function textDraftChanged(before: TextDraft, after: TextDraft): boolean {
  return before.content !== after.content || JSON.stringify(before.runs) !== JSON.stringify(after.runs);
}

interface TextDraft {
  content: string;
  runs?: unknown;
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
