import { createStore, type StoreApi } from 'zustand/vanilla';
import type { BookDimension, PageTemplateInfo, PlaceholderRect, SpreadTemplate } from '../types/templates';

/** The spreads that templates are drawn on, in inches. */
export const templateEditorDimensions: Record<BookDimension, { width: number; height: number; label: string }> = {
  square: { width: 24, height: 12, label: 'Square Spread (12×12 pages)' },
  horizontal: { width: 24, height: 8, label: 'Horizontal Spread (12×8 pages)' },
  vertical: { width: 16, height: 12, label: 'Vertical Spread (8×12 pages)' },
};

/** Of the spread, or of the page while a page template is edited: the least that gestures leave of a placeholder. */
export const minPlaceholderSize = 0.05;

/** A handle is named by the edges that it moves. */
export type Handle = 'resize-nw' | 'resize-n' | 'resize-ne' | 'resize-e' | 'resize-se' | 'resize-s' | 'resize-sw' | 'resize-w';

/** Positions of the lines that a placeholder was just pulled to. */
export interface Guides {
  x: readonly number[];
  y: readonly number[];
  symmetricX: readonly number[];
  /** 0 the left side, 1 the right side. */
  marginRefX: readonly number[];
  /** 0 the top, 1 the bottom. */
  marginRefY: readonly number[];
}

export const noGuides: Guides = { x: [], y: [], symmetricX: [], marginRefX: [], marginRefY: [] };

const noPlaceholders: readonly PlaceholderRect[] = [];

/** The layout of a book's spread, as it was when the editor opened over it. */
export interface SpreadLayout {
  /** The built-in template that the spread has it from, if any. */
  origin: SpreadTemplate | undefined;
  /** What a new template with this layout would be called. */
  proposal: Pick<SpreadTemplate, 'id' | 'name' | 'classification'>;
}

export interface TemplateEditorState {
  dimension: BookDimension;
  /** The built-in templates that the filters leave. */
  templates: readonly SpreadTemplate[];
  /** Which of them is viewed. */
  templateIndex: number;
  /** The one that the editor was opened for; empty for none. */
  startTemplateId: string;
  /** Set while the layout of a spread is edited. */
  spreadLayout: SpreadLayout | null;
  /** "all", or a number of photos as text. */
  imageCountFilter: string;
  classificationFilter: string;
  searchText: string;
  /** Set while a page template is edited in place of a spread. */
  pageTemplateInfo: PageTemplateInfo | null;
  /** The whole edited list, or null while nothing is pending. */
  modifiedPlaceholders: readonly PlaceholderRect[] | null;
  selectedIndex: number;
  multiSelection: readonly number[];
  hoveredIndex: number;
  hoverMode: Handle | 'move' | 'none';
  guides: Guides;
  snapEnabled: boolean;
  normalizeThreshold: number;
  copiedDimensions: { width: number; height: number } | null;
  templateJsonText: string;
  undoSteps: readonly EditStep[];
  redoSteps: readonly EditStep[];
}

/** What was on the canvas, and whether it was the layout of a spread. */
type EditStep = Pick<TemplateEditorState, 'modifiedPlaceholders' | 'spreadLayout'>;

/** The template editor as its screen, canvas and tools share it. */
export interface TemplateEditor {
  state: StoreApi<TemplateEditorState>;
  /** What is on the canvas. Every tool and gesture reads this list and writes a whole new one with `edit`. */
  displayedPlaceholders: () => readonly PlaceholderRect[];
  /** Keeps the displayed placeholders as an undo step: before a tool or gesture changes anything. */
  saveState: () => void;
  edit: (placeholders: readonly PlaceholderRect[]) => void;
  undo: () => void;
  redo: () => void;
}

export function createTemplateEditor(start: Partial<TemplateEditorState>): TemplateEditor {
  const state = createStore<TemplateEditorState>(() => ({
    dimension: 'square',
    templates: [],
    templateIndex: 0,
    startTemplateId: '',
    spreadLayout: null,
    imageCountFilter: 'all',
    classificationFilter: 'all',
    searchText: '',
    pageTemplateInfo: null,
    modifiedPlaceholders: null,
    selectedIndex: -1,
    multiSelection: [],
    hoveredIndex: -1,
    hoverMode: 'none',
    guides: noGuides,
    snapEnabled: true,
    normalizeThreshold: 0.02,
    copiedDimensions: null,
    templateJsonText: '',
    undoSteps: [],
    redoSteps: [],
    ...start,
  }));

  function displayedPlaceholders(): readonly PlaceholderRect[] {
    const { modifiedPlaceholders, pageTemplateInfo, templates, templateIndex } = state.getState();
    return modifiedPlaceholders ?? pageTemplateInfo?.images ?? templates[templateIndex]?.images ?? noPlaceholders;
  }

  const currentStep = (): EditStep => ({ modifiedPlaceholders: displayedPlaceholders(), spreadLayout: state.getState().spreadLayout });

  function travel(from: 'undoSteps' | 'redoSteps', to: 'undoSteps' | 'redoSteps'): void {
    const now = state.getState();
    const step = now[from].at(-1);
    if (!step) return;
    state.setState({ [from]: now[from].slice(0, -1), [to]: [...now[to], currentStep()], ...step });
  }

  return {
    state,
    displayedPlaceholders,
    saveState: () => state.setState(({ undoSteps }) => ({ undoSteps: [...undoSteps, currentStep()], redoSteps: [] })),
    edit: placeholders => state.setState({ modifiedPlaceholders: placeholders }),
    undo: () => travel('undoSteps', 'redoSteps'),
    redo: () => travel('redoSteps', 'undoSteps'),
  };
}
