import type {ReactNode} from 'react';

export type SideMenuProps = {
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
  menu: ReactNode;
  children: ReactNode;
};
