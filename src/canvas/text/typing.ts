import { notify } from '../../lib/notify';
import { isSame } from '../../lib/records';
import { readRunsFromEditable, runEditorCss, writeRunsToEditable } from '../../lib/text/editableRuns';
import { getEditableSelection, rangeFromOffsets, setEditableSelection } from '../../lib/text/editableSelection';
import { cleanText } from '../../lib/text/textOverlays';
import { textCharacterLimit } from '../../lib/text/textPresets';
import { applyStyleToRange, mergeTextRuns, type RangeStyle, replaceCharacters, type RunStylePatch, summarizeRangeStyle, trimRunsToContent } from '../../lib/text/textRuns';
import { fitted, restyled, type TextRef, type TextStyleChange, withText } from '../../project/changes/texts';
import type { ProjectStore } from '../../project/projectStore';
import type { TextOverlay, TextRun } from '../../types/text';

/** Typing that goes on without such a pause is taken back in one go. */
const pauseMs = 700;

/** So long after a key the project takes over what was typed; the first key counts at once. */
const storeAfterMs = 250;

const highlightName = 'ks-editing-range';

export interface CharacterRange {
  start: number;
  end: number;
}

/** The text at one moment of its editing. */
interface Moment {
  text: TextOverlay;
  selection: CharacterRange;
}

interface TypingNeeds {
  store: ProjectStore;
  at: TextRef;
  /** In which one types. It is shown in the style of the stored text. */
  element: HTMLElement;
  pageHeightPx(): number;
  /** Tells which characters are selected, and their common style. */
  onSelect(range: RangeStyle | null): void;
  onEnd(): void;
}

export type Typing = ReturnType<typeof startTyping>;

/**
 * A text while it is typed. It has an undo of its own; for the project all of it is one step. What is typed reaches the project
 * after a short pause, so that the project is unsaved and every save and backup has it.
 */
