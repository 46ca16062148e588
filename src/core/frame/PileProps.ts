import type {ReactNode} from 'react';

export type PileProps = {
  ids: string[];
  children: (id: string) => ReactNode;
  /** The phone has taken an item away itself, by a swipe. */
  onDismissed: (id: string) => void;
  canSwipeBack?: (id: string) => boolean;
  /** Says which items come from below; a pile of modals knows no swipe back. */
  isModal?: (id: string) => boolean;
};
