import { carouselUploadNote } from '../lib/bookSizes/vendorCatalog';
import { formatLengthWithUnit } from '../lib/units';
import { Notice } from '../ui/Notice';
import { type ExportedBook, type ExportForm, offersBleedFill } from './exportForm';

/** How the platform or print lab wants the files of this book size. */
export function SizeAdvice({ form, book }: { form: ExportForm; book: ExportedBook }) {
  const { digital, recommendedIn, vendor, units } = book;
  if (digital) return <DigitalAdvice form={form} {...digital} />;
  if (recommendedIn === 0 || offersBleedFill(form, book)) return null;
  return (
    <Notice kind="warning">
      <b>
        {vendor} hardcover loses ~{formatLengthWithUnit(recommendedIn, units)} at the gutter during binding.
      </b>{' '}
      Export as <b>JPEG Images · Single Pages</b> to add the required Inner Bleed Fill — otherwise content near the spine will be cut from your uploaded pages.
    </Notice>
  );
}

function DigitalAdvice({ form, mode, pixelDimensions, platform }: { form: ExportForm } & NonNullable<ExportedBook['digital']>) {
  const isByPage = mode === 'pages';
  const isSrgb = form.colorSpace === 'srgb';
  const pixels = pixelDimensions ? ` ${pixelDimensions} px` : '';
  if (form.format !== 'jpeg' || (form.pdfLayout === 'pages') !== isByPage) {
    return (
      <Notice kind="warning">
        <b>
          {isByPage
            ? `This ${platform} size is designed for page-by-page export — each page becomes its own${pixels} image.`
            : `This ${platform} size is designed to export as one full-spread image${pixels && ` at${pixels}`}.`}
        </b>{' '}
        Export as <b>JPEG Images · {isByPage ? 'Single Pages' : 'Spreads'}</b> — otherwise the files won’t match the dimensions {platform} expects.
        {!isSrgb && (
          <>
            {' '}
            Use <b>sRGB</b> color space for web/screen display.
          </>
        )}
      </Notice>
    );
  }
  if (!isSrgb) {
    return (
      <Notice kind="warning">
        <b>{platform} images are for web/screen display.</b> Adobe RGB can look dull or color-shifted in browsers and apps — use <b>sRGB</b> color space.
      </Notice>
    );
  }
  return (
    <Notice kind="info">
      {isByPage
        ? `Each page will export as a separate${pixels} sRGB JPEG — sized for ${platform}.`
        : `Each spread will export as a single${pixels} sRGB JPEG — sized for ${platform}.`}
      {isByPage && platform === 'Instagram' && ` ${carouselUploadNote}`}
    </Notice>
  );
}
