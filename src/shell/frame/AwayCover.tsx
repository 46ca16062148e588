import {useEffect, useLayoutEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Selectors} from '#/modules/pinCode';
import {appState} from '#/platform/appState';
import {dialogs} from '#/platform/dialogs';

/** By then the PIN stands in its place if the user was away for long. */
const STAYS_AFTER_RETURN_MS = 300;

/**
 * Phones show an app's last picture at a return, before its code runs. With a PIN set that picture shows nothing: it is
 * not known yet who came back. Nor does an alert stand above it, or above the PIN: both keep them waiting.
 */
export const AwayCover = ({isLocked}: {isLocked: boolean}) => {
  const hasPin = useAppSelector(Selectors.usePinCode) === 'yes';
  const [isAway, setAway] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Asked of the phone itself: the app leaves some trips unmentioned.
    const stop = appState.subscribe((state) => {
      clearTimeout(timer);
      if (state === 'background') setAway(true);
      if (state === 'active') timer = setTimeout(() => setAway(false), STAYS_AFTER_RETURN_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  const isCovering = hasPin && isAway;
  const isHolding = isLocked || isCovering;
  useLayoutEffect(() => dialogs.hold(isHolding), [isHolding]);

  return isCovering ? <View style={[StyleSheet.absoluteFill, styles.cover]} testID="away-cover" /> : null;
};

const styles = StyleSheet.create({cover: {backgroundColor: AppConfig.colors.headerGradientStart}});
