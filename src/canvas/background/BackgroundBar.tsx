import { Eye, EyeOff, ImageUp } from 'lucide-react';
import { useState } from 'react';
import { externalEditorName } from '../../lib/externalEditors';
import { adjustSpreadBackground, backgroundOf } from '../../project/changes/backgrounds';
import { useExternalEditors } from '../../project/editedPhotos/externalEditors';
import { useEditorView } from '../../project/editorView';
import { useProject } from '../../project/useProject';
import { Button } from '../../ui/Button';
import { BarGroup, FloatingBar } from '../../ui/FloatingBar';
import { IconButton } from '../../ui/IconButton';
import { Slider } from '../../ui/Slider';
import { Tooltip } from '../../ui/Tooltip';
import { useCanvas } from '../canvas';
import { useBarPlace } from '../useBarPlace';
import { BackgroundColorButton } from './BackgroundColorButton';
import { editBackground } from './editBackground';
import { removeAllBackgrounds, removeBackground, takeBackgroundForAll, toggleBackgroundEditing, togglePhotosOverBackground } from './backgroundMode';

/** The tools for the photo behind the spread. */
export function BackgroundBar({ spreadId }: { spreadId: string }) {
  const { store } = useCanvas();
  const data = useProject(project => backgroundOf(project, spreadId));
  const showsPhotos = useEditorView(({ mode }) => mode.name === 'background' && mode.showsPhotos);
  const editor = externalEditorName(useExternalEditors()[0]);
  const [offset, onOffsetChange] = useState({ x: 0, y: 0 });
  const place = useBarPlace(12, { offset, onOffsetChange });
  if (!data || !place) return null;
  const isNarrow = place.maxWidthPx < 484;
  const { opacity = 1, transform: { scale = 1, rotation = 0 } = {} } = data;
  const room = place.maxWidthPx < 600 ? 'little' : 'usual';
  const adjust = (change: Parameters<typeof adjustSpreadBackground>[2]) => adjustSpreadBackground(store, spreadId, change);

  return (
    <FloatingBar label="Spread background" {...place}>
      <BarGroup>
        <BarSlider
          room={room}
          label="Opacity"
          readout={percent(opacity)}
          value={opacity}
          min={0.1}
          max={1}
          step={0.01}
          onValueChange={next => adjust({ opacity: next })}
        />
        <BarSlider
          room={room}
          label="Zoom"
          readout={percent(scale)}
          value={scale}
          min={1}
          max={3}
          step={0.02}
          onValueChange={next => adjust({ scale: next })}
        />
        <BarSlider
          room="all"
          label="Rotate"
          readout={`${Math.round(rotation)}°`}
          value={rotation}
          min={-180}
          max={180}
          step={0.5}
          isFineAtZero
          onValueChange={next => adjust({ rotation: next })}
        />
      </BarGroup>
      <BarGroup>
        <IconButton label={showsPhotos ? 'Hide placed images' : 'Show placed images'} pressed={!showsPhotos} onClick={() => togglePhotosOverBackground(store)}>
          {showsPhotos ? <Eye /> : <EyeOff />}
        </IconButton>
        <BackgroundColorButton spreadId={spreadId} />
        <IconButton label={`Edit background in ${editor}`} onClick={() => void editBackground(store, spreadId, editor)}>
          <ImageUp />
        </IconButton>
      </BarGroup>
      <BarGroup>
        <WordButton label={isNarrow ? 'Rem' : 'Remove'} tooltip="Remove background from this spread" onClick={() => removeBackground(store)} />
        <WordButton label={isNarrow ? 'Rem All' : 'Remove All'} tooltip="Remove background from all spreads" onClick={() => removeAllBackgrounds(store)} />
      </BarGroup>
      <BarGroup>
        <WordButton
          label={isNarrow ? 'Apply All' : 'Apply to All'}
          tooltip="Apply this background to all spreads and exit edit mode"
          onClick={() => takeBackgroundForAll(store)}
        />
        <WordButton label="Apply" tooltip="Apply changes and exit edit mode" isMain onClick={() => toggleBackgroundEditing(store)} />
      </BarGroup>
    </FloatingBar>
  );
}

function percent(share: number): string {
  return `${Math.round(100 * share)}%`;
}

/** How long a slider is. One that takes "all" is long, and alone gives way where the bar is narrow. */
const tracks = { little: 'w-12', usual: 'w-20', all: 'w-60 shrink' };

interface BarSliderProps {
  room: keyof typeof tracks;
  label: string;
  readout: string;
  value: number;
  min: number;
  max: number;
  step: number;
  isFineAtZero?: boolean;
  onValueChange: (value: number) => void;
}

function BarSlider({ readout, room, ...slider }: BarSliderProps) {
  return (
    <div className={`flex items-center gap-1.5 px-1.5 text-sm ${room === 'all' ? 'min-w-0' : 'shrink-0'}`}>
      <span className="text-muted">{slider.label}</span>
      <Slider className={tracks[room]} {...slider} />
      {room !== 'little' && <span className="w-9 shrink-0 text-right tabular-nums">{readout}</span>}
    </div>
  );
}

function WordButton({ label, tooltip, isMain = false, onClick }: { label: string; tooltip: string; isMain?: boolean; onClick: () => void }) {
  return (
    <Tooltip text={tooltip}>
      <Button variant={isMain ? 'primary' : 'quiet'} className={isMain ? 'ml-1' : 'px-2!'} onClick={onClick}>
        {label}
      </Button>
    </Tooltip>
  );
}
