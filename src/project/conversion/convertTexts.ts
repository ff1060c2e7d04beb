import { clamp } from '../../lib/records';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { TextOverlay } from '../../types/text';
import { shapeOfCover } from '../derived';

/** Half an em: what a letter takes up in most fonts. */
const usualLetterWidth = 0.5;

/**
 * The texts of a spread for another page. They grow or shrink with it as far as both its sides allow, so their lines break where
 * they did, and what kept the safety margin still does. Page numbers have a place of their own.
 */
export function convertTexts(spread: Spread, from: Project, to: Project): Spread {
  if (!spread.texts) return spread;
  return { ...spread, texts: spread.texts.map(text => (text.autoPageNumber ? text : keepInside(scaleText(text), text))) };

  function scaleText(text: TextOverlay): TextOverlay {
    const { style, runs } = text;
    const across = to.bookSize.widthPt / from.bookSize.widthPt;
    const down = to.bookSize.heightPt / from.bookSize.heightPt;
    const scale = Math.min(isOnSpine(text) ? spineIn(to) / spineIn(from) : across, down);
    const width = (style.width * scale) / across;
    // the edge at which its lines begin stays where it was
    const shift = { left: width - style.width, center: 0, right: style.width - width }[style.textAlign] / 2;
    return {
      ...text,
      ...(runs && { runs: runs.map(run => (run.fontSize === undefined ? run : { ...run, fontSize: (run.fontSize * scale) / down })) }),
      style: { ...style, width, x: isTurned(text) ? style.x : style.x + shift, fontSize: (style.fontSize * scale) / down },
    };
  }

  function isOnSpine({ style }: TextOverlay): boolean {
    return spread.isCover === true && style.x === 50;
  }

  function spineIn(project: Project): number {
    return shapeOfCover(project, spread.coverConfig).spineWidthIn || 1;
  }

  function keepInside(text: TextOverlay, before: TextOverlay): TextOverlay {
    const [boxBefore, box] = [boxOf(before, from), boxOf(text, to)];
    const [safeBefore, safe] = [marginsPct(from), marginsPct(to)];
    const { x, y } = text.style;
    const place = {
      x: isOnSpine(text) ? x : within(x, box.width, safe.x, isInside(before.style.x, boxBefore.width, safeBefore.x)),
      y: within(y, box.height, safe.y, isInside(before.style.y, boxBefore.height, safeBefore.y)),
    };
    return { ...text, style: { ...text.style, ...place } };
  }
}

function isInside(middle: number, length: number, margin: number): boolean {
  return middle - length / 2 >= margin - 0.1 && middle + length / 2 <= 100.1 - margin;
}

function within(middle: number, length: number, margin: number, wasInside: boolean): number {
  const nearest = margin + length / 2;
  return wasInside && nearest <= 50 ? clamp(middle, nearest, 100 - nearest) : middle;
}

function isTurned({ style }: TextOverlay): boolean {
  return style.rotation % 180 !== 0;
}

/** In percent of the spread, about as large as the text will be: only a page that has its fonts can measure it. */
function boxOf({ content, style }: TextOverlay, { bookSize }: Project): { width: number; height: number } {
  const [spreadWidth, pageHeight] = [2 * bookSize.widthPt, bookSize.heightPt];
  const width = (style.width / 100) * spreadWidth;
  const fontSize = (style.fontSize / 100) * pageHeight;
  const linesOf = (paragraph: string): number =>
    style.autoWidth || !(width > 0) ? 1 : Math.max(1, Math.ceil((paragraph.length * usualLetterWidth * fontSize) / width));
  const lines = content.split('\n').reduce((total, paragraph) => total + linesOf(paragraph), 0);
  const height = lines * fontSize * style.lineHeight;
  const angle = (style.rotation * Math.PI) / 180;
  const [cosine, sine] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  return { width: ((width * cosine + height * sine) / spreadWidth) * 100, height: ((width * sine + height * cosine) / pageHeight) * 100 };
}

function marginsPct({ bookSize, projectBleed, projectSafetyMargin }: Project): { x: number; y: number } {
  const marginPt = 72 * (projectBleed + projectSafetyMargin);
  return { x: (marginPt / (2 * bookSize.widthPt)) * 100, y: (marginPt / bookSize.heightPt) * 100 };
}
