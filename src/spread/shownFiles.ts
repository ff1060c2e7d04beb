import type { Project } from '../types/openProject';
import type { Layer } from './picture';
import { spreadPicture } from './spreadPicture';

/** All files that the book shows: photos in frames and behind spreads, and the picture that a cover is made of. */
export function shownFiles(project: Project): ReadonlySet<string> {
  return new Set(project.spreads.flatMap(spread => spreadPicture(project, spread).layers.flatMap(fileOf)));
}

function fileOf(layer: Layer): string[] {
  if (layer.kind === 'material') return layer.texture.kind === 'custom' && layer.texture.imagePath ? [layer.texture.imagePath] : [];
  return 'photo' in layer && layer.photo ? [layer.photo.file.originalPath] : [];
}
