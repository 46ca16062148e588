import {useEffect, useEffectEvent, useState} from 'react';

import {describeError} from '#/core/utils/describeError';

import {PinStore} from '../PinStore';

const warn = (error: unknown) => console.warn(`PIN LOCK ERROR: ${describeError(error)}`);

/** How long the pad stays locked after too many wrong entries, even if the app was closed meanwhile. */
export const usePinLock = () => {
  const [left, setLeft] = useState<number>();
  const isLocked = Boolean(left);

  const readLock = () =>
    PinStore.getLockLeft()
      .catch(warn)
      .then((now) => setLeft(now || 0));
  const read = useEffectEvent(readLock);
  useEffect(() => {
    void read();
    if (!isLocked) return;
    const timer = setInterval(() => void read(), 1000);
    return () => clearInterval(timer);
  }, [isLocked]);

  return {
    /** False until the lock has been read. */
    isKnown: left !== undefined,
    isLocked,
    secondsLeft: Math.ceil((left ?? 0) / 1000),
    readLock,
  };
};
