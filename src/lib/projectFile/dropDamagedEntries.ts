import type { BookSize } from '../../types/book';
import type { ConversionReview, CustomLayouts, ProjectData, StoredPhoto, StoredSpread } from '../../types/project';
import type { ImageTransform, Placement, SpreadBackgroundData } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { readCoverConfig } from '../cover/readCoverConfig';
import { nameInPath } from '../fileName';
import { isFiniteNumber, isMeasure, isRecord, measureOr, textOr } from '../records';
import { separateFrames } from './separateFrames';

type Checks<Entry> = { readonly [Field in keyof Entry]?: (value: unknown) => boolean };

const isText = (value: unknown): boolean => typeof value === 'string';
const isTextOrNull = (value: unknown): boolean => value === null || isText(value);
const isPositive = (value: unknown): boolean => isMeasure(value) && value > 0;
const isTimeOrNull = (value: unknown): boolean => value === null || isFiniteNumber(value);

const isFace = (face: unknown): boolean => isRecord(face) && isRecord(face.box) && [face.box.xMin, face.box.width].every(isMeasure);

const photoChecks: Checks<StoredPhoto> = {
  sourcePath: isText,
  sourceName: isText,
  thumbnailUrl: isTextOrNull,
  previewUrl: isTextOrNull,
  naturalWidth: isPositive,
  naturalHeight: isPositive,
  dateAdded: isTimeOrNull,
  dateTaken: isTimeOrNull,
  dateModified: isTimeOrNull,
  rating: isMeasure,
  aspectRatio: shape => isRecord(shape) && isPositive(shape.ratio),
  faceData: found =>
    found === null || (isRecord(found) && Array.isArray(found.faces) && found.faces.every(isFace) && [found.focalX, found.focalY].every(isMeasure)),
};

const placementChecks: Checks<Placement> = {
  imageId: isText,
  colorFill: isRecord,
  individualBorder: isRecord,
  cornerRadiusPt: isMeasure,
  exposure: isMeasure,
};

const spreadChecks: Checks<StoredSpread> = { backgroundColor: isText, thumbnailDataUrl: isText };

const backgroundChecks: Checks<SpreadBackgroundData> = {
  imagePath: isTextOrNull,
  originalPath: isText,
  previewUrl: isTextOrNull,
  naturalWidth: isPositive,
  naturalHeight: isPositive,
  opacity: isMeasure,
};

/** Leaves out the fields that hold something else than they should. All of them may be missing. */
function soundPartOf<Entry extends object>(entry: Entry, checks: Checks<Entry>): Entry {
  const damaged = (Object.keys(checks) as (keyof Entry)[]).filter(field => entry[field] !== undefined && !checks[field]!(entry[field]));
  if (damaged.length === 0) return entry;
  return Object.fromEntries(Object.entries(entry).filter(([field]) => !damaged.includes(field as keyof Entry))) as Entry;
}

export interface CleanedProject {
  data: ProjectData;
  /** How many spreads, photos, frames and layouts were left out because nothing could be made of them. */
  dropped: number;
}

