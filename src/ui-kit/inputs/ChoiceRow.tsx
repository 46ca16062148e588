import type {ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Touchable} from '#/ui-kit/Touchable';

export type ChoiceRowProps<Id> = {
  /** Passed to `onPress`. */
  id?: Id;
  checked?: boolean;
  disabled?: boolean;
  onPress?: (id: Id) => void;
  testID?: string;
};

type ChoiceRowFrameProps<Id> = ChoiceRowProps<Id> & {
  role: 'checkbox' | 'radio';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of a checkbox or radio row. When disabled, it is faded and can't be pressed. */
export const ChoiceRow = <Id,>(props: ChoiceRowFrameProps<Id>) => {
  const {id, checked = false, disabled = false, onPress, testID, role, style, children} = props;
  return (
    <Touchable
      accessibilityRole={role}
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onPress?.(id as Id)}
      testID={testID}
      style={[styles.row, style, disabled && styles.disabled]}
    >
      {children}
    </Touchable>
  );
};

export const {choiceTitle} = StyleSheet.create({
  choiceTitle: {fontSize: 15, color: AppConfig.colors.primaryText},
});

const styles = StyleSheet.create({
  row: {minHeight: 48, paddingHorizontal: 16, paddingVertical: 10, flexDirection: 'row', alignItems: 'center'},
  disabled: {opacity: 0.5},
});
