import { Contrast, Maximize, Minimize, Undo2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { useUserSetting } from '../../settings/userSettings';
import type { Placement } from '../../types/spreads';
import { useCanvas, type Canvas } from '../canvas';
import { useShownCrop } from '../useShownCrop';
import { resetCrop, toggleFit, toggleGrayscale } from './photoCommands';

export interface Adjustment {
  label: string;
  tooltip?: string;
  icon: ReactNode;
  /** It is in effect. */
  isOn?: boolean;
  onClick(): void;
}

/** What one press changes about a photo, for the bar on the photo and for the panel beside a small one. */
export function useAdjustments(placement: Placement, spreadIsGrayscale: boolean): { grayscale: Adjustment; others: Adjustment[] } {
  const canvas = useCanvas();
  const hasFitToggle = useUserSetting('showFitModeToggle');
  const { fit } = useShownCrop(placement);
  const { placeholderId: id, grayscale = false } = placement;
  const toggle: Adjustment = {
    label: `Toggle fit mode: currently ${fit}`,
    tooltip: `Switch to ${fit === 'contain' ? 'Cover' : 'Contain'}`,
    icon: fit === 'contain' ? <Maximize /> : <Minimize />,
    onClick: () => toggleFit(canvas, id),
  };
  return {
    grayscale: {
      label: 'Toggle black and white',
      tooltip: spreadIsGrayscale ? 'Spread is set to B&W' : grayscale ? 'Restore to color' : 'Convert to B&W',
      icon: <Contrast />,
      isOn: grayscale || spreadIsGrayscale,
      onClick: () => toggleGrayscale(canvas, id),
    },
    others: [...(hasFitToggle ? [toggle] : []), { label: 'Reset zoom, pan, and rotation', icon: <Undo2 />, onClick: () => resetCrop(canvas, id) }],
  };
}

/** Opens a control of a photo, or closes it when it is the one that is open. */
export function toggleControl({ state }: Canvas, kind: 'rotation' | 'compactControls', placeholderId: string): void {
  const { openControl } = state.getState();
  const isOpen = openControl?.kind === kind && openControl.placeholderId === placeholderId;
  state.setState({ openControl: isOpen ? null : { kind, placeholderId } });
}
