import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';
import {Text, View, type TextProps, type ViewProps, type ViewStyle} from 'react-native';

import type {Glide} from '#/ui-kit/animation/Gliding';

/** Uses the browser's CSS transitions, which keep running while JavaScript is busy. */
const gliding = <Props extends object>(Still: ComponentType<any>) =>
  function Gliding({
    to,
    from,
    duration,
    easing = 'ease-in-out',
    onArrived,
    style,
    ...props
  }: Props & Glide & {style?: unknown}) {
    const [isWaiting, setWaiting] = useState(from !== undefined);
    const arrived = useEffectEvent(() => onArrived?.());
    const targets = JSON.stringify(to);

    // A CSS transition starts from the styles last painted, so `from` has to be painted first.
    useEffect(() => {
      if (!isWaiting) return;
      const frame = requestAnimationFrame(() => setWaiting(false));
      return () => cancelAnimationFrame(frame);
    }, [isWaiting]);

    const isAwaited = onArrived !== undefined;
    useEffect(() => {
      if (!isAwaited) return;
      const way = setTimeout(() => arrived(), duration);
      return () => clearTimeout(way);
    }, [isAwaited, targets, duration]);

    const transition = {
      transitionProperty: Object.keys(to).map(toCss),
      transitionDuration: `${duration}ms`,
      transitionTimingFunction: easing,
    } as ViewStyle;
    return <Still {...props} style={[style, transition, isWaiting ? from : to]} />;
  };

/** Browsers ignore a transition of `fontSize`: in CSS, it is `font-size`. */
const toCss = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

export const GlidingView = gliding<ViewProps>(View);
export const GlidingText = gliding<TextProps>(Text);
