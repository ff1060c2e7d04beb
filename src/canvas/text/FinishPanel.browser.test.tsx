import { useState } from 'react';
import { page, userEvent } from 'vitest/browser';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { finishPresets } from '../../lib/text/printFinishes';
import type { TextEffect } from '../../types/text';
import { FinishPanel } from './FinishPanel';

test.each([
  { finish: 'gloss', left: 'none' },
  { finish: 'letterpress', left: 'deboss' },
])('$finish without its gloss leaves $left', async ({ finish, left }) => {
  const shown: (TextEffect | undefined)[] = [];
  function Panel() {
    const [effect, setEffect] = useState<TextEffect | undefined>({ ...finishPresets.find(({ id }) => id === finish)!.make(), gloss: 0.5 });
    shown.push(effect);
    return <FinishPanel effect={effect} isCover onChange={setEffect} />;
  }
  await render(<Panel />);
  (page.getByRole('slider', { name: 'Gloss / Spot UV' }).element() as HTMLElement).focus();
  await userEvent.keyboard('{Home}');
  await expect.poll(() => shown.at(-1)?.relief ?? 'none').toBe(left);
  expect(shown.at(-1)?.gloss ?? 0).toBe(0);
  expect(shown.at(-1) === undefined).toBe(left === 'none');
});
