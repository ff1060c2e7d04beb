/**
 * Pictures of the whole template catalogue for each book shape, filled with photos, with the image gap opened:
 * `node scripts/catalogue/contactSheet.mjs [folder with photos] [count,count…]` writes out/catalogue/<shape>-<count>.png.
 * Without a folder the slots show drawn sceneries.
 */
import { mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('../../', import.meta.url));
const load = async path => (await runnerImport(join(root, path), { root, configFile: false, logLevel: 'error' })).module;
const { allSpreadTemplates } = await load('src/lib/templates/catalogue.ts');
const { adjustLayoutForGap } = await load('src/lib/templates/adjustLayoutForGap.ts');

/** Page sizes in points that stand for each shape. */
const pages = { HORIZONTAL: [864, 576], SQUARE: [576, 576], VERTICAL: [576, 864] };
const gapPt = 6;
const cellHeight = 118;
const sheetWidth = 1500;

const [folder, counts] = process.argv.slice(2);
const pictures = await readPictures(folder);
const output = join(root, 'out/catalogue');
mkdirSync(output, { recursive: true });

for (const [shape, page] of Object.entries(pages)) {
  const offered = allSpreadTemplates.filter(template => template.classification.includes(shape));
  for (const count of new Set(offered.map(template => template.images.length))) {
    if (counts && !counts.split(',').includes(String(count))) continue;
    const templates = offered.filter(template => template.images.length === count);
    const file = join(output, `${shape.toLowerCase()}-${String(count).padStart(2, '0')}.png`);
    await sharp(Buffer.from(sheet(templates, page)), { unlimited: true })
      .png()
      .toFile(file);
  }
}

function sheet(templates, [pageWidth, pageHeight]) {
  const scale = cellHeight / pageHeight;
  const cellWidth = 2 * pageWidth * scale;
  const columns = Math.floor(sheetWidth / (cellWidth + 16));
  const spreads = templates.map((template, index) => {
    const x = 8 + (index % columns) * (cellWidth + 16);
    const y = 8 + Math.floor(index / columns) * (cellHeight + 26);
    const photos = adjustLayoutForGap(template, gapPt, 2 * pageWidth, pageHeight).map((box, slot) => {
      const [width, height] = [box.adjustedWidth_pt * scale, box.adjustedHeight_pt * scale];
      const picture = pickPicture(width / height, index + slot);
      return `<svg x="${box.adjustedX_pt * scale}" y="${box.adjustedY_pt * scale}" width="${width}" height="${height}"
        viewBox="0 0 ${picture.width} ${picture.height}" preserveAspectRatio="xMidYMid slice"><use href="#${picture.id}"/></svg>`;
    });
    return `<g transform="translate(${x} ${y})"><rect width="${cellWidth}" height="${cellHeight}" fill="#fff"/>${photos.join('')}
      <path d="M${cellWidth / 2} 0v${cellHeight}" stroke="#e0218a" stroke-width=".6"/>
      <text y="${cellHeight + 12}" font-family="sans-serif" font-size="11" fill="#222">${template.id}</text></g>`;
  });
  const height = 8 + Math.ceil(templates.length / columns) * (cellHeight + 26);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${sheetWidth}" height="${height}"><defs>${pictures.map(p => p.markup).join('')}</defs>
    <rect width="100%" height="100%" fill="#b9bcc0"/>${spreads.join('')}</svg>`;
}

/** One of the pictures whose shape suits the slot, another for each neighbour. */
function pickPicture(aspect, index) {
  const fitting = Math.min(...pictures.map(picture => mismatch(picture, aspect)));
  const suitable = pictures.filter(picture => mismatch(picture, aspect) < fitting + 0.01);
  return suitable[index % suitable.length];
}

function mismatch(picture, aspect) {
  return Math.abs(Math.log(picture.width / picture.height / aspect));
}

/** Every photo as a landscape, a portrait and a square cut, so that a few photos fill slots of all shapes. */
async function readPictures(from) {
  const cuts = [
    [240, 160],
    [160, 240],
    [200, 200],
  ];
  if (!from) {
    const hues = [205, 28, 150, 340, 262, 50];
    return hues.flatMap(hue =>
      cuts.map(([width, height]) => {
        const id = `p${hue}-${width}`;
        const markup = `<g id="${id}"><rect width="${width}" height="${height}" fill="hsl(${hue},45%,72%)"/><circle cx="${width * 0.7}" cy="${height * 0.3}" r="18" fill="hsl(${hue},70%,92%)"/>
          <path d="M0 ${height}V${height * 0.7}L${width * 0.35} ${height * 0.45}L${width} ${height * 0.8}V${height}z" fill="hsl(${hue},40%,42%)"/></g>`;
        return { id, width, height, markup };
      }),
    );
  }
  const files = readdirSync(from).filter(name => /\.(jpe?g|png|webp)$/i.test(name));
  return Promise.all(
    files.flatMap((name, index) =>
      cuts.map(async ([width, height]) => {
        const photo = await sharp(join(from, name)).rotate().resize(width, height, { fit: 'cover', position: 'attention' }).jpeg().toBuffer();
        const id = `p${index}-${width}`;
        const markup = `<image id="${id}" width="${width}" height="${height}" href="data:image/jpeg;base64,${photo.toString('base64')}"/>`;
        return { id, width, height, markup };
      }),
    ),
  );
}
