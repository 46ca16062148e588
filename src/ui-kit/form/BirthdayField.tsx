/*
 * Lets the user choose a birthday: a press on the field opens a date picker, and confirming it
 * passes the day to the parent through `onChange`. The parent owns the day, so a new one shows
 * only once it comes back as `day`. The only state kept here is whether the picker is open.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {DateTimePicker} from '#/ui-kit/dates/DateTimePicker';
import {FieldFace} from '#/ui-kit/inputs/FieldFace';
import {fieldTextStyle} from '#/ui-kit/inputs/TextInput';

type BirthdayFieldProps = {
  /** A calendar day, "1990-03-14"; empty for none. */
  day: string;
  onChange: (day: string) => void;
  /**
   * The first day that the picker accepts. The last one is the current day, whatever is passed
   * here.
   */
  earliest?: Date;
  error?: unknown;
};

export const BirthdayField = ({day, onChange, earliest, error}: BirthdayFieldProps) => {
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <FieldFace
        label={t('contacts.userProfile.birthday')}
        value={day && DateUtils.formatDate(day, 'L')}
        error={error}
        onPress={() => setIsChoosing(true)}
        inputStyle={fieldTextStyle}
        style={styles.face}
        testID="edit.userProfile.birthday"
      />
      <View testID="EditIndividualScreen.BirthdayPicker">
        <DateTimePicker
          title={t('contacts.userProfile.birthday')}
          isVisible={isChoosing}
          // `new Date('1990-03-14')` would be midnight in UTC, which is another day in some time zones.
          date={day ? new Date(DateUtils.timestampFromServerDate(day)) : undefined}
          minimumDate={earliest}
          maximumDate={new Date()}
          onConfirm={(date) => {
            // Turns the picked date back into the format of `day`, without a time: 14 March 1990
            // becomes "1990-03-14".
            onChange(DateUtils.formatDate(date, 'YYYY-MM-DD'));
            setIsChoosing(false);
          }}
          onCancel={() => setIsChoosing(false)}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({face: {marginVertical: 8}});
