import { pictureAddress } from './pictureAddress';
import type { ImageFile } from '../types/photos';

interface DragImage {
  photo: ImageFile;
  /** More than one photo is dragged: a card says how many. */
  count?: number;
  /** Where the pointer holds the picture, from its upper left corner. */
  gripPx: number;
}

/** The browser takes its picture of the element soon after the drag starts. */
const takenAfterMs = 100;

/** Shows what is dragged under the pointer. Where that fails the system's own picture stays. */
export function showDragImage({ dataTransfer }: Pick<DragEvent, 'dataTransfer'>, { photo, count, gripPx }: DragImage): void {
  if (!dataTransfer || !photo.thumbnailUrl) return;
  const thumbnail = document.createElement('img');
  thumbnail.src = pictureAddress(photo.thumbnailUrl);
  thumbnail.decoding = 'sync';
  const side = count === undefined ? '120px' : '60px';
  Object.assign(thumbnail.style, { width: side, height: side, objectFit: 'contain', objectPosition: '0 0' });

  const holder = document.createElement('div');
  Object.assign(holder.style, { position: 'fixed', top: '-1000px', left: '0', ...(needsRoom() && { padding: '0 360px 360px 0' }) });
  holder.append(count === undefined ? thumbnail : cardOf(thumbnail, count));
  document.body.append(holder);
  dataTransfer.setDragImage(holder, gripPx, gripPx);
  setTimeout(() => holder.remove(), takenAfterMs);
}

function cardOf(thumbnail: HTMLElement, count: number): HTMLElement {
  const badge = document.createElement('span');
  badge.textContent = `${count} ${count === 1 ? 'image' : 'images'}`;
  badge.className = 'rounded-full bg-accent px-3 py-1 text-xl font-bold text-accent-ink';
  const card = document.createElement('div');
  card.className = 'flex w-max items-center gap-3 rounded-lg border border-line bg-raised p-2 shadow-lg';
  card.append(thumbnail, badge);
  return card;
}

/** Windows fades a drag image out towards its edges unless it is large. */
function needsRoom(): boolean {
  return navigator.platform === 'Win32';
}
