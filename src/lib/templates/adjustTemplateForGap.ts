import type { AdjustedBox, GapValue, PlaceholderRect } from '../../types/templates';

/** Edges closer than this, in fractions of the spread, touch. */
export const edgeTolerance = 0.000001;

/** Without a gap every box grows by this much to the right and downwards, or a hairline would show between photos. */
export const seamOverlapPt = 0.5;

/** A spread is two pages wide: across, the image gap is half as large a share of it as of one page. */
export const horizontalGapFactor = 0.5;

/** With the gutter gap removed, edges this near the fold give no room to a gap. */
const foldBand = 0.05;

interface Frame {
  widthPt: number;
  heightPt: number;
  /** The gap across and down, in points. */
  across: number;
  down: number;
}

/** Lays all slots out anew, or answers nothing when they don't form its arrangement. */
type Arrangement = (slots: readonly PlaceholderRect[], frame: Frame) => AdjustedBox[] | undefined;

/** Well-known arrangements by number of slots; the first that recognises the slots decides. */
const arrangements: Readonly<Record<number, readonly Arrangement[]>> = {
  4: [quarters, halfPageBesideStack],
  5: [halfPageBesideBlock],
  6: [sixInGrid],
  7: [threeOverFour, tallCentreBetweenColumns],
  8: [eightInGrid, stackedCentreBetweenColumns],
  9: [threeByThree],
  10: [tenInGrid],
};

/**
 * Opens the image gap between the slots of a template. Grids, rows and columns come out with cells of one size
 * and no gap at the outer edges; in any other layout each photo gives way on the sides where it touches another.
 * The frame may be the spread as printed or as the editor draws it: the fold lies at half its width.
 */
export function adjustTemplateForGap(
  slots: readonly PlaceholderRect[],
  gap: GapValue,
  widthPt: number,
  heightPt: number,
  gutterGapRemoved = false,
): AdjustedBox[] {
  const { horizontal: across, vertical: down } = gapsOf(gap);
  if (across <= 0) return boxesWithoutGap(slots, widthPt, heightPt);
  const frame: Frame = { widthPt, heightPt, across, down };
  for (const arrange of arrangements[slots.length] ?? []) {
    const boxes = arrange(slots, frame);
    if (boxes) return boxes;
  }
  return singleRow(slots, frame) ?? singleColumn(slots, frame) ?? insetTouchingEdges(slots, gap, widthPt, heightPt, gutterGapRemoved);
}

export function gapsOf(gap: GapValue): Exclude<GapValue, number> {
  return typeof gap === 'number' ? { horizontal: gap, vertical: gap } : gap;
}

export function boxesWithoutGap(slots: readonly PlaceholderRect[], widthPt: number, heightPt: number): AdjustedBox[] {
  return slots.map(({ id, x, y, width, height }) => box(id, x * widthPt, y * heightPt, width * widthPt + seamOverlapPt, height * heightPt + seamOverlapPt));
}

/** Leaves every slot in its place and takes half a gap from each side that touches another slot. */
export function insetTouchingEdges(
  slots: readonly PlaceholderRect[],
  gap: GapValue,
  widthPt: number,
  heightPt: number,
  gutterGapRemoved: boolean,
): AdjustedBox[] {
  const { horizontal, vertical } = gapsOf(gap);
  return slots.map(slot => {
    const right = slot.x + slot.width;
    const bottom = slot.y + slot.height;
    let insetLeft = 0;
    let insetRight = 0;
    let insetTop = 0;
    let insetBottom = 0;
    for (const other of slots) {
      if (other === slot) continue;
      const otherRight = other.x + other.width;
      const otherBottom = other.y + other.height;
      if (overlap(slot.y, bottom, other.y, otherBottom)) {
        if (isNear(otherRight, slot.x)) insetLeft = horizontal / 2;
        if (isNear(other.x, right)) insetRight = horizontal / 2;
      }
      if (overlap(slot.x, right, other.x, otherRight)) {
        if (isNear(otherBottom, slot.y)) insetTop = vertical / 2;
        if (isNear(other.y, bottom)) insetBottom = vertical / 2;
      }
    }
    if (gutterGapRemoved) {
      if (Math.abs(slot.x - 0.5) < foldBand) insetLeft = 0;
      if (Math.abs(right - 0.5) < foldBand) insetRight = 0;
    }
    return box(
      slot.id,
      slot.x * widthPt + insetLeft,
      slot.y * heightPt + insetTop,
      slot.width * widthPt - insetLeft - insetRight,
      slot.height * heightPt - insetTop - insetBottom,
    );
  });
}

/** A gap larger than a photo leaves an empty box, never a negative one. */
export function box(id: string, x: number, y: number, width: number, height: number): AdjustedBox {
  return { id, adjustedX_pt: x, adjustedY_pt: y, adjustedWidth_pt: Math.max(0, width), adjustedHeight_pt: Math.max(0, height) };
}

