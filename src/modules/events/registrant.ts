import type {MessageKey} from '#/core/i18n/t';
import {collapseBlanks, isEmail, isName} from '#/core/utils/personChecks';

import type {Registration} from './actions';

export type RegistrantField = keyof Registration;

export const cleanRegistrant = ({firstName, secondName, email}: Registration): Registration => ({
  firstName: collapseBlanks(firstName),
  secondName: collapseBlanks(secondName),
  email: collapseBlanks(email),
});

/**
 * Returns the first mistake in a registrant's data, with its field. Only what was `typed` has to look like a name or an
 * email address: users whom the site calls "J. P." couldn't register otherwise.
 */
export const findRegistrantProblem = (
  {firstName, secondName, email}: Registration,
  typed: Partial<Registration>,
): {field: RegistrantField; message: MessageKey} | undefined => {
  if (!firstName) return {field: 'firstName', message: 'events.register.error.enterFirstName'};
  if (!secondName) return {field: 'secondName', message: 'events.register.error.enterSecondName'};
  if (typed.firstName && !isName(firstName)) {
    return {field: 'firstName', message: 'events.register.error.firstNameNotValid'};
  }
  if (typed.secondName && !isName(secondName)) {
    return {field: 'secondName', message: 'events.register.error.lastNameNotValid'};
  }
  if (!email) return {field: 'email', message: 'events.register.error.enterEmail'};
  return typed.email && !isEmail(email) ? {field: 'email', message: 'events.register.error.emailNotValid'} : undefined;
};
