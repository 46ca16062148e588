import {useRef, useState} from 'react';
import {StyleSheet, View, type GestureResponderEvent} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Covered} from '#/core/navigation/Covered';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useFocusInside} from '#/ui-kit/accessibility/useFocusInside';
import {PressArea} from '#/ui-kit/PressArea';

import type {SideMenuProps} from './SideMenuProps';

const EDGE = 24;
const SWIPE = 40;

/**
 * Detects a swipe to the right (`side` 1) or left (-1) that begins within `edge` of the left edge. (After a tap beside
 * the menu, a `PanResponder` measures the next swipe wrongly here.)
 */
const createSwipe = (side: 1 | -1, edge: number, onSwipe: () => void) => {
  let startX = 0;
  let startY = 0;
  const measure = ({nativeEvent: {pageX}}: GestureResponderEvent) => (pageX - startX) * side;
  return {
    onStartShouldSetResponderCapture: ({nativeEvent}: GestureResponderEvent) => {
      startX = nativeEvent.pageX;
      startY = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponderCapture: (event: GestureResponderEvent) =>
      startX < edge && measure(event) > Math.max(8, Math.abs(event.nativeEvent.pageY - startY)),
    onResponderRelease: (event: GestureResponderEvent) => {
      if (measure(event) > SWIPE) onSwipe();
    },
  };
};

/** The side menu in browsers, opened by the burger button and, as on Android, by a swipe from the edge. */
export const SideMenu = ({isOpen, onChange, menu, children}: SideMenuProps) => {
  const [opening] = useState(() => createSwipe(1, DeviceMetrics.isAndroid ? EDGE : 0, () => onChange(true)));
  const [closing] = useState(() => createSwipe(-1, Infinity, () => onChange(false)));
  // The menu is first rendered when it is opened, to keep the start fast, and then stays mounted.
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  const panel = useRef<View>(null);
  useFocusInside(panel, isOpen);

  return (
    <View style={styles.fill} {...opening}>
      <Covered isCovered={isOpen} style={styles.fill}>
        {children}
      </Covered>
      <View style={[StyleSheet.absoluteFill, !isOpen && styles.closed]} {...closing}>
        <PressArea
          feedback={false}
          style={[StyleSheet.absoluteFill, styles.shade]}
          aria-label={t('common.cancel')}
          testID="side-menu-shade"
          onPress={() => onChange(false)}
        />
        <View ref={panel} role="dialog" aria-modal aria-label={t('ui.menu')} style={styles.menu} testID="side-menu">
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
