import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

/** The styles of all screens that scan codes. */
export const qrScannerStyles = StyleSheet.create({
  container: {flex: 1, justifyContent: 'flex-start', backgroundColor: 'black'},
  navBar: {flexDirection: 'row', alignItems: 'center', width: '100%', height: 44},
  backButton: {position: 'absolute', left: 8, width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  titleWrap: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {fontFamily: AppConfig.fonts.semiBold, fontSize: 17, textAlign: 'center', color: 'white'},
  bottomMessage: {
    marginTop: 20,
    marginHorizontal: 32,
    alignSelf: 'center',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: 'white',
  },
  activityIndicatorWrap: {
    position: 'absolute',
    inset: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `rgba(0, 0, 0, ${7 / 15})`,
  },
});
