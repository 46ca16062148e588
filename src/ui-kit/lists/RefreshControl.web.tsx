import {useEffect, useRef, useState, type ReactNode} from 'react';
import {StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {TransitionView} from '#/ui-kit/animation/Transition';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {Text} from '#/ui-kit/Text';

import type {RefreshControlProps} from './RefreshControl';

/** Passed by the scroll view, which wraps itself in the control. */
type ListProps = {style?: StyleProp<ViewStyle>; children?: ReactNode};

/** How far the indicator can be pulled down. Releasing it there refreshes the list. */
const FULL_PULL = 72;

/** Browsers have no such control, so this one handles pulling down at the top of the list itself. */
export const RefreshControl = ({refreshing, onRefresh, title, style, children}: RefreshControlProps & ListProps) => {
  const frame = useRef<View>(null);
  const start = useRef<number | null>(null);
  /** How far the indicator is pulled down. */
  const [pull, setPull] = useState(0);
  const place = refreshing ? FULL_PULL : pull;

  const scroller = () => (frame.current as unknown as HTMLElement | null)?.firstElementChild as HTMLElement | null;
  useEffect(() => {
    // Otherwise, pulling down would make the browser reload the page.
    const list = scroller();
    if (list) list.style.overscrollBehaviorY = 'contain';
  }, []);

  /** Half the distance that the finger has moved, which feels like a spring. */
  const pullOf = ({nativeEvent}: GestureResponderEvent) =>
    start.current === null
      ? 0
      : Math.min(Math.max((nativeEvent.changedTouches[0].pageY - start.current) / 2, 0), FULL_PULL);
  const onTouchStart = ({nativeEvent}: GestureResponderEvent) => {
    start.current = !refreshing && scroller()?.scrollTop === 0 ? nativeEvent.changedTouches[0].pageY : null;
  };
  const onTouchEnd = (event: GestureResponderEvent) => {
    if (pullOf(event) === FULL_PULL) onRefresh();
    start.current = null;
    setPull(0);
  };

  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={onTouchStart}
      onTouchMove={(event) => setPull(pullOf(event))}
      onTouchEnd={onTouchEnd}
      onTouchCancel={onTouchEnd}
    >
      {children}
      <TransitionView
        pointerEvents="none"
        aria-hidden={!refreshing}
        style={styles.indicator}
        to={{top: 16 - FULL_PULL + place, opacity: place / FULL_PULL}}
        duration={pull ? 0 : 200}
      >
        {/* Not rendered while hidden: its animation would keep the phone busy for as long as the list is open. */}
        {place > 0 && <ActivityIndicator size={28} />}
        {!!title && <Text style={styles.title}>{title}</Text>}
      </TransitionView>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  indicator: {
    position: 'absolute',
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
