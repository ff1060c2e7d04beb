import { cpus } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import sharp from 'sharp';
import { build, preview } from 'vite';
import { findBrowser } from '../scripts/browser.mjs';

/** The spreads tray with a book of 100 spreads: how smoothly it scrolls. Built as for users: in development React takes several times as long. */
const root = process.cwd();
const site = { root, configFile: join(root, 'vite.config.ts'), logLevel: 'error' } as const;
const outDir = 'out/bench/spreadsTray';
await build({ ...site, build: { outDir, copyPublicDir: false, rollupOptions: { input: 'bench/spreadsTray/index.html' } } });
const server = await preview({ ...site, build: { outDir }, preview: { host: '127.0.0.1', port: 0 } });
const browser = await chromium.launch({ executablePath: findBrowser() ?? 'chromium', args: ['--no-sandbox'] });
try {
  const page = await browser.newPage({ viewport: { width: 1400, height: 800 } });
  const [wide, upright] = await Promise.all([thumbnail(600, 400), thumbnail(400, 600)]);
  await page.route('**/picture/**', route => route.fulfill({ body: route.request().url().includes('upright') ? upright : wide, contentType: 'image/webp' }));
  await page.goto(`${server.resolvedUrls!.local[0]}bench/spreadsTray/index.html`);
  await page.getByRole('option').first().waitFor();
  await page.waitForLoadState('networkidle');

  console.log(`Spreads tray with 100 spreads, ${cpus().length} cores:`);
  await page.mouse.move(700, 80);
  for (const [name, stepPx] of [
    ['slowly', 40],
    ['quickly', 400],
  ] as const) {
    const times = await frameTimes(page, async () => {
      for (let step = 0; step < 60; step++) await page.mouse.wheel(stepPx * (step < 30 ? 1 : -1), 0);
    });
    const late = times.filter(ms => ms > 25).length;
    console.log(`  scrolled ${name}: ${late} of ${times.length} pictures late, the longest after ${Math.max(...times).toFixed(0)} ms`);
  }
  const turned = await frameTimes(page, async () => {
    await page.evaluate(() => globalThis.book.showSpread('spread-90'));
    await page.waitForTimeout(1000);
  });
  console.log(`  shows a spread at the other end: the longest picture after ${Math.max(...turned).toFixed(0)} ms`);
} finally {
  await browser.close();
  await server.close();
}

function thumbnail(width: number, height: number): Promise<Buffer> {
  return sharp({ create: { width, height, channels: 3, background: 'white', noise: { type: 'gaussian', mean: 120, sigma: 30 } } })
    .blur(2)
    .webp()
    .toBuffer();
}

/** Milliseconds from one picture on the screen to the next while something goes on. */
async function frameTimes(page: Page, act: () => Promise<void>): Promise<number[]> {
  const recording = page.evaluateHandle(() => {
    const times: number[] = [];
    let last = performance.now();
    const next = (now: number): void => {
      times.push(now - last);
      last = now;
      if (times.length > 0) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    return times;
  });
  const handle = await recording;
  await act();
  return handle.evaluate(times => times.splice(0).slice(1));
}
