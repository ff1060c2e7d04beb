/** Black-and-white photos that share spreads of their own, by position in the photo list, ascending. */
export interface GrayscaleGroup {
  indices: number[];
  /** Began as at least two neighbours. */
  natural: boolean;
}

/** A lone black-and-white photo joins a group only across this many colour photos. */
const maxColourPhotosBetween = 5;

/** Neighbouring black-and-white photos form groups, and lone ones join the nearest group. */
export function groupGrayscalePhotos(photos: readonly { isGrayscale: boolean }[]): GrayscaleGroup[] {
  const groups: GrayscaleGroup[] = [];
  /** How many colour photos come before each position. */
  const colourBefore: number[] = [];
  let colours = 0;
  photos.forEach(({ isGrayscale }, i) => {
    colourBefore.push(colours);
    if (!isGrayscale) colours++;
    else if (photos[i - 1]?.isGrayscale) {
      groups.at(-1)!.indices.push(i);
      groups.at(-1)!.natural = true;
    } else groups.push({ indices: [i], natural: false });
  });

  for (let pair = nearestPair(); pair; pair = nearestPair()) {
    const { lone, target } = pair;
    target.indices = [...target.indices, ...lone.indices].sort((a, b) => a - b);
    groups.splice(groups.indexOf(lone), 1);
  }
  return groups.sort((a, b) => a.indices[0]! - b.indices[0]!);

  /** The lone photo and the group closest to each other; on equal distance a natural group is preferred, then the first. */
  function nearestPair(): { lone: GrayscaleGroup; target: GrayscaleGroup } | undefined {
    let best: { lone: GrayscaleGroup; target: GrayscaleGroup; distance: number } | undefined;
    for (const target of [...groups.filter(group => group.natural), ...groups.filter(group => !group.natural)]) {
      for (const lone of groups) {
        if (lone === target || lone.natural || lone.indices.length > 1) continue;
        const at = colourBefore[lone.indices[0]!]!;
        const distance = Math.min(...target.indices.map(i => Math.abs(colourBefore[i]! - at)));
        if (distance <= maxColourPhotosBetween && (!best || distance < best.distance)) best = { lone, target, distance };
      }
    }
    return best;
  }
}
