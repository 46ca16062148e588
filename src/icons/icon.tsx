import type {ReactElement, ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Path, Svg, type SvgProps} from '#/platform/svg';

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

/**
 * The frame of every icon: what the caller gives goes to the root and wins over the icon's own values. Paint is the
 * exception: each shape takes its own, and one on the root would leak into every shape that leaves `fill` or `stroke`
 * open.
 */
export const icon = (canvas: string, rule: SizeRule, draw: (props: IconProps) => ReactNode): IconComponent =>
  function Icon(props) {
    'use no memo'; // The theme's colours are read at every drawing.
    const {size, filled, dark, red, disabled, hideRect, fill, stroke, children, style, ...root} = props;
    return (
      <Svg
        {...measure(rule, size)}
        viewBox={canvas}
        fill="none"
        {...root}
        style={StyleSheet.flatten([styles.drawing, style])}
      >
        {draw(props)}
      </Svg>
    );
  };

/** Browsers squeeze a drawing beside a long text; phones don't. */
const styles = StyleSheet.create({drawing: {flexShrink: 0}});

type LineStyle = {
  /** Side of the square canvas. */
  canvas: number;
  /** Side of the drawn icon, when it isn't that of the canvas. */
  size?: number;
  colour: () => string;
  weight?: number;
};

/**
 * A family of icons that are lines in one colour. Callers tint them with `stroke` or `fill`, whichever they have at
 * hand: they know the colour they want, not how the icon is drawn.
 */
export const lineIcons =
  ({canvas, size = canvas, colour, weight = 1.5}: LineStyle) =>
  (...outlines: string[]): IconComponent => {
    const draw = icon(`0 0 ${canvas} ${canvas}`, {size}, ({stroke, strokeWidth = weight}) => (
      <Path
        d={outlines.join('')}
        fill="none"
        stroke={stroke}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ));
    return function LineIcon({fill, stroke, ...props}) {
      'use no memo';
      return draw({...props, stroke: stroke ?? fill ?? colour()});
    };
  };
