/**
 * When a drag comes upon an element, the browser asks with an event of its own whether it may be dropped there, and goes by that
 * answer if the user lets go right then. From this call on, whoever takes drops answers it with what it says to `dragover`.
 */
export function answerEnteredDrags(): void {
  addEventListener('dragenter', event => event.target?.dispatchEvent(new DragEvent('dragover', event)) === false && event.preventDefault(), { capture: true });
}
