import { projectToData } from '../lib/projectFile/projectData';
import type { Result } from '../types/results';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';
import { isUnsaved, type ProjectStore } from './projectStore';

/** After the last change, and at the latest after the first. */
const restMs = 3000;
const longestMs = 10_000;
const pieceBytes = 65_536;

/**
 * Has the host keep the project as it stands while it isn't saved, so that little is lost when the program or the machine dies.
 * Answers what keeps it at once, what goes on after a save, and what ends this and gives up what was kept.
 */
export function keepUnsavedWork(store: ProjectStore, filePath: () => string | null) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unkeptSince: number | undefined;
  let hasFailed = false;
  let isGivenUp = false;
  let lastKeep = Promise.resolve(true);
  let buffer = new Uint8Array();
  const encoder = new TextEncoder();

  function plan(pauseMs = restMs): void {
    if (isGivenUp) return;
    unkeptSince ??= performance.now();
    clearTimeout(timer);
    const left = unkeptSince + longestMs - performance.now();
    timer = setTimeout(() => requestIdleCallback(() => void keepNow(), { timeout: 1000 }), Math.min(pauseMs, left));
  }

  /** Answers whether nothing would be lost now. */
  function keepNow(): Promise<boolean> {
    clearTimeout(timer);
    unkeptSince = undefined;
    lastKeep = lastKeep.then(keep);
    return lastKeep;
  }

  async function keep(): Promise<boolean> {
    const path = filePath();
    if (!store.isUnsaved) return true;
    if (path === null || isGivenUp) return false;
    // the connection broke, and will be there again
    const answer = await send(path, encode(projectToData(store.project, { includeProofing: true }))).catch(() => undefined);
    if (isGivenUp) return false;
    if (!answer?.success) plan(longestMs);
    if (answer?.success === false && !hasFailed) {
      notify('warning', `Your unsaved changes can't be kept for the case of a crash. ${answer.error} Please save your project often.`, {
        durationMs: 15_000,
        unasked: 'inTurn',
      });
    }
    if (answer) hasFailed = !answer.success;
    return answer?.success ?? false;
  }

  /** After a save, which may have given the project another file. What was done meanwhile is still to be kept. */
  function keepAnew(): void {
    lastKeep = lastKeep.then(() => {
      if (!isGivenUp) void hostBridge().forgetUnsavedWork();
      return keep();
    });
  }

  /** Piece by piece, so that the window is drawn in between. Work that is given up meanwhile never arrives whole. */
  async function send(path: string, text: Uint8Array): Promise<Result | undefined> {
    for (let start = 0; !isGivenUp; start += pieceBytes) {
      const isLast = start + pieceBytes >= text.length;
      const answer = await hostBridge().keepUnsavedWork(path, { bytes: text.subarray(start, start + pieceBytes), isFirst: start === 0, isLast });
      if (isLast || !answer.success) return answer;
    }
    return undefined;
  }

  /** As text, because the bridge would look through a record for bytes; in one buffer, because a new one costs more time than all the rest. */
  function encode(data: object): Uint8Array {
    const text = JSON.stringify(data);
    if (buffer.length < text.length * 3) buffer = new Uint8Array(text.length * 4); // a character has three bytes at most
    return buffer.subarray(0, encoder.encodeInto(text, buffer).written);
  }

  if (store.isUnsaved) plan();
  const stopFollowing = store.state.subscribe((now, before) => {
    if (now.revision !== before.revision && isUnsaved(now)) plan();
  });

  return {
    keepNow,
    keepAnew,
    giveUp(): void {
      isGivenUp = true;
      stopFollowing();
      clearTimeout(timer);
      void hostBridge().forgetUnsavedWork();
    },
  };
}
