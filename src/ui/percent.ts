import type { CSSProperties } from 'react';

/** A fraction of the element around it. */
export function percent(fraction: number): string {
  return `${100 * fraction}%`;
}

export function boxInPercent({ x, y, width, height }: Record<'x' | 'y' | 'width' | 'height', number>): CSSProperties {
  return { left: percent(x), top: percent(y), width: percent(width), height: percent(height) };
}
