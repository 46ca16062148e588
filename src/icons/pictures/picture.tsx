import {useId, type ReactElement, type ReactNode} from 'react';

import {Defs, G, LinearGradient, RadialGradient, Stop, Svg, type SvgProps} from '#/platform/svg';

import {palette} from '../colours';

type PictureComponent = (props: SvgProps) => ReactElement;

type Ends = {from?: string; to?: string};
type LinearOptions = Ends & {x1?: number | string; y1?: number | string; x2?: number | string; y2?: number | string};
type RadialOptions = Ends & {cx?: number | string; cy?: number | string; r?: number | string};

const isOnCanvas = (...ends: (number | string | undefined)[]) => ends.some((end) => typeof end === 'number');

/**
 * The colours of one picture. Gradients are created where a shape needs them, and collected in `definitions`. By
 * default they run from `link` to `second`. Positions in per cent refer to the shape, numbers to the canvas: a
 * horizontal or vertical line has no area to refer to.
 */
const createPaints = (id: string) => {
  const {link, secondAttractiveColor: second} = palette;
  const definitions: ReactElement[] = [];
  const define = (build: (key: string, stops: ReactElement[]) => ReactElement, {from = link, to = second}: Ends) => {
    const key = `${id}${definitions.length}`;
    definitions.push(
      build(key, [<Stop key="from" offset="0%" stopColor={from} />, <Stop key="to" offset="100%" stopColor={to} />]),
    );
    return `url(#${key})`;
  };
  return {
    link,
    second,
    definitions,
    linear: ({from, to, x1 = '0%', y1 = '50%', x2 = '100%', y2 = y1}: LinearOptions = {}) =>
      define(
        (key, stops) => (
          <LinearGradient
            key={key}
            id={key}
            gradientUnits={isOnCanvas(x1, y1, x2, y2) ? 'userSpaceOnUse' : 'objectBoundingBox'}
            {...{x1, y1, x2, y2}}
          >
            {stops}
          </LinearGradient>
        ),
        {from, to},
      ),
    radial: ({from, to, cx = '50%', cy = '50%', r = '50%'}: RadialOptions = {}) =>
      define(
        (key, stops) => (
          <RadialGradient
            key={key}
            id={key}
            gradientUnits={isOnCanvas(cx, cy, r) ? 'userSpaceOnUse' : 'objectBoundingBox'}
            {...{cx, cy, r, fx: cx, fy: cy}}
          >
            {stops}
          </RadialGradient>
        ),
        {from, to},
      ),
  };
};

export type Paints = ReturnType<typeof createPaints>;

/** Creates a picture on a square canvas. The caller's props override its own. */
export const picture = (side: number, draw: (paints: Paints) => ReactNode): PictureComponent =>
  function Picture(props) {
    'use no memo'; // The theme's colours are read on every render.
    // In browsers an id must be unique on the whole page, which can show several pictures.
    const paints = createPaints(useId());
    const shapes = draw(paints);
    // A gradient created later, such as by a component while it renders, would be missing from the definitions.
    Object.freeze(paints.definitions);
    return (
      <Svg width={side} height={side} viewBox={`0 0 ${side} ${side}`} {...props}>
        <Defs>{paints.definitions}</Defs>
        <G fill="none" fillRule="evenodd">
          {shapes}
        </G>
      </Svg>
    );
  };
