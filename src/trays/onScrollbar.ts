/** Whether a press is on the scrollbar of what it hits: it scrolls, and selects nothing. */
export function isOnScrollbar({ target, clientX, clientY }: Pick<PointerEvent, 'target' | 'clientX' | 'clientY'>): boolean {
  const { clientLeft, clientTop, clientWidth, clientHeight } = target as Element; // without the scrollbars; 0 for letters in a line
  const { left, top } = (target as Element).getBoundingClientRect();
  return clientWidth > 0 && (clientX - left - clientLeft >= clientWidth || clientY - top - clientTop >= clientHeight);
}
