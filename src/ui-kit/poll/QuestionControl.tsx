import {StyleSheet, View, type KeyboardTypeOptions} from 'react-native';

import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSet, sameId} from '#/core/utils/values';
import {FormField} from '#/ui-kit/form/FormField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';

import {getLabelOfSelectedOption, normalizeValue, optionsOf, valueOf} from './answers';
import {questionText, yesOrNo} from './answerText';
import {PollDateQuestion} from './PollDateQuestion';
import {isDateKind, isSeveralOfMany, isTextKind, isYesOrNo} from './questions';
import type {PollAnswer, PollQuestion} from './types';

export type QuestionControlProps = {
  question: PollQuestion;
  answer: PollAnswer;
  onChange: (answer: PollAnswer) => void;
  hasError?: boolean;
  /** The label of a field among others. Missing if the question is shown above the field, on its own page. */
  label?: string;
};

/** The control to answer a question with, depending on its kind. Nothing is rendered for an unknown kind. */
export const QuestionControl = (props: QuestionControlProps) => {
  const {question, answer, onChange, hasError, label} = props;
  const {html_type} = question;
  const touch = (value: PollAnswer) => onChange(normalizeValue(answer, value, html_type));

  // An open keyboard can't change its type, so a field with another type has to be a new one.
  if (isTextKind(html_type)) return <TextAnswer key={keyboardFor(question)} {...props} />;
  if (html_type === 'Select' || html_type === 'Autocomplete-Select') return <SelectAnswer {...props} />;
  if (isDateKind(html_type)) {
    return (
      <PollDateQuestion
        question={question}
        date={Number(answer) || 0}
        onChange={onChange}
        hasError={hasError}
        label={label}
      />
    );
  }
  if (isSeveralOfMany(html_type)) {
    const chosen = [answer ?? []].flat();
    return optionsOf(question).map(({value, label: title}) => (
      <CheckboxRow
        key={value}
        id={value}
        title={title}
        checked={chosen.some((one) => sameId(one, value))}
        onPress={(id) => touch(String(id))}
      />
    ));
  }
  if (html_type !== 'Radio') return null;
  const choices = isYesOrNo(question)
    ? Object.values(question.options ?? [])
        .map((option) => String(valueOf(option)))
        .map((value) => ({value, title: yesOrNo(value)}))
    : optionsOf(question).map(({value, label: title}) => ({value: String(value), title}));
  return (
    <View role="radiogroup" aria-label={questionText(question)}>
      {choices.map(({value, title}) => (
        <RadioButtonRow key={value} id={value} title={title} checked={sameId(answer, value)} onPress={touch} />
      ))}
    </View>
  );
};

/** Android's numeric keyboard has a minus and a point, unlike that of iOS. */
const numbers: KeyboardTypeOptions = DeviceMetrics.isIOS ? 'numbers-and-punctuation' : 'numeric';
const keyboards: Record<string, KeyboardTypeOptions | undefined> = {
  Int: numbers,
  Float: numbers,
  Money: numbers,
  Link: 'url',
};

const keyboardFor = ({data_type = ''}: PollQuestion) => keyboards[data_type];

const TextAnswer = ({question, answer, onChange, hasError, label}: QuestionControlProps) => {
  const {html_type} = question;
  const hasLines = html_type === 'TextArea' || html_type === 'RichTextEditor';
  return (
    <FormField
      label={label}
      accessibilityLabel={questionText(question)}
      placeholder={label ? undefined : t('petitions.petition.textPlaceholder')}
      value={String(answer ?? '')}
      onChangeText={onChange}
      error={hasError}
      multiline={hasLines || !label}
      submitBehavior={hasLines ? 'newline' : 'blurAndSubmit'}
      keyboardType={keyboardFor(question)}
      style={styles.field}
      testID={`QuestionControl.${question.name}`}
    />
  );
};

const SelectAnswer = ({question, answer, onChange, hasError, label}: QuestionControlProps) => {
  const options = optionsOf(question);
  if (!options.length) return null;
  const offered = label ? options : options.filter(({is_active}) => isSet(is_active));
  const filledLabel = answer ? t('petitions.petition.textPlaceholder') : '';
  // On Android, the picker's label is only for screen readers.
  const ownLabel = DeviceMetrics.isAndroid ? questionText(question) : filledLabel;
  const none =
    question.title === 'Gender' && label ? 'Select gender' : t('customFields.customeFieldsForm.select.emptyType');
  return (
    <View style={styles.field}>
      <TypesPickerField
        fieldLabel={label ?? ownLabel}
        fieldValue={getLabelOfSelectedOption(question.options, answer)}
        placeholder={none}
        selectedValue={answer}
        renderOptions={optionsWithNone(
          none,
          offered.map(({value, label: title = ''}) => ({value, label: title})),
        )}
        onValueChange={onChange}
        error={hasError}
        testID={`QuestionControl.${question.name}`}
      />
    </View>
  );
};

const styles = StyleSheet.create({field: {marginHorizontal: 16}});
