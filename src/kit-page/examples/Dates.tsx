/*
 * Shows dates and times as titles, rows, form fields and in the picker. Most examples pass fixed
 * dates around 5 March 2027, either as text without a time zone or as a timestamp. The picker's
 * three modes share one small component, which holds the chosen date and whether the picker is
 * open. A confirmed date flows back into the button's title, which makes the result visible.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {StandalonePage} from '#/testing/StandalonePage';
import {Button} from '#/ui-kit/buttons/Button';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {DatePickerField} from '#/ui-kit/dates/DatePickerField';
import type {DateMode} from '#/ui-kit/dates/DateTimePicker';
import {DateTimePicker} from '#/ui-kit/dates/DateTimePicker';
import {DateTimePickerField} from '#/ui-kit/dates/DateTimePickerField';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {TitleDay} from '#/ui-kit/dates/TitleDay';
import {TitleRow} from '#/ui-kit/rows/TitleRow';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Months count from 0, so this is 5 March 2027, 10:00 UTC. Texts made from it follow the device's
 * time zone.
 */
const day = Date.UTC(2027, 2, 5, 10);

/**
 * Confirming and cancelling both close the picker, but only confirming changes the date.
 */
const PickedDate = ({mode, isOpenAtFirst = false}: {mode: DateMode; isOpenAtFirst?: boolean}) => {
  const [date, setDate] = useState<number>(day);
  // The prop is read on the first render only; afterwards the button and the picker's callbacks
  // decide.
  const [isVisible, setIsVisible] = useState(isOpenAtFirst);
  return (
    <StandalonePage>
      <Button title={new Date(date).toLocaleString()} onPress={() => setIsVisible(true)} />
      <DateTimePicker
        mode={mode}
        isVisible={isVisible}
        date={date}
        onConfirm={(picked) => {
          // The picker hands over a Date, while the state holds milliseconds, hence the
          // conversion.
          setIsVisible(false);
          setDate(picked.getTime());
        }}
        onCancel={() => setIsVisible(false)}
      />
    </StandalonePage>
  );
};

/**
 * The first entry is half an hour before midnight, where an unwanted shift between time zones
 * would show as the wrong day.
 */
export const examples: Example[] = [
  {name: 'TitleDay', Component: () => <TitleDay date="2027-03-05 23:30:00" />},
  {name: 'TitleRow', Component: () => <TitleRow title={samples.longText} startDate="2027-03-05 10:00:00" />},
  {name: 'ClockText', Component: () => <ClockText text="03/05/2027 - 03/04/2028" style={{padding: 16}} />},
  {
    name: 'TimeRow',
    // The end is given as a date on the next day, as a duration of 90, or not at all.
    Component: () => (
      <View style={{paddingHorizontal: 16}}>
        <TimeRow startDate="2027-03-05 10:00:00" endDate="2027-03-06 12:00:00" />
        <TimeRow startDate="2027-03-05 10:00:00" duration={90} isExpiredDate showPadding />
        <TimeRow startDate="2027-03-05 10:00:00" dateFormat="L" showPadding />
      </View>
    ),
  },
  {
    name: 'DateTimePickerField',
    // The first field gets 0, which is falsy and yet a valid timestamp, so the field has to decide
    // what it means. The last two pass no time title, one with an error and one disabled.
    Component: () => (
      <View style={{paddingHorizontal: 16}}>
        <DateTimePickerField
          dateTitle="Start date"
          timeTitle="Time"
          date={0}
          timeFormat="1"
          onDateFieldPress={nothing}
        />
        <DateTimePickerField
          dateTitle={samples.longWord}
          timeTitle="Uhrzeit"
          date={day}
          dateFormat="L"
          timeFormat="1"
          clearButtonFlag
        />
        <DateTimePickerField dateTitle="Birthday" date={day} error="Required" clearButtonFlag />
        <DateTimePickerField dateTitle="Disabled" date={day} dateFormat="yy-mm-dd" disabled clearButtonFlag />
      </View>
    ),
  },
  {
    name: 'DatePickerField',
    // An end date of 0 in the first field differs from the second, which leaves out the end and
    // its title altogether.
    Component: () => (
      <View style={{paddingHorizontal: 16}}>
        <DatePickerField startDateTitle="From" endDateTitle="To" startDate={day} endDate={0} startClearButtonFlag />
        <DatePickerField startDateTitle="Член організації з" startDate={day} startClearButtonFlag />
      </View>
    ),
  },
  {name: 'DateTimePicker, date', height: 360, Component: () => <PickedDate mode="date" isOpenAtFirst />},
  {name: 'DateTimePicker, time', height: 360, Component: () => <PickedDate mode="time" />},
  {name: 'DateTimePicker, both', height: 360, Component: () => <PickedDate mode="datetime" />},
];
