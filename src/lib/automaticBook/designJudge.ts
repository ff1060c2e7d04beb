import type { SpreadTemplate } from '../../types/templates';
import { type Cell, sum } from '../justified/cells';
import type { LayoutFitPolicy } from '../justified/fitPolicy';
import { candidateToTemplate } from '../justified/generatedTemplates';
import { generateJustifiedLayouts } from '../justified/generateLayouts';
import { cropAmount } from '../justified/layoutCandidate';
import { classifyAspectRatio } from '../matching/aspect';
import { assignImagesToSlots } from '../matching/assignImages';
import { photoInFrame } from '../photoInFrame';
import { type Design, splitBand, splitFlaws, toDesign } from './design';
import { groupByCount } from './templatePool';

/** A layout for some photos and what speaks against it: 0 is a full spread in order that crops nothing. */
export interface JudgedDesign {
  template: SpreadTemplate;
  flaws: number;
  /** Photos, by their place among those judged, that lie on both pages. */
  acrossFold: readonly { photo: number; cell: Cell }[];
}

/** What a design has to suit: a photo's width over its height, and its pixels from top to bottom. */
export interface JudgedPhoto {
  aspect: number;
  pixelsDown: number;
}

/** Where people look in a photo, 0..1 across it. */
export interface Subjects {
  /** What a crop keeps in the middle. */
  focalX: number;
  /** What the fold must not run through: each face, or else the one subject. */
  spots: readonly { x: number; width: number }[];
}

const unknownSubject: Subjects = { focalX: 0.5, spots: [{ x: 0.5, width: 0 }] };

export interface DesignJudge {
  /** The templates that suit such photos, best first. Only shapes and sizes count, so each answer serves many photos. */
  templatesFor: (photos: readonly JudgedPhoto[]) => readonly JudgedDesign[];
  /** Layouts made for these photos, best first; none where the user wants templates alone. */
  justifiedFor: (photos: readonly JudgedPhoto[]) => readonly JudgedDesign[];
  /** What it costs that the fold runs through a subject of a photo, or through its middle where no subject is known. */
  subjectFlaws: (design: JudgedDesign, photos: readonly JudgedPhoto[], subjects: readonly (Subjects | undefined)[]) => number;
}

export interface FitOptions {
  policy: LayoutFitPolicy;
  /** The image gap in fractions of the spread. */
  gapX: number;
  gapY: number;
}

/** The book in print: the height of its pages in inches, and the pixels on an inch that a photo needs. */
export interface PrintOptions {
  heightIn: number;
  leastDpi: number;
}

/** A photo that loses more is cropped noticeably. */
const noticeableCrop = 0.08;

/** What counts against a design with its photos: for each photo, and for photos out of order. */
const cost = {
  crop: 1.5,
  noticeableCrop: 0.6,
  /** For what is lost beyond a quarter of the photo. */
  hardCrop: 12,
  neighboursSwapped: 0.25,
  pagesSwapped: 6,
  lowResolution: 4,
};

/** Photos that stay sharp at twice the height of the book are sharp in every frame that suits them. */
const alwaysSharp = 2;

/** So many templates are judged closely, those whose slots come nearest to the shapes of the photos. */
const maxJudged = 10;

/** For callers who don't say how the book is printed. */
const usualPrint: PrintOptions = { heightIn: 10, leastDpi: 200 };

/** A photo's width over its height, and the height, in heights of the book, up to which it prints sharply. */
interface Shape {
  aspect: number;
  sharpUpTo: number;
}

