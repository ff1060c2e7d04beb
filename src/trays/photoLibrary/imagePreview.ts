import { createStore } from 'zustand/vanilla';
import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import type { ExifInfo } from '../../types/files';
import type { ImageFile } from '../../types/photos';
import { isFileThere, missingFileText } from '../../project/photoFiles/revealPhoto';

/** A photo in full resolution, read from its own file. */
export interface ImagePreview {
  dataUrl: string;
  filename: string;
  /** Null where the file tells nothing. */
  information: ExifInfo | null;
}

export type PreviewStore = ReturnType<typeof createPreview>;

/** It opens when all has been read; while one photo is being read, no other one is asked for. */
export function createPreview() {
  const state = createStore<{ preview: ImagePreview | null }>(() => ({ preview: null }));
  let isReading = false;

  async function show(photo: ImageFile): Promise<void> {
    if (isReading) return;
    isReading = true;
    state.setState({ preview: null });
    try {
      state.setState({ preview: (await readPreview(photo.originalPath)) ?? null });
    } catch (cause) {
      console.error('[ImageTray]', cause);
      notify('error', `Error loading image preview: ${cause instanceof Error ? cause.message : 'Unknown error'}`);
    } finally {
      isReading = false;
    }
  }

  return { state, show, close: () => state.setState({ preview: null }) };
}

async function readPreview(path: string): Promise<ImagePreview | undefined> {
  const { getImageDataUrl, getExifData } = hostBridge();
  if (!getImageDataUrl || !getExifData) return refuse('Preview error: API not available. Please restart the app.');
  if (!(await isFileThere(path))) return refuse(missingFileText(path));
  const [image, information] = await Promise.all([getImageDataUrl(path), getExifData(path)]);
  if (!image.success) return refuse(`Could not load image preview: ${image.error || 'Unknown error'}`);
  if (!information.success) console.error('[ImageTray]', information.error);
  return { dataUrl: image.dataUrl, filename: image.filename, information: information.success ? information.exifData : null };
}

function refuse(sentence: string): undefined {
  notify('error', sentence);
}

/** The file's own colour space tag, and the word by which a profile's name says the same. */
const taggedSpaces = [
  { tag: 1, name: 'sRGB', word: 'srgb' },
  { tag: 2, name: 'Adobe RGB', word: 'adobe' },
];

/** "Display P3 • RGB 8-bit": the profile, and what its name doesn't say already. */
export function colourProfileText({ colorProfile, raw: { icc, exif } }: Pick<ExifInfo, 'colorProfile' | 'raw'>): string {
  if (!colorProfile) return 'sRGB';
  const name = colorProfile === 'ICC Profile (Unknown)' && icc ? `ICC Profile (${icc['ProfileClass'] || 'Unknown Type'})` : colorProfile.replace(' (default)', '');
  const pixels = icc?.['ColorSpaceData'];
  const tagged = taggedSpaces.find(({ tag }) => tag === exif?.['ColorSpace']);
  return [
    name,
    ...(typeof pixels === 'string' && !colorProfile.includes(pixels) ? [pixels] : []),
    ...(tagged && !colorProfile.toLowerCase().includes(tagged.word) ? [tagged.name] : []),
  ].join(' • ');
}
