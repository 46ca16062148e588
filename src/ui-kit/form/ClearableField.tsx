import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';

import {besideButton, FieldButton} from './FieldButton';

type ClearableFieldProps = TextInputProps & {
  /** Missing if the field can't be changed. */
  onClear?: () => void;
  clearTestID?: string;
};

/** A text field with a button that clears it, unless it is empty. */
export const ClearableField = ({onClear, clearTestID, style, ...field}: ClearableFieldProps) => (
  <View style={style}>
    <TextInput {...field} inputStyle={besideButton} />
    {field.value && onClear ? (
      <FieldButton testID={clearTestID} accessibilityLabel={`${t('common.clear')}: ${field.label}`} onPress={onClear}>
        <Icons.ClearGray />
      </FieldButton>
    ) : null}
  </View>
);
