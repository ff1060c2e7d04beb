import { linkSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { monitorEventLoopDelay } from 'node:perf_hooks';
import sharp from 'sharp';
import type { Host, PageWindow } from '../host/context';
import { registerPhotoImport } from '../host/photos/photoImport';

const photoCount = Number(process.env.PHOTOS ?? 300);
const differentPhotos = 6;

/** A drop of many 24-megapixel JPEGs: photos a second, memory on the way, and the longest time in which the host didn't answer. */
const folder = mkdtempSync(join(tmpdir(), 'kestrolia-bench-'));
try {
  await makePhotos(join(folder, 'photos'));
  await importThem(join(folder, 'photos'));
} finally {
  rmSync(folder, { recursive: true, force: true });
}

async function makePhotos(photos: string): Promise<void> {
  mkdirSync(photos);
  for (let index = 0; index < differentPhotos; index++) {
    const noise = { type: 'gaussian', mean: 100 + index * 10, sigma: 50 } as const;
    const image = sharp({ create: { width: 2000, height: 1333, channels: 3, background: 'white', noise } }).resize(6000, 4000, { fit: 'fill' });
    await image
      .withMetadata({ orientation: index === 0 ? 6 : 1 })
      .jpeg({ quality: 90 })
      .toFile(join(folder, `${index}.jpg`));
  }
  for (let index = 0; index < photoCount; index++) {
    linkSync(join(folder, `${index % differentPhotos}.jpg`), join(photos, `IMG_${String(index).padStart(5, '0')}.jpg`));
  }
}

async function importThem(photos: string): Promise<void> {
  const project = join(folder, 'Book');
  mkdirSync(project);
  let drop: ((page: PageWindow, paths: string[]) => Promise<unknown[] | null>) | undefined;
  registerPhotoImport({
    bridge: {
      handle: (channel: string, handler: unknown) => void (channel === 'dialog:processDroppedFiles' && (drop = handler as typeof drop)),
      listen: () => undefined,
    },
    log: { info: console.log, warn: console.warn, error: console.error },
    openProject: { current: { folder: project, file: join(project, 'Book.ks') } },
  } as unknown as Host);

  const memory: number[] = [];
  const send = (_channel: string, progress: { current: number } | null): void => {
    if (progress && progress.current % Math.ceil(photoCount / 5) === 0) memory.push(Math.round(process.memoryUsage().rss / 2 ** 20));
  };
  const pauses = monitorEventLoopDelay({ resolution: 5 });
  pauses.enable();
  const start = performance.now();
  const imported = await drop?.({ kind: 'project', isOpen: true, send } as unknown as PageWindow, [photos]);
  const seconds = (performance.now() - start) / 1000;
  pauses.disable();
  console.log(`Import of ${imported?.length} photos of 24 megapixels: ${(photoCount / seconds).toFixed(1)} a second`);
  console.log(`  memory on the way: ${memory.join(', ')} MB; longest pause of the host: ${Math.round(pauses.max / 1e6)} ms`);
}
