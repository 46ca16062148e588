import {Image, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import type {TabItem} from '#/core/navigation/types';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type Props = {tabs: TabItem[]; selected: number; onPress: (index: number) => void};

export const TabBar = ({tabs, selected, onPress}: Props) => {
  const {bottom} = useSafeAreaInsets();
  const {width} = useWindowSize();
  const longest = Math.max(...tabs.map(({label}) => label.length));
  const room = width / tabs.length - 2 * PADDING;
  const fontSize = Math.min(12, Math.max(10, room / longest / LETTER_WIDTH));
  return (
    <View role="tablist" testID="TabBar" style={[styles.bar, {paddingBottom: bottom}]}>
      {tabs.map(({screen, label, icon, selectedIcon, testID}, i) => {
        const isSelected = i === selected;
        const color = isSelected ? AppConfig.colors.main : AppConfig.colors.tabIconColor;
        return (
          <Touchable
            key={screen}
            feedback={false}
            accessibilityRole="tab"
            aria-selected={isSelected}
            aria-label={label}
            testID={testID ?? `tab-${screen}`}
            style={styles.tab}
            onPress={() => onPress(i)}
          >
            {/* Renders both icons: offline, a browser couldn't fetch the other one when the tab is selected. */}
            <View>
              <Image source={icon} style={[styles.icon, isSelected && styles.unseen]} tintColor={color} />
              <Image
                source={selectedIcon}
                style={[styles.icon, styles.selectedIcon, !isSelected && styles.unseen]}
                tintColor={color}
              />
            </View>
            <Text numberOfLines={1} style={[styles.label, {fontSize, color}]}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
};

const PADDING = 2;

/**
 * Average width of a long label's letters, relative to the font size. With it, "Lidmaatschappen" fits into a quarter of
 * 320 points.
 */
const LETTER_WIDTH = 0.575;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#f5f5f5',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppConfig.colors.border,
  },
  tab: {flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: PADDING},
  icon: {width: 25, height: 25},
  selectedIcon: {position: 'absolute'},
  unseen: {opacity: 0},
  label: {marginTop: 2},
});
