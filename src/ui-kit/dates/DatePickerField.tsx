import {StyleSheet, View} from 'react-native';

import {DateUtils} from '#/core/utils/DateUtils';
import {ClearButton} from '#/ui-kit/buttons/ClearButton';
import {FieldFace} from '#/ui-kit/inputs/FieldFace';

import {DateFieldRow, dateText} from './DateFieldRow';

type DatePickerFieldProps = {
  startDateTitle?: string;
  endDateTitle?: string;
  /** In milliseconds. 0 shows an empty field, null or undefined no field. */
  startDate?: number | null;
  endDate?: number | null;
  startClearButtonFlag?: boolean;
  endClearButtonFlag?: boolean;
  onStartDatePress?: () => void;
  onEndDatePress?: () => void;
  onStartDateFieldClearPress?: () => void;
  onEndDateFieldClearPress?: () => void;
  testID?: string;
};

/** Shows a range of dates, or a single one, in a filter. The screen opens a `DateTimePicker` to change it. */
export const DatePickerField = (props: DatePickerFieldProps) => {
  const {testID} = props;
  return (
    <DateFieldRow>
      <Side
        title={props.startDateTitle}
        date={props.startDate}
        canClear={props.startClearButtonFlag}
        onPress={props.onStartDatePress}
        onClearPress={props.onStartDateFieldClearPress}
        testID={testID && `${testID}.start`}
      />
      <Side
        title={props.endDateTitle}
        date={props.endDate}
        canClear={props.endClearButtonFlag}
        onPress={props.onEndDatePress}
        onClearPress={props.onEndDateFieldClearPress}
        testID={testID && `${testID}.end`}
      />
      {/* Keeps a single date at half the width. */}
      {(props.startDate == null) !== (props.endDate == null) && <View style={styles.side} />}
    </DateFieldRow>
  );
};

type SideProps = {
  title?: string;
  date?: number | null;
  canClear?: boolean;
  onPress?: () => void;
  onClearPress?: () => void;
  testID?: string;
};

const Side = ({title, date, canClear, onPress, onClearPress, testID}: SideProps) => {
  if (date === null || date === undefined) return null;
  return (
    <View style={styles.side}>
      <FieldFace
        label={title}
        value={date === 0 ? '' : DateUtils.formatDate(date, 'L')}
        onPress={onPress}
        inputStyle={dateText}
        testID={testID}
      />
      {canClear && (
        <ClearButton label={title} onPress={onClearPress} style={styles.clear} testID={testID && `${testID}.clear`} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  side: {flex: 1},
  clear: {position: 'absolute', right: 0, bottom: -2},
});
