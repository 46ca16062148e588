import {useRef} from 'react';

import {t} from '#/core/i18n/t';
import {useHardwareBack, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {dialogs} from '#/platform/dialogs';

type FormBarOptions = {
  onSave: () => void;
  onLeave: () => void;
  /** Names the buttons for tests. */
  saveTestID?: string;
  cancelTestID?: string;
};

/** Cancel and Save in a form's top bar. Cancel and Back ask first, since what was typed would be lost. */
export const useFormBar = (componentId: PageId, {onSave, onLeave, saveTestID, cancelTestID}: FormBarOptions) => {
  const isAsking = useRef(false);
  const askToLeave = () => {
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

  const cancel = NavigationService.CANCEL_BUTTON;
  useTopBar(componentId, {
    leftButtons: [{...cancel, testID: cancelTestID}],
    rightButtons: [{...cancel, id: 'save', title: t('contacts.editContact.saveButton'), testID: saveTestID}],
  });
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'save') onSave();
    else if (buttonId === 'cancel') askToLeave();
  });
  useHardwareBack(componentId, () => {
    askToLeave();
    return true;
  });
};
