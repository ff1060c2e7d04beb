import { createStore, type StoreApi } from 'zustand/vanilla';
import { isSame } from '../lib/records';
import type { ImageFile } from '../types/photos';
import type { Project } from '../types/openProject';
import { createEditorView } from './editorView';

/** Steps kept for undo. They share their records with the project, so a step costs little. */
const maxUndoSteps = 200;

/** What undo doesn't touch: these fields keep their present value. */
const keptByUndo = [
  'bookSize', 'images', 'defaultSpreadBackground', 'savedCoverSpread', 'isEditingBackgroundForSpreadId',
  'linkedProofId', 'proofSpreadMapping', 'conversionReview',
] as const satisfies readonly (keyof Project)[];

/** The project as it was before a change, and the spread that was on screen. */
interface UndoStep {
  /** What the user did, as the interface may name it. */
  label: string;
  project: Project;
  currentSpreadId: string;
  /** The step also gives photos their earlier files back (after edited versions took their place). */
  restoresPhotoFiles: boolean;
}

export interface ProjectState {
  project: Project;
  currentSpreadId: string;
  undoSteps: readonly UndoStep[];
  redoSteps: readonly UndoStep[];
  /** Goes up with every change that a save must write. */
  revision: number;
  /** The revision that the file on disk holds. */
  savedRevision: number;
  /** Goes up with every undo and redo, so that slow work started before can drop its result. */
  undoGeneration: number;
}

export interface ChangeOptions {
  /** Changes with the same group, one after the other, are one undo step: a slider while it moves. */
  group?: string;
  /** Undo also gives photos their earlier files back. */
  restoresPhotoFiles?: boolean;
  /** The spread that is on screen after the change; undo goes back to the one before. */
  currentSpreadId?: string;
}

export type ProjectStore = ReturnType<typeof createProjectStore>;

/**
 * Holds the open project outside React. Records are replaced, never changed in place:
 * what a change doesn't touch stays the same object, is not drawn again and costs undo nothing.
 */
