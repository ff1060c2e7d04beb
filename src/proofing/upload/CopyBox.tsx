import { useState } from 'react';
import { useAuth } from '../../account/account';
import { dismissForGood, isDismissed } from '../../settings/dismissed';
import { AlertDialog } from '../../ui/AlertDialog';
import { Checkbox } from '../../ui/Checkbox';
import { useServiceLinks } from '../../account/useServiceLinks';

interface CopyBoxProps {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  disabled: boolean;
}

/** A copy of the client's mail signs the photographer in as the client: nobody should find that out later. */
export function CopyBox({ checked, onCheckedChange, disabled }: CopyBoxProps) {
  const user = useAuth(account => account.user?.sub);
  const site = useServiceLinks()?.proofingSiteDomain;
  const [isWarning, setWarning] = useState(false);
  const [isHidden, setHidden] = useState(false);

  function tick(isTicked: boolean): void {
    if (!isTicked || (user && isDismissed('copyOfClientMail', user))) return onCheckedChange(isTicked);
    setHidden(false);
    setWarning(true);
  }

  function accept(): void {
    if (isHidden && user) dismissForGood('copyOfClientMail', user);
    onCheckedChange(true);
  }

  return (
    <div className="mt-1 border-t border-line pt-3">
      <Checkbox checked={checked} onCheckedChange={tick} disabled={disabled} className="min-h-6">
        Send me a copy of the client email
      </Checkbox>
      <p className="mt-0.5 pl-5.5 text-sm text-pretty text-muted">
        Your copy is identical to the client's, including their sign-in link - opening it from the copy of the email you receive signs you in as the client.
      </p>
      <AlertDialog
        open={isWarning}
        onClose={() => setWarning(false)}
        title="Your copy is an exact duplicate"
        checkbox={{ label: "Don't show this again", checked: isHidden, onCheckedChange: setHidden }}
        buttons={[{ label: 'Cancel' }, { label: 'Send me a copy', isDefault: true, onClick: accept }]}
      >
        <p>
          The copy you receive is identical to your client's email - including their personal sign-in link. If you open that link from your copy of the email,
          you'll be signed in <b>as your client</b>, and any comments you make will be recorded as theirs.
        </p>
        <p className="mt-3">
          After this proof uploads, you'll be taken straight to it on your photographer dashboard - or you can later view it anytime at <b>{site}</b>.
        </p>
      </AlertDialog>
    </div>
  );
}
