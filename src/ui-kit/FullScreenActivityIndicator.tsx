import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {nativeDriver} from '#/ui-kit/nativeDriver';

export type FullScreenActivityIndicatorProps = {
  active?: boolean;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

const FADE_TIME = 200;

/** Covers its parent while something long goes on there (saving, deleting), so that nothing below can be pressed. */
export const FullScreenActivityIndicator = ({active = false, onHideFinished}: FullScreenActivityIndicatorProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [hidden, setHidden] = useState(!active);
  if (active && hidden) setHidden(false);

  const onFaded = useEffectEvent(() => {
    if (active) return;
    setHidden(true);
    onHideFinished?.();
  });

  useEffect(() => {
    if (hidden) return;
    const fade = Animated.timing(opacity, {
      toValue: active ? 1 : 0,
      duration: FADE_TIME,
      useNativeDriver: nativeDriver,
    });
    // A fade cut short leaves the word to the one that follows it.
    fade.start(({finished}) => finished && onFaded());
    return () => fade.stop();
  }, [active, hidden, opacity]);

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
