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

const saving = new Set<{page?: PageId; end: Promise<void>}>();

/** For a form: while its input is on the way to the site, nothing takes its page away. */
export const useSaving = (isSaving: boolean): void => {
  const page = useContext(PageContext)?.id;
  useEffect(() => {
    if (!isSaving) return;
    let ended = () => {};
    const save = {page, end: new Promise<void>((done) => (ended = done))};
    saving.add(save);
    return () => {
      saving.delete(save);
      ended();
    };
  }, [isSaving, page]);
};

const among =
  (pages: PageId[]) =>
  ({page}: {page?: PageId}) =>
    page !== undefined && pages.includes(page);

export const isSavingIn = (pages: PageId[]): boolean => [...saving].some(among(pages));

/**
 * Whether the user agrees that pages go, if something typed would be lost with them. `going` names them anew each time:
 * while a save is waited for, the user may open others.
 */
export const mayTakeAway = async (going: () => PageId[]): Promise<boolean> => {
  while (isSavingIn(going())) await Promise.all([...saving].filter(among(going())).map(({end}) => end));
  if (![...forms].some(among(going()))) return true;
  const answer = await AlertUtils.alertQuestionAsync(
    t('contacts.editInfo.alert.discardChangesTitle'),
    t('contacts.editInfo.alert.discardChangesSubtitle'),
    {no: t('common.cancel'), yes: t('contacts.editInfo.alert.leaveButton')},
  );
  return answer === true;
};
