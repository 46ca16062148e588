import type {AuthApi} from '#/core/api/AuthApi';
import {RegistrationError, type AuthError} from '#/core/api/authErrors';
import {call, put} from '#/core/store/effects';

import {Actions} from '../actions';
import type {RegistrationPayload} from '../types';

const TAKEN = ['USERNAME_ALREADY_EXISTS', 'EMAIL_ALREADY_EXISTS'];

export const createRegistration = (authApi: AuthApi) => {
  /** The e-mail address of a registration whose response was lost. Its account may exist already. */
  let unconfirmed = '';

  /** Whether a taken name is the user's own: the site then accepts their password. Returns the lost result code. */
  const recognise = async ({email, password}: RegistrationPayload, refusal: RegistrationError) => {
    try {
      await authApi.login(email, password);
    } catch (error) {
      const {kind} = error as AuthError;
      if (kind === 'WRONG_EMAIL_OR_PASSWORD') throw refusal;
      // New accounts are blocked until they are confirmed.
      if (kind === 'USER_IS_BLOCKED') return 'registration_success_email_verification_administrator_confirmation';
      if (kind !== 'SECOND_AUTH_NEEDED') throw error;
    }
    return 'registration_success';
  };

  const register = async (person: RegistrationPayload) => {
    const {email, password, username, firstname, lastname} = person;
    try {
      const code = await authApi.registration(email, password, username, firstname, lastname);
      if (!code) unconfirmed = email;
      return code;
    } catch (error) {
      if (!(error instanceof RegistrationError)) unconfirmed = email;
      else if (email === unconfirmed && TAKEN.includes(error.kind)) return await recognise(person, error);
      throw error;
    }
  };

  return function* registrationRequest({payload}: {payload: RegistrationPayload}) {
    yield* put(Actions.registrationRequestStarted());
    try {
      yield* put(Actions.registrationSuccess(yield* call(register, payload)));
    } catch (error) {
      const reason = error instanceof RegistrationError ? error.kind : (error as Error).message;
      yield* put(Actions.registrationFailure(reason));
    }
  };
};
