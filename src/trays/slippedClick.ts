/** Who moves further than this while pressing means to drag. */
export const dragPx = 6;

/** The browser takes a click that slips a little for a drag. Such a one still counts when it ends where it began, without a way in between. */
export function whenOnlySlipped(start: DragEvent, click: () => void): void {
  const watching = new AbortController();
  const { signal } = watching;

  function follow({ clientX, clientY }: DragEvent): void {
    if (Math.hypot(clientX - start.clientX, clientY - start.clientY) > dragPx) watching.abort();
  }

  function end(event: DragEvent): void {
    follow(event);
    if (signal.aborted) return;
    watching.abort();
    click();
  }

  addEventListener('dragover', follow, { capture: true, signal });
  addEventListener('dragend', end, { capture: true, signal });
}
