import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';
import {Animated, Easing, type TextProps, type ViewProps} from 'react-native';

/** Style values, in points or in per cent ("50%"). */
type Place = Record<string, number | `${number}%`>;

export type Glide = {
  /** The style values to move to. */
  to: Place;
  /** The style values when the view first appears. Default: `to`. */
  from?: Place;
  /** Duration of a whole animation, in milliseconds. */
  duration: number;
  easing?: 'ease-in' | 'ease-out' | 'ease-in-out';
  /** Called at the end of each animation, even if no value changed, but not if it was interrupted. */
  onArrived?: () => void;
};

const curves = {
  'ease-in': Easing.in(Easing.ease),
  'ease-out': Easing.out(Easing.ease),
  'ease-in-out': Easing.inOut(Easing.ease),
};

const gliding = <Props extends object>(Moving: ComponentType<any>) =>
  function Gliding({
    to,
    from = to,
    duration,
    easing = 'ease-in-out',
    onArrived,
    style,
    ...props
  }: Props & Glide & {style?: unknown}) {
    const [values] = useState(() =>
      Object.entries(from).map(([name, value]) => [name, new Animated.Value(toNumber(value))] as const),
    );
    const arrived = useEffectEvent(() => onArrived?.());
    const targets = JSON.stringify(to);

    useEffect(() => {
      const place: Place = JSON.parse(targets);
      const way = Animated.parallel(
        values.map(([name, value]) =>
          Animated.timing(value, {
            toValue: toNumber(place[name]),
            duration,
            easing: curves[easing],
            // The native driver can't animate sizes and positions.
            useNativeDriver: 'opacity' in place,
          }),
        ),
      );
      way.start(({finished}) => finished && arrived());
      return () => way.stop();
    }, [values, targets, duration, easing]);

    const place = Object.fromEntries(
      values.map(([name, value]) => [name, typeof to[name] === 'number' ? value : value.interpolate(inPerCent)]),
    );
    return <Moving {...props} style={[style, place]} />;
  };

const toNumber = (value: number | string) => parseFloat(String(value));
const inPerCent = {inputRange: [0, 100], outputRange: ['0%', '100%']};

/** A view that animates changes of its position, size or opacity. */
export const GlidingView = gliding<ViewProps>(Animated.View);
export const GlidingText = gliding<TextProps>(Animated.Text);
