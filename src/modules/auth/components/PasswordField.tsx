import {useState} from 'react';
import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {besideButton, FieldButton} from '#/ui-kit/form/FieldButton';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';

type PasswordFieldProps = TextInputProps & {
  /** For choosing a password: password managers suggest a strong one and save it. */
  isNew?: boolean;
  toggleTestID?: string;
};

/** A password field with a button that shows or hides the text. */
export const PasswordField = ({isNew, toggleTestID, style, ...field}: PasswordFieldProps) => {
  const [isHidden, setIsHidden] = useState(true);
  const Icon = isHidden ? Icons.PassShow : Icons.PassHide;
  return (
    <View style={style}>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        autoComplete={isNew ? 'new-password' : 'current-password'}
        textContentType={isNew ? 'newPassword' : 'password'}
        {...field}
        secureTextEntry={isHidden}
        inputStyle={besideButton}
      />
      {field.value ? (
        <FieldButton
          testID={toggleTestID}
          accessibilityRole="switch"
          accessibilityLabel={t('auth.fieldLabels.password')}
          aria-checked={!isHidden}
          nextPressDelay={0}
          onPress={() => setIsHidden(!isHidden)}
        >
          <Icon />
        </FieldButton>
      ) : null}
    </View>
  );
};
