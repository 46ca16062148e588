/*
 * Shows two buttons side by side and marks exactly one as chosen, both looks coming from a single
 * boolean. It keeps no state: a press changes nothing until the parent passes the other value of
 * trigger. Both buttons share one handler that gets no argument, so it can't tell which was
 * pressed.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/Button';

type FilterButonsRowProps = {
  firstButtonTitle: string;
  secondButtonTitle: string;
  /** True while the first button is the chosen one. */
  trigger: boolean;
  /** Either button was pressed, the chosen one too. */
  onPress: () => void;
};

/** The two-way switch of the filter screens. */
export const FilterButonsRow = ({firstButtonTitle, secondButtonTitle, trigger, onPress}: FilterButonsRowProps) => (
  <View style={styles.row}>
    <View style={[styles.slot, {width: '53%'}]}>
      <Choice title={firstButtonTitle} chosen={trigger} onPress={onPress} />
    </View>
    <View style={[styles.slot, {width: '43%'}]}>
      <Choice title={secondButtonTitle} chosen={!trigger} onPress={onPress} />
    </View>
  </View>
);

/**
 * One side of the switch. The look and aria-selected come from the same flag, so what is seen and
 * what a screen reader says agree.
 */
const Choice = ({title, chosen, onPress}: {title: string; chosen: boolean; onPress: () => void}) => (
  <Button
    title={title}
    primary={chosen}
    aria-selected={chosen}
    borderless
    onPress={onPress}
    style={[styles.button, !chosen && styles.plain]}
    titleStyle={chosen ? styles.chosenTitle : styles.title}
  />
);

const {colors} = AppConfig;
/**
 * The slots' widths leave room for their margins: in a row of 400 points they take 212 and 172,
 * and the four side margins of 4 use the other 16. The row's negative margins make it 16 points
 * wider than its parent.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', marginTop: 16, marginLeft: -10, marginRight: -6},
  slot: {marginHorizontal: 4, borderWidth: 1, borderColor: 'transparent', borderRadius: 24},
  button: {flex: 1, paddingHorizontal: 12, borderRadius: 24},
  plain: {borderWidth: 2, borderColor: colors.border},
  title: {color: colors.primaryText},
  chosenTitle: {color: colors.whiteText},
});