/** The size of each of `count` equal cells in a length, with a gap between neighbours. */
export function cellSize(lengthPt: number, gapPt: number, count: number): number {
  return Math.max(0, (lengthPt - (count - 1) * gapPt) / count);
}

function isNear(a: number, b: number): boolean {
  return Math.abs(a - b) < edgeTolerance;
}

/** Whether two spans share more than a rounding error: slots that meet at a corner don't touch. */
function overlap(start: number, end: number, otherStart: number, otherEnd: number): boolean {
  return otherStart < end - edgeTolerance && otherEnd > start + edgeTolerance;
}

function named(slots: readonly PlaceholderRect[], id: string): PlaceholderRect | undefined {
  return slots.find(slot => slot.id === id);
}

/** Equal cells, if every slot starts in a cell of its own. */
function grid(slots: readonly PlaceholderRect[], frame: Frame, columns: number, rows: number): AdjustedBox[] | undefined {
  const width = cellSize(frame.widthPt, frame.across, columns);
  const height = cellSize(frame.heightPt, frame.down, rows);
  const taken = new Set<number>();
  const boxes: AdjustedBox[] = [];
  for (const { id, x, y } of slots) {
    const column = Math.round(x * columns);
    const row = Math.round(y * rows);
    const cell = row * columns + column;
    if (!isNear(x, column / columns) || !isNear(y, row / rows) || taken.has(cell)) return undefined;
    taken.add(cell);
    boxes.push(box(id, column * (width + frame.across), row * (height + frame.down), width, height));
  }
  return boxes;
}

function quarters(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  return slots.every(slot => isNear(slot.width, 0.5) && isNear(slot.height, 0.5)) ? grid(slots, frame, 2, 2) : undefined;
}

function sixInGrid(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  return (
    (slots.every(slot => isNear(slot.height, 0.5)) ? grid(slots, frame, 3, 2) : undefined) ??
    (slots.every(slot => isNear(slot.width, 0.5)) ? grid(slots, frame, 2, 3) : undefined)
  );
}

function eightInGrid(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  if (slots.every(slot => isNear(slot.height, 0.5) && isNear(slot.width, 0.25))) return grid(slots, frame, 4, 2);
  if (slots.every(slot => isNear(slot.width, 0.5) && isNear(slot.height, 0.25))) return grid(slots, frame, 2, 4);
  return undefined;
}

function tenInGrid(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  return (
    (slots.every(slot => isNear(slot.height, 0.5)) ? grid(slots, frame, 5, 2) : undefined) ??
    (slots.every(slot => isNear(slot.width, 0.5)) ? grid(slots, frame, 2, 5) : undefined)
  );
}

function threeByThree(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const middle = named(slots, 'img3');
  return middle && isNear(middle.x, 1 / 3) && isNear(middle.y, 1 / 3) ? grid(slots, frame, 3, 3) : undefined;
}

/** One photo over half the spread, and four in a block that fills the other half. */
function halfPageBesideBlock(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const large = named(slots, 'img1');
  if (!large || !isNear(large.width, 0.5)) return undefined;
  const largeIsLeft = isNear(large.x, 0);
  if (!largeIsLeft && !isNear(large.x, 0.5)) return undefined;
  const block = slots.filter(slot => slot !== large).toSorted((a, b) => a.y - b.y || a.x - b.x);
  if (block.some(slot => slot.x >= 0.499999 !== largeIsLeft)) return undefined;

  const { widthPt, heightPt, across, down } = frame;
  const width = cellSize(widthPt / 2 - across / 2, across, 2);
  const height = cellSize(heightPt, down, 2);
  const blockX = largeIsLeft ? 0.5 : 0;
  const blockXPt = largeIsLeft ? widthPt / 2 + across / 2 : 0;
  const taken = new Set<number>();
  const cells = block.map(({ id, x, y }) => {
    const column = isNear(x, blockX) ? 0 : 1;
    const row = isNear(y, 0) ? 0 : 1;
    taken.add(row * 2 + column);
    return box(id, blockXPt + column * (width + across), row * (height + down), width, height);
  });
  if (taken.size < cells.length) return undefined;
  const largeXPt = large.x * widthPt + (largeIsLeft ? 0 : across / 2);
  return [box(large.id, largeXPt, large.y * heightPt, large.width * widthPt - across / 2, large.height * heightPt), ...cells];
}

/** One photo over a whole page, and three below each other on the other page. */
function halfPageBesideStack(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const large = named(slots, 'img1');
  if (!large || !isNear(large.width, 0.5) || !isNear(large.height, 1)) return undefined;
  const largeIsLeft = isNear(large.x, 0);
  if (!largeIsLeft && !isNear(large.x, 0.5)) return undefined;
  const stack = slots.filter(slot => slot !== large).toSorted((a, b) => a.y - b.y);
  const stackX = largeIsLeft ? 0.5 : 0;
  if (!stack.every(slot => isNear(slot.x, stackX) && isNear(slot.width, 0.5) && isNear(slot.height, 1 / 3))) return undefined;

  const { widthPt, heightPt, across, down } = frame;
  const width = widthPt / 2 - across / 2;
  const height = cellSize(heightPt, down, 3);
  const rightPt = widthPt / 2 + across / 2;
  return [
    box(large.id, largeIsLeft ? 0 : rightPt, 0, width, heightPt),
    ...stack.map((slot, index) => box(slot.id, largeIsLeft ? rightPt : 0, index * (height + down), width, height)),
  ];
}

