import { clsx } from 'clsx';
import { Send } from 'lucide-react';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { openAuthDialog } from '../../account/account';
import { useReloadAfterSignIn } from '../../account/useReloadAfterSignIn';
import { helpTopics } from '../../help/helpArticles';
import { HelpButton } from '../../help/HelpButton';
import { cleanClientName } from '../../lib/clientName';
import { spreadName } from '../../lib/spreads/spreadNumber';
import type { MissingPhoto } from '../../spread/photoSource';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { Notice } from '../../ui/Notice';
import { RunStatus, type RunStatusProps } from '../../ui/RunStatus';
import { Tabs } from '../../ui/Tabs';
import { TextField } from '../../ui/TextField';
import { useProofing, useProofingState } from '../proofing';
import type { ProofDraft } from '../proofingState';
import type { Sending, Stage } from '../sending/stages';
import { CopyBox } from './CopyBox';
import { draftFor, isComplete, isEmail } from './draft';
import { EmailPreview } from './EmailPreview';
import { MessageColumn } from './MessageColumn';

/** Message and preview stand side by side from here on. */
const wideContentPx = 1200;

/** Sends the open book to a client. The form can be filled in while the pages are still being prepared. */
export function ProofingUploadDialog() {
  const sending = useProofingState(state => state.sending);
  return sending && <UploadDialog key={sending.id} sending={sending} />;
}

function UploadDialog({ sending }: { sending: Sending }) {
  const { state, send, beginAgain, cancel } = useProofing();
  const { stage, target } = sending;
  const { status } = stage;
  const written = useProofingState(({ draft }) => draft);
  const [opening] = useState(() => draftFor(target, written));
  const draft = written ?? opening;
  const isBusy = status === 'uploading' || status === 'creating' || status === 'complete';
  const canRetry = status === 'error' && stage.canRetry;
  const canSend = (status === 'ready' || canRetry) && isComplete(draft);
  useLayoutEffect(() => state.setState({ draft: opening }), [state, opening]);
  useReloadAfterSignIn(status === 'error' && !canRetry ? stage : null, beginAgain);

  function change(changed: Partial<ProofDraft>): void {
    state.setState(({ draft: now }) => ({ draft: { ...(now ?? opening), ...changed } }));
  }

  const nameError = (text: string): string | undefined => (text.trim() !== '' && cleanClientName(text) === '' ? 'Please enter the name in letters' : undefined);
  const emailError = (text: string): string | undefined => (text.trim() !== '' && !isEmail(text) ? 'Please enter a valid email address' : undefined);
  const message = <MessageColumn draft={draft} onChange={change} disabled={isBusy} isRevision={target !== null} />;
  const readName = target ? draft.clientName : cleanClientName(draft.clientName); // as the client will read it
  const preview = <EmailPreview subject={draft.emailSubject} body={draft.emailBody} clientName={readName} />;
  return (
    <Dialog
      open
      onOpenChange={() => status !== 'uploading' && void cancel()}
      onEscapeKeyDown={event => {
        if (event.target instanceof Element && event.target.closest('[data-own-escape]')) event.preventDefault();
      }}
      size="window"
      isFlush
      data-allow-tab-navigation
      icon={<Send className="text-muted" />}
      title={target ? 'Upload Revision' : 'Create Client Proof'}
      help={<HelpButton slug={helpTopics.sendProof} label="Sending a proof" medium="proofing_upload_dialog" />}
      description={
        target
          ? 'This will upload the currently open project as a new version. Customize the notification email below.'
          : "Enter your client's details, customize the email message, and preview."
      }
      footer={
        <>
          <RunStatus {...statusOf(stage, target !== null)} />
          {status === 'error' && stage.code === 'signedOut' && <Button onClick={() => openAuthDialog()}>Sign In</Button>}
          {(status === 'error' || status === 'uploading') && <Button onClick={() => void cancel()}>Cancel</Button>}
          {status === 'complete' ? (
            stage.mailProblem && <Button onClick={() => void cancel()}>Close</Button>
          ) : (
            <Button variant="primary" className="min-w-28" disabled={!canSend} onClick={() => void send()}>
              {labelOf(stage, target !== null)}
            </Button>
          )}
        </>
      }
    >
      <Columns message={message} preview={preview}>
        {target ? (
          <Client name={draft.clientName} email={draft.clientEmail} />
        ) : (
          <>
            <TextField
              label="Client Name *"
              required
              maxLength={200}
              placeholder="Anna & Jonas"
              disabled={isBusy}
              value={draft.clientName}
              onValueChange={clientName => change({ clientName })}
              error={nameError(draft.clientName)}
            />
            <TextField
              label="Client Email *"
              required
              type="email"
              placeholder="anna@example.com"
              disabled={isBusy}
              value={draft.clientEmail}
              onValueChange={clientEmail => change({ clientEmail })}
              error={emailError(draft.clientEmail)}
            />
            <TextField
              label="Secondary Email (optional)"
              type="email"
              placeholder="jonas@example.com"
              disabled={isBusy}
              value={draft.clientSecondaryEmail}
              onValueChange={clientSecondaryEmail => change({ clientSecondaryEmail })}
              error={emailError(draft.clientSecondaryEmail)}
            />
          </>
        )}
        <CopyBox checked={draft.ccPhotographer} onCheckedChange={ccPhotographer => change({ ccPhotographer })} disabled={isBusy} />
        {sending.missing.length > 0 && <MissingPhotos photos={sending.missing} />}
      </Columns>
    </Dialog>
  );
}

