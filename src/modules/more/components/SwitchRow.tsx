import {StyleSheet, Switch, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Covered} from '#/core/navigation/Covered';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type SwitchRowProps = {title: string; value: boolean; onChange: (value: boolean) => void; testID: string};

/** A setting that is on or off. A press anywhere in the row toggles it. */
export const SwitchRow = ({title, value, onChange, testID}: SwitchRowProps) => (
  <Touchable
    accessibilityRole="switch"
    aria-checked={value}
    accessibilityLabel={title}
    testID={testID}
    style={styles.row}
    onPress={() => onChange(!value)}
  >
    <Text style={styles.title}>{title}</Text>
    <View pointerEvents="none">
      {/* The row itself is the switch for keyboards and screen readers. */}
      <Covered isCovered>
        <Switch
          value={value}
          trackColor={{true: colors.main, false: colors.border}}
          thumbColor={colors.background}
          {...browserLook}
        />
      </Covered>
    </View>
  </Touchable>
);

const {colors, fonts} = AppConfig;

/** For browsers only, where the thumb would otherwise have another colour while the switch is on. */
const browserLook = {activeThumbColor: colors.background};

const styles = StyleSheet.create({
  row: {minHeight: 48, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, marginRight: 16, fontSize: fonts.regular, color: colors.primaryText},
});
