import { clsx } from 'clsx';
import type { ReactNode } from 'react';
import type { BookDimension } from '../types/templates';

const shapes: Record<BookDimension, string> = {
  square: 'h-[80%] w-[80%]',
  horizontal: 'h-[67.5%] w-[90%]',
  vertical: 'h-[90%] w-[67.5%]',
};

/** A page of the given shape, with words on it. */
export function ShapeBox({ shape, isSelected, children }: { shape: BookDimension; isSelected: boolean; children: ReactNode }) {
  return (
    <span
      className={clsx(
        'flex flex-col items-center justify-center rounded-sm border bg-field p-1.5 text-center shadow-sm transition-colors',
        shapes[shape],
        isSelected ? 'border-accent-text text-accent-text' : 'border-line-strong',
      )}
    >
      {children}
    </span>
  );
}

/** The square that holds it. */
const tile = 'grid shrink-0 place-items-center rounded-lg border transition-colors';
export const shapeTile = `${tile} size-[150px]`;
export const compactShapeTile = `${tile} size-30`;
export const selectedTile = 'border-accent-text bg-accent-soft';
