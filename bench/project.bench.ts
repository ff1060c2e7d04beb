import { openBook, photo, spread } from '../test/book';
import { addPhotosToSpread } from '../src/project/changes/addPhotos';
import { applyTemplate } from '../src/project/changes/applyTemplate';
import { updateImageTransform } from '../src/project/changes/placements';
import { removePhotos } from '../src/project/changes/removePhotos';
import { navigateSpread } from '../src/project/changes/spreadList';
import { imageSpreadNumberMap } from '../src/project/derived';
import { framePlaces, templateMap } from '../src/project/spreadLayouts';

/** A book of 60 spreads with 10 photos each, and 1,000 photos in its library. */
const ids = Array.from({ length: 1000 }, (_, i) => `${i % 3 ? 'l' : 'p'}${i}`);
const forTen = [...templateMap.values()].filter(({ images }) => images.length === 10);
const spreads = Array.from({ length: 60 }, (_, i) => spread(`spread-${i}`, forTen[i % forTen.length]!.id, ids.slice(10 * i, 10 * i + 10)));
const images = ids.map((id, i) => ({ ...photo(id), naturalWidth: 4000 + i })); // no two alike, so that no layout is remembered
const store = openBook(spreads, { images });

/** What the screen reads after every change. */
store.state.subscribe(({ project, currentSpreadId }) => {
  imageSpreadNumberMap(project);
  framePlaces(
    project,
    project.spreads.find(({ id }) => id === currentSpreadId)!,
  );
});

function report(what: string, work: (run: number) => void): void {
  const times = spreads.map((_, run) => {
    const start = performance.now();
    work(run);
    return performance.now() - start;
  });
  times.sort((a, b) => a - b);
  console.log(`${what}: median ${times[30]!.toFixed(2)} ms, slowest ${times.at(-1)!.toFixed(2)} ms`);
}

report('Next spread', () => navigateSpread(store, 'next'));
report('Template applied', run => applyTemplate(store, forTen[(run + 7) % forTen.length]!, `spread-${run}`));
report('Crop stored', run => {
  const { placeholderId } = store.project.spreads[run]!.images[0]!;
  updateImageTransform(store, { spreadId: `spread-${run}`, placeholderId }, { scale: 1.2, focalX: 0.4, focalY: 0.5 });
});
report('Photo dropped on a full spread', run => addPhotosToSpread(store, `spread-${run}`, { photoIds: [ids[700 + run]!] }));
report('Photo removed from a full spread', run => {
  const { id: spreadId, images: placements } = store.project.spreads[run]!;
  removePhotos(store, { spreadId, placeholderIds: [placements[3]!.placeholderId] });
});
report('Undo', () => store.undo());
