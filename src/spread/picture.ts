import type { SpineShadingParams } from '../lib/cover/spineShading';
import type { CornerRadii } from '../lib/drawing/corners';
import type { EdgeFlags } from '../lib/drawing/frameEdges';
import type { Rect, WholeCrop } from '../lib/photoInFrame';
import type { CoverTexture } from '../types/cover';
import type { ImageFile } from '../types/photos';
import type { ColorFill } from '../types/spreads';
import type { PageSide } from '../types/templates';
import type { TextOverlay } from '../types/text';

/** All that a spread shows in print. Points, from the top left corner of both pages; layers in drawing order. */
export interface SpreadPicture {
  widthPt: number;
  heightPt: number;
  /** Only covers have round outer corners. */
  cornerRadiusPt: number;
  layers: readonly Layer[];
}

export type Layer = PaperLayer | MaterialLayer | BackgroundLayer | FrameLayer | TextLayer | SpineLayer;
export type PhotoLayer = BackgroundLayer | FrameLayer;

export interface PaperLayer {
  kind: 'paper';
  /** "#rrggbb": a colour that lets paper through is already mixed with white. */
  color: string;
}

/** What a cover is made of, in place of paper. */
export interface MaterialLayer {
  kind: 'material';
  texture: CoverTexture;
  /** How strongly its grain shows, 0..4. */
  intensity: number;
}

/** Light and shade of the spine and the creases beside it, over everything on a cover. */
export interface SpineLayer {
  kind: 'spine';
  shading: SpineShadingParams;
}

/** A photo behind everything, in a frame as large as the spread. */
export interface BackgroundLayer extends FramePicture {
  kind: 'background';
  id: 'project' | 'spread';
}

export interface FrameLayer extends FramePicture {
  kind: 'frame';
  /** Of the placeholder. */
  id: string;
  /** The page that the frame lies on. A single page is drawn without the other page's frames. */
  page: PageSide | 'both';
}

export interface TextLayer {
  kind: 'text';
  id: string;
  text: TextOverlay;
}

/** Without fill and photo it is empty; each painter knows what it shows then. */
export interface FramePicture {
  /** Cuts off everything in the frame. */
  outline: Outline;
  fill?: ColorFill;
  photo?: PhotoPicture;
  border?: BorderPicture;
  recess?: RecessPicture;
}

/** The photo lies deeper than the cover's material. */
export interface RecessPicture {
  /** 0..1 */
  depth: number;
  wallColor: string;
  /** The sides that have a wall. */
  walls: EdgeFlags;
  /** The recess grows with the cover, not with the photo. */
  coverHeightPt: number;
}

/** Places inside a frame count from its top left corner. */
export interface PhotoPicture {
  file: PictureFile;
  crop: WholeCrop;
  /** Before the photo is turned about the middle of its frame and then mirrored. */
  rect: Rect;
  /** Cuts off what a turned photo would show beside it. Doesn't turn. */
  clip?: Outline;
  grayscale: boolean;
  /** EV */
  exposure: number;
  opacity: number;
  /** Nothing of the fill can be seen once the photo is there. */
  hidesFill: boolean;
}

export interface BorderPicture extends Outline {
  sizePt: number;
  color: string;
  /** The sides that carry it. */
  edges: EdgeFlags;
}

export interface Outline {
  rect: Rect;
  radii: CornerRadii;
}

/** Each painter takes the copy of the photo that suits its size. */
export type PictureFile = Pick<ImageFile, 'originalPath' | 'thumbnailUrl' | 'previewUrl'>;