export function startTyping(original: TextOverlay, { store, at, element, pageHeightPx, onSelect, onEnd }: TypingNeeds) {
  const listening = new AbortController();
  const step = {}; // names the undo step
  let text = original;
  /** Stays while a field of the toolbar has the focus. */
  let selection: CharacterRange = { start: 0, end: text.content.length };
  let moments: Moment[] = [{ text, selection }];
  let now = 0;
  let lastChangeMs = performance.now();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStored = true;
  let isUntouched = true;

  function write(): void {
    const { content, runs, style } = text;
    const pieces = runs ?? (style.underline ? [{ text: content }] : undefined); // only pieces can show their underline
    writeRunsToEditable(element, content, pieces, run => runEditorCss(text, run, pageHeightPx()));
  }

  /** The spread has another size on screen. */
  function resize(): void {
    write();
    select(selection);
  }

  function read(): void {
    const typed = readRunsFromEditable(element);
    const { runs: _before, ...rest } = text;
    const runs = mergeTextRuns(typed.runs);
    text = { ...rest, content: typed.content, ...(runs && { runs }) };
  }

  /** The project takes over the text as it is. */
  function save(): void {
    clearTimeout(timer);
    timer = undefined;
    if (isStored) return;
    isStored = true;
    const clean = cleaned(text);
    store.change('Edit text', project => withText(project, at, () => fitted(project, clean)), { step });
  }

  function changed(): void {
    isStored = false;
    if (isUntouched) save();
    else timer ??= setTimeout(save, storeAfterMs);
    isUntouched = false;
  }

  /** Keeps the present text for undo, unless the last change was only just now. */
  function remember({ afterPause = false } = {}): void {
    const isGoingOn = afterPause && performance.now() - lastChangeMs < pauseMs;
    lastChangeMs = performance.now();
    if (isGoingOn || isSame(text, moments[now]!.text)) return;
    moments = [...moments.slice(0, now + 1), { text, selection }];
    now++;
  }

  function onInput(event?: Event): void {
    read();
    const isComposing = event instanceof InputEvent && event.isComposing;
    const isBare = [...element.childNodes].some(node => node instanceof Text && node.data !== '');
    if (text.style.underline && isBare && !isComposing) {
      const caret = getEditableSelection(element);
      write();
      if (caret) select(caret);
    }
    remember({ afterPause: true });
    changed();
  }

  function undo(): void {
    remember();
    if (now > 0) restore(moments[--now]!);
  }

  function redo(): void {
    remember();
    if (now < moments.length - 1) restore(moments[++now]!);
  }

  function restore(moment: Moment): void {
    text = moment.text;
    lastChangeMs = performance.now();
    write();
    const end = text.content.length;
    const { start, end: last } = moment.selection;
    select({ start: Math.min(start, end), end: Math.min(last, end) });
    isStored = false;
    save(); // the element takes its look from the stored style
  }

  function select(range: CharacterRange): void {
    selection = range;
    if (hasFocus() || isNothingFocused()) focus();
    tellSelection();
  }

  /** The keys go to the text again, where they went before. */
  function focus(): void {
    element.focus({ preventScroll: true }); // which puts the caret at the start
    setEditableSelection(element, selection.start, selection.end);
  }

  function tellSelection(): void {
    const range = selectedRange();
    onSelect(range && summarizeRangeStyle(text.runs ?? [{ text: text.content }], range.start, range.end, text.style));
    CSS.highlights.delete(highlightName);
    if (range && !hasFocus()) CSS.highlights.set(highlightName, new Highlight(rangeFromOffsets(element, range.start, range.end)));
  }

  function onSelectionChange(): void {
    if (hasFocus()) selection = getEditableSelection(element) ?? selection;
    tellSelection();
  }

  function selectedRange(): CharacterRange | null {
    return selection.start < selection.end ? selection : null;
  }

  /** The browser would drop line feeds. */
  function insert(characters: string): void {
    remember();
    const { start, end: last } = getEditableSelection(element) ?? selection;
    const { content } = text;
    const runs = replaceCharacters(text.runs ?? [{ text: content }], start, last, characters);
    selection = { start: start + characters.length, end: start + characters.length };
    text = { ...text, content: content.slice(0, start) + characters + content.slice(last) };
    rewrite(runs);
  }

  function styleCharacters({ start, end }: CharacterRange, change: RunStylePatch): void {
    remember();
    rewrite(applyStyleToRange(text.runs ?? [{ text: text.content }], start, Math.min(end, text.content.length), change));
  }

  function styleAll(change: TextStyleChange): void {
    remember();
    text = restyled(store.project, text, change);
    rewrite(text.runs);
  }

  /** The text has changed by itself, not in the element. */
  function rewrite(runs: TextRun[] | undefined): void {
    const { runs: _before, ...rest } = text;
    text = { ...rest, ...(runs && { runs }) };
    isStored = false;
    save();
    write();
    select(selection);
    remember();
  }

  /** Ends the typing and stores its result. Without a text nothing stays. */
  function end(): void {
    if (listening.signal.aborted) return;
    listening.abort();
    stopListening();
    clearTimeout(timer);
    CSS.highlights.delete(highlightName);
    onSelect(null);
    const final = finished(text);
    store.change('Edit text', project => withText(project, at, stored => {
      if (final.content.trim() === '') return undefined;
      const next = fitted(project, final);
      return isSame(next, stored) ? stored : next;
    }), { step });
    onEnd();
  }

  const stopListening = store.onInterruption(interruption => {
    if (interruption === 'saving') save();
    else if (typeof interruption === 'string') end();
  });

  function onPaste(event: ClipboardEvent): void {
    event.preventDefault();
    const pasted = cleanText(event.clipboardData?.getData('text/plain') ?? '');
    if (pasted) insert(pasted);
  }

  /** The browser's own undo knows nothing of styles; its menu may ask for it. */
  function onBeforeInput(event: InputEvent): void {
    if (event.inputType === 'historyUndo') undo();
    else if (event.inputType === 'historyRedo') redo();
    else return;
    event.preventDefault();
  }

  const { signal } = listening;
  element.addEventListener('input', onInput, { signal });
  element.addEventListener('beforeinput', onBeforeInput, { signal });
  element.addEventListener('paste', onPaste, { signal });
  document.addEventListener('selectionchange', onSelectionChange, { signal });
  for (const type of ['focusin', 'focusout']) document.addEventListener(type, () => queueMicrotask(() => !signal.aborted && tellSelection()), { signal });

  write();
  focus();

  return { at, undo, redo, end, selectedRange, styleCharacters, styleAll, focus, resize };

  function hasFocus(): boolean {
    return document.activeElement === element;
  }
}

function isNothingFocused(): boolean {
  return document.activeElement === null || document.activeElement === document.body;
}

/** The browser may have put accents beside their letters, and hands over what other programs do with lines. */
function cleaned(text: TextOverlay): TextOverlay {
  const { runs, ...rest } = text;
  const clean = runs && mergeTextRuns(runs.map(run => ({ ...run, text: cleanText(run.text) })));
  return { ...rest, content: clean ? clean.map(run => run.text).join('') : cleanText(text.content), ...(clean && { runs: clean }) };
}

/** Without empty lines at its end, and not longer than a text may be. */
function finished(text: TextOverlay): TextOverlay {
  const { runs, ...rest } = cleaned(text);
  const whole = rest.content.replace(/\n+$/, '');
  const content = whole.slice(0, textCharacterLimit).replace(/[\ud800-\udbff]$/, ''); // no half of an emoji
  if (whole.length > textCharacterLimit) notify('info', `Text limited to ${textCharacterLimit.toLocaleString()} characters per element`);
  const kept = trimRunsToContent(runs, content);
  return { ...rest, content, ...(kept && { runs: kept }) };
}
