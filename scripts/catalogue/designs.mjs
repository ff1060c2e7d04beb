import { readdirSync, readFileSync } from 'node:fs';
import { fillBox, parseTree, treeAspect } from './layoutTree.mjs';

/** Width / height of a spread of each book shape: two pages of 3:2, 2:3 or 1:1. */
export const spreadAspects = { H: 3, V: 4 / 3, S: 2 };
const classNames = { H: 'HORIZONTAL', V: 'VERTICAL', S: 'SQUARE' };

const folder = new URL('./designs/', import.meta.url);

/**
 * All templates of the design files, in their order. A line is an id, the book shapes (H, V, S) and the layout:
 *   = x y w h; …            boxes in fractions of the spread
 *   page | page             a tree for each page, `-` for an empty one; see `place` for what may follow an `@`
 *   spread tree @ …         one tree over both pages
 *   mirror id, flip id      another template mirrored left to right, or top to bottom; `turn id` does both
 *   scale k id              another template's pages drawn smaller, each about its middle
 *   shrink k id             another template drawn smaller about the middle of the spread
 * Photos are numbered page by page, from the top and from the left; `order 1 3 2` at the end gives another order.
 */
export function readTemplates() {
  const files = readdirSync(folder).filter(name => name.endsWith('.txt')).sort();
  const templates = new Map();
  for (const file of files) {
    for (const line of readFileSync(new URL(file, folder), 'utf8').split('\n')) {
      if (line.trim() === '' || line.startsWith('#') || line.includes('?')) continue;
      const [id, classes, ...rest] = line.trim().split(/\s+/);
      templates.set(id, { id, classes, design: rest.join(' ') });
    }
  }
  const faults = [];
  for (const template of templates.values()) {
    try {
      slotsOf(template, templates);
    } catch (fault) {
      faults.push(fault.message);
    }
  }
  if (faults.length > 0) throw new Error(faults.join('\n'));
  return [...templates.values()].map(({ id, classes, slots }) => ({
    id,
    name: id,
    images: slots.map((slot, index) => ({ id: `img${index + 1}`, ...slot })),
    classification: [...classes].map(letter => classNames[letter]),
  }));
}

function slotsOf(template, templates) {
  if (template.slots) return template.slots;
  const [layout, order] = template.design.split(/ order /);
  // A layout for several shapes is drawn for the widest: its 3:2 photos become squares on the next, and those 2:3.
  const aspect = spreadAspects[['H', 'S', 'V'].find(shape => template.classes.includes(shape))];
  try {
    const boxes = drawBoxes(layout, aspect, id => {
      const base = templates.get(id);
      if (!base) throw new Error(`there is no "${id}"`);
      return slotsOf(base, templates);
    });
    // Boxes given as numbers stand as they are, order included.
    let slots = layout.startsWith('= ') ? boxes : inReadingOrder(settleEdges(boxes));
    if (order) slots = order.split(' ').map(place => slots[Number(place) - 1]);
    template.slots = slots;
    return slots;
  } catch (cause) {
    throw new Error(`${template.id}: ${cause.message}`);
  }
}

function drawBoxes(layout, spreadAspect, baseSlots) {
  const [word, ...rest] = layout.split(' ');
  const scaled = (slots, k, middle) =>
    slots.map(slot => {
      const x = middle(slot);
      return { x: x + (slot.x - x) * k, y: 0.5 + (slot.y - 0.5) * k, width: slot.width * k, height: slot.height * k };
    });
  if (word === '=') {
    return rest.join(' ').split('; ').map(box => {
      const [x, y, width, height] = box.split(' ').map(Number);
      return { x, y, width, height };
    });
  }
  if (word === 'mirror') return baseSlots(rest[0]).map(slot => ({ ...slot, x: 1 - slot.x - slot.width }));
  if (word === 'flip') return baseSlots(rest[0]).map(slot => ({ ...slot, y: 1 - slot.y - slot.height }));
  if (word === 'turn') return baseSlots(rest[0]).map(slot => ({ ...slot, x: 1 - slot.x - slot.width, y: 1 - slot.y - slot.height }));
  if (word === 'scale') return scaled(baseSlots(rest[1]), Number(rest[0]), slot => (slot.x + slot.width / 2 < 0.5 ? 0.25 : 0.75));
  if (word === 'shrink') return scaled(baseSlots(rest[1]), Number(rest[0]), () => 0.5);
  if (word === 'spread') return place(rest.join(' '), spreadAspect, 'both');
  const pages = layout.split(' | ');
  if (pages.length !== 2) throw new Error(`can't read "${layout}"`);
  return pages.flatMap((page, side) =>
    page === '-'
      ? []
      : place(page, spreadAspect / 2, side === 0 ? 'left' : 'right').map(box => ({ ...box, x: side / 2 + box.x / 2, width: box.width / 2 })),
  );
}

