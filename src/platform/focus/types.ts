import type {Text, View} from 'react-native';

/** The focus of the keyboard or the screen reader. */
export type Focus = {
  /** Moves the focus into a view that has just appeared, unless it is there already. */
  moveInto(view: View | Text | null): void;
  /** Moves the focus there if nothing on the page has it. On phones, screen readers find a place themselves. */
  moveIfUnfocused(view: View | Text | null): void;
  /** Remembers the current focus, and returns a function that restores it. */
  remember(): () => void;
};
