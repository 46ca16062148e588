import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';
import {Text, View, type TextProps, type ViewProps, type ViewStyle} from 'react-native';

import type {TransitionProps} from './Transition';

/** Uses the browser's CSS transitions, which keep running while JavaScript is busy. */
const withTransition = <Props extends object>(Component: ComponentType<any>) =>
  function Transition({
    to,
    from,
    duration,
    easing = 'ease-in-out',
    onEnd,
    style,
    ...props
  }: Props & TransitionProps & {style?: unknown}) {
    const [isWaiting, setWaiting] = useState(from !== undefined);
    const ended = useEffectEvent(() => onEnd?.());
    const targets = JSON.stringify(to);

    // A CSS transition starts from the styles last painted, so `from` has to be painted first.
    useEffect(() => {
      if (!isWaiting) return;
      const frame = requestAnimationFrame(() => setWaiting(false));
      return () => cancelAnimationFrame(frame);
    }, [isWaiting]);

    const hasCallback = onEnd !== undefined;
    useEffect(() => {
      if (!hasCallback) return;
      const timer = setTimeout(() => ended(), duration);
      return () => clearTimeout(timer);
    }, [hasCallback, targets, duration]);

    const transition = {
      transitionProperty: Object.keys(to).map(toCss),
      transitionDuration: `${duration}ms`,
      transitionTimingFunction: easing,
    } as ViewStyle;
    return <Component {...props} style={[style, transition, isWaiting ? from : to]} />;
  };

/** Browsers ignore a transition of `fontSize`: in CSS, it is `font-size`. */
const toCss = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

export const TransitionView = withTransition<ViewProps>(View);
export const TransitionText = withTransition<TextProps>(Text);
