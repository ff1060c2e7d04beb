import { isGeneratedTemplateId } from '../src/lib/justified/generatedTemplates';
import { buildVudadOrororSpreads } from '../src/lib/vudadOroror/buildSpreads';
import { bookPages, judgeBook, planOptions, weddingPhotos } from '../test/weddingPhotos';
import type { BookDimension } from '../src/types/templates';

const percent = (share: number): string => `${(share * 100).toFixed(1).padStart(5)} %`;

/** How good the automatic book of a wedding is, for several weddings. */
for (const dimension of Object.keys(bookPages) as BookDimension[]) {
  const { spreadAspect, fit } = planOptions(dimension);
  for (const seed of [7, 11, 23, 42]) {
    const photos = weddingPhotos(360, seed);
    const start = process.cpuUsage();
    const plan = buildVudadOrororSpreads(photos, dimension, spreadAspect, fit);
    const took = process.cpuUsage(start).user / 1000;
    const found = judgeBook(plan, photos, dimension);
    const justified = plan.filter(({ template }) => isGeneratedTemplateId(template.id)).length;
    const sizes = [1, 2, 3, 4, 5, 6, 7].map(size => plan.filter(({ imageCount }) => imageCount === size).length).join(' ');
    console.log(
      `${dimension.padEnd(10)} ${plan.length} spreads (${sizes}, ${justified} justified), in order ${percent(found.inOrder)} (reading ${percent(found.inReadingOrder)}), photos losing over 8 %: ${percent(found.cropped)}, over 25 %: ${percent(found.croppedHard)}; ` +
        `empty pages ${found.withEmptyPage}, empty frames ${found.withEmptyFrame}, split ${found.split}, covered ${percent(found.coverage)}, ${took.toFixed(0)} ms`,
    );
  }
}
