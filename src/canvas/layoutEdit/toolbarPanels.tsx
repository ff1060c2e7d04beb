import { clsx } from 'clsx';
import { TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import type { AspectLabel } from '../../lib/layoutEdit/aspectPresets';
import type { GridType } from '../../lib/layoutEdit/gridAndRulers';
import type { SnapKind } from '../../lib/layoutEdit/snapGuides';
import { lengthUnitNames, lengthUnits } from '../../lib/units';
import { useEditorView } from '../../project/editorView';
import { useProjectStore } from '../../project/useProject';
import { setUserSetting, useUserSetting } from '../../settings/userSettings';
import { Button } from '../../ui/Button';
import { Checkbox } from '../../ui/Checkbox';
import { Segmented } from '../../ui/Segmented';
import { Slider } from '../../ui/Slider';
import { Switch } from '../../ui/Switch';
import { gridDots, guideColors } from './aidColors';
import { useRulerUnit } from './Aids';
import { setAspect } from './layoutCommands';
import { setLayoutTools } from './layoutMode';
import { useSelectedIds } from './useShownLayout';

const aspects: readonly AspectLabel[] = ['3:2', '2:3', '4:3', '3:4', '4:5', '5:4', '16:9', '9:16', '2:1', '1:2', '3:1', '1:3', '1:1'];

/** Gives all selected placeholders a shape. */
export function AspectPanel() {
  const store = useProjectStore();
  const selected = useSelectedIds();
  return (
    <div className="grid w-38 grid-cols-2">
      {aspects.map(aspect => {
        const [width = 1, height = 1] = aspect.split(':').map(Number);
        const longest = 15 / Math.max(width, height);
        return (
          <Button
            key={aspect}
            variant="quiet"
            tabIndex={-1}
            className="justify-start! px-2! font-normal! tabular-nums last:col-span-2 last:justify-center!"
            onClick={() => selected.length > 0 && setAspect(store, selected, aspect)}
          >
            <span className="flex size-4 items-center justify-center">
              <span className="rounded-[1px] border border-muted" style={{ width: longest * width, height: longest * height }} />
            </span>
            {aspect}
          </Button>
        );
      })}
    </div>
  );
}

const snaps = [
  { kind: 'gutterEdge', text: 'Photo edge → book gutter', guide: 'Purple', setting: 'snapGuideGutterEdge' },
  { kind: 'center', text: 'Photo center → page or spread center', guide: 'Blue', setting: 'snapGuideCenter' },
  { kind: 'gutter', text: 'Photo edge → mirrored edge across gutter', guide: 'Orange', setting: 'snapGuideGutterSymmetry' },
  { kind: 'canvas', text: 'Photo edge → canvas edge', guide: 'Green', setting: 'snapGuideCanvasEdge' },
  { kind: 'placeholder', text: 'Photo edge → other photo edges', guide: 'Red', setting: 'snapGuidePlaceholder' },
  { kind: 'equalSpacing', text: 'Equal spacing between photos', guide: 'Yellow', setting: 'snapGuideEqualSpacing' },
] as const satisfies readonly { kind: SnapKind; [more: string]: string }[];

/** What dragged placeholders snap to. */
export function SnappingPanel() {
  const isOn = useUserSetting('snapGuideMasterEnabled');
  const [isAsking, setAsking] = useState(false);

  function toggle(isWanted: boolean): void {
    if (isWanted) setUserSetting('snapGuideMasterEnabled', true);
    setAsking(!isWanted);
  }

  function disable(): void {
    setUserSetting('snapGuideMasterEnabled', false);
    setAsking(false);
  }

  return (
    <>
      <div className="flex items-start justify-between gap-3">
        <div>
          <h3 className="font-semibold">Snapping Guide</h3>
          <p className="text-sm text-muted">Toggle snap behaviors on or off</p>
        </div>
        <Switch checked={isOn} onCheckedChange={toggle}>
          Enable
        </Switch>
      </div>
      {isAsking && (
        // over the table, so that the switch stays under the pointer
        <div role="alert" className="absolute inset-x-3 z-1 mt-3 h-28 rounded-md border border-line-strong bg-raised p-3 text-sm">
          <div className="flex gap-2">
            <TriangleAlert className="size-4 shrink-0 text-warning" />
            <p>
              Disabling all snapping is not recommended. For temporary control, hold <b>Shift</b> while dragging to bypass snapping on a per-drag basis.
            </p>
          </div>
          <div className="mt-2 flex justify-end gap-1.5">
            <Button size="sm" onClick={() => setAsking(false)}>
              Cancel
            </Button>
            <Button size="sm" variant="danger" onClick={disable}>
              Disable
            </Button>
          </div>
        </div>
      )}
      <table
        inert={!isOn}
        className={clsx(
          'mt-3 w-full text-sm [&_td]:h-7 [&_td]:border-t [&_td]:border-line [&_th]:h-6 [&_th]:text-left [&_th]:font-normal [&_th]:text-muted',
          !isOn && 'opacity-40',
        )}
      >
        <thead>
          <tr>
            <th className="w-5">#</th>
            <th>What snaps</th>
            <th className="w-18">Guide</th>
            <th className="w-7">On</th>
          </tr>
        </thead>
        <tbody>
          {snaps.map((snap, index) => (
            <SnapRow key={snap.kind} number={index + 1} {...snap} />
          ))}
        </tbody>
      </table>
      <p className="border-t border-line pt-2.5 text-sm text-muted">
        <b className="font-semibold text-ink">Shift + drag</b> hold Shift while dragging to disable all snapping
      </p>
    </>
  );
}

function SnapRow({ number, kind, text, guide, setting }: (typeof snaps)[number] & { number: number }) {
  const isOn = useUserSetting(setting);
  const color = guideColors[kind];
  const faded = isOn ? '' : 'opacity-40';
  return (
    <tr>
      <td className={`text-muted ${faded}`}>{number}</td>
      <td className={faded}>{text}</td>
      <td className={faded}>
        <span className="rounded-sm border-l-2 px-1.5 py-0.5" style={{ borderColor: color, background: `color-mix(in srgb, ${color} 18%, transparent)` }}>
          {guide}
        </span>
      </td>
      <td>
        <Switch aria-label={text} checked={isOn} onCheckedChange={isWanted => setUserSetting(setting, isWanted)} className="py-1.5" />
      </td>
    </tr>
  );
}

const grids: readonly { type: GridType; name: string; size: string }[] = [
  { type: 'halves', name: 'Halves', size: '2×2' },
  { type: 'thirds', name: 'Thirds', size: '3×3' },
  { type: 'quarters', name: 'Quarters', size: '4×4' },
  { type: 'eighths', name: 'Eighths', size: '8×8' },
  { type: 'golden', name: 'Golden Ratio', size: 'φ' },
];

export function GridPanel() {
  const { view } = useProjectStore();
  const grid = useEditorView(({ layoutTools }) => layoutTools.grid);
  const set = (change: Partial<typeof grid>): void => setLayoutTools(view, { grid: { ...grid, ...change } });
  return (
    <div className="flex flex-col gap-3">
      <Switch checked={grid.isShown} onCheckedChange={isShown => set({ isShown })}>
        Show Grid
      </Switch>
      <div>
        <h3 className="mb-1 text-sm text-muted">Grid Types</h3>
        {grids.map(({ type, name, size }) => (
          <Checkbox
            key={type}
            checked={grid.types.has(type)}
            onCheckedChange={isWanted => set({ types: new Set(isWanted ? [...grid.types, type] : [...grid.types].filter(other => other !== type)) })}
            className="flex! h-7 items-center! [&>button]:mt-0!"
          >
            <span className="size-2 rounded-full" style={{ background: gridDots[type] }} />
            <span className="flex-1">{name}</span>
            <span className="text-sm text-muted">{size}</span>
          </Checkbox>
        ))}
      </div>
      <Slider
        label="Opacity"
        readout={`${grid.opacityPercent}%`}
        value={grid.opacityPercent}
        min={10}
        max={100}
        step={5}
        onValueChange={opacityPercent => set({ opacityPercent })}
      />
    </div>
  );
}

const unitOptions = lengthUnits.map(unit => ({ value: unit, label: unit[0]!.toUpperCase() + unit.slice(1), hint: lengthUnitNames[unit] }));

export function RulersPanel() {
  const { view } = useProjectStore();
  const rulers = useEditorView(({ layoutTools }) => layoutTools.rulers);
  const insteadOf = useUserSetting('units');
  return (
    <div className="flex flex-col gap-3">
      <Switch checked={rulers.isShown} onCheckedChange={isShown => setLayoutTools(view, { rulers: { ...rulers, isShown } })}>
        Show Rulers
      </Switch>
      <div className="flex items-center justify-between">
        <span className="text-sm text-muted">Unit</span>
        <Segmented
          label="Unit"
          value={useRulerUnit()}
          onValueChange={chosen => setLayoutTools(view, { rulers: { ...rulers, unit: { chosen, insteadOf } } })}
          options={unitOptions}
        />
      </div>
    </div>
  );
}
