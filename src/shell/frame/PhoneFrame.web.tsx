import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {useWindowSize} from '#/platform/device';

/** In a wide window the app is shown in a frame of a phone's size; in a narrow one it fills the window. */
export const PhoneFrame = ({children}: {children: ReactNode}) => {
  const {width, height} = useWindowSize();
  const isWide = useWindowDimensions().width > width;
  return (
    <View style={[styles.desk, isWide && styles.wideDesk]}>
      <View nativeID="phone-frame" style={isWide ? [styles.phone, {width, height}] : styles.fill}>
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  desk: {flex: 1},
  wideDesk: {alignItems: 'center', justifyContent: 'center', backgroundColor: '#dfe3e8'},
  phone: {overflow: 'hidden', boxShadow: '0 8px 40px rgba(0, 0, 0, 0.25)'},
});
