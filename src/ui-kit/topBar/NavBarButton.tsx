import {lazy, Suspense} from 'react';
import {StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import type {IconComponent, IconProps} from '#/icons/Icons';
import {isDrawing} from '#/ui-kit/isDrawing';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import type {PictureSource, WebImageProps} from '#/ui-kit/WebImage';

export type NavBarButtonProps = Omit<IconProps, 'onPress' | 'children'> & {
  /** A photo, or an icon. An icon is drawn at its own size and gets all props that aren't the button's own. */
  image: PictureSource;
  /** Shown while a photo is loading and if it can't be loaded. */
  defaultImage?: IconComponent;
  /** Number in the badge. With 0, there is no badge. */
  count?: number;
  onPress?: () => void;
  /** Makes the button a switch that is on or off. */
  isOn?: boolean;
  /** Empty space to the right of the touch area. */
  extraMarginRight?: number;
  styleContainer?: StyleProp<ViewStyle>;
  styleButton?: StyleProp<ViewStyle>;
  styleImage?: StyleProp<ImageStyle>;
  testID?: string;
  /** The button's name for screen readers. */
  accessibilityLabel?: string;
};

/** The base of all buttons in a top bar. */
export const NavBarButton = ({
  image: Icon,
  defaultImage,
  count = 0,
  onPress,
  isOn,
  extraMarginRight = 0,
  styleContainer,
  styleButton,
  styleImage,
  testID,
  accessibilityLabel,
  ...iconProps
}: NavBarButtonProps) => (
  <View
    testID="NavBarButton.Container"
    style={[styles.container, {width: TOUCH_WIDTH + extraMarginRight}, styleContainer]}
  >
    <Touchable
      testID={testID}
      accessibilityLabel={count > 0 && accessibilityLabel ? `${accessibilityLabel}, ${count}` : accessibilityLabel}
      onPress={onPress}
      {...(isOn !== undefined && {accessibilityRole: 'switch', 'aria-checked': isOn})}
      borderless
      hitSlop={8}
      style={[styles.button, styleButton]}
    >
      {isDrawing(Icon) ? (
        <Icon {...iconProps} />
      ) : (
        <Photo
          source={Icon}
          defaultSource={defaultImage}
          imageStyle={[styles.image, styleImage]}
          svgImageSize={styles.image.width}
        />
      )}
      {count > 0 ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      ) : null}
    </Touchable>
  </View>
);

const TOUCH_WIDTH = 32;

const StandIn = ({defaultSource: Icon, svgImageSize}: WebImageProps) =>
  isDrawing<IconProps>(Icon) ? <Icon size={svgImageSize} /> : null;

/** Loaded only when a photo is shown: few top bars have one, and they are part of the app's first screen. */
const WebImage = lazy(() =>
  import('#/ui-kit/WebImage').then(
    (file) => ({default: file.WebImage}),
    () => ({default: StandIn}),
  ),
);

const Photo = (props: WebImageProps) => (
  <Suspense fallback={<StandIn {...props} />}>
    <WebImage {...props} />
  </Suspense>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  // The margins keep the touch areas of neighbours apart.
  container: {height: 44, marginHorizontal: 8, flexDirection: 'row', bottom: DeviceMetrics.isIOS ? 2 : 0},
  button: {width: TOUCH_WIDTH, height: 44, alignItems: 'center', justifyContent: 'center'},
  image: {width: 32, height: 32},
  badge: {
    position: 'absolute',
    top: 3,
    right: 0,
    minWidth: 16,
    alignItems: 'center',
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 100,
    backgroundColor: colors.filterCounterBackground,
  },
  count: {fontFamily: fonts.semiBold, fontSize: 10, color: colors.filterCounterText},
});
