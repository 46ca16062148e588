import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {ClearableField} from '#/ui-kit/form/ClearableField';
import {personFields} from '#/ui-kit/form/personFields';
import type {InputHandle, TextInputProps} from '#/ui-kit/inputs/TextInput';

import type {AccountErrors, AccountField, NewAccount} from '../newAccount';
import {PasswordField} from './PasswordField';

type FieldEntry = {
  name: AccountField;
  label: MessageKey;
  /** The button at the end of the field, for tests. */
  buttonTestID: string;
  /** Autofill and keyboard settings. */
  kind?: TextInputProps;
};

const fields: FieldEntry[] = [
  {
    name: 'username',
    label: 'auth.registration.fields.username',
    buttonTestID: 'auth.removeButtonUsername',
    kind: {autoComplete: 'username-new', textContentType: 'username'},
  },
  {name: 'password', label: 'auth.registration.fields.password', buttonTestID: 'auth.removeButtonPassView'},
  {
    name: 'passwordConf',
    label: 'auth.registration.fields.passwordConfirmation',
    buttonTestID: 'auth.removeButtonPassConfView',
  },
  {
    name: 'firstName',
    label: 'auth.registration.fields.firstName',
    buttonTestID: 'auth.removeButtonFirstName',
    kind: personFields.firstName,
  },
  {
    name: 'lastName',
    label: 'auth.registration.fields.lastName',
    buttonTestID: 'auth.removeButtonLastName',
    kind: personFields.lastName,
  },
  {
    name: 'email',
    label: 'auth.registration.fields.email',
    buttonTestID: 'auth.removeButtonEmail',
    kind: personFields.email,
  },
];
const UPPER_FIELDS = 3;

export const isUpperField = (name: AccountField) => fields.findIndex((field) => field.name === name) < UPPER_FIELDS;

type AccountFieldsProps = {
  account: NewAccount;
  errors: AccountErrors;
  onChange: (name: AccountField, value: string) => void;
  onClear: (name: AccountField) => void;
  onFocus: (name: AccountField) => void;
  onSubmit: () => void;
};

/** The six fields of the registration form. */
export const AccountFields = ({account, errors, onChange, onClear, onFocus, onSubmit}: AccountFieldsProps) => {
  const inputs = useRef<(InputHandle | null)[]>([]);

  return fields.map(({name, label, buttonTestID, kind}, i) => {
    const isLast = i === fields.length - 1;
    const common = {
      label: t(label),
      value: account[name],
      onChangeText: (value: string) => onChange(name, value),
      onFocus: () => onFocus(name),
      error: errors[name],
      errorColor: AppConfig.colors.error,
      autoCapitalize: 'none',
      autoCorrect: false,
      spellCheck: false,
      returnKeyType: isLast ? 'done' : 'next',
      submitBehavior: isLast ? 'blurAndSubmit' : 'submit',
      onSubmitEditing: isLast ? onSubmit : () => inputs.current[i + 1]?.focus(),
      inputRef: (input: InputHandle | null) => {
        inputs.current[i] = input;
      },
      testID: `auth.CreateAccount.fieldLabels.${name}`,
    } satisfies TextInputProps;
    const isPassword = name === 'password' || name === 'passwordConf';

    return (
      <View key={name} style={styles.field}>
        {isPassword ? (
          <PasswordField {...common} isNew toggleTestID={buttonTestID} />
        ) : (
          <ClearableField {...common} {...kind} onClear={() => onClear(name)} clearTestID={buttonTestID} />
        )}
        {errors[name] ? (
          <AnnouncedText style={styles.error} testID={`auth.registration.error.${i + 1}`}>
            {errors[name]}
          </AnnouncedText>
        ) : null}
      </View>
    );
  });
};

const styles = StyleSheet.create({
  field: {width: '100%', marginTop: 8},
  error: {marginTop: 4, fontSize: 13, lineHeight: 17, color: AppConfig.colors.error},
});
