import {Animated, Image, StyleSheet, type ImageSourcePropType} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isDrawing} from '#/ui-kit/isDrawing';
import {useFade} from '#/ui-kit/useFade';

type Logo = ReturnType<typeof QuilleryUtils.getLogo>;

type SplashOverlayProps = {
  active: boolean;
  /** A drawing or a picture. */
  logo?: Logo;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/** Keeps the app's first picture up a little longer, until there is something to show. */
const SplashOverlay = ({active, logo = QuilleryUtils.getLogo(), onHideFinished}: SplashOverlayProps) => {
  const {opacity, hidden} = useFade({active, from: 1, onHideFinished});
  return (
    <Animated.View
      style={[styles.cover, {opacity, pointerEvents: hidden ? 'none' : 'auto'}, !hidden && styles.background]}
      testID="splash"
    >
      {hidden ? null : <LogoPicture source={logo} />}
    </Animated.View>
  );
};

export default SplashOverlay;

const LogoPicture = ({source: Source}: {source: Logo}) =>
  isDrawing(Source) ? (
    // Drawn in white for coloured backgrounds, which this one isn't.
    <Source {...LOGO} fill={AppConfig.colors.main} />
  ) : (
    <Image source={Source as ImageSourcePropType} resizeMode="contain" style={LOGO} />
  );

const LOGO = {width: 257, height: 65};

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  background: {backgroundColor: AppConfig.colors.splashBg},
});
