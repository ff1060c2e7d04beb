import { clsx } from 'clsx';
import { useState } from 'react';
import { LogoMark } from '../../ui/Logo';
import { useProofingState } from '../proofing';
import { messageFor, messageLook, withClientName } from './message';

interface EmailPreviewProps {
  subject: string;
  /** HTML, from the message editor. */
  body: string;
  clientName: string;
}

/** The client's e-mail in the studio's own colours; it looks the same in both themes. */
export function EmailPreview({ subject, body, clientName }: EmailPreviewProps) {
  const logoUrl = useProofingState(state => state.logoUrl);
  const [unreadableLogo, setUnreadableLogo] = useState('');
  const brand = useProofingState(state => state.brandColors);
  const footer = brand?.footerColor || '#F3F0EC';
  return (
    <>
      <p className="truncate">
        <span className="text-muted">Subject:</span> {withClientName(subject, clientName)}
      </p>
      <div
        tabIndex={0}
        role="region"
        aria-label="Email Preview"
        className="focus-ring min-h-48 flex-1 overflow-y-auto rounded-md border border-line p-6 text-[#1c1a18]"
        style={{ background: brand?.backgroundColor || '#FAF9F7' }}
        onClick={event => event.preventDefault()} // its links lead nowhere yet
        onAuxClick={event => event.preventDefault()}
      >
        <div className="mx-auto max-w-150 overflow-hidden rounded-lg bg-white text-[15px] leading-6 shadow-sm">
          <div className="px-8 pt-8">
            {logoUrl && logoUrl !== unreadableLogo ? (
              <img src={logoUrl} alt="Studio Logo" className="max-h-11" onError={() => setUnreadableLogo(logoUrl)} />
            ) : (
              <ProductLogo />
            )}
          </div>
          <div className={clsx(messageLook, 'px-8 pt-6 break-words')} dangerouslySetInnerHTML={{ __html: messageFor(body, clientName) }} />
          <div className="px-8 py-7">
            <span className="inline-block rounded-md px-6 py-3 font-semibold text-white" style={{ background: brand?.buttonColor || '#1C1A18' }}>
              View Your Photo Book
            </span>
            <p className="mt-5 text-[13px] leading-5 text-[#6b6661]">
              This link is valid for 90 days. If it expires, <u style={{ color: brand?.accentColor || '#A85E48' }}>request a fresh one here</u>.
            </p>
          </div>
          <div className="flex flex-col items-center px-8 py-5 text-[12px] text-[#6b6661]" style={{ background: footer }}>
            powered by
            <ProductLogo />
          </div>
        </div>
      </div>
    </>
  );
}

function ProductLogo() {
  return (
    <span className="inline-flex items-center gap-2 text-[16px] font-semibold text-[#1c1a18]">
      <LogoMark className="size-6" /> Kestrolia
    </span>
  );
}
