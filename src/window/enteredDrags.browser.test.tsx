import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { answerEnteredDrags } from './enteredDrags';

test('whoever takes a drag at its place takes it already when it comes upon an element', async () => {
  answerEnteredDrags();
  const { getByText } = await render(
    <p onDragOver={event => event.clientX > 50 && event.dataTransfer.types.includes('text/plain') && event.preventDefault()}>
      <b>photo</b>
    </p>,
  );
  const isTaken = (clientX: number) => {
    const dataTransfer = new DataTransfer();
    dataTransfer.setData('text/plain', 'a.jpg');
    const isUnanswered = getByText('photo')
      .element()
      .dispatchEvent(new DragEvent('dragenter', { bubbles: true, cancelable: true, dataTransfer, clientX }));
    return !isUnanswered;
  };
  expect([isTaken(40), isTaken(60)]).toEqual([false, true]);
});
