import {useContext, useEffect} from 'react';

import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

import {engine} from './engine';
import {allPages} from './layout';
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

/** Keeps the page on the screen while what was typed there is on its way to the site. */
export const useHeldPage = (isSending: boolean): void => {
  const page = useContext(PageContext)?.id;
  useEffect(() => (isSending && page !== undefined ? engine.hold(page) : undefined), [isSending, page]);
};

const everyPage = () => allPages(engine.getLayout());

/** Whether anything that was typed is on its way to the site. */
export const isSaving = (): boolean => everyPage().some(engine.isHeld);

const untilFree = (pages: () => PageId[]) =>
  new Promise<void>((end) => {
    const look = () => {
      if (pages().some(engine.isHeld)) return;
      forget();
      end();
    };
    const forget = engine.subscribePages(look);
    look();
  });

/** For what can wait until the user has read how their saves have ended. */
export const untilSent = () => untilFree(everyPage);

/**
 * Whether pages may go, by itself all: the user is asked if something typed would be lost with them. What is on its way to
 * the site is waited for; others may have been opened meanwhile, so `going` names the pages anew.
 */
export const mayTakeAway = async (going: () => PageId[] = everyPage): Promise<boolean> => {
  await untilFree(going);
  const pages = going();
  if (![...forms].some(({page}) => page !== undefined && pages.includes(page))) return true;
  const answer = await AlertUtils.alertQuestionAsync(
    t('contacts.editInfo.alert.discardChangesTitle'),
    t('contacts.editInfo.alert.discardChangesSubtitle'),
    {no: t('common.cancel'), yes: t('contacts.editInfo.alert.leaveButton')},
  );
  return answer === true;
};
