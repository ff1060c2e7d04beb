import { memo, type ReactNode } from 'react';
import { Material, Spine } from './cover/CoverLayers';
import { FrameContent, type FrameContentProps } from './FrameContent';
import { outlineStyle, type SheetSize } from './pageStyles';
import type { BackgroundLayer, FrameLayer, Layer } from './picture';
import { TextPicture } from './TextPicture';

interface PageLayerProps<Painted extends Layer = Layer> extends SheetSize, Pick<FrameContentProps, 'copy' | 'follow' | 'hidesFaults'> {
  layer: Painted;
}

/** How each kind of layer is drawn with elements of the page, inside one that has `sheetStyle`. */
const painters: { [Kind in Layer['kind']]: (props: PageLayerProps<Extract<Layer, { kind: Kind }>>) => ReactNode } = {
  paper: ({ layer }) => <div className="absolute inset-0" style={{ background: layer.color }} />,
  material: ({ layer, widthPt }) => <Material layer={layer} widthPt={widthPt} />,
  background: paintFrame,
  frame: paintFrame,
  text: ({ layer, widthPt, heightPt }) => <TextPicture text={layer.text} widthPt={widthPt} heightPt={heightPt} />,
  spine: ({ layer }) => <Spine layer={layer} />,
};

/** One layer of a spread. It is drawn again when the layer is another one. */
export const PageLayer = memo(function PageLayer(props: PageLayerProps) {
  const paint = painters[props.layer.kind] as (props: PageLayerProps) => ReactNode;
  return paint(props);
});

export function layerKey(layer: Layer): string {
  return 'id' in layer ? `${layer.kind} ${layer.id}` : layer.kind;
}

function paintFrame({ layer, copy, follow, hidesFaults, ...sheet }: PageLayerProps<FrameLayer | BackgroundLayer>): ReactNode {
  const isEmpty = !layer.fill && !layer.photo;
  return (
    <div className={isEmpty ? 'absolute bg-[#f0f0f0]' : 'absolute overflow-clip'} style={outlineStyle(layer.outline, sheet)}>
      {!isEmpty && <FrameContent frame={layer} copy={copy} follow={follow} hidesFaults={hidesFaults} />}
    </div>
  );
}