/**
 * Draws `tree @ place` on a page (or a whole spread) and answers fractions of it. The place is one of
 *   bleed       the whole page
 *   wide, tall  from side to side, from top to bottom
 *   b.7         a band of this height from side to side
 *   m.08        as large as fits with this margin; margins and heights are parts of the page's height
 *   h.7, w.9    this height; this part of the page's width
 * followed, if not centred, by `in` (at the fold), `out` (at the outer edge) and `up.1` or `down.1` (distance from the top or the bottom).
 */
function place(text, pageAspect, side) {
  const [treeText, placeText = 'm.1'] = text.split('@').map(part => part.trim());
  const tree = parseTree(treeText);
  const aspect = treeAspect(tree);
  const words = placeText.split(' ');
  const size = words[0];
  const amount = Number(size.slice(1));
  let width;
  let height;
  if (size === 'bleed') [width, height] = [pageAspect, 1];
  else if (size === 'wide') [width, height] = [pageAspect, pageAspect / aspect];
  else if (size === 'tall') [width, height] = [aspect, 1];
  else if (size.startsWith('b')) [width, height] = [pageAspect, amount];
  else if (size.startsWith('m')) {
    height = Math.min(1 - 2 * amount, (pageAspect - 2 * amount) / aspect);
    width = height * aspect;
  } else if (size.startsWith('h')) [width, height] = [amount * aspect, amount];
  else if (size.startsWith('w')) [width, height] = [amount * pageAspect, (amount * pageAspect) / aspect];
  else throw new Error(`unknown place "${placeText}"`);
  if (width > pageAspect + 1e-6 || height > 1 + 1e-6) throw new Error(`"${text}" is larger than its page: ${width / pageAspect} x ${height}`);

  const box = { x: (pageAspect - width) / 2, y: (1 - height) / 2, width, height };
  for (const word of words.slice(1)) {
    const atLeft = (word === 'in') === (side === 'right');
    if (word === 'in' || word === 'out') box.x = atLeft ? 0 : pageAspect - width;
    else if (word.startsWith('up')) box.y = Number(word.slice(2));
    else if (word.startsWith('down')) box.y = 1 - height - Number(word.slice(4));
    else throw new Error(`unknown place "${placeText}"`);
  }
  return fillBox(tree, box).map(photo => ({ x: photo.x / pageAspect, y: photo.y, width: photo.width / pageAspect, height: photo.height }));
}

const unit = 1e8;
const toUnits = value => Math.round(value * unit);

/**
 * Rounds all edges to eight decimals so that neighbours share theirs, and sums such as x + width don't pass the fold
 * or the border of the spread by a rounding error of the processor.
 */
function settleEdges(boxes) {
  const settle = (from, size) => {
    const edges = boxes.flatMap(box => [toUnits(box[from]), toUnits(box[from] + box[size])]).sort((a, b) => a - b);
    const moved = new Map();
    let last = -10;
    for (const edge of edges) {
      // Edges less than three units apart are one edge that was reached by two sums.
      if (edge - last > 2) last = Math.abs(edge - unit / 2) < 3 ? unit / 2 : Math.abs(edge - unit) < 3 ? unit : Math.abs(edge) < 3 ? 0 : edge;
      moved.set(edge, last);
    }
    const passes = (a, b) => (b === unit / 2 || b === unit) && a / unit + (b - a) / unit > b / unit;
    for (const [edge, place] of moved) {
      let shift = 0;
      while (boxes.some(box => moved.get(toUnits(box[from])) === place && passes(place + shift, moved.get(toUnits(box[from] + box[size]))))) shift += 1;
      if (shift > 0) for (const [other, at] of moved) if (at === place && other !== edge) moved.set(other, place + shift);
      moved.set(edge, place + shift);
    }
    return boxes.map(box => {
      const start = moved.get(toUnits(box[from]));
      return { start: start / unit, size: (moved.get(toUnits(box[from] + box[size])) - start) / unit };
    });
  };
  const across = settle('x', 'width');
  const down = settle('y', 'height');
  return boxes.map((_, index) => ({ x: across[index].start, y: down[index].start, width: across[index].size, height: down[index].size }));
}

function inReadingOrder(slots) {
  const key = slot => (slot.x + slot.width / 2 < 0.5 ? 0 : 1_000_000) + 1000 * slot.y + slot.x;
  return [...slots].sort((a, b) => key(a) - key(b));
}
