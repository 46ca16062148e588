import {LinearGradient} from 'expo-linear-gradient';
import {Image, StyleSheet, type ImageSourcePropType} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isDrawing} from '#/ui-kit/isDrawing';

const LOGO_WIDTH = 180;
const LOGO_SHAPE = 182 / 766;

/** An edition of the app may bring a picture in place of the drawn logo. */
const Logo = ({source: Source}: {source: ReturnType<typeof QuilleryUtils.getLogo>}) =>
  isDrawing(Source) ? (
    <Source width={LOGO_WIDTH} height={LOGO_WIDTH * LOGO_SHAPE} />
  ) : (
    <Image source={Source as ImageSourcePropType} resizeMode="center" />
  );

export const LoginHeader = ({height}: {height: number}) => (
  <LinearGradient
    colors={[colors.loginHeaderBackgroundStart, colors.loginHeaderBackgroundEnd]}
    start={{x: 0, y: 0}}
    end={{x: 1, y: 0}}
    style={[styles.header, {height}]}
  >
    <Logo source={QuilleryUtils.getLogo()} />
  </LinearGradient>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({header: {alignItems: 'center', justifyContent: 'center'}});
