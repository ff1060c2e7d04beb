import { expect, test } from 'vitest';
import type { ProjectData } from '../../types/project';
import type { TextOverlay } from '../../types/text';
import { defaultCoverSpread } from '../cover/coverGeometry';
import { blankSpread } from '../spreads/spreads';
import { normalizeTextOverlay } from '../text/textOverlays';
import { dropDamagedEntries } from './dropDamagedEntries';
import { migrateProjectData } from './migrateProjectData';
import { type PreparedProject, prepareLoadedProject } from './prepareLoadedProject';
import { newProject, projectFromData, projectToData } from './projectData';
import { isNewProjectStub, validateProjectData } from './validateProjectData';

const size = {
  id: 'custom-12x8',
  title: 'Custom',
  ratio: '3:2',
  dimensions: '12" × 8"',
  widthPt: 864,
  heightPt: 576,
  bleed: '0.2',
  safetyMargin: '0.4',
  dpi: 300,
  vendor: '',
};
const file = (fields: object = {}) => ({ version: 6, aspectRatio: size, spreads: [], images: [], ...fields }) as unknown as ProjectData;
const box = (id: string) => ({ id, x: 0.1, y: 0.2, width: 0.3, height: 0.4 });
const text = (id: string): TextOverlay => {
  const { spreadId: _none, ...overlay } = normalizeTextOverlay({ id, content: id });
  return overlay;
};
const photo = { id: 'p1', name: 'p1.jpg', originalPath: '/p1.jpg' };

test.each([
  [[], "This doesn't appear to be a valid Kestrolia project file."],
  [{ spreads: [], images: [] }, 'This file is missing required project data. It may be corrupted or not a Kestrolia project.'],
  [file({ spreads: {} }), 'This project file appears to be corrupted. The page layout data is invalid.'],
  [file({ images: 4 }), 'This project file appears to be corrupted. The image library data is invalid.'],
  [file({ aspectRatio: [] }), 'This project file appears to be corrupted. The page size data is invalid.'],
  [file({ aspectRatio: { dimensions: '' } }), 'This project file appears to be corrupted. The page dimensions are missing.'],
  [file({ version: '6' }), 'This project file appears to be corrupted. The version information is invalid.'],
])('file %# is refused with its own sentence', (parsed, error) => {
  expect(validateProjectData(parsed)).toEqual({ valid: false, error });
});

test('a project survives writing and reading', () => {
  const spreads = [{ ...blankSpread({ id: 's1' }), layout: [box('img1')], texts: [text('t1')] }, blankSpread({ id: 's2' })];
  const savedCoverSpread = { ...defaultCoverSpread(), layout: [box('front')], texts: [text('title')] };
  const background = { imagePath: '/b.jpg', originalDimensions: { width: 30, height: 20 }, zoom: 2, panX: 7, panY: 61, opacity: 0.4 };
  const project = { ...newProject(size), images: [photo], projectBleed: 0, spreads, savedCoverSpread, background };
  const written = JSON.parse(JSON.stringify(projectToData(project, { includeProofing: true })));
  expect(validateProjectData(written).valid).toBe(true);
  expect(projectFromData(written)).toEqual(project);

  expect(written.spreads[0]).toEqual(blankSpread({ id: 's1' }));
  expect(written.customTemplates).toEqual({ s1: [box('img1')], cover: [box('front')] });
  expect(written.textOverlays.map(({ id, spreadId }: { id: string; spreadId: string }) => [id, spreadId])).toEqual([
    ['t1', 's1'],
    ['title', 'cover'],
  ]);
});

test('the stored shape of a photo is that of its size, also after its file has got another one', () => {
  const sized = { ...photo, naturalWidth: 400, naturalHeight: 600, aspectRatio: { ratio: 1.5, category: 'horizontal' } };
  const written = projectToData(projectFromData(file({ images: [sized, photo] })), { includeProofing: true });
  expect(written.images.map(({ aspectRatio }) => aspectRatio?.category)).toEqual(['vertical', undefined]);
});

test('a cover that is in use keeps its own boxes beside the one that was put aside', () => {
  const [cover, savedCoverSpread] = [[box('new')], [box('old')]].map(layout => ({ ...defaultCoverSpread(), layout }));
  const written = projectToData({ ...newProject(size), spreads: [cover!], savedCoverSpread: savedCoverSpread! }, { includeProofing: true });
  expect(written.customTemplates).toEqual({ cover: [box('new')] });
});

test('boxes of a cover that was switched off without being kept come back with the next cover', () => {
  expect(projectFromData(file({ customTemplates: { cover: [box('front')], gone: [box('img1')] } })).savedCoverSpread?.layout).toEqual([box('front')]);
});

test('the cover of an older project becomes a spread of its own, its photo on the front board', () => {
  const migrated = migrateProjectData(file({ version: 5, spreads: [{ id: 's1' }], coverImage: photo, coverScale: 1.5, hasCover: false }));
  expect(migrated).toMatchObject({
    version: 6,
    spreads: [{ id: 'cover', isCover: true, templateId: '1-0', images: [{ imageId: 'p1', transform: { scale: 1.5, fit: 'contain' } }] }, { id: 's1' }],
    images: [photo],
  });
  const [box] = migrated.customTemplates?.cover ?? [];
  expect(box!.x + box!.width).toBeCloseTo(1);
  expect(box!.x).toBeGreaterThan(0.5);
  expect('hasCover' in migrated).toBe(false);
});

