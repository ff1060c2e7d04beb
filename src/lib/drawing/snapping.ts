const rotationStep = 15;

/** The nearest target within the threshold. Of two equally near ones the later counts. */
export function nearestSnapTarget(value: number, targets: readonly number[], threshold: number): number | undefined {
  let nearest: number | undefined;
  let limit = threshold;
  for (const target of targets) {
    const distance = Math.abs(target - value);
    if (distance <= limit) [nearest, limit] = [target, distance];
  }
  return nearest;
}

/** A rotation as it is stored: -180 degrees is 180. */
export function normalizeRotation(rotation: number, snaps: boolean): number {
  const degrees = snaps ? Math.round(rotation / rotationStep) * rotationStep : rotation;
  return degrees === -180 ? 180 : degrees + 0; // turns -0 into 0
}
