import type { HostBridge } from '../../types/bridge';
import { hostBridge } from '../../window/hostBridge';

/** A swatch of the user's own, by way of the host, which reads what browsers can't. Undefined when there is none to be had. */
export async function loadSwatch(host: Pick<HostBridge, 'loadCoverSwatch'>, path: string, largestSidePx: number): Promise<ImageBitmap | undefined> {
  const answer = await host.loadCoverSwatch(path, largestSidePx);
  if (!answer?.success) {
    console.warn('[coverTextures]', path, answer?.error);
    return undefined;
  }
  const { data, width, height } = answer;
  return createImageBitmap(new ImageData(new Uint8ClampedArray(data.buffer as ArrayBuffer, data.byteOffset, data.length), width, height));
}

const largestOnScreenPx = 2048;
/** One cover has one swatch; the one before comes back with an undo. */
const mostSwatches = 2;
const swatches = new Map<string, { swatch?: ImageBitmap; loading: Promise<ImageBitmap | undefined> }>();

/** At once when it was shown before. One that can't be had is asked for again the next time: its file may have come back. */
export function swatchForPage(path: string): ImageBitmap | Promise<ImageBitmap | undefined> {
  const known = swatches.get(path);
  if (known) return known.swatch ?? known.loading;
  const entry: { swatch?: ImageBitmap; loading: Promise<ImageBitmap | undefined> } = {
    loading: loadSwatch(hostBridge(), path, largestOnScreenPx)
      .catch((cause: unknown) => void console.warn('[coverTextures]', path, cause))
      .then(swatch => {
        if (swatch) entry.swatch = swatch;
        else swatches.delete(path);
        return swatch ?? undefined;
      }),
  };
  swatches.set(path, entry);
  for (const old of [...swatches.keys()].slice(0, -mostSwatches)) swatches.delete(old);
  return entry.loading;
}
