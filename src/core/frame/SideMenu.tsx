import {StyleSheet} from 'react-native';
import {Drawer} from 'react-native-drawer-layout';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import type {SideMenuProps} from './SideMenuProps';

/** Comes by the burger button; on Android by a swipe from the edge too. */
export const SideMenu = ({isOpen, onChange, menu, children}: SideMenuProps) => (
  <GestureHandlerRootView style={styles.fill}>
    <Drawer
      open={isOpen}
      onOpen={() => onChange(true)}
      onClose={() => onChange(false)}
      swipeEnabled={DeviceMetrics.isAndroid || isOpen}
      drawerType="front"
      drawerStyle={styles.menu}
      renderDrawerContent={() => menu}
    >
      {children}
    </Drawer>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({fill: {flex: 1}, menu: {width: '80%', maxWidth: 320}});
