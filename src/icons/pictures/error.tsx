/*
 * Draws a looped cable, cut open at the upper right, with a plug at each end. Later shapes cover
 * earlier ones: the disc and dots come first, then the shadow, the tubes, the cut ends, and the
 * plugs over the cable. Gradients must exist before `picture` freezes its definitions, so `plug`
 * is called as a function with the paints, while `Tube` can be a component because its colours are
 * constants.
 */
import {Circle, Ellipse, G, Path} from '#/platform/svg';

import {box} from '../outlines';
import {outline, sparkles, white} from './parts';
import {picture, type Paints} from './picture';

// Centre lines of the cable's three parts: a loop of radius 34.5 around (88.5, 80) on a horizontal line.
const leftOfLoop = 'M88.5 114.5A34.5 34.5 0 1 1 109 52.3';
/**
 * Starts 1.5 before the loop's lowest point at 88.5, so that the two tubes overlap without a gap.
 * Together with `leftOfLoop` it forms the half that leads to the right-hand plug.
 */
const levelRun = 'M87 114.5h48';
/**
 * The other half, from the left-hand plug up the loop's right side. The cut is the gap between its
 * end and that of `leftOfLoop` at (109, 52.3). As the last tube drawn, it passes over the level
 * run where they meet.
 */
const rightOfLoop = 'M50 114.5h38.5A34.5 34.5 0 0 0 121.9 71.4';

/** A tube 7 wide: white inside a grey outline. */
const Tube = ({d}: {d: string}) => (
  <>
    <Path d={d} stroke={outline} strokeWidth={8.4} />
    <Path d={d} stroke={white} strokeWidth={5.6} />
  </>
);

/** `outer` and `inner` are the x of its free end and of the end where the cable enters. */
const plug = ({linear}: Paints, outer: number, inner: number) => {
  // Sorted because `box` draws from its left edge. The two ends must be 18.4 apart, the fixed
  // width of the body.
  const [left, right] = [Math.min(outer, inner), Math.max(outer, inner)];
  const isLeft = outer < inner;
  // Each call adds a gradient. It is mirrored for the right-hand plug, so that both plugs have
  // `link` at their free end.
  const shade = () => (isLeft ? linear() : linear({x1: '100%', x2: '0%'}));
  // The collar is 6 wide and sits at the cable's end: 49.7 − 6 = 43.7 for the left-hand plug,
  // 134.1 for the right-hand one.
  const collar = isLeft ? right - 6 : left;
  // The contacts span the rest of the body: 31.3 to 43.7 on the left, 140.1 to 152.5 on the right.
  const contacts = isLeft ? [left, collar] : [left + 6, right];
  return (
    <>
      <Path d={box(left, 109.1, 18.4, 11.6)} fill={white} stroke={shade()} strokeWidth={1.4} />
      <Path d={box(collar, 109.1, 6, 11.6)} fill={white} stroke={shade()} strokeWidth={1.4} />
      {[113, 116.8].map((y) => (
        <Path
          key={y}
          d={`M${contacts[0]} ${y}H${contacts[1]}`}
          stroke={linear({x1: contacts[0], x2: contacts[1], y1: y})}
          strokeWidth={1.05}
        />
      ))}
    </>
  );
};

/** A cable cut through, with sparks. */
export const error = picture(180, (paints) => {
  const {linear, radial} = paints;
  // Numeric positions make this one fade that runs across the cable and both plugs, rather than
  // starting anew in each shape.
  const shadow = linear({from: '#E6E6E6', to: white, x1: 52, y1: 86, x2: 134, y2: 122});
  return (
    <>
      <Circle cx={90} cy={90} r={87.5} fill={white} stroke="#D8D8D8" strokeWidth={1.4} />
      {sparkles(
        () => radial(),
        [42, 36, 1.05],
        [33, 50, 2.46],
        [14, 88, 2.46],
        [22, 99, 1.19],
        [62, 140, 1.05],
        [88, 156, 2.46],
        [121, 143, 1.4],
      )}
      <G transform="translate(5 6)">
        <Path d={leftOfLoop + levelRun + rightOfLoop} stroke={shadow} strokeWidth={8.4} />
        <Path d={box(31.3, 109.1, 18.4, 11.6) + box(134.1, 109.1, 18.4, 11.6)} fill={shadow} />
      </G>
      <Tube d={leftOfLoop} />
      <Tube d={levelRun} />
      <Tube d={rightOfLoop} />
      <G stroke={outline} strokeWidth={1.05}>
        <Ellipse rx={3.5} ry={1.5} transform="translate(121.9 71.4) rotate(-14.5)" fill={linear()} />
        <Ellipse rx={3.5} ry={1.8} transform="translate(109 52.3) rotate(-53.5)" fill={linear()} />
      </G>
      <G strokeWidth={0.7}>
        <Path d="M110 53.2c2.5 1 4.2 3.2 5.5 6.3" stroke={linear()} />
        <Path d="M121.2 71c-.2-2-1-3.8-2.4-5.1" stroke={linear()} />
      </G>
      <Path d="M125 26l-9 18.5h5.3L118.5 58 128 38.8h-5.5z" fill={linear()} />
      <Path d="M140 45l-15 8 5.6 1.7-4.1 7.3 13-8.3-5.3-1.8z" fill={linear()} />
      {plug(paints, 31.3, 49.7)}
      {plug(paints, 152.5, 134.1)}
      <G strokeWidth={0.7}>
        <Path d="M108.6 54.2c1 .8 1.8 1.6 2.3 2.5" stroke={linear()} />
        <Path d="M122.7 70.5c.5-1.6.4-3-.2-4.4" stroke={linear()} />
      </G>
    </>
  );
});
