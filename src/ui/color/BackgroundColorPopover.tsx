import { clsx } from 'clsx';
import { Button } from '../Button';
import { Popover, type Point } from '../Popover';
import { ColorPicker } from './ColorPicker';

interface BackgroundColorPopoverProps {
  /** Where it points; it is closed without. */
  at: Point | undefined;
  onClose: () => void;
  color: string;
  /** The spreads have colours of their own. */
  isOverridden: boolean;
  /** And not all the same one. */
  isMixed?: boolean;
  /** "this spread", "spread 4" or "3 selected spreads". */
  scopeLabel: string;
  /** Called while the colour is being chosen: give all these changes to the project one `group`, so that they are one undo step. */
  onChange: (color: string) => void;
  onReset: () => void;
  onUseForAll?: () => void;
}

/** Chooses the background colour of spreads. */
export function BackgroundColorPopover({
  at,
  onClose,
  color,
  isOverridden,
  isMixed = false,
  scopeLabel,
  onChange,
  onReset,
  onUseForAll,
}: BackgroundColorPopoverProps) {
  const notes = {
    mixed: `The ${scopeLabel} have different colors. Picking a color sets them all.`,
    own: `Custom color for ${scopeLabel}.`,
    project: `Using the project color for ${scopeLabel}.`,
  };
  const shown = isMixed ? 'mixed' : isOverridden ? 'own' : 'project';
  return (
    <Popover open={at !== undefined} at={at} onOpenChange={isOpen => !isOpen && onClose()} align="start" aria-label="Background color">
      <h3 className="mb-2 font-medium">Background color</h3>
      <ColorPicker color={color} hideOpacity onChange={onChange} />
      {/* all in one place, which is as high as the longest: a press may change the note, and the button under it must not slip away */}
      <div className="mt-2.5 grid w-56 text-sm text-muted">
        {Object.entries(notes).map(([name, note]) => (
          <p key={name} className={clsx('col-start-1 row-start-1', name !== shown && 'invisible')}>
            {note}
          </p>
        ))}
      </div>
      <div className="mt-2.5 flex flex-col gap-1.5">
        <Button size="sm" disabled={!isOverridden} onClick={onReset}>
          Reset to project color
        </Button>
        {onUseForAll && (
          <Button size="sm" onClick={onUseForAll}>
            Use for all spreads
          </Button>
        )}
      </div>
    </Popover>
  );
}
