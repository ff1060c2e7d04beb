import { createStore } from 'zustand/vanilla';
import { isSame } from '../../lib/records';
import { loadFontFamily } from '../../lib/text/fontFaces';
import { loadOverlayFontFaces } from '../../lib/text/letterFaces';
import { type RangeStyle, runStyleKeys } from '../../lib/text/textRuns';
import { findText, restyled, type TextRef, type TextStyleChange, withText } from '../../project/changes/texts';
import { createDraft } from '../../project/draft';
import type { ProjectStore } from '../../project/projectStore';
import { leaveMode, selectText } from '../../project/surfaceMode';
import { withRoom } from '../../project/textRoom';
import type { Project } from '../../types/openProject';
import type { TextOverlay } from '../../types/text';
import { doubleClickMs } from '../../ui/doubleClicks';
import { createDoublePress } from '../../ui/doublePress';
import { keyNames } from '../../ui/shortcutText';
import { handInTyped } from '../../window/handIn';
import { notify } from '../../window/notify';
import type { BoxChange } from './boxGesture';
import { type CharacterRange, startTyping, type Typing } from './typing';

/** What a gesture is making of a text. */
interface TextDraft extends BoxChange {
  at: TextRef;
}

interface TextToolsState {
  /** The common style of the selected characters, while some are. */
  range: RangeStyle | null;
  /** The text in which one types. The project has it a little later. */
  typed: { text: TextOverlay; selection: CharacterRange } | null;
}

/** Changes of style that follow each other sooner are one undo step. */
const stepMs = 800;

export type TextTools = ReturnType<typeof createTextTools>;

/** Everything that is done to the texts of the design surface. */
export function createTextTools(store: ProjectStore) {
  const state = createStore<TextToolsState>(() => ({ range: null, typed: null }));
  const draft = createDraft<TextDraft>(store, {
    label: 'Change text',
    apply: (project, { at, change }) =>
      withText(project, at, text => {
        const next = restyled(project, text, change);
        return isSame(next, text) ? text : next;
      }),
  });
  let typing: Typing | undefined;
  const endings = new WeakSet<Event>();
  let lastStyling: Promise<unknown> = Promise.resolve();
  let styleStep = {};
  let lastStyleMs = -Infinity;
  /** Changes of style that still wait for a font. */
  let waiting = 0;

  /** The text in hand. */
  function selected(): { at: TextRef; text: TextOverlay } | undefined {
    const { mode } = store.view.getState();
    if (mode.name !== 'text') return undefined;
    const at = { spreadId: store.currentSpreadId, textId: mode.textId };
    const text = findText(store.project, at);
    return text && { at, text };
  }

  function edit({ id, autoPageNumber }: TextOverlay): void {
    if (autoPageNumber) {
      return notify(
        'info',
        `Page numbers update automatically. Drag to slide one along its corner (${keyNames.alt}-drag moves freely), or restyle from the toolbar.`,
      );
    }
    selectText(store.view, id, { isTyping: true });
  }

  /** The field that takes the keys is there. Answers what ends the typing. */
  function typeIn(field: HTMLTextAreaElement, at: TextRef): () => void {
    const text = findText(store.project, at);
    if (!text) return () => undefined;
    const started = startTyping(text, {
      store,
      at,
      field,
      onShow: typed => state.setState({ typed }),
      onSelect: range => !isSame(range, state.getState().range) && state.setState({ range }),
      onEnd() {
        if (typing === started) typing = undefined;
        state.setState({ typed: null });
        const { mode } = store.view.getState();
        if (mode.name !== 'text' || mode.textId !== at.textId || !mode.isTyping) return;
        const { history: _ended, ...selectedMode } = mode;
        store.view.setState({ mode: { ...selectedMode, isTyping: false } });
      },
    });
    typing = started;
    const { mode } = store.view.getState();
    if (mode.name === 'text') store.view.setState({ mode: { ...mode, history: started } });
    return started.end;
  }

  /** Nothing is in hand any more; what was typed is stored, in a field of the toolbar too. */
  function letGo(): void {
    handInTyped();
    typing?.end();
    if (store.view.getState().mode.name === 'text') leaveMode(store.view);
  }

  /** A press elsewhere. One that ends the typing is no more than that: it doesn't move what it hits. */
  function letGoBy(press: Event): void {
    if (typing) endings.add(press);
    letGo();
  }

  /**
   * Changes the style of the selected characters, or of the whole text: at once, or when a new font has loaded, to the text as it is
   * by that time. Changes keep their order.
   */
  function style(change: TextStyleChange): void {
    const target = selected();
    if (!target) return;
    const { at } = target;
    const isOfCharacters = Object.keys(change).every(key => runStyleKeys.some(own => own === key));
    const range = isOfCharacters ? typing?.selectedRange() : null;
    const apply = (): void => {
      if (typing?.at.textId !== at.textId) return styleStored(at, change);
      if (range) typing.styleCharacters(range, { ...change, ...('effect' in change && { effect: change.effect ?? null }) });
      else typing.styleAll(change);
    };
    const loading = loadFaces(store.project, change, target.text);
    if (waiting === 0 && !loading) return apply();
    waiting++;
    lastStyling = Promise.all([lastStyling, loading]).then(() => {
      waiting--;
      apply();
    });
  }

  function styleStored(at: TextRef, change: TextStyleChange): void {
    lastStyleMs = performance.now();
    store.change('Change text', project => withText(project, at, text => withRoom(project, at.spreadId, restyled(project, text, change), text)), {
      step: styleStep,
    });
  }

  /** A slider that is held, and quick clicks one after the other, are one step. */
  function attach(): () => void {
    const stopSteps = store.onInterruption(interruption => {
      if (typeof interruption !== 'string' && performance.now() - lastStyleMs > stepMs) styleStep = {};
    });
    const stopWatching = store.state.subscribe(() => {
      const { mode } = store.view.getState();
      if (mode.name === 'text' && !selected()) store.view.setState({ mode: mode.over }); // undone, or deleted
    });
    return () => {
      stopSteps();
      stopWatching();
      typing?.end();
    };
  }

  return {
    store,
    state,
    draft,
    selected,
    edit,
    doublePress: createDoublePress(doubleClickMs), // the browser's own may slip by two pixels only, and counts a quick drag
    typeIn,
    letGo,
    letGoBy,
    hasEndedTyping: (press: Event): boolean => endings.has(press),
    style,
    attach,
    get typing() {
      return typing;
    },
  };
}

/**
 * All faces that the text may need after the change, if it needs others: also those of letters that its font lacks. Without its face,
 * text is measured and drawn in another.
 */
function loadFaces(project: Project, change: TextStyleChange, text: TextOverlay): Promise<unknown> | undefined {
  const { style, runs = [] } = text;
  if (change.fontFamily === undefined && change.bold === undefined && change.italic === undefined) return undefined;
  const families = change.fontFamily === undefined ? [style, ...runs].flatMap(({ fontFamily }) => fontFamily ?? []) : [change.fontFamily];
  return Promise.all(families.map(loadFontFamily)).then(() => loadOverlayFontFaces([restyled(project, text, change)]));
}
