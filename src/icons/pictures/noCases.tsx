/*
 * Draws two stacked sheets whose right edge curls into a roll, with a cross badge and scattered
 * dots. The order matters, as nothing is clipped: the back sheet lies on its shadow, the front
 * sheet's shadow falls on the back sheet, and the roll covers the right edge of both. The
 * translucent strips come after the roll because they darken what is already drawn. Gradients are
 * created by calls inside the draw function, so they are registered in time for `picture` to
 * output them.
 */
import {Circle, G, Path} from '#/platform/svg';

import {CrossBadge, outline, SheetShadow, sparkles, white} from './parts';
import {picture} from './picture';

/** Two sheets of a file whose edge rolls up, crossed out. */
export const noCases = picture(180, ({linear, radial}) => {
  // One gradient shared by four dots. Its positions are percentages, so each dot still shows the
  // whole run from `link` to `second`. The last group of dots passes a function instead and gets a
  // gradient per dot.
  const dots = linear();
  // Fills the hollow of each curl, lilac at the left and white at the right, which makes it look
  // deep.
  const inside = () => linear({from: '#E4DAF7', to: white});
  // Dark blue for the strips along the left side of both curls, each 5 wide. At an opacity of 0.26
  // the gradient below still shows through, so a strip must follow the curl's outline exactly:
  // both start at the same x, 127.1 and 152.
  const shade = () => linear({from: '#001780', to: '#003D59'});
  return (
    <>
      <Circle cx={87} cy={89} r={86.6} fill={white} stroke="#D8D8D8" strokeWidth={1.402} />
      <SheetShadow outer={[62, 50, 132, 151]} inner={[90, 88, 104, 113]} steps={140} tint="#74898F" />
      <Path
        d="M62.4 42.8H138a10.9 10.9 0 0 0-10.9 10.9V141H57.4V47.8a5 5 0 0 1 5-5z"
        fill={white}
        stroke={outline}
        strokeWidth={1.402}
      />
      <SheetShadow outer={[57, 31, 117, 135]} inner={[78, 64, 96, 102]} steps={69} tint="#C7BCE3" />
      <Path
        d="M52 32.4h73.2a7.5 7.5 0 0 0-7.5 7.5v90.2H47V37.4a5 5 0 0 1 5-5z"
        fill={white}
        stroke={outline}
        strokeWidth={1.402}
      />
      <Path
        d="M117.7 39.9a7.5 7.5 0 0 1 15 0z"
        fill={linear()}
        stroke={outline}
        strokeWidth={1.051}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M66 57.5h36.8M66 69.4h36.8M66 81.3h36.8M66 93.2h36.8M66 105.1h18.2"
        stroke={outline}
        strokeWidth={1.752}
      />
      <CrossBadge x={48.3} y={97.1} fill={linear()} />
      <G>
        <Path
          d="M127.1 114V53.7a10.75 10.75 0 0 1 21.5 0V104H137.85V114a5.375 2.4 0 0 1-10.75 0z"
          fill={linear()}
          stroke={outline}
          strokeWidth={1.051}
        />
        <Path
          d="M137.85 103a12.45 12.45 0 0 0 24.9 0V98H152V103a1.7 1.7 0 0 1-3.4 0V98"
          fill={white}
          stroke={outline}
          strokeWidth={1.402}
        />
        <Path d="M138.4 103V53.9a4.8 4.8 0 0 1 9.6 0V103z" fill={inside()} />
        <Path
          d="M152 100V90.7a10.75 10.75 0 0 1 21.5 0V96H162.75V100z"
          fill={linear({x2: '149.6%'})}
          stroke={outline}
          strokeWidth={1.051}
        />
        <Path d="M162.75 94H173.5L176 107H165.2z" fill={white} stroke={outline} strokeWidth={1.402} />
        <Path d="M163.3 95V90.9a4.8 4.8 0 0 1 9.6 0V95z" fill={inside()} />
      </G>
      <Path
        d="M133 60v45.9M157.5 90v3.5"
        stroke={white}
        strokeWidth={0.701}
        opacity={0.19}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M127.1 114V53.7a10.75 10.75 0 0 1 5-9V116.4a5.375 2.4 0 0 1-5-2.4z" fill={shade()} opacity={0.26} />
      <Path d="M152 100V90.7a10.75 10.75 0 0 1 5-9V100z" fill={shade()} opacity={0.26} />
      {sparkles(dots, [28, 52, 2.5], [80, 15, 1.1], [147, 134, 1.2], [101, 160, 2.5])}
      {sparkles(() => radial(), [17, 84, 1.1], [150, 35, 2], [42, 140, 1])}
    </>
  );
});
