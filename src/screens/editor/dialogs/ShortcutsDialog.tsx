import { GraduationCap } from 'lucide-react';
import { Fragment } from 'react';
import { replayTour } from '../../../help/tour/tourState';
import { useHelpCentre } from '../../../help/useAppInfo';
import { Button } from '../../../ui/Button';
import { Dialog } from '../../../ui/Dialog';
import { Kbd } from '../../../ui/Kbd';
import { commands } from '../commands';
import { type Shortcut, shortcutGroups } from './shortcuts';

export function ShortcutsDialog({ onClose }: { onClose: () => void }) {
  const hasHelp = useHelpCentre() !== undefined;
  return (
    <Dialog
      open
      onOpenChange={onClose}
      size="lg"
      title="Keyboard Shortcuts"
      className="max-h-[80vh]!"
      footer={
        <>
          <Button
            className="mr-auto"
            onClick={() => {
              onClose();
              replayTour();
            }}
          >
            <GraduationCap /> Feature Tour
          </Button>
          <p className="flex items-center gap-1.5 text-sm text-muted">
            Press <Kbd keys={commands.showShortcuts.keys} /> anytime to show this dialog
          </p>
        </>
      }
    >
      <div className="columns-2 gap-10">
        {shortcutGroups.map(({ title, shortcuts }) => (
          <section key={title} className="mb-5 break-inside-avoid">
            <h3 className="mb-1 border-b border-line pb-1.5 text-sm font-semibold text-muted">{title}</h3>
            <dl>
              {shortcuts
                .filter(({ needsHelpCentre }) => hasHelp || !needsHelpCentre)
                .map(shortcut => (
                  <Row key={shortcut.label} {...shortcut} />
                ))}
            </dl>
          </section>
        ))}
      </div>
    </Dialog>
  );
}

function Row({ label, keys }: Shortcut) {
  return (
    <div className="flex min-h-7 items-center justify-between gap-3">
      <dt>{label}</dt>
      <dd className="flex shrink-0 items-center gap-1 text-xs text-faint">
        {keys.map((key, index) => (
          <Fragment key={key}>
            {index > 0 && '/'}
            <Kbd keys={key} />
          </Fragment>
        ))}
      </dd>
    </div>
  );
}
