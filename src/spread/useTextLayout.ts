import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { loadOverlayFontFaces, onFontFace, readyFaces } from '../lib/text/fontFaces';
import { createSteadyLayout, type TextLayout } from '../lib/text/textLayout';
import type { TextOverlay } from '../types/text';
import type { SheetSize } from './pageStyles';

/** The lines of a text on its spread, as soon as its fonts are there. */
export function useTextLayout(text: TextOverlay, { widthPt, heightPt }: SheetSize): TextLayout | undefined {
  const faces = useSyncExternalStore(onFontFace, () => readyFaces(text));
  const [layOut] = useState(createSteadyLayout);
  useEffect(() => void loadOverlayFontFaces([text]), [text]);
  return useMemo(() => {
    if (faces === undefined || !(widthPt > 0 && heightPt > 0)) return undefined;
    try {
      return layOut(text, widthPt, heightPt, faces);
    } catch (cause) {
      console.error('Text layout failed for overlay', text.id, cause); // the others are shown all the same
      return undefined;
    }
  }, [text, widthPt, heightPt, faces, layOut]);
}
