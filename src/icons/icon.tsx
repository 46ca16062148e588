import type {ReactElement, ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Path, Svg, type SvgProps} from '#/platform/svg';

/** The props of all icons. Each icon uses only some of them; `width`, `height` and `style` always work. */
export type IconProps = SvgProps & {
  size?: number;
  filled?: boolean;
  dark?: boolean;
  red?: boolean;
  disabled?: boolean;
  hideRect?: boolean;
};

export type IconComponent = (props: IconProps) => ReactElement;

/** `{size}` is a default for the prop `size`; `{width, height}` only changes with the props `width` and `height`. */
export type SizeRule = {size: number} | {width: number; height: number};

const measure = (rule: SizeRule, size?: number) =>
  'size' in rule ? {width: size || rule.size, height: size || rule.size} : rule;

/**
 * Creates an icon. The caller's props are passed to the root and override the icon's own values, except for `fill` and
 * `stroke`: each shape applies them itself, as on the root they would affect all shapes without their own.
 */
export const icon = (canvas: string, rule: SizeRule, draw: (props: IconProps) => ReactNode): IconComponent =>
  function Icon(props) {
    'use no memo'; // The theme's colours are read on every render.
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

/** Browsers shrink an icon beside a long text; phones don't. */
const styles = StyleSheet.create({drawing: {flexShrink: 0}});

type LineStyle = {
  /** Side of the square canvas. */
  canvas: number;
  /** Side of the rendered icon, by default that of the canvas. */
  size?: number;
  colour: () => string;
  weight?: number;
};

/**
 * Creates a family of line icons in one colour. Callers can set the colour with `stroke` or `fill`, so they needn't
 * know how an icon is drawn.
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
