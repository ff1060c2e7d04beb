const tables = /\/src\/lib\/templates\/(layouts|pages\/\w+)\/[^/]+\.ts$/;

/** What Vite does with the tables of built-in templates. */
export function templateTables() {
  return [parsedTables, watchedTables];
}

/**
 * Puts the tables into the built pages as JSON text, each slot as four numbers. The browser reads that several times faster
 * than the same records as program code, and it does so at every start.
 */
const parsedTables = {
  name: 'parsed-template-tables',
  apply: 'build',
  enforce: 'pre',
  transform(code, id) {
    if (!tables.test(id)) return undefined;
    const [, name, records] = /^export const (\w+)[^=]*= (\[[\s\S]*\]);\s*$/m.exec(code) ?? [];
    if (!records) throw new Error(`${id} holds no table of templates`);
    const packed = new Function(`return ${records}`)().map(template => ({ ...template, images: template.images.map(packSlot) }));
    return { code: `export const ${name} = JSON.parse(${JSON.stringify(JSON.stringify(packed))}).map(${unpack});`, map: null };
  },
};

/** When a table has changed, the page is told in place of being loaded anew at once: it first keeps the open book. */
const watchedTables = {
  name: 'watched-template-tables',
  apply: 'serve',
  hotUpdate({ file }) {
    if (!tables.test(file)) return undefined;
    if (this.environment.name === 'client') this.environment.hot.send('templates:written');
    return [];
  },
};

function packSlot({ id, x, y, width, height }, index) {
  if (id !== `img${index + 1}`) throw new Error(`"${id}" isn't the name of slot ${index + 1}`);
  return [x, y, width, height];
}

/** Runs in the pages, as text. */
const unpack = `template => ({
  ...template,
  images: template.images.map(([x, y, width, height], index) => ({ id: 'img' + (index + 1), x, y, width, height })),
})`;
