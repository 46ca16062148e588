import type {ReactNode} from 'react';

export type PageStackProps = {
  ids: string[];
  children: (id: string) => ReactNode;
  /** Called when an item has left the screen, by a swipe or because it was removed from `ids`. */
  onDismissed: (id: string) => void;
  canSwipeBack?: (id: string) => boolean;
  /** Whether an item comes from below. If this is set, no item can be swiped back. */
  isModal?: (id: string) => boolean;
};
