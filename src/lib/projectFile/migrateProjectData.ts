import type { ImageFile } from '../../types/photos';
import type { CustomLayouts, ProjectData, StoredSpread } from '../../types/project';
import { coverSpreadId, coverTypeForSize, defaultCoverSpread, getSpineWidth } from '../cover/coverGeometry';
import { isFiniteNumber, isRecord, type UnknownRecord } from '../records';
import { normalizeTextOverlays } from '../text/textOverlays';

export const currentProjectVersion = 6;

type OlderProject = ProjectData & UnknownRecord;

/** One step for each version that a file can be brought to. Only version 6 changed the records. */
const projectMigrations: Readonly<Record<number, (data: OlderProject) => OlderProject>> = {
  6: migrateLegacyCover,
};

/** Brings the data of any older file to the current version. Fails with a sentence for the user. */
export function migrateProjectData(data: ProjectData): ProjectData {
  const from = data.version ?? 1;
  if (from < 1) {
    throw new Error(
      "This project was created with a very old version of Kestrolia and can't be opened. Please contact support if you need to recover this project.",
    );
  }
  if (from > currentProjectVersion) {
    throw new Error('This project was created with a newer version of Kestrolia. Please update the application to open this project.');
  }
  let migrated = data as OlderProject;
  for (let version = Math.floor(from) + 1; version <= currentProjectVersion; version++) {
    migrated = { ...(projectMigrations[version]?.(migrated) ?? migrated), version };
  }
  return migrated;
}

/** Older files kept the cover's photo beside the spreads; now the cover is a spread of its own. */
function migrateLegacyCover(data: OlderProject): OlderProject {
  const { hasCover, enableProjectCover, isCoverVisible: _visible, coverImage, coverScale, coverTranslateX: _x, coverTranslateY: _y, ...rest } = data;
  const migrated: OlderProject = { ...(rest as OlderProject), textOverlays: normalizeTextOverlays(data.textOverlays) };
  const isWanted = Boolean(hasCover ?? enableProjectCover) || Boolean(coverImage);
  if (!isWanted || data.spreads.some(spread => spread?.isCover)) return migrated;

  const blankCover = defaultCoverSpread();
  const photo = isRecord(coverImage) && typeof coverImage.id === 'string' ? (coverImage as unknown as ImageFile) : undefined;
  if (!photo) return { ...migrated, spreads: [blankCover, ...data.spreads] };

  const cover: StoredSpread = {
    ...blankCover,
    templateId: '1-0',
    images: [
      {
        placeholderId: 'img1',
        imageId: photo.id,
        transform: { scale: isFiniteNumber(coverScale) && coverScale > 0 ? coverScale : 1, focalX: 0.5, focalY: 0.5, fit: 'contain' },
      },
    ],
  };
  const customTemplates: CustomLayouts = {
    ...(isRecord(data.customTemplates) ? data.customTemplates : {}),
    [coverSpreadId]: [{ id: 'img1', ...frontBoard(data, cover), y: 0, height: 1 }],
  };
  const isInLibrary = data.images.some(image => image?.id === photo.id);
  return { ...migrated, spreads: [cover, ...data.spreads], images: isInLibrary ? data.images : [...data.images, photo], customTemplates };
}

/** Older files had boards of their full width beside the spine. */
function frontBoard({ aspectRatio, spreads }: OlderProject, cover: StoredSpread): { x: number; width: number } {
  const [, width] = /([\d.]+)["″\s]*[x×]\s*([\d.]+)/i.exec(aspectRatio.dimensions) ?? [];
  const widthPt = isFiniteNumber(aspectRatio.widthPt) ? aspectRatio.widthPt : 72 * Number(width) || 792;
  const coverType = coverTypeForSize({ id: String(aspectRatio.id), title: String(aspectRatio.title) });
  const spinePt = 72 * getSpineWidth(cover.coverConfig, spreads.length, widthPt / 72, coverType);
  const totalPt = 2 * widthPt + spinePt;
  return { x: (widthPt + spinePt) / totalPt, width: widthPt / totalPt };
}
