import { useEditorView } from '../../project/editorView';
import { editedLayout } from '../../project/surfaceMode';
import { percent } from '../../ui/percent';
import { useCanvasState } from '../canvas';
import { rulerPx } from '../layoutEdit/Aids';
import { useCoverShape } from './useCover';

/** Names the three parts of the cover, above it. */
export function CoverLabels() {
  const { spineFraction: spineShare } = useCoverShape();
  const hasRulers = useEditorView(({ mode, layoutTools }) => editedLayout(mode) === 'cover' && layoutTools.rulers.isShown);
  const widthPx = useCanvasState(state => state.widthPx);
  if (!(spineShare > 0) || widthPx < 100) return null;
  const boardMiddle = (0.5 - spineShare / 2) / 2;
  const labels = [
    ['BACK', boardMiddle],
    ['SPINE', 0.5],
    ['FRONT', 1 - boardMiddle],
  ] as const;
  return (
    <div data-cover-labels className="@container pointer-events-none absolute inset-x-0 h-5" style={{ top: -30 - (hasRulers ? rulerPx : 0) }}>
      {labels.map(([label, middle]) => (
        <span
          key={label}
          // on a narrow cover they would lie over each other
          className="absolute -translate-x-1/2 rounded-full border border-line-strong bg-panel/80 px-2 text-xs leading-4.5 tracking-widest text-muted @max-[220px]:px-1 @max-[220px]:tracking-normal @max-[170px]:nth-2:hidden"
          style={{ left: percent(middle) }}
        >
          {label}
        </span>
      ))}
    </div>
  );
}
