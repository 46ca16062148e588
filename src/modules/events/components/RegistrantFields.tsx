import {useRef} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {ClearableField} from '#/ui-kit/form/ClearableField';
import {personFields} from '#/ui-kit/form/personFields';
import type {InputHandle, TextInputProps} from '#/ui-kit/inputs/TextInput';

import type {Registration} from '../actions';
import type {RegistrantField} from '../registrant';

type FieldEntry = {name: RegistrantField; label: MessageKey; kind: TextInputProps};

const fields: FieldEntry[] = [
  {name: 'firstName', label: 'events.register.fieldLables.firstName', kind: personFields.firstName},
  {name: 'secondName', label: 'events.register.fieldLables.secondName', kind: personFields.lastName},
  {name: 'email', label: 'events.register.fieldLables.email', kind: personFields.email},
];

type RegistrantFieldsProps = {
  registrant: Registration;
  /** The field with a mistake. */
  errorField?: RegistrantField;
  editable: boolean;
  onChange: (name: RegistrantField, value: string) => void;
};

/** Name and email address of the person who registers. */
export const RegistrantFields = ({registrant, errorField, editable, onChange}: RegistrantFieldsProps) => {
  const inputs = useRef<(InputHandle | null)[]>([]);
  return fields.map(({name, label, kind}, i) => {
    const isLast = i === fields.length - 1;
    return (
      <ClearableField
        key={name}
        {...kind}
        label={t(label)}
        value={registrant[name]}
        onChangeText={(value) => onChange(name, value)}
        onClear={editable ? () => onChange(name, '') : undefined}
        error={errorField === name}
        errorColor={AppConfig.colors.error}
        editable={editable}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType={isLast ? 'done' : 'next'}
        submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
        onSubmitEditing={isLast ? undefined : () => inputs.current[i + 1]?.focus()}
        inputRef={(input) => {
          inputs.current[i] = input;
        }}
        style={styles.field}
        testID={`EventRegistration.${name}`}
      />
    );
  });
};

const styles = StyleSheet.create({field: {marginTop: 8, marginHorizontal: 16}});
