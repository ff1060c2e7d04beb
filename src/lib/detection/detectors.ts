import '@tensorflow/tfjs-backend-webgl';
import { setWasmPaths } from '@tensorflow/tfjs-backend-wasm';
import plainWasm from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm.wasm?url';
import simdWasm from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm?url';
import threadedWasm from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-threaded-simd.wasm?url';
import { type GraphModel, loadGraphModel } from '@tensorflow/tfjs-converter';
import * as tf from '@tensorflow/tfjs-core';
import type { DetectedFace, DetectedObject, DetectionBox } from '../../types/photos';

/** Finds what a model was trained for; boxes are fractions of the picture. */
export type Detector<Found> = (picture: ImageBitmap) => Promise<Found[]>;

const maxFound = 20;

/** Calculates on the graphics card where there is one, else on the processor. */
export async function startRuntime(): Promise<void> {
  setWasmPaths({
    'tfjs-backend-wasm.wasm': plainWasm,
    'tfjs-backend-wasm-simd.wasm': simdWasm,
    'tfjs-backend-wasm-threaded-simd.wasm': threadedWasm,
  });
  for (const backend of hasGraphicsCard() ? ['webgl', 'wasm'] : ['wasm']) {
    if (await tf.setBackend(backend).catch(() => false)) return tf.ready();
  }
  throw new Error('Neither graphics card nor processor can run the models.');
}

/** A graphics card that the processor plays, as in virtual machines, is five times slower than WebAssembly. */
function hasGraphicsCard(): boolean {
  const gl = new OffscreenCanvas(1, 1).getContext('webgl2');
  if (!gl) return false;
  const info = gl.getExtension('WEBGL_debug_renderer_info');
  const name = info ? String(gl.getParameter(info.UNMASKED_RENDERER_WEBGL)) : '';
  gl.getExtension('WEBGL_lose_context')?.loseContext();
  return !/swiftshader|llvmpipe|basic render/i.test(name);
}

const keypointNames = ['rightEye', 'leftEye', 'noseTip', 'mouthCenter', 'rightEarTragion', 'leftEarTragion'];

/** The model looks at the whole picture in a square of this size, one cell of the grid at a time. */
const faceModel = { sizePx: 192, cells: 48, valuesPerCell: 17, minScore: 0.6 };

export async function createFaceDetector(): Promise<Detector<DetectedFace>> {
  const { sizePx, cells, valuesPerCell, minScore } = faceModel;
  const model = await loadModel('face_detection_full');

  return async picture => {
    const { pixels, area } = shrink(picture, sizePx, 'whole');
    const output = tf.tidy(() => {
      const values = tf.cast(tf.expandDims(tf.browser.fromPixels(pixels)), 'float32');
      return model.execute(tf.sub(tf.div(values, 127.5), 1), 'Identity:0') as tf.Tensor;
    });
    const values = await output.data();
    output.dispose();

    const faces: DetectedFace[] = [];
    for (let cell = 0; cell < cells ** 2; cell++) {
      const [logit, ...offsets] = values.subarray(cell * valuesPerCell, (cell + 1) * valuesPerCell) as Float32Array & [number];
      const score = 1 / (1 + Math.exp(-logit));
      if (score < minScore) continue;
      const at = (index: number) => (offsets[index] ?? 0) / sizePx;
      const centre = { x: ((cell % cells) + 0.5) / cells, y: (Math.floor(cell / cells) + 0.5) / cells };
      const inPicture = (x: number, y: number) => ({ x: (centre.x + x - area.x) / area.width, y: (centre.y + y - area.y) / area.height });
      const [width, height] = [at(2) / area.width, at(3) / area.height];
      if (width <= 0 || height <= 0) continue;
      const middle = inPicture(at(0), at(1));
      faces.push({
        box: { xMin: middle.x - width / 2, yMin: middle.y - height / 2, width, height },
        keypoints: keypointNames.map((name, index) => ({ ...inPicture(at(4 + 2 * index), at(5 + 2 * index)), name })),
        score,
      });
    }
    return withoutRepeats(faces, 0.3);
  };
}

const objectModel = { sizePx: 300, minScore: 0.3 };

/** Persons are objects with the label "person". */
export async function createObjectDetector(): Promise<Detector<DetectedObject>> {
  const [model, labels] = await Promise.all([loadModel('coco-ssd'), loadLabels()]);

  return async picture => {
    const { pixels } = shrink(picture, objectModel.sizePx, 'stretched');
    const outputs = tf.tidy(() => model.execute(tf.expandDims(tf.browser.fromPixels(pixels)), ['scores', 'boxes']) as tf.Tensor[]);
    const [scores, corners] = await Promise.all(outputs.map(output => output.data()));
    tf.dispose(outputs);

    const objects: DetectedObject[] = [];
    for (let index = 0; index < corners!.length / 4; index++) {
      const ofLabels = scores!.subarray(index * labels.length, (index + 1) * labels.length);
      const score = Math.max(...ofLabels);
      if (score < objectModel.minScore) continue;
      const [top, left, bottom, right] = Array.from(corners!.subarray(4 * index, 4 * index + 4), side => Math.min(1, Math.max(0, side))) as [
        number,
        number,
        number,
        number,
      ];
      objects.push({ box: { xMin: left, yMin: top, width: right - left, height: bottom - top }, score, label: labels[ofLabels.indexOf(score)]! });
    }
    return withoutRepeats(objects, 0.6);
  };
}

function loadModel(name: string): Promise<GraphModel> {
  return loadGraphModel(`${location.origin}/models/${name}/model.json`);
}

async function loadLabels(): Promise<string[]> {
  const answer = await fetch('/models/coco-ssd/labels.json');
  return (await answer.json()) as string[];
}

/** The picture in a small square, and the part of the square (0..1) that it fills. Each model has its own way to see best. */
function shrink(picture: ImageBitmap, sizePx: number, fit: 'whole' | 'stretched') {
  const context = new OffscreenCanvas(sizePx, sizePx).getContext('2d', { willReadFrequently: true })!;
  const longSide = Math.max(picture.width, picture.height);
  const [width, height] = fit === 'whole' ? [picture.width / longSide, picture.height / longSide] : [1, 1];
  const area = { x: (1 - width) / 2, y: (1 - height) / 2, width, height };
  context.imageSmoothingQuality = fit === 'whole' ? 'high' : 'low';
  context.fillRect(0, 0, sizePx, sizePx);
  context.drawImage(picture, area.x * sizePx, area.y * sizePx, width * sizePx, height * sizePx);
  return { pixels: context.getImageData(0, 0, sizePx, sizePx), area };
}

/** Models report one thing several times: of boxes that overlap by more than this share, the surest stays. */
function withoutRepeats<Found extends { box: DetectionBox; score: number }>(found: Found[], maxOverlap: number): Found[] {
  const kept: Found[] = [];
  for (const candidate of found.sort((a, b) => b.score - a.score)) {
    if (kept.length === maxFound) break;
    if (!kept.some(({ box }) => overlap(box, candidate.box) > maxOverlap)) kept.push(candidate);
  }
  return kept;
}

/** The common share of two boxes in all that they cover. */
function overlap(a: DetectionBox, b: DetectionBox): number {
  const width = Math.min(a.xMin + a.width, b.xMin + b.width) - Math.max(a.xMin, b.xMin);
  const height = Math.min(a.yMin + a.height, b.yMin + b.height) - Math.max(a.yMin, b.yMin);
  if (width <= 0 || height <= 0) return 0;
  return (width * height) / (a.width * a.height + b.width * b.height - width * height);
}
