import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Locator, Page } from 'playwright-core';
import sharp from 'sharp';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

/** Where the pointer is, from the upper left corner of an element, in shares of its size. */
export type On = readonly [element: Locator, across?: number, down?: number];

const folder = join(import.meta.dirname, '../../src/help/tour/pictures');
const themes = ['light', 'dark'] as const;
/** Twice the size at which the tour shows them; films make do with less. */
const widthPx = 1138;
const filmWidthPx = 760;
/** Between two frames of a film: 16 a second. */
const frameMs = 60;
/** What glides within the program glides this much slower in a film, to be seen. */
const slowness = 3;

/** The program's window with a hand that can be seen: pictures of a page hold no pointer, and nothing that it drags. */
export async function openStage(page: Page) {
  mkdirSync(folder, { recursive: true });
  await page.addStyleTag({ content: `*, *::before, *::after { transition-duration: 0s !important } [data-notice] { display: none }` });
  await page.evaluate(keepPointerInside);
  const session = await page.context().newCDPSession(page);
  let hand: Point = { x: 0, y: 0 };

  async function pointAt([element, across = 0.5, down = 0.5]: On): Promise<Point> {
    const { x, y, width, height } = (await element.boundingBox())!;
    return { x: x + across * width, y: y + down * height };
  }

  /** In a few steps, as a hand would. `onStep` may take a picture of each. */
  async function moveTo(on: On, { steps = 8, onStep }: { steps?: number; onStep?: () => Promise<void> } = {}): Promise<void> {
    const [from, to] = [hand, await pointAt(on)];
    for (let step = 1; step <= steps; step++) {
      const share = (1 - Math.cos((Math.PI * step) / steps)) / 2;
      hand = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
      await page.mouse.move(hand.x, hand.y);
      await onStep?.();
    }
  }

  /** Presses, and from then on shows what is dragged under the pointer. */
  async function grab(on: On, { shows, count = 1 }: { shows?: Locator; count?: number } = {}): Promise<void> {
    await moveTo(on);
    await page.evaluate(nextFrame); // what is under the pointer gets ready to be dragged
    await page.mouse.down();
    for (const px of [4, 8, 12]) await page.mouse.move(hand.x + px, hand.y + px / 4); // at one go, or it is no drag
    const picture = await shows?.evaluate(image => (image as HTMLImageElement).src);
    await page.evaluate(drawHand, { picture, count });
  }

  async function letGo(): Promise<void> {
    await page.mouse.move(hand.x, hand.y);
    await page.mouse.up();
    await page.evaluate(drawHand, { picture: undefined, count: 1 });
  }

  /** A part of the window in both themes, whatever is going on in it, drawn as large as the picture. */
  async function shoot(area: Area, width: number): Promise<Buffer[]> {
    const shots: Buffer[] = [];
    for (const theme of themes) {
      await page.evaluate(prepare, { theme, hand });
      for (const px of [1, 2, 0]) {
        await page.mouse.move(hand.x + px, hand.y); // a drag that rests counts as gone
        await page.evaluate(nextFrame);
      }
      await session.send('Emulation.setDeviceMetricsOverride', { ...page.viewportSize()!, deviceScaleFactor: 1, mobile: false }); // it would go back to the window's own size
      const { data } = await session.send('Page.captureScreenshot', { format: 'png', clip: { ...area, scale: width / area.width } });
      shots.push(Buffer.from(data, 'base64'));
    }
    return shots;
  }

  /** A part of the window from one place across to another, with a third one in its middle. */
  async function across({ from, to, middle = to, aspect = 16 / 9 }: { from: On; to: On; middle?: On; aspect?: number }): Promise<Area> {
    const [left, right, center] = await Promise.all([pointAt(from), pointAt(to), pointAt(middle)]);
    const width = right.x - left.x;
    const height = width / aspect;
    const lowest = page.viewportSize()!.height - height;
    return { x: left.x, y: Math.max(0, Math.min(lowest, center.y - height / 2)), width, height };
  }

  async function take(name: string, area: Area): Promise<void> {
    const shots = await shoot(area, widthPx);
    await Promise.all(
      themes.map((theme, index) =>
        sharp(shots[index])
          .webp({ quality: 78 })
          .toFile(join(folder, `${name}-${theme}.webp`)),
      ),
    );
  }

  /** A short film without end. `frame` adds what is to be seen now, for so long. */
  async function film(name: string, area: Area, play: (frame: (ms?: number) => Promise<void>) => Promise<void>): Promise<void> {
    const frames: Buffer[][] = [];
    const delay: number[] = [];
    await play(async (ms = frameMs) => {
      frames.push(await shoot(area, filmWidthPx));
      delay.push(ms);
    });
    for (const [index, theme] of themes.entries()) {
      await sharp(
        frames.map(shots => shots[index]!),
        { join: { animated: true } },
      )
        .webp({ quality: 60, delay, loop: 0, minSize: true, effort: 5 })
        .toFile(join(folder, `${name}-${theme}.webp`));
    }
  }

  /** What glides in the page after `act` goes on its way frame by frame. */
  async function glide(act: () => Promise<unknown>, frame: () => Promise<void>): Promise<void> {
    await page.evaluate(holdAnimations);
    await act();
    for (let step = 0; step < 10; step++) {
      await page.evaluate(moveAnimations, frameMs / slowness);
      await frame();
    }
    await page.evaluate(moveAnimations, Infinity);
  }

  await page.evaluate(drawHand, { picture: undefined, count: 1 });
  return { glide, moveTo, grab, letGo, across, take, film };
}

