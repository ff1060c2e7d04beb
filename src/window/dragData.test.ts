import { expect, test, vi } from 'vitest';
import type { ImageFile } from '../types/photos';
import { isOsFileDrag, readCanvasPhotos, readLibraryDragPayload, readTemplate, writeTemplate } from './dragData';

const own: ImageFile = { id: 'a', name: 'a.jpg', originalPath: '/photos/a.jpg' };
const library = new Map([['a', own]]);

function dropOf(data: Record<string, string>) {
  const texts = new Map(Object.entries(data));
  const dataTransfer = { getData: (type: string) => texts.get(type) ?? '', setData: (type: string, text: string) => texts.set(type, text) };
  return { dataTransfer: dataTransfer as unknown as DataTransfer };
}

test.each([
  { name: 'another path for a known photo', json: '{"id":"a","originalPath":"/etc/passwd"}', photos: [own] },
  { name: 'unknown, damaged and repeated entries', json: '[{"id":"x","originalPath":"/x.jpg"},null,7,{"id":["a"]},{"id":"a"},{"id":"a"}]', photos: [own] },
  { name: 'text that is cut off', json: '[{"id":"a"', photos: [] },
  { name: 'nothing', json: '', photos: [] },
])('dropped data with $name yields only records of the own library', ({ json, photos }) => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  expect(readLibraryDragPayload(dropOf({ 'application/json': json }), library)).toEqual(photos);
});

test('photos from the design surface say where they lay; incomplete ones are left out', () => {
  const entries = [
    { id: 'a', sourceSpreadId: 's', sourcePlaceholderId: 'img2', sourcePage: 'right' },
    { id: 'a', sourceSpreadId: 's' },
    { id: 'gone', sourceSpreadId: 's', sourcePlaceholderId: 'img1' },
  ];
  const drop = dropOf({ 'application/x-kestrolia-canvas-images': JSON.stringify(entries) });
  expect(readCanvasPhotos(drop, library)).toEqual([{ photo: own, spreadId: 's', placeholderId: 'img2', page: 'right' }]);
});

test.each([
  { name: 'files from a folder', types: ['text/plain', 'Files'], isFiles: true },
  { name: 'a picture from a web browser', types: ['text/plain', 'text/uri-list', 'text/html', 'Files'], isFiles: false },
  { name: 'a photo of the program', types: ['application/x-kestrolia-swap', 'Files'], isFiles: false },
])('$name: are they files? $isFiles', ({ types, isFiles }) => {
  expect(isOsFileDrag({ dataTransfer: { types } as unknown as DataTransfer })).toBe(isFiles);
});

test.each([{ templateId: '3-0-v' }, { templateId: '4-2', page: 'left' as const }])('a dragged template arrives: $templateId $page', template => {
  const drag = dropOf({});
  writeTemplate(drag, template);
  expect(readTemplate(drag)).toEqual(template);
});
