import { useStore } from 'zustand';
import { type DropZone, DropZones } from '../../ui/DropZones';
import type { DropTarget } from './dropOffers';
import { runningDrag } from './runningDrag';

/** Shows, over the current spread, what a drop would do. */
export function DropOffers() {
  const { offers, target } = useStore(runningDrag);
  return offers.map(({ area: { x, y, width, height }, zones }) => (
    <div
      key={`${x} ${y} ${width}`}
      className="pointer-events-none absolute"
      style={{ left: `${100 * x}%`, top: `${100 * y}%`, width: `${100 * width}%`, height: `${100 * height}%` }}
    >
      {zones.every(hasLabel) ? (
        <DropZones zones={zones} active={target && hasLabel(target) ? target : undefined} />
      ) : (
        <div className="absolute inset-0 bg-accent/20 shadow-[inset_0_0_0_3px_var(--color-accent)]" />
      )}
    </div>
  ));
}

function hasLabel(zone: DropTarget): zone is DropTarget & DropZone {
  return zone.label !== undefined;
}
