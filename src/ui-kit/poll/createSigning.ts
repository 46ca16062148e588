import {isRefusal} from '#/core/api/lostAnswers';
import {QuilApiError} from '#/core/api/RestApi';
import {ofUser} from '#/core/store/ofUser';

import {isDateKind, readAnswer} from './answers';
import type {PollQuestion, PollSubmission} from './types';

/** The site has answers of this contact already. */
export const isSignedAlready = (error: unknown) =>
  error instanceof QuilApiError && error.code === 'survey_already_signed';

/** Whether these questions, as the site holds them, were answered in just this way. */
export const areAnswered = (questions: PollQuestion[], values: PollSubmission['values']): boolean => {
  const plain = (question: PollQuestion, value: unknown) =>
    String(isDateKind(question.html_type) ? readAnswer(question, value) : [value ?? ''].flat().sort()).trim();
  return (
    questions.length > 0 &&
    questions.every((question) => plain(question, question.value) === plain(question, values[question.name]))
  );
};

/**
 * Sends a signature or an interview, once. When the connection breaks before the site has answered, the user sends the
 * same again, and "signed already" then says that the first one has arrived. Phones and browsers also repeat a request
 * by themselves, without a word: `isHeld` asks the site whether what it has is what was sent.
 */
export const createSigning = (
  send: (submission: PollSubmission) => Promise<unknown>,
  isHeld: (submission: PollSubmission) => Promise<boolean> = async () => false,
) => {
  const unconfirmed = ofUser(new Set<string>());
  return async (submission: PollSubmission) => {
    const sent = JSON.stringify(submission);
    try {
      await send(submission);
    } catch (error) {
      const hasArrived =
        isSignedAlready(error) && (unconfirmed.has(sent) || (await isHeld(submission).catch(() => false)));
      if (!hasArrived) {
        if (isRefusal(error)) unconfirmed.delete(sent);
        else unconfirmed.add(sent);
        throw error;
      }
    }
    unconfirmed.delete(sent);
  };
};
