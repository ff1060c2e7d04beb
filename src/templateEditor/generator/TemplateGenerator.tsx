import { useState } from 'react';
import type { BookClass } from '../../lib/templates/classification';
import { generateSpreadTemplate } from '../../lib/templates/generator/generateSpreadTemplate';
import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { Button } from '../../ui/Button';
import { Checkbox } from '../../ui/Checkbox';
import { Segmented } from '../../ui/Segmented';
import { Block, Hint } from '../../ui/SettingRows';
import { Slider } from '../../ui/Slider';

export interface TemplateGeneratorProps {
  /** Each page was generated or, where the flag is set, kept from the current template. */
  onGenerate: (template: SpreadTemplate, isLeftKept: boolean, isRightKept: boolean) => void;
  currentTemplate: { images: readonly PlaceholderRect[] } | undefined;
}

const shapes = [
  { value: 'SQUARE', label: 'Square (1:1)' },
  { value: 'HORIZONTAL', label: 'Horizontal (3:2)' },
  { value: 'VERTICAL', label: 'Vertical (2:3)' },
] satisfies { value: BookClass; label: string }[];

/** Lays photos of print shapes out in grids. Pressed again, its button shows the next of the layouts that suit as well. */
export function TemplateGenerator({ onGenerate, currentTemplate }: TemplateGeneratorProps) {
  const [shape, setShape] = useState<BookClass>('HORIZONTAL');
  const [totalImages, setTotalImages] = useState(4);
  const [leftImages, setLeftImages] = useState(2);
  const [generateLeft, setGenerateLeft] = useState(true);
  const [generateRight, setGenerateRight] = useState(true);
  const [variation, setVariation] = useState(0);

  function changeTotal(total: number): void {
    setTotalImages(total);
    if (leftImages > total) setLeftImages(Math.floor(total / 2));
  }

  function generate(): void {
    setVariation(variation + 1);
    const settings = { shape, totalImages, leftImages, generateLeft, generateRight, variation };
    onGenerate(generateSpreadTemplate(settings, currentTemplate?.images ?? []), !generateLeft, !generateRight);
  }

  return (
    <section aria-label="Template Generator" className="flex flex-col gap-4">
      <h2 className="text-lg font-semibold">Template Generator</h2>
      <Block title="Spread Aspect Ratio">
        <Segmented label="Spread Aspect Ratio" isWide value={shape} onValueChange={setShape} options={shapes} />
      </Block>
      <Slider label={`Total Images: ${totalImages}`} aria-label="Total Images" readout="" value={totalImages} onValueChange={changeTotal} min={1} max={26} />
      <Block title="Page Distribution">
        <Slider
          label={`Left: ${leftImages}`}
          aria-label="Images on the left page"
          readout={<span className="text-muted">Right: {totalImages - leftImages}</span>}
          value={leftImages}
          onValueChange={setLeftImages}
          min={0}
          max={totalImages}
        />
        <div className="flex flex-wrap gap-x-6 gap-y-1.5">
          <Checkbox checked={generateLeft} onCheckedChange={setGenerateLeft}>
            Generate Left Page
          </Checkbox>
          <Checkbox checked={generateRight} onCheckedChange={setGenerateRight}>
            Generate Right Page
          </Checkbox>
        </div>
      </Block>
      <Button variant="primary" disabled={!generateLeft && !generateRight} onClick={generate}>
        {buttonText(generateLeft, generateRight)}
      </Button>
      <div>
        <Hint>Strict aspect ratios enforced:</Hint>
        <Hint>• 3:2 (landscape), 2:3 (portrait), and 1:1 (square)</Hint>
        <Hint>• All ratios available for all spread types for maximum flexibility</Hint>
        <Hint>
          <span className="text-warning">• Dead space allowed when necessary to maintain exact ratios</span>
        </Hint>
        <Hint>• Maximum edge-to-edge coverage while preserving aspect ratios</Hint>
      </div>
    </section>
  );
}

function buttonText(left: boolean, right: boolean): string {
  if (left && right) return 'Generate Template';
  if (left) return 'Generate Left Page Only';
  return right ? 'Generate Right Page Only' : 'Select at least one page';
}
