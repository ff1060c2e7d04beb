import { create } from 'zustand';
import type { MenuItem, MenuSection } from '../types/desktop';
import type { MenuEntry } from '../ui/Menu';
import type { Point } from '../ui/Popover';
import { hostBridge } from '../window/hostBridge';

interface ApplicationMenu {
  sections: readonly MenuSection[];
  /** Where the menu is open, if it is. */
  at: Point | undefined;
}

/** The menu that the host has built, shared by its button, its keys and the place where it opens. */
export const useApplicationMenu = create<ApplicationMenu>(() => ({ sections: [], at: undefined }));

export function runMenuCommand(id: string): void {
  void hostBridge().runMenuCommand(id);
}

export function menuEntries(items: readonly MenuItem[]): MenuEntry[] {
  return items.map(({ id, label, accelerator, enabled = true, checked, separator, submenu }) => {
    if (separator) return 'separator';
    return {
      label,
      shortcut: accelerator,
      disabled: !enabled,
      checked,
      ...(submenu && { submenu: menuEntries(submenu) }),
      onSelect: () => id && runMenuCommand(id),
    };
  });
}
