import type { BookSize } from '../../types/book';
import type { Project } from '../../types/openProject';
import type { CustomLayouts, ProjectData } from '../../types/project';
import type { Spread } from '../../types/spreads';
import { coverSpreadId } from '../cover/coverGeometry';
import { numberOr, textOr, type UnknownRecord } from '../records';
import { blankSpread } from '../spreads/spreads';
import { defaultPageNumberingSettings, normalizePageNumberSettings } from '../text/pageNumbering';
import { normalizeTextOverlays } from '../text/textOverlays';
import { currentProjectVersion } from './migrateProjectData';

export const defaultImageGapPt = 8;

/** A project as the setup screen starts it: one blank spread of the chosen size. */
export function newProject(bookSize: BookSize): Project {
  return {
    bookSize,
    spreads: [blankSpread({ id: 'spread-1', isSocialCarousel: bookSize.isSocialCarousel })],
    images: [],
    imageGap: defaultImageGapPt,
    backgroundColor: '#FFFFFF',
    projectBackgroundImagePath: null,
    projectBackgroundImageOriginalDimensions: null,
    backgroundImageZoom: 1,
    backgroundImagePanX: 50,
    backgroundImagePanY: 50,
    projectBackgroundImageOpacity: 1,
    projectBleed: inches(bookSize.bleed, 0.125),
    projectSafetyMargin: inches(bookSize.safetyMargin, 0.6),
    imageBorderSize: 0,
    imageBorderColor: '#000000',
    imageCornerRadius: 0,
    textOverlays: [],
    pageNumbering: defaultPageNumberingSettings,
    customTemplates: {},
    defaultSpreadBackground: null,
    savedCoverSpread: null,
    isEditingBackgroundForSpreadId: null,
    linkedProofId: null,
    proofSpreadMapping: null,
    conversionReview: null,
  };
}

/** What the editor works with, from data that was validated, migrated and cleaned. Missing values take their defaults. */
export function projectFromData(data: ProjectData, bookSize: BookSize = data.aspectRatio): Project {
  const defaults = newProject(bookSize);
  const spreads = data.spreads.length > 0 ? data.spreads : [blankSpread({ id: 'spread-1' })];
  return {
    ...defaults,
    // the cover always comes first, and there is one at most
    spreads: [...spreads.filter(spread => spread.isCover).slice(0, 1), ...spreads.filter(spread => !spread.isCover)],
    images: data.images,
    imageGap: numberOr(data.imageGap, defaults.imageGap),
    backgroundColor: textOr(data.backgroundColor, defaults.backgroundColor),
    projectBackgroundImagePath: textOr(data.projectBackgroundImagePath, null),
    projectBackgroundImageOriginalDimensions: data.projectBackgroundImageOriginalDimensions ?? null,
    backgroundImageZoom: numberOr(data.backgroundImageZoom, defaults.backgroundImageZoom),
    backgroundImagePanX: numberOr(data.backgroundImagePanX, defaults.backgroundImagePanX),
    backgroundImagePanY: numberOr(data.backgroundImagePanY, defaults.backgroundImagePanY),
    projectBackgroundImageOpacity: numberOr(data.projectBackgroundImageOpacity, defaults.projectBackgroundImageOpacity),
    projectBleed: numberOr(data.projectBleed, defaults.projectBleed),
    projectSafetyMargin: numberOr(data.projectSafetyMargin, defaults.projectSafetyMargin),
    imageBorderSize: numberOr(data.imageBorderSize, defaults.imageBorderSize),
    imageBorderColor: textOr(data.imageBorderColor, defaults.imageBorderColor),
    imageCornerRadius: numberOr(data.imageCornerRadius, defaults.imageCornerRadius),
    textOverlays: normalizeTextOverlays(data.textOverlays),
    pageNumbering: normalizePageNumberSettings(data.pageNumbering, (data as ProjectData & UnknownRecord).pageNumberingEnabled),
    customTemplates: pruneCustomTemplates(data.customTemplates ?? {}, spreads),
    defaultSpreadBackground: data.defaultSpreadBackground ?? null,
    savedCoverSpread: data.savedCoverSpread ?? null,
    isEditingBackgroundForSpreadId: data.isEditingBackgroundForSpreadId ?? null,
    linkedProofId: data.proofId ?? null,
    proofSpreadMapping: data.proofSpreadMapping ?? null,
    conversionReview: data.conversionReview ?? null,
  };
}

/** The content of the project file, keys in the file's order. A copy under another name leaves the link to the client proof out. */
export function projectToData(project: Project, { includeProofing }: { includeProofing: boolean }): ProjectData {
  return {
    version: currentProjectVersion,
    aspectRatio: project.bookSize,
    imageGap: project.imageGap,
    spreads: project.spreads,
    images: project.images,
    backgroundColor: project.backgroundColor,
    projectBackgroundImage: project.projectBackgroundImagePath,
    projectBackgroundImagePath: project.projectBackgroundImagePath,
    backgroundImageZoom: project.backgroundImageZoom,
    backgroundImagePanX: project.backgroundImagePanX,
    backgroundImagePanY: project.backgroundImagePanY,
    projectBackgroundImageOpacity: project.projectBackgroundImageOpacity,
    projectBackgroundImageOriginalDimensions: project.projectBackgroundImageOriginalDimensions,
    textOverlays: project.textOverlays,
    pageNumbering: project.pageNumbering,
    isEditingBackgroundForSpreadId: project.isEditingBackgroundForSpreadId,
    ...(project.savedCoverSpread && { savedCoverSpread: project.savedCoverSpread }),
    projectBleed: project.projectBleed,
    projectSafetyMargin: project.projectSafetyMargin,
    imageBorderSize: project.imageBorderSize,
    imageBorderColor: project.imageBorderColor,
    imageCornerRadius: project.imageCornerRadius,
    customTemplates: project.customTemplates,
    defaultSpreadBackground: project.defaultSpreadBackground,
    ...(project.conversionReview && { conversionReview: project.conversionReview }),
    ...(includeProofing && project.linkedProofId !== null && { proofId: project.linkedProofId }),
    ...(includeProofing && project.proofSpreadMapping && { proofSpreadMapping: project.proofSpreadMapping }),
  };
}

/** Keeps the layouts of spreads that exist and of the cover, each box id once. */
export function pruneCustomTemplates(stored: CustomLayouts, spreads: readonly Spread[]): CustomLayouts {
  const known = new Set([coverSpreadId, ...spreads.map(spread => spread.id)]);
  return Object.fromEntries(
    Object.entries(stored)
      .filter(([spreadId]) => known.has(spreadId))
      .map(([spreadId, layout]) => [spreadId, [...new Map([...layout].reverse().map(slot => [slot.id, slot])).values()].reverse()]),
  );
}

function inches(text: string | undefined, fallback: number): number {
  const value = Number.parseFloat(text ?? '');
  return Number.isFinite(value) ? value : fallback;
}
