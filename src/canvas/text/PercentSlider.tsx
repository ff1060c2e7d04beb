import { Slider } from '../../ui/Slider';

interface PercentSliderProps {
  label: string;
  /** 0..1 */
  value: number;
  /** In percent. */
  min?: number;
  onChange: (value: number) => void;
  /** Once the slider is let go. */
  onLetGo?: (value: number) => void;
}

export function PercentSlider({ label, value, min = 0, onChange, onLetGo }: PercentSliderProps) {
  const percent = Math.round(100 * value);
  return (
    <Slider
      label={label}
      readout={`${percent}%`}
      value={percent}
      min={min}
      max={100}
      onValueChange={next => onChange(next / 100)}
      onValueCommit={next => onLetGo?.(next / 100)}
    />
  );
}
