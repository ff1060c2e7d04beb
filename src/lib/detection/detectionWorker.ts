import type { FaceData } from '../../types/photos';
import { createFaceDetector, createObjectDetector, startRuntime } from './detectors';
import { describeSubjects } from './focalPoints';

export interface DetectionRequest {
  id: number;
  address: string;
}

/** `failure`: the detector itself doesn't work, and nothing is known about the picture. */
export type DetectionAnswer = { id: number } & ({ faceData: FaceData | null } | { failure: string });

const runtime = startRuntime();
const faceDetector = runtime.then(createFaceDetector);
const objectDetector = runtime.then(createObjectDetector).catch((cause: unknown) => {
  console.warn('[Detection] Only faces are looked for:', cause);
  return async () => [];
});
faceDetector.catch(() => undefined); // each request reports it

addEventListener('message', ({ data }: MessageEvent<DetectionRequest>) => {
  void detect(data).then(answer => postMessage(answer));
});

async function detect({ id, address }: DetectionRequest): Promise<DetectionAnswer> {
  try {
    const [findFaces, findObjects] = await Promise.all([faceDetector, objectDetector]);
    const picture = await loadPicture(address);
    if (!picture) return { id, faceData: null };
    const { width, height } = picture;
    const [faces, objects] = await Promise.all([findFaces(picture), findObjects(picture).catch(() => [])]).finally(() => picture.close());
    return { id, faceData: describeSubjects({ faces, objects, width, height }) };
  } catch (cause) {
    return { id, failure: String(cause) };
  }
}

async function loadPicture(address: string): Promise<ImageBitmap | undefined> {
  try {
    const answer = await fetch(address);
    return answer.ok ? await createImageBitmap(await answer.blob()) : undefined;
  } catch {
    return undefined; // damaged, or of a kind that the browser doesn't know
  }
}
