import { clsx } from 'clsx';
import { memo, type Ref, useSyncExternalStore } from 'react';
import { loadOverlayFontFaces } from '../lib/text/letterFaces';
import { layerKey, PageLayer } from '../spread/PageLayer';
import { outerCorners, sheetStyle } from '../spread/pageStyles';
import type { Layer } from '../spread/picture';
import { copyFor } from '../spread/usePhotoAddress';
import { useSpreadPicture } from '../spread/useSpreadPicture';
import type { Spread } from '../types/spreads';
import { onWindowResize } from '../window/onWindowResize';

interface SlideProps {
  spread: Spread;
  isSeen: boolean;
  ref: Ref<HTMLDivElement>;
}

/** Of the window's width or height. */
const share = 0.9;

/** One spread as it prints. It is there before it is seen. */
export const Slide = memo(function Slide({ spread, isSeen, ref }: SlideProps) {
  const picture = useSpreadPicture(spread);
  const { widthPt, heightPt } = picture;
  const windowSize = useSyncExternalStore(onWindowResize, () => `${innerWidth} ${innerHeight}`);
  const [windowWidth, windowHeight] = windowSize.split(' ').map(Number) as [number, number];
  const pxPerPt = share * Math.min(windowWidth / widthPt, windowHeight / heightPt);
  return (
    <div
      ref={ref}
      aria-hidden={!isSeen}
      className={clsx('absolute inset-0 m-auto overflow-clip', isSeen ? 'transition-opacity duration-200' : 'opacity-0')}
      style={{ ...sheetStyle(picture), ...outerCorners(picture), width: widthPt * pxPerPt, height: heightPt * pxPerPt }}
    >
      {picture.layers.filter(isVisible).map(layer => (
        <PageLayer key={layerKey(layer)} layer={layer} copy={copyOf(layer, pxPerPt)} widthPt={widthPt} heightPt={heightPt} hidesFaults />
      ))}
      {!spread.isCover && <div className="absolute inset-y-0 left-1/2 w-px -translate-x-1/2 bg-[#d3d3d3]/20" />}
    </div>
  );
});

/** What is still being painted then holds nobody up. */
const paintedWithinMs = 2000;

/** Resolves once all of a slide can be drawn at once. A picture that can't be read holds nobody up. */
export async function untilDrawable(slide: HTMLElement, { texts = [] }: Spread): Promise<void> {
  await loadOverlayFontFaces(texts);
  await Promise.allSettled([...slide.querySelectorAll('img')].map(picture => picture.decode())); // anew each time: the browser forgets
  const latest = performance.now() + paintedWithinMs;
  do await new Promise(requestAnimationFrame);
  while (slide.querySelector('canvas:not([data-painted])') && performance.now() < latest);
}

/** An empty frame isn't printed. */
function isVisible(layer: Layer): boolean {
  return layer.kind !== 'frame' || layer.fill !== undefined || layer.photo !== undefined;
}

function copyOf(layer: Layer, pxPerPt: number) {
  return 'photo' in layer && layer.photo && copyFor(layer.photo, pxPerPt) === 'thumbnail' ? 'thumbnail' : 'awaitedPreview';
}
