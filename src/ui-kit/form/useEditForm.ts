import {siteMessage} from '#/core/api/siteMessage';
import {t, type MessageKey} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {dialogs} from '#/platform/dialogs';
import {keyboard} from '#/platform/keyboard';
import {useLatest} from '#/ui-kit/useLatest';

import {useComplaint} from './useComplaint';
import {useFormBar} from './useFormBar';
import {useFormScroll} from './useFormScroll';

/** What is wrong with the input, and the field that it is about. Without a message the form tells it in its own way. */
export type Problem = {message?: MessageKey; field?: string};

type EditFormOptions = ScreenProps & {
  /**
   * Looks at the input when the user saves; the first problem that it finds keeps the form from being sent, and stands
   * there until it is solved.
   */
  findProblem: () => Problem | undefined;
  save: () => TrackedAction;
  /** Read just before `save`, so that what the user adds to a list or removes is applied to its newest state. */
  readFirst?: TrackedAction;
  /** What the user is told when the site didn't take it; by itself the site's own words. */
  saveFailure?: string | ((error: unknown) => string);
  /** Title of that; by itself "Error" in the user's language. */
  failureTitle?: string;
  /** What follows a save; by itself the form closes. */
  onSaved?: () => void;
  /** Nothing was typed or chosen yet: the form can be left without a question. */
  isUntouched?: boolean;
  saveTestID?: string;
  cancelTestID?: string;
};

/**
 * A form that creates or changes something on the site. It closes when the site has taken the input; when the site
 * refuses, answers nothing or is out of reach, everything typed stays for another try. Draw it in an `EditForm`, which keeps
 * it on the screen meanwhile.
 */
export const useEditForm = (options: EditFormOptions) => {
  const {componentId, findProblem, readFirst, saveFailure, failureTitle} = options;
  const {check, ...complaint} = useComplaint(findProblem);
  const {scrollProps, scrollToTop} = useFormScroll();
  const {isRunning, run} = useOwnRequest();

  const close = () => leavePage({componentId});

  const save = useLatest(options.save);
  const onSaved = useLatest(options.onSaved ?? close);

  const tell = (failure: EditFormOptions['saveFailure']) => (error: unknown) =>
    dialogs.alert(
      failureTitle ?? t('common.error'),
      typeof failure === 'string' ? failure : (failure ?? siteMessage)(error),
    );

  const submit = () => {
    keyboard.dismiss();
    if (isRunning) return;
    if (check()) scrollToTop();
    else run(readFirst ?? save(), onSaved, {onFailure: tell(saveFailure), next: readFirst && save});
  };
  useFormBar(componentId, {...options, onSave: submit, onLeave: close});

  return {
    isBusy: isRunning,
    ...complaint,
    /** For the `error` of a field. */
    isFaulty: (field: string) => complaint.problem?.field === field,
    /** Another request of the form, such as the deletion of what it shows. The form closes when it succeeds. */
    send: (request: TrackedAction, failure: string) => run(request, close, {onFailure: tell(failure)}),
    scrollProps,
  };
};

export type EditFormState = ReturnType<typeof useEditForm>;
