import type {MessageKey} from '#/core/i18n/t';
import {collapseBlanks, isEmail, isName} from '#/core/utils/personChecks';

import type {Registration} from './actions';

export type RegistrantField = keyof Registration;

export const cleanRegistrant = ({firstName, secondName, email}: Registration): Registration => ({
  firstName: collapseBlanks(firstName),
  secondName: collapseBlanks(secondName),
  email: collapseBlanks(email),
});

/** Returns the first mistake in a registrant's data, with its field. */
export const findRegistrantProblem = ({
  firstName,
  secondName,
  email,
}: Registration): {field: RegistrantField; message: MessageKey} | undefined => {
  if (!firstName) return {field: 'firstName', message: 'events.register.error.enterFirstName'};
  if (!secondName) return {field: 'secondName', message: 'events.register.error.enterSecondName'};
  if (!isName(firstName)) return {field: 'firstName', message: 'events.register.error.firstNameNotValid'};
  if (!isName(secondName)) return {field: 'secondName', message: 'events.register.error.lastNameNotValid'};
  if (!email) return {field: 'email', message: 'events.register.error.enterEmail'};
  return isEmail(email) ? undefined : {field: 'email', message: 'events.register.error.emailNotValid'};
};
