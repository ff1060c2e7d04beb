import type { JpegOptions as SharpJpegOptions, Sharp } from 'sharp';
import type { ExportColorSpace } from '../../src/types/export';
import type { ColourProfiles } from '../context';

/** Slow, and worth it: what a lab prints is encoded once. */
export const jpegForPrint: SharpJpegOptions = { quality: 100, mozjpeg: true };

interface ForPrint {
  hasAlpha: boolean;
  colorSpace: ExportColorSpace;
  profiles: ColourProfiles;
}

/** Converts and encodes a photo that is in sRGB, and gives the profile that its pixels have then. Without the Adobe RGB profile it stays sRGB. */
export function forPrint(image: Sharp, { hasAlpha, colorSpace, profiles: { srgb, adobeRgb } }: ForPrint): { encoded: Sharp; profile: Buffer | null } {
  const isAdobeRgb = colorSpace === 'adobergb' && adobeRgb.bytes !== null;
  const converted = isAdobeRgb ? image.withIccProfile(adobeRgb.path) : image.toColourspace('srgb');
  return { encoded: hasAlpha ? converted.png({ compressionLevel: 6 }) : converted.jpeg(jpegForPrint), profile: isAdobeRgb ? adobeRgb.bytes : srgb.bytes };
}
