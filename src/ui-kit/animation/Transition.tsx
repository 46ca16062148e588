import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';
import {Animated, Easing, type TextProps, type ViewProps} from 'react-native';

/** Style values, in points or in per cent ("50%"). */
type StyleValues = Record<string, number | `${number}%`>;

export type TransitionProps = {
  /** The style values to move to. */
  to: StyleValues;
  /** The style values when the view first appears. Default: `to`. */
  from?: StyleValues;
  /** Duration of a whole animation, in milliseconds. */
  duration: number;
  easing?: 'ease-in' | 'ease-out' | 'ease-in-out';
  /** Called at the end of each animation, even if no value changed, but not if it was interrupted. */
  onEnd?: () => void;
};

const curves = {
  'ease-in': Easing.in(Easing.ease),
  'ease-out': Easing.out(Easing.ease),
  'ease-in-out': Easing.inOut(Easing.ease),
};

const withTransition = <Props extends object>(Component: ComponentType<any>) =>
  function Transition({
    to,
    from = to,
    duration,
    easing = 'ease-in-out',
    onEnd,
    style,
    ...props
  }: Props & TransitionProps & {style?: unknown}) {
    const [values] = useState(() =>
      Object.entries(from).map(([name, value]) => [name, new Animated.Value(toNumber(value))] as const),
    );
    const ended = useEffectEvent(() => onEnd?.());
    const targets = JSON.stringify(to);

    useEffect(() => {
      const styleValues: StyleValues = JSON.parse(targets);
      const animation = Animated.parallel(
        values.map(([name, value]) =>
          Animated.timing(value, {
            toValue: toNumber(styleValues[name]),
            duration,
            easing: curves[easing],
            // The native driver can't animate sizes and positions.
            useNativeDriver: 'opacity' in styleValues,
          }),
        ),
      );
      animation.start(({finished}) => finished && ended());
      return () => animation.stop();
    }, [values, targets, duration, easing]);

    const styleValues = Object.fromEntries(
      values.map(([name, value]) => [name, typeof to[name] === 'number' ? value : value.interpolate(inPerCent)]),
    );
    return <Component {...props} style={[style, styleValues]} />;
  };

const toNumber = (value: number | string) => parseFloat(String(value));
const inPerCent = {inputRange: [0, 100], outputRange: ['0%', '100%']};

/** A view that animates changes of its position, size or opacity. */
export const TransitionView = withTransition<ViewProps>(Animated.View);
export const TransitionText = withTransition<TextProps>(Animated.Text);
