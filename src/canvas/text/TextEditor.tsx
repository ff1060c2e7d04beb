import { useLayoutEffect, useRef } from 'react';
import { effectPreviewStyle } from '../../lib/text/printFinishes';
import { typedFontFamily } from '../../lib/text/fontFaces';
import { canvasFontString } from '../../lib/text/textSegments';
import type { TextLayout } from '../../lib/text/textLayout';
import { useProject } from '../../project/useProject';
import { pt } from '../../spread/pageStyles';
import type { TextOverlay } from '../../types/text';
import { useCanvas, useCanvasState } from '../canvas';

interface TextEditorProps {
  text: TextOverlay;
  spreadId: string;
  layout: TextLayout;
}

/** A text while one types in it, where it stands and as it looks. */
export function TextEditor({ text, spreadId, layout }: TextEditorProps) {
  const { texts: tools } = useCanvas();
  const element = useRef<HTMLDivElement>(null);
  const widthPx = useCanvasState(state => state.widthPx);
  const spreadWidthPt = useProject(({ bookSize }) => 2 * bookSize.widthPt);
  const fontSizePx = (layout.fontSizePt * widthPx) / spreadWidthPt;
  const { style } = text;
  const { effect, color } = style;

  useLayoutEffect(() => {
    const layer = element.current!.closest('[data-text-layer]')!;
    return tools.typeIn(element.current!, { spreadId, textId: text.id }, () => layer.clientHeight);
  }, [tools, spreadId, text.id]);
  useLayoutEffect(() => tools.typing?.resize(), [tools, widthPx]);

  return (
    <div
      className="pointer-events-auto absolute z-1 outline-[1.5px] outline-accent"
      style={{ left: pt(layout.centerXPt), top: pt(layout.centerYPt), transform: `translate(-50%, -50%) rotate(${layout.rotationDeg}deg)`, opacity: style.opacity }}
      data-text-id={text.id}
      onPointerDown={event => event.stopPropagation()}
    >
      <div
        ref={element}
        role="textbox"
        aria-multiline
        aria-label="Text"
        contentEditable="plaintext-only"
        suppressContentEditableWarning
        spellCheck={false}
        className="relative cursor-text break-words outline-none"
        style={{
          top: baselineShift(layout, fontSizePx),
          width: style.autoWidth ? 'max-content' : pt(layout.blockWidthPt),
          minWidth: '0.5em',
          minHeight: `${style.lineHeight || 1.2}em`,
          whiteSpace: style.autoWidth ? 'pre' : 'pre-wrap',
          fontFamily: typedFontFamily(layout.cssFamily),
          fontSize: pt(layout.fontSizePt),
          fontWeight: 'normal',
          lineHeight: style.lineHeight || 1.2,
          letterSpacing: `${style.letterSpacing}em`,
          textAlign: style.textAlign,
          unicodeBidi: 'plaintext', // each line begins at the side of its script, as when it is drawn
          textRendering: 'geometricPrecision',
          color,
          ...(effect && effectPreviewStyle(effect, fontSizePx, color)),
          caretColor: color,
        }}
      />
    </div>
  );
}

let context: CanvasRenderingContext2D | null = null;

/** How many pixels the browser puts its lines above those that are drawn: it centres each font by its own measures, in whole pixels. */
function baselineShift({ cssFamily }: TextLayout, fontSizePx: number): number {
  context ??= document.createElement('canvas').getContext('2d');
  if (!context) return 0;
  context.font = canvasFontString(cssFamily, 100);
  const { fontBoundingBoxAscent, fontBoundingBoxDescent } = context.measureText('x');
  const [ascent, descent] = [fontBoundingBoxAscent, fontBoundingBoxDescent].map(part => Math.round((part * fontSizePx) / 100)) as [number, number];
  return 0.35 * fontSizePx - (ascent - descent) / 2;
}