test.each([
  [{ hasCover: false, enableProjectCover: true }, 0],
  [{ enableProjectCover: true }, 1],
  [{ hasCover: true, spreads: [{ id: 'c', isCover: true }] }, 1],
])('older cover switches %o give %i cover spreads', (fields, covers) => {
  expect(migrateProjectData(file({ version: 4, ...fields })).spreads.filter(spread => spread.isCover)).toHaveLength(covers);
});

test.each([
  { name: 'its path', fields: { projectBackgroundImage: 'safe-file:///b.jpg', projectBackgroundImagePath: '/a b.jpg' }, expected: '/a b.jpg' },
  { name: 'a path alone', fields: { projectBackgroundImage: '/b.jpg', projectBackgroundImagePath: null }, expected: '/b.jpg' },
  {
    name: 'an address, which wins',
    fields: { projectBackgroundImage: '/b.jpg', projectBackgroundImageNormalizedUrl: 'safe-file:///c.jpg?t=17' },
    expected: '/c.jpg',
  },
  {
    name: 'the address of its preview',
    fields: { projectBackgroundImage: '/b.jpg', projectBackgroundImageNormalizedUrl: 'safe-file:///p/preview_cache/bg_1f.webp' },
    expected: '/b.jpg',
  },
  { name: 'an address on Windows', fields: { projectBackgroundImage: 'safe-file:///D:/Smith/b.jpg' }, expected: 'D:\\Smith\\b.jpg' },
  { name: 'an address that died with its window', fields: { projectBackgroundImage: 'blob:http://x/1f' }, expected: null },
])('the photo behind the whole book is found by $name', ({ fields, expected }) => {
  expect(projectFromData(file(fields)).background.imagePath).toBe(expected);
});

test.each([
  [0, /very old version/],
  [7, /newer version/],
])('version %i is refused', (version, message) => {
  expect(() => migrateProjectData(file({ version }))).toThrow(message);
});

test('damaged entries are left out and counted, the rest stays', () => {
  const { data, dropped } = dropDamagedEntries(
    file({
      aspectRatio: { ...size, id: null },
      spreads: [
        null,
        {
          id: 's1',
          images: [{ placeholderId: 'img1', imageId: 'p1', transform: { scale: 'big' } }, 7],
          spreadBackgroundData: { imagePath: '/b.jpg', transform: null },
        },
        { id: 's1' },
      ],
      images: [photo, { id: 'p2' }],
      customTemplates: { s1: 'none' },
    }),
  );
  expect(dropped).toBe(5);
  const transform = { scale: 1, focalX: 0.5, focalY: 0.5, rotation: 0 };
  expect(data.spreads).toEqual([
    {
      id: 's1',
      templateId: '__blank__',
      images: [{ placeholderId: 'img1', imageId: 'p1', transform }],
      spreadBackgroundData: { imagePath: '/b.jpg', transform },
    },
  ]);
  expect(data.aspectRatio.id).toBe('');
  expect(data.images).toEqual([photo]);
});

test('two frames of one id become two again, each with its photo', () => {
  const [twins, other] = [[box('img1'), { ...box('img1'), x: 0.5 }], { ...box('img1_dup2'), x: 0.8 }];
  const images = [{ placeholderId: 'img1' }, { placeholderId: 'img1', imageId: 'p1' }, { placeholderId: 'img1_dup2' }];
  const opened = prepareLoadedProject(file({ spreads: [{ id: 's1', images }], images: [photo], customTemplates: { s1: [...twins, other] } }));
  expect(opened).toMatchObject({ success: true, dropped: 0 });
  const { layout, images: placements } = (opened as PreparedProject).project.spreads[0]!;
  expect(layout?.map(({ id, x }) => [id, x])).toEqual([
    ['img1', 0.1],
    ['img1_dup3', 0.5],
    ['img1_dup2', 0.8],
  ]);
  expect(placements).toEqual([{ placeholderId: 'img1' }, { placeholderId: 'img1_dup3', imageId: 'p1' }, { placeholderId: 'img1_dup2' }]);
});

test('fields that the editor would stumble over are left out, or take their defaults', () => {
  const spreads = [
    {
      id: 'constructor',
      backgroundColor: 7,
      images: [{ placeholderId: 'img1', colorFill: 'red', transform: { scale: 1e308 } }],
      spreadBackgroundData: { originalPath: 4 },
    },
  ];
  const opened = prepareLoadedProject(file({ spreads, images: [{ ...photo, naturalWidth: 'wide' }], customTemplates: { s1: [{ ...box('img1'), x: 1e308 }] } }));
  expect(opened).toMatchObject({ success: true, dropped: 1 });
  const { project } = opened as PreparedProject;
  const transform = { scale: 1, focalX: 0.5, focalY: 0.5, rotation: 0 };
  expect(project.spreads).toEqual([
    { id: 'constructor', templateId: '__blank__', images: [{ placeholderId: 'img1', transform }], spreadBackgroundData: { imagePath: null } },
  ]);
  expect(project.images).toEqual([photo]);
});

test('a gap beside which no photo has room is narrowed', () => {
  expect(projectFromData(file({ imageGap: 1e308 })).imageGap).toBeLessThan(size.widthPt);
});

test('settings beyond what the settings panel offers come back into its range', () => {
  expect(projectFromData(file({ projectBleed: 99, imageBorderSize: 500 }))).toMatchObject({ projectBleed: 0.3, imageBorderSize: 15 });
});

test('what the host writes for a new project is told from a damaged file', () => {
  expect([isNewProjectStub({ images: [], spreads: [], imageGap: 2 }), isNewProjectStub({ images: [photo], spreads: [], imageGap: 2 })]).toEqual([true, false]);
});
