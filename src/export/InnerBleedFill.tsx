import { CircleHelp } from 'lucide-react';
import { useServiceLinks } from '../account/useServiceLinks';
import { acceptLength } from '../lib/bookSizes/customSize';
import { useProjectStore } from '../project/useProject';
import { ask, bold, cancelButton } from '../project/questions';
import type { ProjectStore } from '../project/projectStore';
import { formatLengthValue, formatLengthWithUnit, lengthUnitNames } from '../lib/units';
import type { LengthUnit } from '../types/book';
import { FormRow } from '../ui/FormRow';
import { Switch } from '../ui/Switch';
import { TextField } from '../ui/TextField';
import { Tooltip } from '../ui/Tooltip';
import { type BleedFill, bleedFillLimitsIn, bleedFillLimitsText, bleedFillTotalIn, type ExportedBook } from './exportForm';

interface InnerBleedFillProps {
  value: BleedFill;
  onChange: (value: BleedFill) => void;
  book: ExportedBook;
  /** The cover is exported too. */
  hasCover: boolean;
}

/** Where the user has said once that the vendor wants it. */
const confirmed = new WeakSet<ProjectStore>();

/** Single pages can show a strip of their neighbour, for the binding to take. */
export function InnerBleedFill({ value, onChange, book: { recommendedIn, vendor, units }, hasCover }: InnerBleedFillProps) {
  const store = useProjectStore();
  const { isOn, total } = value;

  async function turn(on: boolean) {
    if (!on) return onChange({ isOn: false, total: '' });
    if (recommendedIn === 0 && !confirmed.has(store)) {
      onChange({ isOn: false, total: '' });
      if ((await ask(store, confirmation)) !== 'yes') return;
      confirmed.add(store);
    }
    onChange({ isOn: true, total: total || formatLengthValue(recommendedIn || bleedFillLimitsIn.usual, units) });
  }

  return (
    <FormRow label="Inner Bleed Fill">
      <Switch checked={isOn} onCheckedChange={on => void turn(on)} className="min-h-7">
        <span className="inline-flex items-center gap-1.5">
          Compensate for binding gutter loss
          <Tooltip text={<Help units={units} />} delay={0}>
            {/* no button element: a label belongs to the first one in it */}
            <span
              role="button"
              tabIndex={0}
              aria-label="Inner bleed fill help"
              className="focus-ring -my-1 grid size-6 place-items-center rounded-md text-muted"
              onClick={event => event.preventDefault()}
            >
              <CircleHelp className="size-3.5" />
            </span>
          </Tooltip>
        </span>
      </Switch>
      <p className="text-sm text-pretty text-muted">{recommendedIn > 0 ? vendorStatus() : <GeneralStatus />}</p>
      {hasCover && (
        <p className="text-sm text-pretty text-muted">Applies to interior pages only - the cover exports as a proof, not a gutter-compensated page.</p>
      )}
      {isOn && (
        <div className="mt-2 flex items-center gap-2">
          Total expected loss:
          <TextField
            aria-label="Total expected loss"
            inputMode="decimal"
            placeholder={formatLengthValue(bleedFillLimitsIn.usual, units)}
            className="w-16"
            value={total}
            onValueChange={text => {
              const accepted = acceptLength(text);
              if (accepted !== undefined) onChange({ isOn, total: accepted });
            }}
          />
          <span className="text-muted">{lengthUnitNames[units].toLowerCase()} (split evenly across both pages)</span>
        </div>
      )}
      {isOn && bleedFillTotalIn(total, units) === undefined && (
        <p role="alert" className="mt-1 text-sm text-danger-text">
          Enter {bleedFillLimitsText(units)}.
        </p>
      )}
    </FormRow>
  );

  function vendorStatus(): string {
    const loss = formatLengthWithUnit(recommendedIn, units);
    return isOn
      ? `${vendor} hardcover loses ~${loss} of each spread into the binding. Enabled so content near the spine isn’t cut from your uploaded pages.`
      : `${vendor} hardcover loses ~${loss} at the gutter. Leaving this off may cut content near the spine from your uploaded pages.`;
  }
}

function GeneralStatus() {
  const supportEmail = useServiceLinks()?.supportEmail;
  return (
    <>
      Only enable if your vendor specifically requires it.
      {supportEmail && (
        <>
          {' '}
          If your print vendor requires inner bleed fill but it isn’t enabled by default for your book, let us know at{' '}
          <a className="text-accent-text underline" href={`mailto:${supportEmail}`}>
            {supportEmail}
          </a>
          .
        </>
      )}
    </>
  );
}

function Help({ units }: { units: LengthUnit }) {
  return (
    <span className="flex flex-col gap-2 py-1">
      <b>Most print vendors don’t need this.</b>
      <span>
        This is an exception for page-bound books (typically hardcover or perfect-bound) where the vendor expects each page file to include extra image content
        past the gutter, because some content gets pulled into the spine during binding.
      </span>
      <span>
        <b>Example:</b> some hardcover books aren’t designed for 2-page spreads — about {formatLengthWithUnit(bleedFillLimitsIn.usual, units)} of the image is
        lost in the center to binding, and they make no alignment guarantees. If you span an image across the gutter anyway, Inner Bleed Fill gives the binding
        extra material to eat instead of your subject, which usually lands cleanly.
      </span>
      <span>
        Enter the <b>total expected loss across both pages</b> (e.g. {formatLengthValue(bleedFillLimitsIn.usual, units)}); each exported page will sample half
        that amount past the gutter.
      </span>
    </span>
  );
}

const confirmation = {
  title: 'Enable Inner Bleed Fill?',
  text:
    `Only enable this if you’re fully certain your vendor expects pages to include extra image content past the gutter to compensate for binding loss. Most print vendors do ${bold('not')} require this.` +
    '\n\nIf your vendor doesn’t document this workflow, leave it off.',
  buttons: [cancelButton, { label: 'I understand, enable', answer: 'yes', isDefault: true }],
} as const;
