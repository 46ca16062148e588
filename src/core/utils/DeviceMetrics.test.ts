import {getMetrics} from './DeviceMetrics';

const phone = {os: 'ios' as const, isTablet: false, statusBarHeight: 24};
const window = (width: number, height: number) => ({window: {width, height, scale: 3, fontScale: 1}});

it.each([
  [
    'an iPhone of the X family, 375 wide',
    window(375, 812),
    {isIPhoneX: true, isIphone11: true, isIPhoneXFamily: true, statusBarHeight: 44, navigationBarHeight: 44},
  ],
  [
    'an iPhone 12',
    window(390, 844),
    {isIPhoneX: false, isIPhone12: true, isIPhoneXFamily: true, statusBarHeight: 20, navigationBarHeight: 44},
  ],
  [
    'an iPhone 8 Plus',
    window(414, 736),
    {isIPhonePlus: true, isIPhoneXFamily: false, statusBarHeight: 20, navigationBarHeight: 44},
  ],
  ['a tablet with a side of 812', {...window(812, 1100), isTablet: true}, {isIPhoneX: false, isIPhoneXFamily: false}],
  [
    'an Android phone of the same size',
    {...window(375, 812), os: 'android' as const},
    {isAndroid: true, isIPhoneX: false, statusBarHeight: 24, navigationBarHeight: 56},
  ],
])('knows the bar heights of %s', (_, device, expected) => {
  expect(getMetrics({...phone, ...device})).toMatchObject(expected);
});
