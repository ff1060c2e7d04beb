import { createContext, useContext } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';
import type { ProjectStore } from '../project/projectStore';
import { createBackgroundDraft } from './background/backgroundDraft';
import { createCropDraft } from './cropDraft';
import { createZoom } from './gestures/zoomPhoto';
import { createPreview } from '../imagePreview/imagePreview';
import { createHover } from './hover';
import { createLayoutDraft } from './layoutEdit/layoutDraft';
import { createTextTools } from './text/textTools';

/** What the design surface alone needs to know while it is on screen. */
interface CanvasState {
  /** The spread as it is drawn, in pixels; 0 before the first look at it. */
  widthPx: number;
  /** What is open beside or over one of the photos. */
  openControl: OpenControl | null;
  /** What subject detection found is drawn over the photos, to check it. */
  showsSubjects: boolean;
}

export type OpenControl =
  | { kind: 'rotation' | 'exposure' | 'border' | 'compactControls'; placeholderId: string }
  /** `step` names the undo step of all that is changed until the editor closes. */
  | { kind: 'fill'; placeholderId: string; step: symbol };

/** What gestures work with. */
export interface GestureSurface {
  store: ProjectStore;
  state: StoreApi<CanvasState>;
  draft: ReturnType<typeof createCropDraft>;
}

export type Canvas = ReturnType<typeof createCanvas>;

/** One design surface. It lives as long as the cover, or the spreads, are shown. */
export function createCanvas(store: ProjectStore) {
  const state = createStore<CanvasState>(() => ({ widthPx: 0, openControl: null, showsSubjects: false }));
  const draft = createCropDraft(store);
  return {
    store,
    state,
    draft,
    layoutDraft: createLayoutDraft(store),
    backgroundDraft: createBackgroundDraft(store),
    texts: createTextTools(store),
    hover: createHover(store),
    zoom: createZoom({ store, state, draft }),
    preview: createPreview(),
  };
}

export const CanvasContext = createContext<Canvas | null>(null);

export function useCanvas(): Canvas {
  const canvas = useContext(CanvasContext);
  if (!canvas) throw new Error('No design surface is around this component.');
  return canvas;
}

export function useCanvasState<Selected>(select: (state: CanvasState) => Selected): Selected {
  return useStore(useCanvas().state, select);
}
