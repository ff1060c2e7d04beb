import { type ReactNode, useRef } from 'react';
import { rgbaToHex } from '../../lib/drawing/colors';
import { ColorPicker } from '../../ui/color/ColorPicker';
import { Slider } from '../../ui/Slider';

export const column = 'flex w-66 flex-col gap-3';
/** One below the other in small windows, where the panel then stands beside the cover. */
export const columns = 'flex gap-5 max-[1100px]:flex-col';

export function Head({ action, children }: { action?: ReactNode; children: ReactNode }) {
  return (
    <h3 className="mb-1.5 flex items-center justify-between font-medium">
      {children} {action}
    </h3>
  );
}

export function Note({ children }: { children: ReactNode }) {
  return <p className="mt-1 text-xs text-muted">{children}</p>;
}

export function ResetLink({ onClick }: { onClick: () => void }) {
  return (
    <button type="button" onClick={onClick} className="focus-ring -my-1 h-6 rounded-sm text-xs font-normal text-accent-text hover:underline">
      Reset to auto
    </button>
  );
}

interface MeasureProps {
  label: string;
  value: number;
  min?: number;
  max: number;
  step?: number;
  /** The value as the user reads it. */
  text: string;
  /** Where the value comes from, and the way back to automatic. */
  status?: string;
  onReset?: (() => void) | undefined;
  note?: string;
  /** Also at the press, with the value as it is: who takes hold of a slider sets it. */
  onSlide: (value: number) => void;
  /** What a slide by mouse comes to. Keys go by steps, which would never leave a value that draws others to it. */
  snap?: (value: number) => number;
}

export function Measure({ label, value, min = 0, max, step = 1, text, status, onReset, note, onSlide, snap }: MeasureProps) {
  const isPressed = useRef(false);
  return (
    <div>
      <div className="flex justify-between gap-3">
        <span className="font-medium">{label}</span>
        <span className="tabular-nums">{text}</span>
      </div>
      {status && (
        <div className="flex justify-between text-xs text-muted">
          {status} {onReset && <ResetLink onClick={onReset} />}
        </div>
      )}
      <div
        onPointerDownCapture={() => {
          isPressed.current = true;
          onSlide(value);
        }}
        onKeyDownCapture={() => (isPressed.current = false)}
      >
        <Slider label={label} value={value} onValueChange={next => onSlide(snap && isPressed.current ? snap(next) : next)} min={min} max={max} step={step} />
      </div>
      {note && <p className="text-xs text-muted">{note}</p>}
    </div>
  );
}

interface ColorColumnProps {
  title: string;
  status?: ReactNode;
  color: string;
  onColor: (color: string) => void;
  children?: ReactNode;
}

export function ColorColumn({ title, status, color, onColor, children }: ColorColumnProps) {
  return (
    <div className="flex w-56 flex-col gap-3">
      <div>
        <Head action={status}>{title}</Head>
        <ColorPicker color={color} hideOpacity onChange={picked => onColor(rgbaToHex(picked))} />
      </div>
      {children}
    </div>
  );
}
