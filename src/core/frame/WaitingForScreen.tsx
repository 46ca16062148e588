import {useEffect, useState} from 'react';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';

/** Code comes from the phone in a few milliseconds as a rule: a spinner would only flicker then. */
const SPINNER_AFTER_MS = 300;

export const WaitingForScreen = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SPINNER_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <ActivityIndicator /> : null;
};
