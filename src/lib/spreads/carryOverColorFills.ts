import type { Placement } from '../../types/spreads';
import { isValidColorFill } from '../drawing/colorFill';

/**
 * Coloured frames without a photo keep their colour through a change of layout: in the frame of the same id, else in the
 * first empty one. Without such a frame the colour is dropped. The same list comes back when there was nothing to carry.
 */
export function carryOverColorFills(before: readonly Placement[], after: readonly Placement[]): readonly Placement[] {
  const isFilled = ({ colorFill }: Placement): boolean => isValidColorFill(colorFill);
  const filledIds = new Set(after.filter(isFilled).map(({ placeholderId }) => placeholderId));
  const colored = before.filter(placement => !placement.imageId && isFilled(placement) && !filledIds.has(placement.placeholderId));
  if (colored.length === 0) return after;
  const result = [...after];
  let hasCarried = false;

  const carryInto = (index: number, source: Placement): boolean => {
    const target = result[index];
    if (!target) return false;
    const { colorFill, individualBorder, cornerRadiusPt } = source;
    const isEmpty = !target.imageId; // no photo gets the border of a frame that was beside it
    result[index] = {
      ...(isEmpty && individualBorder && { individualBorder }),
      ...(isEmpty && cornerRadiusPt !== undefined && { cornerRadiusPt }),
      ...target,
      ...(colorFill && { colorFill }),
    };
    hasCarried = true;
    return true;
  };

  const homeless = colored.filter(
    source =>
      !carryInto(
        result.findIndex(placement => placement.placeholderId === source.placeholderId && !isFilled(placement)),
        source,
      ),
  );
  for (const source of homeless) {
    if (
      !carryInto(
        result.findIndex(placement => !placement.imageId && !isFilled(placement)),
        source,
      )
    )
      break;
  }
  return hasCarried ? result : after;
}
