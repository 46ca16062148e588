import {useRef} from 'react';

import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

/** Asks before something typed is lost, once however often the way out is pressed. `texts` says who has the words. */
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
