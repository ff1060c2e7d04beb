import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { assessImageQuality, type ImageQualityInfo } from '../lib/printQuality';
import { spreadsInside } from '../lib/spreads/coverAndInside';
import { spreadName, spreadNumberLabel } from '../lib/spreads/spreadNumber';
import { assessBackground, assessProjectBackground } from '../project/backgroundQuality';
import { photoOf, photosById } from '../project/derived';
import type { MissingPhoto } from '../project/editorView';
import { findUnreadable } from '../project/photoFiles/missingPhotos';
import { emptySpreads, hasOwnBackground } from '../project/spreadContent';
import { framePlaces } from '../project/spreadLayouts';
import { checkPhotoFiles, lookForReturnedPhotos } from '../project/photoFiles/changedPhotos';
import { useProject, useProjectStore } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import { shownFiles } from '../spread/shownFiles';
import type { Project } from '../types/openProject';
import { useLaterLooks } from '../ui/useLaterTries';
import type { Fault } from './FaultList';
import { useTextFaults } from './textChecks';

/** What a check has found. One that takes its time has found nothing before it has looked. */
export type Findings<Finding> = 'looking' | 'failed' | readonly Finding[];

/** Photos of one spread that would print less sharp than the user wants. */
export interface SpreadQualityIssues {
  spreadId: string;
  /** "Spread 3" */
  spread: string;
  issues: readonly ImageQualityInfo[];
}

export interface BookChecks {
  /** Files that the book shows and that can't be read. */
  missingFiles: Findings<MissingPhoto>;
  /** How many others only take their time. An export waits for them. */
  slowFiles: number;
  /** Looks for them once more, and answers what it found. */
  lookForFiles(): Promise<Findings<MissingPhoto>>;
  lowResolution: readonly SpreadQualityIssues[];
  emptySpreads: number;
  /** Photos to which a wide image gap leaves nothing. */
  squeezedPhotos: readonly Fault[];
  textFaults: Findings<Fault>;
}

/** What the user should know before the book is printed. It follows each change of the book, and looks for the files once more after each pause. */
export function useBookChecks({ isPaused }: { isPaused: boolean }): BookChecks {
  const project = useProject(current => current);
  const thresholdPercent = useUserSetting('dpiWarningThresholdPercent');
  const lowResolution = useMemo(() => findLowResolution(project, thresholdPercent), [project, thresholdPercent]);
  const squeezedPhotos = useMemo(() => findSqueezedPhotos(project), [project]);
  const textFaults = useTextFaults(project);
  const store = useProjectStore();
  useEffect(() => void checkPhotoFiles(store), [store]); // another memory card may have come since
  return { ...useMissingFiles(project, isPaused), lowResolution, emptySpreads: emptySpreads(project).length, squeezedPhotos, textFaults };
}

/** No path holds it. */
const between = '\0';

/** A drive that sleeps may take 20 seconds to answer. */
function useMissingFiles(project: Project, isPaused: boolean): Pick<BookChecks, 'missingFiles' | 'slowFiles' | 'lookForFiles'> {
  const files = useMemo(() => [...shownFiles(project)].join(between), [project]);
  const store = useProjectStore();
  const [answer, setAnswer] = useState<{ files?: string; found: Findings<MissingPhoto> }>({ found: 'looking' });
  const lastLook = useRef(0);

  const look = useCallback(async () => {
    const number = ++lastLook.current;
    const found = await findUnreadable(store.project, new Set(files.split(between))).catch((cause: unknown) => {
      console.warn('[Export]', cause);
      return 'failed' as const;
    });
    if (number === lastLook.current) setAnswer({ files, found });
    return found;
  }, [store, files]);

  useEffect(() => {
    if (!isPaused) void look();
  }, [look, isPaused]);

  useLaterLooks(!isPaused && typeof answer.found === 'object' && answer.found.length > 0, async () => {
    await lookForReturnedPhotos(store);
    await look();
  });

  function lookForFiles(): ReturnType<typeof look> {
    setAnswer({ found: 'looking' });
    return look();
  }
  const found = answer.files === files ? answer.found : 'looking';
  if (typeof found === 'string') return { missingFiles: found, slowFiles: 0, lookForFiles };
  const missingFiles = found.filter(({ problem }) => problem !== 'slow');
  return { missingFiles, slowFiles: found.length - missingFiles.length, lookForFiles };
}

/** A strip that is narrower can't be seen for a photo. */
const leastSidePt = 3;

function findSqueezedPhotos(project: Project): Fault[] {
  return project.spreads.flatMap((spread, index) => {
    const squeezed = new Set(framePlaces(project, spread).flatMap(({ id, widthPt, heightPt }) => (Math.min(widthPt, heightPt) < leastSidePt ? id : [])));
    return spread.images.flatMap(placement => {
      const photo = squeezed.has(placement.placeholderId) ? photoOf(project, placement) : undefined;
      if (!photo) return [];
      const faults = ['Not seen in print: choose a smaller image gap or another layout'];
      return [{ id: placement.placeholderId, spreadId: spread.id, spread: spreadName(spreadNumberLabel(index, project.spreads)), words: photo.name, faults }];
    });
  });
}

function findLowResolution(project: Project, thresholdPercent: number): SpreadQualityIssues[] {
  const photos = photosById(project);
  const behindAll = assessProjectBackground(project, thresholdPercent);
  const firstInside = spreadsInside(project)[0]; // what lies behind all spreads counts once
  const sharedDpi = new Set<number>(); // but a spread may show a smaller part of it
  return project.spreads.flatMap((spread, index) => {
    const frames = new Map(framePlaces(project, spread).map(({ id, widthPt, heightPt }) => [id, { width: widthPt, height: heightPt }]));
    const behind = assessBackground(project, spread.id, thresholdPercent);
    const isKnown = behind && !hasOwnBackground(project, spread) && sharedDpi.has(behind.actualDpi);
    if (behind && !hasOwnBackground(project, spread)) sharedDpi.add(behind.actualDpi);
    const issues = [
      ...(behindAll && spread === firstInside ? [behindAll] : []),
      ...(behind && !isKnown ? [behind] : []),
      ...assessImageQuality(photos, spread.images, frames, thresholdPercent, project.bookSize.dpi || undefined).values(),
    ];
    return issues.length > 0 ? [{ spreadId: spread.id, spread: spreadName(spreadNumberLabel(index, project.spreads)), issues }] : [];
  });
}
