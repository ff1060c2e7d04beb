import { useEffect, useMemo, useState } from 'react';
import { hostBridge } from '../lib/hostBridge';
import { assessImageQuality, defaultTargetDpi, type ImageQualityInfo } from '../lib/printQuality';
import { emptySpreads } from '../project/changes/spreadList';
import { photosById } from '../project/derived';
import { framePlaces } from '../project/spreadLayouts';
import { checkPhotoFiles } from '../project/photoFiles/changedPhotos';
import { useProject, useProjectStore } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import { spreadPicture } from '../spread/spreadPicture';
import type { Project } from '../types/openProject';
import { type TextFault, useTextFaults } from './textChecks';

/** Photos of one spread that would print less sharp than the user wants. */
export interface SpreadQualityIssues {
  spreadId: string;
  /** Its place inside the cover, from 1. */
  displayIndex: number;
  issues: readonly ImageQualityInfo[];
}

export interface BookChecks {
  /** Files of photos and backgrounds that the book shows; 0 until the host has looked. */
  missingFiles: number;
  lowResolution: readonly SpreadQualityIssues[];
  emptySpreads: number;
  textFaults: readonly TextFault[];
}

/** What the user should know before the book is printed. It follows each change of the book. */
export function useBookChecks({ isPaused }: { isPaused: boolean }): BookChecks {
  const project = useProject(current => current);
  const thresholdPercent = useUserSetting('dpiWarningThresholdPercent');
  const lowResolution = useMemo(() => findLowResolution(project, thresholdPercent), [project, thresholdPercent]);
  const textFaults = useTextFaults(project);
  const [missingFiles, setMissingFiles] = useState(0);
  const store = useProjectStore();
  useEffect(() => void checkPhotoFiles(store), [store]); // another memory card may have come since
  useEffect(() => {
    let isCurrent = true;
    void countMissingFiles(project).then(count => isCurrent && setMissingFiles(count));
    return () => {
      isCurrent = false;
    };
  }, [project, isPaused]); // and again when the files were looked for
  return { missingFiles, lowResolution, emptySpreads: emptySpreads(project).length, textFaults };
}

function inside({ spreads }: Project): Project['spreads'] {
  return spreads.filter(({ isCover }) => !isCover);
}

function findLowResolution(project: Project, thresholdPercent: number): SpreadQualityIssues[] {
  const photos = photosById(project);
  return inside(project).flatMap((spread, index) => {
    const frames = new Map(framePlaces(project, spread).map(({ id, widthPt, heightPt }) => [id, { width: widthPt, height: heightPt }]));
    const issues = [...assessImageQuality(photos, spread.images, frames, thresholdPercent, project.bookSize.dpi || defaultTargetDpi).values()];
    return issues.length > 0 ? [{ spreadId: spread.id, displayIndex: index + 1, issues }] : [];
  });
}

async function countMissingFiles(project: Project): Promise<number> {
  const layers = project.spreads.flatMap(spread => spreadPicture(project, spread).layers);
  const paths = [...new Set(layers.flatMap(layer => ('photo' in layer && layer.photo ? [layer.photo.file.originalPath] : [])))];
  if (paths.length === 0) return 0;
  const exist = await hostBridge().checkFilesExist?.(paths, true).catch(() => undefined);
  return exist?.filter(isThere => !isThere).length ?? 0;
}
