import {isRefusal} from '#/core/api/lostResponses';
import {QuilApiError} from '#/core/api/RestApi';
import {perUser} from '#/core/store/perUser';

import {isCalendarDay, isDateKind, readDate} from './questions';
import type {PollQuestion, PollSubmission} from './types';

/** Whether the site refused the answers because it already has some from this contact. */
export const isSignedAlready = (error: unknown) =>
  error instanceof QuilApiError && error.code === 'survey_already_signed';

/** Whether the site's answers to these questions are exactly these `values`. */
export const areAnswered = (questions: PollQuestion[], values: PollSubmission['values']): boolean => {
  const plain = (question: PollQuestion, value: unknown) =>
    String(
      isDateKind(question.html_type) ? readDate(value, isCalendarDay(question)) : [value ?? ''].flat().sort(),
    ).trim();
  return (
    questions.length > 0 &&
    questions.every((question) => plain(question, question.value) === plain(question, values[question.name]))
  );
};

/**
 * Returns a function that sends a signature or an interview once. If the connection is lost before the site responds,
 * the user sends the same again, and the site's "already signed" then means that the first request has arrived. Phones
 * and browsers may also repeat a request automatically: `isStored` checks whether the site has exactly what was sent.
 */
export const createSigning = (
  send: (submission: PollSubmission) => Promise<unknown>,
  isStored: (submission: PollSubmission) => Promise<boolean> = async () => false,
) => {
  const unconfirmed = perUser(new Set<string>());
  return async (submission: PollSubmission) => {
    const sent = JSON.stringify(submission);
    try {
      await send(submission);
    } catch (error) {
      const hasArrived =
        isSignedAlready(error) && (unconfirmed.has(sent) || (await isStored(submission).catch(() => false)));
      if (!hasArrived) {
        if (isRefusal(error)) unconfirmed.delete(sent);
        else unconfirmed.add(sent);
        throw error;
      }
    }
    unconfirmed.delete(sent);
  };
};
