import type {ReactElement, ReactNode} from 'react';
import {G, Svg, type SvgProps} from 'react-native-svg';

/** What an icon can be told. Each reads what suits it and ignores the rest; `width`, `height` and `style` always work. */
export type IconProps = SvgProps & {
  size?: number;
  filled?: boolean;
  dark?: boolean;
  red?: boolean;
  disabled?: boolean;
  hideRect?: boolean;
};

export type IconComponent = (props: IconProps) => ReactElement;

/** `{size}` is a default that the caller may change; `{width, height}` stay unless the caller gives these two. */
export type SizeRule = {size: number} | {width: number; height: number};

const measure = (rule: SizeRule, size?: number) =>
  'size' in rule ? {width: size || rule.size, height: size || rule.size} : rule;

/** The frame of every icon: what the caller gives goes to the root and wins over the icon's own values. */
export const icon =
  (canvas: string, rule: SizeRule, draw: (props: IconProps) => ReactNode): IconComponent =>
  (props) => {
    const {size, filled, dark, red, disabled, hideRect, children, ...root} = props;
    return (
      <Svg {...measure(rule, size)} viewBox={canvas} fill="none" {...root}>
        {draw(props)}
      </Svg>
    );
  };

/**
 * An icon of lines in one colour. Callers tint it with `stroke` or `fill`, whichever they have: they know the colour
 * they want, not how the icon is drawn.
 */
export const lineIcon = (side: number, colour: () => string, shapes: ReactNode): IconComponent => {
  const Framed = icon(`0 0 ${side} ${side}`, {size: side}, ({stroke, strokeWidth = 1.5}) => (
    <G fill="none" stroke={stroke} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round">
      {shapes}
    </G>
  ));
  return ({fill, stroke = fill ?? colour(), ...props}) => Framed({...props, stroke});
};
