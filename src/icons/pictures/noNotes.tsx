/*
 * Draws an empty sheet with a pencil over its right edge, a cross badge on the left and dots
 * around them. The pencil comes last so that it covers the sheet's outline. `drawPencil` is called
 * as a plain function with the paints: as a component it would run only after `picture` had frozen
 * the definitions, and its gradients could not be added.
 */
import {Circle, G, Path} from '#/platform/svg';

import {box} from '../outlines';
import {CrossBadge, outline, SheetShadow, sparkles, white} from './parts';
import {picture, type Paints} from './picture';

/** The pencil's outline with its point `lean` units left of its middle. */
const pencilOutline = (lean = 0) => `M114 112V59a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v53L${117 - lean} 117z`;

/**
 * Three ever fainter copies, moved right by 1, 2 and 3, form the pencil's shadow. Their point
 * leans 1 to the left, so that of the first lands at 116 + 1 = 117, exactly under the real point.
 * The white body then covers all but their right rim, and shows between the coloured stripes.
 */
const drawPencil = ({linear}: Paints) => (
  <G>
    {[1, 0.5, 0.1].map((opacity, i) => (
      <Path
        key={opacity}
        d={pencilOutline(1)}
        transform={`translate(${i + 1} 0)`}
        fill="#F4F2FA"
        fillOpacity={opacity}
      />
    ))}
    <Path d={pencilOutline()} fill={white} />
    <Path d="M118.75 62H120v49h-1.25z" fill={linear()} />
    <Path d="M115.77 62h2.46v49h-2.46z" fill={linear()} />
    <Path d="M114 62h1.2l-.1 49H114z" fill={linear({x1: '180.99%', x2: '-44.215%'})} />
    <Path d="M114 61v-2a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2z" fill={linear()} />
    <Path d="M114.1 112h5.9L117 117z" fill={linear()} />
  </G>
);

/** A blank sheet and a pencil, crossed out. */
export const noNotes = picture(180, (paints) => {
  const {link, linear, radial} = paints;
  // One gradient for two dots; its percentages refer to each dot separately.
  const small = radial();
  return (
    <>
      <Circle cx={87.6} cy={87.9} r={87.5} fill={white} stroke="#D8D8D8" strokeWidth={1.402} />
      <SheetShadow outer={[61, 35, 139, 148]} inner={[84.5, 69, 115.7, 114.3]} steps={84} tint="#ADB7BA" />
      <Path d={box(54, 31.8, 73.9, 104.8)} fill={white} stroke={outline} strokeWidth={1.402} />
      <CrossBadge x={51} y={98.3} fill={radial({r: '49.981%'})} />
      {sparkles(radial(), [74.4, 25.4, 2.4])}
      {sparkles(small, [79, 15, 1], [115, 153, 1])}
      {sparkles(linear({x1: '-5.972%', x2: '106.015%'}), [152.8, 125.9, 1.4])}
      {sparkles(
        link,
        [160.4, 112.4, 2.4],
        [86.4, 163.4, 2.4],
        [96.4, 22.4, 2.4],
        [12.25, 86.25, 2.25],
        [21, 93, 1],
        [71, 151, 1],
      )}
      {drawPencil(paints)}
    </>
  );
});
