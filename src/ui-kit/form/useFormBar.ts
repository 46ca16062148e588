import {t} from '#/core/i18n/t';
import {useHardwareBack, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import type {PageId} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {textButton} from '#/ui-kit/topBar/textButton';

import {useAskToLeave} from './useAskToLeave';

type FormBarOptions = {
  onSave: () => void;
  onLeave: () => void;
  /** Whether there is no input that could be lost. */
  isUntouched?: boolean;
  /** Test ids of the buttons. */
  saveTestID?: string;
  cancelTestID?: string;
};

/** Adds Cancel and Save to a form's top bar. Cancel and Back ask first if input would be lost. */
export const useFormBar = (componentId: PageId, options: FormBarOptions) => {
  const {onSave, onLeave, isUntouched = false, saveTestID, cancelTestID} = options;
  const askToLeave = useAskToLeave(onLeave);
  const leave = isUntouched ? onLeave : askToLeave;
  useUnsavedInput(!isUntouched);

  useTopBar(componentId, {
    leftButtons: [textButton('cancel', t('common.cancel'), cancelTestID)],
    rightButtons: [textButton('save', t('contacts.editContact.saveButton'), saveTestID)],
  });
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'save') onSave();
    else if (buttonId === 'cancel') leave();
  });
  useHardwareBack(componentId, () => {
    leave();
    return true;
  });
};
