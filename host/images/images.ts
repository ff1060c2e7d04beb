import { createReadStream } from 'node:fs';
import { open, readFile } from 'node:fs/promises';
import { finished } from 'node:stream/promises';
import sharp, { type Metadata, type Sharp, type SharpOptions } from 'sharp';
import { fileErrorText } from '../files/fileErrorText';
import { untilThere } from '../files/untilThere';
import { imageInputForPath } from '../paths/pathGuards';
import { decodeHeic } from './heicDecoder';
import { render } from './render';

sharp.cache(false); // a photo is read once; the cache would only grow and keep files open

const reading: SharpOptions = {
  limitInputPixels: 1_000_000_000, // stitched panoramas have 600 megapixels; a file that claims more is a trap
  failOn: 'error', // half a photo must not pass for a whole one; mere warnings come with many good camera files
};

/** Holds the header of nearly every JPEG. */
const headerBytes = 262_144;

async function readStart(path: string): Promise<Buffer> {
  const file = await open(path);
  try {
    const { bytesRead, buffer } = await file.read(Buffer.alloc(headerBytes), 0, headerBytes, 0);
    return buffer.subarray(0, bytesRead);
  } finally {
    await file.close();
  }
}

function isJpeg(start: Buffer): boolean {
  return start.length > 2 && start.readUInt16BE() === 0xffd8;
}

/**
 * JPEG, WebP and GIF. The image library maps these files into memory, and when another program writes over one meanwhile, as when
 * a card is copied, the system ends this whole process. So they are read here.
 */
function wouldBeMapped(start: Buffer): boolean {
  return isJpeg(start) || ['RIFF', 'GIF8'].includes(start.toString('latin1', 0, 4));
}

/** What the file's header says: stored size, format, profile and the raw EXIF, XMP, IPTC and ICC blocks. */
export async function readImageMetadata(path: string): Promise<Metadata> {
  await untilThere(path);
  const start = await readStart(path);
  const metadata = isJpeg(start)
    ? await sharp(start, reading)
        .metadata()
        .catch(() => undefined) // a few have a longer header
    : undefined; // others may have their tags at the end
  return metadata ?? (await openHeader(path)).metadata;
}

/** What the image library is to read, with what its header says. */
async function openHeader(path: string): Promise<{ input: string | Buffer; metadata: Metadata }> {
  await untilThere(path);
  const input = wouldBeMapped(await readStart(path)) ? await readFile(path) : await imageInputForPath(path);
  return { input, metadata: await orTrueReason(path, sharp(input, reading).metadata()) };
}

/** The photo as it is displayed: upright, ready to be cut, resized and encoded, whatever its format. */
export async function openImage(path: string): Promise<Sharp> {
  const { input, metadata } = await openHeader(path); // iPhone photos also come under other extensions
  if (isLabWithFourthChannel(metadata)) return decodeLab(input);
  const source = metadata.compression === 'hevc' ? await decodeHeic(await readFile(path)) : input;
  return sharp(source, { ...reading, ignoreIcc: isTaggedSrgb(metadata) }).autoOrient();
}

/** Fails when the file is damaged, or only a part of it is there yet. */
export async function decodeWhole(path: string): Promise<void> {
  const image = await openImage(path);
  await orTrueReason(path, render(image.resize(16)));
}

/** The image library takes a photo for damaged whatever stops it: a drive that was unplugged, a cloud that is out of reach. The system says what it was. */
export function orTrueReason<T>(path: string, decoding: Promise<T>): Promise<T> {
  return decoding.catch(async (cause: unknown) => {
    await finished(createReadStream(path, { highWaterMark: 2 ** 20 }).resume());
    throw cause;
  });
}

/** Most photos that come from an editing program. To convert them from sRGB to sRGB would take longer than to decode them. */
function isTaggedSrgb({ icc }: Pick<Metadata, 'icc'>): boolean {
  return icc?.includes('desc\0\0\0\0\0\0\0\x12sRGB IEC61966-2.1\0') ?? false; // the profile's name with its length
}

/** Lab photos of 8 bits count as such too. */
export function isLabWithFourthChannel({ space, hasAlpha }: Pick<Metadata, 'space' | 'hasAlpha'>): boolean {
  return hasAlpha && (space === 'lab' || space === 'labs');
}

/**
 * The image library takes the fourth channel of a Lab photo for next to transparent, and whatever it resizes or lays on
 * a colour comes out dark. The colours themselves are right.
 */
async function decodeLab(input: string | Buffer): Promise<Sharp> {
  const { data, info } = await render(sharp(input, reading).autoOrient().toColourspace('srgb').raw());
  const { width, height, channels } = info;
  for (let at = 3; channels === 4 && at < data.length; at += 4) data[at] = 255;
  return sharp(data, { ...reading, raw: { width, height, channels } });
}

/** The size as displayed, which every size of a photo in this program means. Missing or 0: the file doesn't tell. */
export function orientedDimensions({ autoOrient }: Pick<Metadata, 'autoOrient'>): { width?: number; height?: number } {
  return { width: autoOrient.width, height: autoOrient.height };
}

const damaged = 'The file is damaged or incomplete.';

const sentences: [libraryText: RegExp, sentence: string][] = [
  [/unsupported image format/, "This isn't a photo that can be read, or the file is damaged."],
  [/pixel limit/, 'The picture is too large.'],
  [/^(Input (file|buffer)|vips|source:|heif|tiff2vips|webp|pngload|jpegload)/i, damaged],
  [/^Unknown error/, damaged], // another photo that was decoded at the same moment took the text away
];

/** Why a photo couldn't be read, as a sentence for the user. */
export function imageErrorText(cause: unknown): string {
  const text = fileErrorText(cause);
  return sentences.find(([libraryText]) => libraryText.test(text))?.[1] ?? text;
}
