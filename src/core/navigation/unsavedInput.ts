import {useEffect} from 'react';

import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

const forms = new Set<object>();

/** For a form: what takes the user away from it has to ask first, see `mayLeaveInput`. */
export const useUnsavedInput = (isUnsaved = true): void =>
  useEffect(() => {
    if (!isUnsaved) return;
    const form = {};
    forms.add(form);
    return () => void forms.delete(form);
  }, [isUnsaved]);

/** Before the app closes what is open by itself: whether the user agrees, if something typed would be lost. */
export const mayLeaveInput = async (): Promise<boolean> => {
  if (!forms.size) return true;
  const answer = await AlertUtils.alertQuestionAsync(
    t('contacts.editInfo.alert.discardChangesTitle'),
    t('contacts.editInfo.alert.discardChangesSubtitle'),
    {no: t('common.cancel'), yes: t('contacts.editInfo.alert.leaveButton')},
  );
  return answer === true;
};
