// A worker thread of its own, because decoding keeps it busy for a second: the bytes of an iPhone photo come in, an
// uncompressed TIFF with upright pixels and the photo's colour profile goes out, which the image library reads like any photo.
// Plain JavaScript, so that the same file runs beside the sources and in the built host.
import { parentPort } from 'node:worker_threads';
import heif from 'libheif-js/wasm-bundle.js';

const interleavedRgb = 10;
const interleavedRgba = 11;
const rgbColourSpace = 1;
const interleavedChannel = 10;
/** Place of `strict_decoding` in the options. Without it a half-downloaded photo decodes "successfully", with green areas. */
const strictDecoding = 21;

parentPort?.on('message', bytes => {
  try {
    const tiff = decode(bytes);
    parentPort.postMessage({ tiff }, [tiff]);
  } catch (cause) {
    parentPort.postMessage({ error: cause instanceof Error ? cause.message : String(cause) });
  }
});

function decode(bytes) {
  const [error, answer, file] = [heif._malloc(16), heif._malloc(8), heif._malloc(bytes.length)];
  const context = heif._heif_context_alloc();
  const options = heif._heif_decoding_options_alloc();
  let photo = 0;
  let picture = 0;
  const check = () => {
    if (numberAt(error) !== 0) throw new Error(textAt(numberAt(error + 8)));
  };
  try {
    heif.HEAPU8.set(bytes, file);
    heif.HEAPU8[options + strictDecoding] = 1;
    heif._heif_context_read_from_memory(error, context, file, bytes.length, 0);
    check();
    heif._heif_context_get_primary_image_handle(error, context, answer);
    check();
    photo = numberAt(answer);
    const channels = heif._heif_image_handle_has_alpha_channel(photo) ? 4 : 3;
    heif._heif_decode_image(error, photo, answer, rgbColourSpace, channels === 4 ? interleavedRgba : interleavedRgb, options);
    check();
    picture = numberAt(answer);
    const pixels = heif._heif_image_get_plane_readonly(picture, interleavedChannel, answer);
    return writeTiff({
      width: heif._heif_image_get_width(picture, interleavedChannel),
      height: heif._heif_image_get_height(picture, interleavedChannel),
      channels,
      profile: colourProfileOf(photo, error, check),
      pixels,
      stride: numberAt(answer),
    });
  } finally {
    if (picture) heif._heif_image_release(picture);
    if (photo) heif._heif_image_handle_release(photo);
    heif._heif_decoding_options_free(options);
    heif._heif_context_free(context);
    for (const memory of [file, error, answer]) heif._free(memory);
  }
}

function colourProfileOf(photo, error, check) {
  const length = heif._heif_image_handle_get_raw_color_profile_size(photo);
  if (length === 0) return undefined;
  const memory = heif._malloc(length);
  try {
    heif._heif_image_handle_get_raw_color_profile(error, photo, memory);
    check();
    return heif.HEAPU8.slice(memory, memory + length);
  } finally {
    heif._free(memory);
  }
}

/** One strip of 8-bit samples. `pixels` and `stride` say where the rows lie in the decoder's memory. */
function writeTiff({ width, height, channels, profile, pixels, stride }) {
  const [short, long, bytes] = [3, 4, 7];
  const rowLength = width * channels;
  const tags = [
    [256, long, 1, width],
    [257, long, 1, height],
    [258, short, channels, 'depths'],
    [259, short, 1, 1], // uncompressed
    [262, short, 1, 2], // RGB
    [273, long, 1, 'pixels'],
    [277, short, 1, channels],
    [278, long, 1, height],
    [279, long, 1, rowLength * height],
    ...(channels === 4 ? [[338, short, 1, 2]] : []), // the fourth channel is alpha
    ...(profile ? [[34675, bytes, profile.length, 'profile']] : []),
  ];
  const depths = 8 + 2 + tags.length * 12 + 4;
  const places = { depths, profile: depths + 8, pixels: depths + 8 + Math.ceil((profile?.length ?? 0) / 2) * 2 };
  const tiff = Buffer.from(new ArrayBuffer(places.pixels + rowLength * height));

  tiff.write('II*\0', 'latin1');
  tiff.writeUInt32LE(8, 4);
  tiff.writeUInt16LE(tags.length, 8);
  for (const [index, [tag, type, count, value]] of tags.entries()) {
    const at = 10 + index * 12;
    tiff.writeUInt16LE(tag, at);
    tiff.writeUInt16LE(type, at + 2);
    tiff.writeUInt32LE(count, at + 4);
    tiff.writeUInt32LE(typeof value === 'string' ? places[value] : value, at + 8);
  }
  for (let channel = 0; channel < channels; channel++) tiff.writeUInt16LE(8, places.depths + channel * 2);
  if (profile) tiff.set(profile, places.profile);
  for (let row = 0; row < height; row++) {
    const start = pixels + row * stride;
    tiff.set(heif.HEAPU8.subarray(start, start + rowLength), places.pixels + row * rowLength);
  }
  return tiff.buffer;
}

function numberAt(address) {
  return new DataView(heif.HEAPU8.buffer).getUint32(address, true);
}

function textAt(address) {
  return Buffer.from(heif.HEAPU8.subarray(address, heif.HEAPU8.indexOf(0, address))).toString('utf8');
}
