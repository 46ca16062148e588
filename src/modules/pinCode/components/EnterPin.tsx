import {useEffect, useEffectEvent, useState} from 'react';

import {t} from '#/core/i18n/t';
import {describeError} from '#/core/utils/describeError';
import {biometrics} from '#/platform/biometrics';

import {PinStore} from '../PinStore';
import {PinEntry, SHAKE_MS} from './PinEntry';

const warn = (error: unknown) => console.warn(`PIN ERROR: ${describeError(error)}`);

/** Whether the phone recognises its user by biometrics. */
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
  /** Called after a wrong PIN, which may have locked the entry. */
  onFail: () => void;
};

/** Asks for the PIN that the user has set. */
export const EnterPin = ({onEntered, onFail}: EnterPinProps) => {
  const [result, setResult] = useState<'' | 'wrong' | 'unchecked'>('');

  const enter = () => {
    // Otherwise earlier failed tries would count with later ones.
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
      // The PIN couldn't be checked: the app stays locked, but the PIN isn't called wrong.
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
