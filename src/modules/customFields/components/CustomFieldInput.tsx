import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {answerText} from '#/ui-kit/poll/answerText';
import {QuestionField} from '#/ui-kit/poll/QuestionField';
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
  const text = textInstead(question, answer);
  if (text === undefined) {
    return (
      <QuestionField question={question} answer={answer} onChange={onChange} messages={error ? [error] : undefined} />
    );
  }
  return (
    <View style={styles.field}>
      <FieldTitle>{question.title}</FieldTitle>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  field: {paddingHorizontal: 16},
  text: {marginTop: 4, marginBottom: 8, fontSize: 15, color: AppConfig.colors.textFieldLabel},
});
