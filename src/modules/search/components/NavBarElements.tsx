import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {TopBarButton} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';

import {LeftButton} from './LeftButton';

type NavBarElementsProps = {
  siteName?: string;
  leftButtonsConfig?: TopBarButton[];
  rightButtonsConfig?: TopBarButton[];
};

/** The site's name across a top bar, with the bar's left button. */
export const NavBarElements = ({siteName, leftButtonsConfig, rightButtonsConfig = []}: NavBarElementsProps) => {
  const {width} = useWindowSize();
  const isCrowded = DeviceMetrics.isAndroid && rightButtonsConfig.length > 1;
  return (
    <View style={styles.row}>
      <View pointerEvents="none" style={[styles.title, {width}, isCrowded && styles.crowded]}>
        <Text numberOfLines={1} style={styles.name}>
          {siteName || 'Fernhop'}
        </Text>
      </View>
      <LeftButton config={leftButtonsConfig} only={['componentId']} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {height: DeviceMetrics.navigationBarHeight, flexDirection: 'row', alignItems: 'center'},
  title: {position: 'absolute', left: 0, alignItems: 'center', paddingHorizontal: 64},
  crowded: {paddingRight: 100},
  name: {fontSize: 20, color: AppConfig.colors.whiteText},
});
