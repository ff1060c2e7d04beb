/**
 * Keeps the browser from enlarging the whole page, header and trays with it. Ctrl and the wheel do so, and a pinch on a
 * trackpad: that arrives as the same event without any key, so the wheel has to be listened to all the time.
 */
export function keepPageSize(): () => void {
  const refuse = (event: WheelEvent): void => {
    if (event.ctrlKey) event.preventDefault();
  };
  window.addEventListener('wheel', refuse, { passive: false });
  return () => window.removeEventListener('wheel', refuse);
}
