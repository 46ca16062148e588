import {useEffect, useEffectEvent, useRef, useState, type ReactNode} from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

import {clampRange, thumbFor, withThumb, type Range, type RangeLimits} from './rangeValues';

type RangeSliderProps = {
  min?: number;
  max: number;
  step?: number;
  low: number;
  high: number;
  /** Called when the values change, with `byUser` while the user moves a thumb, and once when the slider appears. */
  onValueChanged?: (low: number, high: number, byUser: boolean) => void;
  disabled?: boolean;
  /** Show only the lower thumb. */
  disableRange?: boolean;
  /** Let the labels above the thumbs take no space in the layout. Default: true. */
  floatingLabel?: boolean;
  renderThumb?: () => ReactNode;
  renderRail?: () => ReactNode;
  renderRailSelected?: () => ReactNode;
  renderLabel?: (value: number) => ReactNode;
  renderNotch?: (value: number) => ReactNode;
  /** The range's name for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A slider with two thumbs to choose a range of numbers. */
export const RangeSlider = (props: RangeSliderProps) => {
  const {min = 0, max, step = 1, low, high, onValueChanged, disabled, disableRange} = props;
  const limits: RangeLimits = {min, max, step};
  const {range, setRange} = useRange({low, high}, limits);
  const [width, setWidth] = useState(0);
  const drag = useRef({thumb: 'low' as keyof Range, railStart: 0});
  const reported = useRef<Range>(undefined);

  const report = (next: Range, byUser: boolean) => {
    if (next.low === reported.current?.low && next.high === reported.current?.high) return;
    reported.current = next;
    onValueChanged?.(next.low, next.high, byUser);
  };
  const reportRest = useEffectEvent(() => report(range, false));
  useEffect(() => {
    if (width) reportRest();
  }, [width, range.low, range.high]);

  const length = Math.max(width - THUMB, 1);
  const span = Math.max(max - min, 0);
  const placeOf = (value: number) => (span ? ((value - min) / span) * length : 0);

  const move = (thumb: keyof Range, value: number) => {
    const next = withThumb(range, thumb, value, limits);
    setRange(next);
    report(next, true);
  };
  const valueAt = (pageX: number) => min + ((pageX - drag.current.railStart - THUMB / 2) / length) * span;

  const onGrant = ({nativeEvent}: GestureResponderEvent) => {
    drag.current.railStart = nativeEvent.pageX - nativeEvent.locationX;
    const value = valueAt(nativeEvent.pageX);
    drag.current.thumb = disableRange ? 'low' : thumbFor(range, value);
    move(drag.current.thumb, value);
    // On Android, the surrounding list would otherwise take over the gesture, whatever is returned below.
    return true;
  };

  const renderThumb = (thumb: keyof Range) => (
    <ThumbHandle
      value={range[thumb]}
      place={placeOf(range[thumb])}
      limits={limits}
      label={[props.accessibilityLabel, thumb === 'low' ? '≥' : '≤'].filter(Boolean).join(' ')}
      disabled={disabled}
      onMove={(value) => move(thumb, value)}
      testID={props.testID && `${props.testID}.${thumb}`}
    >
      {props.renderLabel && (
        <View style={props.floatingLabel !== false && styles.floatingLabel}>
          {props.renderLabel(range[thumb])}
          {props.renderNotch?.(range[thumb])}
        </View>
      )}
      {props.renderThumb ? props.renderThumb() : <Thumb />}
    </ThumbHandle>
  );

  const selected = {
    left: disableRange ? THUMB / 2 : placeOf(range.low) + THUMB / 2,
    right: length - placeOf(disableRange ? range.low : range.high) + THUMB / 2,
  };
  return (
    <View
      style={[styles.slider, disabled && styles.disabled, props.style]}
      testID={props.testID}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !disabled}
      onResponderGrant={onGrant}
      onResponderMove={({nativeEvent}) => move(drag.current.thumb, valueAt(nativeEvent.pageX))}
      // Don't let the surrounding list take over the gesture.
      onResponderTerminationRequest={() => false}
    >
      <View style={styles.rail}>{props.renderRail ? props.renderRail() : <Rail />}</View>
      <View style={[styles.selected, selected]}>
        {props.renderRailSelected ? props.renderRailSelected() : <RailSelected />}
      </View>
      {renderThumb('low')}
      {!disableRange && renderThumb('high')}
    </View>
  );
};

/** The values shown: those of the props until the user moves a thumb, always within the limits. */
const useRange = ({low, high}: Range, limits: RangeLimits) => {
  const [range, setRange] = useState({low, high});
  const [given, setGiven] = useState({low, high});
  if (given.low !== low || given.high !== high) {
    setGiven({low, high});
    setRange({low, high});
  }
  return {range: clampRange(range, limits), setRange};
};

type ThumbHandleProps = {
  value: number;
  place: number;
  limits: RangeLimits;
  label: string;
  disabled?: boolean;
  onMove: (value: number) => void;
  children: ReactNode;
  testID?: string;
};

/** Makes a thumb usable by keyboard and screen reader. Touches are handled by the slider as a whole. */
const ThumbHandle = ({value, place, limits, label, disabled, onMove, children, testID}: ThumbHandleProps) => {
  const {min, max, step} = limits;
  const stepBy = (steps: number) => !disabled && onMove(value + steps * step);
  const keys: Record<string, number> = {ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1};
  const byKey = {
    onKeyDown: (event: {key: string; preventDefault: () => void}) => {
      if (!(event.key in keys)) return;
      event.preventDefault();
      stepBy(keys[event.key]);
    },
  };
  return (
    <View
      {...byKey}
      accessible
      tabIndex={disabled ? -1 : 0}
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-disabled={disabled}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}: AccessibilityActionEvent) =>
        stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      testID={testID}
      style={[styles.handle, {left: place}]}
    >
      {children}
    </View>
  );
};

const HEIGHT = 44;
const THUMB = 24;

export const Rail = () => <View style={[styles.line, {backgroundColor: '#DFDFE4'}]} />;

export const RailSelected = () => <View style={[styles.line, {backgroundColor: AppConfig.colors.main}]} />;

export const Thumb = () => <View style={styles.thumb} />;

const styles = StyleSheet.create({
  slider: {
    height: HEIGHT,
    justifyContent: 'center',
    // In browsers, dragging a thumb must not scroll the page.
    ...({touchAction: 'none', cursor: 'pointer'} as object),
  },
  disabled: {opacity: 0.5},
  rail: {flexDirection: 'row', pointerEvents: 'none'},
  line: {flex: 1, height: 4, borderRadius: 2},
  selected: {position: 'absolute', flexDirection: 'row', pointerEvents: 'none'},
  handle: {position: 'absolute', height: HEIGHT, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  thumb: {width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: AppConfig.colors.main},
  floatingLabel: {position: 'absolute', bottom: (HEIGHT + THUMB) / 2},
});
