/*
 * Shows one timestamp as a date and a time, with a single picker to change either. `openPicker`
 * holds the part that was pressed, which sets the picker's mode and title, and is null while the
 * picker is closed. The parent owns `date` and gets each new value through `onChange`.
 */
import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {DateTimePicker, type DateMode} from '#/ui-kit/dates/DateTimePicker';
import {DateTimePickerField} from '#/ui-kit/dates/DateTimePickerField';

type StartFieldProps = {
  /** Milliseconds since 1970; 0 for none. */
  date: number;
  onChange: (date: number) => void;
  error?: boolean;
  testID?: string;
};

/** A field for the date and time at which something starts. */
export const StartField = ({date, onChange, error, testID}: StartFieldProps) => {
  const [openPicker, setOpenPicker] = useState<DateMode | null>(null);
  const [dateTitle, timeTitle] = [t('events.filter.startDate'), t('events.filter.startTime')];
  return (
    <>
      <DateTimePickerField
        dateTitle={dateTitle}
        timeTitle={timeTitle}
        date={date}
        dateFormat="yy-mm-dd"
        timeFormat="2"
        error={error}
        clearButtonFlag={date !== 0}
        onDateFieldPress={() => setOpenPicker('date')}
        onTimeFieldPress={() => setOpenPicker('time')}
        onTimeFieldClearPress={() => onChange(0)}
        testID={testID}
      />
      <DateTimePicker
        title={openPicker === 'time' ? timeTitle : dateTitle}
        isVisible={openPicker !== null}
        mode={openPicker ?? 'date'}
        date={date}
        onConfirm={(chosen) => {
          // Replaces the whole timestamp, whichever part was picked. Clearing sends 0 instead,
          // which empties date and time together.
          onChange(chosen.getTime());
          setOpenPicker(null);
        }}
        onCancel={() => setOpenPicker(null)}
      />
    </>
  );
};