export function createDesignJudge(
  templates: readonly SpreadTemplate[],
  spreadAspect: number,
  fit: FitOptions | undefined,
  { heightIn, leastDpi }: PrintOptions = usualPrint,
): DesignJudge {
  const byCount = groupByCount(templates);
  const counts = [...byCount.keys()];
  const designs = new Map<number, readonly Design[]>();

  return {
    templatesFor: rememberByShape(2, shapes => judgeTemplates(shapes, designsFor(shapes.length))),
    justifiedFor: rememberByShape(3, shapes => {
      if (!fit || fit.policy === 'off') return [];
      const photos = shapes.map(({ aspect }) => ({ naturalWidth: aspect, naturalHeight: 1 }));
      return generateJustifiedLayouts(photos, spreadAspect, fit.gapX, fit.gapY)
        .map(candidate => judge(designOf(candidateToTemplate(candidate, false)), shapes, [...shapes.keys()]))
        .sort((a, b) => a.flaws - b.flaws);
    }),
    subjectFlaws({ acrossFold }, photos, subjects) {
      const split = acrossFold.filter(({ photo, cell }) => {
        const { focalX, spots } = subjects[photo] ?? unknownSubject;
        const frame = { width: cell.width * spreadAspect, height: cell.height };
        const { left, width } = photoInFrame({ width: photos[photo]!.aspect, height: 1 }, frame, { focalX });
        const fold = ((0.5 - cell.x) * spreadAspect - left) / width;
        return spots.some(spot => Math.abs(fold - spot.x) < Math.max(splitBand, spot.width));
      });
      return splitFlaws * split.length;
    },
  };

  function designOf(template: SpreadTemplate): Design {
    return toDesign(template, { widthIn: (heightIn * spreadAspect) / 2, heightIn });
  }

  /** Those with one slot for each photo, or else with a few more. */
  function designsFor(count: number): readonly Design[] {
    const slotCount = Math.min(...counts.filter(slots => slots >= count));
    const found = designs.get(slotCount) ?? (byCount.get(slotCount) ?? []).map(designOf);
    designs.set(slotCount, found);
    return found;
  }

  /** Photos whose shapes agree to so many decimals, and that are sharp up to the same size, get the same answer. */
  function rememberByShape<Answer>(decimals: number, work: (shapes: readonly Shape[]) => Answer): (photos: readonly JudgedPhoto[]) => Answer {
    const known = new Map<string, Answer>();
    return photos => {
      const shapes = photos.map(({ aspect, pixelsDown }) => {
        const sharpUpTo = pixelsDown > 0 ? Math.floor((20 * pixelsDown) / leastDpi / heightIn) / 20 : alwaysSharp;
        return { aspect, sharpUpTo: sharpUpTo < alwaysSharp ? sharpUpTo : Infinity };
      });
      const key = shapes.map(({ aspect, sharpUpTo }) => `${aspect.toFixed(decimals)} ${sharpUpTo}`).join();
      const answer = known.get(key) ?? work(shapes);
      known.set(key, answer);
      return answer;
    };
  }
}

function judgeTemplates(shapes: readonly Shape[], designs: readonly Design[]): JudgedDesign[] {
  const sorted = shapes.map(({ aspect }) => aspect).sort((a, b) => a - b);
  const photos = shapes.map(({ aspect }, i) => ({ id: String(i), aspectRatio: classifyAspectRatio(aspect, 1) }));
  const positions = new Map(photos.map(({ id }, i) => [id, i]));
  return designs
    .map(design => ({ design, least: design.ownFlaws + sum(sorted.map((aspect, i) => cropFlaws(aspect, design.sortedAspects[i]!))) }))
    .sort((a, b) => a.least - b.least)
    .slice(0, maxJudged)
    .map(({ design }) => {
      const seats = assignImagesToSlots(photos, design.slots, 'balanced', positions);
      return judge(
        design,
        shapes,
        design.slots.map(({ id }) => Number(seats.get(id) ?? -1)),
      );
    })
    .sort((a, b) => a.flaws - b.flaws);
}

/** `seats`: the photo in each slot, -1 for none. */
function judge({ template, slots, pageOfSlot, ownFlaws }: Design, shapes: readonly Shape[], seats: readonly number[]): JudgedDesign {
  let flaws = ownFlaws;
  let lastOnLeft = -1;
  let firstOnRight = Infinity;
  const acrossFold: { photo: number; cell: Cell }[] = [];
  seats.forEach((photo, i) => {
    if (photo < 0) return;
    const { aspect, sharpUpTo } = shapes[photo]!;
    const slotAspect = slots[i]!.aspectRatio.ratio;
    flaws += cropFlaws(aspect, slotAspect);
    if (slots[i]!.height * Math.max(1, slotAspect / aspect) > sharpUpTo) flaws += cost.lowResolution;
    if (i > 0 && photo < seats[i - 1]!) flaws += cost.neighboursSwapped;
    if (pageOfSlot[i] === 'left') lastOnLeft = Math.max(lastOnLeft, photo);
    else if (pageOfSlot[i] === 'right') firstOnRight = Math.min(firstOnRight, photo);
    else acrossFold.push({ photo, cell: slots[i]! });
  });
  if (lastOnLeft > firstOnRight) flaws += cost.pagesSwapped;
  return { template, flaws, acrossFold };
}

function cropFlaws(photoAspect: number, slotAspect: number): number {
  const crop = cropAmount(photoAspect, slotAspect);
  return cost.crop * crop + (crop > noticeableCrop ? cost.noticeableCrop : 0) + cost.hardCrop * Math.max(0, crop - 0.25);
}
