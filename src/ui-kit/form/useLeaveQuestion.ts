import {useRef} from 'react';

import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

/** Asks before a page is left whose input would be lost. Asked once, however often Back is pressed. */
export const useLeaveQuestion = (onLeave: () => void) => {
  const isAsking = useRef(false);
  return () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = (then?: () => void) => () => {
      isAsking.current = false;
      then?.();
    };
    dialogs.alert(
      t('contacts.editInfo.alert.discardChangesTitle'),
      t('contacts.editInfo.alert.discardChangesSubtitle'),
      [
        {text: t('common.cancel'), style: 'cancel', onPress: answer()},
        {text: t('contacts.editInfo.alert.leaveButton'), onPress: answer(onLeave)},
      ],
    );
  };
};
