import { normalizePageNumberSettings } from '../../lib/text/pageNumbering';
import { type NumberedPage, removePageNumbers, restylePageNumbers, syncAutoPageNumbers } from '../../lib/text/pageNumbers';
import type { Project } from '../../types/openProject';
import type { PageNumberingSettings } from '../../types/text';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';

/** Puts a number on every page, or takes all of them away. */
export function togglePageNumbering(store: ProjectStore): void {
  const enabled = !store.project.pageNumbering.enabled;
  store.change('Page numbers', project => {
    const bare = { ...project, spreads: removePageNumbers(project.spreads), pageNumbering: { ...project.pageNumbering, enabled } };
    return withPageNumbers(bare, []);
  });
  if (enabled) notify('success', 'Page numbers added');
}

/** Changes how pages are numbered and how all numbers look. What changes while the hand holds a slider is one undo step. */
export function changePageNumbering(store: ProjectStore, patch: Partial<Omit<PageNumberingSettings, 'enabled'>>): void {
  store.slide('Page numbers', project => {
    const pageNumbering = normalizePageNumberSettings({ ...project.pageNumbering, ...patch });
    const look = Object.fromEntries(
      (['cornerOffsetIn', 'fontFamily', 'fontSizePct', 'color'] as const).filter(key => patch[key] !== undefined).map(key => [key, pageNumbering[key]]),
    );
    return { ...project, pageNumbering, spreads: restylePageNumbers(project.spreads, look, pageOf(project)) };
  });
}

/** The project after a change, its page numbers in step with its spreads. `before`: the spreads that had their numbers already. */
export function withPageNumbers(project: Project, before: Project['spreads']): Project {
  const spreads = syncAutoPageNumbers(project.spreads, before, project.pageNumbering, pageOf(project));
  return spreads === project.spreads ? project : { ...project, spreads };
}

export function pageOf({ bookSize, projectBleed, projectSafetyMargin }: Project): NumberedPage {
  return { pageWidthPt: bookSize.widthPt, pageHeightPt: bookSize.heightPt, bleedInches: projectBleed, safetyMarginInches: projectSafetyMargin };
}
