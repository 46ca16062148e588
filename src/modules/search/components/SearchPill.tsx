import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';

/** What search looks like in a top bar, as a field and as a button. */
export const SearchPill = ({children}: {children: ReactNode}) => (
  <View style={pillStyles.pill}>
    <Icons.Search />
    {children}
  </View>
);

const {colors, fonts} = AppConfig;

export const pillStyles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    height: DeviceMetrics.navigationBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: DeviceMetrics.isAndroid ? 4 : 0,
    backgroundColor: colors.main,
  },
  pill: {
    flex: 1,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: 'rgba(255,255,255,0.25)',
  },
  text: {flex: 1, marginLeft: 8, fontFamily: fonts.family, fontSize: 14, color: colors.whiteText},
  /** Browsers frame a field that has the focus, and give it a height of their own. */
  input: {height: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0},
});
