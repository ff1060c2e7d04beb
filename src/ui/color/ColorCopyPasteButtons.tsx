import { Check, Copy } from 'lucide-react';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { colorToCss, type RgbaColor } from '../../lib/drawing/colors';
import { getCopiedColor, setCopiedColor, subscribeCopiedColor } from '../../lib/drawing/copiedColor';
import { readColor } from '../../lib/drawing/readColor';
import { Button } from '../Button';
import { Tooltip } from '../Tooltip';

const confirmationMs = 1200;

interface ColorCopyPasteButtonsProps {
  /** What Copy takes. */
  color: string;
  onPaste: (color: RgbaColor) => void;
}

/** A colour copied beside one picker can be pasted beside any other. */
export function ColorCopyPasteButtons({ color, onPaste }: ColorCopyPasteButtonsProps) {
  const copied = useSyncExternalStore(subscribeCopiedColor, getCopiedColor);
  const [copyCount, setCopyCount] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setCopyCount(0), confirmationMs);
    return () => clearTimeout(timer);
  }, [copyCount]);
  return (
    <div className="flex gap-1">
      <Tooltip text="Copy this color">
        <Button size="sm" aria-label="Copy color" onClick={() => copyColor(color) && setCopyCount(count => count + 1)}>
          {copyCount > 0 ? <Check /> : <Copy />} Copy
          {copyCount > 0 && (
            <span role="status" className="sr-only">
              Color copied
            </span>
          )}
        </Button>
      </Tooltip>
      <Tooltip text={copied ? 'Paste the copied color' : 'Copy a color from any color picker first'}>
        <Button size="sm" aria-label="Paste color" aria-disabled={!copied} className="aria-disabled:opacity-40" onClick={() => copied && onPaste(copied)}>
          <span
            className={`size-3 rounded-sm border border-line-strong ${copied ? '' : 'border-dashed'}`}
            style={copied && { background: colorToCss(copied) }}
          />
          Paste
        </Button>
      </Tooltip>
    </div>
  );
}

/** Keeps the colour for every picker, and puts its text on the clipboard. False for a text that is no colour. */
function copyColor(text: string): boolean {
  const color = readColor(text);
  if (!color) return false;
  setCopiedColor(color);
  navigator.clipboard.writeText(colorToCss(color)).catch(() => undefined); // the pickers have it all the same
  return true;
}
