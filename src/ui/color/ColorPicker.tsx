import { Pipette } from 'lucide-react';
import { HexColorPicker, RgbaStringColorPicker } from 'react-colorful';
import { colorToCss, type RgbaColor, rgbToHex } from '../../lib/drawing/colors';
import { readColor } from '../../lib/drawing/readColor';
import { notify } from '../../window/notify';
import { Button } from '../Button';
import { NumberField } from '../NumberField';
import { Tooltip } from '../Tooltip';
import { ColorCopyPasteButtons } from './ColorCopyPasteButtons';

declare global {
  /** Takes a colour from anywhere on the screen; Chromium has it. */
  var EyeDropper: (new () => { open(): Promise<{ sRGBHex: string }> }) | undefined;
}

export interface ColorPickerProps {
  color: string;
  /** Called with "rgba(r, g, b, a)" while the colour is being chosen. */
  onChange: (color: string) => void;
  /** For colours that can't be seen through. */
  hideOpacity?: boolean;
}

const black: RgbaColor = { r: 0, g: 0, b: 0, a: 1 };

export function ColorPicker({ color, onChange, hideOpacity = false }: ColorPickerProps) {
  const value = readColor(color) ?? black;
  const hex = rgbToHex(value.r, value.g, value.b);
  const change = (next: Partial<RgbaColor>): void => onChange(rgbaText({ ...value, ...next }, hideOpacity));

  async function pickFromScreen() {
    const picked = readColor((await pickScreenColor()) ?? '');
    if (picked) change({ r: picked.r, g: picked.g, b: picked.b });
  }

  return (
    <div className="flex w-56 flex-col gap-2.5 [&_.react-colorful]:w-full!">
      {hideOpacity ? (
        <HexColorPicker color={hex} onChange={next => change(readColor(next) ?? {})} />
      ) : (
        <RgbaStringColorPicker color={rgbaText(value, false)} onChange={onChange} />
      )}
      <div className="flex items-center justify-between gap-1">
        {globalThis.EyeDropper && (
          <Tooltip text="Pick a color from anything on the page">
            <Button size="sm" aria-label="Pick color from the page" onClick={() => void pickFromScreen()}>
              <Pipette /> Pick
            </Button>
          </Tooltip>
        )}
        <ColorCopyPasteButtons color={hideOpacity ? hex : colorToCss(value)} onPaste={change} />
      </div>
      <div className="flex gap-1.5">
        {(['r', 'g', 'b'] as const).map(channel => (
          <NumberField
            key={channel}
            label={channel.toUpperCase()}
            value={value[channel]}
            min={0}
            max={255}
            step={1}
            onValueChange={next => change({ [channel]: next })}
            data-allow-tab-navigation={hideOpacity && channel === 'b' ? undefined : true} // not out of the last one, into toolbars
          />
        ))}
        {!hideOpacity && <NumberField label="A" value={value.a} min={0} max={1} step={0.01} onValueChange={a => change({ a })} />}
      </div>
    </div>
  );
}

/** Nobody thinks better of it so soon: a browser that can't see the screen, as on Wayland, gives up at once. */
const soonestCancelMs = 300;

/** "#rrggbb", from where the user presses; nothing when the user thinks better of it. */
export async function pickScreenColor(): Promise<string | undefined> {
  if (!globalThis.EyeDropper) return undefined;
  const start = performance.now();
  try {
    return (await new globalThis.EyeDropper().open()).sRGBHex;
  } catch {
    if (performance.now() - start < soonestCancelMs) notify('info', "Colors can't be picked from the screen on this desktop.");
    return undefined;
  }
}

function rgbaText({ r, g, b, a }: RgbaColor, isOpaque: boolean): string {
  return `rgba(${r}, ${g}, ${b}, ${isOpaque ? 1 : a.toFixed(2)})`;
}