/** In the page: whenever a picture is taken, the browser believes that the pointer has left the window. */
function keepPointerInside(): void {
  for (const type of ['pointerout', 'pointerleave', 'mouseout', 'mouseleave', 'dragleave'] as const) {
    addEventListener(type, event => event.relatedTarget === null && event.stopImmediatePropagation(), { capture: true });
  }
}

/** In the page: what would be over before its second picture is taken stands still until the film moves it on. */
function holdAnimations(): void {
  const start = Element.prototype.animate;
  Element.prototype.animate = function (...settings) {
    const animation = start.apply(this, settings);
    animation.pause();
    return animation;
  };
  setTimeout(() => (Element.prototype.animate = start), 500); // all that comes of one act has begun
}

function moveAnimations(byMs: number): void {
  for (const animation of document.getAnimations()) {
    if (animation.playState !== 'paused') continue;
    const at = Number(animation.currentTime) + byMs;
    if (at < Number(animation.effect?.getComputedTiming().endTime)) animation.currentTime = at;
    else animation.finish();
  }
}

/** In the page: the pointer, and under it the photos that it drags. */
function drawHand({ picture, count }: { picture: string | undefined; count: number }): void {
  let element = document.getElementById('stage-hand');
  if (!element) {
    element = Object.assign(document.createElement('div'), { id: 'stage-hand' });
    element.style.cssText = 'position: fixed; z-index: 2000000; pointer-events: none; left: 0; top: 0';
    document.body.append(element);
  }
  const photo =
    picture &&
    `<img src="${picture}" style="position: absolute; max-width: 54px; max-height: 44px; left: 14px; top: 18px; opacity: 0.95; border-radius: 3px; box-shadow: 0 4px 14px rgb(0 0 0 / 0.45)">`;
  const badge =
    count > 1
      ? `<b style="position: absolute; left: 22px; top: 50px; padding: 1px 8px; border-radius: 99px; background: #2f6cab; color: white; font: 600 12px Inter; white-space: nowrap">${count} images</b>`
      : '';
  const arrow =
    '<svg width="26" height="26" viewBox="0 0 20 20" style="position: absolute; left: -3px; top: -2px"><path d="M3 2v14l4-3.6L9.6 18l2.3-1-2.5-5.4H15z" fill="#111" stroke="#fff" stroke-width="1.3"/></svg>';
  element.innerHTML = `${photo ?? ''}${badge}${arrow}`;
}

/** In the page: the theme, and the hand where the pointer is. */
function prepare({ theme, hand }: { theme: string; hand: Point }): void {
  const key = 'userSetting_theme';
  localStorage.setItem(key, theme);
  dispatchEvent(new StorageEvent('storage', { key, newValue: theme }));
  document.getElementById('stage-hand')!.style.transform = `translate(${hand.x}px, ${hand.y}px)`;
}

async function nextFrame(): Promise<void> {
  await new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)));
}
