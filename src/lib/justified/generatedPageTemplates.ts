import type { Spread } from '../../types/spreads';
import type { PageSide, SpreadTemplate } from '../../types/templates';
import { generatedTemplateName } from './generatedTemplates';
import type { LayoutCandidate } from './layoutCandidate';
import { closePageCellGaps, type PageGeometry } from './pageFrame';

const generatedPagePrefix = 'fit-page-';

/** Generated layouts of one page by id. As with spreads, whoever offers one registers it again when it is chosen. */
export const generatedPageRegistry = new Map<string, SpreadTemplate>();

function registerGeneratedPageTemplate(template: SpreadTemplate): void {
  if (isGeneratedPageTemplateId(template.id)) generatedPageRegistry.set(template.id, template);
}

export const isGeneratedPageTemplateId = (id: unknown): id is string => typeof id === 'string' && id.startsWith(generatedPagePrefix);

const generatedPageTemplateId = (side: PageSide, variant: string): string => `${generatedPagePrefix}${side}-${variant}`;

export function parseGeneratedPageTemplateId(id: unknown): { side: PageSide; variant: string } | null {
  if (!isGeneratedPageTemplateId(id)) return null;
  const side = (['left', 'right'] as const).find(candidate => id.startsWith(generatedPageTemplateId(candidate, '')));
  return side ? { side, variant: id.slice(generatedPageTemplateId(side, '').length) } : null;
}

/** A page template in the shape of a spread template, its slots in fractions of the page. */
export function candidateToPageTemplate(candidate: LayoutCandidate, side: PageSide, geometry: PageGeometry, keep = true): SpreadTemplate {
  if (candidate.kind === 'template') return candidate.template;
  const template: SpreadTemplate = {
    id: generatedPageTemplateId(side, candidate.variant),
    name: generatedTemplateName(candidate.variant),
    images: closePageCellGaps(candidate.cells, side, geometry),
    classification: ['ALL'],
  };
  if (keep) registerGeneratedPageTemplate(template);
  return template;
}

/** The kind of justified layout on one page of a spread that was built page by page. */
export function getGeneratedPageVariant(spread: Spread | null | undefined, side: PageSide): string | null {
  if (!spread || spread.gutterGapRemoved || spread.templateMode !== 'pages' || !spread.templateId.startsWith('combined-')) return null;
  const parsed = parseGeneratedPageTemplateId(side === 'left' ? spread.leftPageTemplateId : spread.rightPageTemplateId);
  return parsed?.side === side ? parsed.variant : null;
}
