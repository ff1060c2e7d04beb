import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openBook } from '../../../../test/book';
import { ask, okButton } from '../../../project/questions';
import { QuestionDialog } from './QuestionDialog';

beforeEach(() => localStorage.clear());

test('what is only told comes back until a button is pressed with the box ticked', async () => {
  const store = openBook([]);
  const tell = () => ask(store, { title: 'Overlapping Placeholders', text: 'They overlap.', dismissible: 'overlaps', buttons: [okButton] });
  for (const close of ['{Escape}', '{Enter}']) {
    const answer = tell();
    const [question] = store.view.getState().questions;
    const screen = await render(<QuestionDialog question={question!} />);
    await screen.getByText("Don't show this again").click();
    await userEvent.keyboard(close);
    expect(await answer).toBe('no');
    await screen.unmount();
  }
  expect(await tell()).toBe('no');
  expect(store.view.getState().questions).toEqual([]);
});
