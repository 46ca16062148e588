import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Touchable} from '#/ui-kit/Touchable';

type ClearButtonProps = {
  /** The name of the cleared field, for screen readers. */
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Clears a date field. It has no background, as that would hide the field's line. */
export const ClearButton = ({label = '', onPress, style, testID}: ClearButtonProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={`${t('common.clear')} ${label}`.trim()}
    borderless
    hitSlop={8}
    style={[styles.button, style]}
    testID={testID}
  >
    <Icons.CloseGray />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {width: 30, height: 30, alignItems: 'center', justifyContent: 'center'},
});
