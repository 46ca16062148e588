import {useEffect, useLayoutEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {NativeUtils} from '#/core/utils/NativeUtils';
import {Selectors} from '#/modules/pinCode';
import {appState} from '#/platform/appState';
import type {AppStateStatus} from '#/platform/appState/types';
import {dialogs} from '#/platform/dialogs';

/** How long the cover stays at most after a return, in case the phone doesn't report how long the user was away. */
const MAX_COVER_MS = 3000;

/**
 * With a PIN set, hides the app in the task switcher, and covers it after a return: phones then show its last frame
 * before its code runs, and it isn't known yet who has returned. Alerts would be above the cover and the PIN, so they
 * wait meanwhile.
 */
export const PrivacyCover = ({isLocked}: {isLocked: boolean}) => {
  const {usePinCode, isReturnUnchecked} = useAppSelector(Selectors.state);
  // If system settings such as the display size were changed meanwhile, Android opens a new window at the return.
  const [trip, setTrip] = useState<'away' | 'returning' | null>(isReturnUnchecked ? 'returning' : null);
  const hasPin = usePinCode === 'yes';

  // The view does this, as Android needs the app's window for it. A push message starts the app's code without one.
  useEffect(() => NativeUtils.enableObfuscatingViewOnAppHide(hasPin), [hasPin]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const follow = (state: AppStateStatus) => {
      if (state === 'inactive') return;
      clearTimeout(timer);
      // Calls and the phone's own menus also end with `active`, without a trip to the background.
      setTrip((last) => (state === 'background' ? 'away' : last && 'returning'));
      if (state === 'active') timer = setTimeout(() => setTrip(null), MAX_COVER_MS);
    };
    // The app may have been started in the background, by a push message or in a hidden browser tab.
    follow(appState.current());
    // Uses the phone's own state, as the `AppState` service doesn't report every trip to the background.
    const stop = appState.subscribe(follow);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  const isCovering = hasPin && (trip === 'away' || (trip === 'returning' && isReturnUnchecked));
  const reason = isCovering || trip === 'away' ? 'away' : isLocked ? 'locked' : null;
  useLayoutEffect(() => dialogs.pause(reason), [reason]);

  return isCovering ? <View style={[StyleSheet.absoluteFill, styles.cover]} testID="away-cover" /> : null;
};

const styles = StyleSheet.create({cover: {backgroundColor: AppConfig.colors.headerGradientStart}});
