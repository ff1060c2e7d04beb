import { counted } from './counted';

interface DragImage {
  /** The photo as it is on screen. */
  picture: HTMLImageElement | null;
  /** More than one photo is dragged: a badge says how many. */
  count?: number | undefined;
  /** Where the pointer holds the picture, from its upper left corner; its middle when left out. */
  gripPx?: number;
}

const photoPx = 120;
const photoOfSeveralPx = 60;

/** Windows fades large drag images towards their edges; empty space around ours keeps it whole. */
const fadingPx = navigator.platform === 'Win32' ? 360 : 0;

/** Shows the photo under the pointer, whole and small. A photo that isn't loaded yet leaves that to the browser. */
export function showDragImage({ dataTransfer }: Pick<DragEvent, 'dataTransfer'>, { picture, count, gripPx }: DragImage): void {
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
  if (count !== undefined) holder.style.padding = `0 ${fadingPx}px ${fadingPx}px 0`;
  document.body.append(holder);
  dataTransfer.setDragImage(holder, gripPx ?? width / 2, gripPx ?? height / 2);
  setTimeout(() => holder.remove(), 100); // the browser has its picture by then
}

function cardOf(photo: HTMLElement, count: number): HTMLElement {
  const badge = document.createElement('span');
  badge.textContent = counted(count, 'image');
  badge.className = 'rounded-full bg-accent px-3 py-1 text-xl font-bold whitespace-nowrap text-accent-ink';
  const card = document.createElement('div');
  card.className = 'flex items-center gap-2.5 rounded-lg border border-line bg-raised p-2';
  card.append(photo, badge);
  return card;
}
