import { expect, test } from 'vitest';
import astronaut from '../../../test/photos/astronaut.jpg';
import cat from '../../../test/photos/chelsea.jpg';
import coffee from '../../../test/photos/coffee.jpg';
import { detectFaces } from './detectFaces';

test('finds the face, the cat and the cup in photos, and nothing in a file that is no picture', async () => {
  const [portrait, pet, drink, text] = await Promise.all([astronaut, cat, coffee, '/models/NOTICE.md'].map(detectFaces));
  expect(portrait).toMatchObject({ faces: [{ score: expect.closeTo(0.91, 1) }], persons: [{}], thumbnailWidth: 512 });
  expect(Math.hypot(portrait!.focalX - 0.44, portrait!.focalY - 0.305)).toBeLessThan(0.03);
  expect(portrait?.faces[0]?.keypoints?.[0]).toMatchObject({ name: 'rightEye', x: expect.closeTo(0.395, 1) });
  expect([pet?.objects?.[0]?.label, drink?.objects?.[0]?.label, text]).toEqual(['cat', 'cup', null]);
  expect(pet).toMatchObject({ faces: [], focalX: pet?.objectFocalX });
});
