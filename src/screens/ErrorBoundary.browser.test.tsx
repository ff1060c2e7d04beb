import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { hostAnswers } from '../../test/hostAnswers';
import { ErrorBoundary } from './ErrorBoundary';

function Broken(): never {
  throw new Error('The spread has no pages');
}

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  { kept: true, text: 'Your project data has been auto-saved.' },
  { kept: false, text: 'The application encountered an unexpected error. Please reload to continue.' },
])('after an error the screen says what is true of the project (kept: $kept)', async ({ kept, text }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const logged: unknown[] = [];
  hostAnswers({ log: { warn: async () => undefined, error: async (...values) => void logged.push(...values) } });
  const screen = await render(
    <ErrorBoundary keepWork={async () => kept}>
      <Broken />
    </ErrorBoundary>,
  );
  await expect.element(screen.getByRole('button', { name: 'Reload App' })).toBeEnabled();
  await expect.element(screen.getByText(text)).toBeVisible();
  expect(logged).toContain('The spread has no pages');
});
