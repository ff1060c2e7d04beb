import type { TextOverlay, TextRun } from '../../types/text';
import { isRecord } from '../records';
import { fontFaceName, resolveFontVariant } from './fontCatalog';
import { typedFontFamily } from './fontFaces';
import { effectPreviewStyle } from './printFinishes';
import { normalizeTextEffect } from './textOverlays';
import { resolveRunStyle, runHasNoStyle, sameRunStyle } from './textRuns';

/** Style properties of a page element, by their names in scripts. */
export type RunLook = Readonly<Record<string, string>>;

/** Fills an element in which text is typed: one piece for each run, which carries its style along through every edit. */
export function writeRunsToEditable(element: HTMLElement, content: string, runs: readonly TextRun[] | undefined, lookOf: (run: TextRun) => RunLook): void {
  element.replaceChildren(...(runs?.length ? runs.map(run => pieceOf(run, lookOf(run))) : [content]));
}

function pieceOf(run: TextRun, look: RunLook): Node {
  if (runHasNoStyle(run) && Object.keys(look).length === 0) return document.createTextNode(run.text);
  const span = document.createElement('span');
  const { text, fontFamily, fontSize, color, effect, bold, italic, underline } = run;
  const data = { run: true, font: fontFamily, size: fontSize, color, effect: effect === undefined ? undefined : JSON.stringify(effect), bold, italic, underline };
  for (const [key, value] of Object.entries(data)) if (value !== undefined) span.dataset[key] = String(value);
  Object.assign(span.style, look);
  span.textContent = text;
  return span;
}

/** What stands in the element now. Pieces that the browser has cut, joined or nested keep the style of the piece that they were in. */
export function readRunsFromEditable(element: HTMLElement): { content: string; runs: TextRun[] } {
  const runs: TextRun[] = [];
  read(element, {});
  return { content: runs.map(({ text }) => text).join(''), runs };

  function read(parent: Node, style: Omit<TextRun, 'text'>): void {
    for (const node of parent.childNodes) {
      if (node instanceof Text) append(node.data.replaceAll('\u00a0', ' '), style);
      else if (node.nodeName === 'BR') append('\n', style);
      else read(node, node instanceof HTMLElement && node.dataset.run === 'true' ? { ...style, ...styleOf(node.dataset) } : style);
    }
  }
  function append(text: string, style: Omit<TextRun, 'text'>): void {
    const last = runs.at(-1);
    if (text === '') return;
    if (last && sameRunStyle(last, style)) last.text += text;
    else runs.push({ text, ...style });
  }
}

function styleOf({ font, size, color, effect, bold, italic, underline }: DOMStringMap): Omit<TextRun, 'text'> {
  const fontSize = Number(size);
  const ownEffect = effect === undefined ? undefined : parseEffect(effect);
  return {
    ...(font && { fontFamily: font }),
    ...(Number.isFinite(fontSize) && fontSize > 0 && { fontSize }),
    ...(color && { color }),
    ...(ownEffect !== undefined && { effect: ownEffect }),
    ...(bold !== undefined && { bold: bold === 'true' }),
    ...(italic !== undefined && { italic: italic === 'true' }),
    ...(underline !== undefined && { underline: underline === 'true' }),
  };
}

function parseEffect(text: string): TextRun['effect'] {
  try {
    const value: unknown = JSON.parse(text);
    return value === null ? null : isRecord(value) ? normalizeTextEffect(value) : undefined;
  } catch {
    return undefined; // not ours: the piece has no finish of its own
  }
}

/** How a run looks while it is being typed, where it differs from the rest of its text. `pageHeightPx`: of the page on screen. */
export function runEditorCss({ style }: Pick<TextOverlay, 'style'>, run: TextRun, pageHeightPx: number): RunLook {
  const { fontFamily, fontSize, color, bold, italic, underline, effect } = resolveRunStyle(run, style);
  const { definition, variant } = resolveFontVariant(fontFamily, bold, italic);
  const hasOwnFace = run.fontFamily !== undefined || run.bold !== undefined || run.italic !== undefined;
  const fontSizePx = (fontSize / 100) * pageHeightPx;
  return {
    ...(hasOwnFace && { fontFamily: typedFontFamily(fontFaceName(definition.family, variant)) }),
    ...(underline && { textDecoration: 'underline' }),
    ...(run.fontSize !== undefined && { fontSize: `${fontSizePx}px`, ...(style.letterSpacing !== 0 && { letterSpacing: `${style.letterSpacing}em` }) }),
    ...(effect
      ? effectPreviewStyle(effect, fontSizePx, color)
      : style.effect
        ? { color, backgroundImage: 'none', backgroundClip: 'border-box', textShadow: 'none' }
        : run.color !== undefined && { color }),
  };
}
