import {StyleSheet} from 'react-native';
import {Drawer} from 'react-native-drawer-layout';

import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import type {SideMenuProps} from './SideMenuProps';

/** Opened by the burger button, and on Android also by a swipe from the edge. */
export const SideMenu = ({isOpen, onChange, menu, children}: SideMenuProps) => (
  <Drawer
    open={isOpen}
    onOpen={() => onChange(true)}
    onClose={() => onChange(false)}
    swipeEnabled={DeviceMetrics.isAndroid || isOpen}
    drawerType="front"
    drawerStyle={styles.menu}
    overlayAccessibilityLabel={t('common.cancel')}
    renderDrawerContent={() => menu}
  >
    {children}
  </Drawer>
);

const styles = StyleSheet.create({menu: {width: '80%', maxWidth: 320}});
