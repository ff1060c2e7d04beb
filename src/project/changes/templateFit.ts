import { snapGutterEdges } from '../../lib/templates/adjustLayoutForGap';
import { dimensionToClassification } from '../../lib/templates/classification';
import { aspectDiffers, getDesignSpreadAspect, sameLayout } from '../../lib/templates/fitMode';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { notify } from '../../window/notify';
import { bookShape } from '../derived';
import { designProportions } from '../designProportions';
import type { ProjectStore } from '../projectStore';
import { templateMap } from '../spreadLayouts';
import { currentSpread, putSpread, withLayout } from './spreadRecords';

/**
 * Whether a spread shows its template in the proportions for which that was drawn, or stretched over the whole spread.
 * "hidden": there is no difference, or the layout isn't the template's any more.
 */
export type TemplateFit = 'hidden' | 'off' | 'on';

/** What a press of the switch does. */
export const fitHints = {
  on: 'Click to return to the full-spread layout.',
  off: "This book's aspect ratio slightly differs from the aspect ratio this template was designed for. Click to preserve the template's intended aspect ratio.",
};

export function templateFit(project: Project, spread: Spread | undefined): TemplateFit {
  return (spread && fitOf(project, spread)?.state) ?? 'hidden';
}

interface Fit {
  state: 'on' | 'off';
  /** The template's slots over the whole spread. */
  stretched: readonly PlaceholderRect[];
}

function fitOf(project: Project, { fitMode, templateId, templateMode, layout, gutterGapRemoved }: Spread): Fit | undefined {
  const { dimension, spreadAspect } = bookShape(project);
  const designAspect = getDesignSpreadAspect(dimensionToClassification(dimension));
  const slots = templateMap.get(templateId)?.images ?? [];
  if (!aspectDiffers(designAspect, spreadAspect)) return undefined;
  const stretched = gutterGapRemoved ? snapGutterEdges(slots, project.imageGap) : slots;
  if (fitMode === 'contain') return { stretched, state: 'on' };
  if (slots.length === 0 || templateMode === 'pages') return undefined;
  const { keep, keepForPrint } = designProportions(project);
  const proportional = keepForPrint(stretched);
  if (!layout || sameLayout(layout, stretched)) return sameLayout(proportional, stretched) ? undefined : { stretched, state: 'off' };
  return sameLayout(layout, proportional) || sameLayout(layout, keep(stretched)) ? { stretched, state: 'on' } : undefined;
}

export function toggleTemplateFit(store: ProjectStore): void {
  const spread = currentSpread(store);
  const fit = spread && fitOf(store.project, spread);
  if (!fit) return;
  const { fitMode, ...rest } = spread;
  store.change('Template proportions', project => putSpread(project, toggled()));
  notify('success', fit.state === 'on' ? 'Restored full-spread layout' : 'Template shown at original proportions');

  /** The slots keep the order in which photos lie in them. */
  function toggled(): Spread {
    if (fitMode === 'contain') return rest; // as older projects show it
    const { stretched, state } = fit!;
    const { keepForPrint, stretch } = designProportions(store.project);
    if (state === 'off') return withLayout(rest, keepForPrint(rest.layout ?? stretched));
    const back = stretch(rest.layout!);
    const isTemplates =
      !rest.gutterGapRemoved &&
      stretched.every(({ id }) =>
        sameLayout(
          back.filter(slot => slot.id === id),
          stretched.filter(slot => slot.id === id),
        ),
      );
    return withLayout(rest, isTemplates ? null : back);
  }
}
