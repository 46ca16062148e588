import {Image, type ImageSourcePropType} from 'react-native';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isDrawing} from '#/ui-kit/isDrawing';

export type AppLogoProps = {width: number; height: number};

/** The app's logo, drawn or, where an edition brings one, a picture, as large as the frame lets it be. */
export const AppLogo = (frame: AppLogoProps) => <Logo {...frame} source={QuilleryUtils.getLogo()} />;

type LogoProps = AppLogoProps & {source: ReturnType<typeof QuilleryUtils.getLogo>};

const Logo = ({source: Source, width, height}: LogoProps) =>
  isDrawing(Source) ? (
    <Source width={width} height={height} />
  ) : (
    <Image source={Source as ImageSourcePropType} resizeMode="contain" style={{width, height}} />
  );
