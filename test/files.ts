import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { projectToData } from '../src/lib/projectFile/projectData';
import type { Project } from '../src/types/openProject';
import type { ImageFile } from '../src/types/photos';

/** Small photos, each in a colour of its own: "a" lies in "a.jpg". Names beginning with "p" are portraits, as in `book.ts`. */
export async function createPhotos(folder: string, names: readonly string[]): Promise<ImageFile[]> {
  mkdirSync(folder, { recursive: true });
  return Promise.all(
    names.map(async (id, index) => {
      const [width, height] = id.startsWith('p') ? [200, 300] : [300, 200];
      const originalPath = join(folder, `${id}.jpg`);
      const background = { r: (40 * index) % 256, g: 110, b: (160 + 53 * index) % 256 };
      await sharp({ create: { width, height, channels: 3, background } })
        .jpeg()
        .toFile(originalPath);
      return { id, name: `${id}.jpg`, originalPath, naturalWidth: width, naturalHeight: height };
    }),
  );
}

/** Writes a project as the program does, and answers where. */
export function writeProject(file: string, project: Project): string {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(projectToData(project, { includeProofing: false })));
  return file;
}
