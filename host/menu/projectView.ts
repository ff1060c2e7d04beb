import type { ProjectView } from '../../src/types/shell';

/** What the project window shows, as its page last reported it. The menu keeps it; the quit questions read it. */
export const projectView: { current: ProjectView } = { current: 'start' };
