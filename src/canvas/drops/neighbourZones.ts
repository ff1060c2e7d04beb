import { isPageCompatible } from '../../lib/spreads/pageMode';
import { isBlank } from '../../project/spreadContent';
import type { Project } from '../../types/openProject';
import type { PageSide } from '../../types/templates';

/** The panels leave this share of the surface's height free at both ends. */
export const freeShare = 0.035;

export type Direction = 'previous' | 'next';

/** Part of the panel for a neighbouring spread. Photos come onto it, onto one of its pages, or onto a new spread in its place. */
export interface NeighbourZone {
  action: PageSide | 'spread' | 'create';
  /** What a drop does, or why it does nothing. */
  text: string;
  isRefused?: boolean;
  isCover?: boolean | undefined;
  /** The spread that takes the photos; without one a new spread is made at `index`. */
  spreadId?: string;
  index: number;
}

const pageNames = { left: 'left page', right: 'right page' };

/** From top to bottom. */
export function neighbourZones({ spreads }: Pick<Project, 'spreads'>, currentSpreadId: string, direction: Direction): NeighbourZone[] {
  const current = spreads.findIndex(({ id }) => id === currentSpreadId);
  const neighbour = spreads[direction === 'next' ? current + 1 : current - 1];
  const index = direction === 'next' ? current + 1 : current;
  const name = `${direction} spread`;
  const create: NeighbourZone = { action: 'create', text: `Create ${name}`, index };
  if (!neighbour) {
    const missing = `Move disabled: no ${name}.\nDrop to create ${name} below.`;
    return [onNewPage('left'), { action: 'spread', text: missing, isRefused: true, index }, onNewPage('right'), create];
  }
  const { id: spreadId, isCover } = neighbour;
  const canSplit = isBlank(neighbour) || isPageCompatible(neighbour);
  const refusal = isCover ? 'The cover has no pages - use Move to Cover' : canSplit ? undefined : 'Page drop disabled: layout crosses gutter';
  const text = isCover ? 'Move to Cover (replaces current cover photo)' : `Move to ${name}`;
  return [onPage('left'), { action: 'spread', text, isCover, spreadId, index }, onPage('right'), create];

  function onPage(action: PageSide): NeighbourZone {
    return refusal ? { action, text: refusal, isRefused: true, index } : { action, text: `Move to ${name}'s ${pageNames[action]}`, spreadId, index };
  }

  function onNewPage(action: PageSide): NeighbourZone {
    return { action, text: `Create new ${name}'s ${pageNames[action]}`, index };
  }
}