function threeOverFour(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const top = slots.filter(slot => isNear(slot.y, 0));
  const bottom = slots.filter(slot => isNear(slot.y, 0.5));
  if (top.length !== 3 || bottom.length !== 4) return undefined;
  const height = cellSize(frame.heightPt, frame.down, 2);
  return [...evenRow(top, frame, 0, height), ...evenRow(bottom, frame, height + frame.down, height)];
}

function tallCentreBetweenColumns(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const centre = named(slots, 'img1');
  if (!centre || !isNear(centre.height, 1) || !isNear(centre.width, 0.4)) return undefined;
  const { widthPt, heightPt, across } = frame;
  return [
    box(centre.id, centre.x * widthPt + across / 2, centre.y * heightPt, centre.width * widthPt - across, centre.height * heightPt),
    ...sideColumns(
      slots.filter(slot => slot !== centre),
      frame,
    ),
  ];
}

function stackedCentreBetweenColumns(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const upper = named(slots, 'img1');
  const lower = named(slots, 'img2');
  if (!upper || !lower) return undefined;
  if (![upper, lower].every(slot => isNear(slot.height, 0.5) && isNear(slot.width, 0.4) && isNear(slot.x, 0.3))) return undefined;
  const { widthPt, heightPt, across, down } = frame;
  const xPt = upper.x * widthPt + across / 2;
  const width = upper.width * widthPt - across;
  const height = Math.max(0, upper.height * heightPt - down / 2);
  return [
    box(upper.id, xPt, 0, width, height),
    box(lower.id, xPt, height + down, width, height),
    ...sideColumns(
      slots.filter(slot => slot !== upper && slot !== lower),
      frame,
    ),
  ];
}

/** Columns left and right of a centre photo, each as wide as its topmost slot. They have three cells, or more where they need them. */
function sideColumns(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] {
  const { widthPt, heightPt, across, down } = frame;
  const column = (members: PlaceholderRect[], insetLeft: number) => {
    const [first, ...rest] = members.toSorted((a, b) => a.y - b.y);
    if (!first) return [];
    const height = cellSize(heightPt, down, Math.max(3, members.length));
    return [first, ...rest].map((slot, index) =>
      box(slot.id, first.x * widthPt + insetLeft, index * (height + down), first.width * widthPt - across / 2, height),
    );
  };
  return [
    ...column(
      slots.filter(slot => slot.x < 0.5),
      0,
    ),
    ...column(
      slots.filter(slot => slot.x >= 0.5),
      across / 2,
    ),
  ];
}

function evenRow(slots: readonly PlaceholderRect[], frame: Frame, yPt: number, heightPt: number): AdjustedBox[] {
  const width = cellSize(frame.widthPt, frame.across, slots.length);
  return slots.toSorted((a, b) => a.x - b.x).map((slot, index) => box(slot.id, index * (width + frame.across), yPt, width, heightPt));
}

function singleRow(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const [first] = slots;
  if (!first || slots.length < 2) return undefined;
  if (!slots.every(slot => isNear(slot.y, first.y) && isNear(slot.height, first.height))) return undefined;
  if (!touchInTurn(slots.map(slot => [slot.x, slot.x + slot.width]))) return undefined;
  return evenRow(slots, frame, first.y * frame.heightPt, first.height * frame.heightPt);
}

function singleColumn(slots: readonly PlaceholderRect[], frame: Frame): AdjustedBox[] | undefined {
  const [first] = slots;
  if (!first || slots.length < 2) return undefined;
  if (!slots.every(slot => isNear(slot.x, first.x) && isNear(slot.width, first.width))) return undefined;
  if (!touchInTurn(slots.map(slot => [slot.y, slot.y + slot.height]))) return undefined;
  const height = cellSize(frame.heightPt, frame.down, slots.length);
  return slots
    .toSorted((a, b) => a.y - b.y)
    .map((slot, index) => box(slot.id, slot.x * frame.widthPt, index * (height + frame.down), slot.width * frame.widthPt, height));
}

/** Whether spans [start, end] follow each other without a hole or an overlap. */
export function touchInTurn(spans: [start: number, end: number][]): boolean {
  const sorted = spans.toSorted((a, b) => a[0] - b[0]);
  return sorted.every(([start], index) => index === 0 || Math.abs(sorted[index - 1]![1] - start) <= 10 * edgeTolerance);
}
