import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';

/** Screens usually load within a few milliseconds, in which a spinner would only flicker. */
const SPINNER_AFTER_MS = 300;

export const WaitingForScreen = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SPINNER_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.place} pointerEvents="none">
      {isLong && <ActivityIndicator />}
    </View>
  );
};

const styles = StyleSheet.create({place: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
