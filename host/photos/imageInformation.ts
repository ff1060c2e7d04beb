import type { Metadata } from 'sharp';
import type { UnknownRecord } from '../../src/lib/records';
import type { ExifInfo } from '../../src/types/files';
import { fail } from '../../src/types/results';
import type { Host } from '../context';
import { beforeOthers } from '../files/drives';
import { imageErrorText, orientedDimensions, readImageMetadata } from '../images/images';
import { captureTimeOf, readCaptureTags, readTagBlock } from '../images/photoTags';
import { validateImagePath } from '../paths/pathGuards';
import { colourProfileName } from './colourProfileName';

/** Tells a page what a photo's file says about itself. */
export function registerImageInformation({ bridge, log }: Host): void {
  bridge.handle('image:get-exif-data', async (_page, path) => {
    const checked = await validateImagePath(path, log);
    if (!checked.valid) return fail(checked.error);
    try {
      return { success: true, exifData: await beforeOthers(() => readImageInformation(checked.normalizedPath)) };
    } catch (cause) {
      return fail(imageErrorText(cause));
    }
  });
}

async function readImageInformation(photo: string): Promise<ExifInfo> {
  const metadata = await readImageMetadata(photo);
  const { ifd0, exif, xmp } = await readCaptureTags(photo, metadata);
  const icc = await readTagBlock(metadata.icc, 'icc');
  const iptc = await readTagBlock(metadata.iptc, 'iptc');
  const tags = { ...icc, ...exif, ...xmp };

  const captureTime = captureTimeOf(tags, 'DateTimeOriginal', 'CreateDate');
  const profileDate = captureTimeOf(tags, 'ProfileDateTime', 'CalibrationDateTime');
  const colourSpace = describeColourSpace(tags.NumComponents, metadata);
  const shownIcc = {
    ...icc,
    ...(colourSpace && { ColorSpaceData: colourSpace }),
    ...(profileDate !== null && { FormattedDateTime: new Date(profileDate).toLocaleDateString() }),
  };
  return {
    dimensions: orientedDimensions(metadata),
    colorProfile: colourProfileName(tags, icc, metadata),
    rating: Number(tags.Rating) || 0,
    captureTime: captureTime === null ? null : new Date(captureTime).toLocaleString(undefined, { dateStyle: 'medium', timeStyle: 'short' }),
    raw: readableBlocks({ ifd0, exif, xmp, iptc, icc: shownIcc }),
  };
}

const sampleBits: Record<string, number> = { uchar: 8, ushort: 16, float: 32 };

/** "RGB 8-bit" */
function describeColourSpace(components: unknown, { channels, hasAlpha, depth, bitsPerSample }: Metadata): string | undefined {
  const count = Number(components) || channels - (hasAlpha ? 1 : 0);
  if (!count) return undefined;
  const name = { 1: 'Grayscale', 3: 'RGB', 4: 'CMYK' }[count] ?? `${count} ${components ? 'components' : 'channels'}`;
  const bits = bitsPerSample ?? sampleBits[depth ?? ''];
  return bits ? `${name} ${bits}-bit` : name;
}

/** Empty blocks and binary values, such as colour tables of many kilobytes, tell a reader nothing. */
function readableBlocks(blocks: Record<string, UnknownRecord>): ExifInfo['raw'] {
  const readable = Object.entries(blocks).map(
    ([name, tags]) => [name, Object.fromEntries(Object.entries(tags).filter(([, value]) => !ArrayBuffer.isView(value)))] as const,
  );
  return Object.fromEntries(readable.filter(([name, tags]) => name === 'icc' || Object.keys(tags).length > 0));
}
