import { Star } from 'lucide-react';
import type { ReactNode } from 'react';
import { useStore } from 'zustand';
import { Dialog } from '../../ui/Dialog';
import { Tooltip } from '../../ui/Tooltip';
import { colourProfileText, type ImagePreview, type PreviewStore } from './imagePreview';

export function ImagePreviewDialog({ preview: { state, close } }: { preview: PreviewStore }) {
  const preview = useStore(state, ({ preview: shown }) => shown);
  return (
    <Dialog
      open={preview !== null}
      onOpenChange={close}
      title="Image Preview"
      description="Full resolution preview of the selected image."
      className="w-auto! outline-none"
      data-image-preview
      onOpenAutoFocus={event => {
        event.preventDefault(); // on the close button it would bring up a tooltip, which then takes the first Escape
        (event.target as HTMLElement).focus();
      }}
    >
      {preview && (
        <>
          <img src={preview.dataUrl} alt="Full resolution preview" className="mx-auto max-h-[calc(80vh-100px)] max-w-full" />
          <Information {...preview} />
        </>
      )}
    </Dialog>
  );
}

function Information({ filename, information }: ImagePreview) {
  const { width, height } = information?.dimensions ?? {};
  return (
    <dl className="mt-4 flex flex-wrap justify-center gap-x-6 gap-y-1 text-sm select-text">
      {filename && (
        <Item name="File:">
          <Tooltip text={<span className="break-all">{filename}</span>} delay={500}>
            <span className="block max-w-80 truncate">{filename}</span>
          </Tooltip>
        </Item>
      )}
      {width && height && <Item name="Dimensions:">{`${width} × ${height}px`}</Item>}
      {information && <Item name="Color Profile:">{colourProfileText(information)}</Item>}
      {information && information.rating > 0 && (
        <Item name="Rating:">
          <span role="img" aria-label={`${information.rating} of 5 stars`} className="flex gap-0.5">
            {[1, 2, 3, 4, 5].map(star => (
              <Star key={star} className={star <= information.rating ? 'size-3.5 fill-current' : 'size-3.5 text-faint'} />
            ))}
          </span>
        </Item>
      )}
      {information?.captureTime && <Item name="Captured:">{information.captureTime}</Item>}
    </dl>
  );
}

function Item({ name, children }: { name: string; children: ReactNode }) {
  return (
    <div className="flex min-w-0 items-center gap-1.5">
      <dt className="text-muted">{name}</dt>
      <dd className="min-w-0">{children}</dd>
    </div>
  );
}
