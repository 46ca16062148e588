import {Image, type ColorValue, type ImageSourcePropType} from 'react-native';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';

import {isDrawing} from './isDrawing';

type Source = ReturnType<typeof QuilleryUtils.getLogo>;

export type AppLogoProps = {
  width: number;
  height: number;
  /** Colour of a drawn logo. Default: white, for coloured backgrounds. */
  fill?: ColorValue;
  /** A drawing or picture to show instead of the app's own logo. */
  source?: Source;
};

/** The app's logo, scaled to fit the given size: a drawing, or a picture if the edition has one. */
export const AppLogo = ({source, ...look}: AppLogoProps) => (
  <Logo {...look} source={source ?? QuilleryUtils.getLogo()} />
);

const Logo = ({source: Drawing, ...look}: AppLogoProps) => {
  if (isDrawing(Drawing)) return <Drawing {...look} />;
  const {width, height} = look;
  return <Image source={Drawing as ImageSourcePropType} resizeMode="contain" style={{width, height}} />;
};
