import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/buttons/Button';

type FilterButonsRowProps = {
  firstButtonTitle: string;
  secondButtonTitle: string;
  /** Whether the first button is selected. */
  trigger: boolean;
  /** Called when either button is pressed, including the selected one. */
  onPress: () => void;
};

/** The two-way switch of the filter screens. */
export const FilterButonsRow = ({firstButtonTitle, secondButtonTitle, trigger, onPress}: FilterButonsRowProps) => (
  <View role="radiogroup" style={styles.row}>
    <Choice title={firstButtonTitle} chosen={trigger} onPress={onPress} />
    <Choice title={secondButtonTitle} chosen={!trigger} onPress={onPress} />
  </View>
);

const Choice = ({title, chosen, onPress}: {title: string; chosen: boolean; onPress: () => void}) => (
  <Button
    title={title}
    primary={chosen}
    accessibilityRole="radio"
    aria-checked={chosen}
    borderless
    onPress={onPress}
    style={[styles.button, !chosen && styles.plain]}
    titleStyle={chosen ? styles.chosenTitle : styles.title}
  />
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 10, marginTop: 17, marginHorizontal: -6},
  // Each as wide as its text needs, as there is no room to spare in some languages.
  button: {flexGrow: 1, flexShrink: 1, paddingHorizontal: 8, borderRadius: 24},
  plain: {borderWidth: 2, borderColor: colors.border},
  title: {fontSize: 14, color: colors.primaryText},
  chosenTitle: {fontSize: 14, color: colors.whiteText},
});
