import { useCallback } from 'react';
import { customTextureOptions } from '../../lib/cover/materials';
import type { Size } from '../../lib/photoInFrame';
import type { FramePicture, MaterialLayer, RecessPicture, SpineLayer } from '../picture';
import { prepareMaterial } from './material';
import { PaintedCanvas } from './PaintedCanvas';
import { paintRecess } from './recess';
import { paintSpine } from './spine';
import { swatchForPage } from './swatch';

/** The cover's own layers are painted by the same code on screen and in print. */

export function Material({ layer, widthPt }: { layer: MaterialLayer; widthPt: number }) {
  const { texture, intensity } = layer;
  const prepare = useCallback(
    (size: Size) => prepareMaterial({ texture, intensity }, { ...size, pxPerIn: (72 * size.width) / widthPt, swatchOf: swatchForPage }),
    [texture, intensity, widthPt],
  );
  const color = texture.kind === 'custom' ? customTextureOptions(texture).underlayColor : texture.color;
  return (
    <div className="absolute inset-0" style={{ background: color }}>
      <PaintedCanvas prepare={prepare} />
    </div>
  );
}

export function Spine({ layer: { shading } }: { layer: SpineLayer }) {
  const prepare = useCallback(
    (size: Size) => (context: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D) => paintSpine(context, size, shading),
    [shading],
  );
  return <PaintedCanvas prepare={prepare} />;
}

export function Recess({ outline, recess }: Pick<FramePicture, 'outline'> & { recess: RecessPicture }) {
  const { radii, rect } = outline;
  const prepare = useCallback(
    ({ width, height }: Size) => {
      const pxPerPt = width / rect.width;
      return (context: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D) =>
        paintRecess(context, { left: 0, top: 0, width, height }, radii.tl * pxPerPt, recess, pxPerPt);
    },
    [radii, rect.width, recess],
  );
  return <PaintedCanvas prepare={prepare} />;
}
