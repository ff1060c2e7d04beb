import type { PlaceholderRect, SpreadTemplate } from '../../../types/templates';
import { timeId } from '../../timeId';
import type { BookClass } from '../classification';
import { numbered } from '../numberedSlots';
import { generateGridTemplateImages } from './generateGridTemplate';

export interface GeneratorSettings {
  shape: BookClass;
  totalImages: number;
  leftImages: number;
  generateLeft: boolean;
  generateRight: boolean;
  /** Rises with every generation, so that pressing the button again shows the next layout. */
  variation: number;
}

/** A new spread template; a page that isn't generated keeps the slots that `current` has there. */
export function generateSpreadTemplate(settings: GeneratorSettings, current: readonly PlaceholderRect[]): SpreadTemplate {
  const { shape, totalImages, leftImages, variation } = settings;
  const left = settings.generateLeft ? generateGridTemplateImages(leftImages, true, 0.5, 1, shape, variation) : current.filter(slot => slot.x < 0.5);
  const right = settings.generateRight
    ? generateGridTemplateImages(totalImages - leftImages, false, 0.5, 1, shape, variation)
    : current.filter(slot => slot.x >= 0.5);
  return {
    id: `generated-${timeId()}`,
    name: `Generated ${totalImages}-image ${shape}`,
    images: numbered([...left, ...right]),
    classification: [shape],
  };
}
