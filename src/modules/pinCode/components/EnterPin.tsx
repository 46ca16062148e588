import {useEffect, useEffectEvent, useState} from 'react';

import {t} from '#/core/i18n/t';
import {describeError} from '#/core/utils/describeError';
import {biometrics} from '#/platform/biometrics';

import {PinStore} from '../PinStore';
import {PinEntry, SHAKE_MS} from './PinEntry';

const warn = (error: unknown) => console.warn(`PIN ERROR: ${describeError(error)}`);

/** The phone's own way to know its user, when it has one. */
const isKnownToPhone = async () => {
  try {
    if (!(await biometrics.isAvailable())) return false;
    return await biometrics.authenticate({
      title: t('pinCode.touchIDTitle'),
      message: t('pinCode.touchIDSentence'),
      cancel: t('common.cancel'),
    });
  } catch (error) {
    warn(error);
    return false;
  }
};

type EnterPinProps = {
  onEntered: () => void;
  /** The PIN was wrong: it may have been the last try for now. */
  onFail: () => void;
};

/** Asks for the PIN that the user has set. */
export const EnterPin = ({onEntered, onFail}: EnterPinProps) => {
  const [result, setResult] = useState<'' | 'wrong' | 'unchecked'>('');

  const enter = () => {
    // What is left of them would only make a later slip count for more.
    PinStore.resetPinCodeInternalStates().catch(warn);
    onEntered();
  };

  const enterByPhone = useEffectEvent(enter);
  useEffect(() => {
    let isGone = false;
    void isKnownToPhone().then((isKnown) => isKnown && !isGone && enterByPhone());
    return () => {
      isGone = true;
    };
  }, []);

  const check = async (pin: string) => {
    try {
      if (await PinStore.isUserPinCode(pin)) {
        enter();
        return true;
      }
      setResult('wrong');
      setTimeout(onFail, SHAKE_MS / 2);
    } catch (error) {
      // A phone that can't tell the PIN neither opens the app nor blames the user.
      warn(error);
      setResult('unchecked');
    }
    return false;
  };

  return (
    <PinEntry
      title={t(result === 'wrong' ? 'pinCode.incorrectPinCode' : 'pinCode.enterPinCode')}
      subtitle={result ? t('pinCode.tryAgin') : ''}
      onComplete={check}
    />
  );
};
