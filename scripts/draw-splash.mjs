// Draws the picture that is seen while the program starts: mountains at sunrise with fog in their valleys. It takes some minutes.
// node scripts/draw-splash.mjs [file]
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const [file = fileURLToPath(new URL('../build/splash.webp', import.meta.url))] = process.argv.slice(2);
const width = 1440;
const height = 1920;
const detail = 2; // drawn this much finer, for smooth ridges

// Lengths are in kilometres: x to the right, y up, z away from the camera. Colours are light, from 0 to 1 and above.
/** `horizon`: its place in the picture, from the top. `place`: where in the endless mountains the camera stands. */
const camera = { y: 2.35, horizon: 0.36, lens: 2.1, place: [91.37, 65.61] };
const sun = unit([-0.86, 0.2, 0.36]);
const sunlight = [3.6, 1.9, 0.95];
const skylight = [0.13, 0.21, 0.38];
const rock = [0.2, 0.19, 0.19];
const forest = [0.045, 0.065, 0.055];
const snow = [0.86, 0.88, 0.92];

const columns = width * detail;
const rows = height * detail;
const picture = new Float32Array(width * height * 3);
for (let column = 0; column < columns; column++) drawColumn(column);
const grain = pixel => 4 * (random(pixel, 0) + random(pixel, 1) - 1); // else a soft sky shows steps
const grainy = Uint8ClampedArray.from(picture, (value, at) => value + grain(Math.floor(at / 3)));
const image = sharp(grainy, { raw: { width, height, channels: 3 } });
const { size } = await image.webp({ quality: 94, effort: 6 }).toFile(file);
console.log(`${Math.round(size / 1000)} kB`);

/** From the nearest ground to the farthest: what rises above all before it is seen. */
function drawColumn(column) {
  const across = ((column / columns - 0.5) * (width / height)) / camera.lens;
  let top = rows;
  let before = { z: 0.6, row: rows };
  for (let z = before.z; z < 90; z *= 1.003) {
    const row = rowOf(ground(across * z, z, 11), z);
    for (; top > Math.max(0, row); top--) {
      const share = clamp((before.row - top) / (before.row - row));
      paint(column, top - 1, landscape(across, before.z + share * (z - before.z)));
    }
    before = { z, row };
  }
  while (top > 0) {
    top--;
    const up = (camera.horizon - top / rows) / camera.lens;
    paint(column, top, sky(unit([across, up, 1])));
  }
}

function landscape(across, z) {
  const x = across * z;
  const y = ground(x, z, 11);
  return throughAir(lit(x, y, z), [x, y - camera.y, z]);
}

function rowOf(y, z) {
  return (camera.horizon - ((y - camera.y) / z) * camera.lens) * rows;
}

/** Ridges upon ridges, each half as large; where the large ones are low, the small ones are too. */
function ground(x, z, octaves) {
  let [u, v] = [x / 7 + camera.place[0], z / 7 + camera.place[1]];
  let sum = 0;
  let size = 1;
  let above = 1;
  for (let octave = 0; octave < octaves; octave++) {
    const ridge = (1 - Math.abs(2 * noise(u, v) - 1)) ** 2;
    sum += size * ridge * above;
    above = Math.min(1, 1.6 * ridge);
    size *= 0.47;
    [u, v] = [1.62 * u - 1.18 * v + 5.1, 1.18 * u + 1.62 * v + 2.3];
  }
  return (0.55 + 0.45 * smooth(3, 14, z)) * 1.75 * sum ** 1.25;
}

function lit(x, y, z) {
  const step = 0.0005 * z;
  const [slopeX, slopeZ] = [ground(x + step, z, 11) - ground(x - step, z, 11), ground(x, z + step, 11) - ground(x, z - step, 11)];
  const normal = unit([-slopeX, 2 * step, -slopeZ]);
  const isHigh = smooth(1.45, 2.1, y + 0.25 * noise(3 * x, 3 * z));
  const cover = mix(mix(forest, rock, smooth(0.9, 1.5, y)), snow, isHigh * smooth(0.42, 0.68, normal[1]));
  const direct = Math.max(0, dot(normal, sun)) * sunSeen(x, y, z);
  const open = 0.45 + 0.55 * normal[1];
  return cover.map((share, channel) => share * (direct * sunlight[channel] + open * skylight[channel]));
}

/** Whether a mountain stands before the sun; at the edge of its shadow a part of it is seen. */
function sunSeen(x, y, z) {
  let seen = 1;
  for (let far = 0.08; far < 9 && seen > 0; far *= 1.28) {
    const room = y + far * sun[1] + 0.01 - ground(x + far * sun[0], z + far * sun[2], 6);
    seen = Math.min(seen, 0.5 + (14 * room) / far);
  }
  return clamp(seen);
}

/** Air far away takes the colour of the sky; fog lies in the valleys. */
function throughAir(colour, [x, rise, z]) {
  const far = Math.hypot(x, rise, z);
  const towards = unit([x, rise, z]);
  const thickness = 0.27;
  const slope = rise / far / thickness;
  const fog = 18 * Math.exp(-camera.y / thickness) * ((1 - Math.exp(-far * slope)) / slope);
  const clear = Math.exp(-far / 60 - fog);
  return mix(glow(towards), colour, clear);
}

/** The sky at the horizon: warm towards the sun, blue away from it. */
function glow(towards) {
  return mix([0.3, 0.42, 0.66], [1.5, 0.86, 0.55], smooth(0, 0.85, dot(towards, sun)));
}

function sky(towards) {
  const up = Math.max(0, towards[1]);
  return mix(glow(towards), [0.08, 0.18, 0.42], 1 - Math.exp(-5 * up));
}

function paint(column, row, colour) {
  const at = 3 * (Math.floor(row / detail) * width + Math.floor(column / detail));
  for (let channel = 0; channel < 3; channel++) {
    const light = 1 - Math.exp(-1.55 * colour[channel] ** 1.3); // as film: the brightest parts keep their drawing
    picture[at + channel] += (255 * light ** (1 / 2.2)) / detail ** 2;
  }
}

/** Soft random hills from 0 to 1, one unit wide. */
function noise(u, v) {
  const [i, j] = [Math.floor(u), Math.floor(v)];
  const [a, b] = [u - i, v - j].map(part => part * part * part * (part * (6 * part - 15) + 10));
  const [near, far] = [j, j + 1].map(line => random(i, line) * (1 - a) + random(i + 1, line) * a);
  return near * (1 - b) + far * b;
}

/** The same number from 0 to 1 for the same place. */
function random(i, j) {
  let mixed = Math.imul(i, 374_761_393) + Math.imul(j, 668_265_263);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1_274_126_177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

function mix(from, to, share) {
  return from.map((value, index) => value + (to[index] - value) * share);
}
function smooth(from, to, value) {
  const share = clamp((value - from) / (to - from));
  return share * share * (3 - 2 * share);
}
function clamp(value) {
  return Math.min(1, Math.max(0, value));
}
function dot(a, b) {
  return a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
}
function unit(vector) {
  const length = Math.hypot(...vector);
  return vector.map(value => value / length);
}
