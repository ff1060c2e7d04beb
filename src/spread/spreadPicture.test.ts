import { expect, test } from 'vitest';
import { photo } from '../../test/book';
import { defaultCoverSpread } from '../lib/cover/coverGeometry';
import { newProject } from '../lib/projectFile/projectData';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import type { Project } from '../types/openProject';
import type { ImageTransform, Placement, Spread } from '../types/spreads';
import type { PlaceholderRect } from '../types/templates';
import { keepEqualParts } from './keepEqualParts';
import { photoNumbers } from './photoNumbers';
import type { FrameLayer, Layer } from './picture';
import { spreadPicture } from './spreadPicture';

/** Pages of 800 x 600 points. */
const bookSize = { id: 'custom', title: '', ratio: '', dimensions: '', widthPt: 800, heightPt: 600, bleed: '0.125', safetyMargin: '0.5', dpi: 300, vendor: '' };
const book = (fields: Partial<Project> = {}): Project => ({ ...newProject(bookSize), images: ['a', 'b', 'tall'].map(photo), imageGap: 0, ...fields });

/** Frames of 400 x 300 points, one for each placement, unless they are placed otherwise. */
function spreadOf(placements: readonly Partial<Placement>[], fields: Partial<Spread> = {}, places: readonly Partial<PlaceholderRect>[] = []): Spread {
  const images = placements.map((placement, index) => ({ placeholderId: `img${index + 1}`, ...placement }));
  const layout = images.map(({ placeholderId }, index) => ({ id: placeholderId, x: 0.1 + 0.3 * index, y: 0.25, width: 0.25, height: 0.5, ...places[index] }));
  return { id: 's', templateId: 'own', layout, images, ...fields };
}

const crop = (fields: Partial<ImageTransform> = {}): ImageTransform => ({ scale: 1, focalX: 0.5, focalY: 0.5, fit: 'cover', rotation: 0, ...fields });
const framesOf = (project: Project, spread: Spread) => spreadPicture(project, spread).layers.filter((layer): layer is FrameLayer => layer.kind === 'frame');
const frameOf = (spread: Spread, project = book()) => framesOf(project, spread)[0]!;
const sides = (frame: FrameLayer) =>
  Object.entries(frame.border?.edges ?? {})
    .flatMap(([side, isDrawn]) => (isDrawn ? side : []))
    .join(' ');
const red = { type: 'solid', color: '#ff0000' } as const;

test('a photo that fills its frame stops at its edge before it is turned', () => {
  const { photo: shown } = frameOf(spreadOf([{ imageId: 'a', transform: crop({ scale: 2, focalX: 0.02, rotation: 8 }) }]));
  expect(shown?.rect.left).toBe(0);
});

test('a photo to which a wide image gap leaves no room is not in the picture, so nobody misses its file', () => {
  const row = [
    { x: 0, width: 0.48 },
    { x: 0.48, width: 0.04 },
    { x: 0.52, width: 0.48 },
  ];
  const frames = framesOf(book({ imageGap: 70 }), spreadOf([{ imageId: 'a' }, { imageId: 'b' }, { imageId: 'tall' }], {}, row));
  expect(frames.map(({ photo: shown }) => shown !== undefined)).toEqual([true, false, true]);
});

test("what lies where is the layout's order, with backgrounds below and texts above all, frames or none", () => {
  const texts = [{ id: 't1', content: 'Ours', style: {} as never }];
  const background = { ...book().background, imagePath: '/photos/a.jpg' };
  const spreadBackgroundData = { imagePath: 'safe-file:///photos/b.jpg?t=3', opacity: 0.4 };
  const kinds = (spread: Spread) => spreadPicture(book({ background }), spread).layers.map(layer => ('id' in layer ? `${layer.kind} ${layer.id}` : layer.kind));
  const behind = ['paper', 'background project', 'background spread'];
  const panelOnPhoto = [{ imageId: 'a' }, { colorFill: red }];
  expect(kinds(spreadOf(panelOnPhoto, { texts, spreadBackgroundData }))).toEqual([...behind, 'frame img1', 'frame img2', 'text t1']);
  expect(kinds({ id: 's', templateId: '__blank__', images: [], texts, spreadBackgroundData })).toEqual([...behind, 'text t1']);
});

test('a spread without a background has none, whatever new spreads begin with', () => {
  const project = book({ defaultSpreadBackground: { imagePath: '/photos/a.jpg' } });
  expect(spreadPicture(project, { id: 's', templateId: '__blank__', images: [] }).layers).toEqual([{ kind: 'paper', color: '#ffffff' }]);
});

