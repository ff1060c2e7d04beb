import { CopyPlus } from 'lucide-react';
import { useState } from 'react';
import { CustomSizeForm } from '../../../bookSizes/CustomSizeForm';
import { SizeTiles } from '../../../bookSizes/SizeTiles';
import { VendorSelect } from '../../../bookSizes/VendorSelect';
import { HelpButton } from '../../../help/HelpButton';
import { helpTopics } from '../../../help/helpArticles';
import { bookSizeLabel } from '../../../lib/bookSizes/bookSize';
import { emptyCustomSize, readCustomSize } from '../../../lib/bookSizes/customSize';
import { areSpecsUpdated, presetToBookSize, vendorCatalog } from '../../../lib/bookSizes/vendorCatalog';
import { sanitizeProjectFileName, validateProjectName } from '../../../lib/projectFile/validateProjectName';
import { useProject } from '../../../project/useProject';
import { useUserSetting } from '../../../settings/userSettings';
import type { BookSize, SizePreset } from '../../../types/book';
import { Button } from '../../../ui/Button';
import { Dialog } from '../../../ui/Dialog';
import { Disclosure } from '../../../ui/Disclosure';
import { FormRow } from '../../../ui/FormRow';
import { TextField } from '../../../ui/TextField';

/** As wide as three tiles, so that vendor, sizes and name share both edges. */
const column = 'w-98';

interface DuplicateForSizeDialogProps {
  projectName: string;
  onClose: () => void;
  onConfirm: (size: BookSize, name: string) => void;
}

/** Asks for the size and the name of a copy of the open project. */
export function DuplicateForSizeDialog({ projectName, onClose, onConfirm }: DuplicateForSizeDialogProps) {
  const units = useUserSetting('units');
  const currentSize = useProject(project => project.bookSize);
  const isUpdated = areSpecsUpdated(currentSize);
  const [vendorName, setVendorName] = useState(() => firstVendor(currentSize));
  const [preset, setPreset] = useState<SizePreset>();
  const [isCustomOpen, setCustomOpen] = useState(false);
  const [fields, setFields] = useState(emptyCustomSize);
  const [typedName, setTypedName] = useState<string>();

  const vendor = vendorCatalog.get(vendorName)!;
  const custom = readCustomSize(fields, units);
  const isCustom = custom.state === 'valid';
  const target = isCustom ? custom.size : preset && presetToBookSize(preset, vendorName);
  const isCurrent = target?.id === currentSize.id;
  const name = typedName ?? (target ? sanitizeProjectFileName(`${projectName} - ${bookSizeLabel(target, units)}`) : projectName);
  const cleanName = sanitizeProjectFileName(name);
  const nameError = cleanName ? validateProjectName(cleanName) : '';
  const canConfirm = target !== undefined && !(isCurrent && !isUpdated) && cleanName !== '' && !nameError;

  function confirm() {
    if (!canConfirm) return;
    onClose();
    onConfirm(target, cleanName);
  }

  return (
    <Dialog
      open
      onOpenChange={onClose}
      size="lg"
      data-allow-tab-navigation
      icon={<CopyPlus className="text-muted" />}
      title="Duplicate for Different Size"
      help={<HelpButton slug={helpTopics.duplicateForSize} label="Duplicating for a different size" medium="duplicate_for_size_dialog" />}
      description={
        <span className="block text-pretty">
          Creates a one-way copy of this project converted to a new size - the original is not changed. Current size:{' '}
          <b className="font-medium whitespace-nowrap text-ink">{bookSizeLabel(currentSize, units)}</b>
        </span>
      }
      footer={
        <>
          <p className="mr-auto flex min-h-8 max-w-110 items-center text-sm text-pretty text-muted">{hintFor(target, isCurrent, isUpdated)}</p>
          <Button className="self-center" onClick={onClose}>
            Cancel
          </Button>
          <Button variant="primary" className="self-center" disabled={!canConfirm} onClick={confirm}>
            Duplicate
          </Button>
        </>
      }
    >
      <FormRow label="Vendor" note="(or Digital / Social)">
        <div className={column}>
          <VendorSelect
            size="md"
            value={isCustom ? undefined : vendorName}
            onValueChange={next => {
              setVendorName(next);
              setPreset(undefined);
            }}
          />
        </div>
        {!isCustom && (
          <div className="mt-3">
            <SizeTiles
              isCompact
              vendor={vendor}
              selected={preset}
              current={{ id: currentSize.id, isUpdated }}
              onSelect={chosen => {
                setPreset(chosen);
                setFields(emptyCustomSize);
                setCustomOpen(false);
              }}
            />
          </div>
        )}
      </FormRow>

      <section className="border-t border-line py-2.5">
        <Disclosure isOpen={isCustomOpen} onOpenChange={setCustomOpen} label="Custom Format" className="h-7 font-semibold">
          <div className="pt-3">
            <CustomSizeForm
              fields={fields}
              onFieldsChange={next => {
                setFields(next);
                if (readCustomSize(next, units).state === 'valid') setPreset(undefined);
              }}
              reading={custom}
            />
          </div>
        </Disclosure>
      </section>

      <FormRow label="New Project Name">
        <TextField
          aria-label="New Project Name"
          className={column}
          placeholder="Duplicated project name"
          value={name}
          error={nameError}
          onValueChange={setTypedName}
          onKeyDown={event => event.key === 'Enter' && !event.repeat && confirm()}
        />
      </FormRow>
    </Dialog>
  );
}

/** The book's own vendor, as long as it still offers sizes. */
function firstVendor({ vendor }: BookSize): string {
  const own = vendorCatalog.get(vendor);
  return own && !own.discontinued ? own.name : [...vendorCatalog.values()].find(({ discontinued }) => !discontinued)!.name;
}

function hintFor(target: BookSize | undefined, isCurrent: boolean, isUpdated: boolean): string {
  if (!target) return 'Pick a target size to continue.';
  if (!isCurrent) return "Spreads will be converted to the new size - next you'll choose where to save, and a folder will be created for the duplicate.";
  if (!isUpdated) return 'That is the current size - pick a different one.';
  return "Copies this project at the vendor's corrected size specs - next you'll choose where to save.";
}
