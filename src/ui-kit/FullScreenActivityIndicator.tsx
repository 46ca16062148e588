import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {focus} from '#/platform/focus';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {FadingCover} from '#/ui-kit/FadingCover';
import {tSpoken} from '#/ui-kit/tSpoken';
import {useSaid} from '#/ui-kit/useSaid';

type FullScreenActivityIndicatorProps = {
  active?: boolean;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/**
 * Covers its parent while something long goes on there, so that nothing below can be pressed. A page that sends what the
 * user did has `SendingVeil`.
 */
export const FullScreenActivityIndicator = ({active = false, onHideFinished}: FullScreenActivityIndicatorProps) => {
  // What was sent may come back: then a keyboard goes on where it was.
  useEffect(() => (active ? focus.remember() : undefined), [active]);
  useSaid(active ? tSpoken('wait') : '');
  return (
    <FadingCover active={active} onHideFinished={onHideFinished} style={styles.above}>
      <View style={styles.veil} />
      <ActivityIndicator accessible accessibilityLabel={tSpoken('wait')} />
    </FadingCover>
  );
};

const styles = StyleSheet.create({
  above: {zIndex: 1000},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.7)'},
});
