import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

/** The hours of a day in the mountains: sky from top to horizon, the farthest and the nearest ridge, sun or moon. */
const hours = [
  { sky: ['#3b4a78', '#f2a98c', '#ffe3c2'], far: '#b98a96', near: '#2b2a46', sun: '#fff3d6' },
  { sky: ['#5d8fc9', '#bcd9ee', '#f6efe0'], far: '#9fb7c9', near: '#2f4a43', sun: '#ffffff' },
  { sky: ['#2f79c2', '#8fc3ea', '#dff0f7'], far: '#8fb0c4', near: '#355c2f', sun: '#fffbe8' },
  { sky: ['#7d9bb0', '#c9d5da', '#eceeea'], far: '#aebbc0', near: '#3c4a4a', sun: '#f6f6ee' },
  { sky: ['#e0a15c', '#f6cf8e', '#fff0cf'], far: '#d2a173', near: '#5a3a22', sun: '#fffdf0' },
  { sky: ['#6a3f78', '#d9738a', '#ffc39a'], far: '#a8657f', near: '#2a1a3a', sun: '#ffe9c9' },
  { sky: ['#1c2f5c', '#4f6a9e', '#c99aa8'], far: '#5a6690', near: '#141c33', sun: '#f3e9f0' },
  { sky: ['#0c1630', '#20365f', '#4d6a92'], far: '#324c74', near: '#070d1c', sun: '#f4f6ff' },
] as const;

/** Draws mountains from dawn to night, as a day's photos that belong to nobody else. Answers their files in the order of the day. */
export async function drawLandscapes(folder: string, count: number): Promise<string[]> {
  mkdirSync(folder, { recursive: true });
  return Promise.all(Array.from({ length: count }, (_, index) => drawOne(join(folder, `IMG_${1001 + index}.jpg`), index, count)));
}

async function drawOne(file: string, index: number, count: number): Promise<string> {
  const [width, height] = index % 5 === 2 || index % 7 === 5 ? [1000, 1500] : [1500, 1000];
  const random = randomFrom(index + 11);
  const hour = hours[Math.floor((index * hours.length) / count)]!;
  const horizon = height * (0.38 + 0.2 * random());
  const sun = { x: width * (0.15 + 0.7 * random()), y: horizon - height * (0.02 + 0.22 * random()), r: width * (0.02 + 0.02 * random()) };
  const ridges = 4 + Math.floor(3 * random());
  const hasLake = index % 4 === 1;

  const layers = Array.from({ length: ridges }, (_, layer) => {
    const depth = layer / (ridges - 1);
    const base = horizon + (height - horizon) * 0.85 * depth ** 1.4;
    const rough = height * (0.2 - 0.11 * depth);
    const line = ridge({ width, base, rough, random });
    const color = mix(hour.far, hour.near, depth);
    const trees =
      depth > 0.7 && !hasLake
        ? line
            .filter((_, point) => point % 2 === 0)
            .map(([x, y]) => tree(x, y + 6, height * (0.03 + 0.05 * depth * random())))
            .join('')
        : '';
    return `<linearGradient id="m${layer}" x1="0" x2="0" y1="0" y2="1"><stop offset="0" stop-color="${color}"/><stop offset="1" stop-color="${mix(color, hour.sky[2], 0.35 * (1 - depth))}"/></linearGradient>
      <path fill="url(#m${layer})" d="M0 ${height} L${line.map(point => point.map(Math.round).join(' ')).join(' L')} L${width} ${height} Z"/><g fill="${color}">${trees}</g>`;
  });
  const shore = height * 0.78;
  const lake = `<linearGradient id="lake" x1="0" x2="0" y1="0" y2="1"><stop offset="0" stop-color="${hour.sky[2]}"/><stop offset="1" stop-color="${mix(hour.sky[0], hour.near, 0.4)}"/></linearGradient>
    <rect y="${shore}" width="${width}" height="${height - shore}" fill="url(#lake)" opacity="0.92"/>
    ${Array.from({ length: 40 }, () => `<rect x="${sun.x - 90 + 180 * random()}" y="${shore + (height - shore) * random()}" width="${20 + 80 * random()}" height="2" fill="${hour.sun}" opacity="0.5"/>`).join('')}`;

  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="sky" x1="0" x2="0" y1="0" y2="1">${hour.sky.map((color, place) => `<stop offset="${[0, 0.4, 0.65][place]}" stop-color="${color}"/>`).join('')}</linearGradient>
    <radialGradient id="glow"><stop offset="0" stop-color="${hour.sun}" stop-opacity="0.85"/><stop offset="1" stop-color="${hour.sun}" stop-opacity="0"/></radialGradient>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    <circle cx="${sun.x}" cy="${sun.y}" r="${sun.r * 9}" fill="url(#glow)"/><circle cx="${sun.x}" cy="${sun.y}" r="${sun.r}" fill="${hour.sun}"/>
    ${layers.join('')}${hasLake ? lake : ''}</svg>`;
  await sharp(Buffer.from(svg), { density: 144 }).jpeg({ quality: 88 }).toFile(file);
  return file;
}

/** A mountain's outline from left to right: halves again and again, each middle a little off. */
function ridge({ width, base, rough, random }: { width: number; base: number; rough: number; random: () => number }): [number, number][] {
  let heights = [base - rough * random(), base - rough * random()];
  for (let step = rough; heights.length < 130; step *= 0.52) {
    heights = heights.flatMap((y, i) => (i === 0 ? [y] : [(heights[i - 1]! + y) / 2 + step * (random() - 0.5), y]));
  }
  return heights.map((y, i) => [(i * width) / (heights.length - 1), y]);
}

function tree(x: number, y: number, size: number): string {
  return `<path d="M${x} ${y - size} L${x + size * 0.2} ${y} L${x - size * 0.2} ${y} Z"/>`;
}

function mix(from: string, to: string, share: number): string {
  const channel = (color: string, at: number): number => Number.parseInt(color.slice(at, at + 2), 16);
  return `#${[1, 3, 5]
    .map(at =>
      Math.round(channel(from, at) * (1 - share) + channel(to, at) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

function randomFrom(seed: number): () => number {
  let state = seed * 7919;
  return () => (state = (state * 16807) % 2147483647) / 2147483647;
}
