import { ExternalLink } from 'lucide-react';
import type { UpdateMessage } from '../types/updates';
import { Button } from '../ui/Button';
import { Dialog } from '../ui/Dialog';
import { hostBridge } from '../window/hostBridge';
import { markMessageSeen } from './seenNews';

/** Something that the maker tells its users once. However it is closed, it doesn't come again. */
export function MessageDialog({ message, onClose }: { message: UpdateMessage; onClose: () => void }) {
  const { title, body, cta_url: url, cta_label: label = 'Learn More' } = message;

  function close(): void {
    markMessageSeen(message);
    onClose();
  }

  return (
    <Dialog
      open
      onOpenChange={close}
      hasCloseButton={false}
      size="sm"
      title={title}
      footer={
        <>
          <Button className="mr-auto" onClick={close}>
            Dismiss
          </Button>
          <Button
            variant="primary"
            autoFocus
            onClick={() => {
              if (url) void hostBridge().openExternalUrl(url);
              close();
            }}
          >
            {url ? label : 'Got it'} {url && <ExternalLink />}
          </Button>
        </>
      }
    >
      <p className="whitespace-pre-line text-muted select-text">{body}</p>
    </Dialog>
  );
}
