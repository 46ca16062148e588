import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';

import {PIN_LOCK_MS} from '../PinStore';

const formatTime = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** Shown instead of the pad after too many wrong entries. */
export const PinLocked = ({secondsLeft}: {secondsLeft: number}) => (
  <View style={styles.page} testID="pinCode.locked">
    <Text accessibilityRole="header" style={styles.title}>
      {t('pinCode.maximumAttemptsReached')}
    </Text>
    <Text role="timer" style={styles.time}>
      {formatTime(secondsLeft)}
    </Text>
    <Text style={styles.text}>{t('pinCode.accessLocked', {timeLocked: String(PIN_LOCK_MS / 60_000)})}</Text>
    <Text style={styles.text}>{t('pinCode.comeBackLater')}</Text>
  </View>
);

const {fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', paddingHorizontal: 16},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: fonts.title, lineHeight: 26, color: '#ffffff'},
  time: {
    marginVertical: 24,
    fontFamily: fonts.light,
    fontSize: 56,
    lineHeight: 64,
    fontVariant: ['tabular-nums'],
    color: '#ffffff',
  },
  text: {marginBottom: 12, textAlign: 'center', fontSize: fonts.regular, lineHeight: 24, color: '#ffffff'},
});
