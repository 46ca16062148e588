import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {DatePickerField} from '#/ui-kit/dates/DatePickerField';
import {DateTimePicker} from '#/ui-kit/dates/DateTimePicker';

/** In milliseconds, 0 if no date is set. */
type Dates = {start: number; end: number};

type DateRangeProps = Dates & {
  onChange: (dates: Dates) => void;
  /** Whether to hide the last day. It still limits the first one. */
  isStartOnly?: boolean;
  /** The fields are `<testID>.start` and `<testID>.end`. */
  testID?: string;
};

const DAY = 86_400_000;

/** A filter's first and last day, at least one day apart. Each can be cleared. */
export const DateRange = ({start, end, onChange, isStartOnly = false, testID}: DateRangeProps) => {
  const [picked, setPicked] = useState<keyof Dates | null>(null);
  const dates = {start, end};
  const startTitle = t('events.filter.startDate');
  const endTitle = t('events.filter.endDate');
  const change = (side: keyof Dates, date: number) => onChange({...dates, [side]: date});

  return (
    <>
      <DatePickerField
        startDateTitle={startTitle}
        endDateTitle={isStartOnly ? undefined : endTitle}
        startDate={start}
        endDate={isStartOnly ? null : end}
        startClearButtonFlag={start !== 0}
        endClearButtonFlag={end !== 0}
        onStartDatePress={() => setPicked('start')}
        onEndDatePress={() => setPicked('end')}
        onStartDateFieldClearPress={() => change('start', 0)}
        onEndDateFieldClearPress={() => change('end', 0)}
        testID={testID}
      />
      <DateTimePicker
        isVisible={picked !== null}
        title={picked === 'end' ? endTitle : startTitle}
        date={picked && dates[picked]}
        minimumDate={picked === 'end' && start ? new Date(start + DAY) : undefined}
        maximumDate={picked === 'start' && end ? new Date(end - DAY) : undefined}
        onConfirm={(date) => {
          if (picked) change(picked, date.getTime());
          setPicked(null);
        }}
        onCancel={() => setPicked(null)}
      />
    </>
  );
};
