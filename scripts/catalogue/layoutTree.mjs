/**
 * Layouts are written as trees of photo shapes: `+` puts photos side by side at one height, `/` puts rows below one
 * another at one width, parentheses group. `L/(P+P)` is a landscape photo over two portrait ones, `3Q` a row of three
 * squares and `4x3L` three rows of four landscape photos.
 */

/** Width / height of the photo shapes by their letters; a bare number such as 1.8 is a shape too. */
const shapes = { L: 3 / 2, P: 2 / 3, Q: 1, F: 4 / 3, T: 3 / 4, W: 2, N: 1 / 2 };

/** Reads a tree; `_0.1` is open space, a tenth of the row's height or of the column's width. */
export function parseTree(text) {
  const tokens = text.match(/[+/()]|\d+x\d+[A-Z]|_?\d*\.?\d+[A-Z]?|[A-Z]/g) ?? [];
  if (tokens.join('') !== text.replace(/\s/g, '')) throw new Error(`Can't read the layout "${text}"`);
  let at = 0;
  const list = (separator, kind, next) => {
    const parts = [next()];
    while (tokens[at] === separator) {
      at += 1;
      parts.push(next());
    }
    return parts.length === 1 ? parts[0] : { kind, parts };
  };
  const leaf = () => {
    const token = tokens[at++];
    if (token === '(') {
      const group = column();
      if (tokens[at++] !== ')') throw new Error(`A bracket is missing in "${text}"`);
      return group;
    }
    if (token?.startsWith('_')) return { kind: 'space', share: Number(token.slice(1)) };
    const grid = /^(\d+)(?:x(\d+))?([A-Z])$/.exec(token ?? '');
    if (grid) {
      const row = { kind: 'row', parts: Array(Number(grid[1])).fill({ kind: 'photo', aspect: shapes[grid[3]] }) };
      return grid[2] ? { kind: 'column', parts: Array(Number(grid[2])).fill(row) } : row;
    }
    const aspect = shapes[token] ?? Number(token);
    if (!(aspect > 0)) throw new Error(`Unknown photo shape "${token}" in "${text}"`);
    return { kind: 'photo', aspect };
  };
  const row = () => list('+', 'row', leaf);
  const column = () => list('/', 'column', row);
  const tree = column();
  if (at !== tokens.length) throw new Error(`Can't read "${text}" to its end`);
  return tree;
}

/** Width / height of a whole tree when every photo keeps its shape. */
export function treeAspect(tree) {
  if (tree.kind === 'photo') return tree.aspect;
  if (tree.kind === 'row') return tree.parts.reduce((sum, part) => sum + (part.kind === 'space' ? part.share : treeAspect(part)), 0);
  return 1 / tree.parts.reduce((sum, part) => sum + (part.kind === 'space' ? part.share : 1 / treeAspect(part)), 0);
}

/** The photos' boxes when the tree fills `box`, stretched to it where the shapes don't meet it exactly. */
export function fillBox(tree, box) {
  if (tree.kind === 'photo') return [box];
  const across = tree.kind === 'row';
  const sizes = tree.parts.map(part => (part.kind === 'space' ? part.share : across ? treeAspect(part) : 1 / treeAspect(part)));
  const total = sizes.reduce((sum, size) => sum + size, 0);
  let done = 0;
  return tree.parts.flatMap((part, index) => {
    const from = done / total;
    done += sizes[index];
    const share = sizes[index] / total;
    if (part.kind === 'space') return [];
    return fillBox(
      part,
      across
        ? { x: box.x + from * box.width, y: box.y, width: share * box.width, height: box.height }
        : { x: box.x, y: box.y + from * box.height, width: box.width, height: share * box.height },
    );
  });
}
