import PlatformPicker, {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent, useState} from 'react';

import {catalogue} from '#/core/i18n/catalogue';
import {t} from '#/core/i18n/t';
import {useScreenVisible} from '#/core/navigation/hooks';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {expectSecondTap} from '#/platform/secondTap';

import {DateSheet, firstDate, type DateTimePickerProps} from './DateSheet';

export type {DateMode, DateTimePickerProps} from './DateSheet';

/** Lets the user choose a date, a time or both: in a sheet with wheels on iOS, in the system's dialogs on Android. */
export const DateTimePicker = (props: DateTimePickerProps) => {
  // Android's dialog would stay on top of anything that covers the page.
  const isPageVisible = useScreenVisible();
  if (DeviceMetrics.isAndroid) return props.isVisible && isPageVisible ? <AndroidDialog {...props} /> : null;

  const {mode = 'date', minimumDate, maximumDate} = props;
  return (
    <DateSheet
      {...props}
      renderPicker={(date, onChange) => (
        <PlatformPicker
          value={date ?? new Date()}
          mode={mode}
          display="spinner"
          themeVariant="light"
          locale={catalogue.locale}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onValueChange={(_event, chosen) => onChange(chosen)}
        />
      )}
    />
  );
};

type AndroidStep = 'date' | 'time';

/** Android has separate dialogs for date and time. For both, they open one after the other. */
const AndroidDialog = (props: DateTimePickerProps) => {
  const {mode = 'date', minimumDate, maximumDate, onConfirm, onCancel} = props;
  const [{step, value}, setQuestion] = useState(() => ({
    step: (mode === 'time' ? 'time' : 'date') as AndroidStep,
    value: firstDate(props),
  }));

  const open = useEffectEvent((onAnswer: (chosen: Date) => void, onDismiss: () => void) =>
    DateTimePickerAndroid.open({
      mode: step,
      value,
      minimumDate,
      maximumDate,
      is24Hour: uses24Hours(),
      positiveButton: {label: t('datetime.picker.confirm')},
      negativeButton: {label: t('datetime.picker.cancel')},
      onValueChange: (_event, chosen) => onAnswer(chosen),
      onDismiss,
    }),
  );
  const answer = useEffectEvent((chosen: Date) => {
    if (mode === 'datetime' && step === 'date') setQuestion({step: 'time', value: chosen});
    else onConfirm(chosen);
  });
  const leave = useEffectEvent(() => onCancel());

  // Opens one dialog per step, even if the parent re-renders.
  useEffect(() => {
    open(
      (chosen) => answer(chosen),
      () => leave(),
    );
    return () => {
      void DateTimePickerAndroid.dismiss(step);
      expectSecondTap();
    };
  }, [step]);

  return null;
};

const uses24Hours = () => !new Intl.DateTimeFormat(catalogue.locale, {hour: 'numeric'}).resolvedOptions().hour12;
