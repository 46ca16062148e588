import {G, Path, Rect} from 'react-native-svg';

import {emblem, smallEmblem} from '../../src/icons/drawings/emblem';
import {picture} from '../../src/icons/pictures/picture';

// The app's own pictures: the white emblem on the colours of the login screen's header.

/** The emblem, centred on a canvas of 100 × 100 and scaled by `share`. */
const Emblem = ({share, fill, parts = emblem}: {share: number; fill: string; parts?: typeof emblem}) => (
  <G transform={`translate(50 50) scale(${share}) translate(-49.5 -50)`}>
    <Path d={Object.values(parts).join('')} fill={fill} fillRule="nonzero" />
  </G>
);

const header = {from: '#326FA7', to: '#028CA8', x1: 0, y1: 0, x2: 100, y2: 100};

const Icon = picture(100, ({linear}) => (
  <>
    <Rect width={100} height={100} fill={linear(header)} />
    <Emblem share={0.7} fill="#FFF" />
  </>
));

const RoundedIcon = picture(100, ({linear}) => (
  <>
    <Rect width={100} height={100} rx={22} fill={linear(header)} />
    <Emblem share={0.84} fill="#FFF" parts={smallEmblem} />
  </>
));

/** Android crops this picture to a shape of its own. Only the middle two thirds are sure to be visible. */
const Foreground = picture(100, () => <Emblem share={0.48} fill="#FFF" />);

/** Android uses only the shape and draws it in one colour. */
const NotificationIcon = picture(100, () => <Emblem share={0.9} fill="#FFF" parts={smallEmblem} />);

const Splash = picture(100, ({linear}) => <Emblem share={0.5} fill={linear({from: '#326FA7', to: '#028CA8'})} />);

export const appPictures = {
  icon: <Icon width={1024} height={1024} />,
  'adaptive-icon': <Foreground width={1024} height={1024} />,
  'notification-icon': <NotificationIcon width={96} height={96} />,
  splash: <Splash width={1024} height={1024} />,
  favicon: <RoundedIcon width={64} height={64} />,
};
