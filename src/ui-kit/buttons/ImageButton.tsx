/*
 * Shows a drawn component or an image source inside a 30 by 30 tile, wrapped in a touchable. The
 * platform decides which of the two layers takes the caller's `style`, while the picture has a
 * style of its own. Touch props are passed through to the touchable.
 */
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isDrawing} from '#/ui-kit/isDrawing';
import {Touchable, type TouchableProps} from '#/ui-kit/Touchable';
import type {PictureSource} from '#/ui-kit/WebImage';

/**
 * The order of the props matters: a caller's `hitSlop` replaces the default of 7, which makes 30
 * points into 44, but `borderless` comes after the caller's props and stays on.
 */
type ImageButtonProps = Omit<TouchableProps, 'children' | 'style'> & {
  source: PictureSource;
  /** Applied to the pressable area on iOS, to the tile on Android. */
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the view around a drawing, but to the image itself for an image source.
   */
  imageStyle?: StyleProp<ViewStyle>;
  /** Always applied to the pressable area. */
  mainWrapperStyle?: StyleProp<ViewStyle>;
};

/** A small square tile with a picture. */
export const ImageButton = ({source: Picture, style, imageStyle, mainWrapperStyle, ...touch}: ImageButtonProps) => (
  <Touchable hitSlop={7} {...touch} borderless style={[DeviceMetrics.isIOS && style, mainWrapperStyle]}>
    <View style={[styles.tile, DeviceMetrics.isAndroid && style]}>
      {isDrawing(Picture) ? (
        <View style={[styles.drawing, imageStyle]}>
          <Picture />
        </View>
      ) : (
        <Image
          source={Picture as ImageSourcePropType}
          resizeMode="contain"
          style={[styles.image, imageStyle as StyleProp<ImageStyle>]}
        />
      )}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {width: 30, height: 30, borderRadius: 4, backgroundColor: AppConfig.colors.secondaryButtonBackground},
  drawing: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  image: {width: '100%', height: '100%', borderRadius: 4},
});
