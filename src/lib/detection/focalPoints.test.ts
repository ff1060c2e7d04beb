import { expect, test } from 'vitest';
import type { DetectedFace, DetectedObject } from '../../types/photos';
import { describeSubjects } from './focalPoints';

const box = (xMin: number, yMin: number, width: number, height: number) => ({ xMin, yMin, width, height });
const face = (score: number, place = box(0.2, 0.1, 0.2, 0.4), eyesY?: number): DetectedFace => ({
  score,
  box: place,
  ...(eyesY !== undefined && {
    keypoints: [
      { x: 0.31, y: eyesY, name: 'leftEye' },
      { x: 0.25, y: eyesY, name: 'rightEye' },
    ],
  }),
});
const found = (label: string, score: number, place = box(0.6, 0.5, 0.2, 0.3)): DetectedObject => ({ label, score, box: place });
const persons = [found('person', 0.9, box(0.5, 0.5, 0.2, 0.4)), found('person', 0.9, box(0.7, 0.5, 0.2, 0.4))];

const cases: { name: string; faces?: DetectedFace[]; objects?: DetectedObject[]; focal: [number, number] | null }[] = [
  { name: 'nothing', focal: null },
  { name: 'one face with eyes: a little below them', faces: [face(0.9, undefined, 0.2)], focal: [0.28, 0.3] },
  { name: 'eyes near the lower edge', faces: [face(0.9, undefined, 0.95)], focal: [0.28, 1] },
  { name: 'one face without eyes', faces: [face(0.9)], focal: [0.3, 0.34] },
  { name: 'two faces alike: their middle', faces: [face(0.9), face(0.9, box(0.6, 0.3, 0.2, 0.4))], focal: [0.5, 0.4] },
  { name: 'two faces that weigh nothing', faces: [face(0), face(0)], focal: [0.5, 0.5] },
  { name: 'two persons and an unsure face', faces: [face(0.87)], objects: persons, focal: [0.7, 0.58] },
  { name: 'two persons and a sure face', faces: [face(0.88)], objects: persons, focal: [0.3, 0.34] },
  { name: 'a person and a dog', objects: [found('dog', 0.95), persons[0]!], focal: [0.6, 0.58] },
  { name: 'a bench, a dog and something doubtful', objects: [found('bench', 0.5, box(0, 0, 1, 1)), found('dog', 0.9), found('cat', 0.29)], focal: [0.7, 0.65] },
];

test.each(cases)('$name', ({ faces = [], objects = [], focal }) => {
  const subjects = describeSubjects({ faces, objects, width: 600, height: 400 });
  expect(subjects && [subjects.focalX, subjects.focalY].map(value => Number(value.toFixed(6)))).toEqual(focal);
});

test('a photo keeps all that was found, persons apart from other objects and the surest object first', () => {
  const objects = [found('bench', 0.5), found('dog', 0.9), found('cat', 0.29), ...persons];
  expect(describeSubjects({ faces: [], objects, width: 600, height: 400 })).toMatchObject({
    persons: persons.map(({ score, box: place }) => ({ score, box: place })),
    objects: [{ label: 'dog' }, { label: 'bench' }],
    objectFocalX: 0.7,
    thumbnailWidth: 600,
  });
});
