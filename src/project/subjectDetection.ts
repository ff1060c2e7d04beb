import { pictureAddress } from '../lib/pictureAddress';
import { changeEach, once } from '../lib/records';
import type { FaceData, ImageFile } from '../types/photos';
import type { Placement, Spread } from '../types/spreads';
import { changeSpreads, findSpread } from './changes/spreadRecords';
import { photosById } from './derived';
import type { ProjectStore } from './projectStore';

const delayMs = 500;
const batchSize = 4;

interface DetectionNeeds {
  store: ProjectStore;
  /** Looks for subjects in the picture at an address; null when there are none. Rejects when the detector itself doesn't work. */
  detectFaces(address: string): Promise<FaceData | null>;
  isOn: boolean;
  /** The first pass after the user switched detection on is done. */
  onComplete?(): void;
}

const running = new WeakMap<ProjectStore, () => void>();

/** Looks at once for the subjects of photos that nobody could look at before. */
export function detectAgain(store: ProjectStore): void {
  running.get(store)?.();
}

/** Finds the subjects of the library's photos while the user goes on working, and moves them into sight where nobody has cropped. */
export function createSubjectDetection({ store, detectFaces, isOn, onComplete }: DetectionNeeds) {
  /** Goes up with every change that makes a pass pointless. */
  let currentPass = 0;
  /** By photo, until the pass ends or breaks off: each time they are stored the library looks through its photos. */
  let found = new Map<string, FaceData | null>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function schedule({ isFirst = false } = {}): void {
    cancel();
    if (isOn) timer = setTimeout(() => void detectMissing(isFirst), delayMs);
  }

  function cancel(): void {
    currentPass++;
    clearTimeout(timer);
    store.view.setState({ detectionProgress: null });
    storeFound();
  }

  function storeFound(): void {
    const results = found;
    found = new Map();
    if (results.size > 0) keepSubjects(store, results);
  }

  async function detectMissing(isFirst: boolean): Promise<void> {
    const pass = currentPass;
    const photos = store.project.images.filter(photo => photo.faceData === undefined && pictureOf(photo));
    if (photos.length === 0) return;
    const showProgress = (): void => store.view.setState({ detectionProgress: { current: found.size, total: photos.length } });
    showProgress();
    for (let start = 0; start < photos.length; start += batchSize) {
      const batch = photos.slice(start, start + batchSize);
      const results = await Promise.all(batch.map(detect)).catch(reportFailure);
      if (pass !== currentPass) return;
      if (!results) return cancel();
      batch.forEach((photo, index) => found.set(photo.id, results[index] ?? null));
      showProgress();
    }
    store.view.setState({ detectionProgress: null });
    storeFound();
    if (isFirst) onComplete?.();
  }

  /** The subjects of one photo, as soon as possible. Nothing while detection is off. */
  async function detectImage(photoId: string): Promise<FaceData | null | undefined> {
    const photo = isOn ? photosById(store.project).get(photoId) : undefined;
    if (!photo || photo.faceData !== undefined || !pictureOf(photo)) return photo?.faceData;
    const faceData = await detect(photo).catch(reportFailure);
    if (faceData !== undefined) keepSubjects(store, new Map([[photoId, faceData]]));
    return faceData;
  }

  function detect(photo: ImageFile): Promise<FaceData | null> {
    return detectFaces(pictureAddress(pictureOf(photo)!));
  }

  const unsubscribe = store.state.subscribe((now, before) => {
    if (now.project.images.length !== before.project.images.length) schedule();
  });
  schedule();
  running.set(store, () => {
    cancel();
    if (isOn) void detectMissing(true);
  });

  return {
    detectImage,
    setOn(on: boolean): void {
      if (on === isOn) return;
      isOn = on;
      schedule({ isFirst: on });
    },
    stop(): void {
      running.delete(store);
      unsubscribe();
      cancel();
    },
  };
}

/** Photos that come onto the spread in sight don't wait until the whole library was looked through. Answers what stops that. */
export function detectPlacedPhotos(store: ProjectStore, detectImage: (photoId: string) => Promise<unknown>): () => void {
  const asked = new Set<string>();
  return store.state.subscribe(({ project, currentSpreadId }, before) => {
    if (project.spreads === before.project.spreads) return;
    for (const { imageId } of findSpread(project, currentSpreadId)?.images ?? []) {
      if (imageId === undefined || asked.has(imageId)) continue;
      asked.add(imageId);
      void detectImage(imageId).finally(() => asked.delete(imageId));
    }
  });
}

/** The photos stay as they are: they are looked at the next time. */
function reportFailure(cause: unknown): undefined {
  console.warn('[Detection] Photos could not be analysed:', cause);
}

function pictureOf({ previewUrl, thumbnailUrl }: ImageFile): string | undefined {
  return previewUrl || thumbnailUrl || undefined;
}

/** Keeps what was found with the photos, and puts their subjects in the middle of frames whose crop nobody has touched. No undo takes that back. */
function keepSubjects(store: ProjectStore, found: ReadonlyMap<string, FaceData | null>): void {
  const known = new WeakMap<Spread, Spread>();
  store.adjust(project => ({ ...project, images: project.images.map(photo => (found.has(photo.id) ? { ...photo, faceData: found.get(photo.id) ?? null } : photo)) }));
  store.adjustEverywhere(project => changeSpreads(project, spread => once(known, spread, centred)));

  function centred(spread: Spread): Spread {
    const images = changeEach(spread.images, centredPhoto);
    return images === spread.images ? spread : { ...spread, images };
  }

  function centredPhoto(placement: Placement): Placement {
    const { transform, imageId = '' } = placement;
    const faceData = found.get(imageId);
    const isUntouched = transform?.scale === 1 && transform.focalX === 0.5 && transform.focalY === 0.5;
    if (!faceData || !isUntouched || (faceData.focalX === 0.5 && faceData.focalY === 0.5)) return placement;
    return { ...placement, transform: { ...transform, focalX: faceData.focalX, focalY: faceData.focalY } };
  }
}
