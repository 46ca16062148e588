import {useEffect, useEffectEvent, useState} from 'react';
import {Animated} from 'react-native';

import {nativeDriver} from '#/ui-kit/nativeDriver';

const FADE_TIME = 200;

type FadeOptions = {
  active: boolean;
  /** Opacity of the first showing: 0 fades in, 1 stands there at once. */
  from: 0 | 1;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/** Opacity of a cover that comes and goes, and whether there is anything to draw. */
export const useFade = ({active, from, onHideFinished}: FadeOptions) => {
  const [opacity] = useState(() => new Animated.Value(from));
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

  return {opacity, hidden};
};
