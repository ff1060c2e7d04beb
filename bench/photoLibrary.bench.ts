import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import sharp from 'sharp';
import { createServer } from 'vite';
import { findBrowser } from '../scripts/browser.mjs';

/** Pictures as large and as hard to decode as real thumbnails. */
const pictures = await Promise.all(
  Array.from({ length: 24 }, (_, index) => {
    const [width, height] = index % 2 ? [600, 400] : [400, 600];
    const noise = { type: 'gaussian', mean: 90 + 4 * index, sigma: 40 } as const;
    return sharp({ create: { width, height, channels: 3, background: 'grey', noise } })
      .blur(2)
      .webp({ quality: 80 })
      .toBuffer();
  }),
);

process.env.NODE_ENV = 'production';
const root = process.cwd();
const server = await createServer({ root, configFile: join(root, 'vite.config.ts'), logLevel: 'warn', server: { port: 0, hmr: false, watch: null } });
await server.listen();
const browser = await chromium.launch({ executablePath: findBrowser() ?? 'chromium', args: ['--no-sandbox'] });
try {
  const page = await browser.newPage({ viewport: { width: 1600, height: 1000 } });
  let served = 0;
  await page.route('**/picture/**', route => route.fulfill({ contentType: 'image/webp', body: pictures[served++ % pictures.length]! }));
  await page.goto(new URL('bench/photoLibrary/index.html', server.resolvedUrls!.local[0]).href);
  await page.locator('[data-photo-id]').first().waitFor();
  await page.waitForTimeout(1000);

  for (const label of [
    'Sort by Time Taken (Newest First)',
    'Sort by Filename (A to Z)',
    'Sort by Filename (A to Z)',
    'All',
    'Used',
    'Unused',
    '3 stars or more',
    'Red',
  ]) {
    console.log(`"${label}" shown after ${(await clickAndShow(page, label)).toFixed(0)} ms`);
  }
  await page.getByLabel('Red').click();
  await page.getByLabel('3 stars or more').click();
  await page.getByRole('radio', { name: 'All' }).click();
  await reportScrolling(page, 'In the tray');
  await page.evaluate(() => {
    document.getElementById('tray')!.style.width = '100%';
    globalThis.book.view.setState({ isPhotoLibraryFullscreen: true });
  });
  await reportScrolling(page, 'Over the whole window');
  await page.evaluate(() => globalThis.book.view.setState({ photoThumbnailSize: 1 }));
  await reportScrolling(page, 'In 16 columns');
} finally {
  await browser.close();
  await server.close();
}

/** Milliseconds from the click until the next picture on screen. */
function clickAndShow(page: Page, label: string): Promise<number> {
  return page.evaluate(async name => {
    const button = document.querySelector<HTMLElement>(`button[aria-label="${name}"]`)!;
    const start = performance.now();
    button.click();
    await new Promise(shown => requestAnimationFrame(() => setTimeout(shown)));
    return performance.now() - start;
  }, label);
}

/** Scrolls 30 pixels with every picture, and counts how often a picture came late and how often a photo in view was still missing. */
async function reportScrolling(page: Page, where: string): Promise<void> {
  await page.waitForTimeout(1000);
  const { times, incomplete } = await page.evaluate(async () => {
    const scroller = document.querySelector<HTMLElement>('[data-photo-id]')!.parentElement!.parentElement!.parentElement!;
    const times: number[] = [];
    let incomplete = 0;
    let last = await new Promise(requestAnimationFrame);
    for (let frame = 0; frame < 300; frame++) {
      scroller.scrollTop += 30;
      const now = await new Promise<number>(requestAnimationFrame);
      times.push(now - last);
      last = now;
      const { top, bottom } = scroller.getBoundingClientRect();
      const inView = [...scroller.querySelectorAll('img')].filter(
        image => image.getBoundingClientRect().bottom > top && image.getBoundingClientRect().top < bottom,
      );
      if (inView.length === 0 || inView.some(image => !image.complete)) incomplete++;
    }
    return { times: times.toSorted((a, b) => a - b), incomplete };
  });
  const perSecond = (1000 * times.length) / times.reduce((sum, time) => sum + time);
  console.log(
    `${where}: ${perSecond.toFixed(0)} pictures a second, one in 20 took over ${times[285]!.toFixed(0)} ms, photos still loading in ${incomplete} of 300`,
  );
}
