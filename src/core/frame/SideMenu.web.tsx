import {useState} from 'react';
import {PanResponder, Pressable, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import type {SideMenuProps} from './SideMenuProps';

const EDGE = 24;
const SWIPE = 40;

/** The side menu of the browser app: the burger button opens it, and a swipe from the edge as on Android. */
export const SideMenu = ({isOpen, onChange, menu, children}: SideMenuProps) => {
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {x0, dx, dy}) =>
        Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) && ((DeviceMetrics.isAndroid && x0 < EDGE && dx > 0) || dx < 0),
      onPanResponderRelease: (_, {dx}) => {
        if (dx > SWIPE) onChange(true);
        if (dx < -SWIPE) onChange(false);
      },
    }),
  );
  // Drawn with its first opening, so that the start doesn't pay for it; then it stays.
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);

  return (
    <View style={styles.fill} {...responder.panHandlers}>
      {children}
      <View style={[StyleSheet.absoluteFill, !isOpen && styles.closed]}>
        <Pressable
          style={[StyleSheet.absoluteFill, styles.shade]}
          aria-label={t('common.cancel')}
          testID="side-menu-shade"
          onPress={() => onChange(false)}
        />
        <View style={styles.menu} testID="side-menu">
          {wasOpened && menu}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  closed: {display: 'none'},
  shade: {backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto'},
  menu: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: '80%',
    maxWidth: 320,
    backgroundColor: AppConfig.colors.background,
  },
});
