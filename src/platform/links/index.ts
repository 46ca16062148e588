import {Linking, Platform, Share} from 'react-native';

import type {Links} from './types';

export const links: Links = {
  open: async (url) => {
    await Linking.openURL(url);
  },
  canOpen: (url) => Linking.canOpenURL(url),
  share: async ({title, message, url}) => {
    // Android's share sheet only accepts text.
    const text = Platform.OS === 'android' && url ? `${message}\n${url}` : message;
    await Share.share({title, message: text, url});
  },
};
