/*
 * Draws a map pin above wavy ground, with a cross badge on the pin's left side. The same pin path
 * is used twice, first moved by (8, 5) with a grey gradient as a shadow, then in white with an
 * outline. The two wave lines are stroked last, so the upper one passes in front of the pin's tip.
 */
import {Circle, Path} from '#/platform/svg';

import {circle} from '../outlines';
import {CrossBadge, outline, sparkles, white} from './parts';
import {picture} from './picture';

/**
 * The circle is a second subpath, which even-odd filling turns into a hole. It shares its centre
 * (89, 72) with the pin's round top, so both must move together.
 */
const pin = `M89 130C80 115 51.5 97 51.5 72a37.5 37.5 0 0 1 75 0C126.5 97 98 115 89 130z${circle(89, 72, 12.3)}`;
/**
 * `s` mirrors the previous control point to keep the bend smooth, so changing one curve also
 * reshapes the next.
 */
const upperWave = 'M16 133.5C36 117 55 111 78 118.5s45 24 66 19c11-2.6 18.5-9.5 25-17.5';
/**
 * Starts 2.5 above `upperWave`, at 131 against 133.5; the other line then rises past it.
 */
const lowerWave = 'M12.5 131C32 124 50 125.5 72 132.5s46 8.5 62 3.5c10-3 19-6.5 27-9';

/** A map pin in a landscape, crossed out. */
export const noEvents = picture(180, ({link, linear, radial}) => (
  <>
    <Circle cx={87.5} cy={87.5} r={86.6} fill={white} stroke="#D8D8D8" strokeWidth={1.402} />
    <Path
      d={pin}
      transform="translate(8 5)"
      fill={radial({from: '#A8A8A8', to: white, cx: 89, cy: 82, r: 48})}
      fillRule="evenodd"
    />
    <Path d={pin} fill={white} stroke={outline} strokeWidth={1.402} fillRule="evenodd" />
    <Path
      d="M21 131C39 117.5 57 113 78 119.5s45 24 66 19c10-2.3 17.5-8 24-16-7 13-19 21.5-36 26.5-26 7-52 4-71-3.5-14-5.5-27-11.5-40-14.5z"
      fill={radial({from: '#EBEFF2', to: white, cx: 94, cy: 135, r: 66})}
    />
    <Path
      d="M14 132C33 125.5 51 126.5 72 133s46 8.5 62 3.5c9.5-3 18-6 26-9-12 12-32 21-58 23.5-34 3-62-10-88-19z"
      fill={radial({from: '#EBEFF2', to: white, cx: 87, cy: 140, r: 60})}
    />
    <CrossBadge x={57.5} y={97.1} fill={linear()} />
    {sparkles(link, [29.5, 53.3, 2.5], [146.2, 53.3, 2.5], [102.7, 11.6, 1.1], [159, 86.8, 1.2])}
    <Path d={upperWave} stroke={linear()} strokeWidth={2.804} />
    <Path d={lowerWave} stroke={linear()} strokeWidth={2.804} />
  </>
));
