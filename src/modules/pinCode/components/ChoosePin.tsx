import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {describeError} from '#/core/utils/describeError';

import {PinStore} from '../PinStore';
import {PinEntry, SHAKE_MS} from './PinEntry';

/** Lets the user choose a PIN, entered twice to rule out a typo. */
export const ChoosePin = ({onChosen}: {onChosen: () => void}) => {
  const [first, setFirst] = useState('');
  const [hasFailed, setHasFailed] = useState(false);

  const confirm = async (pin: string) => {
    try {
      if (pin === first) {
        await PinStore.setUserPinCode(pin);
        await PinStore.resetPinCodeInternalStates();
        onChosen();
        return true;
      }
    } catch (error) {
      console.warn(`PIN ERROR: ${describeError(error)}`);
    }
    setHasFailed(true);
    setTimeout(() => setFirst(''), SHAKE_MS);
    return false;
  };

  const take = async (pin: string) => {
    // Long enough to see the last dot filled.
    await new Promise((resolve) => setTimeout(resolve, 150));
    setFirst(pin);
    return true;
  };

  if (first) return <PinEntry title={t('pinCode.confirmPinCode')} onComplete={confirm} />;
  const subtitle = t(hasFailed ? 'pinCode.tryAgin' : 'pinCode.choosePinCodeSubtitle');
  return <PinEntry title={t('pinCode.choosePinCode')} subtitle={subtitle} onComplete={take} />;
};
