import {G, Path} from 'react-native-svg';

import {white} from '../colours';
import {icon} from '../icon';
import {circle} from '../outlines';
import {emblem} from './emblem';

// The lettering stands on y 130, its small letters are 84 high, its strokes 17 wide.
const letters = [
  // f
  'M196 130V62h-14V47h14V40a30 30 0 0 1 30-30h9v16h-8a14 14 0 0 0-14 14v7h20v15h-20v68z',
  // e
  'M252 81h52.3a26.5 26.5 0 0 0-52.3 0zM251.5 95.5a26.5 26.5 0 0 0 45.5 11.5l12.5 11A43 43 0 1 1 321 95.5z',
  // r
  'M340 130V83a37 37 0 0 1 37-37h7v17h-7a20 20 0 0 0-20 20v47z',
  // n
  'M397 130V83a37 37 0 0 1 74 0v47H454V83a20 20 0 0 0-40 0v47z',
  // h
  'M493 130V10h17V52.5a37 37 0 0 1 57 30.5v47H550V83a20 20 0 0 0-40 0v47z',
  // o
  circle(629, 88, 43) + circle(629, 88, 26),
  // p
  'M690 172V88a38 38 0 1 1 17 31.7V172z' + circle(728, 88, 21),
];

/** Emblem and name in white, for coloured backgrounds. */
export const LogoFernhop = icon('0 0 766 182', {width: 766, height: 182}, () => (
  <>
    {Object.values(emblem).map((d) => (
      <Path key={d} d={d} fill={white} transform="translate(0 8) scale(1.65)" />
    ))}
    {letters.map((d) => (
      <Path key={d} d={d} fill={white} fillRule="evenodd" />
    ))}
  </>
));

/** The emblem alone, for the top bar. */
export const Fernhop = icon('0 0 100 100', {size: 32}, () => (
  <G fill={white}>
    {Object.values(emblem).map((d) => (
      <Path key={d} d={d} />
    ))}
  </G>
));
