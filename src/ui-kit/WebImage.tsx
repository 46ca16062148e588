import {Image, type ImageProps, type ImageStyle} from 'expo-image';
import {useState, type ComponentType} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import type {IconProps} from '#/icons/Icons';

import {isDrawing} from './isDrawing';

/** An icon of `Icons`, a picture on a server, or one packed with the app. */
export type PictureSource = ComponentType<IconProps> | {uri?: string} | number | string;

export type WebImageProps = Omit<ImageProps, 'source' | 'defaultSource' | 'style'> & {
  source?: PictureSource | null;
  /** Shown while `source` is loading and if it can't be loaded. */
  defaultSource?: PictureSource | null;
  /** Style of the outer box. */
  style?: StyleProp<ViewStyle>;
  /** Size and corners of the picture itself. */
  imageStyle?: StyleProp<ImageStyle>;
  /** Size for an icon; a picture takes its size from `imageStyle`. */
  svgImageSize?: number;
};

type PictureProps = Omit<WebImageProps, 'style' | 'defaultSource'>;

const Picture = ({source, imageStyle, svgImageSize, ...imageProps}: PictureProps) => {
  if (!source) return null;
  if (!isDrawing<IconProps>(source)) {
    // Most pictures stand next to a name. Without an empty label, some screen readers would read out their addresses.
    return <Image accessibilityLabel="" {...imageProps} source={source} style={imageStyle} />;
  }
  const Icon = source;
  return (
    <View style={[styles.icon, imageStyle as StyleProp<ViewStyle>]}>
      <Icon size={svgImageSize} />
    </View>
  );
};

/** The picture stays mounted while it loads, nearly transparent, so that showing it doesn't load it again. */
const LoadingPicture = ({defaultSource, source, imageStyle, ...pictureProps}: Omit<WebImageProps, 'style'>) => {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');

  const onError = () => {
    console.info(`IMAGE LOAD ERROR: source: ${JSON.stringify(source)}`);
    setStatus('failed');
  };

  const standIn = <Picture {...pictureProps} source={defaultSource} imageStyle={imageStyle} />;
  if (!source || status === 'failed') return standIn;
  return (
    <>
      <Picture
        {...pictureProps}
        source={source}
        imageStyle={[imageStyle, status === 'loading' && styles.loading]}
        onLoad={() => setStatus('shown')}
        onError={onError}
      />
      {status === 'loading' && <View style={StyleSheet.absoluteFill}>{standIn}</View>}
    </>
  );
};

/** A picture from a server or the app. A default one is shown while it is loading and if it can't be loaded. */
export const WebImage = ({source, defaultSource, style, ...pictureProps}: WebImageProps) => (
  <View style={style}>
    {isDrawing<IconProps>(source) ? (
      <Picture {...pictureProps} source={source} />
    ) : (
      // Starts again when the address changes, but not for a new object with the same address.
      <LoadingPicture key={JSON.stringify(source)} {...pictureProps} source={source} defaultSource={defaultSource} />
    )}
  </View>
);

const styles = StyleSheet.create({
  icon: {alignItems: 'center', justifyContent: 'center'},
  loading: {opacity: 0.001},
});
