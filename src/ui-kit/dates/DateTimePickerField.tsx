import {StyleSheet, View} from 'react-native';

import {DateUtils} from '#/core/utils/DateUtils';
import {ClearButton} from '#/ui-kit/buttons/ClearButton';
import {FieldFace} from '#/ui-kit/inputs/FieldFace';

import {DateFieldRow, dateText} from './DateFieldRow';

type DateTimePickerFieldProps = {
  dateTitle?: string;
  timeTitle?: string;
  /** A `Date` or milliseconds. 0, null or undefined leaves the fields empty. */
  date?: Date | number | null;
  /** A display pattern, or one of the CRM's date codes. */
  dateFormat?: string | null;
  /** Any truthy value shows a time field beside the date. */
  timeFormat?: unknown;
  showTimeField?: boolean;
  error?: unknown;
  disabled?: boolean;
  clearButtonFlag?: unknown;
  onDateFieldPress?: () => void;
  onTimeFieldPress?: () => void;
  onTimeFieldClearPress?: () => void;
  testID?: string;
};

/** Shows a date and time in a form. The screen opens a `DateTimePicker` to change them. */
export const DateTimePickerField = (props: DateTimePickerFieldProps) => {
  const {dateTitle, timeTitle, date, dateFormat, timeFormat, showTimeField = true, error, disabled, testID} = props;
  const field = {error, disabled, inputStyle: dateText};
  return (
    <DateFieldRow>
      <FieldFace
        {...field}
        label={dateTitle}
        value={date ? DateUtils.formatDate(date, dateFormat) : ''}
        onPress={props.onDateFieldPress}
        testID={testID && `${testID}.date`}
        style={styles.column}
      />
      {!!timeFormat && (
        // Keep the column while the time is hidden, so that the date doesn't become wider.
        <View style={styles.column}>
          {showTimeField && (
            <FieldFace
              {...field}
              label={timeTitle}
              value={date ? DateUtils.formatDate(date, 'LT') : ''}
              onPress={props.onTimeFieldPress}
              testID={testID && `${testID}.time`}
            />
          )}
        </View>
      )}
      {!!props.clearButtonFlag && !disabled && (
        <ClearButton
          label={dateTitle}
          onPress={props.onTimeFieldClearPress}
          style={styles.clear}
          testID={testID && `${testID}.clear`}
        />
      )}
    </DateFieldRow>
  );
};

const styles = StyleSheet.create({
  column: {flex: 1},
  clear: {marginLeft: -8, marginBottom: -2},
});
