import { useCallback } from 'react';
import { useStore } from 'zustand';
import type { TextLayout } from '../../lib/text/textLayout';
import type { SheetSize } from '../../spread/pageStyles';
import { TextPicture } from '../../spread/TextPicture';
import type { TextOverlay } from '../../types/text';
import { useCanvas } from '../canvas';
import { followText } from './followText';

/** What will be printed of a text. It follows the user's hand and keys. */
export function PlacedText({ text, spreadId, ...sheet }: SheetSize & { text: TextOverlay; spreadId: string }) {
  const { texts: tools } = useCanvas();
  const typed = useStore(tools.state, state => (state.typed?.text.id === text.id ? state.typed.text : undefined));
  const follow = useCallback(
    (draw: (layout: TextLayout, options: { isMoving: boolean }) => void) => followText(tools, { spreadId, textId: text.id }, draw),
    [tools, spreadId, text.id],
  );
  return <TextPicture text={typed ?? text} follow={follow} {...sheet} />;
}
