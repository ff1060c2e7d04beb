import { Slot } from 'radix-ui';
import { useState, type MouseEvent, type ReactElement } from 'react';
import { Menu, type MenuItems } from './Menu';
import type { Point } from './Popover';

export interface ContextMenuProps {
  items: MenuItems;
  onOpenChange?: (open: boolean) => void;
  /**
   * The element whose right click opens the menu. One menu around a whole grid is enough:
   * a cell's own `onContextMenu` runs first and says which cell the items are for.
   */
  children: ReactElement;
}

export function ContextMenu({ items, onOpenChange, children }: ContextMenuProps) {
  const [at, setAt] = useState<Point>();

  function open(event: MouseEvent) {
    event.preventDefault();
    setAt({ x: event.clientX, y: event.clientY });
    onOpenChange?.(true);
  }

  function close() {
    setAt(undefined);
    onOpenChange?.(false);
  }

  return (
    <>
      <Slot.Root onContextMenu={open}>{children}</Slot.Root>
      <Menu items={items} at={at} onOpenChange={isOpen => !isOpen && close()} />
    </>
  );
}
