import { percent } from '../../ui/percent';
import { useCoverShape } from './useCover';

/** Marks where the spine and the front board lie, for panels that keep clear of them. */
export function CoverFront() {
  const { frontEdge } = useCoverShape();
  return <div data-cover-front className="absolute inset-y-0 right-0" style={{ left: percent(1 - frontEdge) }} />;
}
