import { cpus } from 'node:os';
import { join } from 'node:path';
import { chromium, type Locator, type Page } from 'playwright-core';
import sharp from 'sharp';
import { createServer } from 'vite';
import { findBrowser } from '../scripts/browser.mjs';

/** The design surface with 60 photos on the spread: how smoothly one of them moves, and what is rendered meanwhile. Then the layouts beside it. */
const root = process.cwd();
const pictures = new Map<string, Promise<Buffer>>();
const server = await createServer({ root, configFile: join(root, 'vite.config.ts'), server: { host: '127.0.0.1', port: 0, hmr: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: findBrowser() ?? 'chromium', args: ['--no-sandbox'] });
try {
  const page = await browser.newPage({ viewport: { width: 1400, height: 800 } });
  await page.route('**/picture/**', async route => route.fulfill({ body: await picture(route.request().url()), contentType: 'image/jpeg' }));
  await page.goto(`${server.resolvedUrls!.local[0]}bench/canvas/index.html`);
  const photo = page.locator('[data-placeholder-id]').nth(24);
  await page.locator('[data-placeholder-id]').nth(59).waitFor();
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);

  console.log(`Design surface with 60 photos on the spread, ${cpus().length} cores:`);
  await measureGesture(page, 'panning a photo', photo, async (x, y) => {
    await page.mouse.down();
    for (let step = 0; step < 90; step++) await page.mouse.move(x + 40 * Math.sin(step / 8), y + 10 * Math.cos(step / 8));
    await page.mouse.up();
  });
  await measureGesture(page, 'zooming it with the wheel', photo, async () => {
    await page.keyboard.down('Control');
    for (let step = 0; step < 60; step++) await page.mouse.wheel(0, step % 30 < 15 ? -40 : 40);
    await page.keyboard.up('Control');
  });
  await page.waitForTimeout(800);
  for (const name of await page.evaluate(() => Object.keys(globalThis.steps))) await measureStep(page, name);

  const layouts = page.getByRole('grid');
  await page.keyboard.press('Escape');
  await page.evaluate(() => globalThis.book.showSpread('spread-4')); // six photos
  await page.waitForTimeout(1000);
  await measureGesture(page, 'moving along the layouts', layouts, async (x, y) => {
    for (let step = 0; step < 240; step++) await page.mouse.move(x + 80 * Math.sin(step / 7), y + 180 * Math.sin(step / 40));
  });
  await page.getByRole('radio', { name: '6', exact: true }).click();
  await page.evaluate(() => localStorage.setItem('userSetting_layoutFitPolicy', '"off"'));
  await page.getByRole('radio', { name: 'All', exact: true }).click();
  const hand = await page.context().newCDPSession(page); // its wheel turns on without a stop, as under a finger; the page's own stops at every notch
  await measureGesture(page, 'scrolling through all layouts', layouts, async (x, y) => {
    await hand.send('Input.synthesizeScrollGesture', { x, y, yDistance: -18_000, speed: 4500, gestureSourceType: 'mouse' });
  });
} finally {
  await browser.close();
  await server.close();
}

/** Previews as the host makes them: 2,000 pixels along the longer side. */
function picture(address: string): Promise<Buffer> {
  let made = pictures.get(address);
  if (!made) {
    const [width, height] = address.includes('upright') ? [1333, 2000] : [2000, 1333];
    const noise = { type: 'gaussian', mean: 60 + 10 * pictures.size, sigma: 30 } as const;
    made = sharp({ create: { width, height, channels: 3, background: 'white', noise } })
      .blur(3)
      .jpeg()
      .toBuffer();
    pictures.set(address, made);
  }
  return made;
}

async function measureGesture(page: Page, name: string, target: Locator, gesture: (x: number, y: number) => Promise<void>): Promise<void> {
  const frame = await target.boundingBox();
  const [x, y] = [frame!.x + frame!.width / 2, frame!.y + frame!.height / 2];
  await page.mouse.move(x, y);
  await page.waitForTimeout(300);
  await page.evaluate(() => {
    globalThis.frameTimes = [];
    globalThis.drawnFrames = new Set();
    new MutationObserver(changes => {
      for (const { target } of changes) globalThis.drawnFrames.add((target as Element).closest('[data-placeholder-id]'));
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
    const next = (time: number) => {
      globalThis.frameTimes.push(time);
      globalThis.frameRequest = requestAnimationFrame(next);
    };
    next(performance.now());
  });
  await gesture(x, y);
  const { times, drawn } = await page.evaluate(() => {
    cancelAnimationFrame(globalThis.frameRequest);
    return { times: globalThis.frameTimes, drawn: globalThis.drawnFrames.size };
  });
  const gaps = times
    .slice(1)
    .map((time, index) => time - times[index]!)
    .toSorted((a, b) => a - b);
  const perSecond = (1000 * gaps.length) / (times.at(-1)! - times[0]!);
  const slow = gaps.filter(gap => gap > 25).length;
  console.log(
    `  ${name}: ${perSecond.toFixed(0)} pictures a second, ${slow} of ${gaps.length} late, the longest ${gaps.at(-1)!.toFixed(0)} ms; ${drawn} frames drawn`,
  );
}

/** From the press until the next picture is drawn. */
async function measureStep(page: Page, name: string): Promise<void> {
  const ms = await page.evaluate(async step => {
    const start = performance.now();
    globalThis.steps[step]!();
    await new Promise(requestAnimationFrame);
    await new Promise(resolve => setTimeout(resolve));
    return performance.now() - start;
  }, name);
  console.log(`  ${name}: ${ms.toFixed(0)} ms`);
  await page.waitForTimeout(1000);
}

declare global {
  var frameTimes: number[];
  var frameRequest: number;
  var drawnFrames: Set<Element | null>;
}
