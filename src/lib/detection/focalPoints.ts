import type { DetectedFace, DetectedObject, DetectedPerson, DetectionBox, FaceData } from '../../types/photos';
import { clamp } from '../records';

interface FocalPoint {
  focalX: number;
  focalY: number;
}

interface Found {
  faces: DetectedFace[];
  /** Persons among them, in any order. */
  objects: readonly DetectedObject[];
  width: number;
  height: number;
}

const minObjectScore = 0.3;
/** Below this a face may be a pattern; two persons or more then say better where to look. */
const sureFaceScore = 0.88;

/** What a photo keeps of the subjects found in its picture; null when there are none. */
export function describeSubjects({ faces, objects: found, width, height }: Found): FaceData | null {
  const sure = found.filter(({ score }) => score >= minObjectScore);
  const persons = sure.filter(({ label }) => label === 'person').map(({ box, score }) => ({ box, score }));
  const objects = sure.filter(({ label }) => label !== 'person').sort((a, b) => b.score - a.score);

  const ofFaces = faces.length > 0 ? computeFocalPoint(faces) : undefined;
  const ofPersons = persons.length > 0 ? computePersonFocalPoint(persons) : undefined;
  const ofObject = objects[0] && computeObjectFocalPoint(objects[0]);
  const showsGroup = persons.length >= 2 && faces.every(({ score }) => score < sureFaceScore);
  const chosen = (showsGroup ? ofPersons : ofFaces) ?? ofPersons ?? ofObject;
  if (!chosen) return null;
  return {
    faces,
    ...(persons.length > 0 && { persons }),
    ...(objects.length > 0 && { objects }),
    ...(ofFaces && { faceFocalX: ofFaces.focalX, faceFocalY: ofFaces.focalY }),
    ...(ofPersons && { personFocalX: ofPersons.focalX, personFocalY: ofPersons.focalY }),
    ...(ofObject && { objectFocalX: ofObject.focalX, objectFocalY: ofObject.focalY }),
    ...chosen,
    thumbnailWidth: width,
    thumbnailHeight: height,
  };
}

/** One face is shown with some room above it; several meet in their middle, where large and clear ones weigh more. */
function computeFocalPoint(faces: readonly DetectedFace[]): FocalPoint {
  const [face, ...others] = faces;
  if (!face || others.length > 0) return weightedMiddle(faces, 0.5);
  const eyes = ['leftEye', 'rightEye'].flatMap(name => face.keypoints?.find(point => point.name === name) ?? []);
  const [left, right] = eyes;
  const { x, y } = left && right ? { x: (left.x + right.x) / 2, y: (left.y + right.y) / 2 } : pointIn(face.box, 0.35);
  return within(x, y + 0.1);
}

/** Where their faces will be. */
function computePersonFocalPoint(persons: readonly DetectedPerson[]): FocalPoint {
  return weightedMiddle(persons, 0.2);
}

function computeObjectFocalPoint({ box }: Pick<DetectedObject, 'box'>): FocalPoint {
  const { x, y } = pointIn(box, 0.5);
  return within(x, y);
}

function weightedMiddle(subjects: readonly DetectedPerson[], heightShare: number): FocalPoint {
  let [total, sumX, sumY] = [0, 0, 0];
  for (const { box, score } of subjects) {
    const weight = score ** 3 * (1 + 10 * box.width * box.height);
    const { x, y } = pointIn(box, heightShare);
    total += weight;
    sumX += weight * x;
    sumY += weight * y;
  }
  return total > 0 ? within(sumX / total, sumY / total) : { focalX: 0.5, focalY: 0.5 };
}

/** In the middle of a box, at a share of its height from the top. */
function pointIn({ xMin, yMin, width, height }: DetectionBox, heightShare: number): { x: number; y: number } {
  return { x: xMin + width / 2, y: yMin + heightShare * height };
}

function within(x: number, y: number): FocalPoint {
  return { focalX: clamp(x, 0, 1), focalY: clamp(y, 0, 1) };
}
