import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Vibration, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {keyboard} from '#/platform/keyboard';
import {useAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {useTitleFocus} from '#/ui-kit/accessibility/useTitleFocus';
import {Text} from '#/ui-kit/Text';

import {PinDots} from './PinDots';
import {PinPad} from './PinPad';

const PIN_LENGTH = 4;
export const SHAKE_MS = 500;

type PinEntryProps = {
  title: string;
  subtitle?: string;
  /** Called when all digits have been entered. Returns whether they were accepted. */
  onComplete: (pin: string) => Promise<boolean>;
};

/** The input of a four-digit PIN, by touch or keyboard. */
export const PinEntry = ({title, subtitle = '', onComplete}: PinEntryProps) => {
  const [pin, setPin] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const check = async (entered: string) => {
    const isRight = await onComplete(entered);
    // Cleared before the shaking ends, so that the next try can start at once.
    setPin('');
    if (isRight) return;
    Vibration.vibrate(SHAKE_MS);
    setIsWrong(true);
    setTimeout(() => setIsWrong(false), SHAKE_MS);
  };

  const edit = (changed: string) => {
    // No more digits while the PIN is being checked.
    if (pin.length === PIN_LENGTH) return;
    setPin(changed);
    if (changed.length === PIN_LENGTH) void check(changed);
  };
  const addDigit = (digit: string) => edit(pin + digit);
  const deleteDigit = () => edit(pin.slice(0, -1));

  const onKey = useEffectEvent((key: string) => {
    if (/^\d$/.test(key)) addDigit(key);
    if (key === 'Backspace') deleteDigit();
  });
  useEffect(() => keyboard.subscribeToKeys((key) => onKey(key)), []);

  const heading = useTitleFocus();
  useAnnouncement(`${title} ${subtitle}`);

  return (
    <>
      <View>
        <Text ref={heading} accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <PinDots label={title} count={PIN_LENGTH} filled={pin.length} isWrong={isWrong} shakeTime={SHAKE_MS} />
      <View style={styles.space} />
      <PinPad onDigit={addDigit} onDelete={deleteDigit} />
    </>
  );
};

const {fonts} = AppConfig;
const styles = StyleSheet.create({
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: fonts.title, lineHeight: 26, color: '#ffffff'},
  // Keeps its height, so that the pad doesn't move when a text appears.
  subtitle: {
    marginTop: 4,
    marginBottom: 20,
    minHeight: 20,
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 20,
    color: '#ffffff',
  },
  space: {flex: 1, minHeight: 12},
});
