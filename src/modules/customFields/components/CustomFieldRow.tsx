import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {isUnanswered, readAnswer} from '#/ui-kit/poll/answers';
import {answerText, yesOrNo} from '#/ui-kit/poll/answerText';
import {isCalendarDay} from '#/ui-kit/poll/questions';
import {TitledListItem} from '#/ui-kit/rows/TitledListItem';
import {Text} from '#/ui-kit/Text';

import {toQuestion} from '../fields';
import type {CustomField} from '../types';

/** A custom field's label and its formatted value. */
export const CustomFieldRow = ({field}: {field: CustomField}) => (
  <TitledListItem>
    <Text numberOfLines={3} style={styles.label}>
      {field.label}
    </Text>
    <FieldValue field={field} />
  </TitledListItem>
);

const FieldValue = ({field}: {field: CustomField}) => {
  const question = toQuestion(field);
  const {value, data_type, html_type, default_currency_symbol} = question;
  if (isUnanswered(value)) return null;

  if (data_type === 'Date') {
    const date = String(value);
    return (
      <TimeRow
        startDate={isCalendarDay(question) ? date.slice(0, 10) : date}
        dateFormat={field.date_format || 'L'}
        timeFormat={field.time_format}
      />
    );
  }
  if (data_type === 'Boolean') return <Text style={styles.value}>{yesOrNo(value)}</Text>;

  const text = answerText({...question, default_currency_symbol: ''}, readAnswer(question, value));
  if (data_type === 'Link' && html_type === 'Link') {
    return (
      <Text accessibilityRole="link" onPress={() => void openAddress(text)} style={[styles.value, styles.link]}>
        {text}
      </Text>
    );
  }
  const isAmount = data_type === 'Money' && text !== '' && !Number.isNaN(Number(text));
  return <Text style={styles.value}>{isAmount ? `${default_currency_symbol ?? ''}${text}` : text}</Text>;
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  label: {marginBottom: 4, fontSize: 13, color: colors.textFieldLabel},
  value: {fontSize: 15, lineHeight: 20, color: colors.primaryText},
  link: {color: colors.link},
});
