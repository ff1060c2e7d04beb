import { useState } from 'react';
import { useAuth } from '../../account/account';
import { Button } from '../../ui/Button';
import { Disclosure } from '../../ui/Disclosure';
import { Select } from '../../ui/Select';
import { TextField } from '../../ui/TextField';
import { Tooltip } from '../../ui/Tooltip';
import type { ProofDraft } from '../proofingState';
import { clientNamePlaceholder, defaultTemplates, type EmailTemplate, mostTemplates, newTemplateId, readTemplates, writeTemplates } from './emailTemplates';
import { cleanMessage } from './message';
import { MessageEditor } from './MessageEditor';

interface MessageColumnProps {
  draft: ProofDraft;
  onChange: (change: Partial<ProofDraft>) => void;
  disabled: boolean;
  isRevision: boolean;
}

/** The mail to the client, with templates for the next ones. */
export function MessageColumn({ draft, onChange, disabled, isRevision }: MessageColumnProps) {
  return (
    <>
      <Templates draft={draft} onChange={onChange} disabled={disabled} isRevision={isRevision} />
      <TextField
        label="Subject"
        maxLength={998}
        spellCheck
        disabled={disabled}
        value={draft.emailSubject}
        onValueChange={emailSubject => onChange({ emailSubject })}
      />
      <MessageEditor value={draft.emailBody} onValueChange={emailBody => onChange({ emailBody })} disabled={disabled} />
      <p className="text-sm text-muted">
        Placeholder: <code className="rounded-sm bg-pressed px-1 py-px text-ink select-text">{clientNamePlaceholder}</code>
      </p>
      <AboutLink />
    </>
  );
}

function Templates({ draft, onChange, disabled, isRevision }: MessageColumnProps) {
  const user = useAuth(account => account.user?.sub);
  const [own, setOwn] = useState({ user, templates: readTemplates(user) });
  if (own.user !== user) setOwn({ user, templates: readTemplates(user) });
  const [newName, setNewName] = useState<string>();
  const initial = defaultTemplates[isRevision ? 'revise' : 'create'];
  const isFull = own.templates.length >= mostTemplates;

  function choose({ id: templateId, subject: emailSubject, body }: EmailTemplate): void {
    setNewName(undefined);
    onChange({ templateId, emailSubject, emailBody: cleanMessage(body) });
  }
  function store(templates: EmailTemplate[]): void {
    setOwn({ user, templates });
    if (user) writeTemplates(user, templates);
  }
  function save(): void {
    const name = newName?.trim();
    if (!name || !user || disabled) return;
    const template = { id: newTemplateId(), name, subject: draft.emailSubject, body: draft.emailBody };
    store([...own.templates, template]);
    choose(template);
  }
  function remove(): void {
    store(own.templates.filter(({ id }) => id !== draft.templateId));
    choose(initial);
  }

  if (newName !== undefined) {
    return (
      <div className="flex items-end gap-2">
        <TextField
          label="Template"
          className="flex-1"
          autoFocus
          data-own-escape
          maxLength={50}
          placeholder="Template name"
          value={newName}
          onValueChange={setNewName}
          onKeyDown={event => {
            if (event.key === 'Enter') save();
            if (event.key === 'Escape') setNewName(undefined);
          }}
        />
        <Button disabled={!newName.trim() || disabled || !user} onClick={save}>
          Save
        </Button>
        <Button onClick={() => setNewName(undefined)}>Cancel</Button>
      </div>
    );
  }
  const templates: EmailTemplate[] = [initial, ...own.templates];
  const chosen = templates.find(({ id }) => id === draft.templateId) ?? initial;
  return (
    <div className="flex items-end gap-2">
      <Select
        label="Template"
        className="flex-1"
        disabled={disabled}
        value={chosen.id}
        onValueChange={id => choose(templates.find(template => template.id === id)!)}
        options={templates.map(({ id, name }) => ({ value: id, label: name }))}
      />
      <Tooltip text={isFull ? `Maximum ${mostTemplates} templates` : 'Keep subject and message for the next proof'}>
        <span>
          <Button disabled={disabled || isFull} onClick={() => setNewName('')}>
            Save as Template
          </Button>
        </span>
      </Tooltip>
      {chosen !== initial && (
        <Button disabled={disabled} onClick={remove}>
          Delete
        </Button>
      )}
    </div>
  );
}

function AboutLink() {
  const [isOpen, setOpen] = useState(false);
  return (
    <div className="text-sm text-muted">
      <Disclosure isOpen={isOpen} onOpenChange={setOpen} label={'About the "View Your Photo Book" link'} className="h-6 hover:text-ink">
        <p className="mt-1 pl-4 text-pretty">
          A "View Your Photo Book" button is added below your message. This link acts as a secure login — only recipients with this link can view the proof.
          It's reusable and valid for 90 days. If expired, your client can request a new one, or you can resend from your proofing dashboard.
        </p>
      </Disclosure>
    </div>
  );
}