test('a background fills the spread like a photo its frame: no pan lets an edge of it show', () => {
  const project = book({ background: { ...book().background, imagePath: '/photos/a.jpg', zoom: 1.5, panX: 0, panY: 100 } });
  const [, background] = spreadPicture(project, spreadOf([])).layers as [Layer, FrameLayer];
  expect(background.photo).toMatchObject({ rect: { left: 0, top: 600 - 1600, width: 2400, height: 1600 }, file: { originalPath: '/photos/a.jpg' } });
});

test('a colour that lets paper through is mixed with white', () => {
  expect(spreadPicture(book(), spreadOf([], { backgroundColor: 'rgba(0, 100, 200, 0.5)' })).layers[0]).toEqual({ kind: 'paper', color: '#80b2e4' });
});

test.each<{ name: string; placement: Partial<Placement>; hidesFill: boolean }>([
  { name: 'covers its frame', placement: { transform: crop() }, hidesFill: true },
  { name: 'has no stored fit, and so covers it', placement: { transform: { scale: 1, focalX: 0, focalY: 0.5 } }, hidesFill: true },
  { name: 'is turned', placement: { transform: crop({ scale: 3, rotation: 2 }) }, hidesFill: false },
  { name: 'is shown whole', placement: { transform: crop({ fit: 'contain' }) }, hidesFill: false },
  {
    name: 'is shown whole with round corners in a frame of its shape',
    placement: { transform: crop({ fit: 'contain' }), cornerRadiusPt: 9 },
    hidesFill: false,
  },
])('the fill under a photo that $name: hidden $hidesFill', ({ placement, hidesFill }) => {
  const shape = placement.cornerRadiusPt ? { width: 0.28125, height: 0.5 } : {}; // 450 x 300: as the photo
  expect(frameOf(spreadOf([{ imageId: 'a', colorFill: red, ...placement }], {}, [shape]))).toMatchObject({ fill: red, photo: { hidesFill } });
});

test("a photo whose size isn't known is shown whole", () => {
  const project = book({ images: [{ id: 'a', name: 'a', originalPath: '/a.jpg' }] });
  const { photo: shown } = frameOf(spreadOf([{ imageId: 'a', transform: crop({ scale: 2, rotation: 90 }) }]), project);
  expect(shown).toMatchObject({ rect: { left: 0, top: 0, width: 400.5, height: 300.5 }, crop: { scale: 1, fit: 'contain', rotation: 90 }, hidesFill: false });
});

test('a turned photo shown whole off its middle keeps round corners, upright', () => {
  const { photo: shown } = frameOf(
    spreadOf([{ imageId: 'a', transform: crop({ scale: 0.5, focalX: 0.7, fit: 'contain', rotation: 20 }), cornerRadiusPt: 10 }]),
  );
  expect(shown?.clip).toEqual({ rect: shown?.rect, radii: { tl: 10, tr: 10, br: 10, bl: 10 } });
});

test.each([
  { name: 'ends before it', scale: 0.5, expected: 'top right bottom left' },
  { name: 'reaches it', scale: 1, expected: 'top bottom left' },
])('beside a closed fold a photo shown whole that $name', ({ scale, expected }) => {
  const spread = spreadOf([{ imageId: 'a', transform: crop({ scale, fit: 'contain' }) }], { gutterGapRemoved: true }, [{ x: 0.25, width: 0.25 }]);
  expect(sides(frameOf(spread, book({ imageBorderSize: 3, imageGap: 8 })))).toBe(expected);
});

test.each([
  { name: 'a photo', placement: { imageId: 'a', transform: crop() }, cornerPt: 0, expected: 'top right bottom left' },
  { name: 'a square panel', placement: { colorFill: red }, cornerPt: 0, expected: 'bottom left' },
  { name: 'a round panel', placement: { colorFill: red }, cornerPt: 9, expected: 'top right bottom left' },
])('at the edge of the cover $name has a border: $expected', ({ placement, cornerPt, expected }) => {
  const individualBorder = { enabled: true, size: 4, color: '#000000', anchor: 'image' } as const;
  const cover = { ...defaultCoverSpread({ imageCornerRadiusPt: cornerPt }), ...spreadOf([{ ...placement, individualBorder }], {}, [{ x: 0.75, y: 0 }]) };
  expect(sides(frameOf(cover))).toBe(expected);
});

