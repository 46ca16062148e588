import {useState, type ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {TransitionView} from './Transition';

const FADE_TIME = 200;

type FadingCoverProps = {
  active: boolean;
  /** Don't fade in if it is already active when mounted. */
  startsShown?: boolean;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** Covers its parent, blocks presses there, and fades in and out. */
export const FadingCover = (props: FadingCoverProps) => {
  const {active, startsShown = false, onHideFinished, style, testID, children} = props;
  const [hidden, setHidden] = useState(!active);
  if (active && hidden) setHidden(false);

  return (
    <TransitionView
      testID={testID}
      style={[styles.cover, hidden ? styles.away : style]}
      from={active && !startsShown ? {opacity: 0} : undefined}
      to={{opacity: active ? 1 : 0}}
      duration={FADE_TIME}
      onEnd={() => {
        if (active || hidden) return;
        setHidden(true);
        onHideFinished?.();
      }}
    >
      {hidden ? null : children}
    </TransitionView>
  );
};

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  away: {pointerEvents: 'none'},
});
