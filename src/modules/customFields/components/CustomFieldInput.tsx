import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {isDateKind, isTextKind} from '#/ui-kit/poll/answers';
import {answerText} from '#/ui-kit/poll/answerText';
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

/** Returns what a field shows in place of an input; undefined if it has an input. */
const textInstead = (question: FieldQuestion, answer: PollAnswer) => {
  const isEmpty = (kind: string) => question.html_type === kind && !question.options?.length;
  if (!isSupported(question) || isEmpty('Autocomplete-Select')) return t('customFields.customeFieldsForm.notSupported');
  // No disabled input: keyboards could still change it.
  if (question.isReadOnly) return answerText(question, answer);
  return isEmpty('Select') ? t('customFields.customeFieldsForm.select.noData') : undefined;
};

/** A custom field in a form, with its label. */
export const CustomFieldInput = ({question, answer, onChange, error}: CustomFieldInputProps) => {
  const {html_type, title} = question;
  const text = textInstead(question, answer);
  const hasInput = text === undefined;
  // Android's picker has no room for a label.
  const isNamedPicker = html_type === 'Select' && DeviceMetrics.isIOS;
  const namesItself = hasInput && (isTextKind(html_type) || isDateKind(html_type) || isNamedPicker);
  return (
    <View>
      {!namesItself && (
        <View style={styles.title}>
          <FieldTitle>{title}</FieldTitle>
        </View>
      )}
      {hasInput ? (
        <QuestionControl
          question={question}
          answer={answer}
          onChange={onChange}
          hasError={Boolean(error)}
          label={title}
        />
      ) : (
        <Text style={styles.text}>{text}</Text>
      )}
      {error !== undefined && <QuestionMessages field={title} messages={[error]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  title: {paddingHorizontal: 16},
  text: {marginTop: 4, paddingHorizontal: 16, fontSize: 15, color: AppConfig.colors.textFieldLabel},
});
