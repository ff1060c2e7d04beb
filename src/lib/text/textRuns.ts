import type { TextEffect, TextOverlay, TextRun, TextStyle } from '../../types/text';

/** What a run may set for itself; what it leaves out it takes from the style of its text. */
export const runStyleKeys = ['fontFamily', 'fontSize', 'color', 'effect', 'bold', 'italic', 'underline'] as const;
export type RunStyleKey = (typeof runStyleKeys)[number];
export type RunStyle = Omit<TextRun, 'text'>;

/** A change of style. A key that is there with `undefined` takes the runs' own value away. */
export type RunStylePatch = { [Key in RunStyleKey]?: RunStyle[Key] | undefined };

/** `null`: no effect, even where the text has one. Without one of its own a run takes the text's. */
function resolveEffectOverride(own: TextEffect | null | undefined, base: TextEffect | undefined): TextEffect | undefined {
  return own === null ? undefined : (own ?? base);
}

function effectCompareKey(effect: TextEffect | null | undefined): string {
  return effect === undefined ? 'inherit' : effect === null ? 'none' : JSON.stringify(effect);
}

export const runHasNoStyle = (run: TextRun): boolean => runStyleKeys.every(key => run[key] === undefined);

export function sameRunStyle(a: RunStyle, b: RunStyle): boolean {
  return runStyleKeys.every(key => (key === 'effect' ? effectCompareKey(a.effect) === effectCompareKey(b.effect) : a[key] === b[key]));
}

/** The style in which a run is shown. */
export function resolveRunStyle(run: RunStyle, style: TextStyle): Pick<TextStyle, RunStyleKey> {
  const { fontFamily, fontSize, color, bold, italic, underline } = style;
  const effect = resolveEffectOverride(run.effect, style.effect);
  const { effect: _own, ...own } = run;
  return { fontFamily, fontSize, color, bold, italic, underline, ...own, ...(effect && { effect }) };
}

/** Neighbours of one style become one run. Nothing when no run has a style: then the text needs no runs. */
export function mergeTextRuns(runs: readonly TextRun[]): TextRun[] | undefined {
  const merged: TextRun[] = [];
  for (const run of runs) {
    const last = merged.at(-1);
    if (run.text === '') continue;
    if (last && sameRunStyle(last, run)) last.text += run.text;
    else merged.push({ ...run });
  }
  return merged.every(runHasNoStyle) ? undefined : merged;
}

function scaleRunFontSizes(runs: readonly TextRun[], factor: number): TextRun[] {
  return runs.map(run => (run.fontSize === undefined ? { ...run } : { ...run, fontSize: run.fontSize * factor }));
}

function removeRunStyleKeys(runs: readonly TextRun[], keys: readonly RunStyleKey[]): readonly TextRun[] {
  if (keys.length === 0) return runs;
  return runs.map(run => patchRun(run, Object.fromEntries(keys.map(key => [key, undefined]))));
}

/** The style that all characters from `start` to `end` share; `null` where they differ. */
export interface RangeStyle {
  fontFamily: string | null;
  fontSize: number | null;
  color: string | null;
  bold: boolean | null;
  italic: boolean | null;
  underline: boolean | null;
  effect?: TextEffect | 'mixed';
}

export function summarizeRangeStyle(runs: readonly TextRun[], start: number, end: number, style: TextStyle): RangeStyle {
  const [first, ...others] = runs.filter((_, i) => spanOf(runs, i).end > start && spanOf(runs, i).start < end).map(run => resolveRunStyle(run, style));
  const shared = first ?? resolveRunStyle({}, style);
  const common = <Key extends Exclude<RunStyleKey, 'effect'>>(key: Key): TextStyle[Key] | null =>
    others.every(other => other[key] === shared[key]) ? shared[key] : null;
  const hasOneEffect = others.every(({ effect }) => effectCompareKey(effect) === effectCompareKey(shared.effect));
  const effect = hasOneEffect ? shared.effect : 'mixed';
  return {
    fontFamily: common('fontFamily'),
    fontSize: common('fontSize'),
    color: common('color'),
    bold: common('bold'),
    italic: common('italic'),
    underline: common('underline'),
    ...(effect && { effect }),
  };
}

