import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {PageRoot} from '#/core/navigation/pageContext';

const NO_BARS = {top: 0, bottom: 0, left: 0, right: 0};

/** A small page, for tests and examples of components that open a sheet above their page. */
export const StandalonePage = ({children}: {children: ReactNode}) => (
  <SafeAreaInsetsContext.Provider value={NO_BARS}>
    <View style={styles.page}>
      <PageRoot id="kit">{children}</PageRoot>
    </View>
  </SafeAreaInsetsContext.Provider>
);

const styles = StyleSheet.create({page: {flex: 1, overflow: 'hidden'}});
