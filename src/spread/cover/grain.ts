import type { Size } from '../../lib/photoInFrame';

/** The grain of a material in the very pixels in which it is drawn: one grey a pixel, 128 on average, so that it lightens a dye as much as it darkens it. */
export interface Grain extends Size {
  greys: Uint8Array;
}

/** A picture made as large as it is drawn. */
export interface GrainRequest {
  /** In `public/materials/`. */
  picture: string;
  size: Size;
  /** The picture keeps its proportions and fills the size, enlarged this much about its middle. Without it the picture is drawn whole. */
  zoom?: number;
}

/** Small beside the pictures they come from, which never stay decoded. */
const mostPixels = 12_000_000;
const grains = new Map<string, { grain?: Grain; loading: Promise<Grain | undefined> }>();

/** At once when it was needed before. Undefined when the picture can't be had: the material is plain then. */
export function loadGrain(request: GrainRequest): Grain | Promise<Grain | undefined> {
  const key = JSON.stringify(request);
  const known = grains.get(key);
  if (known) {
    grains.delete(key); // the one used last goes last
    grains.set(key, known);
    return known.grain ?? known.loading;
  }
  const entry: { grain?: Grain; loading: Promise<Grain | undefined> } = {
    loading: readGrain(request).then(
      grain => {
        entry.grain = grain;
        forgetOldest();
        return grain;
      },
      (cause: unknown) => {
        console.error('[coverTextures]', cause);
        grains.delete(key);
        return undefined;
      },
    ),
  };
  grains.set(key, entry);
  return entry.loading;
}

function forgetOldest(): void {
  let pixels = 0;
  for (const [key, { grain }] of [...grains].reverse()) {
    if (pixels > 0 && grain && pixels + grain.greys.length > mostPixels) grains.delete(key);
    else pixels += grain?.greys.length ?? 0;
  }
}

async function readGrain({ picture, size: { width, height }, zoom }: GrainRequest): Promise<Grain> {
  const address = `/materials/${picture}`;
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`Failed to load cover texture image: ${address}`);
  const whole = await createImageBitmap(await answer.blob());
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
  context.imageSmoothingQuality = 'high';
  const scale = zoom === undefined ? undefined : zoom * Math.max(width / whole.width, height / whole.height);
  const drawn = scale === undefined ? { width, height } : { width: scale * whole.width, height: scale * whole.height };
  context.drawImage(whole, (width - drawn.width) / 2, (height - drawn.height) / 2, drawn.width, drawn.height);
  whole.close();
  return { width, height, greys: evenGreys(context.getImageData(0, 0, width, height).data) };
}

function evenGreys(pixels: Uint8ClampedArray): Uint8Array {
  const greys = new Uint8ClampedArray(pixels.length / 4);
  let sum = 0;
  for (let at = 0; at < greys.length; at++) {
    const grey = 0.2126 * pixels[4 * at]! + 0.7152 * pixels[4 * at + 1]! + 0.0722 * pixels[4 * at + 2]!;
    greys[at] = grey;
    sum += grey;
  }
  const shift = Math.round(128 - sum / greys.length);
  for (let at = 0; at < greys.length; at++) greys[at] = greys[at]! + shift;
  return new Uint8Array(greys.buffer);
}

/**
 * The dye with its grain, over and over until the size is full. Each grey has one colour, so a table of 256 does, and a colour can
 * follow the hand. Use the answer at once: the next dye takes its place.
 */
export function dye(grain: Grain, table: Int32Array, { width, height }: Size): ImageData {
  const { greys } = grain;
  const pixels = freshPixels(width * height);
  const columns = Math.min(width, grain.width);
  const rows = Math.min(height, grain.height);
  for (let y = 0; y < rows; y++) {
    const [from, to] = [y * grain.width, y * width];
    for (let x = 0; x < columns; x++) pixels[to + x] = table[greys[from + x]!]!;
    for (let done = columns; done < width; done *= 2) pixels.copyWithin(to + done, to, to + Math.min(done, width - done));
  }
  for (let done = rows; done < height; done *= 2) pixels.copyWithin(done * width, 0, Math.min(done, height - done) * width);
  return new ImageData(new Uint8ClampedArray(pixels.buffer, 0, 4 * width * height), width, height);
}

/** New memory for each picture takes longer than to fill it. */
let kept = new Int32Array(0);
const mostKept = 4_000_000;

function freshPixels(count: number): Int32Array<ArrayBuffer> {
  if (count > mostKept) return new Int32Array(count);
  if (kept.length < count) kept = new Int32Array(count);
  return kept;
}

/**
 * What each grey makes of a colour, as pixels. The grain lies over the dye as "overlay", again and again until `amount` is used up;
 * what is left over lies there half transparent.
 */
export function dyeTable({ r, g, b }: Record<'r' | 'g' | 'b', number>, amount: number): Int32Array {
  return Int32Array.from({ length: 256 }, (_, grey) => {
    const [red, green, blue] = [r, g, b].map(channel => Math.round(255 * dyed(channel / 255, grey / 255, amount))) as [number, number, number];
    return (255 << 24) | (blue << 16) | (green << 8) | red;
  });
}

function dyed(color: number, grey: number, amount: number): number {
  let result = color;
  for (let left = amount; left > 0.001; left--) {
    const overlaid = result <= 0.5 ? 2 * result * grey : 1 - 2 * (1 - result) * (1 - grey);
    result += Math.min(1, left) * (overlaid - result);
  }
  return result;
}
