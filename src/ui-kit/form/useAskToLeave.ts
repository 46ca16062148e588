import {useEffect, useRef} from 'react';

import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

type AskOptions = {
  /** Who has the words. */
  texts?: 'contacts.editInfo' | 'surveys';
  /** The site has taken what was typed: nothing is lost any more. */
  isSaved?: boolean;
};

/** Asks before something typed is lost, once however often the way out is pressed. */
export const useAskToLeave = (onLeave: () => void, {texts = 'contacts.editInfo', isSaved}: AskOptions = {}) => {
  const isAsking = useRef(false);
  // A save that was on its way may end while the question stands there.
  useEffect(
    () => () => {
      if (isAsking.current) dialogs.dismissAll();
    },
    [isSaved],
  );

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
