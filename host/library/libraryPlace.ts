export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

const usualSize = { width: 1100, height: 800 };
/** On a single screen the window lies this far right of and below the project window's corner. */
const offset = 60;

/** At least half of the window lies on one of the screens: they may have been unplugged or moved since. */
export function boundsVisibleEnough(bounds: Bounds | null, screens: readonly Bounds[]): bounds is Bounds {
  if (!bounds?.width || !bounds.height) return false;
  return screens.some(screen => overlap(bounds, screen) >= 0.5 * bounds.width * bounds.height);
}

/** In the middle of a screen that the project window isn't on; else beside that window's corner. `screens` are the work areas, the main one first. */
export function defaultBounds(project: Bounds | undefined, screens: readonly Bounds[]): Bounds {
  const own = project ? screens.toSorted((a, b) => overlap(project, b) - overlap(project, a))[0] : screens[0];
  const other = screens.find(screen => screen !== own);
  const target = other ?? own ?? { x: 0, y: 0, ...usualSize };
  const width = Math.min(usualSize.width, target.width);
  const height = Math.min(usualSize.height, target.height);
  if (other) return { x: target.x + Math.floor((target.width - width) / 2), y: target.y + Math.floor((target.height - height) / 2), width, height };
  const corner = project ?? target;
  const within = (at: number, start: number, room: number): number => Math.min(Math.max(start, at + offset), start + room);
  return { x: within(corner.x, target.x, target.width - width), y: within(corner.y, target.y, target.height - height), width, height };
}

function overlap(a: Bounds, b: Bounds): number {
  const along = (start: number, size: number, otherStart: number, otherSize: number): number =>
    Math.max(0, Math.min(start + size, otherStart + otherSize) - Math.max(start, otherStart));
  return along(a.x, a.width, b.x, b.width) * along(a.y, a.height, b.y, b.height);
}
