import {QuilApiError} from '#/core/api/RestApi';

import type {PollSubmission} from './types';

const isRefusal = ({kind}: QuilApiError) => kind === 'API_ERROR' || kind === 'CLIENT_ERROR';

/** The site has answers of this contact already. */
export const isSignedAlready = (error: unknown) =>
  error instanceof QuilApiError && error.code === 'survey_already_signed';

/**
 * Sends a signature or an interview, once. When the connection breaks before the site has answered, the user sends the
 * same again, and "signed already" then says that the first one has arrived.
 */
export const createSigning = (send: (submission: PollSubmission) => Promise<unknown>) => {
  let unconfirmed = '';
  return async (submission: PollSubmission) => {
    const sent = JSON.stringify(submission);
    try {
      await send(submission);
    } catch (error) {
      const hasArrived = isSignedAlready(error) && sent === unconfirmed;
      if (!hasArrived) {
        unconfirmed = error instanceof QuilApiError && isRefusal(error) ? '' : sent;
        throw error;
      }
    }
    unconfirmed = '';
  };
};
