const tables = /\/src\/lib\/templates\/(layouts|pages\/\w+)\/[^/]+\.ts$/;

/**
 * Vite plugin: puts the template tables into the built pages as JSON text. The browser reads that several times faster
 * than the same records as program code, and it does so at every start.
 */
export function parsedTables() {
  return {
    name: 'parsed-template-tables',
    apply: 'build',
    enforce: 'pre',
    transform(code, id) {
      if (!tables.test(id)) return undefined;
      const [, name, records] = /^export const (\w+)[^=]*= (\[[\s\S]*\]);\s*$/m.exec(code) ?? [];
      if (!records) throw new Error(`${id} holds no table of templates`);
      const json = JSON.stringify(new Function(`return ${records}`)());
      return { code: `export const ${name} = JSON.parse(${JSON.stringify(json)});`, map: null };
    },
  };
}
