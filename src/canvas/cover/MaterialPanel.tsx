import { ImagePlus } from 'lucide-react';
import { memo, useCallback, useDeferredValue } from 'react';
import {
  builtinTextures,
  type BuiltinTexture,
  customTextureOptions,
  defaultCoverTexture,
  findBuiltinTexture,
  getTextureIntensity,
  maxTextureIntensity,
  textureScale,
} from '../../lib/cover/materials';
import { nameInPath } from '../../lib/fileName';
import type { Size } from '../../lib/photoInFrame';
import { type CoverPatch, updateCoverConfig } from '../../project/changes/cover';
import { useProjectStore } from '../../project/useProject';
import { prepareMaterial } from '../../spread/cover/material';
import { PaintedCanvas } from '../../spread/cover/PaintedCanvas';
import type { CoverTexture } from '../../types/cover';
import { Button } from '../../ui/Button';
import { Segmented } from '../../ui/Segmented';
import { Switch } from '../../ui/Switch';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { ColorColumn, column, columns, Head, Measure, Note } from './panelParts';
import { useCoverConfig, useCoverShape } from './useCover';

type Custom = Extract<CoverTexture, { kind: 'custom' }>;
type Builtin = Extract<CoverTexture, { kind: 'builtin' }>;

const kinds = [
  { value: 'builtin', label: 'Material' },
  { value: 'color', label: 'Solid' },
  { value: 'custom', label: 'Custom' },
] as const;

/** After a swatch of the user's own, which has no one colour. */
const firstColor = '#8b2635';

/** What the cover is made of. */
export function MaterialPanel() {
  const store = useProjectStore();
  const config = useCoverConfig();
  const texture = config.texture ?? defaultCoverTexture;
  const intensity = getTextureIntensity(config);
  const color = texture.kind === 'custom' ? firstColor : texture.color;
  const choose = (patch: CoverPatch): void => updateCoverConfig(store, patch);
  const slide = (patch: CoverPatch): void => updateCoverConfig(store, patch, { slides: true });

  function chooseKind(kind: CoverTexture['kind']): void {
    if (kind === texture.kind) return;
    if (kind === 'builtin') choose(asBuiltin(builtinTextures[0]!, color));
    else choose({ texture: kind === 'color' ? { kind, color } : { kind, imagePath: '', tile: false } });
  }

  return (
    <div className={columns}>
      <div className={column}>
        <div>
          <Head>Cover Material</Head>
          <Segmented isWide label="Cover Material" value={texture.kind} options={kinds} onValueChange={chooseKind} />
        </div>
        {texture.kind === 'builtin' && (
          <>
            <Materials texture={texture} intensity={intensity} onChoose={material => choose(asBuiltin(material, color))} />
            <Measure
              label="Texture"
              value={intensity}
              max={maxTextureIntensity}
              step={0.05}
              text={intensity <= 0 ? 'Flat' : String(Math.round((100 * intensity) / maxTextureIntensity))}
              note="0 is flat dyed color; higher shows more of the material's weave and grain."
              onSlide={value => slide({ textureIntensity: value })}
            />
            <GrainScale texture={texture} onSlide={scale => slide({ texture: { ...texture, scale } })} />
          </>
        )}
        {texture.kind === 'custom' && <OwnSwatch texture={texture} choose={next => choose({ texture: next })} slide={next => slide({ texture: next })} />}
      </div>
      {texture.kind === 'custom' ? (
        <ColorColumn
          title="Base color"
          color={customTextureOptions(texture).underlayColor}
          onColor={underlayColor => slide({ texture: { ...texture, underlayColor } })}
        >
          <Note>Base color (beneath the texture; cutouts derive from it)</Note>
        </ColorColumn>
      ) : (
        <ColorColumn
          title={texture.kind === 'builtin' ? 'Material color' : 'Cover color'}
          color={color}
          onColor={next => slide({ texture: { ...texture, color: next } })}
        />
      )}
    </div>
  );
}

function asBuiltin({ id, defaultIntensity }: BuiltinTexture, color: string): CoverPatch {
  return { texture: { kind: 'builtin', textureId: id, color }, textureIntensity: defaultIntensity };
}

interface MaterialsProps {
  texture: Builtin;
  intensity: number;
  onChoose: (material: BuiltinTexture) => void;
}

function Materials({ texture, intensity, onChoose }: MaterialsProps) {
  const chosen = findBuiltinTexture(texture.textureId);
  const [color, strength] = [useDeferredValue(texture.color), useDeferredValue(intensity)]; // the cover itself follows the hand first
  return (
    <div className="-mx-1 grid max-h-40 grid-cols-3 gap-1.5 overflow-y-auto p-1">
      {builtinTextures.map(material => (
        <button
          key={material.id}
          type="button"
          aria-pressed={material === chosen}
          onClick={() => onChoose(material)}
          className="group focus-ring rounded-md text-xs"
        >
          <span
            className="relative block h-11 overflow-clip rounded-md group-aria-pressed:outline-2 group-aria-pressed:outline-offset-1 group-aria-pressed:outline-accent-text"
            style={{ background: texture.color }}
          >
            <Sample material={material} color={color} intensity={strength} />
            <span className="absolute inset-0 rounded-md ring-1 ring-black/15 ring-inset" />
          </span>
          <span className="block pt-1 group-aria-pressed:font-medium">{material.name}</span>
        </button>
      ))}
    </div>
  );
}

