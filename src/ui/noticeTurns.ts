import { createStore } from 'zustand/vanilla';
import type { Notice } from '../window/notify';

type TimedNotice = Notice & { id: string; durationMs: number };

const usualMs = 1750;
/** A notice that stays for long gives way for a while to those that wait, if enough of its time is left to come back for. */
const patienceMs = 4000;

/** The notice on screen: there is one at a time. */
export const shownNotice = createStore<{ notice: TimedNotice | undefined }>(() => ({ notice: undefined }));

let waiting: TimedNotice[] = [];
let shownAtMs = 0;
let clock: ReturnType<typeof setTimeout> | undefined;
/** What one action leads to is said in one go, and read one after the other. */
let isSameAction = false;

/**
 * Shows a notice for its time, wherever the pointer rests. The answer to the user's next action takes the place of the one before;
 * but what must be read or can be clicked has its time first. What the program says by itself waits for its turn.
 */
export function showNotice(next: Notice): void {
  const notice = { id: next.text, durationMs: usualMs, ...next };
  const { notice: shown } = shownNotice.getState();
  waiting = waiting.filter(other => !isSame(other, notice));
  next.until?.addEventListener('abort', () => takeAway(({ until }) => until === next.until), { once: true });
  if (shown && !isSame(shown, notice) && notice.unasked === 'aside') return;
  const isAnswer = !notice.unasked && !isSameAction;
  isSameAction = true;
  setTimeout(() => (isSameAction = false));
  if (!shown || isSame(shown, notice)) return show(notice);

  if (isAnswer) {
    const others = waiting.filter(other => mustBeRead(other) || other.unasked || other.durationMs > usualMs);
    waiting = [...others.filter(mustBeRead), notice, ...others.filter(other => !mustBeRead(other))];
  } else {
    waiting.push(notice);
  }
  if (mustBeRead(shown) || (!isAnswer && shown.unasked !== 'aside')) startClock(shown);
  else closeNotice();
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

function isSame(one: TimedNotice, other: TimedNotice): boolean {
  return one.id === other.id || one.text === other.text;
}

function mustBeRead({ kind, onClick, action }: Notice): boolean {
  return kind === 'error' || kind === 'warning' || onClick !== undefined || action !== undefined;
}

function show(notice: TimedNotice | undefined): void {
  shownAtMs = performance.now();
  shownNotice.setState({ notice });
  clearTimeout(clock);
  if (notice) startClock(notice);
}

function startClock(shown: TimedNotice): void {
  const givesWay = waiting.length > 0 && shown.durationMs - patienceMs > usualMs;
  const endMs = givesWay ? patienceMs : shown.durationMs;
  clearTimeout(clock);
  if (endMs < Infinity) clock = setTimeout(() => endTurn(shown), shownAtMs + endMs - performance.now());
}

function endTurn(shown: TimedNotice): void {
  const leftMs = shown.durationMs - (performance.now() - shownAtMs);
  if (leftMs > usualMs) waiting.push({ ...shown, durationMs: leftMs }); // it had to give way
  else shown.onRead?.();
  closeNotice();
}
