import { Star } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useStore } from 'zustand';
import { inOwnDirection } from '../lib/dateText';
import { nameInPath } from '../lib/fileName';
import { photoAddress } from '../lib/photoAddress';
import { Dialog } from '../ui/Dialog';
import { Spinner } from '../ui/Spinner';
import { Tooltip } from '../ui/Tooltip';
import { colourProfileText, type ImagePreview, type PreviewStore } from './imagePreview';

export function ImagePreviewDialog({ preview: { state, readByHost, giveUp, close } }: { preview: PreviewStore }) {
  const preview = useStore(state, ({ preview: shown }) => shown);
  return (
    <Dialog
      open={preview !== null}
      onOpenChange={close}
      title="Image Preview"
      description="Full resolution preview of the selected image."
      className="w-auto! outline-none"
      data-image-preview
      onKeyDown={event => {
        if (event.key !== ' ') return;
        event.preventDefault();
        if (!event.repeat) close(); // the key that opened it may still be down
      }}
      onOpenAutoFocus={event => {
        event.preventDefault(); // on the close button it would bring up a tooltip, which then takes the first Escape
        (event.target as HTMLElement).focus();
      }}
    >
      {preview && (
        <>
          <Picture
            key={preview.photo.id}
            preview={preview}
            onUnreadable={() => (preview.address?.startsWith('data:') ? giveUp(preview.photo) : void readByHost(preview.photo))}
          />
          <Information {...preview} />
        </>
      )}
    </Dialog>
  );
}

/** The smaller copy stands in for the whole picture until that is there. */
function Picture({ preview: { photo, address }, onUnreadable }: { preview: ImagePreview; onUnreadable: () => void }) {
  const [shown, setShown] = useState<string>();
  const { naturalWidth: width = 3000, naturalHeight: height = 2000 } = photo;
  const fill = 'absolute inset-0 size-full object-contain';
  return (
    <div className="relative mx-auto" style={{ aspectRatio: width / height, width: `min(${width}px, 90vw - 90px, (80vh - 100px) * ${width / height})` }}>
      {!shown && <img src={photoAddress(photo)} alt="" className={fill} onError={({ currentTarget }) => (currentTarget.hidden = true)} />}
      {address && <img src={address} alt="Full resolution preview" className={fill} onLoad={() => setShown(address)} onError={onUnreadable} />}
      {!shown && (
        <p role="status" className="absolute bottom-3 left-1/2 flex -translate-x-1/2 items-center gap-2 rounded-md bg-tip/90 px-3 py-1.5 text-sm text-tip-ink">
          <Spinner /> Loading image...
        </p>
      )}
    </div>
  );
}

function Information({ photo: { originalPath }, information }: ImagePreview) {
  if (information === undefined) {
    return (
      <p role="status" className="mt-4 flex items-center justify-center gap-2 text-sm text-muted">
        <Spinner /> Loading image information...
      </p>
    );
  }
  const filename = nameInPath(originalPath);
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
      {information?.captureTime && <Item name="Captured:">{inOwnDirection(information.captureTime)}</Item>}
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