test('frames meet without a gap and overlap by half a point, in both directions; one that ignores the gap has its plain slot', () => {
  const pair = [
    { x: 0.1, width: 0.2 },
    { x: 0.3, width: 0.2 },
  ];
  const spread = spreadOf([{ imageId: 'a' }, { imageId: 'b', noImageGap: true }], {}, pair);
  const edges = (imageGap: number) => framesOf(book({ imageGap }), spread).map(({ outline: { rect } }) => [rect.left, rect.left + rect.width, rect.height]);
  expect(edges(0)).toEqual([
    [160, 480.5, 300.5],
    [480, 800, 300],
  ]);
  expect(edges(8)).toEqual([
    [160, 476, 300],
    [480, 800, 300],
  ]);
});

test('a template that keeps its proportions lies between free bands, but not a layout that was made for the spread', () => {
  const spread = spreadOf([{ imageId: 'a' }], { fitMode: 'contain' }, [{ x: 0, y: 0, width: 1, height: 1 }]);
  expect(frameOf(spread, book({ imageGap: 8 })).outline.rect).toMatchObject({ left: 0, width: 1600, height: expect.closeTo(1600 / 3, 3) });
  const justified = { ...spread, templateId: 'fit-generated-standard' };
  expect(frameOf(justified, book({ imageGap: 8 })).outline.rect).toMatchObject({ left: 0, width: 1600, height: 600 });
});

test('the pages of every template, drawn one by one, show what the whole spread shows', () => {
  const foldPt = bookSize.widthPt;
  const strays = allSpreadTemplates.flatMap(({ id, images }) =>
    [0, 8].flatMap(imageGap => {
      const frames = framesOf(book({ imageGap }), { id, templateId: id, images: [] });
      const isComplete = frames.length === images.length;
      const reachesOver = frames.some(
        ({ page, outline: { rect } }) => (page === 'left' && rect.left + rect.width > foldPt + 0.51) || (page === 'right' && rect.left < foldPt - 0.01),
      );
      return isComplete && !reachesOver ? [] : `${id} with a gap of ${imageGap}`;
    }),
  );
  expect(strays).toEqual([]);
});

test("what didn't change stays the same: a moved photo is one new layer, a rating none", () => {
  const project = book();
  const spread = spreadOf([
    { imageId: 'a', transform: crop() },
    { imageId: 'b', transform: crop() },
  ]);
  const before = spreadPicture(project, spread);
  const rated = { ...project, images: project.images.map(image => ({ ...image, rating: 4 })) };
  expect(keepEqualParts(before, spreadPicture(rated, spread))).toBe(before);

  const images = [spread.images[0]!, { ...spread.images[1]!, transform: crop({ scale: 2 }) }];
  const after = keepEqualParts(before, spreadPicture(project, { ...spread, images }));
  expect(after.layers.map((layer, index) => layer === before.layers[index])).toEqual([true, true, false]);
});

test('photos are numbered by page, then from the top, then from the left, also on pages higher than a thousand points', () => {
  const places = {
    'right top': [0.6, 0.01],
    'left bottom': [0.01, 0.8],
    'left top, second': [0.2, 0.0101],
    'left top, first': [0.01, 0.0102],
    'right bottom': [0.55, 0.7],
    empty: [0, 0],
  };
  const layout = Object.entries(places).map(([id, [x = 0, y = 0]]) => ({ id, x, y, width: 0.1, height: 0.1 }));
  const images = layout.filter(({ id }) => id !== 'empty').map(({ id: placeholderId }) => ({ placeholderId, imageId: 'a' }));
  const numbers = photoNumbers(spreadPicture(book({ bookSize: { ...bookSize, heightPt: 1700 } }), { id: 's', templateId: 'own', layout, images }));
  expect(numbers.map(({ id, text }) => `${text} ${id}`)).toEqual(['1 left top, first', '2 left top, second', '3 left bottom', '4 right top', '5 right bottom']);
});

test('a number stands in the corner of what is seen of a mirrored photo, clear of a thick border', () => {
  const individualBorder = { enabled: true, size: 6, color: '#000000', anchor: 'image' } as const;
  const spread = spreadOf([{ imageId: 'a', individualBorder, transform: crop({ scale: 0.5, focalX: 0, fit: 'contain', flipH: true }) }]);
  expect(photoNumbers(spreadPicture(book({ imageGap: 8 }), spread))).toEqual([
    { id: 'img1', text: '1', leftPt: 160 + 4 + 6, bottomPt: expect.closeTo(150 + 650 / 3 - 4 - 6) },
  ]);
});
