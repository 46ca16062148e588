import {useRef} from 'react';

import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

/** Returns a function that asks before input is discarded, once at a time. `texts`: the question's namespace. */
export const useAskToLeave = (onLeave: () => void, texts: 'contacts.editInfo' | 'surveys' = 'contacts.editInfo') => {
  const isAsking = useRef(false);

  return () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = (then?: () => void) => () => {
      isAsking.current = false;
      then?.();
    };
    dialogs.alert(t(`${texts}.alert.discardChangesTitle`), t(`${texts}.alert.discardChangesSubtitle`), [
      {text: t('common.cancel'), style: 'cancel', onPress: answer()},
      {text: t(`${texts}.alert.leaveButton`), onPress: answer(onLeave)},
    ]);
  };
};
