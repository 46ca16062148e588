import {requireNativeModule} from 'expo';
import {Dimensions, Platform, StatusBar, useWindowDimensions} from 'react-native';

import type {Device, UseWindowSize} from './types';

const TABLET_SIDE = 600;

const {width, height, scale, fontScale} = Dimensions.get('window');

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  window: {width, height, scale, fontScale},
  statusBarHeight: StatusBar.currentHeight ?? 0,
  isTablet: Platform.OS === 'ios' ? Platform.isPad : Math.min(width, height) >= TABLET_SIDE,
  getMillisecondsSinceBoot: () =>
    requireNativeModule<{getMillisecondsSinceBoot(): Promise<number>}>('BootClock').getMillisecondsSinceBoot(),
};

export const useWindowSize: UseWindowSize = useWindowDimensions;
