import type { OutputInfo, Sharp } from 'sharp';
import { createWorkQueue } from '../workQueue';

interface Rendered {
  data: Buffer;
  info: OutputInfo;
}

/** Each keeps a processor busy and may take hundreds of megabytes. */
const atOnce = 12;
/** Some formats are still being read meanwhile, and their drive may go silent. */
const patienceMs = 60_000;
const inTurn = createWorkQueue(atOnce, patienceMs);
const exportInTurn = createWorkQueue(atOnce - 2, patienceMs);

/**
 * Decodes, changes and encodes a picture. Whatever the host does with pixels waits here for its turn: its threads are many more than
 * the processors, so that drives which don't answer can't take them all. The picture's file must be there, see `untilThere`.
 */
export function render(picture: Sharp): Promise<Rendered> {
  return inTurn(() => picture.toBuffer({ resolveWithObject: true }));
}

/** The same for exports and proofs, which leave room for the photos that the user looks at or brings in meanwhile. */
export function renderForExport(picture: Sharp): Promise<Rendered> {
  return exportInTurn(() => render(picture));
}
