import {useEffect, useEffectEvent, useState} from 'react';

import {describeError} from '#/core/utils/describeError';

import {PinStore} from '../PinStore';

const warn = (error: unknown) => console.warn(`PIN LOCK ERROR: ${describeError(error)}`);

/** How long the pad stays locked after too many wrong entries, also when the app was closed meanwhile. */
export const usePinLock = () => {
  const [lockEnd, setLockEnd] = useState<number>();
  const [now, setNow] = useState(() => Date.now());

  const readLock = () =>
    PinStore.getLockEnd()
      .catch(warn)
      .then((end) => {
        setNow(Date.now());
        setLockEnd(end || 0);
      });
  const readFirst = useEffectEvent(readLock);
  useEffect(() => void readFirst(), []);

  useEffect(() => {
    if (!lockEnd) return;
    const tick = () => {
      setNow(Date.now());
      if (Date.now() < lockEnd) return;
      clearInterval(timer);
      void PinStore.resetPinCodeInternalStates()
        .catch(warn)
        .then(() => setLockEnd(0));
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [lockEnd]);

  return {
    /** False for the moment in which the phone is asked. */
    isKnown: lockEnd !== undefined,
    isLocked: Boolean(lockEnd),
    secondsLeft: Math.max(0, Math.ceil(((lockEnd ?? 0) - now) / 1000)),
    readLock,
  };
};
