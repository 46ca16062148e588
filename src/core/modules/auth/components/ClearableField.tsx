import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {fieldTextStyle, TextInput, type TextInputProps} from '#/ui-kit/TextInput';
import {Touchable} from '#/ui-kit/Touchable';

type ClearableFieldProps = TextInputProps & {onClear: () => void; clearTestID?: string};

/** A field with a button that empties it once there is something in it. */
export const ClearableField = ({onClear, clearTestID, style, ...field}: ClearableFieldProps) => (
  <View style={style}>
    <TextInput {...field} inputStyle={[fieldTextStyle, styles.text]} />
    {field.value ? (
      <Touchable
        testID={clearTestID}
        accessibilityLabel={`${t('common.clear')}: ${field.label}`}
        onPress={onClear}
        style={styles.clear}
      >
        <Icons.ClearGray />
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  text: {paddingRight: 44},
  clear: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 48,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: 8,
  },
});
