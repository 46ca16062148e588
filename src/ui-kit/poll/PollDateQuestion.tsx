import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Id} from '#/core/utils/values';
import {DateTimePicker, type DateMode} from '#/ui-kit/dates/DateTimePicker';
import {DateTimePickerField} from '#/ui-kit/dates/DateTimePickerField';

import {FIRST_INSTANT, isCalendarDay} from './questions';
import type {PollQuestion} from './types';

type PollDateQuestionProps = {
  question: PollQuestion;
  /** In milliseconds, 0 for no date. */
  date: number;
  onChange: (date: number) => void;
  hasError?: boolean;
  label?: string;
};

/** Returns the date this many years from today. Without a number, there is no limit. */
const inYears = (years: Id | undefined, direction: 1 | -1) =>
  years === undefined || years === null || years === ''
    ? undefined
    : dayjs()
        .add(direction * Number(years), 'year')
        .toDate();

/** The fields for a date and, if the question requires one, a time. */
export const PollDateQuestion = ({question, date, onChange, hasError, label = 'Date'}: PollDateQuestionProps) => {
  const [open, setOpen] = useState<DateMode | null>(null);
  const choose = (chosen: number) => {
    setOpen(null);
    onChange(chosen);
  };
  return (
    <View style={styles.field}>
      <DateTimePickerField
        dateTitle={label}
        timeTitle="Time"
        date={date}
        dateFormat={question.date_format || 'L'}
        timeFormat={!isCalendarDay(question)}
        error={hasError}
        clearButtonFlag={date}
        onDateFieldPress={() => setOpen('date')}
        onTimeFieldPress={() => setOpen('time')}
        onTimeFieldClearPress={() => choose(0)}
        testID="PollDateQuestion"
      />
      <DateTimePicker
        mode={open ?? 'date'}
        isVisible={open !== null}
        date={date}
        minimumDate={inYears(question.start_date_years, -1)}
        maximumDate={inYears(question.end_date_years, 1)}
        onConfirm={(chosen) => choose(chosen.getTime() || FIRST_INSTANT)}
        onCancel={() => setOpen(null)}
      />
    </View>
  );
};

const styles = StyleSheet.create({field: {paddingHorizontal: 16}});
