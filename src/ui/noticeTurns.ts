import { createStore } from 'zustand/vanilla';
import type { Notice } from '../lib/notify';

type TimedNotice = Notice & { id: string; durationMs: number };

const usualMs = 1750;
/** A notice that stays for long gives way for a while to those that wait. */
const patienceMs = 4000;

/** The notice on screen: there is one at a time. */
export const shownNotice = createStore<{ notice: TimedNotice | undefined }>(() => ({ notice: undefined }));

let waiting: TimedNotice[] = [];
let shownAtMs = 0;
let clock: ReturnType<typeof setTimeout> | undefined;

/** Shows a notice for its time, wherever the pointer rests, in place of the one before; but what must be read or can be clicked has its time first. */
export function showNotice(next: Notice): void {
  const notice = { id: next.text, durationMs: usualMs, ...next };
  const { notice: shown } = shownNotice.getState();
  waiting = waiting.filter(({ id }) => id !== notice.id);
  next.until?.addEventListener('abort', () => takeAway(({ until }) => until === next.until), { once: true });
  if (!shown || shown.id === notice.id || !keepsItsTime(shown)) return show(notice);
  waiting = [...waiting.filter(keepsItsTime), notice];
  startClock(shown);
}

/** It no longer holds. */
export function hideNotice(id: string): void {
  takeAway(notice => notice.id === id);
}

function takeAway(isMeant: (notice: TimedNotice) => boolean): void {
  const { notice: shown } = shownNotice.getState();
  waiting = waiting.filter(notice => !isMeant(notice));
  if (shown && isMeant(shown)) closeNotice();
}

/** The user has done with it. */
export function closeNotice(): void {
  show(waiting.shift());
}

function keepsItsTime({ kind, onClick, action }: Notice): boolean {
  return kind === 'error' || kind === 'warning' || onClick !== undefined || action !== undefined;
}

function show(notice: TimedNotice | undefined): void {
  shownAtMs = performance.now();
  shownNotice.setState({ notice });
  clearTimeout(clock);
  if (notice) startClock(notice);
}

function startClock(shown: TimedNotice): void {
  const endMs = waiting.length > 0 ? Math.min(shown.durationMs, patienceMs) : shown.durationMs;
  clearTimeout(clock);
  clock = setTimeout(() => endTurn(shown), shownAtMs + endMs - performance.now());
}

function endTurn(shown: TimedNotice): void {
  const leftMs = shown.durationMs - (performance.now() - shownAtMs);
  if (leftMs > usualMs) waiting.push({ ...shown, durationMs: leftMs }); // it had to give way
  closeNotice();
}
