import { expect, test, vi } from 'vitest';
import { createWindows } from './windows';

test('a page that the system opens in our browser is told of once; one that our own page opened only closes', () => {
  const onStrayPage = vi.fn();
  const windows = createWindows({ onStrayPage, areDevToolsAllowed: false } as unknown as Parameters<typeof createWindows>[0]);
  const hear = (method: string, targetInfo: object): void =>
    windows.handle({ method: `Target.${method}`, params: { targetInfo: { type: 'page', ...targetInfo } } });
  hear('targetCreated', { targetId: 'dock', url: 'chrome://newtab/' });
  hear('targetInfoChanged', { targetId: 'dock', url: 'chrome://newtab/' }); // on its way out
  hear('targetCreated', { targetId: 'link', url: '' });
  hear('targetInfoChanged', { targetId: 'link', url: 'https://example.com/' });
  hear('targetCreated', { targetId: 'popup', url: 'https://example.com/', openerId: 'project window' });
  expect(onStrayPage.mock.calls).toEqual([['chrome://newtab/'], ['https://example.com/']]);
});
