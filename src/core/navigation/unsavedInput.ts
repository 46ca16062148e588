import {useContext, useEffect} from 'react';

import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

import {PageContext} from './pageContext';
import type {PageId} from './types';

const forms = new Set<{page?: PageId}>();

/** For a form: what takes its page away without a press on Cancel has to ask first, see `mayTakeAway`. */
export const useUnsavedInput = (isUnsaved = true): void => {
  const page = useContext(PageContext)?.id;
  useEffect(() => {
    if (!isUnsaved) return;
    const form = {page};
    forms.add(form);
    return () => void forms.delete(form);
  }, [isUnsaved, page]);
};

/** Whether the user agrees that these pages go, if something typed would be lost with them. */
export const mayTakeAway = async (pages: PageId[]): Promise<boolean> => {
  if (![...forms].some(({page}) => page !== undefined && pages.includes(page))) return true;
  const answer = await AlertUtils.alertQuestionAsync(
    t('contacts.editInfo.alert.discardChangesTitle'),
    t('contacts.editInfo.alert.discardChangesSubtitle'),
    {no: t('common.cancel'), yes: t('contacts.editInfo.alert.leaveButton')},
  );
  return answer === true;
};
