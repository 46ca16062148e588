import {Circle, G, Path} from '#/platform/svg';

import {box} from '../outlines';

// Parts that the empty-state pictures share.

export const white = '#FFF';
export const outline = '#CCC';

export type Box = [left: number, top: number, right: number, bottom: number];

const channelsOf = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** Returns the colours of a soft shadow, in even steps from `ground` to `tint`. */
export const shades = (steps: number, tint: string, ground = '#FFFFFF') => {
  const [from, to] = [channelsOf(ground), channelsOf(tint)];
  return Array.from({length: steps}, (_, step) => {
    const mixed = from.map((channel, i) => Math.round(channel + ((to[i] - channel) * step) / (steps - 1)));
    return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
  });
};

/** The box that lies at `share` of the way from the outer to the inner one. */
export const between = (outer: Box, inner: Box, share: number) =>
  outer.map((side, i) => side + (inner[i] - side) * share) as Box;

type SheetShadowProps = {outer: Box; inner: Box; steps: number; tint: string; ground?: string; radius?: number};

/** A soft shadow without a blur, which some phones can't draw: rounded boxes, each a step inside the previous one. */
export const SheetShadow = ({outer, inner, steps, tint, ground, radius = 8}: SheetShadowProps) => (
  <G>
    {shades(steps, tint, ground).map((fill, step) => {
      const [left, top, right, bottom] = between(outer, inner, step / (steps - 1));
      return <Path key={step} d={box(left, top, right - left, bottom - top, radius)} fill={fill} />;
    })}
  </G>
);

type CrossBadgeProps = {x: number; y: number; fill: string};

/** Crosses the object out, to show that there is none. */
export const CrossBadge = ({x, y, fill}: CrossBadgeProps) => (
  <>
    <Circle cx={x} cy={y} r={19.6} fill={fill} />
    <Path
      d={`M${x - 6.5} ${y - 6.5}l13 13M${x + 6.5} ${y - 6.5}l-13 13`}
      stroke={white}
      strokeWidth={2.804}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
);

type PersonProps = {x: number; y: number; head: number; shoulders: number; fill: string; shouldersFill?: string};

/** A tiny person among the sparkling dots; (x, y) is the middle of the head. */
export const Person = ({x, y, head, shoulders, fill, shouldersFill = fill}: PersonProps) => {
  const half = shoulders / 2;
  return (
    <>
      <Circle cx={x} cy={y} r={head} fill={fill} />
      <Path d={`M${x - half} ${y + head + 1 + half}a${half} ${half} 0 0 1 ${shoulders} 0z`} fill={shouldersFill} />
    </>
  );
};

type Dot = [x: number, y: number, radius: number];

/** Small dots scattered round the object. */
export const sparkles = (fill: string | (() => string), ...dots: Dot[]) =>
  dots.map(([x, y, radius]) => (
    <Circle key={`${x} ${y}`} cx={x} cy={y} r={radius} fill={typeof fill === 'string' ? fill : fill()} />
  ));
