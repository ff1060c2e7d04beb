import { createContext, useContext } from 'react';
import { useStore } from 'zustand';
import type { Project } from '../types/openProject';
import type { ProjectState, ProjectStore } from './projectStore';

export const ProjectStoreContext = createContext<ProjectStore | null>(null);

export function useProjectStore(): ProjectStore {
  const store = useContext(ProjectStoreContext);
  if (!store) throw new Error('No project is open around this component.');
  return store;
}

/** Select stored records or plain values: a list built inside the selector looks new at every call. */
export function useProject<Selected>(select: (project: Project) => Selected): Selected {
  return useStore(useProjectStore().state, state => select(state.project));
}

/** The same for what isn't part of the project itself: the spread on screen, undo, unsaved changes. */
export function useProjectState<Selected>(select: (state: ProjectState) => Selected): Selected {
  return useStore(useProjectStore().state, select);
}
