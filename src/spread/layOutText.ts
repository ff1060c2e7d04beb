import { loadOverlayFontFaces } from '../lib/text/letterFaces';
import { layoutTextOverlay, type TextLayout } from '../lib/text/textLayout';
import type { SpreadPicture, TextLayer } from './picture';

/** For print: the lines of a text once its fonts have loaded, also in a worker. */
export async function layOutText({ text }: TextLayer, { widthPt, heightPt }: SpreadPicture): Promise<TextLayout> {
  await loadOverlayFontFaces([text]);
  return layoutTextOverlay(text, widthPt, heightPt);
}
