import {Image, type ColorValue, type ImageSourcePropType} from 'react-native';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isDrawing} from '#/ui-kit/isDrawing';

type Source = ReturnType<typeof QuilleryUtils.getLogo>;

export type AppLogoProps = {
  width: number;
  height: number;
  /** Colour of a drawn logo; white, for coloured backgrounds, when missing. */
  fill?: ColorValue;
  /** Another drawing or picture than the app's own. */
  source?: Source;
};

/** The app's logo, drawn or, where an edition brings one, a picture, as large as the frame lets it be. */
export const AppLogo = ({source, ...look}: AppLogoProps) => (
  <Logo {...look} source={source ?? QuilleryUtils.getLogo()} />
);

const Logo = ({source: Drawing, ...look}: AppLogoProps) => {
  if (isDrawing(Drawing)) return <Drawing {...look} />;
  const {width, height} = look;
  return <Image source={Drawing as ImageSourcePropType} resizeMode="contain" style={{width, height}} />;
};
