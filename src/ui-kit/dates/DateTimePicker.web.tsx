import dayjs from 'dayjs';
import type {CSSProperties} from 'react';

import {AppConfig} from '#/core/config/AppConfig';

import {DateSheet, firstDate, titleOf, type DateMode, type DateTimePickerProps} from './DateSheet';

export type {DateMode, DateTimePickerProps} from './DateSheet';

/** The type of the input field for each mode, and the format of its value. */
const fields: Record<DateMode, {type: string; pattern: string}> = {
  date: {type: 'date', pattern: 'YYYY-MM-DD'},
  time: {type: 'time', pattern: 'HH:mm'},
  datetime: {type: 'datetime-local', pattern: 'YYYY-MM-DDTHH:mm'},
};

/** Parses the field's value. A field for only the date or the time keeps the other part of `before`. */
const read = (text: string, mode: DateMode, before: Date): Date | null => {
  const whole = {
    date: `${text}T${dayjs(before).format('HH:mm:ss')}`,
    time: `${dayjs(before).format('YYYY-MM-DD')}T${text}`,
    datetime: text,
  }[mode];
  const date = dayjs(whole);
  return text && date.isValid() ? date.toDate() : null;
};

/** Lets the user choose a date, a time or both, with the browser's own field. */
export const DateTimePicker = (props: DateTimePickerProps) => {
  const {mode = 'date', minimumDate, maximumDate} = props;
  const {type, pattern} = fields[mode];
  const limit = (date?: Date) => (date && mode !== 'time' ? dayjs(date).format(pattern) : undefined);
  const before = firstDate(props);

  return (
    <DateSheet
      {...props}
      renderPicker={(date, onChange) => (
        <input
          type={type}
          // Uncontrolled: setting the value after each key would erase a half-typed date.
          defaultValue={date ? dayjs(date).format(pattern) : ''}
          min={limit(minimumDate)}
          max={limit(maximumDate)}
          onChange={(event) => onChange(read(event.target.value, mode, before))}
          aria-label={titleOf(props)}
          data-testid="DateTimePicker.input"
          style={fieldStyle}
        />
      )}
    />
  );
};

const fieldStyle: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 12px',
  border: `1px solid ${AppConfig.colors.sectionBorder}`,
  borderRadius: 4,
  background: 'transparent',
  color: AppConfig.colors.primaryText,
  fontFamily: AppConfig.fonts.family,
  fontSize: 18,
};
