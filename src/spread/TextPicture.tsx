import { memo, useLayoutEffect, useRef } from 'react';
import type { TextLayout } from '../lib/text/textLayout';
import type { TextOverlay } from '../types/text';
import type { SheetSize } from './pageStyles';
import { createTextPainter, type TextPainter } from './textPainter';
import { useTextLayout } from './useTextLayout';

interface TextPictureProps extends SheetSize {
  text: TextOverlay;
  /** For a text that changes under the user's hand: is handed what draws it at once, without React, and answers what ends that. */
  follow?: (draw: (layout: TextLayout, options: { isMoving: boolean }) => void) => () => void;
}

/** A text where it lies on its spread, inside an element that has `sheetStyle`. */
export const TextPicture = memo(function TextPicture({ text, follow, ...sheet }: TextPictureProps) {
  const layout = useTextLayout(text, sheet);
  const element = useRef<HTMLDivElement>(null);
  const painter = useRef<TextPainter>(undefined);

  useLayoutEffect(() => {
    painter.current = createTextPainter(element.current!);
    return () => painter.current?.stop();
  }, []);
  useLayoutEffect(() => {
    if (layout) painter.current?.show(layout);
  }, [layout]);
  useLayoutEffect(() => follow?.((next, options) => painter.current?.show(next, options)), [follow]);

  return <div ref={element} data-text-picture={text.id} className="pointer-events-none absolute" />;
});
