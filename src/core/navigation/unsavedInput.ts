import {useContext, useEffect} from 'react';

import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

import {engine} from './engine';
import {allPages} from './layout';
import {PageContext} from './pageContext';
import type {PageId} from './types';

const forms = new Set<{page?: PageId}>();

/** For forms with unsaved input: `confirmClosing` asks the user before their page is closed. */
export const useUnsavedInput = (isUnsaved = true): void => {
  const page = useContext(PageContext)?.id;
  useEffect(() => {
    if (!isUnsaved) return;
    const form = {page};
    forms.add(form);
    return () => void forms.delete(form);
  }, [isUnsaved, page]);
};

/** Prevents the user from leaving the page while its input is being sent. */
export const useSendingPage = (isSending: boolean): void => {
  const page = useContext(PageContext)?.id;
  useEffect(() => (isSending && page !== undefined ? engine.startSending(page) : undefined), [isSending, page]);
};

const everyPage = () => allPages(engine.getLayout());

/** Whether any page is sending its input. */
export const isSaving = (): boolean => everyPage().some(engine.isSending);

const untilFree = (pages: () => PageId[]) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (pages().some(engine.isSending)) return;
      forget();
      resolve();
    };
    const forget = engine.subscribePages(look);
    look();
  });

export const whenSent = () => untilFree(everyPage);

/**
 * Whether the pages that `pagesToClose` returns, by default all, may be closed. Waits until none of them is sending;
 * then the user is asked if typed text would be lost. The function is called again after the wait, as other pages may
 * have been opened.
 */
export const confirmClosing = async (pagesToClose: () => PageId[] = everyPage): Promise<boolean> => {
  await untilFree(pagesToClose);
  const pages = pagesToClose();
  if (![...forms].some(({page}) => page !== undefined && pages.includes(page))) return true;
  const answer = await AlertUtils.alertQuestionAsync(
    t('contacts.editInfo.alert.discardChangesTitle'),
    t('contacts.editInfo.alert.discardChangesSubtitle'),
    {no: t('common.cancel'), yes: t('contacts.editInfo.alert.leaveButton')},
  );
  return answer === true;
};