/** Whom a revision goes to can't be changed. */
function Client({ name, email }: { name: string; email: string }) {
  return (
    <dl className="flex flex-col gap-3 break-words [&_dd]:select-text [&_dt]:text-sm [&_dt]:text-muted">
      <div>
        <dt>Client Name</dt>
        <dd>{name}</dd>
      </div>
      <div>
        <dt>Client Email</dt>
        <dd>{email}</dd>
      </div>
    </dl>
  );
}

function labelOf(stage: Stage, isRevision: boolean): string {
  if (stage.status === 'uploading') return 'Uploading...';
  if (stage.status === 'creating') return 'Creating...';
  if (stage.status === 'error' && stage.canRetry) return 'Retry';
  return isRevision ? 'Upload Revision' : 'Create Proof';
}

function statusOf(stage: Stage, isRevision: boolean): RunStatusProps {
  switch (stage.status) {
    case 'exporting':
    case 'uploading': {
      const { status, current, total } = stage;
      if (current === 0) return { state: 'running', text: 'Preparing...', value: 0 };
      return { state: 'running', text: `${status === 'exporting' ? 'Preparing' : 'Uploading'} page ${current} of ${total}...`, value: (100 * current) / total };
    }
    case 'ready':
      return { state: 'done', text: 'Pages ready for upload', value: 100 };
    case 'creating':
      return { state: 'running', text: isRevision ? 'Uploading revision...' : 'Creating proof...', value: 100 };
    case 'complete':
      if (stage.mailProblem) return { state: 'failed', text: stage.mailProblem, value: 100 };
      if (isRevision) return { state: 'done', text: `Revision uploaded! Version ${stage.versionNumber ?? ''}`, value: 100 };
      return { state: 'done', text: stage.isShown ? 'Proof created! Opening in browser...' : 'Proof created!', value: 100 };
    case 'error':
      return { state: 'failed', text: stage.error || 'An error occurred. Please try again.', value: 0 };
  }
}

/** In a narrow window message and preview are tabs; the client's details stay. */
function Columns({ message, preview, children }: { message: ReactNode; preview: ReactNode; children: ReactNode }) {
  const box = useRef<HTMLDivElement>(null);
  const [isWide, setWide] = useState(true);
  const [tab, setTab] = useState<'editor' | 'preview'>('editor');
  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) => setWide(entry!.contentRect.width >= wideContentPx));
    observer.observe(box.current!);
    return () => observer.disconnect();
  }, []);
  return (
    <div
      ref={box}
      className={clsx('grid h-full divide-x divide-line', isWide ? 'grid-cols-[296px_minmax(0,1fr)_minmax(0,1fr)]' : 'grid-cols-[296px_minmax(0,1fr)]')}
    >
      <Column title="Client Details">{children}</Column>
      {isWide ? (
        <>
          <Column title="Email Message">{message}</Column>
          <Column title="Email Preview">{preview}</Column>
        </>
      ) : (
        <Tabs
          value={tab}
          onValueChange={setTab}
          className="px-5 pt-2.5"
          tabs={[
            { value: 'editor', label: 'Email Message', content: <div className="flex min-h-full flex-col gap-3">{message}</div> },
            { value: 'preview', label: 'Preview', content: <div className="flex h-full flex-col gap-3">{preview}</div> },
          ]}
        />
      )}
    </div>
  );
}

function Column({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title} className="flex min-h-0 flex-col gap-3 overflow-y-auto px-5 py-4">
      <h3 className="font-semibold">{title}</h3>
      {children}
    </section>
  );
}

/** Said before anything is sent. */
function MissingPhotos({ photos }: { photos: readonly MissingPhoto[] }) {
  return (
    <Notice kind="warning" title="Missing in this proof:">
      <ul className="max-h-40 overflow-y-auto text-muted">
        {photos.map(({ number, name }, index) => (
          <li key={index} className="break-words">
            {spreadName(number)}: {name}
          </li>
        ))}
      </ul>
      <p className="mt-1">These files can't be read. Reconnect their drive and start again, or send the proof without them.</p>
    </Notice>
  );
}