/** Leaves out, or gives defaults to, what a valid file holds in a form that the editor couldn't work with. */
export function dropDamagedEntries(data: ProjectData): CleanedProject {
  let dropped = 0;
  /** Keeps what `read` makes of each entry, once an id. */
  function clean<Entry>(list: readonly unknown[], read: (entry: unknown) => Entry | undefined, idOf: (entry: Entry) => string): Entry[] {
    const kept = new Map<string, Entry>();
    for (const raw of list) {
      const entry = read(raw);
      if (entry && !kept.has(idOf(entry))) kept.set(idOf(entry), entry);
      else dropped++;
    }
    return [...kept.values()];
  }

  const layouts = new Map<string, readonly PlaceholderRect[]>();
  for (const [spreadId, layout] of Object.entries(isRecord(data.customTemplates) ? data.customTemplates : {})) {
    if (Array.isArray(layout) && layout.every(isSlot)) layouts.set(spreadId, layout);
    else dropped++;
  }

  const readSpread = (raw: unknown): StoredSpread | undefined => {
    if (!isRecord(raw) || !textOr(raw.id, null)) return undefined;
    const spread = soundPartOf(raw as unknown as StoredSpread, spreadChecks);
    const frames = separateFrames(layouts.get(spread.id) ?? [], Array.isArray(raw.images) ? raw.images : []);
    if (layouts.has(spread.id)) layouts.set(spread.id, frames.layout);
    const images = clean(frames.images, readPlacement, placement => placement.placeholderId);
    const config = raw.coverConfig === undefined ? {} : { coverConfig: readCoverConfig(raw.coverConfig) };
    return { ...spread, ...config, templateId: textOr(raw.templateId, '__blank__'), images, spreadBackgroundData: readBackground(raw.spreadBackgroundData) };
  };

  const spreads = clean(data.spreads, readSpread, spread => spread.id);
  const images = clean(data.images, readPhoto, image => image.id);
  const { savedCoverSpread, conversionReview, ...rest } = data;
  const review = readReview(conversionReview);
  const savedCover = readSpread(savedCoverSpread);
  return {
    data: {
      ...rest,
      aspectRatio: readBookSize(data.aspectRatio),
      spreads,
      images,
      customTemplates: Object.fromEntries(layouts) as CustomLayouts,
      defaultSpreadBackground: readBackground(data.defaultSpreadBackground),
      ...(savedCover && { savedCoverSpread: savedCover }),
      ...(review && { conversionReview: review }),
    },
    dropped,
  };
}

/** The page itself was checked before; the texts around it may be missing. */
function readBookSize(size: BookSize): BookSize {
  const text = (value: unknown): string => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
  const { id, title, ratio, bleed, safetyMargin, vendor } = size;
  return { ...size, id: text(id), title: text(title), ratio: text(ratio), bleed: text(bleed), safetyMargin: text(safetyMargin), vendor: text(vendor) };
}

function readBackground(raw: unknown): SpreadBackgroundData | null {
  if (!isRecord(raw)) return null;
  const background = { ...soundPartOf(raw as unknown as SpreadBackgroundData, backgroundChecks), imagePath: textOr(raw.imagePath, null) };
  return raw.transform === undefined ? background : { ...background, transform: readTransform(raw.transform) };
}

function readReview(raw: unknown): ConversionReview | undefined {
  if (!isRecord(raw)) return undefined;
  const review = raw as unknown as ConversionReview;
  const spreads = Object.entries(isRecord(raw.spreads) ? raw.spreads : {}).filter(([, flag]) => isRecord(flag) && Array.isArray(flag.reasons));
  const texts = { sourceProjectName: textOr(raw.sourceProjectName, ''), sourceTitle: textOr(raw.sourceTitle, ''), targetTitle: textOr(raw.targetTitle, '') };
  return { ...review, ...texts, spreads: Object.fromEntries(spreads) as ConversionReview['spreads'] };
}

function readPhoto(raw: unknown): StoredPhoto | undefined {
  if (!isRecord(raw) || !textOr(raw.id, null) || !textOr(raw.originalPath, null)) return undefined;
  const photo = soundPartOf(raw as unknown as StoredPhoto, photoChecks);
  return typeof raw.name === 'string' ? photo : { ...photo, name: nameInPath(photo.originalPath) };
}

function readPlacement(raw: unknown): Placement | undefined {
  if (!isRecord(raw) || !textOr(raw.placeholderId, null)) return undefined;
  const placement = soundPartOf(raw as unknown as Placement, placementChecks);
  return raw.transform === undefined ? placement : { ...placement, transform: readTransform(raw.transform) };
}

function readTransform(raw: unknown): ImageTransform {
  const stored = isRecord(raw) ? raw : {};
  const scale = measureOr(stored.scale, 1);
  return {
    ...stored,
    scale: scale > 0 ? scale : 1,
    focalX: measureOr(stored.focalX, 0.5),
    focalY: measureOr(stored.focalY, 0.5),
    rotation: measureOr(stored.rotation, 0),
  };
}

function isSlot(raw: unknown): raw is PlaceholderRect {
  return isRecord(raw) && typeof raw.id === 'string' && [raw.x, raw.y, raw.width, raw.height].every(isMeasure);
}
