import { notify } from '../window/notify';

/** Most interruptions are over before anybody could read about them. */
const patienceMs = 2000;
const noticeId = 'connection';

let isGone = false;
let isTold = false;
let timer: ReturnType<typeof setTimeout> | undefined;
const lostPictures = new Set<HTMLImageElement>();

/** Call it at every failed attempt: the user is told once, and hears of it until the connection stands. */
export function connectionIsGone(): void {
  if (isGone) return;
  isGone = true;
  timer = setTimeout(() => {
    isTold = true;
    notify('warning', 'Kestrolia Designer is reconnecting to your files. Your work is still here, and can be saved again in a moment.', {
      id: noticeId,
      durationMs: Infinity,
      unasked: 'inTurn',
    });
  }, patienceMs);
}

export function connectionStands(): void {
  isGone = false;
  clearTimeout(timer);
  if (isTold) notify('success', 'Connected again.', { id: noticeId, durationMs: 3000, unasked: 'inTurn' });
  isTold = false;
  for (const picture of lostPictures) picture.setAttribute('src', picture.src); // asks for it again
  lostPictures.clear();
}

// A picture that is only out of reach counts as missing to nobody.
addEventListener(
  'error',
  event => {
    if (!isGone || !(event.target instanceof HTMLImageElement)) return;
    event.stopImmediatePropagation();
    lostPictures.add(event.target);
  },
  { capture: true },
);
