import {useEffect, useRef, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {nativeDriver} from '#/ui-kit/nativeDriver';
import type {RefreshControlProps} from '#/ui-kit/RefreshControl';
import {Text} from '#/ui-kit/Text';

/** The list is handed over by its scroll view, which puts the control around itself. */
type ListProps = {style?: StyleProp<ViewStyle>; children?: ReactNode};

/** How far the indicator comes down, and from where on letting go reads the list again. */
const FULL_PULL = 72;

/** Browsers have no such control, so this one answers to a finger that pulls down at the top of the list. */
export const RefreshControl = ({refreshing, onRefresh, title, style, children}: RefreshControlProps & ListProps) => {
  const frame = useRef<View>(null);
  const start = useRef<number | null>(null);
  const distance = useRef(0);
  const [pull] = useState(() => new Animated.Value(0));
  /** Out of sight the indicator would go on moving, and keep the phone busy for as long as the list is open. */
  const [isSeen, setIsSeen] = useState(refreshing);
  if (refreshing && !isSeen) setIsSeen(true);

  useEffect(() => slide(pull, refreshing ? FULL_PULL : 0, setIsSeen), [refreshing, pull]);

  const scroller = () => (frame.current as unknown as HTMLElement | null)?.firstElementChild as HTMLElement | null;
  useEffect(() => {
    // Else the browser takes the pull for a wish to load the whole page again.
    const list = scroller();
    if (list) list.style.overscrollBehaviorY = 'contain';
  }, []);

  const onTouchStart = ({nativeEvent}: GestureResponderEvent) => {
    start.current = !refreshing && scroller()?.scrollTop === 0 ? nativeEvent.touches[0].pageY : null;
    distance.current = 0;
  };
  const onTouchMove = ({nativeEvent}: GestureResponderEvent) => {
    if (start.current === null) return;
    // Half of the finger's way: it should feel like a spring.
    distance.current = Math.min((nativeEvent.touches[0].pageY - start.current) / 2, FULL_PULL);
    if (distance.current < 0) return;
    setIsSeen(true);
    pull.setValue(distance.current);
  };
  const onTouchEnd = () => {
    if (start.current === null) return;
    start.current = null;
    if (distance.current >= FULL_PULL) onRefresh();
    else slide(pull, 0, setIsSeen);
  };

  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={onTouchStart}
      onTouchMove={onTouchMove}
      onTouchEnd={onTouchEnd}
      onTouchCancel={onTouchEnd}
    >
      {children}
      <Animated.View
        pointerEvents="none"
        aria-hidden={!refreshing}
        style={[
          styles.indicator,
          {
            opacity: pull.interpolate({inputRange: [0, FULL_PULL], outputRange: [0, 1]}),
            transform: [{translateY: Animated.subtract(pull, FULL_PULL)}],
          },
        ]}
      >
        {isSeen && <ActivityIndicator size={28} />}
        {!!title && <Text style={styles.title}>{title}</Text>}
      </Animated.View>
    </View>
  );
};

const slide = (pull: Animated.Value, toValue: number, tellSeen: (isSeen: boolean) => void) =>
  Animated.timing(pull, {toValue, duration: 200, useNativeDriver: nativeDriver}).start(
    ({finished}) => finished && tellSeen(toValue > 0),
  );

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  indicator: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 22,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 4px rgba(0,0,0,0.3)',
  },
  title: {marginRight: 8, fontSize: 13, color: AppConfig.colors.main},
});
