import {siteMessage} from '#/core/api/siteMessage';
import {t, type MessageKey} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {dialogs} from '#/platform/dialogs';
import {keyboard} from '#/platform/keyboard';
import {useLatest} from '#/ui-kit/useLatest';

import {useFormBar} from './useFormBar';
import {useFormProblem} from './useFormProblem';
import {useFormScroll} from './useFormScroll';

/** A problem with the input, and the field concerned. Without a message, the form shows it in its own way. */
export type Problem = {message?: MessageKey; field?: string};

type EditFormOptions = ScreenProps & {
  /**
   * Checks the input when the user saves. If it returns a problem, the form isn't sent, and the problem is shown until
   * it is solved.
   */
  findProblem: () => Problem | undefined;
  save: () => TrackedAction;
  /** Sent just before `save`, so that entries added to a list or removed from it are applied to its latest state. */
  readFirst?: TrackedAction;
  /** The message if saving fails. Default: the site's own. */
  saveFailure?: string | ((error: unknown) => string);
  /** The title of that message. Default: "Error" in the user's language. */
  failureTitle?: string;
  /** Called after saving. Default: closes the form. */
  onSaved?: () => void;
  /** Whether nothing has been entered yet, so that the form can be closed without confirmation. */
  isUntouched?: boolean;
  saveTestID?: string;
  cancelTestID?: string;
};

/**
 * A form that creates or changes something on the site. It closes once the site has accepted the input. If the site
 * refuses it, doesn't respond or can't be reached, all input stays for another attempt. To be rendered in an
 * `EditForm`, which keeps the page open meanwhile.
 */
export const useEditForm = (options: EditFormOptions) => {
  const {componentId, findProblem, readFirst, saveFailure, failureTitle} = options;
  const {check, ...formProblem} = useFormProblem(findProblem);
  const {scrollProps, scrollToTop} = useFormScroll();
  const {isRunning, run} = useOwnRequest();

  const close = () => leavePage({componentId});

  const save = useLatest(options.save);
  const onSaved = useLatest(options.onSaved ?? close);

  const showError = (failure: EditFormOptions['saveFailure']) => (error: unknown) =>
    dialogs.alert(
      failureTitle ?? t('common.error'),
      typeof failure === 'string' ? failure : (failure ?? siteMessage)(error),
    );

  const submit = () => {
    keyboard.dismiss();
    if (isRunning) return;
    if (check()) scrollToTop();
    else run(readFirst ?? save(), onSaved, {onFailure: showError(saveFailure), next: readFirst && save});
  };
  useFormBar(componentId, {...options, onSave: submit, onLeave: close});

  return {
    isBusy: isRunning,
    ...formProblem,
    /** For the `error` of a field. */
    hasError: (field: string) => formProblem.problem?.field === field,
    /** Sends another request of the form, such as one that deletes its record. The form closes if it succeeds. */
    send: (request: TrackedAction, failure: string) => run(request, close, {onFailure: showError(failure)}),
    scrollProps,
  };
};

export type EditFormState = ReturnType<typeof useEditForm>;
