import { useEffect, useRef, useState } from 'react';
import type { DesktopDialog, DialogAnswer } from '../types/desktop';
import { Menu } from '../ui/Menu';
import { isMac } from '../ui/shortcutText';
import { hostBridge } from '../window/hostBridge';
import { menuEntries, runMenuCommand, useApplicationMenu } from './applicationMenu';
import { FilePicker } from './FilePicker';
import { listenForMenuKeys } from './menuKeys';
import { MessageBox } from './MessageBox';
import { keepPageSize } from './pageSize';

/** What the system would draw: message boxes, pickers and the application menu with its keys. Once in every window. */
export function DesktopLayer() {
  const { sections, at } = useApplicationMenu();
  const [dialogs, setDialogs] = useState<readonly DesktopDialog[]>([]);
  const isAsking = useRef(false);
  useEffect(() => {
    isAsking.current = dialogs.length > 0;
  }, [dialogs]);

  useEffect(() => {
    const host = hostBridge();
    let isTold = false; // an answer that was under way while the menu changed is older
    void host.getMenu().then(menu => isTold || useApplicationMenu.setState({ sections: menu }));
    const stops = [
      host.onShowDialog(dialog => setDialogs(open => [...open.filter(({ id }) => id !== dialog.id), dialog])),
      host.onHideDialog(gone => setDialogs(open => open.filter(({ id }) => id !== gone))),
      host.onMenuChanged(menu => {
        isTold = true;
        useApplicationMenu.setState({ sections: menu });
      }),
      host.onPopupMenu(point => useApplicationMenu.setState({ at: point })),
      listenForMenuKeys({
        menu: () => useApplicationMenu.getState().sections,
        run: runMenuCommand,
        isBlocked: () => isAsking.current,
        isMac,
      }),
      keepPageSize(),
    ];
    return () => stops.forEach(stop => stop());
  }, []);

  function answer({ id }: DesktopDialog, value: DialogAnswer['answer']) {
    setDialogs(open => open.filter(dialog => dialog.id !== id));
    hostBridge().sendDialogAnswer({ id, answer: value });
  }

  return (
    <>
      <Menu
        at={at}
        onOpenChange={isOpen => !isOpen && useApplicationMenu.setState({ at: undefined })}
        items={sections.map(({ label, items }) => ({ label, submenu: menuEntries(items) }))}
      />
      {dialogs.map(dialog =>
        dialog.kind === 'message' ? (
          <MessageBox key={dialog.id} options={dialog.options} onAnswer={button => answer(dialog, button)} />
        ) : (
          <FilePicker key={dialog.id} dialog={dialog} onAnswer={paths => answer(dialog, paths)} />
        ),
      )}
    </>
  );
}
