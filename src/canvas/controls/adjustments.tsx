import { Contrast, LayoutGrid, Maximize, Minimize, SquareSquare, Undo2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { justifiedLayoutUnavailableText } from '../../lib/justified/generatedTemplates';
import { isGapFixed } from '../../project/changes/frameStyle';
import { findSpread } from '../../project/changes/spreadRecords';
import { useProject } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import type { Placement } from '../../types/spreads';
import { type Canvas, type OpenControl, useCanvas, useCanvasState } from '../canvas';
import type { Surface } from '../surface';
import { useShownCrop } from '../useShownCrop';
import { toggleBorder, toggleImageGap } from './frameCommands';
import { resetCrop, toggleFit, toggleGrayscale } from './photoCommands';

export interface Adjustment {
  label: string;
  tooltip?: string;
  icon: ReactNode;
  /** It is in effect. */
  isOn?: boolean;
  /** It can't be used just now; its tooltip says why. */
  isDimmed?: boolean;
  onClick(): void;
}

/** What one press changes about a photo, for the bar on the photo and for the panel beside a small one. */
export function useAdjustments(placement: Placement, surface: Surface): { border: Adjustment; grayscale: Adjustment; others: Adjustment[] } {
  const canvas = useCanvas();
  const hasFitToggle = useUserSetting('showFitModeToggle');
  const fit = useShownCrop(placement, crop => crop.fit);
  const { placeholderId: id, grayscale = false, noImageGap = false, individualBorder } = placement;
  const isFixed = useProject(project => {
    const spread = findSpread(project, surface.spreadId);
    return spread !== undefined && isGapFixed(spread, [id]);
  });
  const hasBorder = individualBorder?.enabled === true;
  const fitToggle: Adjustment = {
    label: `Toggle fit mode: currently ${fit}`,
    tooltip: `Switch to ${fit === 'contain' ? 'Cover' : 'Contain'}`,
    icon: fit === 'contain' ? <Maximize /> : <Minimize />,
    onClick: () => toggleFit(canvas, id),
  };
  return {
    border: {
      label: 'Image border',
      tooltip: `${hasBorder ? 'Disable' : 'Enable'} image border`,
      icon: <SquareSquare />,
      isOn: hasBorder,
      onClick: () => toggleBorder(canvas, id),
    },
    grayscale: {
      label: 'Toggle black and white',
      tooltip: surface.allImagesGrayscale ? 'Spread is set to B&W' : grayscale ? 'Restore to color' : 'Convert to B&W',
      icon: <Contrast />,
      isOn: grayscale || surface.allImagesGrayscale,
      isDimmed: surface.allImagesGrayscale,
      onClick: () => toggleGrayscale(canvas, id),
    },
    others: [
      ...(hasFitToggle ? [fitToggle] : []),
      {
        label: 'Image gap',
        tooltip: isFixed ? justifiedLayoutUnavailableText : `${noImageGap ? 'Restore' : 'Remove'} image gap`,
        icon: <LayoutGrid />,
        isOn: noImageGap,
        isDimmed: isFixed,
        onClick: () => !isFixed && toggleImageGap(canvas, [id]),
      },
      { label: 'Reset zoom, pan, and rotation', icon: <Undo2 />, onClick: () => resetCrop(canvas, id) },
    ],
  };
}

/** What is open beside or over this frame. */
export function useOpenControl(placeholderId: string): OpenControl['kind'] | undefined {
  return useCanvasState(({ openControl }) => (openControl?.placeholderId === placeholderId ? openControl.kind : undefined));
}

/** Opens a control of a photo, or closes it when it is the one that is open. */
export function toggleControl({ state }: Canvas, kind: Exclude<OpenControl['kind'], 'fill'>, placeholderId: string): void {
  const { openControl } = state.getState();
  const isOpen = openControl?.kind === kind && openControl.placeholderId === placeholderId;
  state.setState({ openControl: isOpen ? null : { kind, placeholderId } });
}
