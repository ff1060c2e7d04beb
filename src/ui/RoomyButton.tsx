import type { ReactNode } from 'react';
import { Button, type ButtonProps } from './Button';
import { Tooltip } from './Tooltip';

interface RoomyButtonProps extends Omit<ButtonProps, 'aria-label' | 'children'> {
  icon: ReactNode;
  label: string;
}

/** Icon and words; in a narrow window the icon alone, with the words as its tooltip. */
export function RoomyButton({ icon, label, ...button }: RoomyButtonProps) {
  return (
    <Tooltip text={label}>
      <Button aria-label={label} className="px-2! [&_svg]:text-muted" {...button}>
        {icon} <span className="pr-0.5 max-xl:hidden">{label}</span>
      </Button>
    </Tooltip>
  );
}
