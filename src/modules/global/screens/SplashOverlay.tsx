import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {FadingCover} from '#/ui-kit/animation/FadingCover';
import {AppLogo, type AppLogoProps} from '#/ui-kit/AppLogo';

type SplashOverlayProps = {
  active: boolean;
  /** Replaces the app's logo. */
  logo?: AppLogoProps['source'];
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/** Keeps the splash screen visible until there is something to show. */
export default function SplashOverlay({active, logo, onHideFinished}: SplashOverlayProps) {
  return (
    <FadingCover active={active} startsShown onHideFinished={onHideFinished} style={styles.background} testID="splash">
      <AppLogo source={logo} width={257} height={65} fill={AppConfig.colors.main} />
    </FadingCover>
  );
}

const styles = StyleSheet.create({
  background: {backgroundColor: AppConfig.colors.splashBg},
});
