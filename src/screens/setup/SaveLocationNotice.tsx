import { FolderOpen } from 'lucide-react';
import { type FormEvent, useState } from 'react';
import { dismissForGood } from '../../settings/dismissed';
import { Button } from '../../ui/Button';
import { Checkbox } from '../../ui/Checkbox';
import { Dialog } from '../../ui/Dialog';

interface SaveLocationNoticeProps {
  open: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Prepares for the folder picker that follows. */
export function SaveLocationNotice({ open, onClose, onContinue }: SaveLocationNoticeProps) {
  const [isDismissed, setIsDismissed] = useState(false);

  function proceed(event: FormEvent) {
    event.preventDefault();
    if (isDismissed) dismissForGood('saveLocation');
    onClose();
    onContinue();
  }

  return (
    <Dialog
      open={open}
      onOpenChange={isOpen => !isOpen && onClose()}
      size="sm"
      icon={<FolderOpen className="text-muted" />}
      title="Select Project Save Location"
      description="Select which folder you would like to save your project to."
      footer={
        <form className="contents" onSubmit={proceed}>
          <Checkbox checked={isDismissed} onCheckedChange={setIsDismissed} className="mr-auto self-center">
            Do not show this again
          </Checkbox>
          <Button type="submit" variant="primary" autoFocus>
            Continue
          </Button>
        </form>
      }
    >
      <ul className="list-disc space-y-1 pl-5 text-muted">
        <li>Choose a folder for your project</li>
        <li>Organizing projects in the same folder is encouraged</li>
        <li>Your selected folder will be remembered for next time</li>
      </ul>
    </Dialog>
  );
}
