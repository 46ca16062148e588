import dayjs from 'dayjs';
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useWindowSize} from '#/platform/device';
import {Sheet} from '#/ui-kit/sheets/Sheet';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

export type DateMode = 'date' | 'time' | 'datetime';

export type DateTimePickerProps = {
  title?: string;
  mode?: DateMode;
  isVisible: boolean;
  /**
   * The initial date, as a `Date` or in milliseconds. Default: now. Filters use 0 for "none", so a value that may be 1
   * January 1970 has to be passed as a `Date`.
   */
  date?: Date | number | null;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** The initial date, moved inside the limits so that it can be confirmed unchanged. */
export const firstDate = ({date, minimumDate, maximumDate}: DateTimePickerProps): Date => {
  const first = date ? new Date(date) : new Date();
  if (minimumDate && first < minimumDate) return minimumDate;
  return maximumDate && first > maximumDate ? maximumDate : first;
};

/** Returns the date moved inside the limits, or null if its whole day (with a time: its minute) is outside. */
const withinLimits = (date: Date, mode: DateMode, minimum?: Date, maximum?: Date): Date | null => {
  const unit = mode === 'date' ? 'day' : 'minute';
  if (minimum && date < minimum) return dayjs(date).isSame(minimum, unit) ? minimum : null;
  if (maximum && date > maximum) return dayjs(date).isSame(maximum, unit) ? maximum : null;
  return date;
};

type DateSheetProps = DateTimePickerProps & {
  /** Renders the control for choosing. It calls `onChange` with null while its content isn't a valid date. */
  renderPicker: (date: Date | null, onChange: (date: Date | null) => void) => ReactNode;
};

export const titleOf = ({title, mode}: DateTimePickerProps) =>
  title || t(mode === 'time' ? 'datetime.picker.timeTitle' : 'datetime.picker.dateTitle');

/** A sheet for choosing a date, with one card for the choice and another one to cancel. */
export const DateSheet = (props: DateSheetProps) => (
  <Sheet
    isVisible={props.isVisible}
    onClose={props.onCancel}
    label={titleOf(props)}
    style={styles.sheet}
    testID="DateTimePicker"
  >
    <DateChoice {...props} />
    <Touchable
      onPress={props.onCancel}
      testID="DateTimePicker.cancel"
      accessibilityLabel={t('datetime.picker.cancel')}
      style={styles.cancel}
    >
      <Text style={styles.button}>{t('datetime.picker.cancel')}</Text>
    </Touchable>
  </Sheet>
);

const DateChoice = (props: DateSheetProps) => {
  const {mode = 'date', minimumDate, maximumDate, onConfirm, renderPicker} = props;
  const [chosen, setChosen] = useState<Date | null>(() => firstDate(props));
  const result = chosen && withinLimits(chosen, mode, minimumDate, maximumDate);
  const {width} = useWindowSize();
  const isNarrow = mode === 'datetime' && width <= 320;

  return (
    <View style={styles.card}>
      <Text style={styles.title} accessibilityRole="header">
        {titleOf(props)}
      </Text>
      <View style={[styles.content, isNarrow && styles.narrow]}>{renderPicker(chosen, setChosen)}</View>
      <Touchable
        onPress={() => result && onConfirm(result)}
        disabled={!result}
        testID="DateTimePicker.confirm"
        accessibilityLabel={t('datetime.picker.confirm')}
        style={[styles.confirm, !result && styles.disabled]}
      >
        <Text style={styles.button}>{t('datetime.picker.confirm')}</Text>
      </Touchable>
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  sheet: {maxHeight: '90%', marginHorizontal: 10, paddingBottom: 8, backgroundColor: 'transparent'},
  card: {marginBottom: 8, borderRadius: 12, backgroundColor: '#ffffff', overflow: 'hidden'},
  title: {paddingTop: 16, textAlign: 'center', fontSize: fonts.title, color: colors.primaryText},
  content: {padding: 16},
  narrow: {paddingHorizontal: 4},
  confirm: {borderTopWidth: 0.5, borderTopColor: '#ddd', padding: 10},
  cancel: {borderRadius: 12, padding: 10, backgroundColor: '#ffffff'},
  button: {textAlign: 'center', fontSize: 24, fontWeight: 'normal', color: colors.main},
  disabled: {opacity: 0.4},
});