/** Changes the style of the characters from `start` to `end` and of no others. */
export function applyStyleToRange(runs: readonly TextRun[], start: number, end: number, patch: RunStylePatch): TextRun[] | undefined {
  const changed = runs.flatMap((run, i) => {
    const span = spanOf(runs, i);
    const from = Math.max(0, start - span.start);
    const to = Math.min(run.text.length, end - span.start);
    if (from >= to) return [run];
    const part = (text: string): TextRun => ({ ...run, text });
    return [part(run.text.slice(0, from)), patchRun(part(run.text.slice(from, to)), patch), part(run.text.slice(to))];
  });
  return mergeTextRuns(changed);
}

/** The style of the character at a place; behind the last one, of that. */
export function styleAt(runs: readonly TextRun[], place: number): RunStyle {
  const { text: _text, ...style } = runs.find((_, i) => spanOf(runs, i).end > place) ?? runs.at(-1) ?? { text: '' };
  return style;
}

/** Other characters in place of those from `start` to `end`. */
export function replaceCharacters(runs: readonly TextRun[], start: number, end: number, characters: TextRun): TextRun[] | undefined {
  return mergeTextRuns([...sliceRuns(runs, 0, start), characters, ...sliceRuns(runs, end, Infinity)]);
}

function sliceRuns(runs: readonly TextRun[], from: number, to: number): TextRun[] {
  return runs.map((run, i) => {
    const { start } = spanOf(runs, i);
    return { ...run, text: run.text.slice(Math.max(0, from - start), Math.max(0, to - start)) };
  });
}

/** The runs of a text that was cut at its end; nothing when they are of another text. */
export function trimRunsToContent(runs: readonly TextRun[] | undefined, content: string): TextRun[] | undefined {
  if (
    !runs
      ?.map(({ text }) => text)
      .join('')
      .startsWith(content)
  )
    return undefined;
  return mergeTextRuns(sliceRuns(runs, 0, content.length));
}

/** What all characters of a text have in common is the style of the text itself, by which its toolbar and its empty lines go. */
export function withCommonStyle(text: TextOverlay): TextOverlay {
  const { runs: before, ...rest } = text;
  const [first, ...others] = before ?? [];
  const common = runStyleKeys.filter(key => first?.[key] !== undefined && others.every(run => sameRunStyle({ [key]: run[key] }, { [key]: first[key] })));
  if (!before || common.length === 0) return text;
  const own = Object.fromEntries(common.map(key => [key, first![key]]));
  const style = Object.fromEntries(Object.entries({ ...text.style, ...own }).filter(([, value]) => value !== null)) as unknown as TextStyle;
  const runs = mergeTextRuns(removeRunStyleKeys(before, common));
  return { ...rest, ...(runs && { runs }), style };
}

/** What becomes of the runs when the whole text gets another style: sizes keep their proportion, the rest gives way to it. */
export function restyleRunsForElement(runs: readonly TextRun[], change: RunStylePatch, oldSize: number): TextRun[] | undefined {
  const { fontSize } = change;
  const scaled = fontSize !== undefined && oldSize > 0 ? scaleRunFontSizes(runs, fontSize / oldSize) : runs;
  const replaced = runStyleKeys.filter(key => key !== 'fontSize' && (key === 'effect' ? 'effect' in change : change[key] !== undefined));
  return mergeTextRuns(removeRunStyleKeys(scaled, replaced));
}

function patchRun(run: TextRun, patch: RunStylePatch): TextRun {
  const changed = Object.entries({ ...run, ...patch }).filter(([, value]) => value !== undefined);
  return Object.fromEntries(changed) as unknown as TextRun;
}

function spanOf(runs: readonly TextRun[], index: number): { start: number; end: number } {
  const start = runs.slice(0, index).reduce((total, { text }) => total + text.length, 0);
  return { start, end: start + runs[index]!.text.length };
}
