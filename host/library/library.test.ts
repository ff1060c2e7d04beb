import { expect, test, vi } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { boundsVisibleEnough, defaultBounds } from './libraryPlace';
import { createLibraryRelay } from './libraryRelay';
import { registerLibraryWindow } from './libraryWindow';

const main = { x: 0, y: 0, width: 1920, height: 1040 };
const second = { x: 1920, y: 0, width: 1024, height: 768 };

test.each([
  {
    name: 'on the other screen, in its middle',
    project: { x: 1950, y: 10, width: 900, height: 700 },
    screens: [main, second],
    expected: { x: 410, y: 120, width: 1100, height: 800 },
  },
  {
    name: 'no larger than that',
    project: { x: 100, y: 50, width: 1200, height: 800 },
    screens: [main, second],
    expected: { x: 1920, y: 0, width: 1024, height: 768 },
  },
  {
    name: 'beside the project window on a single screen',
    project: { x: 100, y: 50, width: 1200, height: 800 },
    screens: [main],
    expected: { x: 160, y: 110, width: 1100, height: 800 },
  },
  {
    name: 'inside the screen where that would overhang',
    project: { x: 900, y: 300, width: 1000, height: 700 },
    screens: [main],
    expected: { x: 820, y: 240, width: 1100, height: 800 },
  },
])('without a place of its own the window opens $name', ({ project, screens, expected }) => {
  expect(defaultBounds(project, screens)).toEqual(expected);
});

test('a stored place counts as long as half of it lies on one screen', () => {
  const half = { x: -500, y: 0, width: 1000, height: 700 };
  expect([half, { ...half, x: -501 }, null, { ...half, x: 0, width: 0 }].map(bounds => boundsVisibleEnough(bounds, [main]))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('a drag that never ends is over after a minute, and each window says only what is its to say', () => {
  vi.useFakeTimers();
  const host = createFakeHost();
  createLibraryRelay(host);
  const session = { kind: 'single' as const, imageIds: ['a'], images: [] };
  host.receive('library:drag-start', session, 'project');
  host.receive('library:action', { type: 'import-request' }, 'project');
  host.receive('library:drag-start', session, 'library');
  host.receive('library:drag-start', session, 'library');
  vi.advanceTimersByTime(59_999);
  expect(host.events.map(({ channel }) => channel)).toEqual(['library:drag-started', 'library:drag-started']);
  vi.advanceTimersByTime(1);
  expect(host.events.at(-1)?.channel).toBe('library:drag-ended');
  vi.useRealTimers();
});

test('a window whose screen is unplugged comes to one that is there; one that the user moves out of view stays', async () => {
  vi.useFakeTimers();
  let screens = [main, second];
  let place = { x: 2000, y: 100, width: 800, height: 600 };
  const screenInfos = () =>
    screens.map(({ x, y, width, height }) => ({ availLeft: x, availTop: y, availWidth: width, availHeight: height, isPrimary: x === 0 }));
  const moveTo = vi.fn(async (to: typeof place) => void (place = to));
  const project = {
    send: () => undefined,
    readPlace: async () => ({ x: 100, y: 50, width: 1200, height: 800 }),
    debug: async () => ({ screenInfos: screenInfos() }),
  };
  const windows = { getMainWindow: () => project, getLibraryWindow: () => (isOpen ? { readPlace: async () => place, moveTo } : undefined) };
  let isOpen = false;
  const desktop = { windows, library: { open: async () => void (isOpen = true), follow: () => undefined } };
  const host = createFakeHost();
  registerLibraryWindow(host, desktop as unknown as Parameters<typeof registerLibraryWindow>[1]);
  await host.request('library:open');

  place = { ...place, x: 2700 };
  await vi.advanceTimersByTimeAsync(5000);
  expect(moveTo).not.toHaveBeenCalled();
  screens = [main];
  await vi.advanceTimersByTimeAsync(5000);
  expect(moveTo.mock.calls).toEqual([[{ x: 160, y: 110, width: 1100, height: 800 }]]);
  vi.useRealTimers();
});

test('nobody calls the window to the front while it closes', async () => {
  const windows = { getMainWindow: () => ({}), getLibraryWindow: () => ({ bringForward: () => Promise.reject(new Error('No target with given id')) }) };
  const host = createFakeHost();
  registerLibraryWindow(host, { windows, library: { follow: () => undefined } } as unknown as Parameters<typeof registerLibraryWindow>[1]);
  expect(await host.request('library:open')).toMatchObject({ success: false });
});
