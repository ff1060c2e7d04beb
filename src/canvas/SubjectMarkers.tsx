import type { CSSProperties } from 'react';
import { useStore } from 'zustand';
import { imageTransformCss } from '../lib/drawing/flippedImage';
import { isSize, photoInFrame, wholeCrop } from '../lib/photoInFrame';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import type { ImageFile } from '../types/photos';
import type { Placement } from '../types/spreads';
import { boxInPercent, percent } from '../ui/percent';
import { useCanvas, useCanvasState } from './canvas';
import type { Surface } from './surface';

interface SubjectMarkersProps {
  surface: Surface;
  place: FramePlace;
  placement: Placement;
  photo: ImageFile;
}

const green = 'rgba(0, 255, 0, 0.7)';
const orange = 'rgba(255, 165, 0, 0.7)';
const yellow = 'rgba(255, 255, 0, 0.7)';

/** For developers: what subject detection found on a placed photo, and the focal point that it chose. They turn with the photo. */
export function SubjectMarkers(markers: SubjectMarkersProps) {
  return useCanvasState(state => state.showsSubjects) && <Markers {...markers} />;
}

function Markers({ surface: { pxPerPt }, place, placement, photo }: SubjectMarkersProps) {
  const running = useStore(useCanvas().draft.state, ({ draft }) => (draft?.at.placeholderId === place.id ? draft.crop : undefined));
  const crop = wholeCrop(running ?? placement.transform);
  const { faceData: found, naturalWidth = 0, naturalHeight = 0 } = photo;
  const [size, frame] = [
    { width: naturalWidth, height: naturalHeight },
    { width: place.widthPt * pxPerPt, height: place.heightPt * pxPerPt },
  ];
  if (!found || !isSize(size) || !isSize(frame)) return null;

  const boxes = [
    ...found.faces.map(({ box, score }) => ({ box, color: green, label: rounded(score) })),
    ...(found.persons ?? []).map(({ box, score }) => ({ box, color: orange, label: `P ${rounded(score)}` })),
    ...(found.objects ?? []).map(({ box, score, label }) => ({ box, color: yellow, label: `${label} ${rounded(score)}` })),
  ];
  return (
    <div className="pointer-events-none absolute inset-0" style={{ transform: imageTransformCss(crop.rotation, crop.flipH) }}>
      <div className="absolute" style={photoInFrame(size, frame, crop)}>
        {boxes.map(({ box, color, label }, index) => (
          <div key={index} className="absolute border-2" style={{ borderColor: color, ...boxInPercent({ ...box, x: box.xMin, y: box.yMin }) }}>
            <span
              className="absolute -top-4 -left-0.5 text-[10px] leading-3 font-bold whitespace-nowrap [text-shadow:0_0_2px_black,0_0_2px_black]"
              style={{ color }}
            >
              {label}
            </span>
          </div>
        ))}
        <Cross x={found.faceFocalX} y={found.faceFocalY} color={green} />
        <Cross x={found.personFocalX} y={found.personFocalY} color={orange} />
        <Cross x={found.objectFocalX} y={found.objectFocalY} color={yellow} />
        <Cross x={found.focalX} y={found.focalY} color="red" isChosen />
        <Cross x={0.5} y={0.5} color="cyan" />
      </div>
    </div>
  );
}

function Cross({ x, y, color, isChosen = false }: { x: number | undefined; y: number | undefined; color: string; isChosen?: boolean }) {
  if (x === undefined || y === undefined) return null;
  const [long, thick] = isChosen ? [16, 6] : [12, 2];
  const bar: CSSProperties = { left: percent(x), top: percent(y), ...(isChosen ? { border: `1px solid ${color}` } : { background: color }) };
  return (
    <>
      <div className="absolute -translate-1/2" style={{ ...bar, width: long, height: thick }} />
      <div className="absolute -translate-1/2" style={{ ...bar, width: thick, height: long }} />
    </>
  );
}

function rounded(score: number): string {
  return `${Math.round(100 * score)}%`;
}
