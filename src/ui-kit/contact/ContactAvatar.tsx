import type {StyleProp, ViewStyle} from 'react-native';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {IconComponent} from '#/icons/Icons';
import {WebImage} from '#/ui-kit/WebImage';

type ContactAvatarProps = {
  /** URL of the photo as the server sends it: "none" for a participant without one. */
  address?: string | null;
  placeholder: IconComponent;
  size: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A contact's photo in a circle, or the placeholder. */
export const ContactAvatar = ({address, placeholder, size, style, testID}: ContactAvatarProps) => (
  <WebImage
    source={address && address !== 'none' ? {uri: QuilleryUtils.fixImageURL(address)} : placeholder}
    defaultSource={placeholder}
    svgImageSize={size}
    imageStyle={{width: size, height: size, borderRadius: size / 2}}
    style={style}
    resizeMode="cover"
    testID={testID}
  />
);
