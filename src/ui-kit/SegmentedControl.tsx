import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type SegmentedControlProps = {titles: string[]; selected: number; onSelect: (index: number) => void};

/** Tabs as an iPhone draws them: one frame, with the chosen part filled. */
export const SegmentedControl = ({titles, selected, onSelect}: SegmentedControlProps) => (
  <View style={styles.strip}>
    <View style={styles.frame} role="tablist">
      {titles.map((title, index) => {
        const isSelected = index === selected;
        return (
          <Touchable
            key={index}
            nextPressDelay={0}
            onPress={() => onSelect(index)}
            role="tab"
            accessibilityRole="tab"
            accessibilityLabel={title}
            accessibilityState={{selected: isSelected}}
            hitSlop={{top: 6, bottom: 6}}
            style={[styles.segment, index > 0 && styles.divided, isSelected && styles.selected]}
          >
            <Text style={[styles.title, isSelected && styles.selectedTitle]} numberOfLines={1}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const {colors} = AppConfig;

const styles = StyleSheet.create({
  strip: {paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.background},
  frame: {
    flexDirection: 'row',
    height: 32,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.main,
    overflow: 'hidden',
  },
  segment: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  divided: {borderLeftWidth: 1, borderLeftColor: colors.main},
  selected: {backgroundColor: colors.main},
  title: {fontSize: 14, color: colors.main},
  selectedTitle: {color: colors.whiteText},
});
