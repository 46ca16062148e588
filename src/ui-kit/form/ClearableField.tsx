import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {TextInput, type TextInputProps} from '#/ui-kit/TextInput';

import {besideButton, FieldButton} from './FieldButton';

type ClearableFieldProps = TextInputProps & {
  /** Missing where the field can't be changed. */
  onClear?: () => void;
  clearTestID?: string;
};

/** A field with a button that empties it once there is something in it. */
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
