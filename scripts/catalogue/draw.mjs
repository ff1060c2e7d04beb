/**
 * Writes the template catalogue's source files: the spread layouts from the designs beside this script, then the page
 * templates cut from them. `node scripts/catalogue/draw.mjs`
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { readTemplates } from './designs.mjs';

const root = fileURLToPath(new URL('../../', import.meta.url));
const templatesFolder = join(root, 'src/lib/templates');
const load = async path => (await runnerImport(join(templatesFolder, path), { root, configFile: false, logLevel: 'error' })).module;

const { generateTemplateBlock } = await load('generateTemplateBlock.ts');
const byCount = new Map();
for (const template of readTemplates()) {
  const count = template.images.length;
  byCount.set(count, [...(byCount.get(count) ?? []), template]);
}
for (const [count, templates] of byCount) {
  const blocks = templates.map(template => `  ${generateTemplateBlock(template)}`).join(',\n');
  writeFileSync(
    join(templatesFolder, `layouts/${count}-image.ts`),
    `import type { SpreadTemplate } from '../../../types/templates';\n\nexport const layouts: readonly SpreadTemplate[] = [\n${blocks}\n];\n`,
  );
}

const { allSpreadTemplates } = await load('catalogue.ts');
const { extractPageTemplates, bookDimensions } = await load('extraction/extractPageTemplates.ts');
const { buildPageTemplateFiles, buildPageTemplateListSource } = await load('extraction/pageTemplateSources.ts');
const { pageSources } = await load('extraction/pageSources.ts');
const threshold = 0.95;
const result = extractPageTemplates(pageSources(allSpreadTemplates), threshold);

// Projects already use this page with its photos in this order and place.
const published = result.horizontal.left.find(page => page.id === '5-37-h-reversed-left');
published.images = [
  { id: 'img1', x: 0, y: 0.33271, width: 0.3325, height: 0.33312667 },
  { id: 'img2', x: 0.33374, y: 0.33271, width: 0.33376, height: 0.33312667 },
  { id: 'img3', x: 0.6675, y: 0.33271, width: 0.3325, height: 0.33312667 },
];

const pages = join(templatesFolder, 'pages');
for (const dimension of bookDimensions) rmSync(join(pages, dimension), { recursive: true, force: true });
for (const [name, text] of buildPageTemplateFiles(result, threshold, false)) {
  if (name === 'index') continue; // the program has its queries in pageTemplates.ts
  const file = join(pages, `${name}.ts`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}
writeFileSync(join(pages, 'allPageTemplates.ts'), buildPageTemplateListSource(result));
