import {LinearGradient} from 'expo-linear-gradient';
import type {PropsWithChildren} from 'react';
import {Image, ScrollView, StyleSheet, View, type ImageSourcePropType} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {isDrawing} from '#/ui-kit/isDrawing';

import type {useFormScroll} from './useFormScroll';

const LOGO_WIDTH = 180;
const LOGO_SHAPE = 182 / 766;

/** An edition of the app may bring a picture in place of the drawn logo. */
const Logo = ({source: Source}: {source: ReturnType<typeof QuilleryUtils.getLogo>}) =>
  isDrawing(Source) ? (
    <Source width={LOGO_WIDTH} height={LOGO_WIDTH * LOGO_SHAPE} />
  ) : (
    <Image source={Source as ImageSourcePropType} resizeMode="center" />
  );

type LoginFrameProps = PropsWithChildren<{
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  isBusy: boolean;
}>;

/** What the login's two faces have in common: the app's logo above them, and a cover while the site is asked. */
export const LoginFrame = ({scrollProps, isBusy, children}: LoginFrameProps) => (
  <View style={styles.page}>
    <ScrollView {...scrollProps} style={styles.page}>
      <View style={styles.content}>
        <LinearGradient
          colors={[colors.loginHeaderBackgroundStart, colors.loginHeaderBackgroundEnd]}
          start={{x: 0, y: 0}}
          end={{x: 1, y: 0}}
          style={styles.header}
        >
          <Logo source={QuilleryUtils.getLogo()} />
        </LinearGradient>
        <View style={styles.face}>{children}</View>
      </View>
    </ScrollView>
    <FullScreenActivityIndicator active={isBusy} />
  </View>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  // A height of its own: with the keyboard up the form scrolls instead of being squeezed.
  content: {minHeight: DeviceMetrics.height - (DeviceMetrics.isAndroid ? 20 : 0)},
  header: {flexGrow: 0.35, flexBasis: 0, minHeight: 96, alignItems: 'center', justifyContent: 'center'},
  face: {flexGrow: 1, flexBasis: 0, alignItems: 'center', paddingHorizontal: 16},
});
