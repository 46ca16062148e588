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
            <Text
              numberOfLines={1}
              style={[styles.label, label.length * LETTER_WIDTH > width / tabs.length && styles.longLabel, {color}]}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
};

const LETTER_WIDTH = 6.9;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#f5f5f5',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppConfig.colors.border,
  },
  tab: {flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2},
  icon: {width: 25, height: 25},
  selectedIcon: {position: 'absolute'},
  unseen: {opacity: 0},
  label: {fontSize: 12, marginTop: 2},
  /** "Lidmaatschappen" has to fit into a quarter of a small phone's width, "Пожертвувати" into the smallest one's. */
  longLabel: {fontSize: 11},
});
