import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {AppLogo} from '#/ui-kit/AppLogo';

export const LoginHeader = ({height}: {height: number}) => (
  <LinearGradient
    colors={[colors.loginHeaderBackgroundStart, colors.loginHeaderBackgroundEnd]}
    start={{x: 0, y: 0}}
    end={{x: 1, y: 0}}
    style={[styles.header, {height}]}
  >
    <AppLogo width={180} height={60} />
  </LinearGradient>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({header: {alignItems: 'center', justifyContent: 'center'}});
