import { execFileSync, spawn } from 'node:child_process';
import { copyFileSync, linkSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import sharp, { type OutputInfo } from 'sharp';
import { WebSocket } from 'ws';
import { jpegForPrint } from '../host/export/encoding';
import { createWorkQueue } from '../host/workQueue';
import { newProject, projectToData } from '../src/lib/projectFile/projectData';
import { templateMap } from '../src/project/spreadLayouts';
import { printPhotoRequest } from '../src/spread/printSpread';
import { spreadPicture } from '../src/spread/spreadPicture';
import type { Project } from '../src/types/openProject';
import type { Spread } from '../src/types/spreads';
import { openScreen } from '../test/screen';
import { startProofingService } from '../test/services/proofingService';
import { startUserPool } from '../test/services/userPool';

/**
 * The export of a whole book and the pages of a client proof in the running program: seconds, how many times as long as encoding alone that is,
 * and the memory of host and browser together. `SPREADS` makes the book shorter, `ONLY=JPEG` leaves out the other formats, `PHOTO` is a photo
 * of this size to take in place of noise, which is harder to encode.
 */
const [spreadCount, photosEach] = [Number(process.env.SPREADS ?? 20), 5];
const photo = { width: 6000, height: 4000 };
const home = mkdtempSync(join(tmpdir(), 'kestrolia-bench-'));
const prints = join(home, 'prints');
const photos = join(home, 'photos');
for (const folder of [prints, photos, join(home, 'Documents')]) mkdirSync(folder);

/** Runs in the page: presses the buttons that a user presses, and watches how long the window stands still. */
const driver = `
  const tour = { key: 'userSetting_hasCompletedOnboarding', newValue: 'true' };
  localStorage.setItem(tour.key, tour.newValue);
  dispatchEvent(new StorageEvent('storage', tour)); // it lies over the editor of a new user
  kestroliaHost.showOpenDialog = async () => ({ canceled: false, filePaths: [${JSON.stringify(prints)}] });
  kestroliaHost.showSaveDialog = async () => ${JSON.stringify(join(prints, 'Bench.pdf'))};
  kestroliaHost.openPath = async () => undefined;
  const rest = ms => new Promise(resolve => setTimeout(resolve, ms));
  const press = text => [...document.querySelectorAll('button')].findLast(button => button.textContent.trim() === text)?.click();
  const measure = async (text, isDone) => {
    let longest = 0, last = performance.now(), runs = true;
    const watch = time => { longest = Math.max(longest, time - last); last = time; if (runs) requestAnimationFrame(watch); };
    requestAnimationFrame(watch);
    const start = performance.now();
    press(text);
    while (!isDone()) await rest(50);
    runs = false;
    return [(performance.now() - start) / 1000, longest];
  };
  globalThis.exportBook = async format => {
    press('Export');
    while (!document.querySelector('[role=dialog]')) await rest(100);
    await rest(1000);
    for (const text of [format, 'Ignore', 'Ignore']) { press(text); await rest(300); }
    while (document.querySelector('[role=dialog] footer button:last-child').disabled) await rest(50); // the photos are being looked for
    return measure('Proceed to Export', () => !document.querySelector('[role=dialog]'));
  };
  globalThis.prepareProof = async () => {
    await kestroliaHost.authSignIn('mara@studio.example', 'secret');
    return measure('Proof', () => document.querySelector('[role=dialog] [role=status]')?.textContent.includes('Pages ready'));
  };
  0`;
const root = process.cwd();
execFileSync(process.execPath, [join(root, 'scripts/build.mjs')], { stdio: 'inherit' });
const { path: file, project } = await createBook();
const screen = await openScreen();
const [service, pool] = await Promise.all([startProofingService(), startUserPool({ 'mara@studio.example': { sub: 'mara', password: 'secret' } })]);
const host = spawn(process.execPath, [join(root, 'out/host-dev/main.mjs'), file], {
  env: {
    ...process.env,
    HOME: home,
    XDG_CONFIG_HOME: '',
    ...screen.env,
    KESTROLIA_SKIP_SPLASH: '1',
    KESTROLIA_SERVICES: JSON.stringify({ ...pool.settings, ...service.settings }),
  },
  stdio: 'ignore',
});
try {
  const evaluate = await connectToPage();
  console.log(
    `A book of ${spreadCount} spreads of 24 x 12 inches with ${spreadCount * photosEach} photos of 24 megapixels, at 300 DPI, ${availableParallelism()} cores:`,
  );
  for (const [name, run, encodeAlone] of [
    ['PDF', "exportBook('PDF')", encodePhotos],
    ['JPEG', "exportBook('JPEG Images')", encodePages],
    ['Client proof, at 150 DPI', 'prepareProof()', undefined],
  ] as const) {
    if (!name.startsWith(process.env.ONLY ?? '')) continue;
    const before = usageOf(host.pid!);
    let peak = 0;
    const sampling = setInterval(() => (peak = Math.max(peak, usageOf(host.pid!).megabytes)), 500);
    const [seconds, longestPauseMs] = await evaluate<[number, number]>(run);
    clearInterval(sampling);
    const processorSeconds = usageOf(host.pid!).seconds - before.seconds;
    const written = readdirSync(prints).reduce((sum, name) => sum + statSync(join(prints, name)).size, 0) / 1e6;
    console.log(
      `  ${name}: ${seconds.toFixed(0)} s (${processorSeconds.toFixed(0)} s of one core), ${(peak / 1024).toFixed(1)} GB at the peak, ${written.toFixed(0)} MB written; the window stood still for ${longestPauseMs.toFixed(0)} ms at most`,
    );
    const alone = await encodeAlone?.();
    if (alone)
      console.log(
        `    ${(seconds / alone.seconds).toFixed(2)} times as long as encoding alone, which takes ${alone.seconds.toFixed(0)} s (${alone.processorSeconds.toFixed(0)} s of one core)`,
      );
    for (const name of readdirSync(prints)) rmSync(join(prints, name));
  }
} finally {
  host.kill();
  await new Promise(resolve => host.on('exit', resolve));
  for (const { close } of [screen, service, pool]) close();
  rmSync(home, { recursive: true, force: true, maxRetries: 5, retryDelay: 200 });
}

/** The same photos in the sizes that the PDF shows. */
async function encodePhotos(): Promise<Encoding> {
  const sizes = project.spreads.flatMap(spread =>
    spreadPicture(project, spread).layers.flatMap(layer => (layer.kind === 'frame' && layer.photo ? [printPhotoRequest(layer, layer.photo, 300)] : [])),
  );
  const bySize = new Map<string, Promise<Raw>>();
  const raws = sizes.map(({ widthPx: width, heightPx: height }) => {
    const key = `${width} ${height}`;
    if (!bySize.has(key)) bySize.set(key, sharp(join(photos, '0.jpg')).resize(width, height).raw().toBuffer({ resolveWithObject: true }));
    return bySize.get(key)!;
  });
  return encode(await Promise.all(raws));
}

/**
 * The first page, as often as there are pages, a little paler: the very numbers that this encoder once wrote would be quicker to
 * encode than those of a painted page.
 */
async function encodePages(): Promise<Encoding> {
  const page = await sharp(join(prints, readdirSync(prints)[0]!))
    .linear(0.97, 3)
    .raw()
    .toBuffer({ resolveWithObject: true });
  return encode(Array.from({ length: spreadCount }, () => page));
}

interface Raw {
  data: Buffer;
  info: OutputInfo;
}

interface Encoding {
  seconds: number;
  processorSeconds: number;
}

async function encode(pictures: readonly Raw[]): Promise<Encoding> {
  const inTurn = createWorkQueue(availableParallelism());
  const [start, before] = [performance.now(), process.cpuUsage()];
  await Promise.all(
    pictures.map(({ data, info: { width, height, channels } }) =>
      inTurn(() => sharp(data, { raw: { width, height, channels } }).jpeg(jpegForPrint).toBuffer()),
    ),
  );
  const { user, system } = process.cpuUsage(before);
  return { seconds: (performance.now() - start) / 1000, processorSeconds: (user + system) / 1e6 };
}

async function createBook(): Promise<{ path: string; project: Project }> {
  const noise = { type: 'gaussian', mean: 120, sigma: 40 } as const;
  const first = join(photos, '0.jpg');
  if (process.env.PHOTO) copyFileSync(process.env.PHOTO, first);
  else
    await sharp({ create: { width: 1500, height: 1000, channels: 3, background: 'white', noise } })
      .resize(photo)
      .jpeg({ quality: 90 })
      .toFile(first);
  const count = spreadCount * photosEach;
  for (let index = 1; index < count; index++) linkSync(first, join(photos, `${index}.jpg`));

  const size = 12 * 72;
  const template = [...templateMap.values()].find(({ images }) => images.length === photosEach)!;
  const book = newProject({
    id: 'custom-12x12',
    title: '12 × 12',
    ratio: '1:1',
    dimensions: '12" × 12"',
    widthPt: size,
    heightPt: size,
    bleed: '0.125',
    safetyMargin: '0.5',
    dpi: 300,
    vendor: '',
  });
  const path = join(home, 'Bench.ks');
  const project = {
    ...book,
    images: Array.from({ length: count }, (_, index) => ({
      id: `${index}`,
      name: `${index}.jpg`,
      originalPath: join(photos, `${index}.jpg`),
      naturalWidth: photo.width,
      naturalHeight: photo.height,
    })),
    spreads: Array.from({ length: spreadCount }, (_, number): Spread => ({
      id: `spread-${number + 1}`,
      templateId: template.id,
      images: template.images.map((slot, index) => ({
        placeholderId: slot.id,
        imageId: `${number * photosEach + index}`,
        transform: { scale: 1, focalX: 0.5, focalY: 0.5, fit: 'cover' },
      })),
    })),
  };
  writeFileSync(path, JSON.stringify(projectToData(project, { includeProofing: false })));
  return { path, project };
}

/** By hand: a test library would have the browser turn every byte that crosses the bridge into text. */
async function connectToPage(): Promise<<Answer>(expression: string) => Promise<Answer>> {
  const portFile = join(home, '.config/Kestrolia/browser/DevToolsActivePort');
  for (;;) {
    await wait(500);
    try {
      const port = readFileSync(portFile, 'utf8').split('\n')[0];
      const pages = (await (await fetch(`http://127.0.0.1:${port}/json`)).json()) as { type: string; url: string; webSocketDebuggerUrl: string }[];
      const page = pages.find(({ type, url }) => type === 'page' && url.startsWith('http://kestrolia.localhost/'));
      if (!page) continue;
      const socket = new WebSocket(page.webSocketDebuggerUrl);
      await new Promise(resolve => socket.on('open', resolve));
      let lastId = 0;
      const evaluate = <Answer>(expression: string): Promise<Answer> =>
        new Promise((resolve, reject) => {
          const id = ++lastId;
          socket.on('message', function listen(text: Buffer) {
            const message = JSON.parse(text.toString());
            if (message.id !== id) return;
            socket.off('message', listen);
            const { result, exceptionDetails } = message.result;
            if (exceptionDetails) reject(new Error(exceptionDetails.exception?.description ?? exceptionDetails.text));
            else resolve(result.value);
          });
          socket.send(JSON.stringify({ id, method: 'Runtime.evaluate', params: { expression, awaitPromise: true, returnByValue: true } }));
        });
      await wait(15_000); // until the previews are there
      await evaluate(driver);
      return evaluate;
    } catch (cause) {
      if (host.exitCode !== null) throw cause;
    }
  }
}

/** What a process and all that it has started use. */
function usageOf(parent: number): { megabytes: number; seconds: number } {
  const processes = readdirSync('/proc').flatMap(name => {
    const pid = Number(name);
    const fields = pid
      ? read(`/proc/${pid}/stat`)
          .replace(/^.*\) . /s, '')
          .split(' ')
          .map(Number)
      : [];
    return fields[0] === undefined ? [] : [{ pid, parentId: fields[0], seconds: (fields[10]! + fields[11]!) / 100 }];
  });
  const family = new Set([parent]);
  for (let size = 0; size !== family.size;) {
    size = family.size;
    for (const { pid, parentId } of processes) if (family.has(parentId)) family.add(pid);
  }
  const members = processes.filter(({ pid }) => family.has(pid));
  return {
    megabytes: members.reduce((sum, { pid }) => sum + Number(/^Pss:\s+(\d+)/m.exec(read(`/proc/${pid}/smaps_rollup`))?.[1] ?? 0), 0) / 1024,
    seconds: members.reduce((sum, { seconds }) => sum + seconds, 0),
  };
}

/** Empty when the process has just ended. */
function read(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
}
