import { carouselUploadNote } from '../../lib/bookSizes/vendorCatalog';
import { formatDimensionsInUnit, formatLengthWithUnit } from '../../lib/units';
import { useUserSetting } from '../../settings/userSettings';
import type { BookSize, SizePreset, VendorEntry } from '../../types/book';

/** What the chosen size means: the page for a lab, the pictures for a platform. */
export function SizeNote({ vendor, preset, size }: { vendor: VendorEntry; preset: SizePreset; size: BookSize }) {
  return vendor.isDigital ? <DigitalOutputNote vendor={vendor} preset={preset} /> : <PageNote size={size} />;
}

/** What the program will go by. */
export function PageNote({ size }: { size: BookSize }) {
  const units = useUserSetting('units');
  const rows = [
    ['Page', formatDimensionsInUnit(size.widthPt / 72, size.heightPt / 72, units)],
    ['Bleed', formatLengthWithUnit(Number(size.bleed), units)],
    ['Safety margin', formatLengthWithUnit(Number(size.safetyMargin), units)],
    ['Resolution', `${size.dpi} DPI`],
  ];
  return (
    <dl className="grid grid-cols-[auto_1fr] gap-x-4 gap-y-1">
      {rows.map(([name, value]) => (
        <div key={name} className="contents">
          <dt className="text-muted">{name}</dt>
          <dd className="tabular-nums">{value}</dd>
        </div>
      ))}
    </dl>
  );
}

function DigitalOutputNote({ vendor, preset }: { vendor: VendorEntry; preset: SizePreset }) {
  return (
    <div className="flex flex-col gap-1.5 text-sm text-muted [&_b]:font-medium [&_b]:text-ink">
      <p className="text-base text-ink">
        Output: {preset.pixelDimensions && `${preset.pixelDimensions}px`} {preset.exportAsSpread ? 'per spread' : 'per page'}
      </p>
      <p>
        The designer shows spreads (two pages side-by-side). When you export, choose <b>{preset.exportAsSpread ? 'Spreads' : 'Pages'}</b> layout and <b>JPEG</b>{' '}
        format to get {preset.exportAsSpread ? 'a single image' : 'each page as a separate image'} at the correct pixel dimensions.{' '}
        {!preset.exportAsSpread && vendor.name === 'Instagram' && `${carouselUploadNote} `}
        Use <b>sRGB</b> color space for web/screen display.
      </p>
    </div>
  );
}