/** How wide the repeating picture of a material is drawn in a sample. */
const samplePicturePx = 160;

/** A piece of the material, large enough that one sees what tells it from the others. */
const Sample = memo(function Sample({ material: { id, physicalIn, fit }, color, intensity }: { material: BuiltinTexture; color: string; intensity: number }) {
  const { widthIn } = useCoverShape();
  const prepare = useCallback(
    (size: Size) =>
      prepareMaterial(
        { texture: { kind: 'builtin', textureId: id, color }, intensity },
        { ...size, pxPerIn: (samplePicturePx * devicePixelRatio) / physicalIn, ...(fit && { magnified: widthIn / physicalIn }), swatchOf: () => undefined },
      ),
    [id, physicalIn, fit, color, intensity, widthIn],
  );
  return <PaintedCanvas prepare={prepare} />;
});

function GrainScale({ texture, onSlide }: { texture: Builtin; onSlide: (scale: number) => void }) {
  const isPhoto = findBuiltinTexture(texture.textureId).fit !== undefined;
  const scale = textureScale(texture);
  return (
    <Measure
      label="Scale"
      value={scale}
      min={isPhoto ? 1 : 0.25}
      max={4}
      step={0.05}
      text={times(scale)}
      note={isPhoto ? 'Zooms into the material photo with a centered crop.' : "Size of the weave/grain. 1× is the material's true physical scale."}
      onSlide={onSlide}
    />
  );
}

function times(factor: number): string {
  return `${factor.toFixed(2)}×`;
}

interface OwnSwatchProps {
  texture: Custom;
  choose: (texture: Custom) => void;
  slide: (texture: Custom) => void;
}

/** A picture of the user's own, and how it is laid over the cover. */
function OwnSwatch({ texture, choose, slide }: OwnSwatchProps) {
  const { tile, tileScale, zoom, tint, saturation, opacity } = customTextureOptions(texture);
  const percent = (share: number): string => String(Math.round(100 * share));

  async function pickPicture(): Promise<void> {
    const answer = await hostBridge().showOpenDialog({
      title: 'Choose Cover Texture Image',
      properties: ['openFile'],
      filters: [{ name: 'Images', extensions: ['jpg', 'jpeg', 'png', 'tif', 'tiff', 'webp'] }],
    });
    const [imagePath] = answer.filePaths;
    if (!imagePath) return;
    const trial = await hostBridge().loadCoverSwatch(imagePath, 64);
    if (trial?.success) choose({ kind: 'custom', imagePath, tile });
    else notify('error', trial?.error ?? "This file isn't a picture that a cover can be made of.");
  }

  return (
    <>
      <Button className="w-full" onClick={() => void pickPicture()}>
        <ImagePlus /> <span className="truncate">{nameInPath(texture.imagePath) || 'Choose Texture Image…'}</span>
      </Button>
      <Switch checked={tile} onCheckedChange={isOn => choose({ ...texture, tile: isOn })} aria-label="Tile texture">
        Tile - repeat the swatch at physical material scale (for seamless swatches)
      </Switch>
      <Measure
        label="Scale"
        value={tile ? tileScale : zoom}
        min={tile ? 0.25 : 1}
        max={4}
        step={0.05}
        text={times(tile ? tileScale : zoom)}
        note={tile ? 'Physical size of each repeat across the cover.' : 'Zooms into the swatch with a centered crop.'}
        onSlide={value => slide({ ...texture, [tile ? 'tileScale' : 'zoom']: value })}
      />
      <Switch checked={tint} onCheckedChange={isOn => choose({ ...texture, tint: isOn })} aria-label="Tint texture with base color">
        Black & white - tint with base color
      </Switch>
      {!tint && (
        <Measure
          label="Saturation"
          value={saturation}
          max={2}
          step={0.02}
          text={percent(saturation)}
          note="100 is the swatch as supplied; 0 is grayscale."
          onSlide={value => slide({ ...texture, saturation: value })}
        />
      )}
      <Measure
        label="Texture"
        value={opacity}
        max={1}
        step={0.01}
        text={percent(opacity)}
        note="How strongly the swatch shows over the base color beneath it."
        onSlide={value => slide({ ...texture, opacity: value })}
      />
      <p className="text-xs text-muted italic">Tip: print vendors can supply texture swatch files of their cover materials.</p>
    </>
  );
}
