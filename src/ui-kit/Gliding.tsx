import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';
import {Animated, Easing, type TextProps, type ViewProps} from 'react-native';

/** Style values in points or, as a text, in per cent. */
type Place = Record<string, number | `${number}%`>;

export type Glide = {
  /** Where these style values are, or are on their way to. */
  to: Place;
  /** Where they stand when the view first appears, if not there. */
  from?: Place;
  /** Time of a whole way, in milliseconds. */
  duration: number;
  easing?: 'ease-in' | 'ease-out' | 'ease-in-out';
  /** Called at the end of each way, also of one without a step. A way cut short has no end. */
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
            // Sizes and places can't run beside the script.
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

/** A view that moves by itself when it gets another place, size or opacity. */
export const GlidingView = gliding<ViewProps>(Animated.View);
export const GlidingText = gliding<TextProps>(Animated.Text);
