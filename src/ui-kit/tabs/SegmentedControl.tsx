import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type SegmentedControlProps = {titles: string[]; selected: number; onSelect: (index: number) => void};

/** Tabs in the style of iOS: a frame with the selected part filled. */
export const SegmentedControl = ({titles, selected, onSelect}: SegmentedControlProps) => (
  <View style={styles.strip} role="tablist">
    {titles.map((title, index) => {
      const isSelected = index === selected;
      return (
        <Touchable
          key={index}
          nextPressDelay={0}
          onPress={() => onSelect(index)}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={isSelected}
          style={styles.area}
        >
          <View
            style={[
              styles.segment,
              index === 0 ? styles.first : styles.divided,
              index === titles.length - 1 && styles.last,
              isSelected && styles.selected,
            ]}
          >
            <Text style={[styles.title, isSelected && styles.selectedTitle]} numberOfLines={1}>
              {title}
            </Text>
          </View>
        </Touchable>
      );
    })}
  </View>
);

const {colors} = AppConfig;

const styles = StyleSheet.create({
  strip: {flexDirection: 'row', paddingHorizontal: 16, backgroundColor: colors.background},
  area: {flex: 1, paddingVertical: 8},
  segment: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.main,
  },
  first: {borderTopLeftRadius: 6, borderBottomLeftRadius: 6},
  divided: {borderLeftWidth: 0},
  last: {borderTopRightRadius: 6, borderBottomRightRadius: 6},
  selected: {backgroundColor: colors.main},
  title: {fontSize: 14, color: colors.main},
  selectedTitle: {color: colors.whiteText},
});
