import type {Text, View} from 'react-native';

/** Where a keyboard or a screen reader is on the page. */
export type Focus = {
  /** Into what has just appeared, unless it is there already. */
  moveInto(view: View | Text | null): void;
  /** There when it is nowhere on the page. A phone's screen reader finds a place by itself. */
  beginAt(view: View | Text | null): void;
  /** Notes where it is now; what it gives brings it back there. */
  remember(): () => void;
};
