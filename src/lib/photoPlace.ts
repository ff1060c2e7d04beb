/**
 * Cameras use each name again, so the next memory card brings other photos under the same paths. Photos are known by their paths
 * everywhere, in projects, caches and undo steps. One whose place was taken therefore gets a path of its own, with a folder in it
 * that is on no disk: it counts as missing, and nobody takes it for the photo that lies there now.
 */
const folderWhileAway = /[\\/]\.earlier-photo-(-?\d+)(?=[\\/][^\\/]*$)/;

/** Taken at the same moment, it is the same photo, so the path is the same whenever it is made. */
export function pathWhileAway(path: string, takenAt: number): string {
  return path.replace(/([\\/])([^\\/]*)$/, (_end, slash: string, name: string) => `${slash}.earlier-photo-${takenAt}${slash}${name}`);
}

/** Where the photo's file lay when it was last seen, as the user knows it. */
export function placeOfPhoto(path: string): string {
  return path.replace(folderWhileAway, '');
}

/** Of a photo that is away; null for any other. */
export function takenAtOf(path: string): number | null {
  const takenAt = folderWhileAway.exec(path)?.[1];
  return takenAt === undefined ? null : Number(takenAt);
}

export function isAway(path: string): boolean {
  return folderWhileAway.test(path);
}
