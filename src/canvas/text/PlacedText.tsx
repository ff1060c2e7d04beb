import { useCallback } from 'react';
import type { TextLayout } from '../../lib/text/textLayout';
import { useEditorView } from '../../project/editorView';
import type { SheetSize } from '../../spread/pageStyles';
import { TextPicture } from '../../spread/TextPicture';
import type { TextOverlay } from '../../types/text';
import { useCanvas } from '../canvas';
import { followText } from './followText';

/** What will be printed of a text. It follows the user's hand, and gives way to the letters that are being typed. */
export function PlacedText({ text, spreadId, ...sheet }: SheetSize & { text: TextOverlay; spreadId: string }) {
  const { texts: tools } = useCanvas();
  const isTyped = useEditorView(({ mode }) => mode.name === 'text' && mode.isTyping && mode.textId === text.id);
  const follow = useCallback(
    (draw: (layout: TextLayout, options: { isMoving: boolean }) => void) => followText(tools, { spreadId, textId: text.id }, draw),
    [tools, spreadId, text.id],
  );
  return (
    <div className={isTyped ? 'hidden' : 'contents'}>
      <TextPicture text={text} follow={follow} {...sheet} />
    </div>
  );
}