export function createProjectStore(project: Project, currentSpreadId = project.spreads[0]?.id ?? '') {
  const state: StoreApi<ProjectState> = createStore<ProjectState>(() => emptyHistory(project, currentSpreadId));
  const view = createEditorView();
  const gestures = new Set<() => void>();
  let openGroup: string | undefined;

  /** A user's change: one undo step, and the project is unsaved. Answers whether anything changed. */
  function change(label: string, update: (project: Project) => Project, options: ChangeOptions = {}): boolean {
    const before = state.getState();
    const after = update(before.project);
    const nextSpreadId = options.currentSpreadId ?? before.currentSpreadId;
    if (after === before.project && nextSpreadId === before.currentSpreadId) return false;
    const continues = options.group !== undefined && options.group === openGroup;
    openGroup = options.group;
    const step: UndoStep = {
      label,
      project: before.project,
      currentSpreadId: before.currentSpreadId,
      restoresPhotoFiles: options.restoresPhotoFiles ?? false,
    };
    state.setState({
      project: after,
      currentSpreadId: nextSpreadId,
      undoSteps: continues ? before.undoSteps : [...before.undoSteps.slice(1 - maxUndoSteps), step],
      redoSteps: [],
      revision: before.revision + 1,
    });
    return true;
  }

  /**
   * What the program does by itself: no undo step. `unsaved` says that a save should write it all the same
   * (a moved photo's new path); focal points and refitted crops leave a saved project saved.
   */
  function adjust(update: (project: Project) => Project, { unsaved = false } = {}): void {
    const before = state.getState();
    const after = update(before.project);
    if (after === before.project) return;
    state.setState({ project: after, ...(unsaved && { revision: before.revision + 1 }) });
  }

  /** What is true of the world and not of the book, such as where a photo's file lies, holds in every undo step too. */
  function adjustEverywhere(update: (project: Project) => Project): void {
    const { project, undoSteps, redoSteps, revision } = state.getState();
    const inStep = (step: UndoStep): UndoStep => ({ ...step, project: update(step.project) });
    state.setState({ project: update(project), undoSteps: undoSteps.map(inStep), redoSteps: redoSteps.map(inStep), revision: revision + 1 });
  }

  /** Ends a group, so that the next change is a step of its own even under the same name. */
  function endGroup(): void {
    openGroup = undefined;
  }

  /** For what changes under the user's hand and is stored when the hand rests: `finish` stores it now. Answers what ends that. */
  function onFinishGestures(finish: () => void): () => void {
    gestures.add(finish);
    return () => gestures.delete(finish);
  }

  /** Call before the project is read for good: to save it, or to ask whether it must be saved. Undo and redo do it themselves. */
  function finishGestures(): void {
    for (const finish of gestures) finish();
  }

  /** Goes back by one change that one can see: a step that leads to the same book is passed over. */
  function undo(): UndoStep | undefined {
    finishGestures();
    const { undoSteps, redoSteps } = state.getState();
    const step = undoSteps.at(-1);
    if (!step) return undefined;
    const hasChanged = restore(step, present => ({ undoSteps: undoSteps.slice(0, -1), redoSteps: [...redoSteps, present] }));
    return hasChanged ? step : undo();
  }

  function redo(): UndoStep | undefined {
    finishGestures();
    const { undoSteps, redoSteps } = state.getState();
    const step = redoSteps.at(-1);
    if (!step) return undefined;
    const hasChanged = restore(step, present => ({ undoSteps: [...undoSteps, present], redoSteps: redoSteps.slice(0, -1) }));
    return hasChanged ? step : redo();
  }

  /** Answers whether the book looks different now. */
  function restore(step: UndoStep, stacks: (present: UndoStep) => Pick<ProjectState, 'undoSteps' | 'redoSteps'>): boolean {
    const before = state.getState();
    openGroup = undefined;
    const kept = Object.fromEntries(keptByUndo.map(field => [field, before.project[field]])) as Pick<Project, (typeof keptByUndo)[number]>;
    const restored: Project = { ...step.project, ...kept };
    state.setState({
      project: step.restoresPhotoFiles ? { ...restored, images: withEarlierFiles(before.project.images, step.project.images) } : restored,
      currentSpreadId: step.currentSpreadId,
      ...stacks({ ...step, project: before.project, currentSpreadId: before.currentSpreadId }),
      revision: before.revision + 1,
      undoGeneration: before.undoGeneration + 1,
    });
    const hasTurned = step.currentSpreadId !== before.currentSpreadId;
    if (hasTurned) view.setState({ selectedSpreadIds: [step.currentSpreadId] });
    return hasTurned || !isSame(before.project, state.getState().project);
  }

  /** Another project takes the place of this one; its history starts anew. */
  function replace(next: Project, nextSpreadId = next.spreads[0]?.id ?? ''): void {
    openGroup = undefined;
    state.setState({ ...emptyHistory(next, nextSpreadId), undoGeneration: state.getState().undoGeneration + 1 }, true);
  }

  function showSpread(spreadId: string): void {
    if (state.getState().currentSpreadId !== spreadId) state.setState({ currentSpreadId: spreadId });
  }

  /** Call with the revision that was written, not with the present one: the user goes on working while a save runs. */
  function markSaved(revision: number): void {
    state.setState({ savedRevision: Math.max(revision, state.getState().savedRevision) });
  }

  state.subscribe((now, before) => {
    if (now.currentSpreadId !== before.currentSpreadId) view.setState({ selectedPlaceholderIds: [], hoveredPlaceholder: null, preview: null });
  });

  return {
    state,
    /** What is selected, hovered and asked in the editor of this project. */
    view,
    get project() {
      return state.getState().project;
    },
    get currentSpreadId() {
      return state.getState().currentSpreadId;
    },
    get isUnsaved() {
      return isUnsaved(state.getState());
    },
    change, adjust, adjustEverywhere, endGroup, onFinishGestures, finishGestures, undo, redo, replace, showSpread, markSaved,
  };
}

export function isUnsaved({ revision, savedRevision }: ProjectState): boolean {
  return revision !== savedRevision;
}

function emptyHistory(project: Project, currentSpreadId: string): ProjectState {
  return { project, currentSpreadId, undoSteps: [], redoSteps: [], revision: 0, savedRevision: 0, undoGeneration: 0 };
}

/** Photos point at their earlier files again; photos added or removed since stay added or removed. */
function withEarlierFiles(images: readonly ImageFile[], earlier: readonly ImageFile[]): readonly ImageFile[] {
  const earlierById = new Map(earlier.map(image => [image.id, image]));
  return images.map(image => {
    const before = earlierById.get(image.id);
    return before && before.originalPath !== image.originalPath ? before : image;
  });
}
