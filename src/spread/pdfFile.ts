import {
  PDFCrossRefSection,
  PDFDocument,
  type PDFFont,
  PDFHexString,
  PDFName,
  type PDFObject,
  type PDFPage,
  PDFRawStream,
  PDFRef,
  PDFStream,
  PDFTrailer,
  PDFTrailerDict,
  PngEmbedder,
} from '@cantoo/pdf-lib';
import * as fontkit from '@cantoo/fontkit';
import type { Size } from '../lib/photoInFrame';
import { fontFileUrl } from '../lib/text/fontCatalog';
import type { IccProfile, PrintImage } from '../types/export';

/** A PDF that leaves page by page while it is made: a book's photos would not fit into memory twice. */
export interface PdfFile {
  document: PDFDocument;
  addPage(size: Size): PDFPage;
  /** Sends the picture on its way; pages draw it by the reference. */
  addImage(image: Pick<PrintImage, 'imageType' | 'imageBuffer' | 'iccProfileBuffer' | 'width' | 'height'>): Promise<PDFRef>;
  /** One of the program's own fonts. The file will hold the letters that are used. */
  font(file: string): Promise<PDFFont>;
  finish(): Promise<void>;
}

interface Needs {
  /** Takes the file's next piece, and is done when there is room for more. */
  write(piece: Uint8Array, isLast: boolean): Promise<void>;
  /** What the photos are printed in. */
  outputProfile: IccProfile | undefined;
  /** What colours of pages, fills and borders are meant in. */
  srgbProfile: IccProfile | undefined;
}

const programName = 'Kestrolia Designer';
/** Smaller pieces would take longer on the way than to write. */
const pieceBytes = 2 ** 22;

export async function createPdfFile({ write, outputProfile, srgbProfile }: Needs): Promise<PdfFile> {
  const document = await PDFDocument.create();
  document.setProducer(programName);
  document.setCreator(programName);
  const { context } = document;
  const profiles = new Map<string, PDFRef>();
  const places: { ref: PDFRef; offset: number }[] = [];
  const fonts = new Map<string, Promise<PDFFont>>();
  let size = 0;
  let waiting: Uint8Array[] = [];

  if (outputProfile) {
    const name = PDFHexString.fromText(outputProfile.identifier);
    const intent = {
      Type: 'OutputIntent',
      S: 'GTS_PDFX',
      OutputConditionIdentifier: name,
      Info: name,
      DestOutputProfile: profileStream(outputProfile.iccProfile),
    };
    document.catalog.set(PDFName.of('OutputIntents'), context.obj([context.register(context.obj(intent))]));
  }
  const srgb = srgbProfile && context.obj({ DefaultRGB: ['ICCBased', profileStream(srgbProfile.iccProfile)] });
  await send(bytesOf(context.header, '\n\n'));

  return {
    document,
    addPage({ width, height }) {
      const page = document.addPage([width, height]);
      page.node.normalize();
      if (srgb) page.node.Resources()!.set(PDFName.of('ColorSpace'), srgb);
      return page;
    },
    async addImage({ imageType, imageBuffer, iccProfileBuffer, width, height }) {
      const colorSpace = iccProfileBuffer ? context.obj(['ICCBased', profileStream(iccProfileBuffer)]) : PDFName.of('DeviceRGB');
      const image = imageType === 'png' ? await embedPng(imageBuffer) : context.register(jpeg());
      const { dict } = context.lookup(image, PDFStream);
      dict.set(PDFName.of('ColorSpace'), colorSpace);
      const mask = dict.get(PDFName.of('SMask'));
      if (mask instanceof PDFRef) await release(mask);
      await release(image);
      return image;

      function jpeg(): PDFObject {
        const entries = {
          Type: 'XObject',
          Subtype: 'Image',
          BitsPerComponent: 8,
          Width: width,
          Height: height,
          Filter: 'DCTDecode',
          Length: imageBuffer.length,
        };
        return PDFRawStream.of(context.obj(entries), imageBuffer);
      }
    },
    font(name) {
      const font = fonts.get(name) ?? embedFont(name);
      fonts.set(name, font);
      return font;
    },
    async finish() {
      await document.flush();
      for (const [ref] of context.enumerateIndirectObjects()) await release(ref);
      const table = PDFCrossRefSection.create();
      for (const { ref, offset } of places.toSorted((a, b) => a.ref.objectNumber - b.ref.objectNumber)) table.addEntry(ref, offset);
      const { Root, Info } = context.trailerInfo;
      const trailer = PDFTrailerDict.of(context.obj({ Size: context.largestObjectNumber + 1, Root, Info }));
      await write(join([...waiting, bytesOf(table, '\n'), bytesOf(trailer, '\n\n'), bytesOf(PDFTrailer.forLastCrossRefSectionOffset(size))]), true);
    },
  };

  async function embedPng(bytes: Uint8Array): Promise<PDFRef> {
    return (await PngEmbedder.for(bytes)).embedIntoContext(context);
  }

  async function embedFont(name: string): Promise<PDFFont> {
    const response = await fetch(fontFileUrl(name));
    if (!response.ok) throw new Error(`Failed to fetch font ${name}: ${response.status}`);
    document.registerFontkit(fontkit);
    return document.embedFont(await response.arrayBuffer(), { subset: true, customName: `KSTRLA+${name.replace(/\.ttf$/, '')}` }); // so readers know a subset
  }

  /** One for all that share it. */
  function profileStream(bytes: Uint8Array): PDFRef {
    const key = bytes.join();
    const ref = profiles.get(key) ?? context.register(context.flateStream(bytes, { N: 3, Alternate: 'DeviceRGB' }));
    profiles.set(key, ref);
    return ref;
  }

  /** Writes an object, which then takes no memory any more. */
  async function release(ref: PDFRef): Promise<void> {
    places.push({ ref, offset: size });
    const object = context.lookup(ref)!;
    context.delete(ref);
    await send(new TextEncoder().encode(`${ref.objectNumber} ${ref.generationNumber} obj\n`), bytesOf(object, '\nendobj\n\n'));
  }

  async function send(...parts: Uint8Array[]): Promise<void> {
    size += lengthOf(parts);
    waiting.push(...parts);
    if (lengthOf(waiting) < pieceBytes) return;
    const piece = join(waiting);
    waiting = [];
    await write(piece, false);
  }
}

interface Writable {
  sizeInBytes(): number;
  copyBytesInto(buffer: Uint8Array, offset: number): number;
}

function bytesOf(part: Writable, end = ''): Uint8Array {
  const bytes = new Uint8Array(part.sizeInBytes() + end.length);
  bytes.set(new TextEncoder().encode(end), part.copyBytesInto(bytes, 0));
  return bytes;
}

function lengthOf(parts: readonly Uint8Array[]): number {
  return parts.reduce((length, part) => length + part.length, 0);
}

function join(parts: readonly Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(lengthOf(parts));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}
