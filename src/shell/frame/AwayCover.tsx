import {useEffect, useLayoutEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Selectors} from '#/modules/pinCode';
import {appState} from '#/platform/appState';
import type {AppStateStatus} from '#/platform/appState/types';
import {dialogs} from '#/platform/dialogs';

/** For a phone that never tells how long the user was away. */
const STAYS_AT_MOST_MS = 3000;

/**
 * Phones show an app's last picture at a return, before its code runs. With a PIN set that picture shows nothing: it is
 * not known yet who came back. Nor does an alert stand above it, or above the PIN: they wait while the app is away.
 */
export const AwayCover = ({isLocked}: {isLocked: boolean}) => {
  const {usePinCode, isReturnUnchecked} = useAppSelector(Selectors.state);
  const [trip, setTrip] = useState<'away' | 'returning' | null>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const follow = (state: AppStateStatus) => {
      if (state === 'inactive') return;
      clearTimeout(timer);
      // A call or the phone's own menus also end with `active`, and nobody was away.
      setTrip((last) => (state === 'background' ? 'away' : last && 'returning'));
      if (state === 'active') timer = setTimeout(() => setTrip(null), STAYS_AT_MOST_MS);
    };
    // A message may have started the app, or a browser opened it in a tab that nobody sees yet.
    follow(appState.current());
    // Asked of the phone itself: the app leaves some trips unmentioned.
    const stop = appState.subscribe(follow);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  const isCovering = usePinCode === 'yes' && (trip === 'away' || (trip === 'returning' && isReturnUnchecked));
  const reason = isCovering || trip === 'away' ? 'away' : isLocked ? 'locked' : null;
  useLayoutEffect(() => dialogs.pause(reason), [reason]);

  return isCovering ? <View style={[StyleSheet.absoluteFill, styles.cover]} testID="away-cover" /> : null;
};

const styles = StyleSheet.create({cover: {backgroundColor: AppConfig.colors.headerGradientStart}});
