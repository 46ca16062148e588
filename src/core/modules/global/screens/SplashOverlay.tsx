import {Animated, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {AppLogo, type AppLogoProps} from '#/ui-kit/AppLogo';
import {useFade} from '#/ui-kit/useFade';

type SplashOverlayProps = {
  active: boolean;
  /** Another drawing or picture than the app's logo. */
  logo?: AppLogoProps['source'];
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/** Keeps the app's first picture up a little longer, until there is something to show. */
export default function SplashOverlay({active, logo, onHideFinished}: SplashOverlayProps) {
  const {opacity, hidden} = useFade({active, from: 1, onHideFinished});
  return (
    <Animated.View
      style={[styles.cover, {opacity, pointerEvents: hidden ? 'none' : 'auto'}, !hidden && styles.background]}
      testID="splash"
    >
      {hidden ? null : <AppLogo source={logo} width={257} height={65} fill={AppConfig.colors.main} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  background: {backgroundColor: AppConfig.colors.splashBg},
});
