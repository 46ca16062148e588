import {t} from '#/core/i18n/t';

/** The person who registers takes part already, or `count` of the people being registered do. */
export class AlreadyRegistered extends Error {
  override name = 'AlreadyRegistered';

  constructor(public count = 1) {
    super(`${count} already registered`);
  }
}

/** The message about `count` people who were registered already. */
export const refusalText = (count: number): string =>
  t(count === 1 ? 'events.register.error.oneContactsRegistered' : 'events.register.error.severalContactsRegistered', {
    count,
  });
