import {StyleSheet, View} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';

/** The app's logo in place of a title. */
export const LogoNavBar = () => (
  <View testID="NavBarLogo.Container" style={DeviceMetrics.isAndroid && styles.row}>
    <Icons.Fernhop />
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: DeviceMetrics.navigationBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
