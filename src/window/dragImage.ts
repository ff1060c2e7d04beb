import { counted } from '../lib/counted';
import { isLinuxPlatform } from './platform';

interface DragImage {
  /** The photo as it is on screen. */
  picture: HTMLImageElement | null;
  /** More than one photo is dragged: a badge says how many. */
  count?: number | undefined;
}

const photoPx = 64;
const photoOfSeveralPx = 40;

/** The picture hangs below the pointer: what a drop would do is written where the pointer is. */
const belowPointerPx = { left: 14, top: 20 };

/** Windows fades large drag images towards their edges; empty space around ours keeps it whole. */
const fadingPx = navigator.platform === 'Win32' ? 360 : 0;

/** Elsewhere the pointer has to be within the image, which begins with empty space then; Linux may paint that grey. */
const hangsFree = isLinuxPlatform();

/** Shows the photo beside the pointer, whole and small. A photo that isn't loaded yet leaves that to the browser. */
export function showDragImage({ dataTransfer }: Pick<DragEvent, 'dataTransfer'>, { picture, count }: DragImage): void {
  if (!dataTransfer || !picture?.naturalWidth) return;
  const { naturalWidth, naturalHeight } = picture;
  const scale = (count === undefined ? photoPx : photoOfSeveralPx) / Math.max(naturalWidth, naturalHeight);
  const [width, height] = [naturalWidth * scale, naturalHeight * scale];
  const small = document.createElement('canvas');
  small.width = width * devicePixelRatio;
  small.height = height * devicePixelRatio;
  Object.assign(small.style, { width: `${width}px`, height: `${height}px` });
  const context = small.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, small.width, small.height);

  const holder = document.createElement('div');
  holder.className = 'fixed top-0 -left-[1000px]';
  holder.append(count === undefined ? small : cardOf(small, count));
  const { left, top } = belowPointerPx;
  holder.style.padding = hangsFree ? '0' : `${top}px ${fadingPx}px ${fadingPx}px ${left}px`;
  document.body.append(holder);
  dataTransfer.setDragImage(holder, hangsFree ? -left : 0, hangsFree ? -top : 0);
  setTimeout(() => holder.remove(), 100); // the browser has its picture by then
}

function cardOf(photo: HTMLElement, count: number): HTMLElement {
  const badge = document.createElement('span');
  badge.textContent = counted(count, 'image');
  badge.className = 'rounded-full bg-accent px-2.5 py-0.5 text-base font-bold whitespace-nowrap text-accent-ink';
  const card = document.createElement('div');
  card.className = 'flex items-center gap-2 rounded-lg border border-line bg-raised p-1.5';
  card.append(photo, badge);
  return card;
}
