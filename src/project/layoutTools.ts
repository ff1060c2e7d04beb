import type { AspectLabel } from '../lib/layoutEdit/aspectPresets';
import type { Box } from '../lib/layoutEdit/boxes';
import type { GridType } from '../lib/layoutEdit/gridAndRulers';
import type { LengthUnit } from '../types/book';

/** How the template editor is set up. It is kept until one goes from the spreads to the cover, or back. */
export interface LayoutTools {
  grid: { isShown: boolean; types: ReadonlySet<GridType>; opacityPercent: number };
  /** `unit` holds until the user's own unit is another than `insteadOf`. */
  rulers: { isShown: boolean; unit?: { chosen: LengthUnit; insteadOf: LengthUnit } };
  /** The shape of the next new placeholder; at first that of the book. */
  nextAspect?: AspectLabel;
  /** Placeholders to paste, or to give their sizes to others. */
  copied: readonly Box[];
  /** How far the toolbar was dragged away. */
  toolbarOffset: { x: number; y: number };
}

export const newLayoutTools: LayoutTools = {
  grid: { isShown: false, types: new Set(['eighths']), opacityPercent: 100 },
  rulers: { isShown: true },
  copied: [],
  toolbarOffset: { x: 0, y: 0 },
};
