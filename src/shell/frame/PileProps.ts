import type {ReactNode} from 'react';

export type PileProps = {
  ids: string[];
  children: (id: string) => ReactNode;
  /** An item has gone from the screen: by a swipe, or because it was taken out of `ids`. */
  onDismissed: (id: string) => void;
  canSwipeBack?: (id: string) => boolean;
  /** Says which items come from below; a pile of modals knows no swipe back. */
  isModal?: (id: string) => boolean;
};
