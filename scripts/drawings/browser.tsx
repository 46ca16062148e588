import type {ReactNode} from 'react';
import {Circle, G, Path} from 'react-native-svg';

import {box} from '../../src/icons/outlines';
import {outline, SheetShadow, white} from '../../src/icons/pictures/parts';

/** Background of the first-use cards that show these pictures. */
export const cardColour = '#F5F5F7';

/** A browser window, 180 wide and 116 high: the background of the pictures that introduce the login screen. */
export const Browser = ({children}: {children: ReactNode}) => (
  <>
    <SheetShadow outer={[18, 16, 206, 138]} inner={[48, 42, 176, 110]} steps={40} tint="#BFC9D3" ground={cardColour} />
    <Path d={box(20, 10, 180, 116, 6)} fill={white} stroke={outline} strokeWidth={1.4} />
    <Path d="M20 34h180" stroke={outline} strokeWidth={1.4} />
    <G fill={outline}>
      {[30, 38, 46].map((x) => (
        <Circle key={x} cx={x} cy={22} r={2.2} />
      ))}
    </G>
    {children}
  </>
);

/** Lines that stand for text. */
export const TextLines = ({d}: {d: string}) => (
  <Path d={d} stroke="#E1E4E8" strokeWidth={4} strokeLinecap="round" fill="none" />
);
