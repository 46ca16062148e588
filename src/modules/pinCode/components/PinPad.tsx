import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {PressArea} from '#/ui-kit/PressArea';
import {Text} from '#/ui-kit/Text';

import {BackspaceIcon} from './BackspaceIcon';

type KeyProps = {label: string; onPress: () => void; children: ReactNode};

/** A `PressArea`, as a `Touchable` ignores quick presses. */
const Key = ({label, onPress, children}: KeyProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={label}
    feedback={false}
    onPress={onPress}
    style={(pressed) => [styles.key, pressed && styles.pressed]}
  >
    {children}
  </PressArea>
);

const rows = ['123', '456', '789'];

type PinPadProps = {onDigit: (digit: string) => void; onDelete: () => void};

/** The digits in a phone's layout. */
export const PinPad = ({onDigit, onDelete}: PinPadProps) => {
  const drawDigit = (digit: string) => (
    <Key key={digit} label={digit} onPress={() => onDigit(digit)}>
      <Text style={styles.digit}>{digit}</Text>
    </Key>
  );
  return (
    <View style={styles.pad}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map(drawDigit)}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.gap} />
        {drawDigit('0')}
        <Key label={t('contacts.editInfo.alert.alertDeleteButton')} onPress={onDelete}>
          <BackspaceIcon />
        </Key>
      </View>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  pad: {width: '100%', maxWidth: 320, height: 304, flexShrink: 1, minHeight: 208},
  row: {flex: 1, flexDirection: 'row'},
  key: {flex: 1, margin: 2, alignItems: 'center', justifyContent: 'center', borderRadius: 36},
  gap: {flex: 1, margin: 2},
  pressed: {backgroundColor: colors.main},
  digit: {fontFamily: fonts.light, fontSize: 34, lineHeight: 42, color: '#ffffff'},
});
