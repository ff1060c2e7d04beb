import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { onFontFace } from '../lib/text/fontFaces';
import { loadOverlayFontFaces, readyFaces } from '../lib/text/letterFaces';
import { createSteadyLayout, type TextLayout } from '../lib/text/textLayout';
import type { TextOverlay } from '../types/text';
import type { SheetSize } from './pageStyles';

/** The lines of a text on its spread, as soon as its fonts are there; until a new letter's font is, those it had before. */
export function useTextLayout(text: TextOverlay, { widthPt, heightPt }: SheetSize): TextLayout | undefined {
  const faces = useSyncExternalStore(onFontFace, () => readyFaces(text));
  const [layOut] = useState(createSteadyLayout);
  const [latest] = useState(createKeeper);
  useEffect(() => void loadOverlayFontFaces([text]), [text]);
  return useMemo(() => {
    if (faces === undefined || !(widthPt > 0 && heightPt > 0)) return latest();
    try {
      return latest(layOut(text, widthPt, heightPt, faces));
    } catch (cause) {
      console.error('Text layout failed for overlay', text.id, cause); // the others are shown all the same
      return undefined;
    }
  }, [text, widthPt, heightPt, faces, layOut, latest]);
}

function createKeeper(): (next?: TextLayout) => TextLayout | undefined {
  let last: TextLayout | undefined;
  return next => (last = next ?? last);
}
