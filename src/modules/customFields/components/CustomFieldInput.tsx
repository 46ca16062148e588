import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {isDateKind, isTextKind} from '#/ui-kit/poll/answers';
import {QuestionControl} from '#/ui-kit/poll/QuestionControl';
import {QuestionMessages} from '#/ui-kit/poll/QuestionMessages';
import type {PollAnswer} from '#/ui-kit/poll/types';
import {Text} from '#/ui-kit/Text';

import {isSupported, type FieldQuestion} from '../fields';

type CustomFieldInputProps = {
  question: FieldQuestion;
  answer: PollAnswer;
  onChange: (answer: PollAnswer) => void;
  error?: string;
};

/** The input for a custom field, with its label. */
export const CustomFieldInput = ({question, answer, onChange, error}: CustomFieldInputProps) => {
  const {html_type, title, options, isReadOnly} = question;
  const isEmpty = (kind: string) => html_type === kind && !options?.length;
  const note = () => {
    if (!isSupported(question) || isEmpty('Autocomplete-Select')) {
      return t('customFields.customeFieldsForm.notSupported');
    }
    return isEmpty('Select') ? t('customFields.customeFieldsForm.select.noData') : null;
  };
  const instead = note();
  // Android's picker has no room for a label.
  const isNamedPicker = html_type === 'Select' && DeviceMetrics.isIOS;
  const namesItself = !instead && (isTextKind(html_type) || isDateKind(html_type) || isNamedPicker);
  return (
    <View style={isReadOnly && styles.readOnly} pointerEvents={isReadOnly ? 'none' : 'auto'} aria-disabled={isReadOnly}>
      {!namesItself && (
        <View style={styles.title}>
          <FieldTitle>{title}</FieldTitle>
        </View>
      )}
      {instead ? (
        <Text style={styles.note}>{instead}</Text>
      ) : (
        <QuestionControl
          question={question}
          answer={answer}
          onChange={onChange}
          hasError={Boolean(error)}
          label={title}
        />
      )}
      {error !== undefined && <QuestionMessages field={title} messages={[error]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  readOnly: {opacity: 0.5},
  title: {paddingHorizontal: 16},
  note: {marginTop: 4, paddingHorizontal: 16, fontSize: 15, color: AppConfig.colors.textFieldLabel},
});
