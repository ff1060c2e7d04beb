import type { Placement } from '../../types/spreads';

export interface ResolvedBorder {
  sizePt: number;
  color: string;
}

/** The border of one frame. An individual border decides alone, also when its size is 0; the project's never reaches the cover. */
export function resolvePlaceholderBorder(
  placement: Pick<Placement, 'individualBorder'> | null | undefined,
  projectSizePt: number | undefined,
  projectColor: string | undefined,
  isCover: boolean,
): ResolvedBorder | undefined {
  const own = placement?.individualBorder;
  if (own?.enabled) return borderOf(own.size, own.color);
  return isCover ? undefined : borderOf(projectSizePt, projectColor);
}

function borderOf(sizePt: number | undefined, color: string | undefined): ResolvedBorder | undefined {
  return sizePt && sizePt > 0 && color ? { sizePt, color } : undefined;
}
