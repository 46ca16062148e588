import {Animated, StyleSheet, View} from 'react-native';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {useFade} from '#/ui-kit/useFade';

type FullScreenActivityIndicatorProps = {
  active?: boolean;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/** Covers its parent while something long goes on there (saving, deleting), so that nothing below can be pressed. */
export const FullScreenActivityIndicator = ({active = false, onHideFinished}: FullScreenActivityIndicatorProps) => {
  const {opacity, hidden} = useFade({active, from: 0, onHideFinished});
  return (
    <Animated.View style={[styles.cover, {opacity, pointerEvents: hidden ? 'none' : 'auto'}]}>
      {hidden ? null : (
        <>
          <View style={styles.veil} />
          <ActivityIndicator />
        </>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 1000, alignItems: 'center', justifyContent: 'center'},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.7)'},
});
