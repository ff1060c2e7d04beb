import { open } from 'node:fs/promises';
import { dirname } from 'node:path';

/** A photo that is being fetched. Each holds one of the few threads that do all that the host does with files. */
interface Fetch {
  path: string;
  awakeMs: number;
}

/** Time counts in short steps, so that of a sleep of the computer no more than one does. */
export const stepMs = 250;

const fetches = new Set<Fetch>();
const waiting: { path: string; begin(fetch: Fetch): void }[] = [];
/** By path: whoever asks for a photo that is on its way waits for the same one. */
const arrivals = new Map<string, Promise<void>>();
/** By path, the latest at the end. */
const arrivedAt = new Map<string, number>();
const staysForMs = 10_000;

/** How many photos are fetched at the same time: from one folder, from it and those beside it, and from everywhere. */
const mostFetches = { folder: 2, neighbours: 4, all: 8 };

/**
 * Resolves when a photo's first bytes have come, and fails with the system's own reason when it can't be. A cloud folder may take minutes
 * to fetch one, or never answer: more photos from there wait in line meanwhile, and those of other places are read.
 */
export async function untilThere(path: string): Promise<void> {
  if (!isThere(path)) await askFor(path);
}

/** The same, also when the photo was there a moment ago. */
export function askFor(path: string): Promise<void> {
  const known = arrivals.get(path);
  if (known) return known;
  const arrival = fetchPhoto(path).finally(() => arrivals.delete(path));
  arrivals.set(path, arrival);
  return arrival;
}

async function fetchPhoto(path: string): Promise<void> {
  const fetch = await new Promise<Fetch>(begin => {
    waiting.push({ path, begin });
    beginNext();
  });
  const clock = setInterval(() => (fetch.awakeMs += stepMs), stepMs);
  try {
    const file = await open(path);
    await file.read(Buffer.alloc(1), 0, 1).finally(() => file.close());
    rememberArrival(path);
  } finally {
    clearInterval(clock);
    fetches.delete(fetch);
    beginNext();
  }
}

function beginNext(): void {
  const next = waiting.find(({ path }) => hasRoom(path, [...fetches]));
  if (!next) return;
  waiting.splice(waiting.indexOf(next), 1);
  const fetch = { path: next.path, awakeMs: 0 };
  fetches.add(fetch);
  next.begin(fetch);
  beginNext();
}

function hasRoom(path: string, others: readonly Fetch[]): boolean {
  const folder = dirname(path);
  const inFolder = others.filter(other => dirname(other.path) === folder);
  const inNeighbours = others.filter(other => dirname(dirname(other.path)) === dirname(folder));
  return others.length < mostFetches.all && inFolder.length < mostFetches.folder && inNeighbours.length < mostFetches.neighbours;
}

/** Whether somebody asked for this photo, and it, or those that it waits for, are so late. */
export function isKeptWaiting(path: string, lateMs: number): boolean {
  if (!arrivals.has(path)) return false;
  const late = [...fetches].filter(({ awakeMs }) => awakeMs >= lateMs);
  return late.some(fetch => fetch.path === path) || !hasRoom(path, late);
}

function isThere(path: string): boolean {
  return performance.now() - (arrivedAt.get(path) ?? -Infinity) < staysForMs;
}

function rememberArrival(path: string): void {
  arrivedAt.delete(path);
  arrivedAt.set(path, performance.now());
  for (const earlier of arrivedAt.keys()) {
    if (isThere(earlier)) return;
    arrivedAt.delete(earlier);
  }
}
