import { Menu as MenuIcon } from 'lucide-react';
import { useRef } from 'react';
import { IconButton } from '../ui/IconButton';
import { useApplicationMenu } from './applicationMenu';

/** For a header: opens the application menu below itself. */
export function ApplicationMenuButton() {
  const isOpen = useApplicationMenu(menu => menu.at !== undefined);
  const wasOpen = useRef(false);
  return (
    <IconButton
      label="Menu"
      data-opens-application-menu
      aria-haspopup="menu"
      aria-expanded={isOpen}
      onPointerDown={() => {
        wasOpen.current = isOpen; // the press itself closes the menu
      }}
      onMouseDown={event => event.preventDefault()} // the text field in use keeps the focus, for Copy and Paste
      onClick={event => {
        const { left, bottom } = event.currentTarget.getBoundingClientRect();
        if (!wasOpen.current) useApplicationMenu.setState({ at: { x: left, y: bottom } });
        wasOpen.current = false;
      }}
    >
      <MenuIcon />
    </IconButton>
  );
}
