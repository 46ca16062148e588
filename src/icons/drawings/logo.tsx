import {G, Path} from '#/platform/svg';

import {white} from '../colours';
import {icon} from '../icon';
import {circle} from '../outlines';
import {emblem, smallEmblem} from './emblem';

// The lettering's baseline is at y = 130. Its small letters are 80 high, its strokes about 17 wide.
const letters = [
  // f
  'M196 130V65h-14V50h14V40a30 30 0 0 1 30-30h9v16h-8a14 14 0 0 0-14 14v10h20v15h-20v65z',
  // e
  'M324.3 97.5H262.7A23.5 23.5 0 0 0 303 105.1L315.6 115.7A40 40 0 1 1 324.3 97.5zM262.7 82.5a23.5 23.5 0 0 1 44.6 0z',
  // r
  'M346 130V87a37 37 0 0 1 37-37h5v17h-5a20 20 0 0 0-20 20v43z',
  // n
  'M402 130V87a37 37 0 0 1 74 0v43h-17V87a20 20 0 0 0-40 0v43z',
  // h
  'M496 130V10h17V56.6a37 37 0 0 1 57 30.4v43h-17V87a20 20 0 0 0-40 0v43z',
  // o
  circle(626, 90, 40) + circle(626, 90, 23.5),
  // p
  `M684 172V90a40 40 0 1 1 17 32.7V172z${circle(724, 90, 23.5)}`,
];

/** Emblem and name, by default in white for coloured backgrounds. */
export const LogoFernhop = icon('0 0 766 182', {width: 766, height: 182}, ({fill = white}) => (
  <>
    {Object.values(emblem).map((d) => (
      <Path key={d} d={d} fill={fill} transform="translate(0 8) scale(1.65)" />
    ))}
    {letters.map((d) => (
      <Path key={d} d={d} fill={fill} fillRule="evenodd" />
    ))}
  </>
));

/** The emblem alone, for the top bar. */
export const Fernhop = icon('0 0 100 100', {size: 32}, () => (
  <G fill={white}>
    {Object.values(smallEmblem).map((d) => (
      <Path key={d} d={d} />
    ))}
  </G>
));
