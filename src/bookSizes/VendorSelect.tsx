import { clsx } from 'clsx';
import { ChevronDown } from 'lucide-react';
import { digitalVendors, printVendors } from '../lib/bookSizes/vendorCatalog';
import { Button, type ControlSize } from '../ui/Button';
import { Menu, type MenuEntry } from '../ui/Menu';

interface VendorSelectProps {
  /** Undefined while the book has a size of its own. */
  value: string | undefined;
  recent?: readonly string[];
  onValueChange: (vendor: string) => void;
  onOpen?: () => void;
  size?: ControlSize;
}

export function VendorSelect({ value, recent = [], onValueChange, onOpen, size = 'lg' }: VendorSelectProps) {
  const item = (label: string): MenuEntry => ({ label, checked: label === value, onSelect: () => onValueChange(label) });
  const others = printVendors.filter(({ name }) => !recent.includes(name));
  return (
    <Menu
      onOpenChange={isOpen => isOpen && onOpen?.()}
      items={() => [
        recent.length > 0 && { heading: 'Recently Used' },
        ...recent.map(item),
        'separator',
        { heading: 'Digital / Social Media' },
        ...digitalVendors.map(({ name }) => item(name)),
        'separator',
        { heading: 'Print Vendors' },
        ...others.map(({ name }) => item(name)),
      ]}
      trigger={
        <Button size={size} aria-label={value && `Vendor: ${value}`} className={clsx('w-full border-edge! font-normal', size === 'md' && 'pl-2!')}>
          <span className={clsx('flex-1 truncate text-left', !value && 'text-muted')}>{value ?? 'Select a vendor'}</span>
          <ChevronDown className="text-muted" />
        </Button>
      }
    />
  );
}
